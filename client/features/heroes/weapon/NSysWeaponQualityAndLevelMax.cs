namespace Client.Features;

/// <summary>The highest level of a weapon at a quality.</summary>
public sealed partial class NSysWeaponQualityAndLevelMax : NDataElement
{
    [Column("ACTOR_ID")] public int ActorID { get; set; }
    [Column("ITEM_ID")] public int ItemId { get; set; }
    [Column("QUALITY")] public int Quality { get; set; }
    [Column("MAX_LEVEL")] public int MaxLevel { get; set; }
}
