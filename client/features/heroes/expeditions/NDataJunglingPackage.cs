/*
 * Holds the local state of the expeditions in two dictionaries that must agree: the teams with
 * their places, and the status of each hero. CacheActorStatus rebuilds both from the server's
 * reply. SelectJunglingActor and CancelJunglingActor then change them only locally, until
 * GetJunglingPackageDataList hands the open teams to the request that saves them before a start.
 * When a team leaves or its reward is taken, SetJunglingPackageDataByID writes the new times and
 * status to the team and its heroes.
 */
namespace Client.Features;

/// <summary>The teams for expeditions, and what each hero does: at home, chosen, away, or back with a reward.</summary>
public sealed class NDataJunglingPackage : NDataPackage
{
    /// <summary>
    /// Expeditions 1 to 4 open by player level, those from 5 on by VipLevel.
    /// </summary>
    private const int LastPlaceByLevel = 4;

    /// <summary>
    /// Keyed by the id of the saved team, not of the expedition, so lookups by expedition search
    /// the values. The order is that in which the server sent the teams.
    /// </summary>
    private readonly OrderedDictionary<int, NJunglingPackageData> dictPackageData = [];
    /// <summary>
    /// Keyed by ActorId. A hero without an entry counts as NOT_READY, and StatusOf adds the entry
    /// when first asked.
    /// </summary>
    private readonly Dictionary<int, JunglingStatus> actorStatusDict = [];

    /// <summary>All teams, in the order of their places.</summary>
    public IReadOnlyList<NJunglingPackageData> Teams => [.. dictPackageData.Values];

    private static NDataCardPackage Heroes => NGlobal.MGame.CardInfoPackage;

    public override void RequestData() => NRequest.RequestSyncJunglingPlayerTeam(CacheActorStatus);

    public void CacheActorStatus(SyncJunglingPlayerTeamResponse response)
    {
        // Both are emptied together, so a hero who is in no team any more falls back to NOT_READY.
        dictPackageData.Clear();
        actorStatusDict.Clear();
        foreach (var sent in response.JunglingTeamResponse)
        {
            var saved = sent.PlayerTeamResponse ?? new();
            var team = new NJunglingPackageData
            {
                junglingId = sent.JunglingId,
                playerTeamId = saved.TeamId,
                junglingStartTime = sent.JunglingStartTime,
                junglingEndTime = sent.JunglingEndTime,
                junglingStatus = (int)sent.JunglingStatus,
                isOpen = sent.IsOpen,
            };
            // The position in the text is the place in the team, and empty pieces still count:
            // "12;;40" puts card 12 in place 0, leaves place 1 at 0 and puts card 40 in place 2.
            foreach (var (place, id) in saved.PlayerCardIds.Split(';').Index())
            {
                // The text holds ids of card records, while the team stores ActorIds. A piece that
                // is no number, or a card not owned, leaves its place empty.
                if (!int.TryParse(id, out int record) || Heroes.GetOwnedCardInfoById(record) is not { } hero)
                    continue;

                if (place < NJunglingPackageData.Places)
                    team.playerTeamIdList[place] = hero.ActorId;
                // For a hero named twice the first status stays, and the repeat is only logged.
                if (!actorStatusDict.TryAdd(hero.ActorId, sent.JunglingStatus))
                    Log.Error($"actorStatusDict Already ContainsKey ：{hero.ActorId}");
            }

            dictPackageData[team.playerTeamId] = team;
        }
    }

    public NJunglingPackageData? GetJunglingPackageDataByID(int junglingid) => dictPackageData.Values.FirstOrDefault(team => team.junglingId == junglingid);

    public void SetJunglingPackageDataByID(int junglingid, int starttime, int endtime, int status)
    {
        foreach (var team in dictPackageData.Values.Where(team => team.junglingId == junglingid))
        {
            (team.junglingStartTime, team.junglingEndTime, team.junglingStatus) = (starttime, endtime, status);
            foreach (int hero in team.playerTeamIdList)
                SetJunglingActorStatus(hero, status);
        }
    }

    public int GetJunglingActorStatus(int actorid) => (int)StatusOf(actorid);

    public void SetJunglingActorStatus(int actorid, int status) => actorStatusDict[actorid] = (JunglingStatus)status;

    /// <summary>Puts a hero into a team. From another one he moves over; whoever is away stays there.</summary>
    public void SelectJunglingActor(int teamid, int actorid, int index)
    {
        // Nothing changes for a hero who is away, a place past the last one or an unknown team.
        if (IsAway(actorid) || index >= NJunglingPackageData.Places || !dictPackageData.TryGetValue(teamid, out var team))
            return;

        // The hero must leave his old place before he is put into the new one, or this loop would
        // clear that too. Moving hero 7 from team A to a place of team B held by hero 9 empties
        // his place in A, makes 9 NOT_READY, then sets 7 there as READY.
        foreach (var places in dictPackageData.Values.Select(static other => other.playerTeamIdList))
        {
            for (int i = 0; i < places.Count; i++)
                places[i] = places[i] == actorid ? 0 : places[i];
        }

        if (team.playerTeamIdList[index] != 0)
            actorStatusDict[team.playerTeamIdList[index]] = JunglingStatus.NOT_READY;
        team.playerTeamIdList[index] = actorid;
        actorStatusDict[actorid] = JunglingStatus.READY;
    }

    public void CancelJunglingActor(int teamid, int actorid, int index)
    {
        // The place is cleared without comparing who stands in it, so index must be the place of
        // this very hero.
        if (IsAway(actorid) || index >= NJunglingPackageData.Places || !dictPackageData.TryGetValue(teamid, out var team))
            return;

        actorStatusDict[actorid] = JunglingStatus.NOT_READY;
        team.playerTeamIdList[index] = 0;
    }

    /// <summary>How strong a team is together.</summary>
    public int GetSelectActorPower(int itemid) =>
        dictPackageData.GetValueOrDefault(itemid)?.playerTeamIdList.Sum(static hero => (int)(Heroes.GetOwnedCardInfo(hero)?.FightNum ?? 0)) ?? 0;

    /// <summary>The teams to save before one of them goes; places that are closed have none.</summary>
    public List<UpdatePlayerTeamRequest> GetJunglingPackageDataList() => [.. dictPackageData.Values.Where(static team => IsOpen(team.junglingId))
        .Select(static team => new UpdatePlayerTeamRequest { PlayerCardIds = team.GetPlayerIds(), TeamId = team.playerTeamId })];

    /// <summary>The first places open with the player's level, the others with that of his privileges. What has been open stays so.</summary>
    public static bool IsOpen(int junglingid) => NGlobal.MGame.JunglingPackage.GetJunglingPackageDataByID(junglingid) is { isOpen: true }
        || NGlobal.SysAutoJunglingList.GetAutoJunglingItem0(junglingid) is { } place
        && (IsByLevel(junglingid) ? NGlobal.MGame.playerInfo.Level >= place.RankLimit : NGlobal.MGame.Vip.VipLevel >= place.VipRankLimit);

    public static bool IsByLevel(int junglingid) => junglingid <= LastPlaceByLevel;

    public int GetLocalTime() => NGlobal.MGame.ServerTime();

    /// <summary>
    /// Goes by the stored status alone; the overload below goes by the clock.
    /// </summary>
    public bool HaveCanRewardJungling() => actorStatusDict.ContainsValue(JunglingStatus.NOT_REWARDED);

    /// <summary>A team is back.</summary>
    /// <param name="syncTimer">Further ends of expeditions, which the login has brought.</param>
    public bool HaveCanRewardJungling(List<int>? syncTimer)
    {
        int now = GetLocalTime();
        // Without a server time no end can be judged, so the answer is no.
        if (now <= 0)
        {
            Log.Error("HaveCanRewardJungling Error localtime = 0!");
            return false;
        }

        // An end must lie strictly in the past: with an end of 100, the team is back at 101 but
        // not at 100. An end of 0 means no expedition and is skipped, and a null list leaves only
        // the teams to decide.
        return syncTimer?.Exists(end => end > 0 && end < now) == true || dictPackageData.Values.Any(team => team.junglingEndTime >= 1 && team.junglingEndTime < now);
    }

    /// <summary>
    /// Reading may write: an unknown hero is entered as NOT_READY, so don't call this while
    /// enumerating actorStatusDict.
    /// </summary>
    private JunglingStatus StatusOf(int hero) => actorStatusDict.TryGetValue(hero, out var status) ? status : actorStatusDict[hero] = JunglingStatus.NOT_READY;

    /// <summary>
    /// A hero on his way, or back with a reward not yet taken, can be neither moved nor removed.
    /// </summary>
    private bool IsAway(int hero) => StatusOf(hero) is JunglingStatus.JUNGLING or JunglingStatus.NOT_REWARDED;
}
