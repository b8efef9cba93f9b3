namespace Client.Battle;

/// <summary>A surprise level.</summary>
public sealed class NBeComeState : NPVEState
{
    protected override void RequestEndLevel(EBattleRes eBR) => Field.Reports.SurpriseEnd(this, eBR, ExitLevel);
}
