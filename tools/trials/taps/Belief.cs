using Client.Game;

namespace Benchmark;

/// <summary>Something that client and server each keep. Both sides tell it in the same form.</summary>
internal sealed record Belief(string Name, Func<NManagerGame, object?> Client, Func<Truth, object?> Server);
