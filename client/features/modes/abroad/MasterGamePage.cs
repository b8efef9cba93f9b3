/*
 * Draws the masters' ladder from the state in NGlobal.MGame, and leads from there to a fight or to
 * a change of team. NRequest.RequestMasterGame fills that state and then broadcasts; the page
 * keeps no copy of its own.
 */
namespace Client.Features;

/// <summary>The ladder on which the best of several servers stand.</summary>
public sealed class MasterGamePage : NTreeLeaf
{
    [Authored] public MasterRival[] rivals { get; set; } = [];
    [Authored] public Node nobody { get; set; } = null!;
    [Authored] public Label rank { get; set; } = null!;
    [Authored] public TrioTeam attackTeam { get; set; } = null!;
    [Authored] public TrioTeam defenceTeam { get; set; } = null!;
    [Authored] public ArenaCounter counter { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    public void ChangeAttack() => Change(PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Attack);

    public void ChangeDefence() => Change(PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Defend);

    /// <summary>
    /// The counter decides when the fight may begin. The attack team is read only then, so a change
    /// made in the meantime counts; a missing team is sent as empty strings.
    /// </summary>
    public void Fight(MasterGameEnemey rival) => counter.WhenReady(() =>
    {
        const PlayerTeamIndex Attack = PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Attack;
        var team = Game.GetPlayerTeam(Attack);
        NRequest.MasterGameChallengeStart(rival.Id, team?.PlayerCardIds ?? "", team?.PositionInfos ?? "", rival.Rank);
    });

    protected override void TreeData(string? eventKey, object? data)
    {
        rank.Text = Game.MasterGame.SelfRank.AsText();
        attackTeam.Show(Game.GetPlayerTeamCards((int)PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Attack));
        defenceTeam.Show(Game.GetPlayerTeamCards((int)PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Defend));
        var all = Game.MasterGame.MasterGameEnemey;
        nobody.SetActive(all.Count == 0);
        // With five rows and three rivals, rows 0 to 2 are filled and 3 and 4 hidden; rivals
        // beyond the last row aren't shown.
        for (int i = 0; i < rivals.Length; i++)
        {
            rivals[i].Node.SetActive(i < all.Count);
            if (i < all.Count)
                rivals[i].Show(all[i], this);
        }
    }

    private static void Change(PlayerTeamIndex team) => NRequest.RequestPlayerTeam((int)team, isRoomer: false);
}
