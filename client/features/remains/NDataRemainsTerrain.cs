namespace Client.Features;

/// <summary>The ground of a cell of a map.</summary>
[Keys("ID", "")]
public sealed partial class NDataRemainsTerrain : NDataElement
{
    /// <summary>The cell, counted from 1.</summary>
    [Column("INDEX")] public int Index { get; init; }
    [Column("LEVEL_ID")] public int MapID { get; init; }
    [Column("TERRAIN_TYPE")] public int TerrainTypes { get; init; }
    [Column("TERRAIN_NAME")] public string TerrainName { get; init; } = "";
    [Column("IS_SELECT")] public bool IsSelect { get; init; }
}
