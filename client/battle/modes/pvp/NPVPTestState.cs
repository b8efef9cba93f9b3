namespace Client.Battle;

/// <summary>A fight between teams to try, without a time limit. The player may aim.</summary>
public sealed class NPVPTestState : NPVPState
{
    protected override bool IsPlayed(NActor actor) => Field.AutoBattle;

    protected override void Enter()
    {
        base.Enter();
        ThisActorSide = EActorSide.EAS_Attack;
        TimeLimit = FP.Zero;
    }

    protected override void RequestEndLevel(EBattleRes eBR) => ExitLevel(null);
}
