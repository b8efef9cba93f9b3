using System.Runtime.InteropServices;

namespace Client.Battle;

public partial class NMoveDynamic
{
    /// <summary>A body that nothing slows down would run for ever; this is a minute.</summary>
    private const int LongestTrack = 3000;

    /// <summary>From here on a body doesn't leave its place.</summary>
    private static readonly FP FullFriction = 50;

    /// <summary>Computes the way that a launch would take now. Nothing moves, and only pick-ups and weak points take notice.</summary>
    public void CalculateTrack(TSVector2 vDir, EActorType eActorType)
    {
        var bolt = eActorType == EActorType.EAT_Bolt ? ((NActorBolt)Owner).BoltInfo : null;
        var start = Owner.FieldPlace;
        var velocity = vDir.Normalized * Speed;
        _crossPoints = null;
        _track.Clear();
        _track.Add(new(start, velocity));
        _targets.Find(Owner, Actors);

        var end = IterationCP(velocity, start, bolt);
        if (bolt is null)
        {
            AddStiffPoint();
            end = RestingPlace(end);
        }

        AddEndCrossPoint(_targets.Inside(end));
        MarkWeakPoints();
    }

    /// <summary>Runs the body ahead, adds every contact, and returns where it comes to rest.</summary>
    private TSVector2 IterationCP(TSVector2 velocity, TSVector2 cur, NBoltInfo? bolt)
    {
        if (Friction >= FullFriction)
            return cur;

        var slowest = NGlobal.ParameterInfo.ABS;
        int steps = bolt is { TimeLimit.Raw: > 0 } ? Math.Min(LongestTrack, (bolt.TimeLimit / FP.DeltaTime).AsInt() + 1) : LongestTrack;
        NCrossPoint ahead = default;
        bool any = FindNext(velocity, cur, bolt, ref ahead);
        for (int step = 0; step < steps && (bolt != null || velocity.LengthSquared > slowest); step++)
        {
            // A bolt with nothing ahead of it would never end.
            if (!any && bolt != null)
                return cur;

            var next = cur + velocity * FP.DeltaTime;
            velocity -= velocity * Friction * FP.DeltaTime;
            if (!any || !NCrossPoint.BeyondCrossPoint(cur, next, ahead))
            {
                cur = next;
                continue;
            }

            var came = velocity.Normalized;
            cur = ModifyCrossPoint(ref velocity, ref ahead);
            // A bolt's centre reaches the walls themselves. Back in front of them it would hit who stands there again and again.
            if (bolt is null)
                cur = _targets.Inside(cur);
            ahead.Point = cur;
            AddCrossPoint(ref velocity, ref ahead);
            if (bolt != null && EndsBolt(bolt, ahead.Owner!.Type))
                return StopBolt(came);

            any = FindNext(velocity, cur, bolt, ref ahead);
        }

        return cur;
    }

    private bool FindNext(TSVector2 velocity, TSVector2 from, NBoltInfo? bolt, ref NCrossPoint ahead)
    {
        var body = new NCircle(Owner, new NLine(from, velocity, 1), Radius, bolt?.Bundle ?? NConstValue.AttackBundle);
        if (velocity.IsZero || !_targets.CalculateCrossPoint(bolt != null, body, ref ahead))
            return false;

        ahead.LastPoint = from;
        return true;
    }

    private void AddCrossPoint(ref TSVector2 velocity, ref NCrossPoint point)
    {
        switch (point.Owner)
        {
            case NActorProp prop:
                point.Type = ECrossPointType.ECPT_Prop;
                prop.Valid = true;
                ChangeSpeed(prop.BuffInfos, ref velocity);
                break;
            case NActorRing ring:
                point.Type = ECrossPointType.ECPT_Ring;
                if (ring.RingInfo.ESelectGroup == ESelectGroup.ESG_Same == (ring.From.ActorSide == Owner.ActorSide))
                    ChangeSpeed(ring.BuffInfos, ref velocity);
                break;
            case { Type: EActorType.EAT_Scene }:
                point.Type = ECrossPointType.ECPT_Scene;
                break;
            case { } unit:
                point.Type = unit.ActorSide == Owner.ActorSide ? ECrossPointType.ECPT_Same : ECrossPointType.ECPT_Diff;
                break;
        }

        // The body really goes on with the changed speed, or it would stop before it has run the whole track.
        point.Velocity = velocity;
        _track.Add(point);
    }

    private void ChangeSpeed(IReadOnlyList<NBuffInfo> buffs, ref TSVector2 velocity)
    {
        for (int i = 0; i < buffs.Count; i++)
        {
            var buff = buffs[i];
            if (buff.Type is not (EBuffType.EBT_ModifySpeed or EBuffType.EBT_ModifySpeed2) || !Owner.BuffQueue.IsRingByImmune(buff))
                continue;

            // What makes faster first gives the launch speed back.
            if (buff.Param1 > FP.Zero)
                velocity = velocity.Normalized * Speed;
            velocity *= 1 + buff.Param1;
        }
    }

    private static bool EndsBolt(NBoltInfo bolt, EActorType touched) => bolt.EndType switch
    {
        EBoltEndType.EBET_Scene => touched == EActorType.EAT_Scene,
        EBoltEndType.EBET_FirstHit => touched != EActorType.EAT_Scene || bolt.MoveType == EMoveType.EMT_Intersect,
        _ => false,
    };

    /// <summary>Leaves a bolt just before a wall, or at the rim of the unit it hit.</summary>
    private TSVector2 StopBolt(TSVector2 came)
    {
        ref var last = ref CollectionsMarshal.AsSpan(_track)[^1];
        last.Point -= last.Type == ECrossPointType.ECPT_Scene ? came * NConstValue.MinE : last.Velocity.Normalized * Radius;
        last.Velocity = TSVector2.zero;
        return last.Point;
    }

    /// <summary>A body that would come to rest inside another one stays at its last contact.</summary>
    private TSVector2 RestingPlace(TSVector2 end)
    {
        foreach (var actor in Actors)
        {
            if (actor != Owner && actor.CurState != EActorState.EAS_Dead
                && actor.Type is not (EActorType.EAT_Scene or EActorType.EAT_Prop or EActorType.EAT_Ring)
                && TSVector2.Distance(actor.FieldPlace, end) + NConstValue.MinE < actor.Radius)
                return _track[^1].Point;
        }

        return end;
    }

    private void AddEndCrossPoint(TSVector2 end)
    {
        var last = _track[^1].Point;
        _track.Add(new()
        {
            Type = ECrossPointType.ECPT_End,
            Point = end,
            ActualPoint = end,
            LastPoint = last,
            Distance = TSVector2.Distance(last, end),
        });
    }

    private void MarkWeakPoints()
    {
        var bosses = NGlobal.MPhase.ActiveBoss;
        foreach (var boss in bosses)
            boss.WeakPoint.ResetWeakCircle();

        foreach (ref var point in CollectionsMarshal.AsSpan(_track))
        {
            point.WeakPoint = false;
            if (point is not { Type: ECrossPointType.ECPT_Diff, Owner: NActorBoss })
                continue;

            foreach (var boss in bosses)
                point.WeakPoint = point.WeakPoint || boss.WeakPoint.IsWillHitWeakCircle(point.Point, Radius);
        }
    }
}
