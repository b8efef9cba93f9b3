namespace Client.Features;

/// <summary>The cards that give something every day. They end by the server's clock, without any word from it.</summary>
public sealed partial class NDataProductPackage
{
    /// <summary>The state of a weekly card that was bought and isn't over.</summary>
    public const int WeekCardRuns = 2;

    private const int NoWeekRecord = 0;
    private const int NoWeekCard = 1;
    private const int WeekCardIsOver = 3;

    private const int DaySeconds = 24 * 60 * 60;
    private const int HourSeconds = 60 * 60;

    public MonthlyCardInfo? MonthlyCardInfo { get; set; }
    public WeekCardInfo? WeekCardInfo { get; set; }
    public bool LifeCard { get; set; }

    public bool HasBoughtLifeCard() => LifeCard;

    public bool MonthlyCardEffect() => MonthlyLeftDay() != 0;

    /// <summary>A day that has begun counts whole.</summary>
    public int MonthlyLeftDay() => (int)DaysUntil(MonthlyCardInfo?.EndTime ?? 0);

    public (int Days, int Hours) GetMonthlyLeftTimes() => DaysAndHours(SecondsUntil(MonthlyCardInfo?.EndTime ?? 0));

    public bool IsCanBuyMonthlyTime() => NextBuyMonthlyTime() == 0;

    public int NextBuyMonthlyTime() => (int)DaysUntil(MonthlyCardInfo?.NextPurchaseTime ?? 0);

    public int WeekCardInfoState() => WeekCardInfo switch
    {
        null => NoWeekRecord,
        { IsWeekCard: false } => NoWeekCard,
        _ => GetWeekCardLeftTimes().Active ? WeekCardRuns : WeekCardIsOver,
    };

    public (int Days, int Hours, bool Active) GetWeekCardLeftTimes()
    {
        long left = SecondsUntil(WeekCardInfo?.EndTime ?? 0);
        var (days, hours) = DaysAndHours(left);
        return (days, hours, left > 0);
    }

    private static long SecondsUntil(long time) => Math.Max(0, time - NGlobal.MGame.ServerTime());

    private static long DaysUntil(long time) => (SecondsUntil(time) + DaySeconds - 1) / DaySeconds;

    private static (int Days, int Hours) DaysAndHours(long seconds) => ((int)(seconds / DaySeconds), (int)(seconds / HourSeconds % 24));
}
