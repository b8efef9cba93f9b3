/*
 * Sets up the map when the component starts and answers questions about its cells. Start reads the
 * level's size, waits for CreateTerrain to fill m_terrainDic, then lays out elements, brings in
 * the hero and highlights tiles, in that order because the later steps look cells up there. Awake
 * puts the map into NGlobal, through which cells, figures and panels reach it, and OnDestroy takes
 * it out again.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>
/// The map of the ruins: lays out its cells, lets the hero step where the server allows it, and does what waits there.
/// </summary>
public sealed partial class NManagerRemainsTerrain : Component
{
    /// <summary>From one cell to the next.</summary>
    private const float Spacing = 1.5f;

    /// <summary>
    /// Tiles are named like "terrain_3_12": OnActorMoveClick finds tiles by this part and reads the
    /// cell, 12, after the last underscore. Changing the form breaks tapping.
    /// </summary>
    private const string TileName = "terrain_";

    private static readonly Vector3 TileTurn = new(0, -90, 0);
    /// <summary>
    /// A little less than Spacing, which leaves 0.04 between the colliders of neighbouring unscaled
    /// tiles.
    /// </summary>
    private static readonly Vector3 TileSize = new(1.46f, 0.16f, 1.46f);

    private readonly Dictionary<int, RemainsTerrainItem> m_terrainDic = [];
    private int m_mapWidth;
    private int m_mapHeight;

    [Authored] public Node m_terrainParent { get; set; } = null!;

    /// <summary>The camera's rig.</summary>
    [Authored] public Node m_mainCameraParent { get; set; } = null!;

    /// <summary>Holds the hero.</summary>
    [Authored] public Node m_actorParent { get; set; } = null!;
    [Authored] public Shader m_mapHightLightShader { get; set; } = null!;

    /// <summary>How fast a drag moves the view.</summary>
    [Authored] public float m_moveSpeed { get; set; } = 0.15f;

    /// <summary>Only looking, without a hero.</summary>
    public bool IsView { get; private set; }

    private static NDataRemainsPackage State => NGlobal.MGame.RemainsPackage;

    public bool IsHaveTerrainByIndex(int index) => m_terrainDic.ContainsKey(index);

    public RemainsTerrainItem? GetRemainsTerrainDataByIndex(int index) => m_terrainDic.GetValueOrDefault(index);

    /// <summary>
    /// An unknown cell gives the zero vector rather than an error; check IsHaveTerrainByIndex where
    /// the difference matters.
    /// </summary>
    public Vector3 GetTerrainPosition(int index) => GetRemainsTerrainDataByIndex(index)?.TerrainPos ?? default;

    public Vector3 GetStartPosition() => GetTerrainPosition(State.Beginindex);

    protected override void Awake() => NGlobal.MRemainsTerrain = this;

    protected override async void Start()
    {
        var level = NGlobal.NDataRemainsLevelList.GetRemainsLevelInfoById(State.LevelId);
        (m_mapWidth, m_mapHeight) = (level?.MapWidth ?? 0, level?.MapHeight ?? 0);
        // The width divides cell numbers in CreateTerrain and InSameRow, so a level without one
        // gets no map at all.
        if (m_mapWidth == 0)
            return;

        await CreateTerrain(State.MapId);
        CreateElements(State.MapId);
        CreateActor();
        SetTerrainHighlightMaterail();
    }

    protected override void OnDestroy()
    {
        // The next map may be there already.
        if (NGlobal.MRemainsTerrain == this)
            NGlobal.MRemainsTerrain = null;
    }

    private async Task CreateTerrain(int mapId)
    {
        foreach (var cell in NGlobal.DataRemainsTerrainList.GetDataByMapId(mapId) ?? [])
        {
            // A cell without a ground row or a model is left out of m_terrainDic, and so gets no
            // element and can't be entered.
            if (NGlobal.DataRemainsTerrainInfoList.GetRemainsTerrainInfoById(cell.ID) is not { } ground || await GetTerrainModel(ground.Path) is not { } tile)
                continue;

            tile.SetParent(m_terrainParent, keepWorld: false);
            tile.Name = $"{TileName}{cell.ID}_{cell.index}";
            // Cells count from 1 along the rows. With a width of 5, cell 7 has column 6 % 5 = 1
            // and row 6 / 5 = 1, so it lies at X 1.5 and Z 1.5.
            tile.LocalPosition = new((cell.index - 1) % m_mapWidth * Spacing, tile.LocalPosition.Y, (cell.index - 1) / m_mapWidth * Spacing);
            tile.LocalEuler = TileTurn;
            // Sunk by half its height, so the collider's top is level with the tile's origin.
            tile.Add(new BoxCollider { Size = TileSize, Center = new(0, -TileSize.Y / 2, 0) });
            var renderers = tile.GetAllBelow<Renderer>();
            for (int i = 0; i < renderers.Count; i++)
                AddNormalMaterailByTerrainId(cell.ID, i, renderers[i].SharedMaterials[0]);

            if (!m_terrainDic.TryGetValue(cell.index, out var item))
                m_terrainDic[cell.index] = item = new();
            // Must come after the tile is placed: the position stored here is where elements,
            // marks and the hero are put.
            item.InitTerrain(cell.index, cell.terrainType, cell.ID, (Vector3)tile.LocalPosition, tile, renderers);
        }
    }
}
