namespace Client.Features;

/// <summary>The schedule of surprise levels.</summary>
public sealed class NSysBecomeConfigList : NData<NSysBecomeConfig>
{
    /// <summary>The boss of the one that a week is known for.</summary>
    public const int YMId = 150034;

    private List<NSysBecomeConfig> m_todayDatas = [];
    private List<NSysBecomeConfig> m_tomorrowDatas = [];

    /// <summary>The next one with that boss; 0 until there is one.</summary>
    public int YMBecomeId { get; private set; }

    /// <summary>Sorts the schedule into days. They change while the game runs.</summary>
    public void InitDatas()
    {
        m_todayDatas = Sorted(static entry => entry.IsToday());
        m_tomorrowDatas = Sorted(static entry => entry.IsTomorrow());
        if (Sorted(static entry => entry.BossId() == YMId && !entry.IsOver() && entry.IsInWeek()) is [var first, ..])
            YMBecomeId = first.ID;
    }

    public List<NSysBecomeConfig> GetTodayBecomeData() => m_todayDatas;

    public List<NSysBecomeConfig> GetTomorrowBecomeData() => m_tomorrowDatas;

    public static int CompareBecome(NSysBecomeConfig a, NSysBecomeConfig b) =>
        (a.StartTime, a.EndTime, a.SortLine, a.ID).CompareTo((b.StartTime, b.EndTime, b.SortLine, b.ID));

    private List<NSysBecomeConfig> Sorted(Predicate<NSysBecomeConfig> wanted)
    {
        var found = ElementList.FindAll(wanted);
        found.Sort(CompareBecome);
        return found;
    }
}
