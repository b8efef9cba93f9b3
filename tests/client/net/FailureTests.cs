/*
 * Puts the client's network manager through refusals, unreadable replies, silence and lost
 * connections, and checks what the player sees and whether the client goes on. Peer is the
 * server's side: its Answer decides on each reply, null meaning none, and it records the names of
 * the requests. Line holds the client's side, where Pass lets time go by and Until waits for a
 * condition. Callbacks write into _heard, and many tests end with AssertGoesOn to show that new
 * requests still work.
 */
using System.Net;
using System.Net.Sockets;

namespace Client.Tests.Net;

public sealed class FailureTests : IDisposable
{
    /// <summary>
    /// What the player reads when a reply can't be understood; the exact reason goes to the log.
    /// </summary>
    private const string Broken = "Something went wrong (-401).";

    private readonly Line _line = new();
    /// <summary>
    /// What callbacks reported, in their order. Tests compare the whole list, so an extra or late
    /// callback makes them fail.
    /// </summary>
    private readonly List<string> _heard = [];

    private NManagerNet Net => _line.Net;
    private Peer Peer => _line.Peer;

    public void Dispose() => _line.Dispose();

    /// <summary>One code for each kind of reaction, with the scene that the box's button opens.</summary>
    [Theory]
    [InlineData(474, "Something went wrong (474).", null)]
    [InlineData(9000, "This is not part of the demo.", null)]
    [InlineData((int)ErrorCode.LEVEL_RANK_LIMITED, "Your level is too low for that.", null)]
    [InlineData((int)ErrorCode.BUY_HEART_NOT_BUY_MORE, "You can't buy more today.", null)]
    [InlineData((int)ErrorCode.VERSION_ERROR, "There is a newer version of the game.", "SUpdate")]
    [InlineData((int)ErrorCode.SERVER_MAINTENACE, "The servers are closed for repairs. Please come back later.", "SLogin")]
    [InlineData((int)ErrorCode.NOT_HAVE_LAST_RESPONSE, "", "SLogin")]
    public void A_refused_request_tells_the_player_why_and_drops_those_behind_it(int code, string notice, string? scene)
    {
        // The code goes to the first request alone. One that came after it would be answered with
        // success.
        Peer.Answer = (request, _) => Envelope.Reply(request, Peer.Names.Count == 1 ? code : 0, new SyncHeartResponse());
        Ask("refused");
        Ask("behind it");
        _line.Until(() => !Net.LobbySending);

        Assert.Equal(notice, _line.Notice);
        Assert.False(_line.Container.IsWaitting());
        // Not every code opens a box. Where there is one, its button must be pressed before the
        // scene can be compared.
        if (_line.Container.IsMessageOpen())
            _line.PressButton();
        Assert.Equal(scene, NGlobal.MScene.TopSceneName());

        // The login scene drops what was asked before it.
        _line.Pass(0.1);
        AssertGoesOn();
    }

    [Fact]
    public void Whoever_waits_at_the_login_for_a_server_that_is_gone_can_leave_or_choose_another()
    {
        var login = new Node("login").Add(new NContainerLogin { _panelParent = new Node("panels") });
        Peer.Shut();
        Ask("to be let in");
        _line.Until(login.IsWaitting);
        // The back key has to turn the endless wait into a message, and closing that message must
        // not bring the wait back.
        BackKey.Press();
        _line.Pass(3);
        Assert.Equal((true, false), (login.IsMessageOpen(), login.IsWaitting()));
        login.CloseMessage();
        Assert.False(login.IsWaitting());
    }

    [Fact]
    public void When_the_ranks_have_changed_the_opponents_are_loaded_anew()
    {
        // The test itself never asks for OpenCompetition. That rank 7 arrives shows that the
        // client did so after the button was pressed.
        Peer.Answer = (request, _) => request.Name == Rpcs.OpenCompetition.Name
            ? Envelope.Reply(request, 0, new OpenCompetitionResponse { Ranking = 7, SyncRankingAwardResponse = new() { RankingAwardId = { 3 } } })
            : Envelope.Reply(request, (int)ErrorCode.COMPETITION_START_RANK_CHANGE);
        Ask("a fight");
        _line.Until(_line.Container.IsMessageOpen);
        _line.PressButton();
        var arena = NGlobal.MGame.CompetionPackage;
        _line.Until(() => arena.CurRank == 7);
        Assert.Equal([3], arena.SyncAwardsId.Keys);
    }

    [Fact]
    public void A_refusal_mends_what_the_client_had_wrong()
    {
        var game = NGlobal.MGame;
        game.playerInfo = new() { GuildId = 7, GuildName = "The Rooks" };
        game.VipShopPackage.isSyncShow = true;
        // The first request gets the shop's error and those after it the guild's.
        Peer.Answer = (request, _) => Envelope.Reply(request, (int)(Peer.Names.Count == 1 ? ErrorCode.VIP_SHOP_OVER_TIME : ErrorCode.GUILD_NOT_EXIST));
        Ask("the shop");
        _line.Until(() => !game.VipShopPackage.isSyncShow);

        Ask("the guild");
        _line.Until(_line.Container.IsMessageOpen);
        // The guild is kept until the player has confirmed the message, unlike the shop's flag,
        // which falls without a press.
        Assert.Equal(7, game.playerInfo.GuildId);
        _line.PressButton();
        Assert.Equal((0, ""), (game.playerInfo.GuildId, game.playerInfo.GuildName));
    }

    /// <summary>
    /// The names are the complete list that the peer should see. After the cut the client asks
    /// whether a match exists: if not, it searches again, and if so, it asks for that match. A
    /// search that was refused leaves nothing to repeat, so one name remains.
    /// </summary>
    [Theory]
    [InlineData(0, false, "MatchFairBattle", "CheckPlayerFairBattleExist", "MatchFairBattle")]
    [InlineData(0, true, "MatchFairBattle", "CheckPlayerFairBattleExist", "PlayerRequireBattleMesAgain")]
    [InlineData(ErrorCode.NOT_ENOUGH_ACTOR, false, "MatchFairBattle")]
    public void Who_looks_for_a_fair_match_goes_on_after_a_lost_connection_or_into_the_match_that_has_begun(ErrorCode answer, bool found, params string[] requests)
    {
        Peer.Answer = (request, _) => request.Name == Rpcs.CheckPlayerFairBattleExist.Name
            ? Envelope.Reply(request, 0, new CheckPlayerFairBattleExistResponse { IsExist = found })
            : Envelope.Reply(request, (int)answer, new MatchFairBattleResponse());
        NRequest.RequestMatchFairBattle([1, 2, 3, 4]);
        // The reply must be in before the cut, so that an accepted search is lost and not a
        // request under way.
        _line.Until(() => Peer.Names.Count == 1 && !Net.GameSending);
        Peer.Cut();
        _line.Until(() => !Net.IsConnect(ENetType.Game));
        // In the refused case the wait below is met at once, so this pause is what gives a wrong
        // repetition time to show up.
        _line.Pass(2);
        _line.Until(() => Peer.Names.Count >= requests.Length && !Net.GameSending);
        Assert.Equal(requests, Peer.Names);
    }

    [Fact]
    public void Who_gives_up_the_search_while_it_is_repeated_is_looked_for_no_more()
    {
        using var givenUp = new ManualResetEventSlim();
        Peer.Answer = (request, _) =>
        {
            // Holds back the reply to the check until the player has given up. The limit keeps the
            // peer from hanging if the test fails before that.
            if (request.Name == Rpcs.CheckPlayerFairBattleExist.Name)
                givenUp.Wait(TimeSpan.FromSeconds(20));
            return Envelope.Reply(request, 0, new CheckPlayerFairBattleExistResponse { IsExist = false });
        };
        NRequest.RequestMatchFairBattle([1, 2, 3, 4]);
        _line.Until(() => Peer.Names.Count == 1 && !Net.GameSending);
        Peer.Cut();
        _line.Until(() => !Net.IsConnect(ENetType.Game));
        // The check travels over the lobby's connection. Giving up has to fall between its sending
        // and its reply.
        _line.PassUntil(() => Net.LobbySending);
        NRequest.RequestCancelMatchFairBattle(() => _heard.Add("given up"));
        givenUp.Set();
        _line.Until(() => _heard.Count == 1 && !Net.LobbySending && !Net.GameSending);
        // The reply says that no match exists, which would normally start the search again, as in
        // the test above. Here the first search must remain the only one.
        Assert.Single(Peer.Names, Rpcs.MatchFairBattle.Name);
    }

    [Fact]
    public void A_request_that_is_repeated_again_and_again_shows_that_the_player_has_to_wait()
    {
        Peer.Answer = static (request, _) => Envelope.Reply(request, (int)ErrorCode.NOT_GET_LOCK);
        Ask("locked");
        // The reply never changes, so the request is repeated without end until the sign for
        // waiting comes up.
        _line.Live(() => _line.Container._uiWait!.uiObject.ActiveSelf);
    }

    [Fact]
    public void Whoever_looks_for_a_fair_match_can_give_up_when_the_server_is_gone()
    {
        Peer.Shut();
        bool left = false;
        // The peer is shut, so this callback has to come without any reply.
        NRequest.RequestCancelMatchFairBattle(() => left = true);
        _line.Until(() => left);
    }

    [Fact]
    public void Whoever_has_bought_something_can_go_on_also_when_nobody_knows_what_came_of_it()
    {
        Peer.Answer = (request, _) => Envelope.Reply(request, (int)ErrorCode.SERVER_ERROR);
        var products = NGlobal.MGame.ProductPackage;
        products.AddOrderId("order");
        products.HandleAnySDKQuery();
        for (int query = 1; query <= 3; query++)
        {
            Assert.True(_line.Container.IsWaitting());
            // The pauses grow with the count: 1.1, 2.1 and 3.1 seconds, with one more query
            // expected after each. When the third has failed too, the player is let go.
            _line.Pass(query + 0.1);
            _line.Until(() => Peer.Names.Count == query && !Net.LobbySending);
        }

        _line.Pass(0.1);
        Assert.False(_line.Container.IsWaitting());
    }

    [Fact]
    public void When_the_chat_has_waited_too_long_its_news_are_heard_again()
    {
        // The time-out comes as the code of a reply here, which spares the test the waiting.
        Peer.Answer = (request, _) => Envelope.Reply(request, NRpcNetwork.TimedOut);
        Net.Send(Rpcs.GetFriends, new());
        _line.Until(Net.IsHandleChatSocketClose);
        Assert.Equal("", _line.Notice);
    }

    [Theory]
    [InlineData("00", "it has no header")]
    [InlineData("02FF00", "MessageHeaderResponse")]
    [InlineData("01050102030400", "part 1 doesn't decipher")]
    public void What_cannot_be_understood_closes_the_connection_with_a_reason(string bytes, string reason)
    {
        Peer.Answer = (_, _) => Convert.FromHexString(bytes);
        Ask("first");
        // The reason is found in the log, while the player reads just the general notice.
        _line.Until(() => !Net.IsConnect(ENetType.Lobby) && _line.Logged.Exists(text => text.Contains(reason)));
        Assert.Equal(Broken, _line.Notice);
        Net.ReInit();
        AssertGoesOn();
    }

    [Theory]
    [InlineData("FFFFFFFFFFFF", "a length has no end")]
    [InlineData("FFFFFFFF07", "the message is too long")]
    public void Where_messages_cannot_be_told_apart_any_more_another_connection_begins(string bytes, string reason)
    {
        // The first connection gets the bytes and any later one a proper reply. The request was
        // sent once by the test, so its answer shows that the client repeated it by itself, and
        // without a notice.
        Peer.Answer = (request, _) => Peer.Connections > 1 ? Envelope.Reply(request, 0, new SyncHeartResponse()) : Convert.FromHexString(bytes);
        Ask("patient");
        _line.Until(() => _heard.Count > 0);
        Assert.Contains(_line.Logged, text => text.Contains(reason));
        Assert.Equal("", _line.Notice);
    }

    [Fact]
    public void A_reply_of_another_kind_closes_the_connection()
    {
        Peer.Answer = (request, _) => Envelope.Reply(request, 0, new LevelEndResponse { PlayerInfo = new() { NickName = "Ann" } });
        Net.Send(Rpcs.ClientLog, new() { LogName = "x" });
        // The reply is well formed but of the wrong type. The callback must not run, hence the
        // count of 0 below.
        Net.Send(Rpcs.ActivityGetReward, new() { SysActivityId = 1 }, _ => _heard.Add("taken for a reward"));
        _line.Until(_line.Container.IsMessageOpen);
        Assert.Equal((Broken, 0, false), (_line.Notice, _heard.Count, Net.IsConnect(ENetType.Lobby)));
        AssertGoesOn();
    }

    [Fact]
    public void The_lobby_is_asked_again_until_it_is_there()
    {
        Peer.Shut();
        Ask("patient");
        // Each failed try is followed by another after about a second. The first seven stay
        // silent, and the eighth brings the notice.
        for (int tries = 1; tries <= 8; tries++)
        {
            _line.Until(() => _line.Logged.Count(text => text.Contains("OnConnectFailed")) == tries);
            Assert.Equal(tries < 8 ? "" : "The server is slow to answer. Asking again ...", _line.Notice);
            Assert.True(_line.Container.IsWaitting());
            _line.Pass(1.1);
        }

        // Takes the same port, so the request that is still waiting gets through without being
        // asked again.
        using var restarted = new Peer(Peer.Port);
        _line.PassUntil(() => _heard.Count > 0);
        Assert.Equal(["patient"], _heard);
    }

    [Fact]
    public void A_connection_that_has_died_without_a_word_is_replaced()
    {
        Peer.Answer = (request, _) => Peer.Connections > 1 ? Envelope.Reply(request, 0, new SyncHeartResponse()) : null;
        Ask("patient");
        _line.Until(() => Peer.Names.Count == 1);
        _line.Pass(8.1);
        _line.Until(() => Peer.Names.Count == 2);
        // After 8.1 seconds of silence the request is repeated on the same connection. After
        // another 8.1 the client gives that connection up and takes a second one, which the peer
        // answers.
        Assert.Equal(1, Peer.Connections);
        _line.Pass(8.1);
        _line.Until(() => _heard.Count > 0);

        Peer.Answer = (_, _) => null;
        Net.RegisterPush(NManagerNet.ClosePush, (told, _) => _heard.Add(told), ENetType.Chat);
        Net.Send(Rpcs.LoginChat, new());
        // Three sendings of the first request and this login make four.
        _line.Until(() => Peer.Names.Count == 4);
        // Twice the time-out above: here both waits end without a reply, and the loss is reported
        // to whoever registered for it.
        _line.Pass(16.2);
        Assert.Equal(["patient", NManagerNet.ClosePush], _heard);
    }

    [Fact]
    public void Whoever_waits_in_a_room_hears_that_the_line_is_dead()
    {
        Net.RegisterPush(NManagerNet.ClosePush, (told, _) => _heard.Add(told), ENetType.Game);
        NGlobal.MGame.RoomID = "1001";
        Net.ConnectNetGame();
        _line.Until(() => Net.IsConnect(ENetType.Game));
        // With a room set, the client asks by itself about every 2.6 seconds, and these questions
        // are answered at first.
        for (int question = 1; question <= 3; question++)
        {
            _line.Pass(2.6);
            _line.Until(() => Peer.Names.Count == question && !Net.GameSending);
        }

        Peer.Answer = (_, _) => null;
        // Silence is borne for 22 seconds without news. The loss must be reported before 27 have
        // gone by.
        _line.Pass(22);
        Assert.Empty(_heard);
        _line.Pass(5);
        Assert.Equal([NManagerNet.ClosePush], _heard);
    }

    [Fact]
    public void Who_looks_for_a_fair_match_on_a_dead_line_looks_again_on_another()
    {
        NRequest.RequestMatchFairBattle([1, 2, 3, 4]);
        _line.Until(() => Peer.Names.Count == 1 && !Net.GameSending);
        Peer.Answer = static (_, _) => null;
        // Long enough for the client to take the silent line for dead. The peer doesn't answer the
        // check either, so the test ends with that question being asked.
        _line.Pass(29);
        _line.Until(() => Peer.Names[^1] == Rpcs.CheckPlayerFairBattleExist.Name);
    }

    [Fact]
    public void What_was_asked_of_a_room_that_was_left_isnt_asked_of_the_next()
    {
        Peer.Answer = (request, _) => Envelope.Reply(request, 0, new ExitMPVPRoomResponse());
        // Closes the connection while GamePush is still queued behind this request.
        Net.Send(Rpcs.ExitMPVPRoom, new(), _ => Net.Close(ENetType.Game));
        Net.Send(Rpcs.GamePush, new(), null, () => _heard.Add("no answer"));
        _line.Until(() => !Net.GameSending);
        Net.Send(Rpcs.CreateMPVPRoom, new(), _ => _heard.Add("another room"));
        _line.Until(() => _heard.Count == 2);
        Assert.Equal(["no answer", "another room"], _heard);
        // GamePush is missing here: it failed on the client's side and never went to the next
        // room.
        Assert.Equal([Rpcs.ExitMPVPRoom.Name, Rpcs.CreateMPVPRoom.Name], Peer.Names);
    }

    [Fact]
    public void What_was_said_while_the_chat_was_lost_follows_when_it_is_joined_again()
    {
        Peer.Answer = static (_, _) => null;
        foreach (string line in (string[])["first", "second"])
            Net.Send(Rpcs.SendMsg, new() { Msg = new() { Content = line } }, _ => _heard.Add(line), () => _heard.Add("given back"));
        // The second line is held back behind the first, which gets no reply, so the peer knows of
        // one.
        _line.Until(() => Peer.Names.Count == 1);
        Peer.Answer = (request, _) => Envelope.Reply(request, 0, new SendMsgResponse());
        Peer.Cut();
        _line.Until(() => !Net.IsConnect(ENetType.Chat));
        // The login has to go out before the kept lines, which the order of names below confirms.
        Net.Send(Rpcs.LoginChat, new());
        Net.SendKept();
        _line.Until(() => _heard.Count == 2);
        Assert.Equal(["first", "second"], _heard);
        Assert.Equal(["SendMsg", "LoginChat", "SendMsg", "SendMsg"], Peer.Names);
        // The first line goes out twice, before and after the cut, and must carry the same token
        // both times. Index 1 is the login.
        Assert.Equal(Peer.Tokens[0], Peer.Tokens[2]);
    }

    [Theory]
    [InlineData(ENetType.Game, true, NManagerNet.ClosePush)]
    [InlineData(ENetType.Game, false, NManagerNet.ClosePush)]
    [InlineData(ENetType.Chat, true, NManagerNet.ClosePush)]
    [InlineData(ENetType.Chat, false, NManagerNet.ConnectFailedPush)]
    public void Who_uses_the_other_connections_hears_that_one_is_lost(ENetType type, bool opened, string news)
    {
        // The peer takes the request and hangs up, so this stands for a connection that was open.
        // Shutting the peer beforehand stands for one that never came about.
        Peer.Answer = (_, _) =>
        {
            Peer.Cut();
            return null;
        };
        if (!opened)
            Peer.Shut();
        // Both kinds of news are registered, so the comparison below also proves that the other
        // kind didn't come. For the game, a failed attempt is reported as a close too.
        foreach (var name in new[] { NManagerNet.ClosePush, NManagerNet.ConnectFailedPush })
            Net.RegisterPush(name, (told, _) => _heard.Add(told), type);

        // On the way to a battle, which comes also without the chat.
        _line.Container.Leave();
        if (type == ENetType.Game)
            Net.Send(Rpcs.GamePush, new(), null, () => _heard.Add("no answer"));
        else
            Net.Send(Rpcs.LoginChat, new(), null, () => _heard.Add("no answer"));
        _line.Until(() => _heard.Count > 1);
        Assert.Equal([news, "no answer"], _heard);
        // Without the chat login the player is kept waiting, whereas a lost game connection leaves
        // no wait behind.
        Assert.Equal(type == ENetType.Chat, _line.Container.IsWaitting());
    }

    [Theory]
    [InlineData(ENetType.Game, true)]
    [InlineData(ENetType.Game, false)]
    [InlineData(ENetType.Chat, true)]
    public void Whoever_reaches_the_lobby_but_not_the_others_reads_so_and_goes_on(ENetType type, bool refuses)
    {
        // A socket that is bound but doesn't listen refuses connections.
        using var wall = new Socket(SocketType.Stream, ProtocolType.Tcp);
        using var first = new Socket(SocketType.Stream, ProtocolType.Tcp);
        wall.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        if (!refuses)
        {
            // Who comes after the one that it has room for gets no answer.
            wall.Listen(0);
            first.Connect(wall.LocalEndPoint!);
        }

        int port = ((IPEndPoint)wall.LocalEndPoint!).Port;
        // Just the game and the chat are led to the wall. The lobby stays with the peer, so the
        // last check can succeed.
        Net.InitNetGame("127.0.0.1", port);
        Net.InitNetChat("127.0.0.1", port);
        // A request made inside Look may fail without the player reading of it. The same request
        // without Look brings the notice further down.
        Net.Look(() => Net.Send(Rpcs.RoomGameList, new(), null, () => _heard.Add("a look")));
        _line.Pass(8.1);
        _line.Until(() => _heard.Count == 1);
        Assert.Equal("", _line.Notice);

        if (type == ENetType.Game)
            Net.Send(Rpcs.RoomGameList, new());
        else
            Net.Send(Rpcs.SendMsg, new() { Msg = new() { Content = "Hello?" } });
        _line.Pass(8.1);
        _line.Until(() => _line.Notice == "The servers can't be reached right now.");
        Assert.False(_line.Container.IsWaitting());
        AssertGoesOn();
    }

    [Fact]
    public void A_battle_may_deal_with_the_game_connection_itself()
    {
        // With this callback set, the loss is handed to the battle as a word, and the unanswered
        // request stays in the list instead of being dropped.
        Net.AddGameExceptionCallback(_heard.Add);
        Peer.Answer = (_, _) =>
        {
            Peer.Cut();
            return null;
        };
        Net.Send(Rpcs.GamePush, new());
        _line.Until(() => _heard.Count > 0);
        Assert.Equal(["Disconnect"], _heard);
        Assert.Single(Net.NetMessageList[(int)ENetType.Game]);
    }

    [Fact]
    public void Nobody_waits_for_a_room_that_was_closed_meanwhile()
    {
        Peer.Answer = (_, _) => null;
        Net.Send(Rpcs.ExitMPVPRoom, new());
        _line.Until(() => Peer.Names.Count == 1);
        Assert.True(_line.Container.IsWaitting());
        // No time passes between closing and checking, so the wait has to end within this call.
        Net.Close(ENetType.Game);
        Assert.False(_line.Container.IsWaitting());
    }

    [Fact]
    public void The_servers_see_that_the_client_lives_unless_it_is_in_the_background()
    {
        Ask("a");
        _line.Until(() => _heard.Count == 1);
        _line.Pass(5.1);
        // Two beats have come by now. In the background five more seconds must add none, although
        // an ordinary request is still sent and answered.
        _line.Until(() => Peer.HeartBeats == 2);

        Net.ApplicationPause(true);
        _line.Pass(5);
        Ask("b");
        _line.Until(() => _heard.Count == 2);
        Assert.Equal(2, Peer.HeartBeats);
    }

    [Fact]
    public void Mutated_replies_never_stop_the_client()
    {
        var random = new Random(7);
        Peer.Answer = (request, _) =>
        {
            var bytes = Envelope.Reply(request, 0, new SyncHeartResponse { SyncHeart = new() { Heart = 7 } }, new PickUpMsg());
            // Overwrites one to three bytes anywhere in the message, header and length included.
            for (int i = random.Next(1, 4); i > 0; i--)
                bytes[random.Next(bytes.Length)] = (byte)random.Next(256);
            return bytes;
        };

        for (int i = 0; i < 1000; i++)
        {
            Net.Send(Rpcs.SyncHeart, new());
            _line.Pass(0.05);
            // About every fifth round starts afresh. In the others the client has to carry on from
            // whatever state the damaged replies left behind.
            if (random.Next(5) == 0)
                Net.ReInit();
        }

        Net.ReInit();
        AssertGoesOn();
    }

    /// <summary>
    /// Clears the list and replaces the peer's Answer, so it belongs at the end of a test. Just one
    /// entry may follow, so a late callback of an older request would be noticed as well.
    /// </summary>
    private void AssertGoesOn()
    {
        _heard.Clear();
        Peer.Answer = (request, _) => Envelope.Reply(request, 0, new SyncHeartResponse());
        Ask("after it");
        _line.Until(() => _heard.Count > 0);
        Assert.Equal(["after it"], _heard);
    }

    /// <summary>
    /// The name isn't sent. It appears in _heard when the request is answered, so a request that
    /// was refused or dropped leaves no trace there.
    /// </summary>
    private void Ask(string name) => Net.Send(Rpcs.SyncHeart, new(), _ => _heard.Add(name));
}
