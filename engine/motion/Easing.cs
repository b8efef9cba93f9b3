/*
 * Reads the Ease value as a number, whose quotient by three picks a family and whose remainder
 * picks the in, out or in-out form, all shaped from one accelerating curve.
 */
namespace Engine;

public static class Easing
{
    /// <summary>How much of the way is done when a part of the time (0 to 1) has gone.</summary>
    public static float At(this Ease ease, float time)
    {
        if (time <= 0)
            return 0;
        if (time >= 1)
            return 1;
        if (ease is < 0 or >= Ease.Linear)
            return time;

        int family = (int)ease / 3;
        // CubicOut is 4: family 1, remainder 1, so half the time gives 1 - 0.5^3 = 0.875.
        return ((int)ease % 3) switch
        {
            0 => In(family, time),
            1 => 1 - In(family, 1 - time),
            _ => time < 0.5f ? In(family, 2 * time) / 2 : 1 - In(family, 2 - 2 * time) / 2,
        };
    }

    private static float In(int family, float t) => family switch
    {
        <= 3 => MathF.Pow(t, family + 2),
        4 => 1 - MathF.Cos(t * MathF.PI / 2),
        5 => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
        _ => 1 - MathF.Sqrt(1 - t * t),
    };
}
