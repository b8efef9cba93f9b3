namespace Client.Config;

/// <summary>What a building of a level adds.</summary>
public sealed partial class NSysStormLandBuildProperty : NPropertyElement
{
    [Column("LEVEL")] public int Level { get; init; }
    [Column("TYPE")] public int Type { get; init; }
}
