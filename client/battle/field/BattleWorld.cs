namespace Client.Battle;

/// <summary>Puts the managers of one battle into a scene, in the order in which they work.</summary>
public static class BattleWorld
{
    public static NManagerBattleField Open(Node root, IBattleView view)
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
        return root.Add<NManagerBattleField>();
    }
}
