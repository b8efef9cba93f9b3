using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// Counts on while the computer sleeps, and when somebody sets its clock. The window and the server in it both go by this,
/// so they always agree.
/// </summary>
/// <param name="zone">Where its days begin and end; null for here.</param>
internal sealed partial class SteadyClock(TimeZoneInfo? zone = null) : TimeProvider
{
    private const int BootTime = 7;

    private readonly DateTimeOffset _date = DateTimeOffset.UtcNow;
    private readonly double _began = Seconds;

    /// <summary>Since some moment before the program's start. A stopwatch would stand on Linux during sleep.</summary>
    public static double Seconds => OperatingSystem.IsLinux() && ReadClock(BootTime, out var time) == 0
        ? time.Seconds + time.Nanoseconds / 1e9
        : Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    public override TimeZoneInfo LocalTimeZone => zone ?? base.LocalTimeZone;

    public override DateTimeOffset GetUtcNow() => _date.AddSeconds(Seconds - _began);

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int ReadClock(int clock, out Moment time);

    private readonly struct Moment
    {
        public readonly nint Seconds, Nanoseconds;
    }
}
