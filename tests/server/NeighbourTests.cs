/*
 * Checks that many connections or players from one address can't crowd out those from elsewhere:
 * in turns, connections, guilds, friend requests, talk and rooms. Sources are told apart by
 * loopback addresses, so one machine can play both the crowd and its neighbours. Most tests go
 * through a test server. Two use Connections and Talk directly, and where a crowd must be large
 * its players or guilds are written straight into the world. xUnit builds a new instance for each
 * test, so each has a server of its own and starts without the others' players.
 */
using System.Net;
using System.Net.Sockets;
using static Protocol.ErrorCode;

namespace Server.Tests;

/// <summary>What a stranger with many players can't do to others.</summary>
public sealed class NeighbourTests : IDisposable
{
    /// <summary>
    /// Both are loopback addresses, yet they differ, so limits that go by address count them apart.
    /// </summary>
    private const string Crowd = "127.0.0.2", Elsewhere = "127.0.0.3";

    private readonly TestServer _server = new(startLevel: 10);

    public void Dispose() => _server.Dispose();

    /// <summary>
    /// Ids are given in the order players are made, so the id of the one from elsewhere tells how
    /// many of the crowd were served before him. An id of at most FirstId + 2 means that two went
    /// ahead of him, not twenty.
    /// </summary>
    [Fact]
    public void All_who_ask_from_one_address_wait_for_one_turn()
    {
        TestClient[] crowd = [.. Enumerable.Range(0, 20).Select(_ => _server.Connect(from: Crowd))];
        using var other = _server.Connect(from: Elsewhere);
        // The pauses give the twenty requests time to arrive before the other one is sent, so he
        // asks last and must still be served early.
        _server.Look(_ =>
        {
            foreach (var (place, client) in crowd.Index())
                Begin(client, $"crowd {place}");
            Thread.Sleep(500);
            Begin(other, "other");
            Thread.Sleep(500);
        });

        // The first two have asked before, and numbers are given in the order of turns.
        Assert.InRange(Wire.Decode<LoginResponse>(other.Receive()!.Value.Parts[0]).PlayerInfo.UserId, PlayerStore.FirstId, PlayerStore.FirstId + 2);
        foreach (var client in crowd)
            client.Dispose();

        // Sends without waiting for the answer, because twenty requests have to be pending at
        // once. Ask would wait for each in turn.
        static void Begin(TestClient client, string guest) =>
            client.Send(Envelope.Request(Rpcs.GuestLogin.Name, new(), "", [Wire.Encode(new GuestLoginRequest { Uuid = guest })]));
    }

    /// <summary>
    /// One player opens 2 * Most connections more than his first, which is beyond the limit
    /// whatever its value. The neighbour shares his address but has a single connection, and it has
    /// to answer afterwards.
    /// </summary>
    [Fact]
    public void Whoever_has_most_connections_makes_room_for_the_next_one()
    {
        using var neighbour = _server.LogIn("neighbour", Crowd);
        var greedy = new List<TestClient> { _server.LogIn("greedy", Crowd) };
        for (int more = 0; more < 2 * Neighbours.Most; more++)
        {
            var client = _server.Connect(from: Crowd);
            // With the identity of the first login these connections belong to one player, so it
            // is he who has the most and not the address as a whole.
            client.Identity = greedy[0].Identity;
            client.Ask(Rpcs.SyncHeart, new());
            greedy.Add(client);
        }

        neighbour.Ask(Rpcs.SyncHeart, new());
        greedy.ForEach(static client => client.Dispose());
    }

    /// <summary>
    /// The neighbour and Most - 1 guests make exactly Most connections from one address, so the
    /// last one is the first beyond the limit. The neighbour, who came first, must still get an
    /// answer after it.
    /// </summary>
    [Fact]
    public void Whoever_was_here_before_a_crowd_stays_however_lively_it_is()
    {
        using var neighbour = _server.LogIn("neighbour", Crowd);
        TestClient[] crowd = [.. Enumerable.Range(1, Neighbours.Most - 1).Select(guest => _server.LogIn($"guest {guest}", Crowd))];
        // On a busy machine it may have taken so long that a silent neighbour would be taken for gone.
        neighbour.Ask(Rpcs.SyncHeart, new());
        using var last = _server.Connect(from: Crowd);
        // Logs in as a guest who is already connected, so this is a second connection of a known
        // player.
        last.Ask(Rpcs.GuestLogin, new() { Uuid = "guest 1" });
        neighbour.Ask(Rpcs.SyncHeart, new());
        foreach (var client in crowd)
            client.Dispose();
    }

    /// <summary>
    /// Tries Connections alone with real sockets. Thirteen addresses bring Most visitors each, so
    /// none goes beyond the limit for one address, yet together they are too many. The silent
    /// visitor has to go and the friend, who is alone at his address, has to stay.
    /// </summary>
    [Fact]
    public void Crowds_of_older_players_leave_a_friend_at_a_full_port()
    {
        using var port = new TcpListener(IPAddress.Loopback, 0);
        port.Start();
        var inside = new Connections<Visitor>();
        var friend = Come(Elsewhere, player: 1000);
        var silent = Come("127.0.3.1", player: 1001, lastSign: 0);
        for (int stranger = 0; stranger < 13 * Neighbours.Most; stranger++)
            Come($"127.0.2.{1 + stranger / Neighbours.Most}", stranger);
        Assert.Contains(friend, inside.All);
        Assert.DoesNotContain(silent, inside.All);
        foreach (var visitor in inside.All)
            visitor.Dispose();

        // Makes both ends of a connection. The client binds to the wanted address with any free
        // port, so the accepted socket sees that address as its remote end. Connecting before
        // accepting works because the listener queues what comes in.
        Visitor Come(string from, long player, long? lastSign = null)
        {
            var client = new TcpClient(new IPEndPoint(IPAddress.Parse(from), 0));
            client.Connect((IPEndPoint)port.LocalEndpoint);
            var visitor = new Visitor(client, port.AcceptSocket(), player, lastSign);
            inside.Take(visitor);
            return visitor;
        }
    }

    /// <summary>
    /// The limit goes by address and not by player: after the stranger's three guilds another
    /// player at his address is refused, while one from elsewhere may found. A day later the same
    /// name is accepted from the refused player.
    /// </summary>
    [Fact]
    public void An_address_founds_a_few_guilds_a_day_and_none_stays_without_players()
    {
        using var stranger = _server.LogIn("stranger", Crowd);
        int own = stranger.JoinSomeGuild();
        stranger.Ask(Rpcs.QuitGuild, new());
        for (int guild = 0; guild < 3; guild++)
        {
            int founded = stranger.FoundGuild($"Mine {guild}");
            // A new guild has members besides its founder, or First would throw. Leadership goes
            // to one of them so that the founder's leaving takes the last player out, after which
            // the guild can't be found.
            long villager = stranger.Ask(Rpcs.GuildMemberList, new()).GuildMember.First(member => member.UserId != stranger.Profile.UserId).UserId;
            stranger.Ask(Rpcs.UpdateGuildRole, new() { MemberUserId = villager, GuildRole = GuildRole.Leader });
            stranger.Ask(Rpcs.QuitGuild, new());
            Assert.Equal(GUILD_SEARCH_NOT_EXIST, stranger.Refusal(Rpcs.SearchGuild, new() { Id = founded }));
        }

        // The guild he only joined is still there after he quit, unlike those he founded.
        Assert.Single(stranger.Ask(Rpcs.SearchGuild, new() { Id = own }).GuildInfo);
        using var another = _server.LogIn("another", Crowd);
        Assert.Equal(OwnError.GuildsFounded, another.Refusal(Rpcs.CreateGuild, new() { Name = "Mine 3" }));
        using var other = _server.LogIn("other", Elsewhere);
        other.FoundGuild("Others");
        _server.Clock.Pass(TimeSpan.FromDays(1));
        another.FoundGuild("Mine 3");
    }

    /// <summary>
    /// Notes how many guilds the list shows before one address adds forty, and expects as many that
    /// aren't called Mine afterwards. The crowd's guilds may be in the list but may not take the
    /// place of others.
    /// </summary>
    [Fact]
    public void One_address_with_many_guilds_keeps_no_other_out_of_the_list()
    {
        using var other = _server.LogIn("other", Elsewhere);
        other.FoundGuild("Others");
        int others = other.Ask(Rpcs.ShowGuildList, new()).GuildInfo.Count;
        // Forty guilds by request would run into the daily limit for one address, so they are put
        // into the world directly.
        _server.Look(world =>
        {
            var (call, stranger) = (new Call(world), world.Players.Create("stranger"));
            stranger.Address = Crowd;
            world.Players.Save(stranger);
            for (int guild = 0; guild < 40; guild++)
                call.Guilds.Add(new() { Name = $"Mine {guild}", Members = [new() { Id = stranger.Id, Role = GuildRole.Leader }] });
            call.Save();
        });
        _server.Clock.Pass(TimeSpan.FromMinutes(1));
        Assert.Equal(others, other.Ask(Rpcs.ShowGuildList, new()).GuildInfo.Count(static guild => !guild.Name.StartsWith("Mine", StringComparison.Ordinal)));
    }

    /// <summary>
    /// Players from one address fill a guild to its 30 members, and each donates with a higher step
    /// than the friend did. Another from that address finds the guild full, but a newcomer from
    /// elsewhere gets in, and it isn't the friend who makes room for him.
    /// </summary>
    [Fact]
    public void A_crowd_that_fills_a_guild_makes_room_for_others_whatever_it_does_there()
    {
        using var friend = _server.LogIn("friend", Elsewhere);
        int guild = friend.JoinSomeGuild();
        friend.Ask(Rpcs.GuildDonateExp, new() { Step = 1 });
        // The count is read from the server before each round, so the loop ends at 30 however many
        // members the guild had at first.
        for (int number = 0; friend.Ask(Rpcs.GuildMemberList, new()).GuildMember.Count < 30; number++)
        {
            using var stranger = _server.LogIn($"stranger {number}", Crowd);
            stranger.JoinGuild(guild);
            stranger.Ask(Rpcs.GuildDonateExp, new() { Step = 3 });
        }

        friend.Dispose();
        using var late = _server.LogIn("late", Crowd);
        Assert.Equal(GUILD_OVER_MAXNUM, late.Refusal(Rpcs.UserGuildApply, new() { GuildId = guild }));
        using var newcomer = _server.LogIn("newcomer");
        newcomer.JoinGuild(guild);
        Assert.Contains(newcomer.Ask(Rpcs.GuildMemberList, new()).GuildMember, member => member.UserId == friend.Profile.UserId);
    }

    /// <summary>
    /// The counterpart of the test above: eight members share an address, the rest have one each,
    /// and all donate. Here a newcomer from elsewhere is refused, so sharing an address doesn't by
    /// itself cost a place.
    /// </summary>
    [Fact]
    public void A_family_that_does_its_part_keeps_its_places_in_a_full_guild()
    {
        const int family = 8;
        int guild = 0;
        for (int number = 0, members = 0; members < 30; number++)
        {
            using var friend = _server.LogIn($"friend {number}", number < family ? Crowd : $"127.0.1.{number}");
            if (number == 0)
                guild = friend.JoinSomeGuild();
            else
                friend.JoinGuild(guild);
            friend.Ask(Rpcs.GuildDonateExp, new() { Step = 1 });
            members = friend.Ask(Rpcs.GuildMemberList, new()).GuildMember.Count;
        }

        using var newcomer = _server.LogIn("newcomer", Elsewhere);
        Assert.Equal(GUILD_OVER_MAXNUM, newcomer.Refusal(Rpcs.UserGuildApply, new() { GuildId = guild }));
    }

    /// <summary>
    /// The friend's request and Most - 1 from the crowd fill the list exactly. One more from the
    /// crowd must leave it at Most entries with the friend's still in first place.
    /// </summary>
    [Fact]
    public void A_crowd_that_fills_a_players_lists_pushes_nobody_else_out()
    {
        using var player = _server.LogIn("player");
        using var friend = _server.LogIn("friend", Elsewhere);
        AddFriendsRequest wish = new() { FriendIds = { $"1_{player.Profile.UserId}" } };
        friend.Ask(Rpcs.AddFriends, wish);
        var crowd = new List<long>();
        _server.Look(world =>
        {
            for (int number = 1; number < Circles.Most; number++)
            {
                var stranger = world.Players.Create($"stranger {number}");
                stranger.Address = Crowd;
                world.Players.Save(stranger);
                crowd.Add(stranger.Id);
            }
        });
        // Appended after the friend's own request, so his is the oldest and would be the first to
        // go if age alone decided.
        _server.Change(player, asked => asked.Circle.Asking.AddRange(crowd));
        using var last = _server.LogIn("last", Crowd);
        last.Ask(Rpcs.AddFriends, wish);
        var asking = player.Ask(Rpcs.GetRequestFriend, new()).Friends;
        Assert.Equal((Circles.Most, true), (asking.Count, asking[0].Contains($"{friend.Profile.UserId}")));
    }

    /// <summary>
    /// Speakers from one address share a limit for each listener: 20 for listener 0 and 5 for
    /// listener 99. In the first round players 0 to 19 speak and player 20 is refused, yet the same
    /// player may speak at the same moment from the other address. At 10,000 the crowd's address is
    /// heard again.
    /// </summary>
    [Fact]
    public void One_address_fills_neither_the_talk_nor_a_players_ears_with_many_players()
    {
        var (talk, crowd, neighbour) = (new Talk(), IPAddress.Parse(Crowd), IPAddress.Parse(Elsewhere));
        foreach (var (listener, most) in new[] { (Listener: 0, Most: 20), (Listener: 99, Most: 5) })
        {
            for (int player = 0; player < most; player++)
                talk.Speak(player, crowd, listener, 0);
            Assert.Throws<RefusedException>(() => talk.Speak(most, crowd, listener, 0));
            talk.Speak(most, neighbour, listener, 0);
            talk.Speak(most + 1, crowd, listener, 10_000);
        }
    }

    /// <summary>
    /// For two seconds somebody enters the room as fast as answers come, either one player who
    /// leaves each time or two who take turns. The owner must still get his own answer and hear of
    /// it between 1 and 60 times, far less often than it happens.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_comes_and_goes_without_end_keeps_no_answers_from_those_in_the_room(bool isTwo)
    {
        using var owner = _server.JoinGame("owner");
        using var stranger = _server.JoinGame("stranger", Crowd);
        using var other = _server.JoinGame("other", Crowd);
        string room = owner.Ask(Rpcs.CreateRoom, new() { LevelId = 307101 }).RoomId;
        for (long begun = Environment.TickCount64; Environment.TickCount64 < begun + 2000;)
        {
            stranger.Ask(Rpcs.EnterRoom, new() { RoomId = room });
            if (isTwo)
                (stranger.Identity, other.Identity) = (other.Identity, stranger.Identity);
            else
                stranger.Ask(Rpcs.ExitRoom, new() { RoomId = room });
        }

        owner.Ask(Rpcs.RoomGameList, new());
        int heard = 0;
        // Each read of Told takes the next message, and null means that none is left.
        while (owner.Told != null)
            heard++;
        Assert.InRange(heard, 1, 60);
    }

    /// <summary>
    /// Holds both ends of one connection, so that disposing of it closes the client as well as the
    /// accepted socket.
    /// </summary>
    private sealed class Visitor(TcpClient client, Socket socket, long player, long? lastSign) : IConnection
    {
        public Socket Socket => socket;
        public long? Player => player;
        /// <summary>
        /// Without a given time the visitor counts as heard from at this very moment, whenever he
        /// is asked. A given 0 makes him silent since the machine started.
        /// </summary>
        public long LastSign => lastSign ?? Environment.TickCount64;

        public void Dispose()
        {
            client.Dispose();
            socket.Dispose();
        }
    }
}
