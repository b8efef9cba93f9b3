/*
 * Spreads a few scenery groups over a row of blocks and moves them on as the camera advances. Init
 * sets out the blocks, has the assembler build the groups and fills the blocks that are in view.
 * From then on a camera move takes two calls: NextVisibleBlock before it, to fill what the move
 * will bring into view, and SetInvisibleBlock after it, to free what has gone and renew _visible.
 */
using System.Numerics;

namespace Client.Presentation;

/// <summary>
/// Lays scenery along the way that a battle takes. A few copies are enough: one is free again when it has left the view.
/// </summary>
public sealed class NSceneManagerRealTime : Component
{
    private const int MostNormalGroups = 3;

    private NSceneBlock[] _blocks = [];
    private readonly List<NSceneGroup> _groups = [];
    private List<NSceneBlock> _visible = [];
    private NLevelInfo _level = null!;

    [Authored] public NCameraFrustum m_pCameraFrustum { get; set; } = null!;

    /// <summary>The places, the last one for the last phase.</summary>
    [Authored] public Node[] m_pBlocks { get; set; } = [];

    /// <summary>Called when all scenery stands.</summary>
    public Action<NSceneManagerRealTime>? AfterAssemble { get; set; }
    public bool AssembleEnd { get; private set; }

    /// <summary>How deep one piece of scenery is.</summary>
    public float Depth => _level.NormalTransSize.z.AsFloat();

    private static NSceneAssemble Assembler => NGlobal.SceneAssemble;

    public void Init(NMapInfo map, IReadOnlyList<NSysPhaseInfo> pSysPhaseInfos)
    {
        // Without a level AssembleEnd is set as well, but AfterAssemble isn't called and _level
        // stays unset, which is why OnDestroy checks it.
        if (NGlobal.LevelInfoList[map.LevelSceneID] is not { } level)
        {
            Log.Error($"Can not find {map.LevelSceneID} in NGlobal.LevelInfoList");
            AssembleEnd = true;
            return;
        }

        _level = level;
        int phases = pSysPhaseInfos.Count;
        bool last = phases > 0 && pSysPhaseInfos[^1].PhaseType == EPhaseType.EPT_BossFinal;
        // With four phases of which the last is EPT_BossFinal, only the block at index 3 is a boss
        // block; the others use the common groups.
        _blocks = [.. m_pBlocks.Select((node, i) => new NSceneBlock { Block = node, BossBlock = last && i == phases - 1 })];
        for (int i = 0; i < _blocks.Length; i++)
        {
            // At a depth of 20 the blocks stand at 0, 20, 40 and so on.
            _blocks[i].Block.LocalPosition = new Vector3(0, 0, i * Depth);
            _blocks[i].Init(level.NormalTransCenter, level.NormalTransSize);
        }

        Assembler.Init(level);
        AssembleBlock(pSysPhaseInfos);
    }

    /// <summary>Puts scenery where the camera will look after moving.</summary>
    public void NextVisibleBlock(Double3 bias)
    {
        foreach (var block in CheckVisibleBlock(bias))
        {
            // _visible isn't changed here, so a second call before SetInvisibleBlock would give
            // the same block another group.
            if (!_visible.Contains(block))
                ReParentBlockGroup(block);
        }
    }

    /// <summary>Takes away what has left the view.</summary>
    /// <param name="last">Once the last phase has scenery of its own, the common one isn't needed any more.</param>
    public void SetInvisibleBlock(bool last)
    {
        var seen = CheckVisibleBlock(Double3.Zero);
        // This may run again on later calls, since UnloadTransform does nothing for a table that
        // is already taken down.
        if (last && seen.Exists(static block => block.BossBlock))
        {
            foreach (var group in _groups.Where(static group => !group.BossGroup))
                group.Hide();
            Assembler.UnloadTransform(_level.NormalStaticName);
            Assembler.UnloadTransform(_level.NormalDynamicName);
        }

        foreach (var block in _visible)
        {
            if (!seen.Contains(block))
                block.Group?.Hide();
        }

        // Replaced only now, because the loop needs the old list to find what has left.
        _visible = seen;
    }

    public List<NSceneBlock> CheckVisibleBlock(Double3 bias) => [.. _blocks.Where(block =>
        m_pCameraFrustum.CheckViewPort(bias, block.Block.Position + Place(block.Center), block.Size))];

    protected override void OnDestroy()
    {
        if (_level is null)
            return;

        // The assembler is reached through NGlobal and its Init doesn't clear what was built, so
        // the scenery has to be taken down here.
        foreach (var name in (string[])[_level.NormalStaticName, _level.NormalDynamicName, _level.BossStaticName, _level.BossDynamicName])
            Assembler.UnloadTransform(name);
        Assembler.UnloadLightmap();
    }

    private static Double3 Place(TSVector v) => new(v.x.AsDouble(), v.y.AsDouble(), v.z.AsDouble());

    private void AssembleBlock(IReadOnlyList<NSysPhaseInfo> pSysPhaseInfos)
    {
        // Five common phases still give 3 copies, and none gives 1.
        int normal = Math.Clamp(pSysPhaseInfos.Count(static p => p.PhaseType != EPhaseType.EPT_BossFinal), 1, MostNormalGroups);
        Assembler.Block(normal);
        // One round more than normal: the last makes the boss group, which agrees with the total
        // that Block works out.
        for (int i = 0; i <= normal; i++)
        {
            var group = new NSceneGroup(new($"group{i}", Node)) { BossGroup = i == normal };
            Build(group.BossGroup ? _level.BossStaticName : _level.NormalStaticName, group.StaticTrans);
            Build(group.BossGroup ? _level.BossDynamicName : _level.NormalDynamicName, group.DynamicTrans);
            group.Hide();
            _groups.Add(group);
        }

        if (_level.SceneFog.Length > 0)
            Assembler.AssembleSceneFog(_level.SceneFog);
        Assembler.AssembleLightmap();

        _visible = CheckVisibleBlock(Double3.Zero);
        foreach (var block in _visible)
            ReParentBlockGroup(block);
        AssembleEnd = true;
        AfterAssemble?.Invoke(this);
    }

    private static void Build(string table, Node parent)
    {
        // An empty name is never loaded, and AssembleBlock would throw on looking it up.
        if (table.Length > 0)
            Assembler.AssembleBlock(table, parent);
    }

    /// <summary>
    /// Takes the first free group of the block's kind; if none is free, nothing is moved.
    /// </summary>
    private void ReParentBlockGroup(NSceneBlock pSceneBlock) =>
        _groups.Find(group => group.Valid && group.BossGroup == pSceneBlock.BossBlock)?.ReParent(pSceneBlock);
}
