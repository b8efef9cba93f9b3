namespace Client.Features;

/// <summary>The goals of the days, and the rewards for doing many of them.</summary>
public sealed class NSysCeremonyList : NData<NSysCeremony>
{
    private List<NSysCeremony> m_endRewardList = [];

    public override void Load(string text)
    {
        base.Load(text);
        m_endRewardList = [.. ElementList.Where(static goal => goal.Type == (int)ActivityType.CEREMONY_OVER_NUM)
            .OrderByDescending(static goal => goal.Target).ThenBy(static goal => goal.ID)];
    }

    /// <param name="index">The tab of the day.</param>
    public List<int> GetItemsByDayAndIndex(int day, int index) =>
        [.. ElementList.Where(goal => goal.DayOpen == day && goal.Index == index)
            .OrderBy(static goal => goal.SortLine).ThenBy(static goal => goal.ID).Select(static goal => goal.ID)];

    /// <summary>The last tab of a day.</summary>
    public int GetDayIndexCount(int day) => ElementList.Where(goal => goal.DayOpen == day).Select(static goal => goal.Index).DefaultIfEmpty().Max();

    public NSysCeremony? GetMaxEndReward() => m_endRewardList.FirstOrDefault();

    public List<NSysCeremony> GetEndRewards() => m_endRewardList;

    public List<NSysCeremony> GetEndRewards2() => [.. ElementList.Where(static goal => goal.Type == (int)ActivityType.NEXT_WEEK_CEREMONY_SCORE)];

    public List<NSysCeremony> GetCeremonys() => [.. ElementList.Where(static goal => !IsEndReward(goal))];

    /// <summary>Rewards for the number of goals that were done, and for the points that they bring.</summary>
    private static bool IsEndReward(NSysCeremony goal) => (ActivityType)goal.Type is ActivityType.CEREMONY_OVER_NUM or ActivityType.NEXT_WEEK_CEREMONY_SCORE;
}
