using System.Collections;

namespace Client.Battle;

/// <summary>
/// A fair match. A launch goes to the server first, which numbers it and hands it to both ends; both carry out the same
/// launches from the same start and tell after each of them how the battle stands.
/// </summary>
public sealed partial class NFairPVPState : NBattleFieldState
{
    private const float CatchUpSpeed = 8;
    private const float HeartBeatSeconds = 2.5f;
    private const float LongestGoodbye = 5;

    /// <summary>Before it tells of an end, the server may wait so long for a rival who is gone.</summary>
    private const float LongestVerdict = 150;

    private readonly LaunchCountdown _countdown = new();
    private bool _ready;
    private bool _ended;
    private float _sinceHeartBeat;

    public override FP HealRatio => Parameters.PVPHealRatio;

    /// <summary>The first phase waits for both players; later on the server lets both go on turn by turn.</summary>
    public override bool SyncDataAll => _ready;

    private static NManagerGame Game => NGlobal.MGame;
    private static NDataFairPVPPackage Match => NGlobal.MGame.FairPVPPackage;

    public override void InitPhase() => SysPhaseInfos = PhasesOf(Level());

    /// <summary>The rival may have left while this end was loading.</summary>
    public override void RequestPrepare()
    {
        MarkRivals(EMulitiPlayerState.E_Waiting);
        NRequest.CheckPlayerFairBattleExistInGame(() =>
        {
            View.ChangeStageState(EStageState.ESS_Win);
            ExitLevel(null);
        });
    }

    public override void SyncDataNow()
    {
        base.SyncDataNow();
        if (_ready)
            return;

        if (Match.BattleMesQueue.Count == 0)
        {
            NRequest.FairBattleLevelReady();
            return;
        }

        while (Match.BattleMesQueue.TryDequeue(out var launch))
            AddOneFrame(launch.PlayNum, launch);

        // Nobody has heard the launches that were made while this battle was loading.
        NRequest.PlayerRequireBattleMesAgain(FrameData!.PlayFrameIndex + FrameData.FrameCatchCount, Match.RoomId);
        Begin();
    }

    public override void BeginTurn(NActor pActor)
    {
        Field.SetControlState(EControlState.ECS_GAME);
        base.BeginTurn(pActor);
    }

    /// <summary>Lets the player aim, once the server waits for the launch. Nobody plays for a player here.</summary>
    public override TSVector2 AutoBattle(NActor pActor)
    {
        if (TurnData is { CompleteReady: true } && pActor.ActorSide == ThisActorSide)
            Field.ClearControlState(EControlState.ECS_GAME);
        return TSVector2.zero;
    }

    public override void TurnStarted(NActor hero)
    {
        if (_ended || hero.CurState != EActorState.EAS_Idle)
            return;

        Time.Scale = FrameData?.FrameCatchCount > 0 ? CatchUpSpeed : 1;
        NRequest.FairBattleLevelFattingFinished(ExactState.Write);
    }

    public override void SendTurn()
    {
        TurnData!.PlaySkill = Phase.ActiveActor is NActorHero { CanASkill: true };
        NRequest.PlayerBattleMes();
    }

    public override EBattleRes OwnResult(EBattleRes eBR, bool bEndLevel)
    {
        if (!bEndLevel || ThisActorSide == EActorSide.EAS_Attack)
            return eBR;
        return eBR == EBattleRes.EBR_Win ? EBattleRes.EBR_Lose : EBattleRes.EBR_Win;
    }

    /// <summary>Whoever leaves stops the clock. When a battle ends it runs on, since the server decides who has won.</summary>
    public override bool StateQuitLevel()
    {
        EndCheckTimer();
        return base.StateQuitLevel();
    }

    public override void ExitLevel(LevelEndData? pLevelEndData)
    {
        if (_ended)
            return;

        _ended = true;
        EndCheckTimer();
        Field.SetControlState(EControlState.ECS_GAMEEND);
        (LockStep, TurnData, FrameData) = (null, null, null);
        UnRegisterPush();
        Game.FairPVPMoveLock = false;
        // When the rival has left, only the server tells of the end, and the match counts all the same.
        Game.CountFairMatch();
        base.ExitLevel(pLevelEndData);
    }

    protected override void Enter()
    {
        NGlobal.CustomRandom.Seed = Match.Seed;
        Game.FairPVPMoveLock = false;
        Game.isFPVPRewardNumMinus = Match.SendFireBattleHeartBeat = false;
        FrameData = new(static next => NRequest.PlayerRequireBattleMesAgain(next, Match.RoomId));
        LockStep = new(this);
        TurnData = new();
        ThisActorSide = Match.FairPVPFirst ? EActorSide.EAS_Attack : EActorSide.EAS_Defence;
        RegisterPush();
    }

    /// <summary>Whoever has to sign in anew leaves it without an end, maybe in the rival's turn, and shall aim in other battles.</summary>
    protected override void OnDestroy()
    {
        UnRegisterPush();
        Game.FairPVPMoveLock = false;
    }

    protected override void Update()
    {
        if (!NManagerNet.Instance.IsConnect(ENetType.Game))
            return;

        LockStep?.UpdateLogic(Time.Delta);
        _countdown.Show();
        _sinceHeartBeat += Time.UnscaledDelta;
        if (_ended || _sinceHeartBeat < HeartBeatSeconds || Match.SendFireBattleHeartBeat)
            return;

        _sinceHeartBeat = 0;
        Match.SendFireBattleHeartBeat = true;
        NRequest.FairBattleHeartBeat();
    }

    /// <summary>The server decides who has won when the time is over, for both ends at once. It waits only for a launch that is under way.</summary>
    protected override void TimeUp() => View.ShowTip("fair_time_up");

    protected override void RequestEndLevel(EBattleRes eBR) =>
        NRequest.FairBattleLevelEnd(eBR == EBattleRes.EBR_Win, "", isGiveUp: false, () => StartRoutine(LeaveAnyway(LongestVerdict)));

    protected override void RequestQuitLevel(EBattleRes eBR) =>
        NRequest.FairBattleLevelEnd(eBR == EBattleRes.EBR_Win, "", isGiveUp: true, () => StartRoutine(LeaveAnyway(LongestGoodbye)));

    /// <summary>The match goes on while this program stands still.</summary>
    protected override void OnApplicationPause(bool paused)
    {
        if (!paused && _ready && !_ended)
            SetTimeLimit();
    }

    private void Begin()
    {
        _ready = true;
        TurnData!.Reset();
        MarkRivals(EMulitiPlayerState.E_Idle);
        SetTimeLimit();
        BeginCheckTimer();
    }

    /// <summary>What is left of the match from now on.</summary>
    private void SetTimeLimit()
    {
        TimeLimit = FP.FromFloat(NGlobal.SysConfig.GetFloatValue("FPVP_Time")) - (Game.ServerTime() - Match.FPVP_Time);
        ElapsedTime = FP.Zero;
    }

    /// <summary>The server's word of the end leads out, but nobody stays for good where it doesn't come.</summary>
    private IEnumerator LeaveAnyway(float seconds)
    {
        yield return seconds;
        ExitLevel(null);
    }

    /// <summary>The other end may still be loading.</summary>
    private void MarkRivals(EMulitiPlayerState state)
    {
        foreach (var actor in Phase.ActorGroup.ActorList)
        {
            if (actor is NActorHero hero && hero.ActorSide != ThisActorSide)
                hero.RefreshUIState(state);
        }
    }

    /// <summary>The server waits for the next launch; the hero may still be on its way to its turn.</summary>
    internal void BeginFinalCountdown() => StartRoutine(AwaitLaunch());

    private IEnumerator AwaitLaunch()
    {
        while (Phase.ActiveActor is not { CurState: EActorState.EAS_Idle })
            yield return 1f;
        if (_ended)
            yield break;

        _countdown.Begin(Phase.ActiveActor);
        TurnData?.CompleteReady = true;
        Game.FairPVPMoveLock = false;
        AutoBattle(Phase.ActiveActor);
    }
}
