namespace Client.Features;

/// <summary>A VIP level: what reaches it and what it gives.</summary>
[Keys("ID", "ID")]
public sealed partial class NSysVip : NDataElement
{
    [Column("VIP_LEVEL")] public int VipLevel { get; init; }

    /// <summary>What must have been bought in all.</summary>
    [Column] public int RMB { get; init; }

    /// <summary>The listed and the real price of the pack of this level.</summary>
    [Column("AWARD_BUY_ORIGINAL_RMB")] public int Buy_OriginalRmb { get; init; }
    [Column("AWARD_BUY_SOLD_RMB")] public int Buy_SoldRmb { get; init; }

    /// <summary>The five places for awards, empty ones included.</summary>
    public SVipAward[] VipAward { get; private set; } = [];

    public List<SVipAward> CanShowVipAward => [.. VipAward.Where(award => award.AwardType != 0 && award.AwardCount != 0)];

    public override void LoadData(NCSVElement element)
    {
        VipAward = [.. ReadAwards(element).Select(award =>
            new SVipAward { AwardType = award.AwardType, AwardId = award.AwardId, AwardCount = award.AwardCount })];
    }
}
