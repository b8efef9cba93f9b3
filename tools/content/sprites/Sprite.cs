using SkiaSharp;

namespace Content;

/// <summary>A drawn interface picture with its slice borders in pixels: left, top, right, bottom.</summary>
public sealed record Sprite(string Name, SKBitmap Picture, int[] Borders)
{
    public int Page { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
