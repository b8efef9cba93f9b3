namespace Client.Features;

/// <summary>One of the fights of three teams that are over. Whoever has lost is grey.</summary>
public sealed class TrioRoundRow : Component
{
    [Authored] public TrioTeam own { get; set; } = null!;
    [Authored] public TrioTeam theirs { get; set; } = null!;

    /// <summary>At the edge of whoever has won.</summary>
    [Authored] public Node ownEdge { get; set; } = null!;
    [Authored] public Node theirEdge { get; set; } = null!;

    public void Show(TrioRound round)
    {
        own.Show(round.Attackers);
        theirs.Show(round.Defenders);
        own.IsGray = round.AttackerWins != true;
        theirs.IsGray = round.AttackerWins != false;
        ownEdge.SetActive(round.AttackerWins == true);
        theirEdge.SetActive(round.AttackerWins == false);
    }
}
