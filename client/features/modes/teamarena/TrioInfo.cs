/*
 * Fills a window with a rival's head, rank, wins and teams, and starts the fight through a
 * callback from whoever opened it. TeamsOf and BeastsOf turn the numbered properties into arrays
 * whose indexes match, so beast 0 belongs to team 0.
 */
namespace Client.Features;

/// <summary>Another player's three teams. A touch beside it closes it.</summary>
public sealed class TrioInfo : Component
{
    /// <summary>
    /// Does nothing until Show has put in a real callback, so Fight needs no null check.
    /// </summary>
    private Action _fight = static () => { };

    [Authored] public PlayerHeadIcon head { get; set; } = null!;
    [Authored] public Label player { get; set; } = null!;
    [Authored] public Label rank { get; set; } = null!;
    [Authored] public Label wins { get; set; } = null!;
    [Authored] public TrioTeam[] team { get; set; } = [];

    public static IReadOnlyList<CompetitorActor>[] TeamsOf(APVPCompetitor rival) => [rival.Team1Actors, rival.Team2Actors, rival.Team3Actors];

    public static CompetitorShenShou?[] BeastsOf(APVPCompetitor rival) => [rival.CompetitorShenShou1, rival.CompetitorShenShou2, rival.CompetitorShenShou3];

    public void Show(APVPCompetitor rival, Action fight)
    {
        _fight = fight;
        Node.SetActive(true);
        head.SetPlayerHeadIcon(rival.Icon, rival.IconKuang, rival.UserLevel);
        player.Text = rival.UserName;
        rank.Text = rival.CurrentRank.AsText();
        wins.Text = NManagerLanguage.TextByKeyAndValue("apvp_wins", rival.WinNum);
        var teams = TeamsOf(rival);
        var beasts = BeastsOf(rival);
        // Both arrays hold three entries, so the authored team array must not be longer.
        for (int i = 0; i < team.Length; i++)
            team[i].Show(teams[i], beasts[i]);
    }

    public void Fight() => _fight();

    public void Close() => Node.SetActive(false);
}
