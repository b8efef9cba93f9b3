namespace Client.Features;

/// <summary>Shows how often an elite level, or all nightmares together, can still be played today.</summary>
public sealed class NEventLevelPlayCount : Component
{
    [Authored] public Label label { get; set; } = null!;

    public void SetDailyCountLabel(int levelId, LevelData? levelData)
    {
        var kind = LevelKinds.Chosen;
        label.Enabled = kind.PlaysText != null;
        if (kind.PlaysText is { } text && NGlobal.MapInfoList[levelId] is { } map)
            label.Text = NManagerLanguage.TextByKeyAndValue(text, Math.Max(0, kind.PlaysLeft(map, levelData)), map.dailyFreeCount);
    }
}
