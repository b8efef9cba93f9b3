namespace Client.Features;

/// <summary>The cards that give something every day. They end by the server's clock, without any word from it.</summary>
public sealed partial class NDataProductPackage
{
    /// <summary>The state of a weekly card that was bought and isn't over.</summary>
    public const int WeekCardRuns = 2;

    private const int NoWeekRecord = 0;
    private const int NoWeekCard = 1;
    private const int WeekCardIsOver = 3;

    public MonthlyCardInfo? MonthlyCardInfo { get; set; }
    public WeekCardInfo? WeekCardInfo { get; set; }
    public bool LifeCard { get; set; }

    /// <summary>What the cards bring each day.</summary>
    public int MonthCardDailyRewardDiamond => DailyDiamonds(ActivityType.MONTH_AWARDS);
    public int LiftCardDailyRewardDiamond => DailyDiamonds(ActivityType.LIFE_LONG_CARD);

    public bool HasBoughtLifeCard() => LifeCard;

    public bool MonthlyCardEffect() => MonthlyLeftDay() != 0;

    /// <summary>A day that has begun counts whole.</summary>
    public int MonthlyLeftDay() => (int)DaysUntil(MonthlyCardInfo?.EndTime ?? 0);

    /// <summary>Days and hours.</summary>
    public List<int> GetMonthlyLeftTimes() => DaysAndHours(SecondsUntil(MonthlyCardInfo?.EndTime ?? 0));

    public bool IsCanBuyMonthlyTime() => NextBuyMonthlyTime() == 0;

    public int NextBuyMonthlyTime() => (int)DaysUntil(MonthlyCardInfo?.NextPurchaseTime ?? 0);

    public int WeekCardInfoState() => WeekCardInfo switch
    {
        null => NoWeekRecord,
        { IsWeekCard: false } => NoWeekCard,
        _ => SecondsUntil(WeekCardInfo.EndTime) > 0 ? WeekCardRuns : WeekCardIsOver,
    };

    /// <summary>Days, hours, and whether there is anything left.</summary>
    public List<object> GetWeekCardLeftTimes()
    {
        long left = SecondsUntil(WeekCardInfo?.EndTime ?? 0);
        return [.. DaysAndHours(left), left > 0];
    }

    private static long SecondsUntil(long time) => Math.Max(0, time - NGlobal.MGame.ServerTime());

    private static long DaysUntil(long time) => (SecondsUntil(time) + NConstValue.OneDay - 1) / NConstValue.OneDay;

    private static List<int> DaysAndHours(long seconds) => [(int)(seconds / NConstValue.OneDay), (int)(seconds / NConstValue.OneHour % 24)];

    private static int DailyDiamonds(ActivityType card) =>
        NGlobal.SysActivityList.ElementList.Find(task => task.Type == (int)card)?.AwardCountByIndex(0) ?? 0;
}
