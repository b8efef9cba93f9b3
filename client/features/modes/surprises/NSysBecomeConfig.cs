using System.Globalization;

namespace Client.Features;

/// <summary>A surprise: one level or some difficulties, open for a time.</summary>
[Keys("ID", "ID")]
public sealed partial class NSysBecomeConfig : NDataElement
{
    private const int Anchored = 9;

    /// <summary>As the table has them: since 1970 by the server's wall clock, or since midnight for those that come every day.</summary>
    private int _start, _end;

    [Column("SORT_LINE")] public int SortLine { get; init; }
    [Column("TYPE")] public int Type { get; init; }
    [Column("SUB_TYPE")] public int SubType { get; init; }

    /// <summary>Its difficulties.</summary>
    [Column("SYS_LEVEL_ID", Split = ";")] public int[] SysLevelId { get; init; } = [];
    [Column("DAILY_COUNT")] public int DailyCount { get; init; }

    public bool IsZhuBo => Type == Anchored;

    /// <summary>Whether it is one of those that come and go quickly.</summary>
    public bool IsEmegent => SubType == (int)BecomeSubType.EMEGENT;

    public int FirstLevelId => SysLevelId.FirstOrDefault();

    /// <summary>The window in server time.</summary>
    public int StartTime => At(_start, 0);
    public int EndTime => At(_end, 1);

    private bool IsDaily => _start < GameDay.Length;

    private static int Now => NGlobal.MGame.ServerTime();

    public override void LoadData(NCSVElement element) =>
        (_start, _end) = (NUtils.GetTimestampsByString(element.Value("START_TIME")), NUtils.GetTimestampsByString(element.Value("END_TIME")));

    public List<int> GetThisMapAllLevelId() => [.. SysLevelId];

    public int BossId() => NGlobal.MapInfoList[FirstLevelId]?.monsterBoss.FirstOrDefault() ?? 0;

    public bool IsOpen() => StartTime <= Now && Now <= EndTime;

    public bool IsOver() => Now >= EndTime;

    public bool IsComing() => !IsOver() && !IsOpen();

    /// <summary>Its whole window lies in the present day.</summary>
    public bool IsToday() => IsWithin(GameDay.Start, days: 1);

    public bool IsTomorrow() => IsDaily || IsWithin(GameDay.Start + GameDay.Length, days: 1);

    public bool IsInWeek() => IsWithin(GameDay.Start, days: 7);

    /// <summary>The seconds for which it stays open.</summary>
    public int OpenLeftTime() => IsOpen() ? EndTime - Now : 0;

    /// <summary>The seconds until it opens.</summary>
    public int OpenNextTime() => IsComing() ? StartTime - Now : 0;

    public string StartHourAndMin() => HourAndMin(StartTime);

    public string EndHourAndMin() => HourAndMin(EndTime);

    private static string HourAndMin(int time) => NUtils.GetDateTimeByTimestamps(time).ToString("HH:mm", CultureInfo.InvariantCulture);

    /// <param name="edge">1 if the last moment of a day belongs to it.</param>
    private static int At(int written, int edge) => written >= GameDay.Length
        ? written - NSyncTimer.ServerTimeZoneSeconds
        : GameDay.Start - GameDay.Begins + written + (written < GameDay.Begins + edge ? GameDay.Length : 0);

    private bool IsWithin(int start, int days) => StartTime >= start && EndTime <= start + days * GameDay.Length;
}
