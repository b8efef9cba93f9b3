/*
 * Keeps where everybody in the guild war stands or marches, with the player's own score. SetData
 * loads it all on entry; then moves, speed-ups, arrivals and newcomers each change one position,
 * and most go through Change, which stores a changed copy before it broadcasts. Positions are
 * found by a key made of zone and user number. The own user and zone numbers are set only in
 * BuildPlayersFromData, and telling the sides apart relies on them, so that has to run before the
 * other methods are used.
 */
using System.Globalization;
using static Protocol.GuildBattleArmyState;

namespace Client.Features;

/// <summary>Everybody on the map of the guild war, and the player's armies. Records are replaced by changed copies.</summary>
public sealed partial class NDataFightPlayerPackage : NDataPackage
{
    /// <summary>
    /// Values of a position's State. GetPlayerState gives 0, which is neither, for somebody who
    /// isn't on the map.
    /// </summary>
    private const int Standing = 1, Marching = 2;
    private const int NoArmiesYet = 1;

    private readonly Dictionary<string, GuildBattlePlayerPosition> m_playersPosition = [];
    private readonly Dictionary<int, GuildBattleOneArmyInfo> m_selfArmyInfoDic = [];
    /// <summary>
    /// User numbers whose entry was already announced, one set for each side. They outlive
    /// ClearData and are emptied by the next SetData.
    /// </summary>
    private readonly HashSet<long> m_selfTeamEnterGameIDs = [];
    private readonly HashSet<long> m_enemyTeamEnterGameIDs = [];
    private long m_selfUserId;
    private int m_selfZoneId;
    private int m_selfBornPoint;
    private int m_enemyBornPoint;

    /// <summary>The armies of the player who was looked at last, and who that is.</summary>
    public List<GuildBattleOneArmyInfo> OtherArmyInfo { get; private set; } = [];
    public UniqueUserInfo? OtherUniqueUserInfo { get; private set; }

    public int SelfVipLevel { get; private set; }

    /// <summary>The player had armies when he entered.</summary>
    public bool SelfHasSetArmy { get; private set; }
    public int SelfScore { get; private set; }

    private static NDataGuildFightPackage Match => NGlobal.MGame.FightGuildPackage;

    /// <summary>
    /// Puts the zone before the user: zone 3 and user 1001 give "31001". The invariant culture
    /// keeps the digits the same whatever the system's language.
    /// </summary>
    public static string GetUserKey(long userId, int zoneId) => string.Create(CultureInfo.InvariantCulture, $"{zoneId}{userId}");

    /// <summary>Null for somebody without a zone or a number.</summary>
    public static string? GetUserKey(UniqueUserInfo? userInfo) =>
        userInfo is { HasZoneId: true, HasUserId: true } ? GetUserKey(userInfo.UserId, userInfo.ZoneId) : null;

    public object? CallFunction(string funcname, LuaTable? objects) => LuaScriptMgr.Instance?.CallMethod(this, funcname, objects);

    public override void SetData(object? pData)
    {
        base.SetData(pData);
        if (pData is not GuildBattleEnterGameResponse reply)
            return;

        // Emptied for each new war, so that everybody's entry can be announced once more.
        m_selfTeamEnterGameIDs.Clear();
        m_enemyTeamEnterGameIDs.Clear();
        TakeArmies(reply.AllArmyInfo);
        SelfHasSetArmy = reply.SelfState != NoArmiesYet;
        // Has to come before the build, which only adds: old positions would otherwise stay in
        // place of the new ones.
        m_playersPosition.Clear();
        BuildPlayersFromData(reply.AllPlayerPositionInfo ?? new());
        SelfScore = reply.CurrentScoreInfo?.MyScore ?? 0;
        OnScoreChange(reply.CurrentScoreInfo ?? new());
        (m_selfBornPoint, m_enemyBornPoint, SelfVipLevel) = (reply.BornPoint, reply.EnemyBornPoint, reply.UserInfo?.VipLevel ?? 0);
        // With armies the player's position is expected in the reply. Without them he is put on
        // the map below, standing at his own side's starting point.
        if (SelfHasSetArmy)
            return;

        var game = NGlobal.MGame;
        var me = new UniqueUserInfo
        {
            GuildId = Match.SelfGuildId, ZoneId = Match.SelfZoneId, UserId = m_selfUserId, NickName = game.NickName,
            UserRank = game.playerInfo.Level, VipLevel = SelfVipLevel, Icon = game.IconName, IconBorder = game.IconKuang,
        };
        // The key can't be null, as zone and user number were both set just above. m_selfUserId is
        // already valid because BuildPlayersFromData ran before.
        m_playersPosition[GetUserKey(me)!] = new() { UserInfo = me, PointId = m_selfBornPoint, State = Standing };
    }

    /// <summary>Adds those who aren't on the map yet.</summary>
    public void BuildPlayersFromData(GuildBattleAllPlayerPositionInfo allPlayer)
    {
        foreach (var position in allPlayer.OnePlayerPosition)
        {
            if (GetUserKey(position.UserInfo) is { } key)
                m_playersPosition.TryAdd(key, position);
            else
                Log.Warning("can not get the player userinfo from GuildBattleAllPlayerPosition");
        }

        (m_selfUserId, m_selfZoneId) = (NGlobal.MGame.UserID, NGlobal.MGame.ZoneID);
    }

    public override void ClearData()
    {
        base.ClearData();
        // Only the positions go. Armies and score stay until SetData loads them again.
        m_playersPosition.Clear();
    }

    public GuildBattlePlayerPosition[] GetPlayersPositions() => [.. m_playersPosition.Values];

    public GuildBattlePlayerPosition? GetMyPlayerPosition() => m_playersPosition.GetValueOrDefault(GetUserKey(m_selfUserId, m_selfZoneId));

    public GuildBattlePlayerPosition? GetPosition(UniqueUserInfo user) => GetUserKey(user) is { } key ? m_playersPosition.GetValueOrDefault(key) : null;

    public bool HasPlayer(string id) => m_playersPosition.ContainsKey(id);

    public int GetPlayerState(string id) => m_playersPosition.GetValueOrDefault(id)?.State ?? 0;

    /// <summary>
    /// Gives -1 for somebody unknown, unlike the state, which gives 0.
    /// </summary>
    public int GetPlayerPointId(string id) => m_playersPosition.GetValueOrDefault(id)?.PointId ?? -1;

    public GuildBattleEventMove? GetPlayerMoveInfo(string id) => m_playersPosition.GetValueOrDefault(id)?.MoveInfo;

    /// <summary>
    /// Somebody without user info isn't on the own side and is therefore counted with the others.
    /// </summary>
    public int GetPlayerCount(bool isSelf) => m_playersPosition.Values.Count(position => IsOwnSide(position.UserInfo) == isSelf);

    /// <summary>Those of the own guild who march on a road, whichever way.</summary>
    public List<UniqueUserInfo> GetUserInfoFromRoad(int fromPoint, int toPoint) =>
        [.. from position in m_playersPosition.Values
            where position is { State: Marching, MoveInfo: { } move } && IsOwnSide(position.UserInfo)
                && (move.FromPointId == fromPoint || move.FromPointId == toPoint) && (move.EndPointId == fromPoint || move.EndPointId == toPoint)
            select position.UserInfo];

    /// <summary>
    /// Listeners get the march itself instead of the whole position, which the last argument picks
    /// out.
    /// </summary>
    public void OnPlayerMove(GuildBattleEventMove moveEvent) => Change(GetUserKey(moveEvent.UserInfo), "_guildBattlePlayerMove", position =>
    {
        position.State = Marching;
        position.MoveInfo = moveEvent;
    }, static position => position.MoveInfo);

    /// <param name="itemId">What the player has used; -1 for others.</param>
    public void OnPlayerUserSpeedUpItem(int itemId, GuildBattleEventUseSpeedUpItem speedupItem)
    {
        // One item is taken off in a copy of the stack, which then replaces the old one. For other
        // players itemId is -1, so the player's own items aren't touched.
        if (itemId > 0 && NGlobal.MGame.StuffInfoPackage.GetStuffInfoByItemId(itemId) is { } stuff)
            NGlobal.MGame.StuffInfoPackage.ReplaceStuffInfo(stuff.With(left => left.Count--));

        string? key = GetUserKey(speedupItem.UserInfo);
        // A speed-up may end the march at once, and then it is handled as an arrival. Otherwise
        // only the time of arrival changes, and the rest of the march stays.
        if (speedupItem.IsArrive)
            OnPlayerInpoint(key);
        else
            Change(key, "_guildBattlePlayerSpeedUp", position => position.MoveInfo = (position.MoveInfo ?? new()).With(move => move.EndTimeStamp = speedupItem.NewEndTimeStamp));
    }

    public void OnPlayerInpoint(string? userKey) => Change(userKey, "_guildbBattlePlayerInpoint", static position =>
    {
        position.State = Standing;
        // The place comes from the end of the march; without one the player stays where he was.
        // MoveInfo isn't cleared, so whether somebody is marching must be read from State.
        position.PointId = position.MoveInfo?.EndPointId ?? position.PointId;
    });

    public void OnPlayerEnter(GuildBattleEventPlayerEnter newPlayer)
    {
        var user = newPlayer.UserInfo ?? new();
        bool isOwn = IsOwnSide(user);
        // Somebody already on the map keeps his position, so a repeated entry doesn't send him
        // back to the start.
        if (GetUserKey(user) is { } key && !m_playersPosition.ContainsKey(key))
        {
            var position = m_playersPosition[key] = new() { UserInfo = user, State = Standing, PointId = isOwn ? m_selfBornPoint : m_enemyBornPoint };
            NForestRoot.Broadcast("_guildBattleNewPlayerEnter", position);
        }

        // Add gives false for a number already in the set, so each player is announced once per
        // war and side. The player himself isn't announced at all, and his number isn't put into
        // the set.
        if (isOwn && user.UserId == NGlobal.MGame.UserID || !(isOwn ? m_selfTeamEnterGameIDs : m_enemyTeamEnterGameIDs).Add(user.UserId))
            return;

        NForestRoot.Broadcast(isOwn ? "_EnterTableDataLeft" : "_EnterTableDataRight", NIntent.With(("NickName", user.NickName), ("Side", isOwn ? 0 : 1)));
    }

    public void OnScoreChange(GuildBattleCurrentScore score)
    {
        SelfScore = score.MyScore;
        NForestRoot.Broadcast("_guildBattleSelfScoreChange");
    }

    /// <summary>
    /// Adds to the score between the totals that OnScoreChange sets; the next total replaces
    /// whatever was added here.
    /// </summary>
    public void OnScoreAdd(int score)
    {
        SelfScore += score;
        NForestRoot.Broadcast("_guildBattleSelfScoreChange");
    }

    /// <summary>
    /// Guild and zone must both fit. Null counts as not own, which callers can't tell from an
    /// enemy.
    /// </summary>
    private bool IsOwnSide(UniqueUserInfo? user) => user != null && user.GuildId == Match.SelfGuildId && user.ZoneId == m_selfZoneId;

    /// <summary>Tells the map what has become of somebody on it.</summary>
    private void Change(string? key, string notice, Action<GuildBattlePlayerPosition> change, Func<GuildBattlePlayerPosition, object>? told = null)
    {
        // A missing key or somebody who isn't on the map is passed over without a notice.
        if (key == null || !m_playersPosition.TryGetValue(key, out var position))
            return;

        // The variable is set to the copy as well, so the notice carries the new state and not the
        // one before.
        position = m_playersPosition[key] = position.With(change);
        NForestRoot.Broadcast(notice, told?.Invoke(position) ?? position);
    }
}
