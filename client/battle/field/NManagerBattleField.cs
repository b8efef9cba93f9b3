using System.Collections;

namespace Client.Battle;

/// <summary>Drives one level: it walks through the phases and hands the ends of the level on.</summary>
public sealed partial class NManagerBattleField : Component
{
    private int[] _turnCounts = [];
    private NSysPhaseInfo[] _phases = [];
    private bool _unloaded;

    public LevelSceneData LevelSceneData { get; private set; } = null!;
    public NBattleFieldState BattleFieldState { get; private set; } = null!;

    /// <summary>Whom the battle tells its result.</summary>
    public BattleReports Reports { get; init; } = new();

    public NSysPhaseInfo SysPhaseInfo => _phases[Math.Min(ActivePhaseIndex, _phases.Length - 1)];
    public int ActivePhaseIndex { get; private set; }
    public int PhaseCount => _phases.Length;

    /// <summary>Launches that a boss phase has taken.</summary>
    public int BossTurnCount { get; set; }

    /// <summary>Launches of all phases that have ended.</summary>
    public int SumTurnCount => _turnCounts.Sum();

    /// <summary>Launches within which the boss should fall, and which of them comes next.</summary>
    public int RoundLimit { get; set; }
    public int CurrentRound { get; set; } = 1;

    /// <summary>Bits of <see cref="EControlState"/>. The player may aim while none is set.</summary>
    public int ControlState { get; set; } = EControlState.ECS_GAME;

    /// <summary>The computer plays for the player.</summary>
    public bool AutoBattle
    {
        get => IsControlState(EControlState.ECS_GAMEAUTO);
        set
        {
            SetAutoBattle(value);
            // A hero who doesn't wait for the player is on its way already.
            if (value && !IsControlState(EControlState.ECS_GAME)
                && NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle or EActorState.EAS_Aim } hero)
                BattleFieldState.AutoBattle(hero);
        }
    }

    public bool IsBossPhase => SysPhaseInfo.PhaseType is EPhaseType.EPT_BossWarmUp or EPhaseType.EPT_BossFinal;

    private static IBattleView View => NGlobal.BattleView;
    private static NManagerUpdate Clock => NGlobal.ManagerUpdate;
    private static NParameterInfo Parameters => NGlobal.ParameterInfo;

    public void SetControlState(int state) => ControlState |= state;

    public void ClearControlState(int state) => ControlState &= ~state;

    public bool IsControlState(int state) => (ControlState & state) != 0;

    public void SetAutoBattle(bool isauto)
    {
        if (isauto)
            SetControlState(EControlState.ECS_GAMEAUTO);
        else
            ClearControlState(EControlState.ECS_GAMEAUTO);
    }

    /// <summary>Sets the battle up from its start record and begins it as soon as everything to see is there.</summary>
    public void Begin(LevelSceneData record)
    {
        LevelSceneData = record;
        NGlobal.MGame.SelectLevelID = record.levelid;
        BattleFieldState = NBattleFieldState.Create(record.gameType, Node);
        BattleFieldState.Enter(record);
        BattleFieldState.InitPhase();
        _phases = BattleFieldState.SysPhaseInfos;
        if (_phases.Length == 0)
            throw new InvalidDataException($"The level {record.levelid} has no phases.");

        _turnCounts = new int[_phases.Length];
        BattleFieldState.InitBattleField();
        View.TurnShowPhaseLabel(0, PhaseCount);
        NGlobal.MData.Init();
        NGlobal.MPhase.Init(SysPhaseInfo);
        PreBake();
        NGlobal.BFBake.Init();
        BattleFieldState.FinishBake();
        Clock.StartFlow(BeginLevel());
    }

    /// <summary>Shows the attackers' arrival and then begins the first phase.</summary>
    public IEnumerator BeginLevel()
    {
        yield return Flow.Until(static () => View.Ready);
        yield return BattleFieldState.BeginLevelAnim();
        BattleFieldState.RequestPrepare();
        yield return Flow.Until(() => BattleFieldState.PrepareAll);
        NGlobal.BFTurnState.SetState(EBFTState.EBFTS_BeginLevel);
    }

    public void PreparePhase() => Clock.StartFlow(PreparingPhase());

    /// <summary>Goes on to the next phase, or ends the level after the last one.</summary>
    public void NextPhase() => Clock.StartFlow(GoingOn());

    public void EndLevel(EBattleRes eBR)
    {
        if (BattleFieldState.StateEndLevel())
            NGlobal.BFTurnState.SetState(EBFTState.EBFTS_EndLevel, eBR);
    }

    /// <summary>Leaves the level as soon as nobody moves, before that launch is judged.</summary>
    public void QuitLevel(EBattleRes eBR)
    {
        if (BattleFieldState.StateQuitLevel())
            NGlobal.BFTurnState.SetState(EBFTState.EBFTS_QuitLevel, eBR);
    }

    /// <summary>Leaves it even while somebody moves.</summary>
    public void QuitLevelNow(EBattleRes eBR)
    {
        if (BattleFieldState.StateQuitLevel())
            NGlobal.BFTurnState.SetState(EBFTState.EBFTS_QuitLevelNow, eBR);
    }

    /// <summary>Ends the level undecided: whoever has more health left has won.</summary>
    public void EndLevelNow()
    {
        if (BattleFieldState.StateEndLevel())
            NGlobal.BFTurnState.SetState(EBFTState.EBFTS_EndLevelNow);
    }

    /// <summary>The same as soon as nobody moves.</summary>
    public void EndLevelMidWay()
    {
        if (BattleFieldState.StateEndLevel())
            NGlobal.BFTurnState.SetState(EBFTState.EBFTS_EndLevelMidWay);
    }

    /// <summary>Shows the launches left in a boss phase.</summary>
    public void UpdateTurn()
    {
        if (!IsBossPhase || BattleFieldState.Kind.IsLesson)
            return;

        CurrentRound = BossTurnCount + 1;
        View.UpdateTurn(BossTurnCount);
    }

    /// <summary>The type of the phase after this one.</summary>
    public EPhaseType NextPhaseMode() =>
        ActivePhaseIndex + 1 < PhaseCount ? _phases[ActivePhaseIndex + 1].PhaseType : EPhaseType.EPT_None;

    /// <summary>How hard the ground of this level hits.</summary>
    public FP GetTarrainAttack() =>
        NGlobal.MapInfoList[LevelSceneData.levelid] is { } map ? map.Tarrain_Attack * map.Tarrain_Damage_Proportion : FP.Zero;

    /// <summary>To be called before units are created, so that nothing they show has to be loaded later.</summary>
    public void PreBake() => View.PreBake(SysPhaseInfo, _phases.ElementAtOrDefault(ActivePhaseIndex + 1));

    /// <summary>Takes everybody off the field, once.</summary>
    public void UnloadLevel()
    {
        if (_unloaded)
            return;

        _unloaded = true;
        NGlobal.MPhase.UnloadAll();
    }

    protected override void Awake() => NGlobal.MBattleField = this;

    protected override void OnDestroy()
    {
        Time.Scale = 1;
        BattleWorld.Close();
    }

    private IEnumerator PreparingPhase()
    {
        View.PhaseBegins(last: ActivePhaseIndex + 1 == PhaseCount);
        var before = ActivePhaseIndex > 0 ? _phases[ActivePhaseIndex - 1].PhaseType : EPhaseType.EPT_None;
        foreach (var actor in NGlobal.MPhase.ActorGroup.AttackList)
        {
            if (actor is not NActorHero { Type: EActorType.EAT_Hero } hero)
                continue;

            if (ActivePhaseIndex > 0)
            {
                NGlobal.MPhase.ChangeGlobalHP(hero);
                hero.ChangeAnger(AngerType.PerPhase);
            }

            hero.Looks.StopRunning();
        }

        bool warmUp = SysPhaseInfo.PhaseType == EPhaseType.EPT_BossWarmUp && before != EPhaseType.EPT_BossWarmUp;
        yield return warmUp ? Parameters.TurnBossWait : Parameters.TurnWait;
        NGlobal.MPhase.SetUpWalls();
        var delay = BattleFieldState.BeginPhase();
        if (delay > NConstValue.MinE)
            yield return delay;
        yield return NGlobal.MPhase.Begin();
    }

    private IEnumerator GoingOn()
    {
        if (ActivePhaseIndex >= PhaseCount)
        {
            Log.Error("NGlobal.MPhase.TurnCount >= m_pTurnCounts.Length");
            yield break;
        }

        _turnCounts[ActivePhaseIndex] = NGlobal.MPhase.TurnCount;
        ActivePhaseIndex++;
        View.TurnShowPhaseLabel(ActivePhaseIndex, PhaseCount);
        if (ActivePhaseIndex >= PhaseCount)
        {
            yield return BattleFieldState.Finale();
            EndLevel(EBattleRes.EBR_Win);
            AfterPhaseAnim(new(0, -1), EAnimState.EAS_Win);
            yield break;
        }

        NGlobal.MPhase.Init(SysPhaseInfo);
        PreBake();
        NGlobal.BFBake.NextPhase();
        yield return Flow.Quiet;
        yield return Flow.Until(static () => View.Ready);

        // The field goes on with everybody on it; the move ends exactly where the next phase lies.
        AfterPhaseAnim(new(0, 1), EAnimState.EAS_Run);
        View.FieldAdvances(Parameters.StepDistance, Parameters.PhaseEnterTime);
        yield return Parameters.PhaseEnterTime;
        PreparePhase();
    }

    private static void AfterPhaseAnim(TSVector2 vDir, EAnimState eAnimState)
    {
        foreach (var actor in NGlobal.MPhase.ActorGroup.AttackList)
        {
            if (actor.Type != EActorType.EAT_Hero)
                continue;

            actor.ChangeDir(vDir);
            actor.Looks.RandomAnim(eAnimState);
        }
    }
}
