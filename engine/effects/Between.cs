/*
 * Reads a number or a range from text and draws values from it. A plain number converts to a range
 * whose two ends are equal, so settings can take either.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Engine;

/// <summary>A number drawn anew each time, written "2..3", or always the same, written "2".</summary>
public readonly record struct Between(float Low, float High) : IParsable<Between>
{
    public static implicit operator Between(float value) => new(value, value);

    public static Between Parse(string s, IFormatProvider? provider = null) =>
        TryParse(s, provider, out var result) ? result : throw new FormatException($"'{s}' isn't a number or a range like 2..3.");

    public static bool TryParse([NotNullWhen(true)] string? s, IFormatProvider? provider, out Between result)
    {
        result = default;
        string[] parts = s?.Split("..") ?? [];
        // For "2", the first and last part are the same, so both ends become 2. Null gives no
        // parts and "1..2..3" gives three, and both fail.
        if (parts.Length is not (1 or 2) || !Number(parts[0], out float low) || !Number(parts[^1], out float high))
            return false;

        result = new(low, high);
        return true;
    }

    /// <summary>
    /// Equal ends return without taking a number from the random row.
    /// </summary>
    public float Draw(Random random) => Low == High ? Low : Low + (High - Low) * random.NextSingle();

    internal static bool Number(string text, out float value) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out value);
}
