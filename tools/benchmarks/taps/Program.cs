// Plays by tapping whatever is there until it is told to stop, without a window and with a server of its own. It tells each
// fault with the panels that led to it, and now and then how much memory the game needs in the lobby, which shouldn't grow.
// "taps SEED LEVEL" taps elsewhere, as a player of another level.

using System.Collections.Concurrent;
using Benchmark;
using Client.Ui;
using Engine;
using Server;

const int TapsBetweenMeasures = 2500;
const int PanelsTold = 6;

int seed = args.Length > 0 ? int.Parse(args[0]) : 1;
int level = args.Length > 1 ? int.Parse(args[1]) : 30;
var faults = new ConcurrentQueue<string>();
Log.Write = (kind, text) =>
{
    if (kind == LogLevel.Error)
        faults.Enqueue(text);
};

var data = Directory.CreateTempSubdirectory("taps");
Console.CancelKeyPress += (_, _) => data.Delete(recursive: true);
var options = new GameServerOptions { DataFolder = data.FullName, StartLevel = level, Guide = "90000,", Log = faults.Enqueue };
using var server = new GameServer(options);
var player = new Player(new Random(seed), server.Start().Web, options.ContentFolder, e => faults.Enqueue(e.ToString()));

var panels = new Queue<string>();
var seen = new HashSet<string>();
for (int taps = 1; ; taps++)
{
    string panel = NViewContainerBase.Instance?.TopViewName() ?? "none";
    if (panels.LastOrDefault() != panel)
        panels.Enqueue(panel);
    if (panels.Count > PanelsTold)
        panels.Dequeue();
    seen.Add(panel);

    player.Tap();
    while (faults.TryDequeue(out var fault))
        Console.WriteLine($"tap {taps}, {string.Join(" > ", panels)}: {fault}");

    if (taps % TapsBetweenMeasures == 0)
    {
        player.GoHome();
        Console.WriteLine($"{taps} taps, {seen.Count} panels, {GC.GetTotalMemory(forceFullCollection: true) / 1_000_000} MB");
    }
}
