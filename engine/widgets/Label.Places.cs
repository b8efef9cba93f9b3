using System.Numerics;

namespace Engine;

public partial class Label
{
    private static readonly List<Vector3> Places = [];
    private static readonly List<int> Indices = [];

    /// <summary>How many characters of a text must go from its front so that its end fills the label's line.</summary>
    public int OffsetToFit(string text)
    {
        Settle();
        Prepare(PrintedFontSize);
        QuillRichText.encoding = false;
        return QuillRichText.CalculateOffsetToFit(text);
    }

    /// <summary>Where a caret before a character stands, in the node's space.</summary>
    public Vector2 PlaceOf(int character)
    {
        Settle();
        Prepare(PrintedFontSize);
        Places.Clear();
        Indices.Clear();
        QuillRichText.PrintCharacterPositions(ProcessedText, Places, Indices);
        // An empty text is measured as a space, whose first point counts.
        int at = Math.Max(0, ProcessedText.Length == 0 ? 0 : Indices.LastIndexOf(character));
        return Places.Count == 0 ? Offset() : Offset() + new Vector2(Places[at].X, Places[at].Y);
    }
}
