namespace Client.Features;

/// <summary>Shows how often an elite level can still be played today.</summary>
public sealed class NEventLevelPlayCount : Component
{
    private const int LeftOfToday = 11;

    [Authored] public Label label { get; set; } = null!;

    public void SetDailyCountLabel(int levelId, LevelData? levelData)
    {
        label.Enabled = LevelKinds.Chosen.SellsPlays;
        if (!label.Enabled || NGlobal.MapInfoList[levelId] is not { } map)
            return;

        int left = Math.Max(0, map.dailyFreeCount - (levelData?.DailyCount ?? 0));
        label.Text = NManagerLanguage.TextByKeyAndValue(LeftOfToday, left, map.dailyFreeCount);
    }
}
