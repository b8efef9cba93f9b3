/*
 * Runs the benchmark that the first argument names, hands the remaining arguments to those that
 * take some, and returns its result as the exit code.
 */
using Benchmark;

string[] rest = [.. args.Skip(1)];
switch (args.FirstOrDefault())
{
    case "battle": return BattleBenchmark.Run(rest);
    case "crowd": return await CrowdBenchmark.Run();
    case "frame": return FrameBenchmark.Run();
    case "lua": return LuaBenchmark.Run(rest);
    case "net": return NetBenchmark.Run();
    case "protocol": return ProtocolBenchmark.Run();
    case "tables": return TablesBenchmark.Run(rest);
    case "ui": return UiBenchmark.Run();
    case "war": return WarBenchmark.Run();
    default:
        Console.Error.WriteLine("What is to be measured: battle, crowd, frame, lua, net, protocol, tables, ui or war? tools/README.md tells what they are.");
        // Differs from the 1 that battle and crowd return for a missed limit.
        return 2;
}
