namespace Client.Config;

/// <summary>A level of the player: the experience it takes, and what reaching it gives.</summary>
[Keys("ID", "ID")]
public sealed partial class NPlayerRankInfo : NDataElement
{
    [Column("RANK")] public int rank { get; set; }
    [Column("EXP")] public int exp { get; set; }
    [Column("HEART_ADD")] public int heart_add { get; set; }
    [Column("HEART_MAX")] public int heart_Max { get; set; }

    /// <summary>The highest level that heroes may have.</summary>
    [Column("ACTOR_LEVEL_MAX")] public int actor_Level_Max { get; set; }
}

public sealed class NPlayerRankInfoList : NData<NPlayerRankInfo>;
