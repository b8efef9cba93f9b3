namespace Client.Features;

/// <summary>A weapon that a hero can have.</summary>
public sealed partial class NSysWeaponActorConfig : NDataElement
{
    [Column("ACTOR_ID")] public int ActorID { get; init; }
    [Column("ITEM_ID")] public int ItemId { get; init; }
    [Column("WEAPON_TYPE")] public WeaponType Type { get; init; }

    /// <summary>The curve of experience that the weapon follows.</summary>
    [Column("RANK_SOLUTION_TYPE")] public int RankSolutionType { get; init; }
}
