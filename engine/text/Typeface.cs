using SkiaSharp;

namespace Engine;

/// <summary>One font file. Outlines come unhinted, so that every size has the same proportions.</summary>
internal sealed class Typeface
{
    /// <summary>Measures are taken at this size and scaled.</summary>
    private const float Em = 1000;

    private readonly SKTypeface _face;
    private readonly SKFont _font;

    private Typeface(SKTypeface face)
    {
        _face = face;
        _font = new(face, Em) { Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true };
    }

    public static Typeface? Load(string address)
    {
        using var stream = Files.Open(address);
        if (stream is null)
        {
            Log.Error($"There is no font '{address}'.");
            return null;
        }

        // Of the largest fonts only the letters that are shown needn't stay on the disk.
        using var data = stream is FileStream file ? SKData.Create(file.Name) : SKData.Create(stream);
        if (SKTypeface.FromData(data) is { } face)
            return new(face);

        Log.Error($"{address} isn't a font.");
        return null;
    }

    /// <summary>0 when the font lacks the character.</summary>
    public ushort Glyph(int character) => _font.GetGlyph(character);

    /// <summary>The rectangle of the ink and the way to the next character, for size 1 with y up.</summary>
    public (Rect Ink, float Advance) Measure(ushort glyph)
    {
        float advance = _font.MeasureText([glyph], out var ink) / Em;
        return (new(ink.Left / Em, -ink.Bottom / Em, ink.Width / Em, ink.Height / Em), advance);
    }

    /// <summary>The outline at a size in pixels, y down.</summary>
    public SKPath? Outline(ushort glyph, float size, FontStyle style)
    {
        using var font = new SKFont(_face, size)
        {
            Hinting = SKFontHinting.None,
            Subpixel = true,
            Embolden = style.HasFlag(FontStyle.Bold) || _face.FontWeight < (int)SKFontStyleWeight.SemiBold,
            SkewX = style.HasFlag(FontStyle.Italic) ? -0.2f : 0,
        };
        return font.GetGlyphPath(glyph);
    }
}
