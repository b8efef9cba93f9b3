namespace Client.Battle;

/// <summary>A surprise level.</summary>
public sealed class NBeComeState : NPVEState
{
    protected override void RequestEndLevel(EBattleRes eBR) => BattleReports.Current.SurpriseEnd(this, eBR, ExitLevel);
}
