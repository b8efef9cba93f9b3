namespace Benchmark;

/// <summary>
/// A guild war far larger than any: 60 forts and 200 marching armies. The server should decide an hour of it in less than a
/// second, and its map should take a client less than 4 ms a frame and allocate nothing that recurs. Needs the built content.
/// </summary>
internal static class WarBenchmark
{
    public static int Run()
    {
        return ServerPart.Run() & MapPart.Run() ? 0 : 1;
    }
}
