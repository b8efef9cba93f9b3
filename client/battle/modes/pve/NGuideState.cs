namespace Client.Battle;

/// <summary>The battle that shows a new player how to fight. It has no result.</summary>
public sealed class NGuideState : NPVEState
{
    public override void WinUI(EBattleRes eBR) { }

    public override bool LoseUI(EBattleRes eBR) => false;

    public override void QuitUI(EBattleRes eBR) { }

    public override void ExitLevel(LevelEndData? pLevelEndData) => View.BackToLobby(1);

    protected override void RequestEndLevel(EBattleRes eBR) => ExitLevel(null);
}
