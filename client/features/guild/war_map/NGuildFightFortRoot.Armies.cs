/*
 * Keeps one marker for each pair of user and zone, in a list for the order and in a dictionary for
 * the lookup, which are filled together. RefreshAllBusInfo goes through the known positions:
 * ShowPosition updates a marker that exists, and CreateBusItemAsync loads one that is missing.
 * Both end in the marker's SetBusInfo, which places it and has the forts count it. The queries
 * below read the markers' current info and store nothing.
 */
namespace Client.Features;

/// <summary>The markers of those who lead armies.</summary>
public sealed partial class NGuildFightFortRoot
{
    private const string Marker = "UI/GuildFight/GuildFortBus";

    private readonly List<NGuildFightFortBus> _buses = [];
    private readonly Dictionary<(long User, int Zone), NGuildFightFortBus> _busOf = [];

    /// <summary>All markers, in the order in which they came.</summary>
    internal IReadOnlyList<NGuildFightFortBus> Buses => _buses;

    public NGuildFightFortBus? GetBusById(long userid, int zoneid) => _busOf.GetValueOrDefault((userid, zoneid));

    /// <summary>
    /// The key has no guild in it, so the guild is compared afterwards; a marker that now belongs
    /// to another guild gives null.
    /// </summary>
    public NGuildFightFortBus? GetBus(UniqueUserInfo userinfo) =>
        GetBusById(userinfo.UserId, userinfo.ZoneId) is { } bus && bus.GetBusInfo()?.GetUserInfo().GuildId == userinfo.GuildId ? bus : null;

    public NGuildFightFortBus? GetMyBus() => GetBusById(NGlobal.MGame.UserID, NGlobal.MGame.ZoneID);

    /// <summary>
    /// True gives the markers of the whole own guild, not just the player's. A marker without info
    /// fits neither value.
    /// </summary>
    public List<NGuildFightFortBus> GetBuses(bool isMyBus) => _buses.FindAll(bus => bus.GetBusInfo()?.IsMySide() == isMyBus);

    public NGuildFightFortBus[] GetBusListAtFort(int fortid) => [.. GetAllBusAtFort().Where(bus => bus.GetBusInfo()?.GetFortId() == fortid)];

    /// <summary>
    /// Comparing with false also leaves out markers without info, for which the result is null.
    /// </summary>
    public NGuildFightFortBus[] GetAllBusAtFort() => [.. _buses.Where(static bus => bus.GetBusInfo()?.IsMoving() == false)];

    /// <summary>One for each fort: who came last.</summary>
    public NGuildFightFortBus[] GetFirstBusAtPerFort() => [.. GetAllBusAtFort().Reverse().DistinctBy(static bus => bus.GetBusInfo()!.GetFortId()).Reverse()];

    /// <summary>
    /// The callback gets the marker whether it is new or was there already, and isn't called when
    /// there is none.
    /// </summary>
    public async void CreateBusItem(GuildBattlePlayerPosition busmoveinfo, Callback<NGuildFightFortBus>? callback)
    {
        if (await CreateBusItemAsync(busmoveinfo) is { } bus)
            callback?.Invoke(bus);
    }

    public async Task<NGuildFightFortBus?> CreateBusItemAsync(GuildBattlePlayerPosition busmoveinfo)
    {
        var info = new GuildBusInfo();
        info.AddMoveInfo(busmoveinfo);
        var made = await NManagerAssets.CreatObject<NGuildFightFortBus>(Marker);
        // Another call may have brought the marker by now.
        var known = GetBusById(busmoveinfo.UserInfo.UserId, busmoveinfo.UserInfo.ZoneId);
        // The loading may outlast the map, or a second call for the same user may finish first.
        // The new marker is then not used, and the caller gets the known one, or null.
        if (made.KeptIf(this.Alive() && known is null) is not { } bus)
            return known;

        bus.Node.Name = info.busName;
        bus.Node.SetParent(busList, keepWorld: false);
        bus.Node.SetLayer(busList.Layer);
        // Has to come before SetBusInfo, which looks up forts through the root.
        bus.SetRoot(this);
        _buses.Add(bus);
        _busOf[(busmoveinfo.UserInfo.UserId, busmoveinfo.UserInfo.ZoneId)] = bus;
        bus.SetBusInfo(info);
        return bus;
    }

    /// <summary>Shows everybody where the player's package has them.</summary>
    public async void RefreshAllBusInfo(Callback? callback)
    {
        // Markers are made one after another. If one can't be had, the refresh ends there and the
        // callback isn't called.
        foreach (var position in NGlobal.MGame.FightPlayerPackage.GetPlayersPositions())
        {
            if (GetBusById(position.UserInfo.UserId, position.UserInfo.ZoneId)?.GetBusInfo() is not null)
                ShowPosition(position);
            else if (await CreateBusItemAsync(position) is null)
                return;
        }

        callback?.Invoke();
    }

    /// <summary>Moves a marker to where its armies are now.</summary>
    internal void ShowPosition(GuildBattlePlayerPosition position)
    {
        if (GetBusById(position.UserInfo.UserId, position.UserInfo.ZoneId) is not { } bus || bus.GetBusInfo() is not { } info)
            return;

        // The info object stays the same and takes the new position; SetBusInfo then works out
        // side, icon and fort count again.
        info.AddMoveInfo(position);
        bus.SetBusInfo(info);
    }
}
