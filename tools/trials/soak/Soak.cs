using System.Diagnostics;

namespace Trials;

/// <summary>
/// Fights made-up battles, one after another, until it is told to stop. Each is fought twice. It names the battles that
/// throw, stand still, never end or go another way the second time; "soak SEED" fights one of them again.
/// </summary>
internal static class Soak
{
    public static int Run(string[] args)
    {
        string content = Environment.GetEnvironmentVariable("CONTENT") ?? "artifacts/content";
        NLoadResource.Source = new TextFolder(content);
        NLoadResource.LoadAsync(_ => { }).Wait();

        bool once = args.Length > 0;
        int seed = once ? int.Parse(args[0]) : Environment.TickCount & 0xffffff;
        var said = new List<string>();
        Log.Write = (level, text) =>
        {
            if (level == LogLevel.Error)
                said.Add(text);
        };

        var watch = Stopwatch.StartNew();
        int fought = 0, bad = 0;
        do
        {
            said.Clear();
            var first = new MadeUpBattle(seed);
            var second = new MadeUpBattle(seed);
            string? fault = first.Fight() ?? second.Fight() ?? said.FirstOrDefault() ?? Drift(first.Fingerprints, second.Fingerprints) ?? first.Replay();
            if (fault != null)
            {
                bad++;
                Console.WriteLine($"seed {seed}, {first.Name}: {fault}");
            }

            if (++fought % 1000 == 0)
                Console.WriteLine($"{fought} battles in {watch.Elapsed.TotalMinutes:0} minutes, {bad} faults");
            seed++;
        }
        while (!once);

        return bad;
    }

    private static string? Drift(List<ulong> one, List<ulong> other)
    {
        int turn = one.Zip(other).TakeWhile(static pair => pair.First == pair.Second).Count();
        return turn < Math.Max(one.Count, other.Count) ? $"goes another way the second time in turn {turn + 1}" : null;
    }
}
