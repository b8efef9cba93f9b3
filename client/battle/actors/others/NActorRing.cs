/*
 * Runs an area from its creation by a skill to its end. InitRing prepares it and ties it to its
 * owner; StateFSkill then runs either for a hero that touches it or, without one, for whatever
 * SelectTarget finds inside. RingTouchMode decides whether AttackNow strikes and whether the ring
 * ends. Each ending passes through End and StateDead, which closes the NRing and lets go of the
 * owner.
 */
using System.Collections;

namespace Client.Battle;

/// <summary>An area that a skill leaves on the field, as the turns and the tracks see it.</summary>
public sealed class NActorRing : NActor
{
    private NRing _ring = null!;
    private NActor[] _actors = [];
    /// <summary>
    /// Keeps StateFSkill from acting again until CanSkill clears it.
    /// </summary>
    private bool _spent;
    /// <summary>
    /// Unlike _spent, this is cleared only by InitRing, so a timed ring starts its time once.
    /// </summary>
    private bool _timeLimitStarted;

    public override EActorType Type => EActorType.EAT_Ring;

    public NRingInfo RingInfo { get; private set; } = null!;
    public NActor From { get; private set; } = null!;
    public int CurTurnCount { get; set; }

    /// <summary>Buffs that bend the track of whoever passes it.</summary>
    public IReadOnlyList<NBuffInfo> BuffInfos { get; private set; } = [];

    public FP FSkillDuration => _ring.ActionsDuration;
    public FP NewFSkillDuration => _ring.EndActionsDuration;

    public override int[] CurCDs
    {
        // The turns left are its only wait; the setter needs at least one entry.
        get => [CurTurnCount];
        set => CurTurnCount = value[0];
    }

    public void InitRing(NRing pRing, NRingInfo pRingInfo, NActor pFrom, NActor[] pActors)
    {
        _ring = pRing;
        _actors = pActors;
        // The object may have served another ring, whose marks must not carry over.
        _spent = _timeLimitStarted = false;
        RingInfo = pRingInfo;
        From = pFrom;
        ActorSide = pFrom.ActorSide;
        int number = NRingInfo.IDDict.GetValueOrDefault(pRingInfo.ID);
        // The number sets rings of one kind apart: the first with ID 12 becomes "12$0", the next
        // "12$1". EndAfter relies on this to know its own ring.
        InstanceID = $"{pRingInfo.ID}${number}";
        NRingInfo.IDDict[pRingInfo.ID] = number + 1;

        // StateDead takes this handler off again; without that, a reused object would still answer
        // to its former owner's death.
        pFrom.Died += DeadWithOwner;
        CurTurnCount = pRingInfo.TurnCount;
        BodyRadius = pRingInfo.Radius;
        // Fewer than two entries, or none, give a zero side.
        BodySide = pRingInfo.Side is [var width, var height, ..] ? new(width, height) : TSVector2.zero;
        BuffInfos = [.. pRing.Actions.SelectMany(static f => f.Actions).Select(static a => a.BuffInfo).OfType<NBuffInfo>().Distinct()];
        Enabled = true;
        if (pRingInfo.RingShapeType == ERingShapeType.ERST_Circle)
        {
            var circle = Node.GetOrAdd<NPhysxCircle>();
            circle.Actor = this;
            circle.Radius = BodyRadius;
            circle.Enabled = true;
            Physx = circle;
        }

        if (pRingInfo.SummonActor != 0)
            NGlobal.BFBake.BakeSummon(pRingInfo.SummonActor, ActorSide, Place)?.InitSummon(pFrom, pRingInfo);
        Phase.ActorGroup.Add(this);
    }

    /// <summary>Every living ring acts when its side's turn ends.</summary>
    public override bool CanSkill()
    {
        _spent = false;
        return true;
    }

    public override void Dead()
    {
        base.Dead();
        Enabled = false;
    }

    /// <summary>Whether a track that starts here may meet the ring at all: not from within.</summary>
    public bool Deviation(TSVector2 vStart) => RingInfo.RingShapeType == ERingShapeType.ERST_Circle
        && TSVector2.Distance(vStart, FieldPlace) - Radius > NConstValue.MinE;

    protected override void StateFSkill(NIntent? nParams)
    {
        // Sleep comes before the switch, because End may set the dead state there and a later
        // sleep would overwrite it.
        SetState(EActorState.EAS_Sleep);
        if (_spent)
            return;

        bool weak = false;
        var touching = nParams?.Value<NActor>("NActorHero");
        // A touching hero counts only if it belongs to the group the ring selects, so the list may
        // be empty even on a touch.
        var targets = touching != null
            ? NFSkill.SelectGroup(From.ActorSide, RingInfo.ESelectGroup).FindAll(a => a == touching)
            : SelectTarget(out weak);
        // Both filters drop heroes only; monsters and summons stay whatever their class or way of
        // moving.
        if (RingInfo.ESelectClassTyp != EClassType.Null)
            targets.RemoveAll(a => a is NActorHero && a.ActorInfo.ClassType != RingInfo.ESelectClassTyp);
        if (RingInfo.ESelectMoveType != EMoveType.EMT_None)
            targets.RemoveAll(a => a is NActorHero && a.MoveType != RingInfo.ESelectMoveType);

        switch (RingInfo.RingTouchMode)
        {
            // A trap strikes the first time it has a target and then ends.
            case ERingTouchMode.ERTM_Trigger when targets.Count > 0:
                AttackNow(targets, weak);
                _spent = true;
                End(newAction: true);
                break;
            // Acts on touches alone and stays unspent, so several heroes can set it off in one
            // turn.
            case ERingTouchMode.ERTM_Last when touching != null:
                AttackNow(targets, weak);
                break;
            case ERingTouchMode.ERTM_OnlyOnce:
                // Touches do no harm here, and the turn count must have fallen below its start:
                // with a TurnCount of 3, nothing happens while CurTurnCount is still 3.
                if (touching is null && targets.Count > 0 && CurTurnCount < RingInfo.TurnCount)
                    AttackNow(targets, weak);
                _spent = true;
                break;
            case ERingTouchMode.ERTM_TimeLimit when !_timeLimitStarted:
                if (targets.Count > 0)
                    AttackNow(targets, weak);
                // The time starts even if nobody is inside. The body is switched off at once,
                // while the ring itself lasts until Duration has passed.
                _spent = _timeLimitStarted = true;
                if (Physx != null)
                    Physx.Enabled = false;
                EndAfter(RingInfo.Duration);
                break;
        }
    }

    protected override void StateDead(NIntent? nParams)
    {
        // A trap that nobody has sprung leaves nothing behind.
        bool ranOut = CurTurnCount < 0 && RingInfo.RingTouchMode == ERingTouchMode.ERTM_Trigger;
        // Closing actions need NewAction to be true: a ring that falls with its owner passes
        // false, and missing parameters count as false.
        _ring.ActionEnd(bNewAction: !ranOut && nParams?.Value<bool>("NewAction") == true);
        From.Died -= DeadWithOwner;
    }

    private void End(bool newAction)
    {
        // The timer, the owner's death and a strike can each ask for the end; only the first gets
        // through.
        if (CurState == EActorState.EAS_Dead)
            return;

        SetState(EActorState.EAS_Dead, NIntent.With(("NewAction", newAction)));
    }

    private void EndAfter(FP seconds)
    {
        // By then the object may serve another ring.
        string own = InstanceID;
        Clock.StartCoroutine(seconds, () =>
        {
            if (InstanceID == own)
                End(newAction: true);
        });
    }

    private void DeadWithOwner() => End(newAction: false);

    private List<NActor> SelectTarget(out bool weak)
    {
        weak = false;
        // Rectangles find nobody by themselves and act only on a hero that touches them.
        if (RingInfo.RingShapeType == ERingShapeType.ERST_Rect)
            return [];

        var targets = new List<NActor>();
        foreach (var actor in _actors)
        {
            if (actor.Alive() && actor.Type is EActorType.EAT_Hero or EActorType.EAT_Monster or EActorType.EAT_Summon
                && TSVector2.Distance(FieldPlace, actor.FieldPlace) <= Radius + actor.Radius)
            {
                targets.Add(actor);
            }
        }

        // Soft sides matter only to a ring of the attacking side that is aimed at the other side.
        if (From.ActorSide != EActorSide.EAS_Attack || RingInfo.ESelectGroup != ESelectGroup.ESG_Diff)
            return targets;

        foreach (var boss in Phase.ActiveBoss)
        {
            // Touches noted by an earlier prediction are cleared first, so only those of this ring
            // remain.
            boss.WeakPoint.ResetWeakCircle();
            weak = boss.WeakPoint.IsWillHitWeakCircle(FieldPlace, Radius);
            // A soft side can reach beyond the body, so a boss may be hit here though the distance
            // check missed it.
            if (weak && !targets.Contains(boss))
                targets.Add(boss);
        }

        return targets;
    }

    private void AttackNow(List<NActor> targets, bool weak)
    {
        var pulse = new RingPulse(_ring.Actions, _ring.FSkillID, From, Place, targets, weak);
        // Strikes are spread evenly from the start: a Duration of 2 with a Count of 4 gives 0,
        // 0.5, 1 and 1.5. They share one pulse and its target list; a Count of 0 strikes nobody.
        for (int i = 0; i < RingInfo.Count; i++)
            Clock.StartCoroutine(RingInfo.Duration / RingInfo.Count * i, pulse.Strike);
    }
}
