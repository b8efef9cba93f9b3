using System.Collections.Concurrent;
using System.Diagnostics;
using Client.Game;
using Client.Scene;
using Client.Ui;
using Engine;
using Server;

namespace Trials;

/// <summary>
/// Plays by tapping whatever is there, without a window and with a server of its own. It tells each fault with the panels that
/// led to it: errors, refusals, panels that can't be left, buttons that can't be touched, battles that don't end, and where the
/// client believes something else than the server keeps. Now and then it sleeps for half a day, and tells how much memory the
/// game needs in the lobby, which shouldn't grow. When it is stopped it names the panels that it has never seen.
/// "taps SEED LEVEL MINUTES" taps elsewhere, as a player of another level, and stops by itself.
/// </summary>
internal static class Taps
{
    private const int TapsBetweenNights = 2500;
    private const int PanelsTold = 6;

    public static void Run(string[] args)
    {
        int seed = args.Length > 0 ? int.Parse(args[0]) : 1;
        int level = args.Length > 1 ? int.Parse(args[1]) : 30;
        var time = TimeSpan.FromMinutes(args.Length > 2 ? int.Parse(args[2]) : int.MaxValue);
        var faults = new ConcurrentQueue<string>();
        Log.Write = (kind, text) =>
        {
            if (kind == LogLevel.Error)
                faults.Enqueue(text);
        };

        bool isStopped = false;
        Console.CancelKeyPress += (_, key) => isStopped = key.Cancel = true;
        var data = Directory.CreateTempSubdirectory("taps");
        var options = new GameServerOptions { DataFolder = data.FullName, StartLevel = level, Guide = "90000,", Clock = new GameClock(), Log = faults.Enqueue };
        using (var server = new GameServer(options))
        {
            var walker = new Walker(new Random(seed), server.Start().Web, options.ContentFolder, faults.Enqueue);
            var audit = new Audit(server, faults.Enqueue);
            var panels = new Queue<string>();
            var seen = new HashSet<string>();
            int compared = 0, night = TapsBetweenNights;
            var watch = Stopwatch.StartNew();
            for (int taps = 1; !isStopped && watch.Elapsed < time; taps++)
            {
                string panel = NViewContainerBase.Instance?.TopViewName() ?? "none";
                if (panels.LastOrDefault() != panel)
                    panels.Enqueue(panel);
                if (panels.Count > PanelsTold)
                    panels.Dequeue();
                seen.UnionWith(Walker.PanelsInSight);

                walker.Tap();
                if (Walker.IsSettled && (walker.HasAsked || audit.HasDoubts))
                {
                    audit.Compare(walker.TakeRequests());
                    compared++;
                }

                while (faults.TryDequeue(out var fault))
                    Console.WriteLine($"tap {taps}, {string.Join(" > ", panels)}: {fault}");

                if (taps >= night && !NGlobal.MGame.IsInGame)
                {
                    night += TapsBetweenNights;
                    walker.GoHome();
                    Console.WriteLine($"{taps} taps, {compared} comparisons, {seen.Count} panels, {GC.GetTotalMemory(forceFullCollection: true) / 1_000_000} MB");
                    walker.Sleep();
                }
            }

            Console.WriteLine($"Never seen: {string.Join(", ", LobbyPanels.All.Select(static panel => panel.Name).Except(seen))}");
        }

        data.Delete(recursive: true);
    }
}
