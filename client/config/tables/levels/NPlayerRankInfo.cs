namespace Client.Config;

/// <summary>A level of the player: the experience it takes, and what reaching it gives.</summary>
[Keys("ID", "ID")]
public sealed partial class NPlayerRankInfo : NDataElement
{
    [Column("RANK")] public int rank { get; init; }
    [Column("EXP")] public int exp { get; init; }
    [Column("HEART_ADD")] public int heart_add { get; init; }
    [Column("HEART_MAX")] public int heart_Max { get; init; }

    /// <summary>The highest level that heroes may have.</summary>
    [Column("ACTOR_LEVEL_MAX")] public int actor_Level_Max { get; init; }
}

public sealed class NPlayerRankInfoList : NData<NPlayerRankInfo>;
