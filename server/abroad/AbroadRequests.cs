/*
 * Ties the client's calls for fights abroad to two sets of rules: ScoreGame for the weekly score
 * and Arena.Masters for the ladder. Add enters the handlers in the table; they let those rules
 * change the player's state first and then build the answer from it. A fight that is played out
 * takes two calls: Start saves the team and begins it, then a settling call for the same rival
 * ends it. In between, the fight is held in the player's records, so an end without a beginning is
 * refused.
 */
namespace Server;

/// <summary>Games against people of other servers: for score, and for a place on their ladder.</summary>
internal static class AbroadRequests
{
    /// <summary>
    /// Start takes any other type for the masters' ladder.
    /// </summary>
    private const int ForScore = 1;
    private const PlayerTeamIndex ScoreTeam = PlayerTeamIndex.PlayerTeam_Cross_Server_Score_Pvp;

    private static readonly Arena Masters = Arena.Masters;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.ScoreGameFindEnemies, (call, _) =>
        {
            call.Need(EFunctionType.CRS_PVP);
            // Must come before the rivals are read: a new week pays for the old one and empties
            // the list, unless a fight is still going on.
            ScoreGame.BeginWeek(call);
            // Find also forgets the fight under way, so it runs only when the list is empty: in a
            // fresh week, or once no rival is open any more.
            if (ScoreGame.Week(call).Rivals.Length == 0)
                ScoreGame.Find(call);
            return Page(call);
        });
        table.Add(Rpcs.UpdateEnemies, (call, _) =>
        {
            // Counts the refresh and takes diamonds once the day's free ones are used up, so the
            // count in the answer includes this one.
            ScoreGame.Refresh(call);
            return new() { Enemy = { Rivals(call) }, RefreshCount = call.Player.Today.Abroad.Refreshed, PlayerInfo = call.Profile() };
        });
        table.Add(Rpcs.BuyChallengeCount, (call, request) =>
        {
            // Bought fights are taken off the day's count instead of raising its limit: after 5
            // fights, buying 2 leaves 3. The count can thus fall below zero.
            ScoreGame.BuyFights(call, request.BuyChallengeCount);
            return new() { BuyChallengeCount = call.Player.Today.Abroad.Bought, PlayerInfo = call.Profile() };
        });
        table.Add(Rpcs.SweepEnemy, (call, request) => new() { CrossServerPvpSettleReward = ScoreGame.Sweep(call, request.Id) });
        table.Add(Rpcs.ChanllengeEnemySettle, (call, request) => new() { CrossServerPvpSettleReward = ScoreGame.End(call, request.Id, request.WinOrFail) });
        table.Add(Rpcs.Flop, (call, _) => ScoreGame.Turn(call));
        table.Add(Rpcs.RewardsCollect, (call, request) => new() { CommonRewardRes = ScoreGame.Take(call, request.RewardId) });
        table.Add(Rpcs.ApplyCrossServerPvpScoreRank, (call, request) =>
        {
            ScoreGame.BeginWeek(call);
            return Ranking(call, request);
        });
        table.Add(Rpcs.ChanllengeEnemy, Start);
        table.Add(Rpcs.MasterGameFindEnemies, Ladder);
        table.Add(Rpcs.MasterChanllengeEnemySettle, EndMaster);
    }

    private static ScoreGameFindEnemiesResponse Page(Call call)
    {
        // Relies on the caller to have begun the week. Reward ids must match those that
        // ScoreGame.Take reads: the first for the week is 1, the first for the day 101.
        var (rules, week, day) = (call.Economy.Abroad, ScoreGame.Week(call), call.Player.Today.Abroad);
        return new()
        {
            Enemy = { Rivals(call) },
            MyRanking = ScoreGame.Rank(call),
            MyCurScore = week.Score,
            MyCrossMoney = call.Player.Coins.GetValueOrDefault(CommonAwardType.CSPVP_GOLD_CURRENCY),
            RefreshCount = day.Refreshed,
            TodayChallengeCount = day.Fights,
            StrongestFight = call.PowerOf(call.Player) * rules.SweepUpTo / 100,
            BuyNumber = day.Bought,
            FreeChallengeCount = call.Rules.Setting(ScoreGame.FightsEachDay),
            WeekScoreRewards =
            {
                rules.WeekRewards.Select((reward, place) => new WeekScoreRewards
                {
                    RewardId = place + 1, GetRewardsStatus = StateOf(place + 1, week.Taken), TargetScore = reward.Target, Rewards = { reward.Awards.Select(Awards.AsReward) },
                }),
            },
            DailyGameCountRewards =
            {
                rules.DayRewards.Select((reward, place) => new DailyGameCountRewards
                {
                    RewardId = ScoreGame.DayRewards + place + 1, GetRewardsStatus = StateOf(ScoreGame.DayRewards + place + 1, day.Taken),
                    TargetCount = reward.Target, Rewards = { reward.Awards.Select(Awards.AsReward) },
                }),
            },
        };
    }

    /// <summary>
    /// 2 once the reward was taken, otherwise 1, even if its target isn't reached yet; the client
    /// gets the target beside it, and ScoreGame.Take checks it.
    /// </summary>
    private static int StateOf(int reward, HashSet<int> taken) => taken.Contains(reward) ? 2 : 1;

    /// <summary>
    /// Score and state belong to this player's week, so they are set here and not in the cached
    /// outline, whose key doesn't name the player who asks.
    /// </summary>
    private static IEnumerable<Enemies> Rivals(Call call) => ScoreGame.Week(call).Rivals.Select(rival => Outline(call, call.Meet(rival.Id)).With(one =>
        (one.WinScore, one.ChallengeStatus) = (rival.Score, rival.State)));

    /// <summary>
    /// What is cached depends on the language too, so it is part of the key. The zone comes from
    /// the id: -3012 gives server 3, a positive id gives 1.
    /// </summary>
    private static Enemies Outline(Call call, Player player) => call.World.Cache.Get((nameof(Enemies), player.Id, call.Player.Language), () => new Enemies
    {
        Id = player.Id, UserId = player.Id, UserLevel = player.Level, UserName = player.Name, FightingNum = call.PowerOf(player),
        ZoneId = ServerOf(player), CompetitorActors = { Foreigners.Team(call, player) }, Icon = player.Icon, IconKuang = player.Frame,
    });

    /// <summary>This server is the first.</summary>
    private static int ServerOf(Player player) => player.Id < 0 ? Foreigners.ServerOf(player.Id) : 1;

    /// <summary>
    /// Ranks are numbered before the rows are filtered, so a page keeps its true ranks.
    /// ScoreGame.Ranking ends at 50: asking for 41 to 60 gives 41 to 50 at most.
    /// </summary>
    private static ApplyCrossServerPvpScoreRankResponse Ranking(Call call, ApplyCrossServerPvpScoreRankRequest request) => new()
    {
        SelfRank = ScoreGame.Rank(call),
        SelfScore = ScoreGame.Week(call).Score,
        SendRewardTime = ScoreGame.EndOfWeek(call),
        CrossServerPvpScoreRank =
        {
            ScoreGame.Ranking(call).Select((one, place) => new CrossServerPvpScoreRank { Rank = place + 1, Score = one.Score, Enemies = Outline(call, one.Player) })
                .Where(row => row.Rank >= request.RankStart && row.Rank <= request.RankEnd),
        },
    };

    private static ChanllengeEnemyResponse Start(Call call, ChanllengeEnemyRequest request)
    {
        call.Need(EFunctionType.CRS_PVP);
        bool forScore = request.ChanllengeType == ForScore;
        var team = forScore ? ScoreTeam : PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Attack;
        // Saved before the answer is built, which reads the player's fighters back from this team.
        TeamRequests.Save(call, new() { TeamId = (int)team, PlayerCardIds = request.PlayerCardIds, PositionInfos = request.PositionInfos });
        // Either one takes a fight of the day and refuses when none is left. The ladder also
        // refuses if the rival no longer has the rank that the player saw. Its sign isn't sent;
        // EndMaster finds it in the record.
        var rival = forScore ? ScoreGame.Begin(call, request.Id) : Masters.Begin(call, request.Id, request.Rank).Rival;
        // Rivals stand with this team in both kinds of fight.
        var defence = PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Defend;
        return new()
        {
            OwnedCardInfo = { TeamRequests.Fighters(call.Player, team).Select(call.Card) },
            EnemyCardInfo = { TeamRequests.Fighters(rival, defence).Select(hero => call.Card(rival, hero)) },
            PositionInfos = TeamRequests.Saved(rival, defence).PositionInfos,
        };
    }

    private static MasterGameFindEnemiesResponse Ladder(Call call, MasterGameFindEnemiesRequest request)
    {
        call.Need(EFunctionType.CRS_PVP);
        if (request.IsRefresh != 0)
            Masters.ChangeRivals(call);

        // Gives a newcomer a place on the ladder. ChooseRivals then fills the list that the end of
        // a fight has emptied, but keeps rivals just drawn by a refresh.
        int rank = Masters.Enter(call);
        Masters.ChooseRivals(call);
        var day = Masters.Day(call.Player);
        var attack = TeamRequests.Saved(call.Player, PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Attack);
        return new()
        {
            SelfRank = rank,
            MasterGameEnemey =
            {
                Masters.Rivals(call).Select(one => new MasterGameEnemey
                {
                    Rank = one.Rank, Id = (int)one.Rival.Id, UserCrossServerPvpBaseInfo = Card(call, one.Rival), AddProperty = 0, IsCanChallenge = 1,
                }),
            },
            PlayerInfo = call.Profile(),
            RefreshCount = day.Refreshed,
            TodayChallengeCount = day.Fights,
            BuyNumber = day.Bought,
            FreeChallengeCount = call.Rules.Setting("Free_Master_num"),
            AttackPlayerCardIds = attack.PlayerCardIds,
            DefendPlayerCardIds = TeamRequests.Saved(call.Player, PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Defend).PlayerCardIds,
            AttackPositions = attack.PositionInfos,
        };
    }

    private static UserCrossServerPvpBaseInfo Card(Call call, Player player) => new()
    {
        UserId = player.Id, UserLevel = player.Level, UserName = player.Name, FightingNum = call.PowerOf(player), ZoneId = ServerOf(player),
        CompetitorActors = { Foreigners.Team(call, player) }, Icon = player.Icon, IconKuang = player.Frame,
    };

    private static MasterChanllengeEnemySettleResponse EndMaster(Call call, MasterChanllengeEnemySettleRequest request)
    {
        // The client names only the rival, so the sign comes from the record. Masters.End clears
        // the fight, and a repeated call is refused here.
        if (Masters.Record(call.Player).Fight is not { } fight || fight.Rival != request.Id)
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"no fight against {request.Id}");

        var (_, places) = Masters.End(call, fight.Sign, request.WinOrFail);
        if (request.WinOrFail)
            call.Count(ActivityType.CRS_PVP_WIN);
        // Read after the places were exchanged, so the old rank is counted back: whoever was 12th
        // and beat the 8th has won 4 places, 8 + 4 = 12. After a defeat, or if the rival has
        // fallen behind meanwhile, places is 0 and both ranks are the same.
        int rank = Masters.Enter(call);
        return new() { OldRank = rank + places, NewRank = rank, HighestRankThisSeason = Masters.Record(call.Player).Best };
    }
}
