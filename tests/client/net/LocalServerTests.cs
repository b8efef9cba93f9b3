using Server;

namespace Client.Tests.Net;

/// <summary>The client and the local server as they run together in the program.</summary>
public sealed class LocalServerTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("client-test").FullName;
    private readonly Line _line = new();
    private GameServer _server = null!;
    private ServerAddresses _addresses = null!;

    public LocalServerTests()
    {
        Start(new());
        NGameConfig.UseServer(_addresses.Web);
        NGameConfig.HostAndPort = $"{_addresses.Host}:{_addresses.Lobby}";
    }

    public void Dispose()
    {
        _line.Dispose();
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_guest_comes_back_as_the_same_player_after_the_server_was_stopped()
    {
        LogIn();
        long id = NGlobal.MGame.UserID;
        Do(done => NRequest.UpdateNickName("Ann", _ => done()));
        Assert.Equal("127.0.0.1", NGlobal.MGame.GamePackage.MyIp);

        _server.Dispose();
        bool answered = false;
        NRequest.SyncLottoTimeRequest(() => answered = true);
        _line.Until(() => !_line.Net.IsConnect(ENetType.Lobby));
        Start(new() { WebPort = new Uri(_addresses.Web).Port, LobbyPort = _addresses.Lobby, GamePort = _addresses.Game, ChatPort = _addresses.Chat });
        _line.Until(() =>
        {
            _line.Pass(0.05);
            return answered;
        });

        new NManagerBehavior().GameInit();
        NGlobal.MGame.playerInfo = new();
        LogIn();
        Assert.Equal((id, "Ann"), (NGlobal.MGame.UserID, NGlobal.MGame.NickName));
    }

    [Fact]
    public void A_push_reaches_those_who_are_connected()
    {
        LogIn();
        var heard = new List<int>();
        _line.Net.RegisterPush(Pushes.SocketSyncPointPush, news => heard.Add(news.SyncPoint.IsNewMail ? 1 : 0));
        _server.Push(Pushes.SocketSyncPointPush, new() { SyncPoint = new() { IsNewMail = true } });
        _line.Until(() => heard.Count > 0);
        Assert.Equal([1], heard);
    }

    [Fact]
    public void After_the_login_all_is_loaded_that_the_lobby_needs()
    {
        LogIn();
        GameData.Load();
        Do(done => NRequest.RequestLoadCacheData(() => done()));

        var game = NGlobal.MGame;
        Assert.Equal(4, game.CardInfoPackage.GetOwnedCardCount());
        Assert.Equal(10, game.StuffInfoPackage.ItemCount(880040));
        Assert.Equal(300101, game.GetCurLevelId((int)LevelType.ELTypeOrdinary));
        Assert.True(game.LevelElitePackage.m_pData != null && game.LevelNightmarePackage.m_pData != null);
        Assert.True(game.ActivityPackage.IsOpened);
    }

    private void LogIn()
    {
        string ticket = "";
        Do(done => NManagerPlatform.Instance.LoadWWW(_addresses.Web + "/login/guest/guestlogin?guest=ann&channel=1", (_, text) =>
        {
            ticket = text.Split("ext=")[1];
            done();
        }));
        Do(done => NRequest.RequestZorqLogin("ann", ticket, () => done()));
    }

    private void Do(Action<Action> ask)
    {
        bool done = false;
        ask(() => done = true);
        _line.Until(() => done);
    }

    private void Start(GameServerOptions options)
    {
        _server = new(options with { DataFolder = _folder, ContentFolder = GameData.Folder, Log = _ => { } });
        _addresses = _server.Start();
    }
}
