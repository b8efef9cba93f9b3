namespace Client.Features;

/// <summary>The stats of a weapon with its stars.</summary>
public sealed partial class NSysWeaponStarProperty : NPropertyElement
{
    [Column("ITEM_ID")] public int ItemId { get; init; }
    [Column("STAR")] public int Star { get; init; }
}
