namespace Client.Features;

/// <summary>The highest level of a weapon at a quality.</summary>
public sealed partial class NSysWeaponQualityAndLevelMax : NDataElement
{
    [Column("ACTOR_ID")] public int ActorID { get; init; }
    [Column("ITEM_ID")] public int ItemId { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
    [Column("MAX_LEVEL")] public int MaxLevel { get; init; }
}
