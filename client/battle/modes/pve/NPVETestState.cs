namespace Client.Battle;

/// <summary>A level to try, with time for everything. Nobody hears of its end.</summary>
public sealed class NPVETestState : NPVEState
{
    protected override void Enter() => TimeLimit = 18000;

    protected override void RequestEndLevel(EBattleRes eBR) => ExitLevel(null);
}
