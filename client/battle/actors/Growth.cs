namespace Client.Battle;

/// <summary>A value at level one, and what every further level adds.</summary>
public readonly record struct Growth(FP Default, FP PerLevel)
{
    public static Growth operator *(Growth a, FP factor) => new(a.Default * factor, a.PerLevel * factor);

    /// <summary>Each part times the other's.</summary>
    public static Growth operator *(Growth a, Growth b) => new(a.Default * b.Default, a.PerLevel * b.PerLevel);
}
