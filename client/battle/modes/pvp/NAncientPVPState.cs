namespace Client.Battle;

/// <summary>A battle of the ancient dungeon against heroes. The player aims.</summary>
public sealed class NAncientPVPState : NPVPState
{
    protected override void RequestEndLevel(EBattleRes eBR) => Field.Reports.AncientEnd(eBR, ExitLevel);
}
