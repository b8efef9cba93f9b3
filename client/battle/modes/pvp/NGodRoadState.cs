namespace Client.Battle;

/// <summary>A stop of the road above the clouds, held by another player's team. Both sides keep their wounds; the player aims.</summary>
public class NGodRoadState : NPVPState
{
    public override FP HealRatio => Parameters.GodRoadHealRatio;

    protected override void Enter()
    {
        base.Enter();
        InitHPCD();
    }

    /// <summary>Takes over what earlier battles have left of both sides.</summary>
    protected virtual void InitHPCD()
    {
        Carry(CurAttackInfoList, KeptHealth.Road);
        Carry(CurDefenceInfoList, KeptHealth.Road);
    }

    /// <summary>The server hears nothing: whoever leaves hasn't fought.</summary>
    protected override void RequestQuitLevel(EBattleRes eBR) => ExitLevel(null);

    protected override void RequestEndLevel(EBattleRes eBR) =>
        Field.Reports.RoadEnd(this, eBR, HpMpTexts.Of(eBR, monsters: false), () => ExitLevel(null));
}
