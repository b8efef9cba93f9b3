namespace Client.Battle;

/// <summary>A fight for score against somebody of another server.</summary>
public sealed class NCrossServerScorePvpState : NPVPState
{
    public override FP HealRatio => Parameters.CrossServerPVPHealRatio;

    protected override void RequestEndLevel(EBattleRes eBR) => Field.Reports.ScoreGameEnd(this, eBR, ExitLevel);
}
