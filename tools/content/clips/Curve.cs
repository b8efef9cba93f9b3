namespace Content;

/// <summary>The few curves that all movements are made of.</summary>
public static class Curve
{
    /// <summary>A wave that fits a loop, from -1 to 1.</summary>
    public static float Wave(float time, float shift = 0) => MathF.Sin((time + shift) * MathF.Tau);

    /// <summary>Goes softly from 0 to 1 between two moments.</summary>
    public static float Rise(float time, float from, float to)
    {
        var x = Math.Clamp((time - from) / (to - from), 0, 1);
        return x * x * (3 - 2 * x);
    }

    /// <summary>Goes to 1 between the first two moments and back to 0 between the last two.</summary>
    public static float Hold(float time, float from, float full, float until, float end) => Rise(time, from, full) * (1 - Rise(time, until, end));

    /// <summary>A thrown body's height: 0 at both moments, 1 between them.</summary>
    public static float Hop(float time, float from, float to)
    {
        var x = Math.Clamp((time - from) / (to - from), 0, 1);
        return 4 * x * (1 - x);
    }

    /// <summary>Speeds up like something that falls.</summary>
    public static float Fall(float time, float from, float to)
    {
        var x = Math.Clamp((time - from) / (to - from), 0, 1);
        return x * x;
    }
}
