namespace Client.Features;

/// <summary>The ground of one cell, as the map and its editor take it.</summary>
public sealed class AllCubeData
{
    /// <summary>Its row in the table of grounds.</summary>
    public int ID { get; set; }
    public int levelID { get; set; }

    /// <summary>Chosen in the editor.</summary>
    public bool isSelect { get; set; }

    /// <summary>The cell, counted from 1.</summary>
    public int index { get; set; }
    public int terrainType { get; set; }
    public string terrainName { get; set; } = "";
}
