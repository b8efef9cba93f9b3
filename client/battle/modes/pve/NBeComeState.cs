namespace Client.Battle;

/// <summary>A surprise level.</summary>
public sealed class NBeComeState : NPVEState
{
    /// <summary>For its stars all launches count, so those before the boss leave fewer for him.</summary>
    public override void UpdateTurnCount(int iTurnCount)
    {
        base.UpdateTurnCount(iTurnCount);
        if (!Field.IsBossPhase)
            Field.RoundLimit--;
    }

    protected override void RequestEndLevel(EBattleRes eBR) => Field.Reports.SurpriseEnd(this, eBR, ExitLevel);
}
