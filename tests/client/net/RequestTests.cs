/*
 * Checks what NManagerNet does with requests, replies and pushes, using a Line that joins it to a
 * scripted Peer and a view container. Peer.Answer decides what goes back for a request, where null
 * stays silent; the test then sends and lets _line.Until or _line.Pass move things along.
 * Callbacks append to _heard, so its order is the order in which they ran. Whether IsWaitting
 * holds depends on how a request was sent: plainly, or inside Await, Look or LookAgain.
 */
using Google.Protobuf;

namespace Client.Tests.Net;

public sealed class RequestTests : IDisposable
{
    private static readonly SyncHeartResponse Reply = new() { SyncHeart = new() { Heart = 7, CurrentTime = 1000 } };

    private readonly Line _line = new();
    private readonly List<string> _heard = [];

    private NManagerNet Net => _line.Net;
    private Peer Peer => _line.Peer;

    public void Dispose() => _line.Dispose();

    public enum Way
    {
        AtOnce,
        InPieces,
        Twice,
        Late,
        AfterACut,
        AfterAnotherTry,
    }

    [Theory]
    [InlineData(Way.AtOnce, 1)]
    [InlineData(Way.InPieces, 1)]
    [InlineData(Way.Twice, 1)]
    [InlineData(Way.Late, 2)]
    [InlineData(Way.AfterACut, 2)]
    [InlineData(Way.AfterAnotherTry, 2)]
    public void Every_request_is_answered_once_however_the_reply_comes(Way way, int tries)
    {
        int asked = 0;
        Peer.Answer = (request, _) =>
        {
            byte[] reply = Envelope.Reply(request, 0, Reply);
            // Counts arrivals, not requests: one that is sent again raises it too, so the trouble
            // hits the first arrival and the next gets a reply.
            bool first = asked++ == 0;
            switch (way)
            {
                case Way.InPieces when first:
                    foreach (byte piece in reply)
                        Peer.Send([piece]);
                    return null;
                case Way.Twice:
                    return [.. reply, .. reply];
                case Way.Late when first:
                    return null;
                // The doubled reply stands for the late answer to the first try arriving along
                // with that to the second; one of the two must be ignored.
                case Way.Late when asked == 2:
                    return [.. reply, .. reply];
                case Way.AfterACut when first:
                    // Leaves the reply five bytes short when the line breaks, so the remains must
                    // not be joined to what the next connection brings.
                    Peer.Send(reply[..^5]);
                    Peer.Cut();
                    return null;
                case Way.AfterAnotherTry when first:
                    return Envelope.Reply(request, (int)ErrorCode.NOT_GET_LOCK, new SyncHeartResponse());
                default:
                    return reply;
            }
        };

        Ask("first");
        Ask("second");
        _line.Until(() => Peer.Names.Count > 0);
        Assert.True(_line.Container.IsWaitting());
        if (way is Way.Late)
            _line.Pass(8.1);
        if (way is Way.AfterACut)
        {
            // The cut has to be noticed before the clock moves, or the 1.1 seconds might not count
            // towards connecting again.
            _line.Until(() => _line.Logged.Exists(text => text.Contains("Disconnect")));
            _line.Pass(1.1);
        }

        _line.Until(() => _heard.Count == 2);
        Assert.Equal(["first 7", "second 7"], _heard);
        // Just the first request meets trouble. With tries at 2 the peer sees it twice and the
        // second request once, which makes 3 tokens.
        Assert.Equal(tries + 1, Peer.Tokens.Count);
        // The server may take only what it refused to try for a new request.
        Assert.Equal(way == Way.AfterAnotherTry ? 3 : 2, Peer.Tokens.Distinct().Count());
        Assert.False(_line.Container.IsWaitting());
    }

    [Fact]
    public void Rooms_and_chat_without_an_address_are_where_the_lobby_is()
    {
        Peer.Answer = (request, _) => Envelope.Reply(request, 0, Reply);
        Ask("lobby");
        _line.Until(() => _heard.Count == 1);
        // All three requests must reach the one peer, since an empty host falls back to the
        // lobby's and the port is the same.
        Net.InitNetGame("", Peer.Port);
        Net.InitNetChat("", Peer.Port);
        Net.Send(Rpcs.GamePush, new());
        Net.Send(Rpcs.LoginChat, new());
        _line.Until(() => Peer.Names.Count == 3);
    }

    [Fact]
    public void What_the_chat_answers_leaves_the_player_waiting_for_the_lobby()
    {
        // SyncHeart stays unanswered, so the wait it causes must outlast the answered GetFriends.
        Peer.Answer = (request, _) => request.Name == Rpcs.SyncHeart.Name ? null : Envelope.Reply(request, 0, new GetFriendsResponse());
        Net.Send(Rpcs.SyncHeart, new());
        Net.Send(Rpcs.GetFriends, new(), _ => _heard.Add("friends"));
        _line.Until(() => _heard.Count > 0);
        Assert.True(_line.Container.IsWaitting());
    }

    [Fact]
    public void Who_waits_for_the_chat_does_so_until_its_last_answer()
    {
        Peer.Answer = (request, _) => Envelope.Reply(request, 0, new GetFriendsResponse());
        // The second request is sent from the first one's callback, after Await itself has
        // returned, and must still count as awaited.
        Net.Await(() => Net.Send(Rpcs.GetFriends, new(), _ => Net.Send(Rpcs.GetFriends, new(), _ => _heard.Add("friends"))));
        Assert.True(_line.Container.IsWaitting());
        _line.Until(() => Peer.Names.Count == 2);
        Assert.True(_line.Container.IsWaitting());
        _line.Until(() => _heard.Count > 0);
        Assert.False(_line.Container.IsWaitting());
    }

    [Fact]
    public void What_the_game_asks_by_itself_leaves_the_player_waiting_for_the_rest()
    {
        Peer.Answer = (request, _) => request.Name == Rpcs.SyncHeart.Name ? null : Envelope.Reply(request, 0, new QueryProductResultResponse());
        Net.Look(() => Net.Send(Rpcs.QueryProductResult, new(), _ => Net.Send(Rpcs.QueryProductResult, new(), _ => _heard.Add("seen"))));
        Assert.False(_line.Container.IsWaitting());
        _line.Until(() => Peer.Names.Count == 2);
        Assert.False(_line.Container.IsWaitting());
        Ask("player");
        Assert.True(_line.Container.IsWaitting());
        _line.Until(() => _heard.Count > 0);
        Assert.True(_line.Container.IsWaitting());
    }

    [Fact]
    public void Whoever_waits_is_answered_before_the_rest_of_what_the_game_asks_by_itself()
    {
        Peer.Answer = (request, _) => Envelope.Reply(request, 0, Reply);
        // The first look is already under way when the player asks, so it stays ahead; the second
        // is still queued and is overtaken by both questions.
        foreach (var look in new[] { "first look", "second look" })
            Net.Look(() => Ask(look));
        Ask("player");
        Ask("player again");
        _line.Until(() => _heard.Count == 4);
        Assert.Equal(["first look 7", "player 7", "player again 7", "second look 7"], _heard);
    }

    [Fact]
    public void A_refused_look_and_the_players_requests_leave_each_other_alone()
    {
        // Names already holds the request being answered. The look and two questions make three,
        // so a fourth SyncHeart is refused.
        Peer.Answer = (request, _) => request.Name == Rpcs.SyncHeart.Name && Peer.Names.Count < 4
            ? Envelope.Reply(request, 0, Reply) : Envelope.Reply(request, (int)ErrorCode.VIP_LESS);
        Net.Look(() => Net.Send(Rpcs.QueryProductResult, new(), null, () => _heard.Add("look refused")));
        Ask("first");
        Ask("second");
        _line.Until(() => _heard.Count == 3);
        Assert.Equal(["look refused", "first 7", "second 7"], _heard);
        Assert.Equal("", _line.Notice);

        Ask("refused");
        Net.Look(() => Net.Send(Rpcs.QueryProductResult, new(), null, () => _heard.Add("look refused")));
        Ask("dropped");
        _line.Until(() => _heard.Count == 4);
        Assert.NotEqual("", _line.Notice);
        // The player's refusal discards "dropped", which was queued with it, but not the look. The
        // peer therefore sees 3 + 2 = 5 requests.
        Assert.Equal(5, Peer.Names.Count);
    }

    [Fact]
    public void Nobody_looks_again_before_the_last_answer()
    {
        bool isAway = true;
        Peer.Answer = (request, _) => isAway ? null : Envelope.Reply(request, 0, Reply);
        // Three calls while the first look is unanswered must send one request.
        for (int look = 0; look < 3; look++)
            Net.LookAgain(Look);
        _line.Until(() => Peer.Names.Count == 1);
        isAway = false;
        _line.Pass(8.1);
        _line.Until(() => _heard.Count == 2);
        Net.LookAgain(Look);
        _line.Until(() => _heard.Count == 4);
        Assert.Equal(["look 7", "closer look 7", "look 7", "closer look 7"], _heard);

        void Look() => Net.Send(Rpcs.SyncHeart, new(), reply =>
        {
            _heard.Add($"look {reply.SyncHeart?.Heart}");
            // Comes before the closer look is answered, so it must do nothing; if it took effect,
            // one look would lead to another without end.
            Net.LookAgain(Look);
            Ask("closer look");
        });
    }

    [Fact]
    public void Whom_an_answer_leads_to_another_scene_waits_for_that_whatever_else_is_answered()
    {
        Peer.Answer = (request, _) => request.Name == Rpcs.SyncHeart.Name ? Envelope.Reply(request, 0, Reply) : Envelope.Reply(request, (int)ErrorCode.VIP_LESS);
        // Holding the load keeps the scene change unfinished while the wait is examined. The event
        // is static, so the handler is removed once the load has begun, or it would hold later
        // scenes too.
        AssetManager.OnSceneLoadBegin += Hold;
        Net.Send(Rpcs.SyncHeart, new(), _ => NGlobal.MScene.OpenLobbyScene());
        _line.Until(() => NGlobal.MScene.TopSceneName() != null);
        AssetManager.OnSceneLoadBegin -= Hold;
        Assert.True(_line.Container._uiWait!.uiObject.ActiveInHierarchy);

        Net.Send(Rpcs.QueryProductResult, new(), null, () => _heard.Add("refused"));
        _line.Until(() => _heard.Count > 0);
        Assert.True(_line.Container.IsWaitting());

        static void Hold(SceneLoad load) => load.Hold = true;
    }

    [Fact]
    public void What_comes_by_itself_between_two_replies_finds_its_handler()
    {
        var former = new PushSet();
        former.Add(
            Net.RegisterPush(Pushes.NewMsgPush, _ => _heard.Add("a former listener")),
            Net.RegisterPush(Pushes.GameData, _ => _heard.Add("a former listener")));
        Net.RegisterPush(Pushes.SocketSyncPointPush, news => _heard.Add($"points {news.CalculateSize()}"));
        Net.RegisterPush(Pushes.GameData, data => _heard.Add("data " + data.Data));
        // Clearing the former set after the new GameData handler is registered must take out just
        // the set's own handlers. NewMsgPush is then without a listener and must pass unheard.
        former.Clear();
        var data = Envelope.Push(Pushes.GameData, new() { UUID = "1", Data = "turn" });
        // The reply travels between two copies of the same game data, so over two requests UUID 1
        // arrives four times. The PickUpMsg carried in the reply reaches the SocketSyncPointPush
        // handler after the reply's own callback; being empty, it has size 0.
        Peer.Answer = (request, _) =>
        [
            .. Envelope.Push(Pushes.NewMsgPush, new()), .. data, .. Envelope.Reply(request, 0, new GamePushResponse(), new PickUpMsg()), .. data,
        ];

        Net.Send(Rpcs.GamePush, new() { UserId = 1 }, _ => _heard.Add("sent"));
        _line.Until(() => _heard.Count == 3);
        Net.Send(Rpcs.GamePush, new() { UserId = 2 }, _ => _heard.Add("sent"));
        _line.Until(() => _heard.Count == 5);

        // The server repeats game data until it is sure; the game must see each once.
        Assert.Equal(["data turn", "sent", "points 0", "sent", "points 0"], _heard);
    }

    [Fact]
    public void A_callback_that_fails_holds_nobody_up()
    {
        // The exception must end up in the log and not stop the queue, or "next" would get no
        // answer.
        Net.Send(Rpcs.SyncHeart, new(), _ => throw new InvalidOperationException("a bug"));
        Ask("next");
        _line.Until(() => _heard.Count == 1);
        Assert.Contains(_line.Logged, text => text.Contains("a bug"));
    }

    [Fact]
    public void Requests_tell_who_asks_and_once_how_far_the_tutorial_is()
    {
        var seen = new List<string>();
        Peer.Answer = (request, messages) =>
        {
            seen.Add($"{request.UserInfo.UserToken} {request.UserInfo.Version} {messages.Count}");
            return Envelope.Reply(request, 0, Reply);
        };

        NGlobal.MGame.UserToken = "key";
        // The tutorial data rides along as an extra message with the first request, so the peer
        // counts 2 messages and then 1.
        Net.UpdateGuidData("12,34,");
        Ask("a");
        Ask("b");
        _line.Until(() => _heard.Count == 2);
        Assert.Equal([$"key {NGameConfig.Version} 2", $"key {NGameConfig.Version} 1"], seen);
    }

    [Fact]
    public void A_script_gets_the_code_and_the_encoded_reply()
    {
        Net.SendLuaMessage("SyncHeart", arguments =>
        {
            // The first argument is the code, the second the encoded bytes. A protobuf message
            // with nothing set encodes to zero bytes, hence "0 0".
            _heard.Add($"{arguments[0]} {((byte[])arguments[1]!).Length}");
            return null;
        }, []);
        _line.Until(() => _heard.Count == 1);
        Assert.Equal(["0 0"], _heard);
    }

    [Fact]
    public void A_script_may_ask_the_chat_before_that_is_connected()
    {
        foreach (string question in (string[])["first", "second"])
        {
            Net.SendLuaChatMessage("SyncHeart", _ =>
            {
                _heard.Add(question);
                return null;
            }, []);
        }

        // The chat login goes out last, yet both questions asked before it must be answered, in
        // the order they were asked.
        Net.Send(Rpcs.LoginChat, new());
        _line.Until(() => _heard.Count == 2);
        Assert.Equal(["first", "second"], _heard);
    }

    /// <summary>
    /// Notes the name and the reply's heart, so an answer made from Reply shows as "first 7";
    /// without a SyncHeart nothing follows the space.
    /// </summary>
    private void Ask(string name) => Net.Send(Rpcs.SyncHeart, new(), reply => _heard.Add($"{name} {reply.SyncHeart?.Heart}"));
}
