namespace Client.Features;

/// <summary>The gold that raising a weapon costs at a quality.</summary>
public sealed partial class NSysWeaponRankConsume : NDataElement
{
    [Column("ITEM_ID")] public int ItemId { get; set; }
    [Column("QUALITY")] public int Quality { get; set; }
    [Column("COST")] public int Cost { get; set; }
}
