using Server;

namespace Client.Tests.Net;

/// <summary>The client with the local server, as they run together in the program. Nobody is signed in yet.</summary>
internal sealed class HomeServer : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("client-test").FullName;
    private readonly Morning _clock = new();
    private readonly HeldPort[] _ports = [new(), new(), new(), new()];

    public HomeServer(int startLevel = 1)
    {
        Start(startLevel);
        NGameConfig.UseServer(Addresses.Web);
        NGameConfig.HostAndPort = $"{Addresses.Host}:{Addresses.Lobby}";
        NGlobal.MGame.ZoneID = 1;
        NGlobal.MTask = new Node("Tasks").Add<NManagerTask>();
    }

    public Line Line { get; } = new();
    public GameServer Server { get; private set; } = null!;
    public ServerAddresses Addresses { get; private set; } = null!;

    public void LogIn(string guest = "ann")
    {
        string ticket = "";
        Do(done => NManagerPlatform.Instance.LoadWWW(Addresses.Web + $"/login/guest/guestlogin?guest={guest}&channel=1", (_, text) =>
        {
            ticket = text.Split("ext=")[1];
            done();
        }));
        Do(done => NRequest.RequestZorqLogin(guest, ticket, () => done()));
    }

    /// <summary>Fetches what the player has.</summary>
    public void Load()
    {
        Do(done => NRequest.RequestLoadCacheData(() => done()));
        Line.Until(() => Line.Net.NetMessageList[(int)ENetType.Lobby].Count == 0);
    }

    /// <summary>Lets the player in and waits until everything has settled.</summary>
    public NContainerLobby OpenLobby()
    {
        Load();
        var lobby = Templates.Create("Scenes/SLobby")!.Get<NContainerLobby>()!;
        Line.Pass(3);
        // Once it has come to rest, the lobby asks for late purchases. An answer on its way would take the place of what a test sets.
        Line.PassUntil(() => !Line.Net.LobbySending && !NGlobal.MGame.ProductPackage.MayBeLate);
        return lobby;
    }

    /// <summary>Taps the uppermost node in sight that goes by a name.</summary>
    public void Press(NContainerLobby lobby, string node)
    {
        lobby.Node.Descendants(node).Last(static n => n.ActiveInHierarchy).Send("OnClick");
        Line.Pass(0.3);
    }

    /// <summary>Taps the screen where a node is; whatever lies on top there gets it.</summary>
    public void Touch(NContainerLobby lobby, Node node)
    {
        var place = lobby._cameraadjustor!.Get<Camera>()!.WorldToScreen(node.Position);
        Touches.Press(0, new((float)place.X, (float)place.Y));
        Touches.Release(0);
        Line.Pass(0.1);
    }

    /// <summary>Waits until what was asked has called back.</summary>
    public void Do(Action<Action> ask)
    {
        bool done = false;
        ask(() => done = true);
        Line.Live(() => done);
    }

    /// <summary>Lets time go by for the server only.</summary>
    public void Pass(TimeSpan time) => _clock.Shift += time;

    public void Restart()
    {
        Server.Dispose();
        Line.Until(() => !Line.Net.IsConnect(ENetType.Lobby));
        Start();
    }

    public void Dispose()
    {
        (NGlobal.MTask, NGlobal.MIntro) = (null, null);
        Line.Dispose();
        Server.Dispose();
        Array.ForEach(_ports, static port => port.Dispose());
        Directory.Delete(_folder, recursive: true);
    }

    private void Start(int startLevel = 1)
    {
        Server = new(new()
        {
            WebPort = _ports[0].Number, LobbyPort = _ports[1].Number, GamePort = _ports[2].Number, ChatPort = _ports[3].Number,
            Clock = _clock, DataFolder = _folder, ContentFolder = GameData.Built, StartLevel = startLevel, Guide = "90000,", Log = Line.ServerLog.Enqueue,
        });
        Addresses = Server.Start();
    }

    /// <summary>Some tasks have hours of their own and events come and go by the calendar, so tests run on the same morning on any day.</summary>
    private sealed class Morning : TimeProvider
    {
        public TimeSpan Shift { get; set; } = new DateTimeOffset(new DateTime(2030, 5, 2, 9, 0, 0)) - DateTimeOffset.Now;

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Shift;
    }
}
