namespace Desktop;

/// <summary>A part of a picture in pixels; X and Y are its lower left corner.</summary>
internal readonly record struct PixelArea(int X, int Y, int Width, int Height)
{
    /// <summary>A part of this area, given from 0 to 1.</summary>
    public PixelArea Part(Rect part)
    {
        int left = (int)MathF.Round(part.X * Width), bottom = (int)MathF.Round(part.Y * Height);
        int right = (int)MathF.Round(part.Right * Width), top = (int)MathF.Round(part.Top * Height);
        return new(X + left, Y + bottom, Math.Max(0, right - left), Math.Max(0, top - bottom));
    }
}
