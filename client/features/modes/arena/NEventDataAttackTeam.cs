namespace Client.Features;

/// <summary>The team that attacks. The value says which of the saved ones that is.</summary>
public sealed class NEventDataAttackTeam : ArenaTeamLeaf
{
    private PlayerTeamIndex playerTeamIndex = PlayerTeamIndex.PlayerTeam_Pvp_Attack;

    protected override PlayerTeamIndex Slot => playerTeamIndex;
    protected override EActorSide Side => EActorSide.EAS_Attack;

    protected override Double3? FirstPlace(bool withBeast) => new(withBeast ? -235 : -225, -15, 0);

    public void ClickReformAttackHero() => ClickReformHero();

    protected override void TreeData(string? eventKey, object? data)
    {
        playerTeamIndex = data as PlayerTeamIndex? ?? playerTeamIndex;
        ShowTeam();
    }
}
