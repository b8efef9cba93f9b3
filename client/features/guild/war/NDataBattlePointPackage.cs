/*
 * Keeps the forts of the guild war by number and answers who holds them and with which armies.
 * SetData fills the map when the war is entered; after that, fights, arrangements and recalls each
 * change one fort through Change, which stores a changed copy and then broadcasts the fort's
 * number. Whether a fort is own or enemy is decided with the guild and zone numbers of the match
 * package, so that has to know both sides first. ClearData sets the map to null, and until it is
 * made again lookups find nothing and changes are dropped.
 */
using static Protocol.GuildBattlePointState;

namespace Client.Features;

/// <summary>The forts of the guild war: who holds them with which armies. Records are replaced by changed copies.</summary>
public sealed class NDataBattlePointPackage : NDataPackage
{
    /// <summary>
    /// Values of a fort's State. Reading tests only for Free, so anything else counts as held.
    /// </summary>
    private const int Free = 1, Held = 2;

    /// <summary>
    /// Null means that no war is loaded, which GetPointsInfo passes on as null; an empty map gives
    /// an empty list.
    /// </summary>
    private Dictionary<int, GuildBattleOnePointInfo>? m_dicPointInfo;

    public int MyBornPoint { get; set; }
    public int EnemyBornPoint { get; set; }

    /// <summary>The fort that the player looks at.</summary>
    public int SelectPointId { get; set; }

    private static NDataGuildFightPackage Match => NGlobal.MGame.FightGuildPackage;

    public override void SetData(object? pData)
    {
        base.SetData(pData);
        // Other data goes no further than the base class and leaves the forts as they are.
        if (pData is not GuildBattleEnterGameResponse reply)
            return;

        // Starts from a new map, so no fort of an earlier war is left over. If a fort comes twice,
        // the later record stays.
        m_dicPointInfo = [];
        foreach (var point in reply.AllPointInfo?.OnePointInfo ?? [])
            m_dicPointInfo[point.PointId] = point;
        (MyBornPoint, EnemyBornPoint) = (reply.BornPoint, reply.EnemyBornPoint);
    }

    public override void ClearData()
    {
        base.ClearData();
        m_dicPointInfo = null;
    }

    /// <summary>Forts hear of the war through its scene. Scripts call these two all the same.</summary>
    public static void RegisterPush()
    {
    }

    public static void UnRegisterPush()
    {
    }

    public object? CallFunction(string funcname, LuaTable? objects) => LuaScriptMgr.Instance?.CallMethod(this, funcname, objects);

    /// <summary>
    /// Makes an empty map only if there is none; forts already known are kept.
    /// </summary>
    public void CreateMap() => m_dicPointInfo ??= [];

    public List<GuildBattleOnePointInfo>? GetPointsInfo() => m_dicPointInfo is { } points ? [.. points.Values] : null;

    public GuildBattleOnePointInfo? GetPointInfoById(int pointId) => m_dicPointInfo?.GetValueOrDefault(pointId);

    /// <summary>A <see cref="GuildBattlePointState"/>.</summary>
    public int GetPointState(int pointId) => (int)(
        GetPointInfoById(pointId) is not { State: not Free } point ? GuildBattlePointState_Neutral
        : Match.IsOwn(point.OccupyZoneId, point.OccupyGuildId) ? GuildBattlePointState_Mine
        : GuildBattlePointState_Their);

    /// <summary>
    /// Null stands for an unknown fort, an empty list for a known one without armies. The list is a
    /// copy, so adding to it or removing from it doesn't change the fort.
    /// </summary>
    public List<GuildBattleOneGarrisonInfo>? GetGarrisonsInfo(int pointId) => GetPointInfoById(pointId) is { } point ? [.. Garrison(point)] : null;

    public int GetGarrisonsCount(int pointId) => GetPointInfoById(pointId) is { } point ? Garrison(point).Count : 0;

    /// <summary>The state of an army in the fort that the player looks at; 0 if it isn't known.</summary>
    public int GetOneGarrisonTeamState(long userId, int zoneId, int armyId)
    {
        if (GetGarrisonsInfo(SelectPointId) is not { } garrisons)
            return 0;
        // Army numbers repeat from player to player, so number, user and zone must all fit.
        // HasState tells a state that was sent from one that merely has its default value.
        if (garrisons.Find(one => one.ArmyId == armyId && one.UserInfo?.UserId == userId && one.UserInfo.ZoneId == zoneId)?.ArmyInfo is { HasState: true } army)
            return (int)army.State;

        Log.Warning($"no state of army {armyId} in fort {SelectPointId}");
        return 0;
    }

    public void OnFight(GuildBattleEventFight fightEvent)
    {
        // If the defender holds out and the fort doesn't change hands, nothing about it changes,
        // and no notice goes out.
        if (!fightEvent.IsChallengerWin && !fightEvent.IsChangePointState)
            return;

        Change(fightEvent.PointId, point =>
        {
            if (fightEvent.IsChallengerWin)
                Leave(point, fightEvent.DefenderInfo, fightEvent.DefenderArmyId);
            if (!fightEvent.IsChangePointState)
                return;

            // Has to be read before Occupy overwrites the holder. If the enemy held the fort it
            // becomes own; otherwise it goes to the enemy.
            bool becomesOwn = point.OccupyGuildId == Match.EnemyGuildId && point.OccupyZoneId == Match.EnemyZoneId;
            Occupy(point, becomesOwn);
            point.OccupyUserName = fightEvent.ChallengerInfo?.NickName ?? "";
            // The winner's army is the only one left in the fort: the new garrison replaces the
            // old one with everybody in it.
            point.GarrisonInfo = new() { GarrisonInfo = { new GuildBattleOneGarrisonInfo { UserInfo = fightEvent.ChallengerInfo, ArmyId = fightEvent.ChallengerArmyId } } };
            point.ProtectEnd = fightEvent.ProtectEnd;
        });
    }

    public void OnArrange(GuildBattleEventArrange arrangeEvent)
    {
        if (!arrangeEvent.HasIsChangePointState)
            return;

        var user = arrangeEvent.UserInfo ?? new();
        // The panel opens only for the player's own army and only if the fort changed hands. This
        // comes before the lookup, so it opens even for a fort that isn't in the map.
        if (arrangeEvent.IsChangePointState && user.GuildId == Match.SelfGuildId && user.UserId == NGlobal.MGame.UserID)
            NContainerGuildFight.Instance?.OpenSelfGetFortTipPanel(arrangeEvent.PointId);
        // Change would pass over an unknown fort in silence; checking here leaves a warning in the
        // log.
        if (GetPointInfoById(arrangeEvent.PointId) is null)
        {
            Log.Warning($"no fort {arrangeEvent.PointId}");
            return;
        }

        Change(arrangeEvent.PointId, point =>
        {
            point.State = Held;
            Occupy(point, Match.IsOwn(user.ZoneId, user.GuildId));
            point.OccupyUserName = user.NickName;
            (point.GarrisonInfo ??= new()).GarrisonInfo.Add(new GuildBattleOneGarrisonInfo { UserInfo = user, ArmyId = arrangeEvent.ArmyId });
        });
    }

    public void OnRecall(GuildBattleEventRecallArmy response) => Change(response.PointId, point =>
    {
        Leave(point, response.UserInfo, response.ArmyId);
        // The holder's numbers stay in the record, but GetPointState looks at State first and so
        // calls the fort neutral.
        if (response.IsChangePointState)
            (point.State, point.ProtectEnd) = (Free, 0);
    });

    /// <summary>Learns all that there is to know of a fort, such as the heroes of its armies.</summary>
    public void GuildBattleGetOnePointFullInfoReq(int pointId, Callback callback) => NRequest.GuildBattleGetOnePointFullInfoReq(pointId, reply =>
    {
        // The reply may find no map, for instance after ClearData, and the line below needs one.
        CreateMap();
        // Puts the full record in place of the one known so far. No change is broadcast; the
        // callback is the only sign.
        m_dicPointInfo![pointId] = reply.Info ?? new();
        callback();
    });

    public void RequestGuildBattleRequestSupport(int pointId, Callback callback) => NRequest.GuildBattleRequestSupportReq(pointId, reply =>
    {
        // A refused request ends here, so the callback doesn't run and no message is shown.
        if (!reply.IsSuccess)
            return;

        callback();
        NContainerGuildFight.Instance?.ShowGuildBattleSystemMsg(NManagerLanguage.TextByKeyAndValue(
            "guild_battle_chat_system_message_request_support", NGlobal.MGame.NickName, NGlobal.SysGuildFortList.GetPointNameByPointId(pointId)));
    });

    private void Change(int pointId, Action<GuildBattleOnePointInfo> change)
    {
        if (GetPointInfoById(pointId) is not { } point)
            return;

        // Stored before the broadcast, so listeners who look the fort up by its number get the
        // changed copy.
        m_dicPointInfo![pointId] = point.With(change);
        NForestRoot.Broadcast("_guildBattlePointChange", pointId);
    }

    /// <summary>
    /// Besides setting the holder, each call for the own side adds the fort's ScoreOccupy to the
    /// guild's score, or 0 if the fort has no row in the table.
    /// </summary>
    private static void Occupy(GuildBattleOnePointInfo point, bool isOwn)
    {
        (point.OccupyGuildId, point.OccupyZoneId) = isOwn ? (Match.SelfGuildId, Match.SelfZoneId) : (Match.EnemyGuildId, Match.EnemyZoneId);
        if (isOwn)
            Match.OnGuildScoreAdd(NGlobal.SysGuildFortList.GetInfoByFortID(point.PointId)?.ScoreOccupy ?? 0);
    }

    /// <summary>Armies of several players have the same number, so the owner's goes before all others.</summary>
    private static void Leave(GuildBattleOnePointInfo point, UniqueUserInfo? owner, int armyId)
    {
        var garrison = Garrison(point);
        // True sorts above false, so MaxBy picks the owner's army if it is there and otherwise the
        // first with that number. With army 2 of user 7 and army 2 of user 9 in one zone, owner 9
        // gives false and true, and the second goes. If no army has the number, MaxBy gives null
        // and nothing is removed.
        if (garrison.Where(one => one.ArmyId == armyId).MaxBy(one => one.UserInfo?.UserId == owner?.UserId && one.UserInfo?.ZoneId == owner?.ZoneId) is { } gone)
            garrison.Remove(gone);
    }

    /// <summary>
    /// A missing garrison is created on the record itself, not just for the answer. The list is
    /// thus the record's own, and what callers add or remove stays with the fort.
    /// </summary>
    private static IList<GuildBattleOneGarrisonInfo> Garrison(GuildBattleOnePointInfo point) => (point.GarrisonInfo ??= new()).GarrisonInfo;
}
