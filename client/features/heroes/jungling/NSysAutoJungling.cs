namespace Client.Features;

/// <summary>What an expedition brings to a team of a strength.</summary>
[Keys("ID", "ID")]
public sealed partial class NSysAutoJungling : NDataElement
{
    [Column("JUNGLING_ID")] public int JunglingID { get; set; }
    [Column("TYPE")] public int JunglingType { get; set; }
    [Column("AWARD")] public List<NRewardItemData> Award { get; set; } = [];

    /// <summary>The strengths it is for.</summary>
    [Column("FIGHT_NUM_UP")] public int FightNumUp { get; set; }
    [Column("FIGHT_NUM_DOWN")] public int FightNumDown { get; set; }
    [Column("FIGHT_NUM_RECOMMEND")] public int FightNumRecommend { get; set; }
    [Column("RESOURCE_BG")] public string ResourceBg { get; set; } = "";
    [Column("RESOURCE_BOSS")] public string ResourceBoss { get; set; } = "";
    [Column("AWARD_PERCENT")] public int AwardPercent { get; set; }
    [Column("RANK_LIMIT")] public int RankLimit { get; set; }
    [Column("VIP_RANK_LIMIT")] public int VipRankLimit { get; set; }

    /// <summary>Its place among the strengths, once it has been chosen.</summary>
    public int Level { get; set; }
}
