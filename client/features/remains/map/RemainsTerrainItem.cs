using System.Numerics;

namespace Client.Features;

/// <summary>A cell of the map: its tile, and what stands on it.</summary>
public sealed class RemainsTerrainItem
{
    private static readonly Vector3 AboveTile = new(0, 1.5f, 0);

    /// <summary>Figures and huts rise over the cell behind them, where one taps them as well.</summary>
    private static readonly Vector3 ThingSize = new(0.9f, 1, 0.9f);

    private Node? m_explored;
    private BoxCollider? m_thing;

    public Node Terrain { get; set; } = null!;
    public IReadOnlyList<Renderer> TerrainMeshRenderer { get; set; } = [];
    public Node? Element { get; set; }

    /// <summary>The cell, counted from 1.</summary>
    public int Index { get; set; }
    public int TerrainType { get; set; }
    public int TerrainId { get; private set; }

    /// <summary>What stands here, by its row and its kind; 0 for nothing.</summary>
    public int ElementId { get; private set; }
    public int ElementType { get; private set; }

    /// <summary>The tile's place on the map.</summary>
    public Vector3 TerrainPos { get; private set; }

    public void InitTerrain(int index, int terrainType, int terrainId, Vector3 terrainPos, Node terrain, IReadOnlyList<Renderer> terrainMeshRenderer)
    {
        (Index, TerrainType, TerrainId, TerrainPos) = (index, terrainType, terrainId, terrainPos);
        (Terrain, TerrainMeshRenderer) = (terrain, terrainMeshRenderer);
    }

    public void SetElement(int elementType, int elementId, Node? element)
    {
        (ElementType, ElementId, Element) = (elementType, elementId, element);
        bool stands = elementId > 0 && elementType != (int)InteractionType.StartPoint;
        if (stands && m_thing is null)
            m_thing = Terrain.Add(new BoxCollider { Size = ThingSize, Center = new(0, ThingSize.Y / 2, 0) });
        m_thing?.Enabled = stands;
    }

    /// <summary>Marks the cell as searched.</summary>
    public void SetExplore(Node obj)
    {
        m_explored = obj;
        obj.LocalPosition = TerrainPos + AboveTile;
    }

    public void DeleteElement()
    {
        var map = NGlobal.MRemainsTerrain;
        if ((InteractionType)ElementType is InteractionType.Enemy or InteractionType.NPC or InteractionType.Businessman
            && NGlobal.DataRemainsElementInfoList.GetRemainsElementInfoById(ElementId)?.Icon.AsInt() is { } actorId)
            map?.Delete3DModelCache(actorId, Index);

        Element?.Destroy();
        if (m_explored != null)
            map?.ReleaseExploredObj(m_explored);
        m_explored = null;
        SetElement(0, 0, null);
    }
}
