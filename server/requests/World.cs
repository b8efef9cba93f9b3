using Google.Protobuf;

namespace Server;

/// <summary>What all requests share.</summary>
/// <param name="Send">Reaches everybody on a connection.</param>
internal sealed record World(
    Rules Rules, PlayerStore Players, ServerAddresses Addresses, TimeProvider Clock, Random Dice, Action<Connection, byte[]> Send)
{
    public Seal Seal { get; } = new(Players.Secret);

    /// <summary>The steps of the tutorial that newcomers have behind them, if not those that the content says.</summary>
    public string? Guide { get; init; }

    /// <summary>What the players have said to all.</summary>
    public Queue<Msg> Talk { get; } = [];

    public void Push<T>(Push<T> push, T message) where T : IMessage<T>, new() => Send(push.Connection, Envelope.Push(push, message));
}
