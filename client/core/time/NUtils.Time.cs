using System.Globalization;

namespace Client.Core;

public static partial class NUtils
{
    private const int DayHours = 24;

    /// <summary>The server's wall clock at a time of its clock.</summary>
    public static DateTime GetDateTimeByTimestamps(int timestamp) =>
        DateTime.UnixEpoch.AddSeconds((double)timestamp + NSyncTimer.ServerTimeZoneSeconds);

    /// <summary>The device's wall clock at a time of the server's clock.</summary>
    public static DateTime GetLocalDateTimeByTimestamps(int timestamp) => DateTime.UnixEpoch.AddSeconds(timestamp).ToLocalTime();

    /// <summary>
    /// The seconds of a text from a table: since 1970 for a date, whatever the time zone, and since midnight for a time of day.
    /// </summary>
    public static int GetTimestampsByString(string time)
    {
        if (!DateTime.TryParse(time, CultureInfo.InvariantCulture, out var date))
        {
            Log.Warning($"GetTimestamp {time} error");
            return 0;
        }

        return (int)(time.Contains('-') ? date - DateTime.UnixEpoch : date.TimeOfDay).TotalSeconds;
    }

    /// <summary>The server time of a date written in the server's time zone.</summary>
    public static int DateToLocalTime(string date) => GetTimestampsByString(date) - NSyncTimer.ServerTimeZoneSeconds;

    /// <summary>A span of time as "2:05:09".</summary>
    public static string Clock(int seconds) => $"{seconds / 3600}:{seconds / 60 % 60:00}:{seconds % 60:00}";

    /// <summary>The same in full, as "02:05:09".</summary>
    public static string FullClock(int seconds) => $"{seconds / 3600:00}:{ShortClock(seconds % 3600)}";

    /// <summary>A short one as "05:09".</summary>
    public static string ShortClock(int seconds) => $"{seconds / 60:00}:{seconds % 60:00}";

    /// <summary>What the device's clock shows when the server's shows a time of day.</summary>
    public static string ConverToLocalHourMin(string time)
    {
        var game = NGlobal.MGame;
        return GetLocalDateTimeByTimestamps(game.ServerTime() + GetTimestampsByString(time) - game.ServerDayTime())
            .ToString("HH:mm", CultureInfo.InvariantCulture);
    }

    /// <summary>The device's time zone as the server list wants it: "8.0", or "-3.30" west of Greenwich.</summary>
    public static string GetTimeZoneHour() => GetTimeZoneHour(TimeZoneInfo.Local);

    public static string GetTimeZoneHour(TimeZoneInfo zone)
    {
        var local = TimeZoneInfo.ConvertTimeFromUtc(DateTime.UnixEpoch, zone);
        if (local.Day == 1)
            return $"{local.Hour}.0";

        int hour = local.Hour - DayHours + (local.Minute == 0 ? 0 : 1);
        return $"{hour}.{local.Minute}";
    }
}
