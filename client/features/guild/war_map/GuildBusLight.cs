/*
 * Decides in every frame which enemy markers show on the guild war's map. Start gives each fort a
 * viewer with its range; the viewers of armies are made when first needed. Update gathers the
 * viewers of own forts and own armies in _active, then tests the enemy markers against that list,
 * so the gathering has to be finished first. It also picks the music by whether there are enemy
 * markers at all.
 */
namespace Client.Features;

/// <summary>Knows what the own guild sees of the map, and hides enemy armies elsewhere.</summary>
public sealed class GuildBusLight : Component
{
    /// <summary>How far one sees from home.</summary>
    private const int HomeRange = 400;

    private readonly Dictionary<NGuildFightFortBus, RangeViewer> m_DicBusLightData = [];
    private readonly Dictionary<int, RangeViewer> m_DicPointLightData = [];
    private readonly List<RangeViewer> _active = [];
    private bool m_isMeetEnemy;
    private float _armyRange;

    /// <summary>Those who see something now. All lie in the map's own frame.</summary>
    internal IReadOnlyList<RangeViewer> Viewers => _active;

    private NGuildFightFortRoot? m_FortRoot => field ??= Node.GetAbove<NGuildFightFortRoot>();

    private static NDataBattlePointPackage Points => NGlobal.MGame.BattlePointPackage;

    /// <summary>
    /// The place has to be in the same frame as the viewers, as a marker's LocalPosition is. The
    /// answer rests on the viewers gathered last.
    /// </summary>
    internal bool CanSee(Double3 place)
    {
        for (int i = 0; i < _active.Count; i++)
        {
            if (_active[i].Sees(place))
                return true;
        }

        return false;
    }

    protected override void Start()
    {
        // The cast to int drops a fraction before the halving: 301.7 becomes 301 and then 150.5.
        _armyRange = (int)(float)NGlobal.SysGuildBattleConfigList.GetValueBykey("player_view_range") / 2f;
        foreach (var fort in m_FortRoot?.GetAllFortItems() ?? [])
        {
            // Home sees 400 / 2 = 200 far whatever its row says; a fort without a row gets a range
            // of 0.
            int range = fort.FortId == Points.MyBornPoint ? HomeRange : NGlobal.SysGuildFortList.GetInfoByFortID(fort.FortId)?.ViewRange ?? 0;
            m_DicPointLightData[fort.FortId] = new(fort.Node, range / 2f);
        }
    }

    protected override void Update()
    {
        if (m_FortRoot is not { } map)
            return;

        _active.Clear();
        foreach (var (fort, viewer) in m_DicPointLightData)
        {
            if (Points.GetPointState(fort) == (int)GuildBattlePointState.GuildBattlePointState_Mine)
                _active.Add(viewer);
        }

        var buses = map.Buses;
        for (int i = 0; i < buses.Count; i++)
        {
            if (buses[i].IsMySide)
                _active.Add(ViewerOf(buses[i]));
        }

        bool meetsEnemy = false;
        for (int i = 0; i < buses.Count; i++)
        {
            var bus = buses[i];
            if (bus.IsMySide)
                continue;

            // Counts even an enemy who stands or is out of sight, so the music doesn't depend on
            // what is seen.
            meetsEnemy = true;
            // Armies that stand are hidden even within sight, since the badges of their fort count
            // them.
            bool isSeen = bus.GetBusInfo()!.IsMoving() && CanSee(bus.Node.LocalPosition);
            // Called on a change alone, because SetChildVisible starts or stops the particles each
            // time.
            if (isSeen != bus.IsChildVisible())
                bus.SetChildVisible(isSeen);
        }

        if (meetsEnemy == m_isMeetEnemy)
            return;

        m_isMeetEnemy = meetsEnemy;
        NManagerSoundEffect.Instance?.PlayMusic(meetsEnemy ? "arena_normal" : "townbattle");
    }

    private RangeViewer ViewerOf(NGuildFightFortBus bus)
    {
        if (!m_DicBusLightData.TryGetValue(bus, out var viewer))
            m_DicBusLightData[bus] = viewer = new(bus.Node, _armyRange);
        return viewer;
    }
}
