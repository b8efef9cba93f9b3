namespace Client.Features;

/// <summary>The experience at which a hero reaches a level; its id is the level.</summary>
[Keys("ID", "ACTOR_LEVEL")]
public sealed partial class NSysActorRank : NDataElement
{
    [Column("EXP")] public int exp { get; init; }
}

public sealed class NSysActorRankList : NData<NSysActorRank>;
