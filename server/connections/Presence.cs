using Google.Protobuf;

namespace Server;

/// <summary>Who is there, and the ways to them. What one player is told arrives in its order, by whatever connection is there then.</summary>
internal sealed class Presence(Listener[] listeners)
{
    /// <summary>By any connection: whoever is in a guild war may have none to the lobby.</summary>
    public IEnumerable<long> Here => listeners.SelectMany(static listener => listener.Players).Distinct();

    public bool IsHere(long player) => Array.Exists(listeners, listener => listener.Has(player));

    public bool Reaches(Connection connection, long player) => listeners[(int)connection].Has(player);

    /// <summary>How long nothing has come from a player who is there, as it is with a connection that has died without a word.</summary>
    public TimeSpan SilenceOf(Connection connection, long player) => listeners[(int)connection].SilenceOf(player);

    public void ShowOut(Connection connection, long player) => listeners[(int)connection].ShowOut(player);

    /// <summary>Tells everybody on the push's connection.</summary>
    public void Tell<T>(Push<T> push, T message) where T : IMessage<T>, new() =>
        listeners[(int)push.Connection].Send(Envelope.Push(push, message), static _ => true);

    public void Tell<T>(Push<T> push, T message, IReadOnlyCollection<long> players) where T : IMessage<T>, new() =>
        listeners[(int)push.Connection].Send(Envelope.Push(push, message), players.Contains);
}
