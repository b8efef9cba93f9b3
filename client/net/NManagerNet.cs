using System.Globalization;

namespace Client.Net;

/// <summary>
/// Carries all requests and pushes. Each of its three connections opens when it is first needed and has one request in
/// flight; what is sent meanwhile waits for that reply.
/// </summary>
public sealed partial class NManagerNet
{
    private const int LobbyPort = 10000;
    private const double HeartBeatTime = 2.5;

    private readonly NetLine[] _lines = [new(ENetType.Lobby), new(ENetType.Game), new(ENetType.Chat)];
    private MessageUserData? m_userData;
    private DateTime _lastHeartBeat;

    public static NManagerNet Instance => NGlobal.MNet;

    public IHandleNetError HandleError { get; set; } = new NNetErrorImpl();

    /// <summary>The program is in the background, where it shows no sign of life to the lobby and the chat.</summary>
    public bool IsBackGround { get; set; }

    /// <summary>The requests of each connection that aren't answered yet. Clearing one drops them without a word.</summary>
    public IReadOnlyList<List<NetMessage>> NetMessageList => Array.ConvertAll(_lines, static line => line.Messages);

    public bool LobbySending
    {
        get => Lobby.Sending;
        set => Lobby.Sending = value;
    }

    public bool GameSending
    {
        get => Game.Sending;
        set => Game.Sending = value;
    }

    public bool ChatSending
    {
        get => Chat.Sending;
        set => Chat.Sending = value;
    }

    private NetLine Lobby => Line(ENetType.Lobby);
    private NetLine Game => Line(ENetType.Game);
    private NetLine Chat => Line(ENetType.Chat);

    /// <summary>Begins a login: nothing of the player before is sent any more.</summary>
    public void ReInit()
    {
        foreach (var line in _lines)
        {
            Forget(line);
            line.Kept.Clear();
        }

        m_userData = null;
        UpdateCommonData(null);
    }

    public void ApplicationPause(bool paused) => IsBackGround = paused;

    /// <summary>Ends all connections with the program.</summary>
    public void Destroy() => CloseAll();

    public void Update()
    {
        foreach (var line in _lines)
            line.Net.Update();
        foreach (var line in _lines)
            CountTime(line);
        BeatHeart();
    }

    /// <summary>Connects to the lobby that the player chose.</summary>
    public void InitNetLobby()
    {
        var address = NGameConfig.HostAndPort.Split(':');
        Lobby.Host = address[0];
        Lobby.Port = int.TryParse(address.ElementAtOrDefault(1), CultureInfo.InvariantCulture, out int port) ? port : LobbyPort;
        Connect(Lobby);
    }

    /// <summary>Only remembers the address, for the first request.</summary>
    public void InitNetGame(string gamehost, int gameport) => (Game.Host, Game.Port) = (gamehost, gameport);

    /// <summary>Only remembers the address, for the first request.</summary>
    public void InitNetChat(string chathost, int chatport) => (Chat.Host, Chat.Port) = (chathost, chatport);

    public void ConnectNetGame() => Connect(Game);

    public void ConnectNetChat() => Connect(Chat);

    public bool IsConnect(ENetType type) => Line(type).Net.IsConnect();

    /// <summary>What was asked on the way to a room or the chat isn't answered any more, and nobody waits for it.</summary>
    public void Close(ENetType netType)
    {
        var line = Line(netType);
        line.Net.OnDisconnected($"NManagerNet Close ENetType = {netType}");
        if (line.Messages.Exists(KeepsTouchesOff))
            ShowWait();
    }

    public void CloseAll()
    {
        foreach (var line in _lines)
            line.Net.OnDisconnected("NManagerNet Close All!");
    }

    /// <summary>Tells the servers who asks, from the next request on. Call it after any of this has changed.</summary>
    public void UpdateCommonData()
    {
        var game = NGlobal.MGame;
        UpdateCommonData(new MessageHeaderInfo
        {
            UserToken = game.UserToken,
            UserDevice = NManagerGame.DeviceType,
            Version = NGameConfig.Version,
            HotUpdateVersion = game.GetHotVersion(0),
            ZoneId = game.ZoneID,
            RoomId = game.RoomID,
            UserId = game.UserID,
            ChannelId = game.GamePackage.CID,
            Sign = game.Sign,
            ClientIp = game.GamePackage.MyIp,
            Ext = NManagerPlatform.Instance.GetExt(),
        });
    }

    public void UpdateCommonData(MessageHeaderInfo? commonUserInfo)
    {
        foreach (var line in _lines)
            line.Net.UpdateUserInfo(commonUserInfo);
    }

    /// <summary>Lets the next request tell the server how far the tutorial is.</summary>
    public void UpdateGuidData(string guideData) => m_userData = new() { UserGuide = guideData };

    private NetLine Line(ENetType type) => _lines[(int)type];

    private void Connect(NetLine line)
    {
        line.Net.pushrpc = (name, results) => Guard("ResponsePush", () => line.Pushes.HandleNetPush(name, results!));
        line.Net.exceptionrpc = failure => OnFailure(line, failure);
        // A server that names no address is where the lobby is.
        line.Net.SendConnect(line.Host.Length == 0 ? Lobby.Host : line.Host, line.Port);
        line.Repeats = 0;
        if (line == Lobby)
            _untilRetry = 0;
        UpdateCommonData();
    }

    private void BeatHeart()
    {
        // By the date, since a slow device's own time falls behind, and the others would take it for gone.
        if (Math.Abs((Time.UtcNow - _lastHeartBeat).TotalSeconds) < HeartBeatTime)
            return;

        _lastHeartBeat = Time.UtcNow;
        foreach (var line in _lines)
        {
            // Battles with others go on in the background, and the others would take silence for a lost connection.
            if (!IsBackGround || line == Game)
                line.Net.RequestHeartBeat();
        }

        // Nobody answers these, and whoever waits for others in a room, or for an opponent, asks nothing else by which a dead line would show.
        if (NGlobal.MGame is { RoomID.Length: > 0 } or { FairPVPPackage.IsSearching: true } && Game.Net.IsConnect() && Game.Messages.Count == 0)
            Look(() => Send(Rpcs.FairBattleHeartBeat, new()));
    }

    /// <summary>What a callback does wrong is its own matter; the messages behind it aren't held up.</summary>
    private static void Guard(string where, Action call)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            Log.Error($"<Net>{where} Net: exception caught in callback: {error.Message}, trace : {error.StackTrace}");
        }
    }
}
