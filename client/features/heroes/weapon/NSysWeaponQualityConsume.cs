namespace Client.Features;

/// <summary>What raising the quality of a weapon takes.</summary>
public sealed partial class NSysWeaponQualityConsume : NDataElement
{
    [Column("ITEM_ID")] public int ItemId { get; set; }
    [Column("QUALITY")] public int Quality { get; set; }
    [Column("ITEM_LIST")] public List<NRewardItemData> ItemList { get; set; } = [];
    [Column("COST")] public int Cost { get; set; }
}
