namespace Client.Features;

/// <summary>The stats of a weapon at a quality.</summary>
public sealed partial class NSysWeaponQualityProperty : NPropertyElement
{
    [Column("ITEM_ID")] public int ItemId { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
}
