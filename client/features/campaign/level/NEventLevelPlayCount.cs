/*
 * Writes the plays left and the day's free plays on a label, which is enabled only if the chosen
 * kind of level sells plays.
 */
namespace Client.Features;

/// <summary>Shows how often an elite level can still be played today.</summary>
public sealed class NEventLevelPlayCount : Component
{
    private const int OfToday = 11;

    [Authored] public Label label { get; set; } = null!;

    public void SetDailyCountLabel(int levelId, LevelData? levelData)
    {
        var kind = LevelKinds.Chosen;
        label.Enabled = kind.SellsPlays;
        // Held at 0 or above, so -1 left is shown as 0.
        if (label.Enabled && NGlobal.MapInfoList[levelId] is { } map)
            label.Text = NManagerLanguage.TextByKeyAndValue(OfToday, Math.Max(0, kind.PlaysLeft(map, levelData)), map.dailyFreeCount);
    }
}
