using System.Diagnostics;

namespace Benchmark;

/// <param name="Name">What is measured.</param>
/// <param name="Limit">In microseconds.</param>
internal sealed record Measure(string Name, double Limit, Action Once)
{
    private const int Rounds = 25;
    private const int RunsPerRound = 400;

    /// <summary>The median time of one run, and the bytes that all runs of the last round have left.</summary>
    public (double Microseconds, long Bytes) Run()
    {
        var times = new double[Rounds];
        long bytes = 0;
        for (int round = 0; round < Rounds; round++)
        {
            // The first rounds only let the compiler see which code is hot.
            Thread.Sleep(round < Rounds / 2 ? 20 : 0);
            long before = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            for (int run = 0; run < RunsPerRound; run++)
                Once();
            times[round] = Stopwatch.GetElapsedTime(start).TotalMicroseconds / RunsPerRound;
            bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        }

        return (times[(Rounds / 2)..].Order().ElementAt(Rounds / 4), bytes);
    }
}
