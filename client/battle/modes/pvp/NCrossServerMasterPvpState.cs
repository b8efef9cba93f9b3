namespace Client.Battle;

/// <summary>A fight for a place on the ladder that several servers share.</summary>
public sealed class NCrossServerMasterPvpState : NPVPState
{
    public override FP HealRatio => Parameters.CrossServerPVPHealRatio;

    protected override void RequestEndLevel(EBattleRes eBR) => Field.Reports.MasterGameEnd(this, eBR, ExitLevel);
}
