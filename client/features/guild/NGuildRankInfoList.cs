namespace Client.Features;

/// <summary>A level of a guild.</summary>
[Keys("ID", "ID")]
public sealed partial class NGuildRankInfoList : NDataElement
{
    [Column("RANK")] public int rank { get; init; }
    [Column("EXP")] public int exp { get; init; }
    [Column("MAX_ELDER")] public int elderNumber { get; init; }

    /// <summary>The functions that open at this level.</summary>
    [Column("FUNCTION_OPEN")] public string functionOpen { get; init; } = "";
    [Column("FUNCTION_OPEN", Split = ";")] public int[] FunctionId { get; init; } = [];

    /// <summary>The highest level of the guild that opens, as a number.</summary>
    [Column("LEVEL_OPEN")] public string level_Open { get; init; } = "";

    /// <summary>The three steps of welfare: the activity they need and what they give.</summary>
    [Column("WEAFARE_1_NEED_ACTIVENESS")] public int weafare1_need_activeness { get; init; }
    [Column("WEAFARE_2_NEED_ACTIVENESS")] public int weafare2_need_activeness { get; init; }
    [Column("WEAFARE_3_NEED_ACTIVENESS")] public int weafare3_need_activeness { get; init; }
    [Column("WEAFARE_1_REWARDS")] public string weafare1_rewards { get; init; } = "";
    [Column("WEAFARE_2_REWARDS")] public string weafare2_rewards { get; init; } = "";
    [Column("WEAFARE_3_REWARDS")] public string weafare3_rewards { get; init; } = "";
    [Column("WEAFARE_1_REWARDS")] public List<NRewardItemData> Weafare1AwardList { get; init; } = [];
    [Column("WEAFARE_2_REWARDS")] public List<NRewardItemData> Weafare2AwardList { get; init; } = [];
    [Column("WEAFARE_3_REWARDS")] public List<NRewardItemData> Weafare3AwardList { get; init; } = [];
}
