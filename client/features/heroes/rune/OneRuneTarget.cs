namespace Client.Features;

/// <summary>Something that makes a row of runes stronger, once it is reached. Its id is the hero.</summary>
[Keys("SYS_ACTOR_ID", "")]
public sealed partial class OneRuneTarget : NDataElement
{
    [Column("QUALITY")] public int Quality { get; set; } = -1;

    /// <summary>1: so many runes; 2: so many of a level; 3: so many with stars.</summary>
    [Column("CONDITION")] public int Condition { get; set; } = -1;

    /// <summary>How many runes, and the level or the stars that they need.</summary>
    [Column("PARAM_1")] public int Param1 { get; set; } = -1;
    [Column("PARAM_2")] public int Param2 { get; set; } = -1;

    /// <summary>What it adds, in percent.</summary>
    [Column("ATTR_PARAM")] public int AttrParam { get; set; } = -1;
}
