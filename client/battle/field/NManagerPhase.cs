using System.Collections;

namespace Client.Battle;

/// <summary>The phase being fought: who stands on the field, whose turn it is, and the way from a drag to a launch.</summary>
public sealed partial class NManagerPhase : Component
{
    /// <summary>Makes the way to another unit a drag that is long enough for a launch.</summary>
    private const int LongDrag = 10_000;

    private NActionInfo[] _globalHPActions = [];

    public NActorGroup ActorGroup { get; private set; } = new();
    public NActor? ActiveActor { get; private set; }
    public int ActiveIndex { get; set; }

    /// <summary>The bosses of this phase, fallen ones included.</summary>
    public List<NActorBoss> ActiveBoss { get; private set; } = [];
    public NSysPhaseInfo PhaseInfo { get; private set; } = null!;
    public EPhaseType CurPhaseType => PhaseInfo.PhaseType;
    public int TurnCount { get; set; }

    /// <summary>The last boss has fallen, and with it everybody on its side.</summary>
    public bool BossesFallen => CurPhaseType == EPhaseType.EPT_BossFinal && ActiveBoss.Count > 0 && ActiveBoss.TrueForAll(static boss => boss.IsDead);

    /// <summary>How many defending and neutral units have arrived.</summary>
    public int DefenceAppearCount { get; set; }

    private static NBattleFieldState Mode => NGlobal.MBattleField.BattleFieldState;
    private static IBattleView View => NGlobal.BattleView;
    private NActorHero? MayAim => ActiveActor is NActorHero { CurState: EActorState.EAS_Idle or EActorState.EAS_Aim } hero ? hero : null;

    public void Init(NSysPhaseInfo pPhaseInfo)
    {
        PhaseInfo = pPhaseInfo;
        TurnCount = 0;
        DefenceAppearCount = 0;
        _globalHPActions = NFSkillInfo.String2ActionInfos(NGlobal.FSkillInfoList[NGlobal.ParameterInfo.GlobalHPSkillID]?.ActionInfo) ?? [];
        ActiveBoss = [];
    }

    /// <summary>The breather between two phases.</summary>
    public void ChangeGlobalHP(NActor pActor)
    {
        View.PassPhaseShow();
        NGlobal.MAction.OnActions(_globalHPActions, pActor);
    }

    /// <summary>Gives the walls what the phase makes of them. Monsters light some as they appear, so they must stand before.</summary>
    public void SetUpWalls()
    {
        var walls = NGlobal.BFBake.ActorScenes;
        for (int i = 0; i < walls.Count; i++)
        {
            if (i >= PhaseInfo.SceneIDs?.Length)
            {
                Log.Error("Scene Length is out of range!");
                break;
            }

            if (PhaseInfo.SceneIDs is null || NGlobal.MonsterInfoList[PhaseInfo.SceneIDs[i]] is not { } row)
            {
                Log.Error($"Phase {PhaseInfo.ID} has no row for its wall {i}.");
                continue;
            }

            walls[i].Init(i, row);
            walls[i].SetState2(EActorState.EAS_Born);
            walls[i].Refresh();
        }

        Mode.AddSceneTalents();
    }

    /// <summary>Begins the phase once everybody stands.</summary>
    public IEnumerator Begin()
    {
        yield return Flow.Until(() => DefenceAppearCount >= Expected(ActorGroup.DefenceList) + Expected(ActorGroup.NeutralList));
        DefenceAppearCount = 0;
        ActiveActor = ActorGroup.AttackList.ElementAtOrDefault(ActiveIndex);
        Mode.BeforePrepareAll();
        Mode.SyncDataNow();
        yield return Flow.Until(static () => Mode.SyncDataAll);
        yield return Flow.Until(() => ActorGroup.ActorList.TrueForAll(static a => a.IsReady()));
        foreach (var actor in ActorGroup.ActorList)
            actor.ResetTurn();
        NGlobal.BFTurnState.SetState(EBFTState.EBFTS_BeginPhase);
    }

    public void SetActiveIndex(int iIndex, EActorSide eActorSide)
    {
        ActiveIndex = iIndex;
        if (eActorSide is EActorSide.EAS_Attack or EActorSide.EAS_Defence)
            ActiveActor = ActorGroup.ListOf(eActorSide).ElementAtOrDefault(iIndex);
    }

    public void Press(TSVector2 vPos) => View.StartControl(vPos);

    public void Aim(TSVector2 vDir, TSVector2 vPos)
    {
        var direction = ProcessDir(vDir);
        Dir(direction);
        View.UpdateControl(vPos);
        Mode.Aim(direction);
    }

    /// <summary>The player lets go; true when the hero was launched.</summary>
    public bool Attack(TSVector2 vDir)
    {
        var direction = Mode.AsTold(ProcessDir(vDir));
        bool launched = Run(direction, bImmediate: false);
        View.StopControl();
        Mode.Attack(direction, launched);
        return launched;
    }

    /// <summary>The defending player sees the field turned by half a turn.</summary>
    public static TSVector2 ProcessDir(TSVector2 vDir) => Mode.ThisActorSide == EActorSide.EAS_Defence ? -vDir : vDir;

    /// <summary>Lets the active hero aim.</summary>
    public void Dir(TSVector2 vDir)
    {
        if (MayAim is not { } hero)
            return;

        vDir = Taunted(hero, vDir);
        hero.ShowDir(vDir);
    }

    /// <summary>Launches the active hero, or lets go of an aim that is too short.</summary>
    public bool Run(TSVector2 vDir, bool bImmediate)
    {
        if (MayAim is not { } hero)
            return false;

        if (!bImmediate && vDir.LengthSquared <= NGlobal.ParameterInfo.MinScreenDistance)
        {
            hero.SetState(EActorState.EAS_Idle);
            NGlobal.BFTurnState.QuitIfDeferred();
            return false;
        }

        hero.PrepareAttack(Taunted(hero, vDir));
        return true;
    }

    /// <summary>The button of a hero's active skill: arms it, or disarms it again. A launched hero goes on as it was launched.</summary>
    public bool PrepareActorASkill(int index)
    {
        if (MayAim is not { } hero || hero.Silence || hero.Stun
            || hero.ActorSide is not (EActorSide.EAS_Attack or EActorSide.EAS_Defence)
            || ActorGroup.ListOf(hero.ActorSide).ElementAtOrDefault(index) != hero)
        {
            return false;
        }

        hero.ClickASkill = !hero.ClickASkill;
        return hero.PrepareASkill();
    }

    /// <summary>Takes pick-ups and rings off at the end of a phase.</summary>
    public void Unload()
    {
        foreach (var wall in NGlobal.BFBake.ActorScenes)
            wall.Active = false;
        foreach (var prop in ActorGroup.PropList)
        {
            prop.Dead();
            ActorGroup.Remove(prop);
        }

        var bag = NIntent.With(("NewAction", false));
        foreach (var ring in ActorGroup.RingList)
        {
            ring.SetState(EActorState.EAS_Dead, bag);
            ring.Dead();
            ActorGroup.Remove(ring);
        }
    }

    public void UnloadAll()
    {
        foreach (var actor in ActorGroup.ActorList)
        {
            if (actor.Type is not (EActorType.EAT_Scene or EActorType.EAT_Ring))
                TakeOff(actor);
        }

        TakeOff(ActorGroup.ShenShou);
        TakeOff(ActorGroup.EnemyShenShou);
        ActorGroup = new();
        ActiveActor = null;
    }

    protected override void Awake() => NGlobal.MPhase = this;

    /// <summary>What shines around a unit isn't part of it, and would stay for the next teams.</summary>
    private static void TakeOff(NActor? actor)
    {
        if (!actor.Alive())
            return;

        actor.BuffQueue.Clear(bNewAction: false);
        actor.Looks.Remove();
        actor.Node.Destroy();
    }

    /// <summary>Some units draw every launch towards themselves.</summary>
    private static TSVector2 Taunted(NActorHero hero, TSVector2 vDir) =>
        hero is { Taunt2: true, TauntActor2: { } who } ? (who.FieldPlace - hero.FieldPlace) * LongDrag : vDir;

    /// <summary>Units that are still on their way; one that has died before it arrived isn't waited for.</summary>
    private static int Expected(List<NActor> side) =>
        side.Count(static a => a is NActorMonster or NActorVillain || a.Type == EActorType.EAT_Empty);
}
