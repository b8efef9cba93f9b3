using Google.Protobuf;

namespace Server;

/// <summary>The game server, with its players and all that they can ask.</summary>
public sealed class GameServer(GameServerOptions options) : IDisposable
{
    private readonly Stack<IDisposable> _open = [];
    private Presence _presence = new([]);
    private Desk? _desk;

    /// <exception cref="IOException">A port is taken, or the players or the game's tables can't be read.</exception>
    public ServerAddresses Start()
    {
        // The longest piece; the rest gets ready beside it.
        var rules = Task.Run(() => new Rules(options.ContentFolder));
        var log = new Journal(options.Log);
        var players = Keep(new PlayerStore(options.DataFolder, log));
        var web = Keep(new WebPages(options.Host, options.WebPort));
        Line[] lines = [.. new[] { options.LobbyPort, options.GamePort, options.ChatPort }.Select(port => Keep(new Line(options.Host, port)))];
        _presence = new Presence(lines);

        var addresses = new ServerAddresses(web.Address, web.Host, lines[0].Port, lines[1].Port, lines[2].Port);
        var world = new World(rules.GetAwaiter().GetResult(), players, addresses, options.Clock, options.Dice, _presence)
        {
            Guide = options.Guide, StartLevel = options.StartLevel, OldestGame = options.OldestGame, BundleFolder = options.BundleFolder, Log = log,
        };
        var desk = _desk = Keep(new Desk(world));
        Keep(new Bell(world, desk));
        Keep(new Umpire(world, desk));
        Keep(new RollCall(world, desk, options.Patience));
        if (options.Companion is { } invite)
            Keep(new Company(world, desk, invite));
        lines[(int)Connection.Game].Left = player => desk.Do(call => RoomRequests.Lose(call, player));
        web.Open(world);
        foreach (var line in lines)
            line.Open(desk, world.Log);
        return addresses;
    }

    /// <summary>Tells everybody on the push's connection.</summary>
    public void Push<T>(Push<T> push, T message) where T : IMessage<T>, new() => _presence.Tell(push, message);

    /// <summary>Lets somebody look at what is kept, between the requests.</summary>
    internal void Look(Action<World> look) => _desk?.Look(look);

    public void Dispose()
    {
        while (_open.TryPop(out var opened))
            opened.Dispose();
    }

    private T Keep<T>(T opened) where T : IDisposable
    {
        _open.Push(opened);
        return opened;
    }
}
