/*
 * Closes a turn once the units are at rest and picks the next one. CalculateTurn takes the units'
 * reports and starts the EndTurn flow, which syncs the data, clears the fallen through Adjudgment
 * and hands over to NextStep. That leads to the defence's turn or, by way of Continue, back to the
 * attack; SubTurnCount ages rings and buffs in between, unless monsters answer at once.
 * _calculating stays set from the accepted report until Attack or Defence clears it, and
 * _pendingCasters keeps the turn open while queued casts wait.
 */
using System.Collections;

namespace Client.Battle;

/// <summary>What happens between the end of one unit's action and the next turn.</summary>
public sealed partial class NBattleFieldTurnState
{
    private bool _calculating;

    /// <summary>Units that will act in this turn but haven't begun.</summary>
    private int _pendingCasters;

    /// <summary>
    /// A unit reports that its action has ended. The turn ends with the first report that finds everybody at rest;
    /// all others until the next turn count for nothing.
    /// </summary>
    public void CalculateTurn(NActor pActor)
    {
        // IsBossDeadNeedWait has to come last because it clears the flag it finds: asked earlier,
        // it would use that flag up on a report that is turned down anyway.
        if (_calculating || BFTState == EBFTState.EBFTS_Continue || _pendingCasters > 0 || !IsSleepAll()
            || Phase.ActiveActor is NActorHero { UsingASkill: true } || IsBossDeadNeedWait())
        {
            return;
        }

        if (QuitIfDeferred())
            return;
        if (_endLevelLater)
        {
            Field.EndLevelNow();
            return;
        }

        _calculating = true;
        Clock.StartFlow(EndTurn(pActor));
    }

    /// <summary>Removes the fallen and goes on, unless the battle is decided.</summary>
    public void Adjudgment(Callback pAfterAdjudgment)
    {
        DeadActor();
        // On false the callback isn't run, so whatever may only follow an undecided battle belongs
        // inside it.
        if (Mode.IsAfterAdjudgment())
            pAfterAdjudgment();
    }

    private static bool IsSleepAll()
    {
        foreach (var actor in Group.ActorList)
        {
            if (!actor.IsDead && actor.CurState != EActorState.EAS_Sleep)
                return false;
        }

        return Group.ShenShou is null or { CurState: EActorState.EAS_Sleep }
            && Group.EnemyShenShou is null or { CurState: EActorState.EAS_Sleep };
    }

    private static bool IsBossDeadNeedWait()
    {
        foreach (var boss in Phase.ActiveBoss)
        {
            if (!boss.FalseDeadNeedWait)
                continue;

            // Each flag holds back one report: with two flagged bosses, the third report is the
            // first to pass.
            boss.FalseDeadNeedWait = false;
            return true;
        }

        return false;
    }

    private IEnumerator EndTurn(NActor pActor)
    {
        yield return Flow.Quiet;
        // A quit can be stored while the flow waits, so it is looked for again after each wait.
        if (QuitIfDeferred())
            yield break;

        // Nothing may come between a record's last data and the end of a battle: its replay ends right after them.
        Mode.SyncDataNow();
        if (!Mode.SyncDataAll)
            yield return Flow.Until(static () => Mode.SyncDataAll);
        if (QuitIfDeferred())
            yield break;

        View.ResetTurn();
        if (Mode.EndTurn())
            yield break;

        NGlobal.MData.StatisticData();
        Adjudgment(() => NextStep(pActor));
    }

    private void NextStep(NActor pActor)
    {
        // A wall that was last to end has no side of its own.
        if (pActor.Type == EActorType.EAT_Scene)
            pActor = Phase.ActiveActor ?? pActor;
        // True after an action of the attackers or of a ring that comes from them. In PVE the
        // defence then answers only if somebody can use a skill, and no turn is counted yet;
        // failing that, rings and buffs of all sides age together and the attack goes on.
        bool answer = pActor.ActorSide == EActorSide.EAS_Attack && Phase.AttackLive
            || pActor is NActorRing { From.ActorSide: EActorSide.EAS_Attack };
        if (answer && Mode.IsPVE && SkillActorList(Group.DefenceList) is { Count: > 0 } casters)
            SetState(EBFTState.EBFTS_DefenceTalk, actors: casters);
        else if (answer && !Mode.IsPVE && Phase.DefenceLive)
            SubTurnCount(EActorSide.EAS_Defence, false, EBFTState.EBFTS_DefenceTalk);
        else
            SubTurnCount(EActorSide.EAS_Attack, Mode.IsPVE, EBFTState.EBFTS_Continue);
    }

    private static void DeadActor()
    {
        var all = Group.ActorList;
        // Runs backwards because Remove takes units out on the way: going up would skip the one
        // that moves into the freed place.
        for (int i = all.Count - 1; i >= 0; i--)
        {
            if (!all[i].IsDead)
                continue;

            // Read before Dead() is called: a fallen unit not yet in EAS_Dead stays in the group
            // until a later pass finds it there.
            bool gone = all[i].CurState == EActorState.EAS_Dead;
            all[i].Dead();
            if (gone)
                Group.Remove(all[i]);
        }
    }

    private static void ResetActor()
    {
        foreach (var actor in Group.ActorList)
        {
            if (!actor.IsDead)
                actor.ResetTurn();
        }
    }

    /// <summary>Lets a turn pass for the rings and buffs of a side, or of all.</summary>
    private void SubTurnCount(EActorSide eActorSide, bool bIgnoreActorSide, EBFTState next)
    {
        foreach (var actor in Group.RingList)
        {
            if (actor is NActorRing ring && (bIgnoreActorSide || ring.ActorSide == eActorSide))
                ring.CurTurnCount--;
        }

        foreach (var actor in Group.ActorList)
        {
            actor.BuffQueue.SubTurnCount(eActorSide, bIgnoreActorSide);
            actor.BuffQueue.TurnBuff(eActorSide, bIgnoreActorSide);
        }

        // Set directly, as SetState has no flow to start for EBFTS_Ring.
        BFTState = EBFTState.EBFTS_Ring;
        var length = FP.Zero;
        foreach (var actor in SkillActorList(Group.RingList))
        {
            if (actor is NActorRing ring && (bIgnoreActorSide || ring.ActorSide == eActorSide))
                length += ActRing(ring);
        }

        if (length > NConstValue.MaxE)
            Clock.StartCoroutine(length, () => AfterTurnRing(next));
        else
            AfterTurnRing(next);
    }

    private static FP ActRing(NActorRing ring)
    {
        // The count was lowered just before. A ring that had 2 left acts at 1 and at 0, and is
        // sent off at -1.
        if (ring.CurTurnCount >= 0)
        {
            ring.SetState(EActorState.EAS_FSkill);
            return ring.FSkillDuration;
        }

        ring.SetState(EActorState.EAS_Dead, NIntent.With(("NewAction", true)));
        return ring.NewFSkillDuration;
    }

    private void AfterTurnRing(EBFTState next)
    {
        // Rings and buffs may have felled more units since EndTurn, so the battle is judged again
        // before the next state.
        ResetActor();
        Adjudgment(() => SetState(next));
    }

    private void AddActiveIndex(EActorSide eActorSide)
    {
        if (Phase.ActiveActor is not { } acting)
        {
            Log.Warning("NGlobal.MPhase === null || NGlobal.MPhase.ActiveActor is null!");
            return;
        }

        acting.SetState(EActorState.EAS_Sleep, NIntent.With(("Force", true)));

        // At least 1, so that the remainder below never divides by zero. With three heroes, index
        // 2 goes on to 0, and -1, which stands for nobody yet, to 0 as well.
        int heroes = Math.Max(1, Group.ListOf(eActorSide).Count);
        int index = eActorSide == EActorSide.EAS_Defence
            ? ActiveDefenceIndex = (ActiveDefenceIndex + 1) % heroes
            : ActiveAttackIndex = (ActiveAttackIndex + 1) % heroes;
        Phase.SetActiveIndex(index, eActorSide);
    }

    private static List<NActor> SkillActorList(List<NActor> actors) => actors.FindAll(static a => !a.IsDead && a.CanSkill());

    private IEnumerator TurnSummon(EActorSide eActorSide)
    {
        var summons = SkillActorList(Group.SummonsOf(eActorSide));
        if (summons.Count == 0)
        {
            yield return null;
            yield break;
        }

        var sum = FP.Zero;
        var time = FP.Zero;
        foreach (var actor in summons)
        {
            sum += ((NActorSummon)actor).FSkillSumTime();
            Cast(actor, time);
            time += Parameters.DefenceFSkillIntervalTime;
        }

        // Adds up all durations and intervals, though the casts overlap. Two summons of 3 seconds
        // with an interval of 0.5 start at 0 and 0.5, and the wait is 6 + 1 + 1 = 8.
        yield return sum + time + 1;
    }

    /// <summary>Lets a unit use its skills after some seconds, if it still can.</summary>
    private void Cast(NActor actor, FP wait)
    {
        // Counted now and not when the wait is over, so that a unit that finishes early can't end
        // the turn while others are still queued.
        _pendingCasters++;
        Clock.StartCoroutine(wait, () =>
        {
            _pendingCasters--;
            // A unit that can't cast any more won't report an end. If it was the last one queued,
            // the report is made for it here, or the turn might stay open.
            if (actor.Alive() && !actor.IsDead)
                actor.SetState(EActorState.EAS_FSkill);
            else if (_pendingCasters == 0)
                CalculateTurn(actor);
        });
    }
}
