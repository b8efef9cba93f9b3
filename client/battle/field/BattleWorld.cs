namespace Client.Battle;

/// <summary>Puts the managers of one battle into a scene, in the order in which they work.</summary>
public static class BattleWorld
{
    /// <param name="reports">Whom it tells its result; none for battles without a server.</param>
    public static NManagerBattleField Open(Node root, IBattleView view, BattleReports? reports = null)
    {
        NGlobal.BattleView = view;
        NGlobal.MData = new();
        NGlobal.MDrop = new();
        NGlobal.MAI = new();
        NGlobal.CustomRandom = new();
        root.Add<NManagerUpdate>();
        root.Add<NBattleFieldTurnState>();
        root.Add<NManagerPhase>();
        root.Add<NManagerAction>();
        root.Add<NDiscrete>();
        root.Add<NBattleFieldBake>();
        return root.Add(new NManagerBattleField { Reports = reports ?? new() });
    }

    /// <summary>Nothing of a battle can be reached when its scene has gone, but for the figures that its result shows.</summary>
    internal static void Close()
    {
        NGlobal.BattleView = new NoView();
        NGlobal.MDrop = new();
        NGlobal.MAI = new();
        NGlobal.ManagerUpdate = null!;
        NGlobal.BFTurnState = null!;
        NGlobal.MPhase = null!;
        NGlobal.MAction = null!;
        NGlobal.Discrete = null!;
        NGlobal.BFBake = null!;
        NGlobal.MBattleField = null!;
    }
}
