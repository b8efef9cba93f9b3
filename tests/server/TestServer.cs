using System.Runtime.CompilerServices;

namespace Server.Tests;

/// <summary>A server with players and a clock of its own.</summary>
internal sealed class TestServer : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("server-test").FullName;
    private readonly HttpClient _web = new();
    private readonly Dictionary<string, MessageHeaderInfo> _devices = [];
    private readonly int _startLevel;
    private readonly TimeSpan _patience;
    private GameServer _server = null!;

    public static string Content { get; } = Path.GetFullPath("../../artifacts/content", Here());

    /// <param name="startLevel">Players of a higher level have savings.</param>
    /// <param name="patience">Seconds for which one who fights with others may be silent.</param>
    public TestServer(int startLevel = 1, double patience = 60)
    {
        (_startLevel, _patience) = (startLevel, TimeSpan.FromSeconds(patience));
        Start();
    }

    public Clock Clock { get; } = new();
    public ServerAddresses Addresses { get; private set; } = null!;
    public List<string> Log { get; } = [];

    /// <summary>It is at other ports then, since another test may have taken the old ones.</summary>
    public void Restart()
    {
        _server.Dispose();
        Start();
    }

    public string Read(string page) => _web.GetStringAsync(Addresses.Web + page).Result;

    public string Ticket(string guest) => Read($"/login/guest/guestlogin?guest={guest}&channel=1").Split("ext=")[1];

    /// <param name="from">As for a <see cref="TestClient"/>.</param>
    public TestClient Connect(Connection connection = Connection.Lobby, string from = "127.0.0.1") => new(connection switch
    {
        Connection.Game => Addresses.Game,
        Connection.Chat => Addresses.Chat,
        _ => Addresses.Lobby,
    }, Clock, from);

    /// <summary>All connections of a guest that begin here are those of one device.</summary>
    public TestClient LogIn(string guest, string from = "127.0.0.1")
    {
        var client = Connect(from: from);
        client.LogIn(guest, Ticket(guest));
        if (!_devices.TryAdd(guest, client.Identity))
        {
            _devices[guest].UserToken = client.Identity.UserToken;
            client.Identity = _devices[guest];
        }

        return client;
    }

    /// <summary>Logs a guest in who goes on to where rooms and matches are played.</summary>
    public TestClient JoinGame(string guest, string from = "127.0.0.1")
    {
        using var lobby = LogIn(guest, from);
        var game = Connect(Connection.Game, from);
        game.Identity = lobby.Identity;
        return game;
    }

    public TestClient JoinChat(string guest)
    {
        using var lobby = LogIn(guest);
        var chat = Connect(Connection.Chat);
        chat.Identity = lobby.Identity;
        Assert.True(chat.Ask(Rpcs.LoginChat, new()).CanLogin);
        return chat;
    }

    public void Push<T>(Push<T> push, T message) where T : Google.Protobuf.IMessage<T>, new() => _server.Push(push, message);

    public void Look(Action<World> look) => _server.Look(look);

    /// <summary>Changes what is kept of a player.</summary>
    public void Change(TestClient whose, Action<Player> change) => Look(world =>
    {
        var player = world.Players.Find(whose.Identity.UserId)!;
        change(player);
        world.Players.Save(player);
    });

    public void Dispose()
    {
        _server.Dispose();
        _web.Dispose();
        Directory.Delete(_folder, true);
    }

    private void Start()
    {
        _server = new GameServer(new()
        {
            DataFolder = _folder,
            ContentFolder = Content,
            Clock = Clock,
            StartLevel = _startLevel,
            Patience = _patience,
            Dice = new Random(1),
            Log = line =>
            {
                lock (Log)
                    Log.Add(line);
            },
        });
        Addresses = _server.Start();
    }

    private static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
