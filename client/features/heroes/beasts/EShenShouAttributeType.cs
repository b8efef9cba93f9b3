namespace Client.Features;

/// <summary>What a guardian beast does beyond its plain properties.</summary>
public enum EShenShouAttributeType
{
    /// <summary>Its element, and its heroes' damage against others.</summary>
    ESSAT_Restrain = 1,
    ESSAT_ActorType,

    /// <summary>A bonus for heroes at some places.</summary>
    ESSAT_Index,
    ESSAT_Skill,

    /// <summary>Damage against kinds of units.</summary>
    ESSAT_Yoke,
}
