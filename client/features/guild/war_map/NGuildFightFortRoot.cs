/*
 * Ties forts and roads together by the names of their nodes and moves the map to a chosen place.
 * LinkForts fills the list of forts and makes them neighbours; the lookups call it first, and it
 * does nothing until the list has been emptied. SetAllFortClientInfo then fills the forts from the
 * tables and the server. A glide runs from StartMove, which locks touches, through Move.To to
 * MoveToMyBus, which unlocks them and may open the intro panel.
 */
namespace Client.Features;

/// <summary>The guild war's map: forts, the roads between them, and a marker for everybody who leads armies.</summary>
public sealed partial class NGuildFightFortRoot : Component
{
    private readonly List<NGuildFightFortItem> _forts = [];
    /// <summary>
    /// Held from StartMove until MoveToMyBus or OnDisable. It is disposed without being cleared, so
    /// it has to bear being disposed more than once.
    /// </summary>
    private TouchLock? _gliding;

    [Authored] public Node fortList { get; set; } = null!;
    [Authored] public Node roadList { get; set; } = null!;
    [Authored] public Node busList { get; set; } = null!;
    [Authored] public Node topLeftAnchor { get; set; } = null!;
    [Authored] public Node bottomRightAnchor { get; set; } = null!;

    private static NDataBattlePointPackage Points => NGlobal.MGame.BattlePointPackage;
    private NUIGuildMapMove? Mover => field ??= Node.GetBelow<NUIGuildMapMove>();

    public NGuildFightFortItem? GetFortItemById(int fortid)
    {
        LinkForts();
        return _forts.Find(fort => fort.FortId == fortid);
    }

    public NGuildFightFortItem[] GetAllFortItems()
    {
        LinkForts();
        // A copy, so a caller can go through it while the list is emptied or filled again.
        return [.. _forts];
    }

    /// <summary>
    /// Empties the list alone; the forts keep their neighbours. The next lookup links everything
    /// again.
    /// </summary>
    public void CleanAllFortItemsCache() => _forts.Clear();

    /// <summary>A road is found from either end.</summary>
    public Node? FindRoad(string aname, string bname) => roadList.Child($"Road-{aname}-{bname}") ?? roadList.Child($"Road-{bname}-{aname}");

    public Node? FindRoad(Node a, Node b) => FindRoad(a.Name, b.Name);

    /// <summary>Joins all forts by their roads anew.</summary>
    public void UpdateRoadMesh()
    {
        // Needed first, since LinkForts returns at once while the list holds forts.
        CleanAllFortItemsCache();
        LinkForts();
    }

    public void SetAllRoadVisible(bool visible)
    {
        foreach (var road in roadList.GetAllBelow<NUIFortRoad>(alsoInactive: true))
            road.SetRoadVisible(visible);
    }

    public void SetBackGroundVisible(bool visible) => Mover?.Node.SetActive(visible);

    /// <summary>Fills all forts with what the tables and the server say of them.</summary>
    public void SetAllFortClientInfo()
    {
        foreach (var fort in GetAllFortItems())
        {
            if (NGlobal.SysGuildFortList.GetInfoByFortID(fort.FortId) is not { } info)
            {
                // FortId is 0 when the node's name isn't a number; any other number is merely
                // missing from the table. Either way the fort is skipped, its server data
                // included.
                string fault = fort.FortId == 0 ? "error!  fort name must be fort id" : "error! NUIFortRoot can't found client fort info";
                Log.Error($"{fault} {fort.Node.Name}");
                continue;
            }

            fort.SetFortInfo(info);
            // A fort that the server says nothing of keeps the table's data alone.
            if (Points.GetPointInfoById(fort.FortId) is { } point)
                fort.SetFortInfoSever(point);
        }
    }

    public void CenterFortPosition(int fortid)
    {
        if (GetFortItemById(fortid) is { } fort)
            CenterToPosition(fort.Node.Position);
    }

    public void CenterToBusPosition(int userid, int zoneid)
    {
        if (GetBusById(userid, zoneid) is { } bus)
            CenterToPosition(bus.Node.Position);
    }

    public void CenterToPosition(Double3 pos) => Mover?.CenterToPosition(pos);

    /// <summary>
    /// Gives the way that the map has to go, not the place where it ends up.
    /// </summary>
    public Double3 PositionTransform(Double3 center) => MapEdges.Offset(center, topLeftAnchor, bottomRightAnchor);

    /// <summary>Glides there. Nothing can be touched meanwhile.</summary>
    public void MoveToPosition(Double3 fortPos, float speedTime)
    {
        StartMove();
        // The offset is added to the present place: a map at x = 10 with an offset of 5 glides to
        // 15.
        Move.To(Node, Node.Position + PositionTransform(fortPos), speedTime, done: MoveToMyBus);
    }

    public void StartMove()
    {
        // A glide that starts during another one lets go of the earlier lock, which would
        // otherwise be lost when the field is overwritten.
        _gliding?.Dispose();
        _gliding = new();
    }

    /// <summary>Who hasn't formed armies yet is told what they are for.</summary>
    public async void MoveToMyBus()
    {
        const float pause = 0.1f;
        // Comes before the checks, so touches work again even when there is nothing to tell.
        _gliding?.Dispose();
        if (NGlobal.MGame.GuildPackage.GuildWarPackage.OpenIntroPanelCount != 1)
            return;

        // The army is checked after the pause, so one that is formed meanwhile keeps the panel
        // away.
        await Wait.Real(pause, Node);
        if (!NGlobal.MGame.FightPlayerPackage.SelfHasSetArmy)
            NContainerGuildFight.Instance?.OverLayerView("UILuaGuildWarIntroPanel");
    }

    protected override void Start() => LinkForts();

    /// <summary>
    /// A glide cut off here might not reach MoveToMyBus, and touches would stay locked.
    /// </summary>
    protected override void OnDisable() => _gliding?.Dispose();

    /// <summary>The names of the roads say which forts are neighbours.</summary>
    private void LinkForts()
    {
        // A filled list means that the roads are linked. If no fort is found, the search runs
        // again at each call.
        if (_forts.Count > 0)
            return;

        _forts.AddRange(fortList.GetAllBelow<NGuildFightFortItem>());
        foreach (var road in roadList.GetAllBelow<NUIFortRoad>(alsoInactive: true))
        {
            // "Road-3-7" gives the ends 3 and 7. A name with more or fewer ends, or with one that
            // isn't a fort, fails the pattern below and is skipped with a warning.
            var ends = Array.ConvertAll(road.Node.Name.Split('-')[1..], name => fortList.Child(name)?.Get<NGuildFightFortItem>());
            if (ends is not [{ } one, { } other])
            {
                Log.Warning($"{road.Node.Name} is not a road");
                continue;
            }

            one.AddNeighbor(other);
            other.AddNeighbor(one);
            road.UpdateRoadMesh(one.Node, other.Node);
            // A road without a row in the table still joins its forts; it just gets no info.
            if (NGlobal.SysGuildRoadList.GetRoadByFortId(one.FortId, other.FortId) is { } info)
                road.SetRoadInfo(info);
        }
    }
}
