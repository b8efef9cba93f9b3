/*
 * Maps rows of the red packet table to typed records and finds them by the item that sends the
 * packet. The search takes the first row whose ItemId fits. The rewards are read through that same
 * search, so an item without a row gives null from both.
 */
namespace Client.Features;

/// <summary>A red packet for the guild.</summary>
[Keys("ID", "ID")]
public sealed partial class NSysRedPacketList : NDataElement
{
    [Column("BUY_RMB")] public int BuyRmb { get; init; }
    [Column("TYPE")] public int type { get; init; }
    [Column("TOTAL_DIAMOND")] public int TotalDiamond { get; init; }
    [Column("TOTAL_COUNT")] public int TotalCount { get; init; }
    [Column("GAIN_GUILD_ACTIVE")] public int GainGuildActive { get; init; }

    /// <summary>The item that sends it.</summary>
    [Column("ITEM_ID")] public int ItemId { get; init; }
    [Column("SENDER_GAIN_REWARDS")] public List<NRewardItemData> GainRewardsList { get; init; } = [];
}

public sealed class NSysRedPacket : NData<NSysRedPacketList>
{
    public NSysRedPacketList? GetRedPacketInfoByCost(int itemId) => ElementList.Find(row => row.ItemId == itemId);

    public List<NRewardItemData>? GetAwardsByCost(int itemId) => GetRedPacketInfoByCost(itemId)?.GainRewardsList;
}
