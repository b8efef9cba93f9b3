namespace Client.Features;

/// <summary>The experience at which a hero reaches a level; its id is the level.</summary>
[Keys("ID", "ACTOR_LEVEL")]
public sealed partial class NSysActorRank : NDataElement
{
    [Column("EXP")] public int exp { get; set; }

    /// <summary>For scripts; the level is the row's id.</summary>
    public int actor_Level { get; set; }
}

public sealed class NSysActorRankList : NData<NSysActorRank>;
