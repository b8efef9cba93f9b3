using System.Globalization;

namespace Client.Core;

public static partial class NUtils
{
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
}
