namespace Client.Features;

/// <summary>A level that lends heroes, and the pool they come from.</summary>
public sealed partial class NDataHireHeroStageInfo : NDataElement
{
    [Column("STAGE_ID")] public int StageID { get; init; }
    [Column("HERO_POOL")] public int HeroPoolID { get; init; }
}
