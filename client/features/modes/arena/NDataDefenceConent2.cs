namespace Client.Features;

/// <summary>The team that others meet when they attack, above the list of such fights.</summary>
public sealed class NDataDefenceConent2 : ArenaTeamLeaf
{
    protected override PlayerTeamIndex Slot => PlayerTeamIndex.PlayerTeam_Pvp_Defend;
    protected override EActorSide Side => EActorSide.EAS_Defence;

    protected override void TreeData(string? eventKey, object? data)
    {
        Push("_historyList");
        if (ShowTeam())
            Push("_effectScale");
    }
}
