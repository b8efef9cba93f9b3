namespace Client.Battle;

/// <summary>What happens at a point of a track.</summary>
public enum ECrossPointType
{
    ECPT_None,
    ECPT_Start,

    /// <summary>Touches a unit of the same side.</summary>
    ECPT_Same,

    /// <summary>Touches a unit of another side.</summary>
    ECPT_Diff,
    ECPT_Scene,

    /// <summary>Slows down shortly before a hit.</summary>
    ECPT_Stiff,
    ECPT_Prop,
    ECPT_Ring,
    ECPT_Circle,
    ECPT_End,
}
