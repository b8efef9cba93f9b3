namespace Client.Features;

/// <summary>The player's own teams, for attack or for defence.</summary>
public sealed class TrioTeams : NTreeLeaf
{
    /// <summary>1 for attack, 2 for defence.</summary>
    [Authored] public int kind { get; set; }
    [Authored] public TrioTeam[] team { get; set; } = [];

    public void ChangeFirst() => NRequest.ChooseArenaTeam(kind, 1);

    public void ChangeSecond() => NRequest.ChooseArenaTeam(kind, 2);

    public void ChangeThird() => NRequest.ChooseArenaTeam(kind, 3);

    protected override void TreeData(string? eventKey, object? data)
    {
        var arena = NGlobal.MGame.APvpPackage;
        for (int i = 0; i < team.Length; i++)
            team[i].Show(NManagerGame.ParsePlayerTeam(arena.GetPlayerTeam(kind, i + 1)), arena.GetShenShou(kind, i + 1));
    }
}
