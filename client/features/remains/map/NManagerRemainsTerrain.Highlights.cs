/*
 * Swaps the materials of the tiles next to the hero and puts them back. Normal materials must be
 * registered by ground and slot first; lit copies are made from them when first asked for and then
 * kept. m_highlightTerrain remembers which tiles are lit, so that SetTerrainNormalMaterail
 * restores just those.
 */
namespace Client.Features;

/// <summary>Lights up the cells that the hero can step on. All tiles of a ground share its two looks.</summary>
public partial class NManagerRemainsTerrain
{
    private readonly Dictionary<int, Material> m_highlightMaterials = [];
    private readonly Dictionary<int, Material> m_normalMaterials = [];
    private readonly Dictionary<int, RemainsTerrainItem> m_highlightTerrain = [];

    public void SetTerrainHighlightMaterail()
    {
        int at = State.Beginindex;
        // On a map 10 wide with the hero on 23 these are 22, 24, 33 and 13. Both checks come
        // before the lookup, which throws for an index without a tile.
        foreach (int index in (ReadOnlySpan<int>)[at - 1, at + 1, at + m_mapWidth, at - m_mapWidth])
        {
            if (IsAdiacentToCurrentIndex(index) && IsCanMove(index, isMoveCall: false))
                SetTerrainMaterail(m_terrainDic[index], isHighlight: true);
        }
    }

    public void SetTerrainNormalMaterail()
    {
        foreach (var tile in m_highlightTerrain.Values)
            SetTerrainMaterail(tile, isHighlight: false);
        m_highlightTerrain.Clear();
    }

    public void SetTerrainMaterail(RemainsTerrainItem tile, bool isHighlight)
    {
        SetOneTerrainMaterails(tile.TerrainMeshRenderer, tile.TerrainId, isHighlight);
        if (isHighlight)
            m_highlightTerrain[tile.Index] = tile;
    }

    public void SetOneTerrainMaterails(IReadOnlyList<Renderer> renderers, int terrainId, bool isHighlight)
    {
        for (int i = 0; i < renderers.Count; i++)
        {
            if ((isHighlight ? GetHighlightMaterailByTerrainId(terrainId, i) : GetNormalMaterailByTerrainId(terrainId, i)) is { } material)
                renderers[i].SharedMaterials = [material];
        }
    }

    public Material? GetNormalMaterailByTerrainId(int terrainId, int slot)
    {
        if (m_normalMaterials.TryGetValue(Key(terrainId, slot), out var normal))
            return normal;

        Log.Error($"Have no normalMaterail By terrainId:{terrainId}");
        return null;
    }

    public Material? GetHighlightMaterailByTerrainId(int terrainId, int slot)
    {
        if (m_highlightMaterials.TryGetValue(Key(terrainId, slot), out var lit))
            return lit;
        if (GetNormalMaterailByTerrainId(terrainId, slot)?.Copy() is not { } copy)
            return null;

        // The shader is set on a copy, since the normal material is shared by the tiles of this
        // ground and they would all light up with it.
        copy.Shader = m_mapHightLightShader;
        return m_highlightMaterials[Key(terrainId, slot)] = copy;
    }

    public void AddNormalMaterailByTerrainId(int terrainId, int slot, Material material) => m_normalMaterials[Key(terrainId, slot)] = material;

    /// <summary>
    /// Ground 3 with slot 2 gives 32. Slots must stay within 0 to 9: slot 12 of ground 3 would
    /// share 42 with slot 2 of ground 4.
    /// </summary>
    private static int Key(int terrainId, int slot) => slot + terrainId * 10;
}
