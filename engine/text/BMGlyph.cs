namespace Engine;

/// <summary>A character of a <see cref="BitmapFont"/>, in pixels of its texture, y down.</summary>
public sealed class BMGlyph
{
    public int x;
    public int y;
    public int width;
    public int height;
    public int offsetX;
    public int offsetY;
    public int advance;
    public int channel;
    public Dictionary<char, int> kerning = [];

    public int GetKerning(char previous) => kerning.GetValueOrDefault(previous);
}
