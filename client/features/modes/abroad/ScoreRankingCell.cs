/*
 * Fills one line of the score ranking from the row given to DrawCell, which must be a
 * CrossServerPvpScoreRank and not null.
 */
namespace Client.Features;

/// <summary>Somebody in the week's ranking by score.</summary>
public sealed class ScoreRankingCell : NTableCell
{
    [Authored] public Sprite card { get; set; } = null!;
    [Authored] public PlayerHeadIcon head { get; set; } = null!;
    [Authored] public Label place { get; set; } = null!;
    [Authored] public Label player { get; set; } = null!;
    [Authored] public Label zone { get; set; } = null!;
    [Authored] public Label points { get; set; } = null!;

    public override void DrawCell(int index, object? data)
    {
        var row = (CrossServerPvpScoreRank)data!;
        // The player's own row is found by user id and gets the gold card. The other case names a
        // sprite too, so a cell that is drawn again for somebody else doesn't stay gold.
        card.SpriteName = row.Enemies.UserId == NGlobal.MGame.UserID ? "card_gold" : "card";
        head.SetPlayerHeadIcon(row.Enemies.Icon, row.Enemies.IconKuang, row.Enemies.UserLevel);
        place.Text = row.Rank.AsText();
        player.Text = row.Enemies.UserName;
        zone.Text = NManagerLanguage.TextByKeyAndValue("abroad_server", row.Enemies.ZoneId);
        points.Text = row.Score.AsText();
    }
}
