using System.Collections;

namespace Client.Battle;

/// <summary>An obstacle: nothing hurts it, and it doesn't count when the others have fallen.</summary>
public sealed class NActorBarrier : NActorMonster
{
    private EAnimState? _pose;

    public override void DropAnger(int iAngerIndex) { }

    public override void ChangeHP(HPChange change) { }

    /// <summary>Shows how the hero whose turn it is will meet it.</summary>
    public override void OnBeginTurn(NActor actor)
    {
        EAnimState? pose = actor.MoveType switch
        {
            EMoveType.EMT_Bounce => EAnimState.EAS_Skill01,
            EMoveType.EMT_Intersect => EAnimState.EAS_Skill02,
            EMoveType.EMT_Stick => EAnimState.EAS_Skill03,
            _ => null,
        };
        if (pose is null || pose == _pose)
            return;

        _pose = pose;
        // The last pose would stay beneath the new one.
        Looks.StopRunning();
        Looks.Animate(pose.Value);
    }

    protected override IEnumerator WaitAppear()
    {
        yield return null;
        Looks.Animate(EAnimState.EAS_Spawn);
        SetVisible(true);
        CurState = EActorState.EAS_Born;
        StateBorn();
    }

    protected override void StateDead(NIntent? nParams)
    {
        Looks.Animate(EAnimState.EAS_Lose);
        Leave();
        Phase.ActorGroup.Remove(this);
    }
}
