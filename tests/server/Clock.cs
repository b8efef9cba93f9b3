/*
 * Gives the server a time that stands still until Set or Pass moves it; calendar time and
 * timestamps both come from one field.
 */
namespace Server.Tests;

/// <summary>Time that passes when a test says so.</summary>
internal sealed class Clock : TimeProvider
{
    private DateTimeOffset _now = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);

    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Utc;

    public override TimeZoneInfo LocalTimeZone => Zone;

    /// <summary>
    /// GetTimestamp returns ticks, so elapsed times need this frequency.
    /// </summary>
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => _now;

    public override long GetTimestamp() => _now.Ticks;

    public void Set(DateTimeOffset time) => _now = time;

    public void Pass(TimeSpan time) => _now += time;
}
