namespace Engine;

/// <summary>The running loop's time in seconds. Nothing else in the game measures time.</summary>
public static class Time
{
    private static Clock Clock => Loop.Current.Clock;

    /// <summary>Time since the start, slowed down or sped up by <see cref="Scale"/>.</summary>
    public static double Now => Clock.Now;

    /// <summary>Real time since the start.</summary>
    public static double Unscaled => Clock.Unscaled;

    public static float Delta => (float)Clock.Delta;
    public static float UnscaledDelta => (float)Clock.UnscaledDelta;
    public static float FixedDelta => (float)Clock.FixedStep;
    public static int Frame => Clock.Frame;

    public static double Scale
    {
        get => Clock.Scale;
        set => Clock.Scale = Math.Max(0, value);
    }

    /// <summary>The device's date and time; it moves with the loop, so a test can move it too.</summary>
    public static DateTime UtcNow
    {
        get => Clock.Start.AddSeconds(Clock.Unscaled);
        set => Clock.Start = value.AddSeconds(-Clock.Unscaled);
    }
}
