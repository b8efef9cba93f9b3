namespace Benchmark;

/// <summary>
/// Measures the parts of a battle that run often. Each says how long one run takes, what it allocates and what it may take;
/// the program fails when one takes longer or allocates.
/// </summary>
internal static class BattleBenchmark
{
    public static int Run(string[] args)
    {
        bool good = ChapterBenchmark.Run(args.Length > 0 ? args[0] : "artifacts/content");
        Measure[] all = [TrackBenchmark.Crowded()];
        foreach (var measure in all)
        {
            var (microseconds, bytes) = measure.Run();
            good &= microseconds <= measure.Limit && bytes == 0;
            Console.WriteLine($"{measure.Name}: {microseconds:0.0} of {measure.Limit} microseconds, {bytes} bytes");
        }

        return good ? 0 : 1;
    }
}
