namespace Client.Features;

/// <summary>A red packet for the guild.</summary>
[Keys("ID", "ID")]
public sealed partial class NSysRedPacketList : NDataElement
{
    [Column("BUY_RMB")] public int BuyRmb { get; set; }
    [Column("TYPE")] public int type { get; set; }
    [Column("TOTAL_DIAMOND")] public int TotalDiamond { get; set; }
    [Column("TOTAL_COUNT")] public int TotalCount { get; set; }
    [Column("GAIN_GUILD_ACTIVE")] public int GainGuildActive { get; set; }

    /// <summary>The item that sends it.</summary>
    [Column("ITEM_ID")] public int ItemId { get; set; }
    [Column("SENDER_GAIN_REWARDS")] public List<NRewardItemData> GainRewardsList { get; set; } = [];
}

public sealed class NSysRedPacket : NData<NSysRedPacketList>
{
    public NSysRedPacketList? GetRedPacketInfoByCost(int itemId) => ElementList.Find(row => row.ItemId == itemId);

    public List<NRewardItemData>? GetAwardsByCost(int itemId) => GetRedPacketInfoByCost(itemId)?.GainRewardsList;
}
