/*
 * Builds and keeps the nodes that stand on the map: props, figures, the hero with his mark, search
 * marks and the rebirth effect. CreateElement looks up the cell and the element's row, makes a
 * prop from its path or a figure through CreateMonsterModel, and hands the node to the cell.
 * Figures and the hero go through Create3DModel into m_modelList, from where Get3DModel hands them
 * out again, also to the fight panel. The cells must be laid out first: CreateElement and
 * CreateExplored do nothing for a cell that isn't there.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>What stands on the map. Figures are found again by actor and cell; the hero's cell is 0.</summary>
public partial class NManagerRemainsTerrain
{
    private const string HeroMark = "Cub_Jiantou";
    private const string ExploredMark = "Cub_Gou";
    private const string RebirthEffect = "vfx_s_yiji_fuhuochongsheng_01";
    private const float RebirthTime = 2;

    private static readonly Vector3 Back = new(0, 180, 0);
    private static readonly Vector3 AboveHero = new(0, 2.2f, 0);

    /// <summary>
    /// Hidden marks waiting for reuse: ReleaseExploredObj puts them in, GetExploredObj takes them
    /// out.
    /// </summary>
    private readonly Queue<Node> m_exploredPool = [];
    private readonly Dictionary<string, Node> m_modelList = [];
    private Node? m_actor;
    private Node? m_actorMark;
    private Node? m_rebirthEffect;
    private NAnimationController? m_actorAnimController;

    /// <summary>Puts something on a cell; it can be touched even if its model is missing.</summary>
    public async void CreateElement(int elementId, int index)
    {
        if (GetRemainsTerrainDataByIndex(index) is not { } tile)
            return;
        if (tile.ElementId > 0)
            Log.Error($"Already haved element in index:{index} ");
        if (NGlobal.DataRemainsElementInfoList.GetRemainsElementInfoById(elementId) is not { } element)
            return;

        // For these three kinds Icon holds an actor's number and the figure is built from that;
        // other kinds load a prop by Path. An Icon that is no number leaves the cell as it was.
        if ((InteractionType)element.ElementType is InteractionType.Enemy or InteractionType.NPC or InteractionType.Businessman)
        {
            if (element.Icon.AsInt() is { } actorId)
                await CreateMonsterModel(actorId, index, tile.TerrainPos, tile, element.ElementType, elementId, element.Scale.AsFloat());
            return;
        }

        var model = await GetTerrainModel(element.Path);
        if (model != null)
        {
            model.Name = $"{model.Name}_{elementId}_{index}";
            model.SetParent(m_terrainParent, keepWorld: false);
            // X and Z come from the cell, while the height stays as the prop's own model has it.
            model.LocalPosition = tile.TerrainPos with { Y = (float)model.LocalPosition.Y };
        }

        tile.SetElement(element.ElementType, elementId, model);
    }

    public async Task CreateMonsterModel(int actorId, int index, Vector3 pos, RemainsTerrainItem tile, int elementType, int elementId, float scale)
    {
        if (!IsHave3DModel(actorId, index))
            await Create3DModel(actorId, index, isActor: false, scale);
        // Still null when Create3DModel stored nothing; the cell then gets no element.
        if (Get3DModel(actorId, index, isForwardScript: true) is not { } model)
            return;

        model.SetParent(m_terrainParent, keepWorld: false);
        (model.LocalPosition, model.LocalEuler) = (pos, Back);
        tile.SetElement(elementType, elementId, model);
    }

    /// <param name="isActor">The hero, who has the size of the map's own.</param>
    public async Task Create3DModel(int actorId, int index, bool isActor, float scale)
    {
        var made = await ActorModels.Make(actorId, (EAnimState.EAS_Win, Wrap.Once), (EAnimState.EAS_Spawn, Wrap.Once), (EAnimState.EAS_Skill01, Wrap.Loop));
        // The map may have gone during the wait; without a figure nothing is stored, and callers
        // find out through Get3DModel.
        if (made.KeptIf(this.Alive()) is not { } figure)
            return;

        if (isActor)
        {
            // Steps and rebirth move m_actorParent, so the hero has to hang below it to go along.
            figure.Node.SetParent(m_actorParent, keepWorld: false);
            figure.Node.LocalEuler = Back;
        }
        else
        {
            figure.Node.LocalScale = new(scale);
        }

        figure.Node.Get<NAnimationController>()?.SetState(EAnimState.EAS_Idle, false);
        m_modelList[ModelKey(actorId, index)] = figure.Node;
    }

    /// <param name="isForwardScript">It turns to the hero who comes near.</param>
    public Node? Get3DModel(int actorId, int index, bool isForwardScript)
    {
        if (m_modelList.GetValueOrDefault(ModelKey(actorId, index)) is not { } model)
            return null;

        // The component is added only for a figure that shall turn. Otherwise one that is already
        // there is just switched off.
        var turning = isForwardScript ? model.GetOrAdd<NRemainsModelForward>() : model.Get<NRemainsModelForward>();
        if (isForwardScript)
            turning?.SetModelIndex(index);
        turning?.SetUpdateFroward(isForwardScript);
        return model;
    }

    public bool IsHave3DModel(int actorId, int index) => m_modelList.ContainsKey(ModelKey(actorId, index));

    /// <summary>
    /// Only forgets the entry; the cell destroys the node itself in DeleteElement. Were the entry
    /// left, Get3DModel would hand out a destroyed figure.
    /// </summary>
    public void Delete3DModelCache(int actorId, int index) => m_modelList.Remove(ModelKey(actorId, index));

    /// <summary>A new tile, thing or mark; none without a name.</summary>
    public Task<Node?> GetTerrainModel(string name) =>
        Task.FromResult(name.Length == 0 ? null : ModelAsset.Load(NConstValue.RemainsPrefabPath + name).Create());

    public async Task CreateActorModel(int actorId, int index, Vector3 pos)
    {
        if (!IsHave3DModel(actorId, index))
            await Create3DModel(actorId, index, isActor: true, 1);
        // The parent must stand in its place before ResertCameraPosition below, which measures
        // from it.
        m_actorParent.LocalPosition = pos;
        CameraFollow?.ActorObj = m_actorParent;
        m_actor = Get3DModel(actorId, index, isForwardScript: false);
        m_actor?.LocalPosition = default;
        m_actorAnimController = m_actor?.Get<NAnimationController>();
        CreateActorMark();
        CameraFollow?.ResertCameraPosition();
    }

    /// <summary>A mark from those put away, or a new one.</summary>
    public Task<Node?> GetExploredObj() => m_exploredPool.TryDequeue(out var mark) ? Task.FromResult<Node?>(mark) : GetTerrainModel(ExploredMark);

    public void ReleaseExploredObj(Node obj)
    {
        obj.SetActive(false);
        m_exploredPool.Enqueue(obj);
    }

    /// <summary>Marks a cell as searched.</summary>
    public async void CreateExplored(int index)
    {
        // The cell is checked first, so no mark leaves the pool for a cell that doesn't exist.
        if (GetRemainsTerrainDataByIndex(index) is not { } tile || await GetExploredObj() is not { } mark)
            return;

        // A mark from the pool was hidden on release and must be shown again.
        mark.SetActive(true);
        mark.SetParent(m_terrainParent, keepWorld: false);
        tile.SetExplore(mark);
    }

    public async void ShowRebirthEffect(Vector3 pos)
    {
        // Made at the first call and kept; later calls move and show the same node.
        m_rebirthEffect ??= (await NManagerAssets.CreatObject(NConstValue.RemainsPrefabPath + RebirthEffect)).KeptIf(this.Alive());
        if (m_rebirthEffect is not { } effect)
            return;

        effect.SetParent(m_terrainParent, keepWorld: false);

        effect.SetActive(true);
        effect.LocalPosition = pos;
        if (effect.Get<NEffectAssemble>() is { } shine)
            NManagerEffect.PlayLobbyEffect(shine, null);
        Invoke(() => effect.SetActive(false), RebirthTime);
    }

    /// <summary>
    /// Actor 305 on cell 7 gives "305_7", so the same actor can stand on several cells with a
    /// figure for each.
    /// </summary>
    private static string ModelKey(int actorId, int index) => $"{actorId}_{index}";

    /// <summary>
    /// The key uses the skin's id, not the actor's; the fight panel does the same lookup with cell
    /// 0 to find this figure.
    /// </summary>
    private async void CreateActor() =>
        await CreateActorModel(NGlobal.MGame.CardInfoPackage.GetMyActorSkinIdByActorId(State.Fight_MyActorId), 0, GetStartPosition());

    private async void CreateActorMark()
    {
        m_actorMark = await GetTerrainModel(HeroMark);
        m_actorMark?.SetParent(m_actorParent, keepWorld: false);
        m_actorMark?.LocalPosition = AboveHero;
    }
}
