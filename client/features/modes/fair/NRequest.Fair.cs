using System.Globalization;

namespace Client.Net;

/// <summary>Fair matches: the search for an opponent, and launches that go by way of the server.</summary>
public static partial class NRequest
{
    /// <summary>Where the game keeps the formation for fair matches.</summary>
    public const string FairStance = "GetFPVPStance";

    private const string UsualStance = "28;37;32;27";

    private static NDataFairPVPPackage FairMatch => NGlobal.MGame.FairPVPPackage;

    /// <summary>Looks for an opponent, for four heroes by the numbers of their cards.</summary>
    public static void RequestMatchFairBattle(int[] SelectIds)
    {
        var game = NGlobal.MGame;
        var player = game.playerInfo;
        var request = new MatchFairBattleRequest
        {
            UserInfo = new()
            {
                UserId = player.UserId, NickName = player.NickName, Icon = player.Icon, IconKuang = player.Iconkuang, ZoneId = game.ZoneID, UserRank = player.Level,
            },
            PlayerActorIds = { SelectIds },
            Stance = Preferences.GetText(FairStance) is { Length: > 0 } stance ? stance : UsualStance,
        };
        FairMatch.RegisterPush(() => Send(Rpcs.MatchFairBattle, request));
        Send(Rpcs.MatchFairBattle, request, static _ => NContainerLobby.Instance?.OverLayerView("UILuaFairPVP"), FairMatch.UnRegisterPush);
    }

    /// <summary>Ends the search. A server that can't be reached any more has ended it already.</summary>
    public static void RequestCancelMatchFairBattle(Callback? callback)
    {
        FairMatch.EndSearch();
        Send(Rpcs.CancelMatchFairBattle, new(), _ => callback?.Invoke(), () => callback?.Invoke());
    }

    /// <summary>The battle is loaded here.</summary>
    public static void FairBattleLevelReady() => Send(Rpcs.FairBattleLevelReady, new());

    /// <summary>Sends the player's launch. It is carried out when it comes back.</summary>
    public static void PlayerBattleMes()
    {
        if (NGlobal.MBattleField.BattleFieldState is not { FrameData: { } frames, TurnData: { } turn })
            return;

        NGlobal.MGame.FairPVPMoveLock = true;
        Send(Rpcs.PlayerBattleMes, new()
        {
            BattleMes = new()
            {
                PlayNum = frames.PlayFrameIndex, DirX = turn.DirX, DirY = turn.DirY, PlaySkill = turn.PlaySkill, ItemIndex = turn.ItemIndex,
                AttckUserId = NGlobal.MGame.UserID,
            },
        });
    }

    /// <summary>The last launch has been seen to its end; tells which one comes next and how the battle stands, unless further launches wait here.</summary>
    public static void FairBattleLevelFattingFinished(Func<string> state)
    {
        var mode = NGlobal.MBattleField.BattleFieldState;
        mode.SetFaseForward(1);
        if (mode.FrameData?.FrameCatchCount > 0)
            return;

        string told = string.Create(CultureInfo.InvariantCulture, $"{mode.FrameData?.PlayFrameIndex}|{state()}");
        RequestGamePush(NGlobal.MGame.UserID, (int)EGameDataType.ESyncData, told, null, (int)RoomGameType.MPVP);
        Send(Rpcs.FairBattleLevelFattingFinished, new());
    }

    public static void FairBattleLevelEnd(bool win, string sMD5, bool isGiveUp, Callback? answered = null) =>
        Report(Rpcs.FairBattleLevelEnd, new() { LevelEndRequest = new() { LevelClear = win, UserData = sMD5 }, IsGiveUp = isGiveUp }, _ =>
        {
            NGlobal.MGame.CountFairMatch();
            answered?.Invoke();
        });

    /// <summary>Tells how much health is lost after a launch, for servers that compare both ends by it.</summary>
    public static void RequestSyncFairBattle(long blood, int playNum) => Send(Rpcs.SyncFairBattle, new() { Blood = blood, PlayerNum = playNum });

    /// <summary>A sign of life. A connection that is lost shows by it, also while the opponent thinks. There is no other before the answer, so no refusal may drop it.</summary>
    public static void FairBattleHeartBeat() => NManagerNet.Instance.Look(static () =>
        Send(Rpcs.FairBattleHeartBeat, new(), static _ => FairMatch.SendFireBattleHeartBeat = false));

    /// <summary>Calls back if the match has ended while the battle was loading.</summary>
    public static void CheckPlayerFairBattleExistInGame(Callback callback) => Send(Rpcs.CheckPlayerFairBattleExist, new(), reply =>
    {
        if (!reply.IsExist)
            callback();
    });

    /// <summary>Leads back into a match that still runs.</summary>
    /// <param name="otherwise">Called if there is none.</param>
    public static void CheckPlayerFairBattleExist(Action? otherwise = null) => Send(Rpcs.CheckPlayerFairBattleExist, new(), reply =>
    {
        if (!reply.IsExist)
        {
            otherwise?.Invoke();
            return;
        }

        FairMatch.BattleMesQueue.Clear();
        PlayerRequireBattleMesAgain(1, reply.RoomId);
    });

    /// <summary>Asks for all launches from one on.</summary>
    public static void PlayerRequireBattleMesAgain(int startPlayNum, long roomId) =>
        Send(Rpcs.PlayerRequireBattleMesAgain, new() { StartPlayNum = startPlayNum, RoomId = roomId }, static reply =>
        {
            bool fights = NGlobal.MGame.IsInGame;
            foreach (var launch in reply.BattleMes)
            {
                if (fights)
                    NGlobal.MBattleField.BattleFieldState.AddOneFrame(launch.PlayNum, launch);
                else
                    FairMatch.BattleMesQueue.Enqueue(launch);
            }

            if (!fights && reply.FairBattleLevelSatrt is { } match)
                FairMatch.StartFairPVP(match);
        });
}
