using System.Runtime.InteropServices;

namespace Client.Battle;

/// <summary>Everything that a track may touch, looked up once before the track is computed.</summary>
internal sealed class TrackTargets
{
    /// <summary>A monster is preferred to what is hit this little earlier.</summary>
    private static readonly FP MonsterLead = FP.Half;

    private readonly List<Target> _targets = [];
    private readonly List<NPhysxLine> _walls = [];

    /// <param name="Lines">Whether the edges of the moving body count even if its centre hits.</param>
    private readonly record struct Target(NActor Actor, EActorType Type, NPhysx Shape, bool Lines);

    public void Find(NActor mover, NActor[] actors)
    {
        _targets.Clear();
        _walls.Clear();
        bool roundBounce = mover is { MoveType: EMoveType.EMT_Bounce, Physx: NPhysxCircle };
        foreach (var actor in actors)
        {
            if (actor == mover || actor.IsDead || actor.Physx is not { Enabled: true } shape)
                continue;

            shape.Refresh();
            _targets.Add(new(actor, actor.Type, shape, roundBounce && shape is NPhysxCircle));
            if (actor.Type == EActorType.EAT_Scene && shape is NPhysxLine wall)
                _walls.Add(wall);
        }
    }

    /// <summary>Finds what a body touches next. Among equals the first one counts, so the order of the units matters.</summary>
    /// <param name="bSimple">For bolts: they fly over what lies on the ground, and their centre reaches the walls.</param>
    /// <param name="pCircle">The body on its way.</param>
    /// <param name="pResult">Stays as it is when nothing is ahead.</param>
    public bool CalculateCrossPoint(bool bSimple, in NCircle pCircle, ref NCrossPoint pResult)
    {
        bool found = false;
        NCrossPoint point = default;
        foreach (ref readonly var target in CollectionsMarshal.AsSpan(_targets))
        {
            if (!Touches(target, bSimple, pCircle, ref point))
                continue;

            var limit = target.Type == EActorType.EAT_Monster ? pResult.Distance + MonsterLead : pResult.Distance;
            if ((found && point.Distance >= limit) || !IsInScene(point.ActualPoint))
                continue;

            found = true;
            pResult = point;
        }

        if (!found)
            Log.Warning("CalculateCrossPoint has no result!");
        return found;
    }

    /// <summary>Keeps a body's centre in front of the walls, where a monster beside a wall may have led it out.</summary>
    public TSVector2 Inside(TSVector2 pos)
    {
        foreach (var wall in _walls)
        {
            var side = wall.Line.Side(pos);
            if (side < NConstValue.MinE)
                pos += wall.Line.NDir * (NConstValue.MinE - side);
        }

        return pos;
    }

    private static bool Touches(in Target target, bool bSimple, in NCircle body, ref NCrossPoint point)
    {
        switch (target.Type)
        {
            case EActorType.EAT_Hero or EActorType.EAT_Monster or EActorType.EAT_Summon:
                return target.Shape.CrossPoint(body, ref point, bWidth: true, bSimple, target.Lines);
            case EActorType.EAT_Scene:
                return target.Shape.CrossPoint(body, ref point, bWidth: false, bSimple, bLines: false);
            case EActorType.EAT_Prop:
                return !bSimple && target.Actor is NActorProp { Valid: false, Show: true }
                    && target.Shape.CrossPoint(body, ref point, bWidth: true, bSimple: false, bLines: false);
            case EActorType.EAT_Ring:
                return !bSimple && ((NActorRing)target.Actor).Deviation(body.Center)
                    && target.Shape.CrossPoint(body, ref point, bWidth: false, bSimple: false, bLines: false);
            default:
                return false;
        }
    }

    private bool IsInScene(TSVector2 pos)
    {
        foreach (var wall in _walls)
        {
            if (wall.Line.Side(pos) < FP.Zero)
                return false;
        }

        return true;
    }
}
