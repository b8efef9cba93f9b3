namespace Client.Features;

/// <summary>When a hero is offered to the player.</summary>
public sealed class NDataPushHeroToMallInfo : NDataElement
{
    [Column] public int HeroID { get; init; }

    /// <summary>1: in some levels, 2: in a mode.</summary>
    [Column] public int Type { get; init; }
    [Column(Split = ";")] public int[] SubType { get; init; } = [];
    [Column] public int OPEN_RANK_LIMIT { get; init; }
    [Column] public int OPEN_TOWER_LIMIT { get; init; }
    [Column] public int OPEN_GLORY_LIMIT { get; init; }
    [Column] public int OPEN_ARENA_LIMIT { get; init; }
    [Column] public int OUT_RANK_LIMIT { get; init; }
    [Column] public int OUT_TOWER_LIMIT { get; init; }
    [Column] public int OUT_GLORY_LIMIT { get; init; }
    [Column] public int OUT_ARENA_LIMIT { get; init; }
}

public sealed class NDataPushHeroToMallList : NData<NDataPushHeroToMallInfo>;
