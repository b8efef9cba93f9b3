namespace Client.Battle;

/// <summary>Stands by a boss and falls with it.</summary>
public sealed class NActorGuard : NActorMonster
{
    public override void Dead()
    {
        base.Dead();
        Leave();
    }

    protected override void StateDead(NIntent? nParams)
    {
        base.StateDead(nParams);
        Looks.Animate(EAnimState.EAS_Lose);
    }
}
