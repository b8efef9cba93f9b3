/*
 * Sends the arena's requests and carries each reply into shared state, chiefly CompetionPackage,
 * from which views redraw when a key is broadcast. The page and the history first pass through
 * KnowTeam, so that the saved team is there when they show. A fight begins in
 * CompetitionStartRequest, which stores the server's sign, and closes in CompetitionEndRequest,
 * which returns the sign and clears it. Purchases of time and of fights serve several arenas and
 * branch on the level type.
 */
namespace Client.Net;

/// <summary>The arena: its page, its fights, and what diamonds buy there.</summary>
public static partial class NRequest
{
    /// <param name="callback">Runs before the page opens.</param>
    /// <param name="isdirect">The page stands without the lobby's menu.</param>
    public static void ShowCompetitionRequest(Callback? callback, bool isdirect = false) =>
        KnowTeam(PlayerTeamIndex.PlayerTeam_Pvp_Attack, () => OpenCompetition(reply =>
        {
            var data = NIntent.Create();
            data.Push("competitionData", reply);
            if (isdirect)
                data.Push(NViewContainerBase.DirectKey, "");
            callback?.Invoke();
            HandleReplaceViewLua("UIPVPPanel", data);
        }));

    /// <summary>Shows the arena's opponents as they are now, after somebody has moved between the ranks.</summary>
    public static void RefrashCompetitionRequest() => OpenCompetition(reply =>
    {
        // OpenCompetition has updated the package by now, so listeners that read it find the same
        // reply that these values come from.
        NForestRoot.Broadcast("_competitors", reply.Competitors);
        NForestRoot.Broadcast("_pictureNum", reply.Ranking);
        NForestRoot.Broadcast("_compititionContent1", reply.CompetitionedNum);
        NForestRoot.Broadcast("_ruleConent3", UIPVPPanel.RankOf(reply));
        NForestRoot.Broadcast("_inCompetitionPonit", NGlobal.MGame.sync_isNewCompetition);
    });

    /// <summary>Asks for the fights that are over. The defence stands above them.</summary>
    public static void OpenCompetitionHistoryListRequest(Callback? callback) =>
        KnowTeam(PlayerTeamIndex.PlayerTeam_Pvp_Defend, () => Send(Rpcs.CompetitionHistoryList, new(), reply =>
        {
            // Must be stored before the broadcast, which carries no data: NDefanceItemData reads
            // the list from the package.
            NGlobal.MGame.CompetionPackage.CompetitionHistoryListRes = reply;
            NForestRoot.Broadcast("_compititionContent2");
            callback?.Invoke();
        }));

    public static void CompetitionStartRequest(Competitor competitor) =>
        Send(Rpcs.StartCompetition, new() { CompetitorUserId = competitor.UserId, CompetitorRanking = competitor.Ranking }, reply =>
        {
            // The sign identifies this fight in the later requests for its time and its end, so it
            // is stored before the fight starts.
            NGlobal.MGame.CompetionPackage.CompetitionSign = reply.CompetitionSign;
            // A beast that the reply lacks is replaced by an empty info, which keeps one entry in
            // each beast list.
            var fight = new LevelSceneData
            {
                gameType = EGameType.EGT_PVP,
                playerCardInfo = [.. reply.OwnedCardInfo],
                enemyPlayerCardInfo = [.. reply.OwnedCardInfos],
                shenShouInfo = [reply.OwnedShenShouInfoAttack ?? new()],
                enemyShenShouInfo = [reply.OwnedShenShouInfoDefend ?? new()],
                playerTreasureProperty = reply.CardTreasureProperty,
            };
            // Both stances have to be in the object before StartArenaFight hands it to StartGame.
            fight.ParsePlayerCardStance(reply.OwnerPositionInfo);
            fight.ParseEnemyPlayerCardStance(reply.EmemyPositionInfo);
            StartArenaFight(fight, PlayerTeamIndex.PlayerTeam_Pvp_Attack);
            NGlobal.MBehavior.CompetitionLevel();
        });

    /// <summary>Fights between players have a field of their own.</summary>
    /// <param name="team">Whose fight it is. That decides how long heroes last, in a fight that is shown again too.</param>
    public static void StartArenaFight(LevelSceneData fight, PlayerTeamIndex team, LevelType arena = LevelType.ELTypePVP)
    {
        var game = NGlobal.MGame;
        (game.SelectLevelID, game.SelectLevelType, game.nowPlayerTeam) = (NConstValue.PVPLevelID, arena, team);
        // Comes after the level, its type and the team are set in MGame, because StartGame is
        // given the fight alone.
        StartGame(fight);
    }

    /// <summary>Asks for the seconds that the fight has taken by the server's clock. A replay has no clock there.</summary>
    public static void SyncCompetitionSecendRequest(Callback<int> callback)
    {
        // Without a sign nothing is sent and the callback doesn't run, so a caller can't count on
        // an answer.
        if (NGlobal.MGame.CompetionPackage.CompetitionSign is { Length: > 0 } sign)
            Send(Rpcs.SyncCompetitionSec, new() { CompetitionSign = sign }, reply => callback(reply.LastSec));
    }

    /// <param name="sMD5">The signature of the result.</param>
    public static void CompetitionEndRequest(bool isWin, string sMD5, NBattleFieldState battle, Callback<LevelEndData> callback)
    {
        // Built before the request goes out, so the lists of fighters are those at the end of the
        // battle, not those at the time of the reply.
        var end = ArenaFightEnd(isWin, battle);
        var arena = NGlobal.MGame.CompetionPackage;
        var request = new EndCompetitionRequest { CompetitionSign = arena.CompetitionSign, Result = isWin, UserData = sMD5, Video = battle.Video.CompetitionVideoData };
        Report(Rpcs.EndCompetition, request, reply =>
        {
            // Read before CurRank is overwritten below, so this is the place held before the
            // fight.
            end.ranking = arena.CurRank;
            arena.CurCompetionCount = reply.CompetitionedNum;
            // A record without a best rank says nothing of it.
            int best = reply.PlayerInfo?.CompetitionMaxRanking is > 0 and var told ? told : arena.HistoryMaxRanking;
            // Has to precede Take, since HistoryMaxRanking reads the player info that Take is
            // about to receive. An old best of 50 and a new one of 42 give 8; when the reply names
            // no best rank, the result is 0.
            arena.MaxRankingDepth = arena.HistoryMaxRanking - best;
            arena.CurRank = reply.Ranking;
            end.coins = RewardGains.Of(reply.PlayerInfo, CommonAwardType.ARENA_CURRENCY);
            // The best rank is written into the record first, so that one without it doesn't
            // replace the known best with 0.
            Take(reply.PlayerInfo?.With(player => player.CompetitionMaxRanking = best));
            arena.CompetitionSign = "";
            callback(end);
        });
    }

    /// <summary>Looks for other opponents.</summary>
    /// <param name="num">Today's fights, which stay as they are.</param>
    public static void CompetitionReplaceRequest(int num) => Send(Rpcs.FreshCompetition, new(), reply =>
    {
        Take(reply.PlayerInfo);
        NGlobal.MGame.CompetionPackage.FreshCount = reply.DailyCount;
        NForestRoot.Broadcast("_competitors", reply.Competitors);
        NForestRoot.Broadcast("_compititionContent1", num);
    });

    /// <summary>Ends the wait for the next fight.</summary>
    public static void BuyTimerRequest(LevelType levelType, int num) => Send(Rpcs.BuyTimeCompetition, new() { LevelType = levelType }, reply =>
    {
        // Each of the two arenas keeps its wait in its own place. For other level types only the
        // player info is taken.
        if (levelType == LevelType.ELTypePVP)
        {
            // Setting SyncCompetion restarts its timer. The count is the caller's num, as this
            // reply is read only for the wait and the player info.
            var arena = NGlobal.MGame.CompetionPackage;
            (arena.SyncCompetion, arena.CurCompetionCount) = (reply.LastSec, num);
            NForestRoot.Broadcast("_compititionContent1", num);
        }
        else if (levelType == LevelType.ELTypeAPVP)
        {
            Trio.SyncTimer = reply.LastSec;
            NForestRoot.Broadcast("_content1");
        }

        Take(reply.PlayerInfo);
    });

    /// <summary>
    /// Buys further fights. Only the state of the requested level type changes: ELTypePVP and
    /// ELTypeAPVP get new counts and a wait of 0, while the master page gets its two counts.
    /// </summary>
    public static void BuyCountRequest(LevelType levelType) => Send(Rpcs.BuyCountCompetition, new() { LevelType = levelType }, reply =>
    {
        Take(reply.PlayerInfo);
        if (levelType == LevelType.ELTypeAPVP)
        {
            (Trio.TodayBuyCount, Trio.SyncTimer, Trio.TodayCompetitionedNum) = (reply.TodayBuyCount, 0, reply.CompetitionedNum);
            NForestRoot.Broadcast("_content1");
        }

        if (levelType == LevelType.ELTypeCrossServerMasterPvp)
        {
            NGlobal.MGame.MasterGame = NGlobal.MGame.MasterGame.With(page => (page.BuyNumber, page.TodayChallengeCount) = (reply.TodayBuyCount, reply.CompetitionedNum));
            NForestRoot.Broadcast("_masterGame");
        }

        if (levelType != LevelType.ELTypePVP)
            return;

        var arena = NGlobal.MGame.CompetionPackage;
        (arena.CurCompetionCount, arena.SyncCompetion, arena.TodayBuyCount) = (reply.CompetitionedNum, 0, reply.TodayBuyCount);
        NForestRoot.Broadcast("_compititionContent1", reply.CompetitionedNum);
    });

    public static void PVPUpdateDefendTeam(string playerids, int teamid, int shenShouId) =>
        WithTeam(PlayerTeamIndex.PlayerTeam_Pvp_Defend, playerids, teamid, shenShouId, () => LeaveTeam("_compititionContent2", null));

    /// <summary>
    /// The slot goes along as the value because NEventDataAttackTeam can show different saved teams
    /// and takes the slot from its event. The defence view has a fixed slot, so its key is sent
    /// with null.
    /// </summary>
    public static void PVPUpdateAttackTeam(string playerids, int teamid, int shenShouId) =>
        WithTeam(PlayerTeamIndex.PlayerTeam_Pvp_Attack, playerids, teamid, shenShouId, () => LeaveTeam("_pvpAttackTeam", PlayerTeamIndex.PlayerTeam_Pvp_Attack));

    /// <summary>
    /// The "old" members hold the defending side, not an earlier state of the attackers. BestEnemy
    /// is the first defender in the order of the statistics with damage above 0, and stays empty if
    /// there is none.
    /// </summary>
    private static LevelEndData ArenaFightEnd(bool isWin, NBattleFieldState battle) => new()
    {
        result = isWin,
        ownedCardInfo = Fighters(battle.CurAttackInfoList),
        oldOwnedCardInfo = Fighters(battle.CurDefenceInfoList),
        ownedShenShouInfo = battle.BeastOf(EActorSide.EAS_Attack),
        oldOwnedShenShouInfo = battle.BeastOf(EActorSide.EAS_Defence),
        BestEnemy = NGlobal.MData.GetDefenceStatisticData().FirstOrDefault(static hero => hero.DamageData > 0),
    };

    /// <summary>
    /// Places without a hero carry EmptyActorID and are dropped, so the result can be shorter than
    /// the team and its indexes no longer tell the places.
    /// </summary>
    private static List<OwnedCardInfo> Fighters(IEnumerable<OwnedCardInfo> team) => [.. team.Where(static hero => hero.ActorId != NConstValue.EmptyActorID)];

    /// <summary>
    /// Goes back first and broadcasts afterwards. Without a lobby there is no view to leave, but
    /// the key is still sent.
    /// </summary>
    private static void LeaveTeam(string key, object? team)
    {
        NContainerLobby.Instance?.BackView();
        NForestRoot.Broadcast(key, team);
    }

    /// <summary>
    /// Shared by opening and refreshing the page. The whole reply is in the package before opened
    /// runs, so callers may read either.
    /// </summary>
    private static void OpenCompetition(Action<OpenCompetitionResponse> opened) =>
        Send(Rpcs.OpenCompetition, new() { RankingType = RankingType.COMPETITION_RANKING }, reply =>
        {
            var arena = NGlobal.MGame.CompetionPackage;
            arena.CurRank = reply.Ranking;
            arena.CurCompetionCount = reply.CompetitionedNum;
            arena.SyncCompetion = reply.LastSec;
            // A best rank of 0 means that none is known, so the present place fills in. Otherwise
            // the first fight would compare with 0: a new best of 42 would give a MaxRankingDepth
            // of -42.
            if (arena.HistoryMaxRanking == 0)
                NGlobal.MGame.playerInfo = NGlobal.MGame.playerInfo.With(player => player.CompetitionMaxRanking = reply.Ranking);
            arena.TodayBuyCount = reply.TodayBuyCount;
            arena.FreshCount = reply.DailyFreshCount;
            TakeRankingAwards(RankingType.COMPETITION_RANKING, reply.SyncRankingAwardResponse?.RankingAwardId ?? []);
            opened(reply);
        });

    /// <summary>Goes on when a saved team is known here.</summary>
    private static void KnowTeam(PlayerTeamIndex slot, Callback next)
    {
        // With a known team, next runs at once, inside this call; otherwise it waits for the
        // reply. Callers therefore put all that depends on the team into next.
        if (NGlobal.MGame.GetPlayerTeam(slot) != null)
        {
            next();
            return;
        }

        Send(Rpcs.PlayerTeam, new() { TeamIndex = slot }, reply =>
        {
            NGlobal.MGame.SetPlayerTeam(slot, reply);
            next();
        });
    }
}
