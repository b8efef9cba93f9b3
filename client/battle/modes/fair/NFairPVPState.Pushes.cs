/*
 * Handles what the server sends during a fair match. RegisterPush subscribes the handlers, and
 * UnRegisterPush has to undo it before the battle goes away. Launches are queued as frames, the
 * call for the next play starts the countdown, and the level's end leads to ExitLevel. A lost
 * connection takes its own way out through GameExceptionCallback.
 */
namespace Client.Battle;

public sealed partial class NFairPVPState
{
    private const int Undecided = 0, Over = 1, RivalGone = 2;
    private const int PlaysPerReport = 3;

    private readonly PushSet _pushes = new();

    private static NManagerNet Net => NManagerNet.Instance;

    private void RegisterPush()
    {
        _pushes.Add(
            Net.RegisterPush(Pushes.FairBattleLevelReadyFinishedPush, _ => Begin()),
            Net.RegisterPush(Pushes.ServerBattleMesPush, PushServerBattleMes),
            Net.RegisterPush(Pushes.FairBattleLevelEndPush, PushLevelEnd),
            Net.RegisterPush(Pushes.PlayNextPush, PushPlayNext),
            Net.RegisterPush(Pushes.ClientCloseConnectData, _ => View.ShowTip("fair_rival_away")));
        Net.AddGameExceptionCallback(GameExceptionCallback);
    }

    private void UnRegisterPush()
    {
        _pushes.Clear();
        Net.RemoveGameExceptionCallback();
    }

    internal void PushServerBattleMes(ServerBattleMesPush push)
    {
        // The awaited launch has arrived, so the time for aiming is over.
        _countdown.Stop();
        (Phase.ActiveActor as NActorHero)?.RefreshUIState(EMulitiPlayerState.E_Idle);
        AddOneFrame(push.BattleMes.PlayNum, push.BattleMes);
        // Reports after launches 3, 6, 9 and so on, with both sides' damage added up and rounded
        // down.
        if (push.BattleMes.PlayNum % PlaysPerReport == 0)
            NRequest.RequestSyncFairBattle((long)Math.Floor((Phase.ChangeAttackDamage + Phase.ChangeDefenceDamage).AsDouble()), push.BattleMes.PlayNum);
    }

    internal void PushPlayNext(PlayNextPush push)
    {
        // While launches are still to be caught up, no countdown starts. After ExitLevel FrameData
        // is null, which makes the comparison false as well.
        if (FrameData?.FrameCatchCount < 1)
            BeginFinalCountdown();
    }

    internal void PushLevelEnd(FairBattleLevelEndPush push)
    {
        Game.FairPVPMoveLock = false;
        // An unknown result ends nothing, though the move lock is already released.
        if (push.Result is not (Undecided or Over or RivalGone))
            return;

        bool? won = push.Result switch
        {
            Undecided => null,
            RivalGone => true,
            _ => push.LevelEndResponse?.Result,
        };
        // Without a known winner the stage stays as it is, and an end that is already under way
        // isn't replaced by another.
        if (won != null && NGlobal.BFTurnState.BFTState is not (EBFTState.EBFTS_EndLevel or EBFTState.EBFTS_QuitLevel
            or EBFTState.EBFTS_EndLevelNow or EBFTState.EBFTS_QuitLevelNow))
        {
            View.ChangeStageState(won.Value ? EStageState.ESS_Win : EStageState.ESS_Lose);
        }

        // Also for whoever has seen an end here already: both may have given up, or neither be believed.
        if (push.Result is Undecided or RivalGone)
            View.ShowTip(push.Result == Undecided ? "fair_undecided" : "fair_rival_gone");
        // ExitLevel calls CountFairMatch, so this has to come before it.
        if (push.Result == Undecided)
            Game.SpareFairMatch();
        ExitLevel(null);
    }

    /// <summary>The match goes on without this player, who can come back to it from the lobby.</summary>
    /// <param name="name">One of <see cref="DisType"/>; others mean nothing.</param>
    internal void GameExceptionCallback(string name)
    {
        if (!Enum.GetNames<DisType>().Contains(name))
            return;

        // Comes first, so that closing the connection below can't call back into this battle.
        // ExitLevel isn't called on this way, so _ended stays false.
        UnRegisterPush();
        // A request that was under way would be repeated, and its waiting sign would lie over the message.
        Net.NetMessageList[(int)ENetType.Game].Clear();
        Net.GameSending = false;
        Net.Close(ENetType.Game);
        View.MatchLost(name == nameof(DisType.ReceivedError)
            ? NManagerLanguage.TextByKeyAndValue("error_code_unkown", NManagerNet.BrokenMessage)
            : NManagerLanguage.TextByKeyAndValue("online_error_neterror"));
    }
}
