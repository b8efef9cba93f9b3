/*
 * Tests the server at the level of connections: web pages, logins, broken bytes, pushes, the log
 * and slow clients. Many tests pair a client that misbehaves with a well-behaved one and end with
 * a heartbeat request from the latter, which shows that the server still works for others. Send
 * writes raw bytes, while Ask and Refusal make whole requests and wait for the answer. The tests
 * of the log rely on each test having a new server, whose log is empty at first.
 */
using System.Net.Sockets;
using System.Text.Json;

namespace Server.Tests;

public sealed class ConnectionTests : IDisposable
{
    private readonly TestServer _server = new();

    [Fact]
    public void The_web_pages_lead_to_the_lobby()
    {
        var list = JsonDocument.Parse(_server.Read("/serverlist/api/queryList?channel=1")).RootElement;
        Assert.Equal("0", list.GetProperty("errorCode").GetString());
        Assert.Equal(_server.Addresses.Lobby, list.GetProperty("data").GetProperty("zones")[0].GetProperty("port").GetInt32());
        // Follows the address from the list rather than a fixed path, so the list and the content
        // pages are tested together.
        Assert.StartsWith("ID@", _server.Read(new Uri(list.GetProperty("data").GetProperty("resourceUrl").GetString()!).AbsolutePath + "/1/Android/NBundleInfos.bytes?v=3"));
        Assert.Throws<AggregateException>(() => _server.Read("/notice.txt"));
        Assert.Contains("\"errorCode\":\"98\"", _server.Read("/serverlist/api/queryList?version=1.1.80"));
    }

    [Fact]
    public void The_login_names_no_address_as_a_router_or_a_tunnel_may_give_it_another()
    {
        // Two loopback addresses stand for players who reach the server by different ways.
        foreach (string from in (string[])["127.0.0.1", "127.0.0.2"])
        {
            using var friend = _server.LogIn($"friend from {from}", from);
            Assert.Equal(("", ""), (friend.Login.ZoneGameAddr, friend.Login.ZoneChatAddr));
        }
    }

    [Fact]
    public void Naming_an_account_opens_nothing()
    {
        // The page hands out this badge for the mere name, so it must not serve as proof of who
        // someone is.
        string badge = _server.Read("/login/check/getExt?zorqId=player&channelId=1");
        using var stranger = _server.Connect();
        Assert.Equal(ErrorCode.ZORQLOGIN_EXT_NOT_RIGHT, stranger.Refusal(Rpcs.ZorqLogin, new() { ZorqId = "player", Ext = badge }));
    }

    /// <summary>
    /// Each row has a name, which is shown when the test fails, and the bytes to send. The third
    /// row sends just the first four bytes of a large frame, so the server has to refuse by the
    /// announced length without waiting for the rest.
    /// </summary>
    public static TheoryData<string, byte[]> Rubbish => new()
    {
        { "a length without end", [0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 0xFF] },
        { "a part that would fill the memory", [0xFF, 0xFF, 0xFF, 0xFF, 0x07] },
        { "more than any request has", Frames.Write(new byte[300_000])[..4] },
        { "a message without a header", [0] },
        { "a header that is none", Frames.Write([0xFF, 0xFF]) },
        { "a request in clear", Frames.Write([Wire.Encode(new MessageHeaderRequest { Name = "SyncHeart" }), [1, 2, 3]]) },
    };

    [Theory, MemberData(nameof(Rubbish))]
    public void What_cannot_be_read_closes_its_connection_and_nothing_else(string what, byte[] bytes)
    {
        using var player = _server.LogIn("player");
        using var vandal = _server.Connect();
        vandal.Send(bytes);

        // Receive gives null once the server has closed the connection.
        Assert.True(vandal.Receive() == null, what);
        Assert.Contains("Closed a connection", Assert.Single(_server.Log));
        player.Ask(Rpcs.SyncHeart, new());
    }

    [Fact]
    public void A_request_that_makes_no_sense_is_refused_like_any_other()
    {
        using var player = _server.LogIn("player");
        // Sent by hand, as Ask would encode a proper message. The frame itself is whole, so the
        // answer is an error in the header and the connection stays open, unlike with unreadable
        // frames.
        player.Send(Envelope.Request(Rpcs.UpdateNickName.Name, player.Identity, "nonsense", [[0x0A, 0x05, 0x61]]));
        Assert.Equal((int)ErrorCode.CLIENT_REQUEST_PARAM_ERROR, player.Receive()!.Value.Header.Error);
        player.Ask(Rpcs.SyncHeart, new());
    }

    [Fact]
    public void Mutated_requests_do_no_harm()
    {
        using var player = _server.LogIn("player");
        byte[] whole = Envelope.Request("UpdateNickName", player.Identity, "token", [Wire.Encode(new UpdateNickNameRequest { NickName = "Pip" })]);
        // The fixed seed gives the same changes in every run, so a failure can be repeated.
        var random = new Random(7);
        for (int i = 0; i < 1000; i++)
        {
            // Works on a copy, so that changes don't add up from one round to the next. One to
            // three bytes are overwritten, as the upper bound of Next is excluded.
            byte[] frame = whole.ToArray();
            for (int changes = random.Next(1, 4); changes > 0; changes--)
                frame[random.Next(frame.Length)] = (byte)random.Next(256);
            // A changed frame may cost its connection, so each gets a new one.
            using var vandal = _server.Connect();
            vandal.Send(frame);
        }

        player.Ask(Rpcs.SyncHeart, new());
    }

    [Fact]
    public void A_port_that_is_taken_and_a_file_that_has_no_players_are_named()
    {
        string folder = Directory.CreateTempSubdirectory("server-test").FullName;
        // This port is held by the server of the test itself, so a second one can't open it.
        int port = _server.Addresses.Lobby;
        Assert.Contains($"{port}", Fault(new() { DataFolder = folder, LobbyPort = port }));

        string file = Path.Combine(folder, "players.db");
        // Plain text in place of the database, which the server must report by the file's name.
        File.WriteAllText(file, "This is a letter to an aunt, who has never played a game in all her life.");
        Assert.Contains(file, Fault(new() { DataFolder = folder }));
        Directory.Delete(folder, true);

        // Starts a server that is bound to fail and returns the message of its error, which may be
        // any kind of IOException.
        static string Fault(GameServerOptions options)
        {
            using var server = new GameServer(options);
            return Assert.ThrowsAny<IOException>(server.Start).Message;
        }
    }

    [Fact]
    public void An_unknown_request_is_refused_with_a_text_and_named_in_the_log_once()
    {
        using var player = _server.LogIn("player");
        Assert.Equal((ErrorCode)9000, player.Refusal(Rpcs.EndRoomGame, new()));
        // Asked twice on purpose: both are refused, but the log may have one line.
        Assert.Equal((ErrorCode)9000, player.Refusal(Rpcs.EndRoomGame, new()));
        Assert.Contains("EndRoomGame", Assert.Single(_server.Log));
    }

    [Fact]
    public void What_strangers_write_commands_no_terminal_that_shows_the_log()
    {
        using var player = _server.LogIn("player");
        // Holds an escape sequence that clears a terminal, a line break that could fake a log line
        // of its own, and 1000 more characters to make the line long.
        player.Refusal(Rpcs.CreatePurchaseOrder, new() { OrderUuid = "order", ProductId = $"\e[2J\nThe players are damaged{new string('!', 1000)}" });
        string line = Assert.Single(_server.Log);
        // The control characters must appear as visible text, and the line must be cut below 500
        // characters.
        Assert.Contains("\\u001b[2J\\u000aThe players", line);
        Assert.True(line.Length < 500 && !line.Any(char.IsControl));
    }

    [Fact]
    public void Requests_that_come_together_are_answered_in_their_order_and_heartbeats_not_at_all()
    {
        using var player = _server.LogIn("player");
        byte[] Request(string token) => Envelope.Request("SyncHeart", player.Identity, token, [[]]);
        // One write holds a whole request, a heartbeat and the first five bytes of another
        // request, so the server has to split what it reads and keep the unfinished rest.
        player.Send([.. Request("first"), .. Envelope.HeartBeat, .. Request("second")[..5]]);
        Assert.Equal("first", player.Receive()!.Value.Header.RequestToken);

        player.Send(Request("second").AsSpan(5));
        // An answer to the heartbeat would arrive here in place of the second one.
        Assert.Equal("second", player.Receive()!.Value.Header.RequestToken);
    }

    [Fact]
    public void A_push_reaches_the_players_on_its_connection_and_no_strangers()
    {
        using var chat = _server.JoinChat("ann");
        using var stranger = _server.Connect(Connection.Chat);
        // The stranger names a user but brings no token, so the connection stays without a player.
        Assert.False(stranger.Ask(Rpcs.LoginChat, new() { UserId = "1_1001" }).CanLogin);

        _server.Push(Pushes.NewMsgPush, new NewMsgPush());
        Assert.Equal(Pushes.NewMsgPush.Name, chat.Receive()!.Value.Header.Name);
        Assert.False(stranger.Ask(Rpcs.LoginChat, new()).CanLogin);
    }

    [Fact]
    public void A_push_reaches_whoever_has_only_repeated_a_request_by_a_new_connection()
    {
        using var lost = _server.LogIn("ann");
        using var found = _server.Connect();
        // Takes over the identity without a login of its own, as a game does when its connection
        // breaks.
        found.Identity = lost.Identity;
        foreach (var connection in new[] { lost, found })
            connection.Ask(Rpcs.SyncHeart, new(), token: "repeated");

        // The second request repeats a token already answered. Even so it must tie the player to
        // the new connection, or the push would go to the lost one only.
        _server.Push(Pushes.SocketSyncPointPush, new());
        Assert.Equal(Pushes.SocketSyncPointPush.Name, found.Receive()!.Value.Header.Name);
    }

    [Fact]
    public void Nobody_waits_for_those_who_do_not_read_or_never_finish()
    {
        // This client never reads, so what is pushed to it piles up.
        using var deaf = _server.JoinChat("deaf");
        using var player = _server.LogIn("player");
        using var slowPage = new TcpClient("127.0.0.1", new Uri(_server.Addresses.Web).Port);
        // Announces 1000 bytes of body and sends one, so this web request never ends.
        slowPage.GetStream().Write("POST /myip HTTP/1.1\r\nHost: here\r\nContent-Length: 1000\r\n\r\na"u8);
        using var slow = _server.Connect();
        slow.Send(Frames.Write(new byte[1000])[..500]);

        for (int i = 0; i < 100; i++)
        {
            // A hundred pushes of 100,000 letters make ten million, meant to be more than the deaf
            // connection takes in. The player's request after each must still be answered.
            _server.Push(Pushes.NewMsgPush, new NewMsgPush { RoomId = { new string('x', 100_000) } });
            player.Ask(Rpcs.SyncHeart, new());
        }

        Assert.Equal("127.0.0.1", _server.Read("/myip"));
    }

    public void Dispose() => _server.Dispose();
}
