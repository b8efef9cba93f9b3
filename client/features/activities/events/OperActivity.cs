namespace Client.Features;

/// <summary>An activity that the server sets up by itself, with texts and pictures; its goals are in the <see cref="NDataBehaviorPackage"/>.</summary>
public sealed class OperActivity
{
    private static readonly ActivityType[] DoubleRewards =
        [ActivityType.ACTIVITY_PVE, ActivityType.ACTIVITY_PRACTICE, ActivityType.ACTIVITY_MPVP, ActivityType.ACTIVITY_BECOME];

    /// <summary>The types that want to be looked at when they are new.</summary>
    private static readonly int[] News = [6, 8, 9, 10, 11, 12, 13, 14];

    public int Id { get; set; }
    public string Caption { get; set; } = "";
    public string Title { get; set; } = "";
    public string Content { get; set; } = "";
    public string CaptionResource { get; set; } = "";
    public string BackgroundResource { get; set; } = "";
    public int StartTime { get; set; }
    public int EndTime { get; set; }
    public int Type { get; set; }
    public string Oper { get; set; } = "";
    public int SortedLine { get; set; }
    public int ProductType { get; set; }
    public int SuperValuePercent { get; set; }
    public string ItemIds { get; set; } = "";
    public int Rounds { get; set; }
    public List<int> activityItemIds { get; } = [];

    internal bool IsNews => News.Contains(Type);

    /// <summary>The goal that crowns the others; it isn't among them. Scripts may set it, which changes nothing.</summary>
    public ActivityItemInfo? WeaponActivityFinishIdItemInfo
    {
        get => Goals.LastOrDefault(IsCrown);
        set { }
    }

    private IEnumerable<ActivityItemInfo> Goals =>
        activityItemIds.Select(NGlobal.MGame.BehaviorPackage.GetActivityItemInfoByItemId).OfType<ActivityItemInfo>();

    public List<ActivityItemInfo> GetAllActivityItemInfo() => [.. Goals.Where(static goal => !IsCrown(goal))];

    public List<ActivityItemInfo> GetActivityItemInfoByTabID(int tabId) => [.. Goals.Where(goal => goal.TabId == tabId)];

    /// <summary>Whether it makes some battles worth more.</summary>
    public bool IsInActivity() => GetAllActivityItemInfo().Exists(item => DoubleRewards.Contains((ActivityType)item.ActivityType));

    private static bool IsCrown(ActivityItemInfo goal) => goal.ActivityType == (int)ActivityType.HOLY_WEAPON_ACTIVITY_FINISH;
}
