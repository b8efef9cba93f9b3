/*
 * Runs expeditions from making up a team to its reward. `SaveTeams` stores the heroes for a place,
 * `Start` sets the times, and `Reward` pays out and clears them, which leaves the team ready to go
 * again. `End` carries the state: 0 means at home, a later time than now means away, and any other
 * means back but not yet rewarded. Clients name teams by their position in `Places`, but start and
 * reward them by the place's own number.
 */
namespace Server;

/// <summary>Teams that go away for some time and come back with things. Each place has a team of its own.</summary>
internal static class ExpeditionRequests
{
    /// <summary>
    /// Places up to this number open by the player's level, later ones by VIP level. Either limit
    /// is read from the place's first row.
    /// </summary>
    private const int LastPlaceByLevel = 4;
    private const int MinuteSeconds = 60;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.SyncJunglingPlayerTeam, (call, _) =>
            new SyncJunglingPlayerTeamResponse { JunglingTeamResponse = { Places(call).Select((place, i) => Team(call, place, i)) } });
        table.Add(Rpcs.UpdatePlayerTeamList, SaveTeams);
        table.Add(Rpcs.StartJungling, Start);
        table.Add(Rpcs.RewardJunglingAward, Reward);
    }

    /// <summary>When the teams that are away come back.</summary>
    public static IEnumerable<int> Ends(Call call) => call.Player.Expeditions.Values.Where(static team => team.End != 0).Select(static team => (int)team.End);

    /// <summary>Teams that went when the clock was ahead go now, or they would stay away until it has caught up.</summary>
    public static void FollowClock(Call call)
    {
        // Keeps the length of the trip: with the clock at 400, a trip from 1000 to 1600 becomes
        // one from 400 to 1000. Both new values are worked out before either is assigned, so the
        // old start is still there for the subtraction.
        foreach (var team in call.Player.Expeditions.Values.Where(team => team.Start > call.Now))
            (team.Start, team.End) = (call.Now, call.Now + team.End - team.Start);
    }

    private static JunglingTeamResponse Team(Call call, int place, int index)
    {
        // A place without a team is shown with an empty one, which isn't stored; storing it would
        // open the place for good, as `IsOpen` goes by the entry.
        var team = call.Player.Expeditions.GetValueOrDefault(place) ?? new();
        return new JunglingTeamResponse
        {
            PlayerTeamResponse = new()
            {
                TeamId = (int)PlayerTeamIndex.PlayerTeam_Auto_Jungling_1 + index, PlayerCardIds = string.Concat(team.Heroes.Select(static hero => hero + ";")),
            },
            JunglingStartTime = (int)team.Start,
            JunglingEndTime = (int)team.End,
            JunglingStatus = team.Heroes.Count == 0 ? JunglingStatus.NOT_READY
                : team.End == 0 ? JunglingStatus.READY
                : team.End > call.Now ? JunglingStatus.JUNGLING : JunglingStatus.NOT_REWARDED,
            JunglingId = place,
            IsOpen = IsOpen(call, place),
        };
    }

    /// <summary>A place for which the player has once made up a team stays open.</summary>
    private static bool IsOpen(Call call, int place) => call.Player.Expeditions.ContainsKey(place)
        || (place <= LastPlaceByLevel ? call.Player.Level >= First(call, place).Number("RANK_LIMIT") : call.VipLevel() >= First(call, place).Number("VIP_RANK_LIMIT"));

    /// <summary>Teams that are away stay as they are, and so do their heroes.</summary>
    private static UpdatePlayerTeamListResponse SaveTeams(Call call, UpdatePlayerTeamListRequest request)
    {
        // Must list the places in the same order as the sync answer, because a team's number is
        // only its position in this list.
        var places = Places(call).ToArray();
        foreach (var wanted in request.PlayerTeamList)
        {
            var index = wanted.TeamId - (int)PlayerTeamIndex.PlayerTeam_Auto_Jungling_1;
            if (index < 0 || index >= places.Length)
                throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no expedition team {wanted.TeamId}");
            if (!IsOpen(call, places[index]))
                throw new RefusedException(ErrorCode.LEVEL_RANK_LIMITED);
            // Replaces a team only if it is missing or at home. For one that is away or waits for
            // its reward, the heroes sent are ignored without an error, and its times stay.
            if (call.Player.Expeditions.GetValueOrDefault(places[index]) is not { End: not 0 })
                call.Player.Expeditions[places[index]] = new()
                {
                    Heroes = [.. TeamRequests.Members(call.Player, wanted.PlayerCardIds.Within(TeamRequests.LongestText)).Select(static hero => hero.Id)],
                };
        }

        // Checked once all teams are set, not one by one, so that two teams can swap heroes in a
        // single request. Teams that are away count too, which keeps their heroes out of the
        // others.
        var all = call.Player.Expeditions.Values.SelectMany(static team => team.Heroes).ToArray();
        if (all.Distinct().Count() != all.Length)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "a hero in two expeditions");
        return new();
    }

    private static StartJunglingResponse Start(Call call, StartJunglingRequest request)
    {
        call.Need(EFunctionType.Supply);
        // Wants a team at home with exactly the full number of heroes. A smaller team can be
        // saved, and is even shown as ready, but can't leave.
        if (call.Player.Expeditions.GetValueOrDefault(request.JunglingId) is not { End: 0, Heroes.Count: TeamRequests.TeamSize } team)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no team for {request.JunglingId}");

        team.Start = call.Now;
        // The setting is in minutes and the clock in seconds: 60 minutes add 3600.
        team.End = call.Now + call.Rules.Setting($"jungling_minutes_{request.JunglingId}") * MinuteSeconds;
        call.Count(ActivityType.START_JUNGLING);
        return new StartJunglingResponse { JunglingStartTime = (int)team.Start, JunglingEndTime = (int)team.End };
    }

    /// <summary>A stronger team brings more.</summary>
    private static RewardJunglingAwardResponse Reward(Call call, RewardJunglingAwardRequest request)
    {
        // The team must have left and its end must have come; a trip that ends right now counts as
        // over.
        if (call.Player.Expeditions.GetValueOrDefault(request.JunglingId) is not { End: not 0 } team || team.End > call.Now)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"nobody is back from {request.JunglingId}");

        // Uses the heroes as they are at the reward, so what they gained during the trip counts.
        var power = call.Player.Heroes.Where(hero => team.Heroes.Contains(hero.Id)).Sum(hero => (int)call.Card(hero).FightNum);
        // Both ends of a band belong to it, and the first band that fits wins. A power outside all
        // bands gets the place's first row.
        var band = Bands(call, request.JunglingId).FirstOrDefault(row => power >= row.Number("FIGHT_NUM_DOWN") && power <= row.Number("FIGHT_NUM_UP"))
            ?? First(call, request.JunglingId);
        // The times are cleared with the reward, so one trip pays only once. The heroes stay in
        // the team.
        call.Give(Awards.Of(band.Numbers("AWARD")));
        (team.Start, team.End) = (0, 0);
        return new RewardJunglingAwardResponse { Res = call.Gains() };
    }

    /// <summary>
    /// The table has several bands for a place, so its number is taken once, where it first
    /// appears.
    /// </summary>
    private static IEnumerable<int> Places(Call call) => call.Rules.Expeditions.Select(static row => row.Number("JUNGLING_ID")).Distinct();

    private static IEnumerable<Row> Bands(Call call, int place) => call.Rules.Expeditions.Where(row => row.Number("JUNGLING_ID") == place);

    /// <summary>
    /// A place without rows is refused. `Reward` can meet one if a stored team's place is no longer
    /// in the table.
    /// </summary>
    private static Row First(Call call, int place) =>
        Bands(call, place).FirstOrDefault() ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no expedition {place}");
}
