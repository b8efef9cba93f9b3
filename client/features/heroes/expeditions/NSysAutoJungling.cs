namespace Client.Features;

/// <summary>What an expedition brings to a team of a strength.</summary>
[Keys("ID", "ID")]
public sealed partial class NSysAutoJungling : NDataElement
{
    [Column("JUNGLING_ID")] public int JunglingID { get; init; }
    [Column("TYPE")] public int JunglingType { get; init; }
    [Column("AWARD", Pieces = Pieces.BadIsZero)] public List<NRewardItemData> Award { get; init; } = [];

    /// <summary>The strengths it is for.</summary>
    [Column("FIGHT_NUM_UP")] public int FightNumUp { get; init; }
    [Column("FIGHT_NUM_DOWN")] public int FightNumDown { get; init; }
    [Column("FIGHT_NUM_RECOMMEND")] public int FightNumRecommend { get; init; }
    [Column("RESOURCE_BG")] public string ResourceBg { get; init; } = "";
    [Column("RESOURCE_BOSS")] public string ResourceBoss { get; init; } = "";
    [Column("AWARD_PERCENT")] public int AwardPercent { get; init; }
    [Column("RANK_LIMIT")] public int RankLimit { get; init; }
    [Column("VIP_RANK_LIMIT")] public int VipRankLimit { get; init; }

    /// <summary>Its place among the strengths, once it has been chosen.</summary>
    public int Level { get; set; }
}
