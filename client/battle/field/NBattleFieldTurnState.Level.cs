/*
 * Runs the beginnings and ends of levels and phases, mostly as flows that SetState starts.
 * BeginPhase plays the opening skills and chooses the first turn; ClearingDefence empties the
 * field of a beaten phase, and EndPhase has Field bring the next. All ways to end a level meet in
 * EndLevel, which _alreadyEnd keeps from doing its work twice. A quit or an end that comes in the
 * middle of an action is kept in _quitLater or _endLevelLater until the turn's code checks for it.
 */
using System.Collections;

namespace Client.Battle;

/// <summary>How levels and phases begin and end.</summary>
public sealed partial class NBattleFieldTurnState
{
    /// <summary>
    /// How many places of each side BeginPhase goes through; a fifth unit in a list would get no
    /// opening skills.
    /// </summary>
    private const int Stances = 4;

    private static readonly FP DisappearTime = 2;
    private static readonly FP EmptyFieldTime = 1;

    private bool _clearDefence;
    private bool _alreadyEnd;
    private bool _endLevelLater;
    /// <summary>
    /// Null as long as no quit is waiting; otherwise the result that QuitIfDeferred passes on.
    /// </summary>
    private EBattleRes? _quitLater;

    /// <summary>What the mode does when a phase begins.</summary>
    public Callback? StateBeginPhase { get; set; }

    private IEnumerator BeginLevel()
    {
        foreach (var actor in Group.ActorList)
        {
            if (actor.Type == EActorType.EAT_Hero && actor.ActorSide is EActorSide.EAS_Attack or EActorSide.EAS_Defence)
                NGlobal.MData.Of(actor, actor.ActorSide);
        }

        if (Group.ShenShou is { } own)
            NGlobal.MData.Of(own, EActorSide.EAS_Attack);
        if (Group.EnemyShenShou is { } other)
            NGlobal.MData.Of(other, EActorSide.EAS_Defence);

        yield return Ask(View.UIGuideGameStart);
        if (QuitIfDeferred())
            yield break;

        if (NGlobal.MGame.IsOpenAddtionPanel())
            Field.PreparePhase();
        else
            Field.ShowInspire();
    }

    private IEnumerator BeginPhase()
    {
        yield return NGlobal.Discrete.Calculate(EActorSide.EAS_Attack);
        if (QuitIfDeferred())
            yield break;

        StateBeginPhase?.Invoke();
        for (int i = 0; i < Stances; i++)
        {
            // The sides alternate by place: attack 0, defence 0, attack 1 and so on. A place
            // beyond the end of a list gives null, which PhaseBeginSkills passes over.
            yield return PhaseBeginSkills(Group.AttackList.ElementAtOrDefault(i));
            yield return PhaseBeginSkills(Group.DefenceList.ElementAtOrDefault(i));
        }

        // A side that nobody fights for has lost before its first turn.
        if (!Mode.IsAfterAdjudgment())
            yield break;

        yield return Ask(View.UIPhaseStart);
        // Makes the next ShowBanner announce the start of the stage in place of a side's turn.
        _stateBeginTurn = true;
        if (AttackSideFirst || Mode.IsRealTime)
        {
            SetState(EBFTState.EBFTS_AttackTalk);
        }
        else if (Mode.IsPVE)
        {
            var casters = SkillActorList(Group.DefenceList);
            // The monsters go first, and Continue then moves the index on by one before the
            // attackers' turn: from -1 that gives hero 0, where 0 would skip him. Without casters
            // the attack opens directly and the index stays as it is.
            if (casters.Count > 0)
                ActiveAttackIndex = -1;
            SetState(casters.Count > 0 ? EBFTState.EBFTS_DefenceTalk : EBFTState.EBFTS_AttackTalk, actors: casters);
        }
        else
        {
            // Both sides are moved on before they first act, the defence in DefenceTalk and the
            // attack in Continue, so both begin at 0.
            ActiveAttackIndex = ActiveDefenceIndex = -1;
            SetState(EBFTState.EBFTS_DefenceTalk);
        }
    }

    private static IEnumerator PhaseBeginSkills(NActor? actor)
    {
        if (actor is not NActorHero { ActivePSkill: true } hero || hero.SADict[NActorHero.PBSkillIndex] is not { } slot)
            yield break;

        foreach (var skill in slot.FSkills)
        {
            if (skill is null)
                continue;

            skill.Action(TSVector.zero, skill.DelayTime, null, weak: false);
            // Waits for the whole skill, so that a hero's opening skills play one after another.
            yield return skill.DelayTime + skill.Duration;
        }
    }

    private void ClearDefence()
    {
        // Set before the flow starts: Continue checks it and would otherwise begin a second
        // clearing.
        _clearDefence = true;
        Clock.StartFlow(ClearingDefence());
    }

    /// <summary>Nobody is left to fight: the rest of the other side goes, and the phase ends.</summary>
    private IEnumerator ClearingDefence()
    {
        View.CollectTreasures();
        // Goes through a copy of both lists, so a change to them during SetState can't break the
        // loop.
        foreach (var actor in (List<NActor>)[.. Group.AttackSummonList, .. Group.DefenceList])
        {
            if (actor.CurState != EActorState.EAS_Dead)
                actor.SetState(EActorState.EAS_Dead);
        }

        DeadActor();
        // The warning is for the step from an ordinary phase to a boss phase, not for that from
        // one boss phase to the next.
        if (Field.NextPhaseMode() is EPhaseType.EPT_BossWarmUp or EPhaseType.EPT_BossFinal && !Field.IsBossPhase)
        {
            View.PlaySound(Parameters.WarningAudio);
            View.ChangeStageState(EStageState.ESS_BossWarning);
        }

        yield return Flow.Quiet;
        if (Phase.CurPhaseType == EPhaseType.EPT_BossWarmUp)
        {
            yield return Parameters.PhaseBossWarmUpUITime;
            View.ChangeStageState(EStageState.ESS_BossLeave);
            yield return Parameters.PhaseBossWarmUpUITime;
        }

        Phase.Unload();
        // Continue skips its own advance when it clears the field, so the index is moved here and
        // the next hero opens the next phase.
        AddActiveIndex(EActorSide.EAS_Attack);
        SetState(EBFTState.EBFTS_EndPhase);
    }

    private IEnumerator EndPhase()
    {
        yield return Ask(View.UIPhaseEnd);
        Field.NextPhase();
        foreach (var summon in Group.AttackSummonList)
        {
            summon.Dead();
            Group.Remove(summon);
        }

        // Lets Continue start a clearing again once the next defence has fallen.
        _clearDefence = false;
    }

    /// <summary>Clears the field and lets the next pair of teams in, for battles between several teams of two players.</summary>
    private IEnumerator NextPVPPhase()
    {
        // Requests left over from the last pair would otherwise end the battle of the new one at
        // its first check.
        _endLevelLater = false;
        _quitLater = null;
        Mode.EndCheckTimer();
        yield return Flow.Quiet;
        foreach (var actor in Group.ActorList)
        {
            if (actor.Type == EActorType.EAT_Hero)
                View.Disappears(actor);
        }

        yield return DisappearTime;
        Phase.Unload();
        Phase.UnloadAll();
        yield return EmptyFieldTime;
        Field.PreBake();
        NGlobal.BFBake.Init();
        yield return Flow.Until(static () => View.Ready);
        // The attack opens with hero 0; the defence stands before its first, since DefenceTalk
        // adds one before anybody acts.
        ActiveAttackIndex = Phase.ActiveIndex = 0;
        ActiveDefenceIndex = -1;
        yield return Field.BeginLevel();
    }

    private IEnumerator EndLevelAfterView(EBattleRes result)
    {
        View.StopControl();
        View.GameResult = result == EBattleRes.EBR_Win;
        yield return Ask(View.UIGuideGameEnd);
        EndLevel(result, bEndLevel: true);
    }

    /// <summary>
    /// Quits at once or keeps the result for QuitIfDeferred. With no active unit it is kept too,
    /// unless Mode.AwaitsEnd holds, because the patterns don't match null.
    /// </summary>
    private void QuitLevel(EBattleRes result)
    {
        View.StopControl();
        View.GameResult = false;
        // A launch comes first, unless the battle is decided or the launch is that of a player elsewhere, who may be gone.
        if (Mode.AwaitsEnd || Phase.ActiveActor is { CurState: EActorState.EAS_Idle } || IsAimedElsewhere())
            EndLevel(result, bEndLevel: false);
        else
            _quitLater = result;
    }

    private static bool IsAimedElsewhere() => Phase.ActiveActor is { CurState: EActorState.EAS_Aim } hero
        && !Mode.IsOwnTurn(Phase.ActiveIndex, hero.ActorSide == EActorSide.EAS_Attack);

    private void EndLevelMidWay()
    {
        View.StopControl();
        View.GameResult = false;
        // Unlike QuitLevel, this doesn't ask whose aim it is: an idle or aiming unit has launched
        // nothing, so the health can be compared now. Otherwise CalculateTurn ends the level when
        // the action is over.
        if (Phase.ActiveActor is { CurState: EActorState.EAS_Idle or EActorState.EAS_Aim })
            EndLevelByHealth();
        else
            _endLevelLater = true;
    }

    /// <summary>Whoever has more health left has won; nobody has when both have the same.</summary>
    private void EndLevelByHealth() =>
        EndLevel(Phase.CurAttackHP > Phase.CurDefenceHP ? EBattleRes.EBR_Win : EBattleRes.EBR_Lose, bEndLevel: true);

    /// <summary>Ends a level that somebody has left during a launch or an aim.</summary>
    public bool QuitIfDeferred()
    {
        if (_quitLater is not { } result)
            return false;

        // _quitLater stays set, so flows that check later stop as well, until NextPVPPhase clears
        // it. Callers have to return on true.
        Field.QuitLevelNow(result);
        return true;
    }

    private void EndLevel(EBattleRes eBR, bool bEndLevel)
    {
        // A refusal by the mode leaves _alreadyEnd unset, so a later call can still end the level.
        if (_alreadyEnd || !Mode.CanEndLevel(bEndLevel))
            return;

        _alreadyEnd = true;
        Field.SetControlState(EControlState.ECS_GAMEEND);
        eBR = Mode.OwnResult(eBR, bEndLevel);
        if (eBR == EBattleRes.EBR_Lose)
        {
            foreach (var hero in Group.AttackList)
                hero.Dead();
            // If LoseUI answers true, the menu takes over and this call ends here, without
            // statistics, unloading or Mode.EndLevel.
            if (bEndLevel && Mode.LoseUI(eBR))
            {
                View.OpenMenu(withMenu: false);
                return;
            }

            if (!bEndLevel)
                Mode.QuitUI(eBR);
        }
        else
        {
            Mode.WinUI(eBR);
        }

        NGlobal.MData.StatisticData();
        // The unloading is only scheduled here; the mode's own ending below is called without
        // waiting for it.
        Clock.StartViewTimer(1, static () =>
        {
            Phase.Unload();
            Field.UnloadLevel();
        });
        if (bEndLevel)
            Mode.EndLevel(eBR);
        else
            Mode.QuitLevel(eBR);
    }
}
