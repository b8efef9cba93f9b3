namespace Engine;

internal static class WrapTime
{
    /// <summary>The time within a length that a time counted on from the start stands for.</summary>
    public static float Within(this Wrap wrap, float time, float length)
    {
        if (length <= 0)
            return 0;

        return wrap switch
        {
            Wrap.Loop => time - MathF.Floor(time / length) * length,
            Wrap.PingPong => MathF.Abs(time - MathF.Floor(time / (2 * length) + 0.5f) * 2 * length),
            _ => Math.Clamp(time, 0, length),
        };
    }
}
