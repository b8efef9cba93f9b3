/*
 * Checks how games on one machine share a server through a common data folder, and how the players
 * pass to whoever serves them next. Join gives the place where the players are served, and IsOwn
 * tells whether this very program serves them. A server that stands alone takes the players over
 * from a game, while a game goes on when another game ends. LogIn and GoOn act as a player who
 * keeps an identity across such a change. Programs change places in real time, so the tests poll
 * for up to a minute.
 */
using System.Net.Sockets;
using Client.Tests.Net;

namespace Server.Tests;

public sealed class SharedServerTests : IDisposable
{
    private readonly GameServerOptions _options = new()
    {
        DataFolder = Directory.CreateTempSubdirectory("server-test").FullName, ContentFolder = TestServer.Content, Log = static _ => { },
    };

    /// <summary>Those of the first game. Whoever goes on in its place needs the same ones, so no other test may get them meanwhile.</summary>
    private readonly HeldPort[] _ports = [new(), new(), new(), new()];

    public void Dispose()
    {
        // The shared servers are locals of the tests and have ended by now, so none of them still
        // works in the folder that is deleted here.
        Array.ForEach(_ports, static port => port.Dispose());
        Directory.Delete(_options.DataFolder, recursive: true);
    }

    [Fact]
    public async Task Games_wait_for_a_server_that_stands_alone()
    {
        using var game = new SharedServer(_options);
        for (int start = 0; start < 2; start++)
        {
            using var server = new SharedServer(_options with { StandsAlone = true });
            var place = server.Join();
            Assert.True(server.IsOwn);
            // The game joins in the first round and gets the same place as the server. In the
            // second round the place is compared with itself, as the game has joined already.
            Assert.Equal(place, start == 0 ? game.Join() : place);
        }

        // Both servers have ended by now. The game gets a second in which it could step in, and
        // must not: it waits for the next server that stands alone.
        await Task.Delay(TimeSpan.FromSeconds(1));
        Assert.False(game.IsOwn);
    }

    [Fact]
    public async Task Games_give_the_players_to_a_server_that_stands_alone_and_find_them_there()
    {
        using var web = new HttpClient();
        using var second = new SharedServer(_options);
        // The different host makes it visible below whose address is handed out.
        using var server = new SharedServer(_options with { StandsAlone = true, Host = "127.0.0.2" });
        int lobby;
        MessageHeaderInfo identity;
        using (var first = OpenFirst())
        {
            var place = first.Join();
            second.Join();
            lobby = place.Lobby;
            identity = LogIn(lobby);
            // The page is fetched from the first game, to be compared with what the same address
            // gives after the change.
            string longPage = $"{place.Web}/res/1/Android/{ContentPack.BundleList}", whole = await web.GetStringAsync(longPage);
            // Joining asks the first game to give up the players, which takes a while, hence the
            // wait for IsOwn.
            server.Join();
            Assert.True(SpinWait.SpinUntil(() => server.IsOwn, TimeSpan.FromMinutes(1)));
            GoOn(lobby, identity);
            Assert.Equal(whole, await web.GetStringAsync(longPage));
            Assert.Contains("\"host\":\"127.0.0.2\"", await web.GetStringAsync($"{place.Web}/serverlist/api/queryList"));
            using var other = new TestClient(lobby);
            Assert.Equal("127.0.0.2", other.Ask(Rpcs.GuestLogin, new() { Uuid = "other" }).ZoneGameAddr);
            Assert.False(first.IsOwn || second.IsOwn);
        }

        // The first game has ended, yet its lobby port must still lead to a server that knows the
        // player.
        GoOn(lobby, identity);
    }

    [Fact]
    public void Programs_on_one_machine_share_a_server_and_the_next_goes_on_when_the_first_ends()
    {
        using var second = new SharedServer(_options);
        int lobby;
        MessageHeaderInfo identity;
        using (var first = OpenFirst())
        {
            var place = first.Join();
            // The first to join serves the players, although the second was created earlier.
            Assert.Equal((place, true, false), (second.Join(), first.IsOwn, second.IsOwn));
            lobby = place.Lobby;
            identity = LogIn(lobby);
        }

        // The second game has to answer on the port that the first one gave out, and to know a
        // player who logged in there.
        GoOn(lobby, identity);
        Assert.True(SpinWait.SpinUntil(() => second.IsOwn, TimeSpan.FromMinutes(1)));
    }

    [Fact]
    public void Games_that_look_whether_somebody_asks_for_the_players_do_not_ask()
    {
        using (FolderClaim.Ask(_options.DataFolder))
            Assert.True(FolderClaim.IsAskedFor(_options.DataFolder));
        // Many look at the same moment, and none may take another's look for a request.
        Parallel.For(0, 10_000, _ => Assert.False(FolderClaim.IsAskedFor(_options.DataFolder)));
    }

    [Fact]
    public void A_game_does_not_join_an_older_one()
    {
        using var older = FolderClaim.Take(_options.DataFolder)!;
        // The claim is taken and announced by hand, with no server behind it. The game must report
        // the older one instead of joining it.
        older.Announce(new("http://127.0.0.1:1", "127.0.0.1", 1, 1, 1));
        using var game = new SharedServer(_options);
        Assert.Equal(PlayersFault.WithOlderGame, Assert.Throws<PlayersException>(game.Join).Wrong);
    }

    /// <summary>
    /// With the port numbers fixed in advance, the lobby that a player knows can be served again
    /// after this game has ended.
    /// </summary>
    private SharedServer OpenFirst() => new(_options with
    {
        WebPort = _ports[0].Number, LobbyPort = _ports[1].Number, GamePort = _ports[2].Number, ChatPort = _ports[3].Number,
    });

    private static MessageHeaderInfo LogIn(int lobby)
    {
        using var player = new TestClient(lobby);
        var login = player.Ask(Rpcs.GuestLogin, new() { Uuid = "guest" });
        // The connection closes on return, so id and token are all that the player takes along.
        return new() { UserId = login.PlayerInfo.UserId, UserToken = login.Token };
    }

    /// <summary>Tries until there is a server that knows the player, as games do.</summary>
    private static void GoOn(int lobby, MessageHeaderInfo identity)
    {
        Assert.True(SpinWait.SpinUntil(IsAnswered, TimeSpan.FromMinutes(1)));

        bool IsAnswered()
        {
            try
            {
                using var player = new TestClient(lobby) { Identity = identity };
                // 0 means that nothing was refused, so the server knows this identity.
                return player.Refusal(Rpcs.SyncHeart, new()) == 0;
            }
            catch (Exception fault) when (fault is IOException or SocketException)
            {
                // No connection, or a broken one, means that nobody serves the port at the moment,
                // so the caller tries again. Other faults end the test.
                return false;
            }
        }
    }
}
