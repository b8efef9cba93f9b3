namespace Client.Core;

/// <summary>What lies on the field.</summary>
public static partial class NConstValue
{
    /// <summary>Chests that the boss of a trial can have lost and nobody has collected yet. More are counted, but not seen.</summary>
    public const int MaxPropCount = 20;

    /// <summary>Places for pick-ups along all four walls together.</summary>
    public const int PropPosCount = 40;

    /// <summary>How far from a wall they are.</summary>
    public static readonly FP PropOffset = FP.Half;
}
