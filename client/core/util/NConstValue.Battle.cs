namespace Client.Core;

/// <summary>The tolerances and fixed directions of the field.</summary>
public static partial class NConstValue
{
    public static readonly FP Epsilon = FP.FromRaw(66);
    public static readonly FP MoveDynamMinE = FP.FromRaw(66);
    public static readonly FP MinE = FP.FromRaw(655);
    public static readonly FP MaxE = FP.FromRaw(6554);

    /// <summary>How long units glide when they make room for each other.</summary>
    public static readonly FP DiscreteTime = FP.Half;

    /// <summary>How many rays on either side of its centre stand for the width of a launched hero.</summary>
    public const int AttackBundle = 1;

    /// <summary>The way in which either side looks, in degrees.</summary>
    public static readonly TSVector AttackQuat = new(0, 0, 0);
    public static readonly TSVector DefenceQuat = new(0, 180, 0);
}
