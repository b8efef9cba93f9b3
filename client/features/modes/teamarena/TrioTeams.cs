namespace Client.Features;

/// <summary>The player's own teams, for attack or for defence.</summary>
public sealed class TrioTeams : NTreeLeaf
{
    /// <summary>1 for attack, 2 for defence.</summary>
    [Authored] public int kind { get; set; }
    [Authored] public TrioTeam[] team { get; set; } = [];

    public void ChangeFirst() => NRequest.ChooseTrioTeam(kind, 1);

    public void ChangeSecond() => NRequest.ChooseTrioTeam(kind, 2);

    public void ChangeThird() => NRequest.ChooseTrioTeam(kind, 3);

    public void PlaceFirst() => Place(1);

    public void PlaceSecond() => Place(2);

    public void PlaceThird() => Place(3);

    protected override void TreeData(string? eventKey, object? data)
    {
        var arena = NGlobal.MGame.APvpPackage;
        for (int i = 0; i < team.Length; i++)
            team[i].Show(NManagerGame.ParsePlayerTeam(arena.GetPlayerTeam(kind, i + 1)), arena.GetShenShou(kind, i + 1));
    }

    /// <summary>Lets the player say where a team's heroes stand.</summary>
    private void Place(int teamIndex) => Views.Over("UICardStance", NIntent.With(
        ("teamIndex", (int)NDataTeamPackage.TrioSlot(kind, teamIndex)), ("cardIds", NManagerGame.ParsePlayerTeam(NGlobal.MGame.APvpPackage.GetPlayerTeam(kind, teamIndex)))));
}
