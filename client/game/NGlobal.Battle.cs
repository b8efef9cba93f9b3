namespace Client.Game;

/// <summary>The managers of the battle being fought; empty outside a battle scene.</summary>
public sealed partial class NGlobal
{
    public static NManagerUpdate ManagerUpdate { get; set; } = null!;
    public static NManagerBattleField MBattleField { get; set; } = null!;
    public static NManagerPhase MPhase { get; set; } = null!;
    public static NBattleFieldTurnState BFTurnState { get; set; } = null!;
    public static NManagerAction MAction { get; set; } = null!;
    public static NManagerAI MAI { get; set; } = new();
    public static NManagerData MData { get; set; } = new();
    public static NManagerDrop MDrop { get; set; } = new();
    public static NBattleFieldBake BFBake { get; set; } = null!;
    public static NDiscrete Discrete { get; set; } = null!;
    public static NCustomRandom CustomRandom { get; set; } = new();

    /// <summary>What shows the battle; without a display it answers everything at once.</summary>
    public static IBattleView BattleView { get; set; } = new NoView();
}
