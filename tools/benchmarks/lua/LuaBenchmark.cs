/*
 * Times calls between C# and Lua in both directions, prints nanoseconds per call and returns 0
 * only if each figure stays below the limit. Run starts one script host, defines the Lua
 * functions, hands them a bag and a node through take and place, and only then measures, since the
 * loops in Lua read both as globals. Best does the timing. With --short, Run prints one bare
 * number and ends; AtAnotherStart launches this same program in that mode and parses its whole
 * output, so nothing else may be printed on that path.
 */
using System.Diagnostics;
using Client.Core;
using Client.Game;
using Client.Lua;
using Engine;

namespace Benchmark;

/// <summary>
/// What a call costs between the game and its scripts, in each direction. Both should stay far below a microsecond, and at
/// every start: the engine's library lies elsewhere in memory each time. Another number of starts can be given.
/// </summary>
internal static class LuaBenchmark
{
    /// <summary>
    /// The time of a batch is divided by this, which spreads the clock's own cost: a batch of 2 ms
    /// counts as 200 ns a call.
    /// </summary>
    private const int Calls = 10_000;
    /// <summary>
    /// Each measurement lasts at least this long. Seven here and 40 further starts make no less
    /// than 23.5 seconds.
    /// </summary>
    private const double Seconds = 0.5;
    private const double MostNanoseconds = 1000;
    private const string Short = "--short";

    public static int Run(string[] args)
    {
        Log.Write = (level, text) => { };
        var loop = new Loop();
        long start = Stopwatch.GetTimestamp();
        var scripts = new Node("scripts").Add<LuaScriptMgr>();
        double started = Stopwatch.GetElapsedTime(start).TotalMilliseconds;

        // These loops run inside Lua, so a batch enters the script once and crosses to C# in each
        // pass. A local copy of bag keeps the lookup of the global out of the loop.
        scripts.DoString("""
            function take(value) bag = value end
            function nothing(a, b) end
            function sum(a, b) return a + b end
            bodies = {
              method = function(count) local bag = bag for i = 1, count do bag:Count() end end,
              overload = function(count) local bag = bag for i = 1, count do bag:Push('key', i) end end,
              property = function(count) local name for i = 1, count do name = node.Name end end,
              setter = function(count) for i = 1, count do node.Layer = i end end,
              callback = function(count) local call = bag:Value('call') for i = 1, count do call(i) end end,
            }
            function run(name, count) bodies[name](count) end
            function place(value) node = value end
            """);
        var bag = new NIntent();
        // Calls back into Lua, so each pass of the callback loop crosses four times: out to C#,
        // into sum, and both returns.
        ScriptFunction call = arguments => scripts.CallLuaFunction<int>("sum", arguments[0], 1);
        bag.Push("call", call);
        scripts.CallLuaFunction("take", bag);
        scripts.CallLuaFunction("place", scripts.Node);

        if (args is [Short])
        {
            Console.WriteLine(Best(count => scripts.CallLuaFunction("run", "method", count)));
            return 0;
        }

        bool good = true;
        Console.WriteLine($"start of the host with all classes: {started:0} ms");
        Console.WriteLine("scripts to the game:");
        foreach (var name in (string[])["method", "overload", "property", "setter"])
            Measure(name, count => scripts.CallLuaFunction("run", name, count));
        Console.WriteLine("the game to scripts:");
        Measure("two numbers", count =>
        {
            // Here the loop stays in C#, so that each pass enters Lua anew.
            for (int i = 0; i < count; i++)
                scripts.CallLuaFunction("nothing", i, 1);
        });
        Measure("with a result", count =>
        {
            for (int i = 0; i < count; i++)
                scripts.CallLuaFunction<int>("sum", i, 1);
        });
        Console.WriteLine("there and back:");
        Measure("callback", count => scripts.CallLuaFunction("run", "callback", count));
        // The starts run one after the other and don't slow each other. Sorting puts the fastest
        // first and the slowest last for the line printed below.
        double[] others = [.. Enumerable.Range(0, args is [var given] ? int.Parse(given) : 40).Select(static _ => AtAnotherStart()).Order()];
        int slow = others.Count(static time => time >= MostNanoseconds);
        good &= slow == 0;
        Console.WriteLine($"a method at {others.Length} further starts: {others[0]:0} to {others[^1]:0} ns, {slow} of them slow");
        return good ? 0 : 1;

        void Measure(string name, Action<int> run)
        {
            double best = Best(run);
            good &= best < MostNanoseconds;
            Console.WriteLine($"  {name,-14} {best,5:0} ns");
        }
    }

    /// <summary>The runtime compiles what is called often only after a while, and others may want the processor.</summary>
    private static double Best(Action<int> run)
    {
        double best = double.MaxValue;
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start).TotalSeconds < Seconds;)
        {
            long begin = Stopwatch.GetTimestamp();
            run(Calls);
            // Disturbances only lengthen a batch, so the shortest comes closest to the real cost.
            best = Math.Min(best, Stopwatch.GetElapsedTime(begin).TotalNanoseconds / Calls);
        }

        return best;
    }

    private static double AtAnotherStart()
    {
        using var program = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["lua", Short]) { RedirectStandardOutput = true })!;
        return double.Parse(program.StandardOutput.ReadToEnd());
    }
}
