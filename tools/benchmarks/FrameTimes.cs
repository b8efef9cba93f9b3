using System.Diagnostics;
using Engine;

namespace Benchmark;

/// <summary>Runs many frames and judges the later half, when everything is warm: how long one takes, and that nothing it allocates recurs.</summary>
internal static class FrameTimes
{
    private const int Frames = 1200;
    private const double Limit = 4;

    /// <param name="what">What the frames are full of.</param>
    /// <param name="before">Done before each frame, which gets its number.</param>
    public static bool Measure(Loop loop, string what, Action<int>? before = null)
    {
        var times = new double[Frames];
        long bytes = 0;
        for (int frame = 0; frame < Frames; frame++)
        {
            if (frame == Frames / 2)
                bytes = GC.GetAllocatedBytesForCurrentThread();
            before?.Invoke(frame);
            long start = Stopwatch.GetTimestamp();
            loop.Step(1 / 60.0);
            times[frame] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        double median = times[(Frames / 2)..].Order().ElementAt(Frames / 4);
        Console.WriteLine($"{what}: {median:0.00} of {Limit} ms a frame, {bytes / (Frames / 2)} bytes");
        return median < Limit && bytes < Frames;
    }
}
