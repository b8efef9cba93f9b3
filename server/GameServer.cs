using Google.Protobuf;

namespace Server;

/// <summary>The game server, with its players and all that they can ask.</summary>
public sealed class GameServer(GameServerOptions options) : IDisposable
{
    private static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    private readonly Stack<IDisposable> _open = [];
    private Presence _presence = new([]);
    private Dispatcher? _dispatcher;

    /// <exception cref="IOException">A port is taken, or the players or the game's tables can't be read.</exception>
    public ServerAddresses Start()
    {
        // All ports come before what takes long: whoever waits for one tries again and again.
        var log = new Journal(options.Log);
        var content = Keep(Read(() => new ContentPack(options.ContentFolder)));
        var web = Keep(new WebPages(options.Host, options.WebPort, log));
        Listener[] listeners = [.. new[] { options.LobbyPort, options.GamePort, options.ChatPort }.Select(port => Keep(new Listener(options.Host, port, log)))];
        _presence = new Presence(listeners);

        // The longest piece; the players get ready beside it.
        var rules = Task.Run(() => Read(() => new Rules(content)));
        var players = Keep(new PlayerStore(options.DataFolder, log));
        var addresses = new ServerAddresses(web.Address, web.Host, listeners[0].Port, listeners[1].Port, listeners[2].Port)
        {
            StandsAlone = options.StandsAlone, Version = GameVersion.Current,
        };
        var world = new World(rules.GetAwaiter().GetResult(), players, addresses, options.Clock, options.Dice, _presence)
        {
            Guide = options.Guide, StartLevel = options.StartLevel, Bundles = new(content, options.BundleFolder), Log = log,
            ReplaysSince = Replays.Since(content, players, options.Clock),
        };
        players.Sorter = new(world.Rules, log);
        var dispatcher = _dispatcher = Keep(new Dispatcher(world));
        Keep(dispatcher.Every(Second, () => WorldCourse.IsDue(world), WorldCourse.Look));
        Keep(dispatcher.Every(Second, () => !world.Fair.IsIdle, Umpire.Look));
        Keep(dispatcher.Every(Second, () => !world.Rooms.IsEmpty || !world.Fair.IsIdle, new RollCall(options.Patience).Look));
        if (options.Companion is { } invite)
        {
            var company = new Company(world, invite);
            Keep(dispatcher.Every(Company.Pause, () => company.HasToLook, company.Look));
        }

        if (players.HasGoneBack)
            _ = dispatcher.Do(MailRequests.TellOfGoingBack);
        listeners[(int)Connection.Game].PlayerLeft = (player, from) => _ = dispatcher.Do(call => RoomRequests.Lose(call, player), from);
        web.Open(world);
        foreach (var listener in listeners)
            listener.Open(dispatcher);
        return addresses;
    }

    /// <summary>Tells everybody on the push's connection.</summary>
    public void Push<T>(Push<T> push, T message) where T : IMessage<T>, new() => _presence.Tell(push, message);

    /// <summary>Lets somebody look at what is kept, between the requests.</summary>
    internal void Look(Action<World> look) => _dispatcher?.Look(look);

    public void Dispose()
    {
        while (_open.TryPop(out var opened))
            opened.Dispose();
    }

    /// <summary>Whoever has got a newer program, or moved it, may have left the content as it was.</summary>
    private static T Read<T>(Func<T> read)
    {
        try
        {
            return read();
        }
        catch (IOException fault)
        {
            throw new IOException($"{fault.Message} ./play --help makes the content anew.", fault);
        }
    }

    private T Keep<T>(T opened) where T : IDisposable
    {
        _open.Push(opened);
        return opened;
    }
}
