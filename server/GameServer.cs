using Google.Protobuf;

namespace Server;

/// <summary>The local game server. It serves this machine only.</summary>
public sealed class GameServer(GameServerOptions options) : IDisposable
{
    private const string Host = "127.0.0.1";

    private readonly Stack<IDisposable> _open = [];
    private Line[] _lines = [];

    /// <exception cref="IOException">A port is taken, or the players or the game's tables can't be read.</exception>
    public ServerAddresses Start()
    {
        var players = Keep(new PlayerStore(options.DataFolder));
        var web = Keep(new WebPages(Host, options.WebPort));
        _lines = [.. new[] { options.LobbyPort, options.GamePort, options.ChatPort }.Select(port => Keep(new Line(Host, port)))];

        var addresses = new ServerAddresses(web.Address, Host, _lines[0].Port, _lines[1].Port, _lines[2].Port);
        var world = new World(new Rules(options.ContentFolder), players, addresses, options.Clock, options.Dice, Send) { Guide = options.Guide };
        var desk = Keep(new Desk(world, options.Log));
        web.Open(world);
        foreach (var line in _lines)
            line.Open(desk, options.Log);
        return addresses;
    }

    /// <summary>Tells everybody on the push's connection.</summary>
    public void Push<T>(Push<T> push, T message) where T : IMessage<T>, new() =>
        Send(push.Connection, Envelope.Push(push, message));

    public void Dispose()
    {
        while (_open.TryPop(out var opened))
            opened.Dispose();
    }

    private void Send(Connection connection, byte[] frame) => _lines[(int)connection].Send(frame);

    private T Keep<T>(T opened) where T : IDisposable
    {
        _open.Push(opened);
        return opened;
    }
}
