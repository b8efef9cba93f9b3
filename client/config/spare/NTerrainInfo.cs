namespace Client.Config;

/// <summary>A piece of ground: where it lies, its pictures, and how each of them is tiled.</summary>
public sealed partial class NTerrainInfo : NDataElement
{
    [Column] public string Pos { get; init; } = "";
    [Column] public int LightmapIndex { get; init; } = -1;
    [Column] public string[] Textures { get; init; } = [];

    /// <summary>One for each texture, as "x,y".</summary>
    [Column(Split = ";")] public string[] TileSizes { get; init; } = [];
    [Column(Split = ";")] public string[] TileOffsets { get; init; } = [];

    /// <summary>What the ground was made from; no file keeps these.</summary>
    public string[] SourceTextures { get; set; } = [];
    public string SourceTerrain { get; set; } = "";
}

public sealed class NTerrainInfoList : NData<NTerrainInfo>
{
    public NTerrainInfoList() => SaveID = false;
}
