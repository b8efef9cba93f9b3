using Client.Game;

namespace Trials;

/// <summary>Something that client and server each keep. Both sides tell it in the same form.</summary>
internal sealed record Belief(string Name, Func<NManagerGame, object?> Client, Func<Truth, object?> Server);
