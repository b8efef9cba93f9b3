namespace Client.Features;

/// <summary>What reaching a rank of the arena gives; its id is the rank.</summary>
public sealed partial class NSysComptionRankUpList : NDataElement
{
    [Column("RANK")] public int rank { get; init; }
    [Column("AWARD_OF_RANK_UP")] public FP award_of_rank_up { get; init; }

    /// <summary>The mail that holds the reward.</summary>
    [Column("SYS_STATIC_MAIL_ID")] public int sys_static_mail_id { get; init; }
    [Column("UP_LIMIT")] public int up_limit { get; init; }
    [Column("DOWN_LIMIT")] public int down_limit { get; init; }
}

public sealed class NSysComptionRankUp : NData<NSysComptionRankUpList>;
