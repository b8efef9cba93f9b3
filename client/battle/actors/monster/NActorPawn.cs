/*
 * Shortens the entrance to a single yield before the monster is born, and takes it off the field
 * in Dead, right after the shared death steps.
 */
using System.Collections;

namespace Client.Battle;

/// <summary>An ordinary monster: there as soon as its phase begins.</summary>
public sealed class NActorPawn : NActorMonster
{
    public override void Dead()
    {
        base.Dead();
        Leave();
    }

    protected override IEnumerator WaitAppear()
    {
        yield return null;
        SetVisible(true);
        SetState(EActorState.EAS_Born);
    }

    protected override void StateDead(NIntent? nParams)
    {
        base.StateDead(nParams);
        Looks.Animate(EAnimState.EAS_Lose);
    }

    /// <summary>
    /// Played when a touch reaches a pawn that is already dead.
    /// </summary>
    protected override void DeadAnim() => Looks.Animate(EAnimState.EAS_DeadHit, force: true);
}
