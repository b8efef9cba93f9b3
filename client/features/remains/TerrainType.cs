namespace Client.Features;

/// <summary>The ground of a cell.</summary>
public enum TerrainType
{
    None,
    Grass,
    Stone,
    StoneRoad,
    Desert,
    Water,
    Highland,
}
