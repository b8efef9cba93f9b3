/*
 * Moves a bolt over the field and turns its contacts into skill actions. InitBolt must come first:
 * it builds the mover and hooks its callbacks, and StateRun then computes the track and starts the
 * run. On the way CPActor acts on the units met, and FinishCP closes the bolt at the end.
 */
namespace Client.Battle;

/// <summary>The part of a bolt that flies: it belongs to no side and acts on every unit it crosses.</summary>
public sealed class NActorBolt : NActor
{
    private NBolt _bolt = null!;
    private NActor[] _actors = [];

    public override EActorType Type => EActorType.EAT_Bolt;

    public NBoltInfo BoltInfo { get; private set; } = null!;

    public void InitBolt(NBolt pBolt, NBoltInfo pBoltInfo, NActor[] pActors)
    {
        _bolt = pBolt;
        BoltInfo = pBoltInfo;
        _actors = pActors;
        BodyRadius = pBoltInfo.Width / 2;
        var circle = Node.GetOrAdd<NPhysxCircle>();
        circle.Actor = this;
        circle.Radius = BodyRadius;
        Physx = circle;

        // The node may still carry a mover from earlier use; it goes before the one for this
        // bolt's MoveType is added.
        Node.Get<NMove>()?.Destroy();
        NMoveDynamic move = pBoltInfo.MoveType == EMoveType.EMT_Bounce ? Node.Add<NMoveBounce>() : Node.Add<NMoveIntersect>();
        MoveType = pBoltInfo.MoveType;
        move.Init(this, BodyRadius, pBoltInfo.Speed);
        move.FinishCP = FinishCP;
        move.CPSame = move.CPDiff = CPActor;
        move.CPProp = move.CPRing = static (_, _) => true;
        move.CPScene = CPScene;
        move.CDChangeDir = direction => _bolt.Face(direction);
        Move = move;
    }

    protected override void StateRun(NIntent? nParams)
    {
        var direction = nParams!.Value<TSVector2>("RunDir");
        var move = (NMoveDynamic)Move!;
        move.Reset(_actors);
        move.CalculateTrack(direction, EActorType.EAT_Bolt);
        move.Run(direction);
    }

    private bool CPActor(NActor other, ContactInfo contact)
    {
        // A follow-up with Refresh starts from the bolt's own place and isn't given the unit met;
        // the others act on that unit directly. Both count as the owner's.
        foreach (var follow in _bolt.Actions)
        {
            if (follow.Skill.Refresh)
                NGlobal.MAction.OnFollowUp(_bolt.FSkillID, follow, Place, _bolt.Owner!, contact.WeakPoint);
            else
                NGlobal.MAction.OnActions(_bolt.FSkillID, other.Place, _bolt.Owner!, other, _actors, contact.Dir, follow.Actions, contact.WeakPoint);
        }

        return true;
    }

    private bool CPScene(NActor other, ContactInfo contact)
    {
        // Only the contact marked as last reaches the bolt as a collision with the scene.
        if (contact.Last)
            _bolt.CollisionScene(contact.Point);
        return true;
    }

    private void FinishCP()
    {
        _bolt.Landed();
        _bolt.ActionEnd(bNewAction: true);
        // The state is set directly, and StateDead is called by hand with no parameters.
        CurState = EActorState.EAS_Dead;
        StateDead(null);
    }
}
