/*
 * Blends through a row of numbers as a life runs from 0 to 1. Place turns the life into a step and
 * the part of the way to the next, and ColorFade uses it too.
 */
using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>A number that changes over a life, written "0>1>0.5" with steps of equal length.</summary>
public sealed class Fade(params float[] steps) : IParsable<Fade>
{
    public static implicit operator Fade(float value) => new(value);

    public static Fade Parse(string s, IFormatProvider? provider = null) =>
        TryParse(s, provider, out var result) ? result : throw new FormatException($"'{s}' isn't a row of numbers like 0>1.");

    public static bool TryParse([NotNullWhen(true)] string? s, IFormatProvider? provider, [MaybeNullWhen(false)] out Fade result)
    {
        result = null;
        string[] parts = s?.Split('>') ?? [];
        var steps = new float[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            if (!Between.Number(parts[i], out steps[i]))
                return false;
        }

        result = new(steps);
        return parts.Length > 0;
    }

    public float At(float life)
    {
        var (step, part) = Place(life, steps.Length);
        // A part of 0 needs no next step, and at the last step there is none.
        return part == 0 ? steps[step] : float.Lerp(steps[step], steps[step + 1], part);
    }

    /// <summary>
    /// With three steps, a life of 0.75 gives place 1.5, so step 1 and part 0.5; "0&gt;1&gt;0.5" is
    /// then 0.75.
    /// </summary>
    internal static (int Step, float Part) Place(float life, int count)
    {
        float place = Math.Clamp(life, 0, 1) * (count - 1);
        int step = (int)place;
        return (step, place - step);
    }
}
