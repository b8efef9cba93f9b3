namespace Engine;

/// <summary>The three clocks of a loop: fixed steps and scaled time run with <see cref="Scale"/>, unscaled time doesn't.</summary>
internal sealed class Clock
{
    public const double FixedStep = 0.02;

    /// <summary>Waits are given as floats; 0.1f is a little more than a tenth.</summary>
    public const double Tolerance = 1e-6;

    public double Now { get; private set; }
    public double Unscaled { get; private set; }
    public double Delta { get; private set; }
    public double UnscaledDelta { get; private set; }
    public double Scale { get; set; } = 1;
    public int Frame { get; private set; }
    public DateTime Start { get; set; } = DateTime.UtcNow;

    public void Advance(double realDelta)
    {
        Frame++;
        UnscaledDelta = realDelta;
        Unscaled += realDelta;
        Delta = realDelta * Scale;
        Now += Delta;
    }
}
