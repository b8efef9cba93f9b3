/*
 * Takes overlapping units of one kind apart, in one pass for summons and one for heroes. A pass
 * collects bodies and obstacles, works out new places on copies, and only then lets the nodes
 * glide there. The search goes in rounds: out of obstacles, small steps away from each other, then
 * back in front of the walls. Both lists are refilled by each pass and read before its wait, so no
 * yield may come between filling and reading them.
 */
using System.Collections;

namespace Client.Battle;

/// <summary>
/// Makes room between units that have come to stand in each other: summons first, then heroes.
/// Where they go is computed at once, then they glide there.
/// </summary>
public sealed class NDiscrete : Component
{
    /// <summary>
    /// Caps both loops of the search: at most 10 rounds with up to 10 steps each. Bodies in a dense
    /// crowd may still overlap after that and are left so.
    /// </summary>
    private const int IterCount = 10;
    /// <summary>
    /// With 65536 raw units to one, 6554 is about 0.1, so the ten steps of a round carry a body
    /// about 1 unit at most.
    /// </summary>
    private static readonly FP Step = FP.FromRaw(6554);

    private readonly List<_NCircle> _bodies = [];
    private readonly List<NPhysx> _obstacles = [];

    /// <summary>A part of the battle's flow; it ends when everybody stands.</summary>
    public IEnumerator Calculate(EActorSide eActorSide) =>
        Calculate(eActorSide, NGlobal.MBattleField.BattleFieldState.IsPVE);

    /// <param name="eActorSide">The side that is about to act.</param>
    /// <param name="pve">Against monsters only one's own heroes give way, and enemies stand where they are.</param>
    public IEnumerator Calculate(EActorSide eActorSide, bool pve)
    {
        foreach (var type in (EActorType[])[EActorType.EAT_Summon, EActorType.EAT_Hero])
        {
            Collect(type, eActorSide, pve);
            if (!Spread())
            {
                // A pass without any overlap still takes one step of the clock.
                yield return null;
                continue;
            }

            foreach (var body in _bodies)
            {
                if (body.Moved)
                    NITween.MoveTo(body.Actor.Node, body.Center.ToVector(), NConstValue.DiscreteTime);
            }

            // Waits as long as the glide lasts, so that the hero pass starts from where the
            // summons have arrived.
            yield return NConstValue.DiscreteTime;
        }
    }

    /// <summary>Makes room at once, outside the battle's flow.</summary>
    public void TestAttack() => NGlobal.ManagerUpdate.StartFlow(Calculate(EActorSide.EAS_Attack));
    public void TestDefence() => NGlobal.ManagerUpdate.StartFlow(Calculate(EActorSide.EAS_Defence));

    protected override void Awake() => NGlobal.Discrete = this;

    private void Collect(EActorType type, EActorSide side, bool pve)
    {
        _bodies.Clear();
        _obstacles.Clear();
        foreach (var actor in NGlobal.MPhase.ActorGroup.ActorList)
        {
            // Summons of both sides give way even against monsters; heroes of the other side do so
            // only when pve is false.
            if (actor.Type == type && (type == EActorType.EAT_Summon || !pve || actor.ActorSide == side))
                _bodies.Add(new(actor));

            // Enemy summons are bodies in the first pass and obstacles in the second. Without pve
            // only the scene's shapes are obstacles.
            bool enemy = pve && actor.ActorSide != side
                && (actor.Type is EActorType.EAT_Hero or EActorType.EAT_Monster
                    || (actor.Type == EActorType.EAT_Summon && type == EActorType.EAT_Hero));
            if ((enemy || actor.Type == EActorType.EAT_Scene) && actor.Physx is { } shape)
            {
                shape.Refresh();
                _obstacles.Add(shape);
            }
        }
    }

    /// <summary>Moves the bodies until none overlap; false when none did.</summary>
    private bool Spread()
    {
        bool changed = false;
        // Only an overlap between two bodies starts a round; a body that merely touches an
        // obstacle or a wall stays where it is.
        for (int round = 0; round < IterCount && IsFindGather(); round++)
        {
            changed |= MoveOutOfObstacle();
            for (int i = 0; i < IterCount && FindGather(); i++)
            {
                Discrete();
                changed = true;
            }

            // Comes last because the moves before it may have carried a centre behind a wall.
            changed |= MoveIntoScene();
        }

        return changed;
    }

    private bool IsFindGather()
    {
        for (int i = 0; i < _bodies.Count; i++)
        {
            for (int j = i + 1; j < _bodies.Count; j++)
            {
                if (_bodies[i].Overlaps(_bodies[j], out _))
                    return true;
            }
        }

        return false;
    }

    /// <summary>Adds up for every body the directions away from those it overlaps.</summary>
    private bool FindGather()
    {
        bool found = false;
        for (int i = 0; i < _bodies.Count - 1; i++)
        {
            var body = _bodies[i];
            body.Discrete = false;
            for (int j = i + 1; j < _bodies.Count; j++)
            {
                var other = _bodies[j];
                if (!body.Overlaps(other, out var distance))
                    continue;

                // Bodies on the same spot would have no direction.
                var away = distance.Raw == 0 ? new(-1, 0) : (body.Center - other.Center) / distance;
                // The two get opposite directions: on the same spot the earlier body takes (-1, 0)
                // and the later one (1, 0).
                body.Dir += away;
                other.Dir -= away;
                found = body.Discrete = other.Discrete = true;
            }
        }

        return found;
    }

    private void Discrete()
    {
        foreach (var body in _bodies)
        {
            if (!body.Discrete)
                continue;

            // Normalizing keeps the step at the same length, however many neighbours have added to
            // the sum.
            var step = body.Dir.Normalized * Step;
            body.Center += step;
            if (IsTouchObstacle(body) is not { } normal)
                continue;

            // Replaces the sum, so that later directions add to the way off the obstacle and not
            // to the way into it.
            body.Dir = normal;
            // Takes the step back and makes one along the normal instead: the result is the old
            // centre plus normal * Step.
            body.Center += normal * Step - step;
        }
    }

    private TSVector2? IsTouchObstacle(_NCircle body)
    {
        foreach (var shape in _obstacles)
        {
            // A circle is measured from its centre, so both radii count; a line is measured from
            // itself, so only the body's does. Rectangles give no limit here and are left to
            // MoveOutOfObstacle.
            FP? limit = shape switch
            {
                NPhysxCircle circle => circle.Radius + body.Radius + NConstValue.MaxE,
                NPhysxLine => body.Radius,
                _ => null,
            };
            if (limit is { } near && shape.Distance(body.Center) < near)
                return shape.GetNrm(body.Center);
        }

        return null;
    }

    /// <summary>
    /// Puts a body out of the first circle or rectangle that yields a place. A second one has its
    /// turn only in another round, and lines are left to MoveIntoScene.
    /// </summary>
    private bool MoveOutOfObstacle()
    {
        bool moved = false;
        foreach (var body in _bodies)
        {
            foreach (var shape in _obstacles)
            {
                if (shape switch { NPhysxCircle circle => MoveCircle(body, circle), NPhysxRect rect => MoveRect(body, rect), _ => null }
                    is not { } place)
                    continue;

                body.Center = place;
                moved = body.Pushed = true;
                break;
            }
        }

        return moved;
    }

    private bool MoveIntoScene()
    {
        bool moved = false;
        foreach (var body in _bodies)
        {
            foreach (var shape in _obstacles)
            {
                // Only the centre counts: a body whose edge alone reaches over the wall isn't
                // moved here.
                if (shape is not NPhysxLine wall || wall.Line.Side(body.Center) > FP.Zero)
                    continue;

                // The distance brings the centre back to the wall, the rest brings the whole body
                // in front of it. With radius 1 and a centre 0.5 behind, it moves 1.5 plus MaxE.
                body.Center += wall.Line.NDir * (wall.Distance(body.Center) + body.Radius + NConstValue.MaxE);
                moved = body.Pushed = true;
                break;
            }
        }

        return moved;
    }

    private static TSVector2? MoveCircle(_NCircle body, NPhysxCircle circle)
    {
        var distance = circle.Radius + body.Radius + NConstValue.MaxE;
        // Keeps the direction from the circle's centre and changes only the distance: radii 2 and
        // 1 put the body 3 plus MaxE away.
        return circle.Distance(body.Center) > distance ? null : circle.Center + Away(body, circle).Normalized * distance;
    }

    /// <summary>
    /// Pushes a body whose centre is inside out through the side that the ray from the rectangle's
    /// centre through the body's meets. With sides at x = 2 and y = 1 around (0, 0), a body at (1,
    /// 0.25) leaves at (2, 0.5).
    /// </summary>
    private static TSVector2? MoveRect(_NCircle body, NPhysxRect rect)
    {
        if (!rect.ContainsPoint(body.Center))
            return null;

        var ray = new NLine(rect.Center, Away(body, rect), 1);
        foreach (ref readonly var side in rect.PhysxLines)
        {
            // The dot product drops crossings that lie behind the ray's start, on the opposite
            // side.
            if (side.SimpleCrossPoint(ray, out var point) && TSVector2.Dot(point - ray.Point0, ray.Dir) >= FP.Zero)
                return point + side.NDir * (body.Radius + NConstValue.MaxE);
        }

        Log.Error($"corss side index == -1!{body.Actor.Node.Name} - > {rect.Node.Name}");
        return null;
    }

    private static TSVector2 Away(_NCircle body, NPhysx shape)
    {
        var away = body.Center - shape.Center;
        // A body exactly on the shape's centre has no direction of its own, so it gets a fixed
        // one.
        return away.IsZero ? new(0, -1) : away;
    }

    private sealed class _NCircle(NActor actor)
    {
        /// <summary>
        /// Kept to tell at the end whether the steps have led anywhere; the actor itself isn't
        /// moved during the search.
        /// </summary>
        private readonly TSVector2 _orig = actor.FieldPlace;

        public NActor Actor { get; } = actor;
        public FP Radius { get; } = actor.Radius;
        public TSVector2 Center { get; set; } = actor.FieldPlace;

        /// <summary>The sum of all directions away from others; it lasts for the whole pass.</summary>
        public TSVector2 Dir { get; set; }

        /// <summary>Overlaps another body in this round.</summary>
        public bool Discrete { get; set; }

        /// <summary>Was put out of an obstacle or a wall.</summary>
        public bool Pushed { get; set; }

        public bool Moved => Pushed || !(Center - _orig).IsZero;

        public bool Overlaps(_NCircle other, out FP distance)
        {
            distance = TSVector2.Distance(Center, other.Center);
            // MaxE makes bodies that just touch count as overlapping, so they end with a small
            // gap.
            return distance < Radius + other.Radius + NConstValue.MaxE;
        }
    }
}
