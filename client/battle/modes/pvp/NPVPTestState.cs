namespace Client.Battle;

/// <summary>A fight between teams to try, without a time limit. The player may aim.</summary>
public sealed class NPVPTestState : NPVPState
{
    public override TSVector2 AutoBattle(NActor pActor)
    {
        if (Field.AutoBattle)
            return base.AutoBattle(pActor);

        Field.ClearControlState(EControlState.ECS_GAME);
        return TSVector2.zero;
    }

    protected override void Enter()
    {
        base.Enter();
        ThisActorSide = EActorSide.EAS_Attack;
        TimeLimit = FP.Zero;
    }

    protected override void RequestEndLevel(EBattleRes eBR) => ExitLevel(null);
}
