/*
 * Draws the digits 0 to 9 in four sets from one font, each set with its own name, height and
 * colour. Row makes the ten sprites of a set, and the private Draw paints one digit with an
 * outline. All sets are finished before the public Draw returns, because the typeface is disposed
 * there.
 */
using SkiaSharp;

namespace Content;

/// <summary>The digits that the game sets one by one: battle time, hits in a row, gold and its factor.</summary>
public static class Digits
{
    private const float Line = 3;

    public static IEnumerable<Sprite> Draw(string font)
    {
        using var face = SKTypeface.FromFile(font);
        return [.. Row(face, "ignum0", 40, new SKColor(0xFFFFF6E4)), .. Row(face, "combo", 62, new SKColor(0xFFFFD56B)),
            .. Row(face, "c2dj0", 40, new SKColor(0xFFFFD56B)), .. Row(face, "c2djb0", 40, new SKColor(0xFFFFD56B))];
    }

    private static IEnumerable<Sprite> Row(SKTypeface face, string name, int height, SKColor colour) =>
        Enumerable.Range(0, 10).Select(digit => new Sprite($"{name}{digit}", Draw(face, digit.ToString(), height, colour), [0, 0, 0, 0])).ToArray();

    private static SKBitmap Draw(SKTypeface face, string digit, int height, SKColor colour)
    {
        using var font = new SKFont(face, 100);
        font.MeasureText("0", out var zero);
        // Makes a 0 fill the height between the outlines: height 40 leaves 34, so a 0 that
        // measures 68 at size 100 gives size 50.
        font.Size = 100 * (height - 2 * Line) / zero.Height;
        var width = (int)MathF.Ceiling(font.MeasureText(digit) + 2 * Line);
        var bitmap = new SKBitmap(width * Drawing.Scale, height * Drawing.Scale, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(Drawing.Scale);
        // Half of a stroke falls inside the edge, so twice the width leaves Line outside. The fill
        // has to follow, as it covers the inner half.
        using var line = new SKPaint { Color = new SKColor(0xFF23121F), IsAntialias = true, IsStroke = true, StrokeWidth = 2 * Line, StrokeJoin = SKStrokeJoin.Round };
        using var fill = new SKPaint { Color = colour, IsAntialias = true };
        canvas.DrawText(digit, Line, height - Line, SKTextAlign.Left, font, line);
        canvas.DrawText(digit, Line, height - Line, SKTextAlign.Left, font, fill);
        return bitmap;
    }
}
