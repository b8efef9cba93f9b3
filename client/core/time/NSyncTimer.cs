namespace Client.Core;

/// <summary>
/// Counts the seconds since a record came from the server. The device's own date may be wrong, so the server's clock is
/// always worked out from the time in a record and these seconds.
/// </summary>
public sealed class NSyncTimer
{
    /// <summary>What the server sends in place of seconds when gold has no free draw left today. That never counts down to a free one.</summary>
    private const int NotToday = -9;

    private static DateTime? m_firstTime;

    /// <summary>Exact: between two rounded times can lie a second more than has passed, and the server would refuse what comes too early.</summary>
    private TimeSpan _start;

    /// <summary>What the server's wall clock is ahead of universal time.</summary>
    public static int ServerTimeZoneSeconds { get; set; }

    /// <summary>On the clock of <see cref="GetLocalTime"/>.</summary>
    public float StartTime { get => (float)_start.TotalSeconds; set => _start = TimeSpan.FromSeconds(value); }

    private static TimeSpan LocalTime => Time.UtcNow - (m_firstTime ??= Time.UtcNow);

    /// <summary>Whole seconds since this was first asked.</summary>
    public static int GetLocalTime() => (int)LocalTime.TotalSeconds;

    public void Start() => _start = LocalTime;

    /// <summary>
    /// Another record takes the place of the last one. If it tells just what the clock says, the clock keeps its part of a second, or it would fall
    /// behind with each point that grows back. One with the old time is no newer.
    /// </summary>
    public void Follow(int before, int time)
    {
        int passed = time - before;
        if (passed == FromSyncToNow())
            _start += TimeSpan.FromSeconds(passed);
        else if (passed != 0)
            Start();
    }

    public int FromSyncToNow() => (int)(LocalTime - _start).TotalSeconds;

    public int NowServerTime(int currentTime) => currentTime + FromSyncToNow();

    /// <summary>What is left of seconds that were left when the record came.</summary>
    public int FullTime(int fullTime) => fullTime - FromSyncToNow();

    public int FullRMBTime(int fullTime) => FullTime(fullTime);

    public int FullCompetitionTime(int fullTime) => FullTime(fullTime);

    public int FullGoldTime(int fullTime) => fullTime == NotToday ? 1 : FullTime(fullTime);

    /// <summary>The seconds until a time of the server's clock, which said <paramref name="currentTime"/> when the record came.</summary>
    public int FullResidueTime(int fullTime, int currentTime) => fullTime - currentTime - FromSyncToNow();

    /// <summary>The seconds until the next unit of a value that grows by one every <paramref name="cdtime"/> seconds.</summary>
    public int NowResidueTime(int fullTime, int currentTime, int cdtime) => FullResidueTime(fullTime, currentTime) % cdtime;

    /// <summary>The present amount of such a value.</summary>
    public int NowValue(int fulltime, int currenttime, int cdtime, int max)
    {
        int left = FullResidueTime(fulltime, currenttime);
        return left < 1 ? max : max - (left + cdtime - 1) / cdtime;
    }

    public DateTime NowServerDate(int currentTime) => NUtils.GetDateTimeByTimestamps(currentTime);
}
