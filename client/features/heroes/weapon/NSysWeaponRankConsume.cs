namespace Client.Features;

/// <summary>The gold that raising a weapon costs at a quality.</summary>
public sealed partial class NSysWeaponRankConsume : NDataElement
{
    [Column("ITEM_ID")] public int ItemId { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
    [Column("COST")] public int Cost { get; init; }
}
