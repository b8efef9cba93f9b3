/*
 * Draws one rival's row and passes a click on to the page. Show has to come before Fight, since it
 * stores both the rival and the page that Fight uses.
 */
namespace Client.Features;

/// <summary>Somebody who stands higher on the masters' ladder.</summary>
public sealed class MasterRival : Component
{
    private MasterGameEnemey _rival = new();
    /// <summary>
    /// Null until Show has run.
    /// </summary>
    private MasterGamePage _page = null!;

    [Authored] public PlayerHeadIcon head { get; set; } = null!;
    [Authored] public Label player { get; set; } = null!;
    [Authored] public Label zone { get; set; } = null!;
    [Authored] public Label rank { get; set; } = null!;
    [Authored] public Label power { get; set; } = null!;
    [Authored] public TrioTeam team { get; set; } = null!;

    public void Show(MasterGameEnemey rival, MasterGamePage page)
    {
        (_rival, _page) = (rival, page);
        // Name, zone, power and team come from this nested card, but the place on the ladder from
        // the rival itself.
        var card = rival.UserCrossServerPvpBaseInfo;
        head.SetPlayerHeadIcon(card.Icon, card.IconKuang, card.UserLevel);
        player.Text = card.UserName;
        zone.Text = NManagerLanguage.TextByKeyAndValue("abroad_server", card.ZoneId);
        rank.Text = rival.Rank.AsText();
        power.Text = card.FightingNum.AsText();
        team.Show(card.CompetitorActors);
    }

    public void Fight() => _page.Fight(_rival);
}
