using System.Numerics;

namespace Engine;

/// <summary>Where the next character goes, and what belongs to the line it stands on.</summary>
internal struct Pen(List<Vector3> verts, List<RichTextItem>? richItems)
{
    private int _firstVertex = verts.Count;
    private int _firstItem = richItems?.Count ?? 0;

    public List<Vector3> Verts => verts;
    public List<RichTextItem>? RichItems => richItems;

    public float X;

    /// <summary>Downwards from the first line.</summary>
    public float Y;

    /// <summary>By how much the tallest symbol of the line is taller than the text.</summary>
    public float Extra;

    /// <summary>Something is wider than a whole line, so nothing more can be placed.</summary>
    public bool Stuck;

    /// <summary>Ends the line if the next character doesn't fit on it; false when it fits on none.</summary>
    public bool MakeRoom(float width)
    {
        if (MathF.Round(X + width) <= QuillRichText.rectWidth)
            return true;

        Stuck = X == 0;
        if (!Stuck)
            EndLine();
        return !Stuck;
    }

    public void EndLine()
    {
        Align();
        Y += Extra + QuillRichText.finalLineHeight;
        (X, Extra) = (0, 0);
        _firstVertex = verts.Count;
        _firstItem = richItems?.Count ?? 0;
    }

    /// <summary>Aligns the last line.</summary>
    public readonly void Finish()
    {
        if (verts.Count > _firstVertex || richItems?.Count > _firstItem || Extra > 0)
            Align();
    }

    private readonly void Align() =>
        QuillRichText.Align(verts, _firstVertex, X - QuillRichText.finalSpacingX, _firstItem, richItems, Extra);
}
