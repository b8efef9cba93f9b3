/*
 * Handles the server calls of the three-team arena and keeps NDataAPVPPackage in step with the
 * replies. Opening the page fills that package, and the calls for rivals, history, rewards and
 * teams each renew their part of it before the callback runs. A fight goes from APVPStartRequest,
 * which stores the CompetitionSign, through SyncAPVPSecendRequest to APVPEndRequest, which clears
 * it. Live fights and replays both build a LevelSceneData and enter through StartArenaFight. Teams
 * count from 1 here, but arrays and replay rounds from 0.
 */
namespace Client.Net;

/// <summary>The arena that is fought with three teams.</summary>
public static partial class NRequest
{
    private static NDataAPVPPackage Trio => NGlobal.MGame.APvpPackage;

    public static void ShowAPvpPanelRequest(Callback? callback) => Send(Rpcs.OpenAPVPPage, new(), reply =>
    {
        var game = NGlobal.MGame;
        game.APvpPackage.InitData(reply);
        // 0 means that no best rank is known yet, so the present one is taken.
        // GetAPvpAwardStateById needs it: for an award down to rank 10, 10 < 500 gives NotReached,
        // but 10 < 0 would pass it as reached.
        if (game.playerInfo.APVPMaxRank == 0)
            game.playerInfo = game.playerInfo.With(player => player.APVPMaxRank = reply.CurrentRank);
        callback?.Invoke();
    });

    /// <summary>Shows the open arena as it is now, after somebody has moved between the ranks.</summary>
    public static void RefreshAPvpRequest() =>
        ShowAPvpPanelRequest(static () => NContainerLobby.Instance?.ViewByNameSyn(nameof(UILuaAPVPPanel))?.RefreshPanel());

    /// <summary>Takes what the player's place has brought.</summary>
    public static void RequestGetCumulativeRewards(Callback callback) => Send(Rpcs.GetCumulativeRewards, new(), reply =>
    {
        // Emptied before the callback, so that a page redrawn there shows nothing left to take.
        Trio.ClearRewardsList();
        Take(reply.Rewards);
        callback();
    });

    public static void APvpReplaceRequest(Callback? callback) => Send(Rpcs.ChangeAPvpCompetitiors, new(), reply =>
    {
        Take(reply.PlayerInfo);
        Trio.FreshCount = reply.TodayFreshCount;
        Trio.IntiAPvpCompetitor(reply.ApvpCompetitors);
        // Sent after the new rivals are stored, so that listeners can read them from the package.
        NForestRoot.Broadcast("_content1");
        callback?.Invoke();
    });

    public static void APvpCompetitiorHistoryListRequest(Callback? callback) => Send(Rpcs.APvpHistoryList, new(), reply =>
    {
        Trio.APvpHistoryList = reply.APvpHistorys;
        // Reading the history takes back the notice of an attack; the setter also broadcasts the
        // change.
        Trio.IsAttackedAPVP = false;
        callback?.Invoke();
    });

    /// <summary>Lets the player choose one of the three teams.</summary>
    public static void ChooseTrioTeam(int type, int teamIndex)
    {
        var slot = NDataTeamPackage.TrioSlot(type, teamIndex);
        OpenTeamPicker(slot, new() { TeamId = (int)slot, PlayerCardIds = Trio.GetPlayerTeam(type, teamIndex), ShenShouId = Trio.GetShenShou(type, teamIndex) }, isRoomer: false);
    }

    /// <summary>Saves all three teams, since a hero can stand in one of them only.</summary>
    internal static void SaveTrioTeam(ChosenTeam chosen)
    {
        // Works only for the slot of a trio team; a null from TrioTeamOf would throw here.
        var (type, index) = NDataTeamPackage.TrioTeamOf(chosen.Index)!.Value;
        string[] teams = Trio.Lineup(type).With(index, chosen.Heroes);
        // This must be caught here: UpdateAPVPPlayerTeam reads an empty team as "not given" and
        // would put the stored heroes back in.
        if (teams.Contains(""))
        {
            Views.Tip("apvp_team_empty");
            return;
        }

        // Only the edited team gets the chosen beast: for index 2 the list is stored, chosen,
        // stored.
        int[] beasts = [.. Enumerable.Range(1, teams.Length).Select(team => team == index ? chosen.ShenShouId : Trio.GetShenShou(type, team))];
        UpdateAPVPPlayerTeam(type, teams, beasts, static () => LeaveTeam("_apvpTeams", null));
    }

    /// <summary>Saves the three teams; one that isn't given stays as it is. Those of another size than before go back to their usual places.</summary>
    public static void UpdateAPVPPlayerTeam(int type, string[] given, int[] beasts, Callback callback)
    {
        // Both arrays need three entries, as they are indexed up to 2 below. Only the teams fall
        // back to what is stored; the beasts are sent just as given.
        string[] teams = [.. given.Select((team, i) => string.IsNullOrEmpty(team) ? Trio.GetPlayerTeam(type, i + 1) : team)];
        var request = new UpdateAPVPPlayerTeamRequest
        {
            Type = type, Team1 = teams[0], Team2 = teams[1], Team3 = teams[2], ShenshouId1 = beasts[0], ShenshouId2 = beasts[1], ShenshouId3 = beasts[2],
            PositionInfo1 = StanceOf(1), PositionInfo2 = StanceOf(2), PositionInfo3 = StanceOf(3),
        };
        Send(Rpcs.UpdateAPVPPlayerTeam, request, _ =>
        {
            // The package changes only once the server has replied, and takes the stances from the
            // request, so that it holds what was sent.
            string[] stances = [request.PositionInfo1, request.PositionInfo2, request.PositionInfo3];
            for (int i = 0; i < teams.Length; i++)
            {
                Trio.UpdatePlayerTeam(type, i + 1, teams[i]);
                Trio.UpdatePlayerStance(type, i + 1, stances[i]);
                Trio.UpdateShenShou(type, i + 1, beasts[i]);
            }

            callback();
        });

        // Only the sizes are compared. Swapping one hero in a team of five keeps the stance; going
        // from five to four sends an empty one.
        string StanceOf(int team) => Trio.GetPlayerStance(type, team) is var stance
            && NManagerGame.ParsePlayerTeam(stance).Count == NManagerGame.ParsePlayerTeam(teams[team - 1]).Count ? stance : "";
    }

    public static void APVPStartRequest(APVPCompetitor rival) =>
        Send(Rpcs.StartAPVP, new() { CompetitorUserId = rival.UserId, CompetitorRank = rival.CurrentRank }, reply =>
        {
            // Names this fight in the later sync and end calls.
            Trio.CompetitionSign = reply.CompetitionSign;
            var game = NGlobal.MGame;
            // The three teams are laid end to end in one list, and the counts tell them apart:
            // with 5, 5 and 4 heroes the third team starts at index 10. A missing beast becomes an
            // empty record, so that each place in the list still matches its team.
            var fight = new LevelSceneData
            {
                gameType = EGameType.EGT_APVP,
                playerCardInfo = [.. reply.OwnerTeam1CardInfos, .. reply.OwnerTeam2CardInfos, .. reply.OwnerTeam3CardInfos],
                enemyPlayerCardInfo = [.. reply.CompetitorTeam1CardInfos, .. reply.CompetitorTeam2CardInfos, .. reply.CompetitorTeam3CardInfos],
                AttackTeamCount = [reply.OwnerTeam1CardInfos.Count, reply.OwnerTeam2CardInfos.Count, reply.OwnerTeam3CardInfos.Count],
                DefenceTeamCount = [reply.CompetitorTeam1CardInfos.Count, reply.CompetitorTeam2CardInfos.Count, reply.CompetitorTeam3CardInfos.Count],
                shenShouInfo = [reply.OwnedShenShouInfoAttack1 ?? new(), reply.OwnedShenShouInfoAttack2 ?? new(), reply.OwnedShenShouInfoAttack3 ?? new()],
                enemyShenShouInfo = [reply.OwnedShenShouInfoDefend1 ?? new(), reply.OwnedShenShouInfoDefend2 ?? new(), reply.OwnedShenShouInfoDefend3 ?? new()],
                playerTreasureProperty = reply.CardTreasureProperty,
                Attacker = new(game.NickName, game.playerInfo.Iconkuang, game.playerInfo.Icon, game.playerInfo.Level),
                Defender = new(rival.UserName, rival.IconKuang, rival.Icon, rival.UserLevel),
            };
            fight.ParsePlayerCardStance(reply.OwnerTeamPositionInfo1, reply.OwnerTeamPositionInfo2, reply.OwnerTeamPositionInfo3);
            fight.ParseEnemyPlayerCardStance(reply.CompetitorPositionInfo1, reply.CompetitorPositionInfo2, reply.CompetitorPositionInfo3);
            StartArenaFight(fight, PlayerTeamIndex.PlayerTeam_APVP_Attack_team1, LevelType.ELTypeAPVP);
            NGlobal.MBehavior.APVPLevel();
        });

    /// <summary>Shows one of the fights of three teams again.</summary>
    /// <param name="round">From 0.</param>
    public static void ShowTeamFight(APvpHistory fight, int round)
    {
        // The heroes of all rounds are loaded, laid out as in a live fight; round only picks the
        // recording to play and must be a valid index.
        var rounds = fight.Video.Videos;
        int[] attackers = [.. rounds.Select(static one => one.AttackInfo.Count)], defenders = [.. rounds.Select(static one => one.DefenceInfo.Count)];
        StartArenaFight(new()
        {
            gameType = EGameType.EGT_APVPVideo,
            playerCardInfo = [.. rounds.SelectMany(static one => one.AttackInfo)],
            enemyPlayerCardInfo = [.. rounds.SelectMany(static one => one.DefenceInfo)],
            shenShouInfo = BeastsOf(fight.UserCompetitor),
            enemyShenShouInfo = BeastsOf(fight.Competitor),
            AttackTeamCount = attackers,
            DefenceTeamCount = defenders,
            Replay = new(rounds[round].VideoData, rounds[round].LevelClear, Card(fight.UserCompetitor), Card(fight.Competitor), round),
        }, PlayerTeamIndex.PlayerTeam_APVP_Attack_team1, LevelType.ELTypeAPVP);

        // Gives three entries even for a missing player or beast, so that positions keep matching
        // the teams.
        static List<OwnedShenShouInfo> BeastsOf(APVPCompetitor? player) =>
            [.. new[] { player?.CompetitorShenShou1, player?.CompetitorShenShou2, player?.CompetitorShenShou3 }.Select(NDataShenShouPackage.Remembered)];

        static ReplayPlayer? Card(APVPCompetitor? player) => player is null ? null : new(player.UserName, player.IconKuang, player.Icon, player.UserLevel);
    }

    public static void SyncAPVPSecendRequest(Callback<int> callback)
    {
        // With no fight under way nothing is sent and the callback isn't called, so a caller must
        // not wait for it.
        if (Trio.CompetitionSign.Length > 0)
            Send(Rpcs.SyncAPVPSec, new() { CompetitionSign = Trio.CompetitionSign }, reply => callback(reply.LastSec));
    }

    public static void APVPEndRequest(bool bWin, NAPVPState battle, Callback<LevelEndData> pCallback)
    {
        var end = new LevelEndData { result = bWin, Trio = battle.Summary };
        Report(Rpcs.EndAPVP, new() { CompetitionSign = Trio.CompetitionSign, Result = bWin, Video = battle.Recorded }, reply =>
        {
            // The old place is kept for the result before the next line overwrites it with the new
            // one.
            end.ranking = Trio.CurRank;
            (Trio.TodayCompetitionedNum, Trio.CurRank) = (reply.APVPNum, reply.Ranking);
            end.coins = RewardGains.Of(reply.PlayerInfo, CommonAwardType.APVP_CURRENCY);
            Take(reply.PlayerInfo);
            // Read after Take, so that a best rank brought by this reply is the one copied.
            Trio.APVPMaxRank = NGlobal.MGame.playerInfo.APVPMaxRank;
            // Cleared only with the reply; until then sync calls still go out under this sign.
            Trio.CompetitionSign = "";
            pCallback(end);
        });
    }
}
