/*
 * Turns total experience into progress within the current level, measured between the thresholds
 * of that level and the next.
 */
namespace Client.Scene;

/// <summary>Shows how far the player is on the way to the next level.</summary>
public sealed class NEventPlayerExpShow : NTreeLeaf
{
    /// <summary>
    /// The key of a language text, not a level to compare with.
    /// </summary>
    private const int HighestLevel = 360;

    [Authored] public Label m_label { get; set; } = null!;
    [Authored] public Bar m_slider { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        var player = NGlobal.MGame.playerInfo;
        var levels = NGlobal.PlayerRankInfoList;
        if (!player.HasUserId)
            return;

        // No entry for the next level counts as the top, whatever the experience.
        if (levels[player.Level + 1] is not { } next)
        {
            m_label.Text = NManagerLanguage.TextByKeyAndValue(HighestLevel);
            m_slider.Value = 1;
        }
        else if (levels[player.Level] is { } level)
        {
            // Thresholds of 100 and 250 with 160 points give "60/150" and a bar at 0.4.
            int has = player.Exp - level.exp, needs = next.exp - level.exp;
            m_label.Text = $"{has}/{needs}";
            m_slider.Value = (float)has / needs;
        }
        else
        {
            Log.Error($"There is no level {player.Level}.");
        }
    }
}
