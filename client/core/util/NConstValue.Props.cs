namespace Client.Core;

/// <summary>Where pick-ups lie.</summary>
public static partial class NConstValue
{
    /// <summary>Places along all four walls together.</summary>
    public const int PropPosCount = 40;

    /// <summary>How far from a wall they are.</summary>
    public static readonly FP PropOffset = FP.Half;
}
