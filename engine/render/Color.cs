/*
 * Holds a colour as four bytes and converts it to and from vectors of 0 to 1 and hex text.
 * Whatever comes from floats is clamped and rounded in one place, so blending and alpha changes
 * can't wrap around a byte.
 */
using System.Globalization;
using System.Numerics;

namespace Engine;

public readonly record struct Color(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Color White = new(255, 255, 255);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    public static implicit operator Vector4(Color c) => new Vector4(c.R, c.G, c.B, c.A) / 255;

    public static explicit operator Color(Vector4 v) => new(Part(v.X), Part(v.Y), Part(v.Z), Part(v.W));

    /// <summary>Tints one colour with another.</summary>
    public static Color operator *(Color a, Color b) =>
        new(Times(a.R, b.R), Times(a.G, b.G), Times(a.B, b.B), Times(a.A, b.A));

    /// <summary>Reads RRGGBB or RRGGBBAA, with or without a # in front.</summary>
    public static Color Parse(ReadOnlySpan<char> text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"'{text}' isn't a colour like #RRGGBB or #RRGGBBAA.");

    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        // Callers get white when the text can't be read.
        color = White;
        if (text.Length > 0 && text[0] == '#')
            text = text[1..];
        // Eight hex digits just fill a uint, so the length check also rules out overflow.
        if (text.Length is not (6 or 8) || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint n))
            return false;

        // Makes room for a full alpha: FF8000 becomes FF8000FF, and both lengths unpack alike.
        if (text.Length == 6)
            n = n << 8 | 0xFF;
        color = new((byte)(n >> 24), (byte)(n >> 16), (byte)(n >> 8), (byte)n);
        return true;
    }

    public static Color Lerp(Color a, Color b, float t) => (Color)Vector4.Lerp(a, b, Math.Clamp(t, 0, 1));

    public Color WithAlpha(float alpha) => this with { A = Part(alpha) };

    public override string ToString() => $"#{R:X2}{G:X2}{B:X2}{A:X2}";

    /// <summary>
    /// The cast cuts off, so adding a half rounds: 0.5 gives 128.
    /// </summary>
    private static byte Part(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);

    /// <summary>
    /// Adding 127 rounds to the nearest, and 255 leaves the other value as it is.
    /// </summary>
    private static byte Times(byte a, byte b) => (byte)((a * b + 127) / 255);
}
