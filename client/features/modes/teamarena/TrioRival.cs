/*
 * Shows one rival in the list and starts the fight against them, either from the row itself or
 * from the info window. Show must run first, because Fight and Look use the rival and the list
 * that it stores.
 */
namespace Client.Features;

/// <summary>Somebody to challenge with three teams; the first hero of each of theirs is seen.</summary>
public sealed class TrioRival : Component
{
    private APVPCompetitor _rival = new();
    private TrioRivals _list = null!;

    [Authored] public PlayerHeadIcon head { get; set; } = null!;
    [Authored] public Label player { get; set; } = null!;
    [Authored] public Label rank { get; set; } = null!;
    [Authored] public Label wins { get; set; } = null!;
    [Authored] public NActorIcon[] leaders { get; set; } = [];

    public void Show(APVPCompetitor rival, TrioRivals list)
    {
        (_rival, _list) = (rival, list);
        head.SetPlayerHeadIcon(rival.Icon, rival.IconKuang, rival.UserLevel);
        player.Text = rival.UserName;
        rank.Text = rival.CurrentRank.AsText();
        wins.Text = NManagerLanguage.TextByKeyAndValue("apvp_wins", rival.WinNum);
        var teams = TrioInfo.TeamsOf(rival);
        for (int i = 0; i < leaders.Length; i++)
        {
            // A team without heroes hides its icon and is not indexed, since teams[i][0] would
            // throw on an empty list.
            leaders[i].Node.SetActive(teams[i].Count > 0);
            if (teams[i].Count > 0)
                leaders[i].SetActorInfo(teams[i][0]);
        }
    }

    public void Fight() => _list.counter.WhenReady(() => NRequest.APVPStartRequest(_rival));

    /// <summary>
    /// Hands over the row's own Fight, so a fight begun in the window also passes through the
    /// counter's WhenReady.
    /// </summary>
    public void Look() => _list.info.Show(_rival, Fight);
}
