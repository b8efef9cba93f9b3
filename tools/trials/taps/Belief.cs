using Client.Game;

namespace Trials;

/// <summary>Something that client and server each keep. Both sides tell it in the same form.</summary>
internal sealed record Belief(string Name, Func<NManagerGame, object?> Client, Func<Truth, object?> Server)
{
    /// <summary>Something that the client knows only where, or after, the player has looked at it. Until then there is nothing to compare.</summary>
    /// <param name="seen">Where the client keeps it; null before.</param>
    public static Belief Once<T>(string name, Func<NManagerGame, T?> seen, Func<T, object?> client, Func<Truth, T, object?> server) where T : class =>
        new(name, game => seen(game) is { } known ? client(known) : null, truth => seen(NGlobal.MGame) is { } known ? server(truth, known) : null);
}
