namespace Client.Features;

/// <summary>What a star of a weapon takes.</summary>
public sealed partial class NSysWeaponStarConsume : NDataElement
{
    [Column("ITEM_ID")] public int ItemId { get; init; }
    [Column("STAR")] public int Star { get; init; }
    [Column("ITEM_LIST")] public List<NRewardItemData> ItemList { get; init; } = [];
}
