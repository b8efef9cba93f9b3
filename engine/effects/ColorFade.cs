/*
 * Blends through a row of colours as a life runs from 0 to 1. It leaves finding the place in the
 * row to Fade.Place, so colours and numbers written with the same count of steps change in time
 * with each other.
 */
using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>A colour that changes over a life, written "#FFD060>#FF400000" with steps of equal length.</summary>
public sealed class ColorFade(params Color[] steps) : IParsable<ColorFade>
{
    public static implicit operator ColorFade(Color value) => new(value);

    public static ColorFade Parse(string s, IFormatProvider? provider = null) =>
        TryParse(s, provider, out var result) ? result : throw new FormatException($"'{s}' isn't a row of colours like #FFFFFF>#FFFFFF00.");

    public static bool TryParse([NotNullWhen(true)] string? s, IFormatProvider? provider, [MaybeNullWhen(false)] out ColorFade result)
    {
        result = null;
        string[] parts = s?.Split('>') ?? [];
        var steps = new Color[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            if (!Color.TryParse(parts[i], out steps[i]))
                return false;
        }

        result = new(steps);
        return parts.Length > 0;
    }

    public Color At(float life)
    {
        var (step, part) = Fade.Place(life, steps.Length);
        // At the end of life the step is the last one and the part is 0. Without this test,
        // steps[step + 1] would lie beyond the array.
        return part == 0 ? steps[step] : Color.Lerp(steps[step], steps[step + 1], part);
    }
}
