namespace Engine;

/// <summary>Where a symbol of a printed text goes.</summary>
public sealed class RichTextItem
{
    /// <summary>x to the right and y down from the upper left corner of the text.</summary>
    public Rect area;
    public float scale;
    public string sequence = "";
    public string spriteName = "";
    public float baseLine;
    public float textLineHeight;

    /// <summary>See <see cref="BMSymbol.type"/>.</summary>
    public int type;
}
