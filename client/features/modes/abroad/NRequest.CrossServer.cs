/*
 * Sends the requests for both kinds of fight against other servers, and writes the replies into
 * NGlobal.MGame before it calls back or broadcasts. A fight starts through
 * RequestScoreGameChallengeStart, which notes the rival in crossServerCurrentEnemyId and opens the
 * battle from the reply. After the battle, one of the two settle methods reads that id again and
 * fills the LevelEndData for its callback. So the id must stay unchanged between start and
 * settlement.
 */
namespace Client.Net;

/// <summary>Fights against people of other servers: for score, and for a place on the masters' ladder.</summary>
public static partial class NRequest
{
    /// <summary>
    /// Sent as the type of challenge, and for score also as the type of purchase and of ranking, so
    /// the values are part of the protocol.
    /// </summary>
    private const int ForScore = 1;
    private const int OnLadder = 2;

    /// <summary>
    /// The score is stored first, so it is up to date when opened runs.
    /// </summary>
    public static void RequestScoreGame(Action<ScoreGameFindEnemiesResponse> opened) => Send(Rpcs.ScoreGameFindEnemies, new(), reply =>
    {
        NGlobal.MGame.crossServerCurrentScore = reply.MyCurScore;
        opened(reply);
    });

    /// <summary>Looks for other rivals.</summary>
    public static void RequestUpdateEnemies(Callback callback) => Send(Rpcs.UpdateEnemies, new(), reply =>
    {
        // Only the player's own data is taken from this reply; the caller has to load the page
        // again to see the rivals, as ScoreGamePage does.
        Take(reply.PlayerInfo);
        callback();
    });

    public static void RequestBuyChallengeCount(int count, Callback callback) =>
        Send(Rpcs.BuyChallengeCount, new() { BuyType = ForScore, BuyChallengeCount = count }, reply =>
        {
            Take(reply.PlayerInfo);
            callback();
        });

    /// <summary>Beats somebody much weaker without a fight.</summary>
    public static void RequestSweepEnemy(long id, Action<CrossServerPvpSettleReward> callback) => Send(Rpcs.SweepEnemy, new() { Id = id }, reply =>
    {
        // A sweep counts as a win at once, but its reward isn't taken here: ScoreGamePage takes it
        // after showing it.
        NGlobal.MBehavior.CrsPvpWin(1);
        callback(reply.CrossServerPvpSettleReward);
    });

    /// <summary>Turns another card of the last victory. Whoever asks shows it and then takes it.</summary>
    public static void RequestFlop(Action<FlopResponse> callback) => Send(Rpcs.Flop, new(), callback);

    /// <summary>
    /// A reply without a reward gives the callback an empty one, never null. The callback has to
    /// take it.
    /// </summary>
    public static void RequestRewardsCollect(int rewardId, Callback<CommonRewardRes> callback) =>
        Send(Rpcs.RewardsCollect, new() { RewardId = rewardId }, reply => callback(reply.CommonRewardRes ?? new()));

    /// <summary>
    /// Ranks count from 1 and last is the final one asked for: 50 asks for ranks 1 to 50.
    /// </summary>
    public static void RequestScoreRanking(int last, Action<ApplyCrossServerPvpScoreRankResponse> callback) =>
        Send(Rpcs.ApplyCrossServerPvpScoreRank, new() { RankType = ForScore, RankStart = 1, RankEnd = last }, callback);

    public static void ScoreGameChallengeStart(int enemyId, string playerCardIds, string positionInfos)
    {
        // Scripts with a page of their own know the rival and the score better than the last page that was opened.
        if (LuaScriptMgr.TryCall("CrossServerCurrentEnemyId", out int chosen))
            enemyId = chosen;
        // Changes the stored score only when the script answers; otherwise the value from
        // RequestScoreGame stands.
        if (LuaScriptMgr.TryCall("CrossServerCurrentScore", out int score))
            NGlobal.MGame.crossServerCurrentScore = score;
        // The team is put into its slot before the request goes out, as StartArenaFight is later
        // given only the slot. The ladder's start skips this, because its caller reads the team
        // from the slot.
        NGlobal.MGame.SetPlayerTeam(PlayerTeamIndex.PlayerTeam_Cross_Server_Score_Pvp, playerCardIds, 0, positionInfos, 0);
        RequestScoreGameChallengeStart(ForScore, enemyId, playerCardIds, positionInfos, 0);
    }

    public static void MasterGameChallengeStart(int enemyId, string playerCardIds, string positionInfos, int rank) =>
        RequestScoreGameChallengeStart(OnLadder, enemyId, playerCardIds, positionInfos, rank);

    /// <summary>
    /// Reports the end of a fight for score. The rewards are taken and the end data filled before
    /// the callback runs, so it mustn't take them again.
    /// </summary>
    public static void RequestChanllengeEnemySettleRequest(bool won, NBattleFieldState battle, Callback<LevelEndData> callback) =>
        Report(Rpcs.ChanllengeEnemySettle, new() { WinOrFail = won, Id = NGlobal.MGame.crossServerCurrentEnemyId }, reply =>
        {
            var reward = reply.CrossServerPvpSettleReward;
            var end = ArenaFightEnd(won, battle);
            (end.addCrossCorn, end.addScore, end.nextPrice) = (reward.RewardCron, reward.RewardScore, reward.NextPrice);
            // The index below is the place after the last card already won: with cards 0 and 2 won
            // it is 3, and with none won FindLastIndex gives -1, which makes 0.
            end.randomRewardList = [.. reward.RandomReward];
            (NGlobal.MGame.AutoFlopIndex, NGlobal.MGame.IsAutoFlop) = (end.randomRewardList.FindLastIndex(static card => card.IsGet == 1) + 1, false);
            Take(reward.CommonRewardRes);
            if (won)
                NGlobal.MBehavior.CrsPvpWin(1);
            callback(end);
        });

    /// <summary>Shows the masters' ladder.</summary>
    /// <param name="refresh">Looks for other rivals, for gold.</param>
    public static void RequestMasterGame(bool refresh) =>
        Send(Rpcs.MasterGameFindEnemies, new() { IsRefresh = refresh ? 1 : 0 }, reply =>
        {
            var game = NGlobal.MGame;
            // Everything is stored before the broadcast, because MasterGamePage draws from the
            // game's state and gets no data with the event.
            game.MasterGame = reply;
            // The defence comes without positions, the attack with them.
            game.SetPlayerTeam(PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Defend, reply.DefendPlayerCardIds, 0, null, 0);
            game.SetPlayerTeam(PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Attack, reply.AttackPlayerCardIds, 0, reply.AttackPositions, 0);
            Take(reply.PlayerInfo);
            NForestRoot.Broadcast("_masterGame");
        });

    /// <summary>
    /// Reports the end of a fight on the ladder. Unlike a fight for score it brings places instead
    /// of rewards, so nothing is taken here.
    /// </summary>
    public static void MasterChanllengeEnemySettleReq(bool won, NBattleFieldState battle, Callback<LevelEndData> callback) =>
        Report(Rpcs.MasterChanllengeEnemySettle, new() { WinOrFail = won, Id = NGlobal.MGame.crossServerCurrentEnemyId }, reply =>
        {
            var end = ArenaFightEnd(won, battle);
            (end.ranking, end.oldRanking) = (reply.NewRank, reply.OldRank);
            NGlobal.MGame.HistoryHightestMasterPvpRank = reply.HighestRankThisSeason;
            // Whoever has fought there needs no invitation any more.
            NGlobal.MGame.CanMasterPvpInvitationStatus = 0;
            // Only a win is counted, while MasterGameOver runs after a defeat too.
            if (won)
                NGlobal.MBehavior.CrsPvpWin(1);
            NGlobal.MBehavior.MasterGameOver();
            callback(end);
        });

    /// <summary>Saves the team that attacks or defends on the ladder.</summary>
    public static void UpdateMasterPVPTeam(PlayerTeamIndex slot, string playerids, int teamid) =>
        WithTeam(slot, playerids, teamid, 0, () =>
        {
            // A slot other than the defence is treated as the attack. The broadcasts follow only
            // once WithTeam calls back.
            LeaveTeam(slot == PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Defend ? "_masterPvpDefanceTeam" : "_masterPvpAttackTeam", slot);
            NForestRoot.Broadcast("_adjustmentPanel");
            NForestRoot.Broadcast("_masterGame");
        });

    /// <summary>
    /// The common start of both fights; rank is 0 for score and the rival's place on the ladder.
    /// </summary>
    private static void RequestScoreGameChallengeStart(int chanllengeType, int enemyId, string playerCardIds, string positionInfos, int rank)
    {
        var game = NGlobal.MGame;
        // Set before sending, since the settle methods take the rival's id from here and not from
        // the reply.
        game.crossServerCurrentEnemyId = enemyId;
        bool forScore = chanllengeType == ForScore;
        var request = new ChanllengeEnemyRequest
        {
            ChanllengeType = chanllengeType, Id = enemyId, Rank = rank, PlayerCardIds = playerCardIds, PositionInfos = positionInfos,
        };
        Send(Rpcs.ChanllengeEnemy, request, reply =>
        {
            var fight = new LevelSceneData
            {
                gameType = forScore ? EGameType.EGT_CSSPVP : EGameType.EGT_CSMPVP,
                playerCardInfo = [.. reply.OwnedCardInfo],
                enemyPlayerCardInfo = [.. reply.EnemyCardInfo],
            };
            // Our stance comes from the positions that were sent, the rival's from the reply.
            fight.ParsePlayerCardStance(positionInfos);
            fight.ParseEnemyPlayerCardStance(reply.PositionInfos);
            if (forScore)
                StartArenaFight(fight, PlayerTeamIndex.PlayerTeam_Cross_Server_Score_Pvp, LevelType.ELTypeCrossServerPvp);
            else
                StartArenaFight(fight, PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Attack, LevelType.ELTypeCrossServerMasterPvp);
            // Counts one challenge for either kind of fight, once the server has answered,
            // whatever the outcome of the battle.
            game.CeremonyPackage.DoCeremony((int)ActivityType.NEXT_WEEK_CEREMONY_CS_CHALLENGE, 1);
        });
    }
}
