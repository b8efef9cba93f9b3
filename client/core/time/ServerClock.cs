namespace Client.Core;

/// <summary>The server's clock, as its last record has told it.</summary>
public static class ServerClock
{
    private static readonly NSyncTimer Since = new();
    private static int? _told;

    /// <summary>Seconds since 1970; -1 until the server has told it.</summary>
    public static int Now => _told is { } time ? Since.NowServerTime(time) : -1;

    /// <summary>Seconds since midnight where the server is.</summary>
    public static int TimeOfDay => (Now + NSyncTimer.ServerTimeZoneSeconds) % NConstValue.OneDay;

    /// <param name="time">Nothing where no server has told it yet.</param>
    public static void Set(int? time)
    {
        _told = time;
        if (time != null)
            Since.Start();
    }
}
