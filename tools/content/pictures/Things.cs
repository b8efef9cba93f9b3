/*
 * Stacks a plate, an optional tint and an icon into a square picture, fitting both drawings by
 * their width.
 */
using System.Numerics;
using SkiaSharp;

namespace Content;

/// <summary>Lays an icon on the plate for its kind.</summary>
public static class Things
{
    private const int Side = 192;
    private const float Share = 0.76f;

    /// <summary>An icon on a plate that takes a little of a colour.</summary>
    public static SKBitmap Paint(string plate, string icon, Vector3? tint)
    {
        // Drawings are loaded once at scale 1 to be measured: a plate 96 wide then gets scale 2.
        using var below = Drawing.Load(plate, Side / Width(plate));
        using var above = Drawing.Load(icon, Side * Share / Width(icon));
        var bitmap = new SKBitmap(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Lay(below);
        if (tint is { } colour)
        {
            // SrcATop colours only where the plate has pixels, and tinting before the icon is laid
            // leaves the icon's colours alone.
            using var paint = new SKPaint { Color = Grounds.Ink(colour, 0.42f), BlendMode = SKBlendMode.SrcATop };
            canvas.DrawRect(0, 0, Side, Side, paint);
        }

        canvas.Lay(above, (Side - above.Width) / 2, (Side - above.Height) / 2);
        return bitmap;
    }

    private static float Width(string drawing)
    {
        using var bitmap = Drawing.Load(drawing, 1);
        return bitmap.Width;
    }
}
