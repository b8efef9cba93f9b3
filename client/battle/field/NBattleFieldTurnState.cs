/*
 * Walks a battle through its turns as a chain of states. SetState stores the state and in most
 * cases starts a flow, which sets the next state when it is done. AttackTalk announces and counts
 * a turn and Attack lets a hero act; DefenceTalk and Defence do the like for the other side, and
 * Continue has the attackers' summons act before the next hero's turn. Attack and Defence don't
 * choose what follows: they clear _calculating, and the reports of the units then end the turn.
 * ActiveAttackIndex and ActiveDefenceIndex keep each side's place between turns.
 */
using System.Collections;

namespace Client.Battle;

/// <summary>Whose turn it is: the walk of a battle through its turns.</summary>
public sealed partial class NBattleFieldTurnState : Component
{
    private bool _stateBeginTurn;

    public EBFTState BFTState { get; private set; }
    public int ActiveAttackIndex { get; set; }
    /// <summary>
    /// Starts before the first hero, because DefenceTalk moves it on by one before the side acts.
    /// </summary>
    public int ActiveDefenceIndex { get; set; } = -1;

    /// <summary>The attacking side opens each phase.</summary>
    public bool AttackSideFirst { get; private set; } = true;

    /// <summary>
    /// These shortcuts look the managers up on each use, so a flow that has waited works with the
    /// current ones and not with those it began with.
    /// </summary>
    private static NManagerBattleField Field => NGlobal.MBattleField;
    private static NBattleFieldState Mode => NGlobal.MBattleField.BattleFieldState;
    private static NManagerPhase Phase => NGlobal.MPhase;
    private static NActorGroup Group => NGlobal.MPhase.ActorGroup;
    private static NManagerUpdate Clock => NGlobal.ManagerUpdate;
    private static NParameterInfo Parameters => NGlobal.ParameterInfo;
    private static IBattleView View => NGlobal.BattleView;

    public void SetSideFirst(EActorSide eActorSide)
    {
        // Any other side is ignored and the earlier choice stays.
        if (eActorSide is EActorSide.EAS_Attack or EActorSide.EAS_Defence)
            AttackSideFirst = eActorSide == EActorSide.EAS_Attack;
    }

    /// <param name="result">How the level ends, for the states that end it.</param>
    /// <param name="actors">Who acts, for the defending side's turn.</param>
    public void SetState(EBFTState eBFTState, EBattleRes result = EBattleRes.EBR_Win, List<NActor>? actors = null)
    {
        // Changes even if QuitLevel or EndLevelMidWay only stores the request for later. A state
        // without a case below is recorded and starts nothing.
        BFTState = eBFTState;
        switch (eBFTState)
        {
            case EBFTState.EBFTS_BeginLevel: Clock.StartFlow(BeginLevel()); break;
            case EBFTState.EBFTS_BeginPhase: Clock.StartFlow(BeginPhase()); break;
            case EBFTState.EBFTS_AttackTalk: Clock.StartFlow(AttackTalk()); break;
            case EBFTState.EBFTS_Attack: Clock.StartFlow(Attack()); break;
            case EBFTState.EBFTS_DefenceTalk: Clock.StartFlow(DefenceTalk(actors ?? [])); break;
            case EBFTState.EBFTS_Defence: Clock.StartFlow(Defence(actors ?? [])); break;
            case EBFTState.EBFTS_Continue: Clock.StartFlow(Continue()); break;
            case EBFTState.EBFTS_EndPhase: Clock.StartFlow(EndPhase()); break;
            case EBFTState.EBFTS_EndLevel: Clock.StartFlow(EndLevelAfterView(result)); break;
            case EBFTState.EBFTS_QuitLevel: QuitLevel(result); break;
            case EBFTState.EBFTS_EndLevelNow: EndLevelByHealth(); break;
            case EBFTState.EBFTS_QuitLevelNow: EndLevel(result, bEndLevel: false); break;
            case EBFTState.EBFTS_EndLevelMidWay: EndLevelMidWay(); break;
            case EBFTState.EBFTS_NextPVPPhase: Clock.StartFlow(NextPVPPhase()); break;
        }
    }

    protected override void Awake() => NGlobal.BFTurnState = this;

    /// <summary>Asks the view something and waits for the answer, but only while nothing can change meanwhile.</summary>
    private static IEnumerator Ask(Action<Callback> question)
    {
        yield return Flow.Quiet;
        bool answered = false;
        question(() => answered = true);
        // The view may answer within the call itself, and then there is nothing to wait for. A
        // question whose callback is never run holds the flow here for good.
        if (!answered)
            yield return Flow.Until(() => answered);
    }

    private IEnumerator AttackTalk()
    {
        if (Mode.Kind.IsForGuild)
            yield return Ask(View.SyncGuildBossBlood);
        yield return NGlobal.Discrete.Calculate(EActorSide.EAS_Attack);
        yield return NGlobal.Discrete.Calculate(EActorSide.EAS_Defence);
        ShowBanner(attack: true);
        Phase.TurnCount++;
        // Gets the number of boss turns before this one, since the count goes up only afterwards:
        // at a count of 0 the mode is told 0, and the field then holds 1.
        Mode.UpdateTurnCount(Field.BossTurnCount);
        Field.UpdateTurn();
        if (Field.IsBossPhase)
            Field.BossTurnCount++;
        yield return Parameters.TurnAttackTime;
        MarkActive(attackTurn: true);
        Phase.AppearProp();
        SetState(EBFTState.EBFTS_Attack);
    }

    private IEnumerator Attack()
    {
        if (QuitIfDeferred())
            yield break;

        InviteAim(ActiveAttackIndex, attack: true);
        yield return Ask(View.UIGuideTurnMe);
        // From here on reports count again. This has to come before StartTurn, or a hero who ends
        // at once would report in vain and the turn would stay open.
        _calculating = false;
        Mode.TurnData?.Reset();
        // Brings the index into the list: -1 becomes 0, and 4 with three heroes becomes 1. The
        // list must not be empty, as the remainder would then divide by zero.
        var hero = Group.AttackList[Math.Max(0, ActiveAttackIndex) % Group.AttackList.Count];
        hero.StartTurn();
        // StartTurn can leave the hero asleep, and then there is nobody to prompt. The callback is
        // empty because the turn doesn't wait for this hint.
        if (hero.CurState != EActorState.EAS_Sleep)
            View.UIGuildPlayMe(static () => { });
        Mode.TurnStarted(hero);
    }

    private IEnumerator DefenceTalk(List<NActor> actors)
    {
        if (Mode.Kind.IsForGuild)
            yield return Ask(View.SyncGuildBossBlood);
        yield return NGlobal.Discrete.Calculate(EActorSide.EAS_Attack);
        yield return Parameters.TurnWait;
        ShowBanner(attack: false);
        if (Mode.IsRealTime)
            InviteAim(ActiveDefenceIndex, attack: false);
        yield return Parameters.TurnDefenceTime;
        if (Mode.IsPVE)
        {
            // The casters were chosen before this state and are only passed on; monsters have no
            // active index to advance.
            SetState(EBFTState.EBFTS_Defence, actors: actors);
            yield break;
        }

        yield return TurnSummon(EActorSide.EAS_Defence);
        // The summons may have decided the battle, so it is judged before the next defender is
        // chosen and marked.
        Adjudgment(() =>
        {
            AddActiveIndex(EActorSide.EAS_Defence);
            MarkActive(attackTurn: false);
            SetState(EBFTState.EBFTS_Defence);
        });
    }

    private IEnumerator Defence(List<NActor> actors)
    {
        if (QuitIfDeferred())
            yield break;

        yield return Ask(View.UIGuideTurnEnemy);
        // Cleared before the terrain and the units act, so that their reports are heard.
        _calculating = false;
        Mode.TerrainSkill();
        if (Mode.IsPVE)
        {
            // Both places in this class that send a PVE battle here make sure that the list isn't
            // empty: with no caster nobody would report, and the turn would not end by itself.
            StartMonsters(actors);
        }
        else if (ActiveDefenceIndex >= 0 && ActiveDefenceIndex < Group.DefenceList.Count)
        {
            var hero = Group.DefenceList[ActiveDefenceIndex];
            Mode.TurnData?.Reset();
            hero.StartTurn();
            Mode.TurnStarted(hero);
        }
        else if (!_alreadyEnd)
        {
            Log.Error("m_iActiveDefenceIndex is out of range");
        }
    }

    /// <summary>The monsters act one after another, and those that move away first take their time.</summary>
    private void StartMonsters(List<NActor> actors)
    {
        var time = FP.Zero;
        foreach (var actor in actors)
        {
            if (actor is NActorMonster monster && monster.CanMovePos())
            {
                Clock.StartFlow(monster.MovePos(time));
                // The move delays this monster's cast and all later ones. With a MovePosTime of 1
                // and an interval of 0.5, a first monster that moves casts at 2, and a second that
                // stays casts at 2.5.
                time += Parameters.MovePosTime * 2;
            }

            if (actor is NActorPawn or NActorBoss)
                actor.Looks.Speak(ESpeakType.Espeak_MonsterSkill);
            Cast(actor, time);
            time += Parameters.DefenceFSkillIntervalTime;
        }
    }

    private IEnumerator Continue()
    {
        if (Phase.CurPhaseType == EPhaseType.EPT_BossFinal)
            yield return Parameters.WaitBossDeadTime;
        // Asked here and again after the summons have acted, as they may fell the last defender.
        // _clearDefence keeps a clearing that is under way from being started twice.
        if (Group.DefenceDeadAll && !_clearDefence)
        {
            ClearDefence();
            yield break;
        }

        yield return Parameters.TurnWait;
        ShowBanner(attack: true);
        // CalculateTurn ignores reports in EBFTS_Continue, so it is the time computed by
        // TurnSummon that the flow waits for, not the summons' own reports.
        yield return TurnSummon(EActorSide.EAS_Attack);
        Adjudgment(() =>
        {
            if (Group.DefenceDeadAll && !_clearDefence)
            {
                ClearDefence();
                return;
            }

            AddActiveIndex(EActorSide.EAS_Attack);
            SetState(EBFTState.EBFTS_AttackTalk);
        });
    }

    private static void InviteAim(int index, bool attack)
    {
        if (Mode.IsOwnTurn(index, attack) && Mode.BattleFieldStateConfig.InvitesAim)
            View.InviteAim();
    }

    private void ShowBanner(bool attack)
    {
        // Where players meet, each of them is told of an own turn and of the other's.
        bool own = Mode.IsRealTime ? attack == (Mode.ThisActorSide == EActorSide.EAS_Attack) : attack;
        // The start of a phase goes before all else. In a shared battle that isn't in real time,
        // the attack gets no banner of its own. In real time a player on the defending side sees
        // ESS_TurnAttack when attack is false, because that turn is his own.
        View.ChangeStageState(_stateBeginTurn ? EStageState.ESS_StageStart
            : attack && Mode.IsShared && !Mode.IsRealTime ? EStageState.ESS_None
            : own ? EStageState.ESS_TurnAttack : EStageState.ESS_TurnDefence);
        // Used up by the first banner, so the later turns of the phase show whose turn it is.
        _stateBeginTurn = false;
    }

    private void MarkActive(bool attackTurn) =>
        View.BeginTurn(attackTurn ? ActiveAttackIndex : ActiveDefenceIndex, own: attackTurn == (Mode.ThisActorSide == EActorSide.EAS_Attack));
}
