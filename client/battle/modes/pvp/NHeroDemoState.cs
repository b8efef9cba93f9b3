namespace Client.Battle;

/// <summary>Lets a player try heroes before getting them. The computer plays the other side.</summary>
public class NHeroDemoState : NPVPState
{
    public override TSVector2 AutoBattle(NActor pActor)
    {
        if (IsPlayed(pActor))
            return base.AutoBattle(pActor);

        Field.ClearControlState(EControlState.ECS_GAME);
        return TSVector2.zero;
    }

    protected virtual bool IsPlayed(NActor actor) => actor.ActorSide == EActorSide.EAS_Defence || Field.AutoBattle;

    protected override void RequestEndLevel(EBattleRes eBR)
    {
        NGlobal.MGame.Testheroback = true;
        ExitLevel(null);
    }
}
