namespace Client.Features;

/// <summary>What a day of signing in gives.</summary>
[Keys("ID", "")]
public sealed partial class NSysMonthRegister : NDataElement
{
    [Column("AWARD_YEAR")] public int AwardYear { get; init; }
    [Column("AWARD_MONTH")] public int AwardMonth { get; init; }

    /// <summary>The number of the day signed in, whatever the date.</summary>
    [Column("AWARD_DAY")] public int AwardDay { get; init; }
    [Column("VIP_LEVEL")] public int VipLevel { get; init; }

    /// <summary>How often it can be claimed in all.</summary>
    [Column("VIP_COUNT")] public int VipCount { get; init; }
    [Column("AWARD_TYPE")] public int AwardType { get; init; }
    [Column("AWARD_ID")] public int AwardId { get; init; }
    [Column("AWARD_COUNT")] public int AwardCount { get; init; }

    public NRewardItemData AwardData => new() { AwardType = AwardType, AwardId = AwardId, AwardCount = AwardCount };
}

public sealed class NSysMonthRegisterList : NData<NSysMonthRegister>;
