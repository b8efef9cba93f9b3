namespace Client.Features;

/// <summary>The stats that each level adds to a weapon of a quality.</summary>
public sealed partial class NSysWeaponRankProperty : NPropertyElement
{
    [Column("ITEM_ID")] public int ItemId { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
}
