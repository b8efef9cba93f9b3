/*
 * Paints a square backdrop from a diagonal gradient and two faint white bands. Ink, which turns a
 * colour of fractions into bytes, also serves the other painters.
 */
using System.Numerics;
using SkiaSharp;

namespace Content;

/// <summary>The coloured squares behind portraits and things.</summary>
public static class Grounds
{
    private static readonly Vector3 _light = Colours.Hex("FFF6DA");
    private static readonly Vector3 _dark = Colours.Hex("3A1650");

    /// <summary>Light at the upper left, dark at the lower right, with two slanted cuts.</summary>
    public static SKBitmap Cut(int side, Vector3 colour)
    {
        var bitmap = new SKBitmap(side, side, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        using var ground = new SKPaint();
        // The three colours are spread evenly, so the pure colour runs through the middle of the
        // square.
        ground.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(side, side),
            [Ink(Vector3.Lerp(colour, _light, 0.34f)), Ink(colour), Ink(Vector3.Lerp(colour, _dark, 0.42f))], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, side, side, ground);
        using var cut = new SKPaint { Color = new SKColor(255, 255, 255, 24), IsAntialias = true };
        Band(canvas, cut, side, 0.5f, 0.78f);
        Band(canvas, cut, side, 1.02f, 1.2f);
        return bitmap;
    }

    /// <summary>
    /// The colour is clamped but alpha is not, so callers must keep it within 0 to 1; 0.42 becomes
    /// 107.
    /// </summary>
    public static SKColor Ink(Vector3 colour, float alpha = 1)
    {
        var c = Vector3.Clamp(colour, Vector3.Zero, Vector3.One) * 255 + new Vector3(0.5f);
        return new SKColor((byte)c.X, (byte)c.Y, (byte)c.Z, (byte)(alpha * 255 + 0.5f));
    }

    /// <summary>
    /// Places are shares of the side. The foot lies 1.28 sides left of the top, so a band from 0.5
    /// to 0.78 leaves through the left edge; what lies outside is clipped.
    /// </summary>
    private static void Band(SKCanvas canvas, SKPaint paint, float side, float from, float to)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(side * from, 0);
        path.LineTo(side * to, 0);
        path.LineTo(side * (to - 1.28f), side);
        path.LineTo(side * (from - 1.28f), side);
        path.Close();
        using var band = path.Detach();
        canvas.DrawPath(band, paint);
    }
}
