using System.Collections.Concurrent;
using System.Diagnostics;
using Client.Game;
using Engine;
using Server;

namespace Trials;

/// <summary>
/// Plays by tapping whatever is there, without a window and with a server of its own. It tells each fault with the panels that
/// led to it: errors, refusals, panels that can't be left, buttons that can't be touched, battles that don't end, and where the
/// client believes something else than the server keeps. Now and then it sleeps, and tells how much memory the game needs in
/// the lobby, which shouldn't grow. When it is stopped it names the panels that it has
/// never seen and the requests that it has never made.
/// "taps SEED LEVEL MINUTES" taps elsewhere, as a player of another level, and stops by itself.
/// </summary>
internal static class Taps
{
    private const int TapsBetweenNights = 1000;

    /// <summary>Every other night a day ends. A holiday is long enough for the game to miss the player.</summary>
    private static readonly TimeSpan Night = TimeSpan.FromHours(12), Holiday = TimeSpan.FromDays(8);
    private const int NightsAtHome = 5;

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
        // The server lives in the game's time from its start.
        var loop = new Loop { Failed = fault => faults.Enqueue(fault.ToString()) };
        var data = Directory.CreateTempSubdirectory("taps");
        var options = new GameServerOptions { DataFolder = data.FullName, StartLevel = level, Guide = "90000,", Clock = new GameClock(), Log = faults.Enqueue };
        using (var server = new GameServer(options))
        {
            var walker = new Walker(loop, new Random(seed), server.Start().Web, options.ContentFolder, faults.Enqueue);
            var audit = new Audit(server, faults.Enqueue);
            var trail = new Trail();
            int compared = 0, nights = 1;
            var watch = Stopwatch.StartNew();
            for (int taps = 1; !isStopped && watch.Elapsed < time; taps++)
            {
                trail.Note();
                walker.Tap();
                if (Walker.IsSettled && !Walker.SeesResult && (walker.HasAsked || audit.HasDoubts))
                {
                    audit.Compare(walker.TakeRequests());
                    compared++;
                }

                while (faults.TryDequeue(out var fault))
                    Console.WriteLine($"tap {taps}, {trail}: {fault}");

                if (taps >= nights * TapsBetweenNights && Walker.MayLeave)
                {
                    walker.GoHome();
                    Console.WriteLine($"{taps} taps, {compared} comparisons, {trail.Panels} panels, {GC.GetTotalMemory(forceFullCollection: true) / 1_000_000} MB");
                    bool isNewDay = Walker.Sleep(nights++ % NightsAtHome == 0 ? Holiday : Night);
                    server.Look(world => Live(world, NGlobal.MGame.UserID, isNewDay));
                }
            }

            Console.WriteLine($"Never seen: {string.Join(", ", trail.NeverSeen)}");
            Console.WriteLine($"Never asked: {string.Join(", ", walker.NeverAsked)}");
        }

        data.Delete(recursive: true);
    }

    /// <summary>What happens while the player sleeps.</summary>
    private static void Live(World world, long player, bool isNewDay)
    {
        var neighbour = new Neighbour(world, player);
        neighbour.Visit();
        if (!isNewDay)
            return;

        Supplies.Deliver(world, player);
        neighbour.TurnGuildOver();
    }
}
