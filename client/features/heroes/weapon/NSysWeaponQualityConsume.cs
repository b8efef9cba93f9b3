namespace Client.Features;

/// <summary>What raising the quality of a weapon takes.</summary>
public sealed partial class NSysWeaponQualityConsume : NDataElement
{
    [Column("ITEM_ID")] public int ItemId { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
    [Column("ITEM_LIST")] public List<NRewardItemData> ItemList { get; init; } = [];
    [Column("COST")] public int Cost { get; init; }
}
