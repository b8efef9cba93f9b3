namespace Client.Features;

/// <summary>A fair match from the search for an opponent to its end.</summary>
public sealed partial class NDataFairPVPPackage : NDataMultiPlayerPackage
{
    /// <summary>Both players see each other before the battle opens.</summary>
    private const float Introduction = 4;

    private const float PauseBeforeRetry = 1;

    private readonly Dictionary<MFairPVPEventStatus, ScriptFunction> m_eventDelegates = [];
    private readonly PushSet _pushes = new();

    /// <summary>Null once an opponent is found.</summary>
    private Action? _search;

    public bool IsSearching => _search != null;

    /// <summary>This player plays the attacking side.</summary>
    public bool FairPVPFirst { get; set; }
    public long RoomId { get; set; }

    /// <summary>A sign of life isn't answered yet.</summary>
    public bool SendFireBattleHeartBeat { get; set; }
    public FairBattleUserInfo? EnemyInfo { get; set; }

    /// <summary>When the match has begun, in seconds of the server's clock.</summary>
    public int FPVP_Time { get; set; }

    /// <summary>Where both ends begin to draw their chance.</summary>
    public int Seed { get; private set; }

    /// <summary>The launches of a match that the player comes back to.</summary>
    public Queue<BattleMes> BattleMesQueue { get; } = [];

    private static NManagerGame Game => NGlobal.MGame;
    private static NManagerNet Net => NManagerNet.Instance;

    /// <summary>Each event has one listener.</summary>
    public void RegisterEvent(MFairPVPEventStatus status, ScriptFunction callback) => m_eventDelegates[status] = callback;

    /// <param name="search">Asks for an opponent again when the connection was lost. The server, which may be another one since, looks no further then.</param>
    public void RegisterPush(Action? search = null)
    {
        EnemyInfo = null;
        UnRegisterPush();
        _pushes.Add(
            Net.RegisterPush(Pushes.FairBattleLevelStartPush.Name, PushStartRoomGame, ENetType.Game),
            Net.RegisterPush(NManagerNet.ClosePush, (_, _) => SearchAgain(), ENetType.Game));
        _search = search;
    }

    public void UnRegisterPush()
    {
        _pushes.Clear();
        EndSearch();
    }

    /// <summary>The player looks for nobody any more, also if the search is being repeated just now.</summary>
    public void EndSearch() => _search = null;

    /// <summary>Builds the same battle at both ends: whoever begins is the attacker.</summary>
    public void StartFairPVP(FairBattleLevelStartPush match)
    {
        EndSearch();
        // The player may have asked for a duel's room before, and not have got in.
        Game.RoomID = "";
        Game.SelectLevelID = NConstValue.PVPLevelID;
        Game.SelectLevelType = LevelType.ELTypeMPVP;
        (RoomId, FPVP_Time, Seed) = (match.RoomId, match.BattleRoomStartTime, match.RandomSeed);
        var begins = match.StartUserInfo ?? new();
        FairPVPFirst = begins.UserId == Game.UserID && begins.ZoneId == Game.ZoneID;
        var scene = new LevelSceneData
        {
            gameType = EGameType.EGT_Fair_PVP,
            Rules = new(NConstValue.PVPLevelID, LevelType.ELTypeMPVP, (int)PlayerTeamIndex.PlayerTeam_None, HaveShenShou: false),
        };
        foreach (var team in match.PlayerMes)
        {
            List<OwnedCardInfo> heroes = [.. team.OwnedCardInfo];
            if (team.UserId == Game.UserID == FairPVPFirst)
            {
                scene.playerCardInfo = heroes;
                scene.ParsePlayerCardStance(team.Stance);
            }
            else
            {
                scene.enemyPlayerCardInfo = heroes;
                scene.ParseEnemyPlayerCardStance(team.Stance);
            }
        }

        if (NFairPVPTest.Instance is { } test)
            Seed = test.Note(scene, Seed);
        NRequest.StartGame(scene);
    }

    public void PushStartRoomGame(string name, NRpcParams? results)
    {
        var match = Read<FairBattleLevelStartPush>(results);
        (EnemyInfo, _search) = (match.MatchUserInfo, null);
        m_eventDelegates.GetValueOrDefault(MFairPVPEventStatus.MatchSuccess)?.Invoke();
        WaitForStartFairPVP(match);
    }

    public async void WaitForStartFairPVP(FairBattleLevelStartPush response)
    {
        await Wait.Real(Introduction);
        StartFairPVP(response);
    }

    private async void SearchAgain()
    {
        await Wait.Real(PauseBeforeRetry);
        // Somebody may have been found while the connection was lost, and waits now.
        if (_search != null)
            Net.Look(() => NRequest.CheckPlayerFairBattleExist(() => _search?.Invoke()));
    }
}
