/*
 * Runs the client against the local server and checks what only the two together can show: logins,
 * repeated requests, chat, pushes and saved state, also when the connection or the server goes
 * away in between. Each test has its own HomeServer with an empty data folder and signs in first,
 * directly or through OpenChat. The way of waiting matters: Line.Until runs frames without game
 * time, Line.Live lets real time count for the game, and Line.Pass moves game time at once. So the
 * waits for a reconnect use Pass and Live.
 */
namespace Client.Tests.Net;

public sealed class LocalServerTests : IDisposable
{
    private readonly HomeServer _home = new();

    public void Dispose() => _home.Dispose();

    [Fact]
    public void A_guest_comes_back_as_the_same_player_after_the_server_was_stopped()
    {
        _home.LogIn();
        long id = NGlobal.MGame.UserID;
        _home.Do(done => NRequest.UpdateNickName("Ann", _ => done()));
        Assert.Equal("127.0.0.1", NGlobal.MGame.GamePackage.MyIp);

        // The request is sent without waiting for it, and the server is stopped right after. Its
        // callback must still come once a server listens on the same ports again.
        bool answered = false;
        NRequest.SyncLottoTimeRequest(() => answered = true);
        _home.Restart();
        _home.Line.Pass(1);
        _home.Line.Live(() => answered);

        // The client forgets the player here, so the id and the name compared below have to come
        // from the second login, out of the data folder that both servers share.
        NGlobal.MBehavior.GameInit();
        NGlobal.MGame.playerInfo = new();
        _home.LogIn();
        Assert.Equal((id, "Ann"), (NGlobal.MGame.UserID, NGlobal.MGame.NickName));
    }

    [Fact]
    public void A_request_whose_reply_was_lost_is_repeated_and_counts_once()
    {
        _home.LogIn();
        bool named = false;
        NRequest.UpdateNickName("Ann", _ => named = true);
        _home.Line.Pass(0.05);
        // Only real time passes here. The server can handle the request, but no frame runs on the
        // client, so a reply stays unread in the socket until Close throws it away.
        Thread.Sleep(200);
        _home.Line.Net.Close(ENetType.Lobby);
        Assert.False(named);

        _home.Line.Pass(8);
        _home.Line.Live(() => named);
        // A count of 1 shows that the server did not carry out the repeated request a second time.
        Assert.Equal(("Ann", 1), (NGlobal.MGame.NickName, NGlobal.MGame.playerInfo.NickNameCount));
    }

    [Fact]
    public void What_the_player_says_comes_back_from_the_chat_and_is_there_after_a_pause()
    {
        _home.LogIn();
        _home.Do(done => NRequest.UpdateNickName("Ann", _ => done()));
        GameData.Load();
        NGlobal.MGame.IsVerified = true;
        var chat = NGlobal.MGame.ManagerChatPackage;
        _home.Do(done => NRequest.StartLoginChatRequest(chat.GetUserId(), () => done()));
        chat.SendMsgByRoomRequest("Hello!", chat.GetRoomIdByJqChatType((int)JqChatType.JqChatType_WORLD, "", ""));
        AssertHeard();

        // This empties the list of messages on the client, so the line that AssertHeard finds next
        // was sent by the chat once more.
        chat.RecoverConnection();
        Assert.Empty(Heard());
        AssertHeard();

        List<ContentMsg> Heard() => chat.GetOneTypeMsgArrayList((int)JqChatType.JqChatType_WORLD_EX);

        void AssertHeard()
        {
            // Waits for the first message and then asks for exactly one, so a line that arrives
            // twice fails the test.
            _home.Line.Until(() => Heard().Count > 0);
            var line = Assert.Single(Heard());
            Assert.Equal(("Hello!", NGlobal.MGame.UserID), (line.content, line.userId));
        }
    }

    [Fact]
    public void What_is_typed_while_a_line_is_sent_stays()
    {
        var chat = OpenChat();
        chat.input.Value = "Hello!";
        chat.Say();
        // The text is appended to whatever Say has left in the field. Two separate lines can come
        // out only if Say empties the field at once, and the last "Any" must outlive the answers
        // to both.
        chat.input.Value += "Anybody here?";
        chat.Say();
        chat.input.Value += "Any";
        _home.Line.Until(() => NGlobal.MGame.ManagerChatPackage.GetOneTypeMsgArrayList((int)JqChatType.JqChatType_WORLD_EX)
            .Select(static line => line.content).SequenceEqual(["Hello!", "Anybody here?"]));
        Assert.Equal("Any", chat.input.Value);
    }

    [Fact]
    public void Lines_are_written_once_however_much_is_said_after_them()
    {
        var chat = OpenChat();
        // Say returns the visible lines, oldest first. After the second call the first line is the
        // last but one, and it must be the very same node, not one built anew.
        var first = Say("Hello!")[^1];
        Assert.Same(first, Say("Anybody here?")[^2]);

        Node[] Say(string words)
        {
            chat.input.Value = words;
            chat.Say();
            _home.Line.Until(() => Lines().LastOrDefault()?.Get<NChatLine>()!.text.Text == words);
            return Lines();
        }

        Node[] Lines() => [.. chat.lines.Node.Children.Where(static line => line.ActiveSelf)];
    }

    [Fact]
    public void The_talk_opens_with_everybody_when_its_room_is_gone()
    {
        var chat = OpenChat();
        // The player is in no group, so opening the panel on the group must fall back to the world
        // tab.
        UILuaChat.Begin(JqChatType.JqChatType_GROUP);
        chat.OpenPanel(null);
        Assert.Equal((true, false), (chat.world.State, chat.team.State));
    }

    [Fact]
    public void Lines_that_the_server_refuses_come_back_into_the_field()
    {
        var chat = OpenChat();
        // All eight lines are said before another frame runs. The first five are not handed back;
        // "f", "g" and "h" return in their order, joined by spaces into one text.
        foreach (char word in "abcdefgh")
        {
            chat.input.Value = word.ToString();
            chat.Say();
        }

        _home.Line.Until(() => chat.input.Value == "f g h");
    }

    [Fact]
    public void A_line_that_is_lost_with_the_connection_is_said_when_the_chat_is_back()
    {
        var chat = OpenChat();
        // The server is gone before the line is said. The test waits for a failed attempt to
        // connect in the log, so that the restart comes while the client is really cut off.
        // Restart disposes the server again, so its Dispose has to bear a second call.
        _home.Server.Dispose();
        chat.input.Value = "Hello!";
        chat.Say();
        _home.Line.Live(() => _home.Line.Logged.Exists(static text => text.Contains("OnConnectFailed")));
        _home.Restart();
        _home.Line.Pass(3);
        _home.Line.Live(() => NGlobal.MGame.ManagerChatPackage.GetOneTypeMsgArrayList((int)JqChatType.JqChatType_WORLD_EX).Count > 0);
        Assert.Equal("", chat.input.Value);
    }

    [Fact]
    public void A_chat_whose_server_was_away_is_heard_again_and_what_was_new_stays_so()
    {
        _home.LogIn();
        GameData.Load();
        _home.OpenLobby();
        var chat = NGlobal.MGame.ManagerChatPackage;
        _home.Line.Until(() => NGlobal.MGame.IsOpenChat);
        // A push reaches only those who are connected, which is why the chat must be open first.
        // The two rooms are of different types, so that leaving the group can clear its mark while
        // the single one keeps its own through the restart below.
        _home.Server.Push(Pushes.NewMsgPush, new() { RoomId = { "Single:1_1_1_2", "Group:7" } });
        _home.Line.Until(() => chat.HasUnread(JqChatType.JqChatType_Single));

        // Nothing is new in a room that was left, also when the chat never answers.
        chat.QuitSpecifiedRoom((int)JqChatType.JqChatType_GROUP, "Group:7", null);
        Assert.False(chat.HasUnread(JqChatType.JqChatType_GROUP));
        _home.Server.Dispose();
        _home.Line.Live(() => _home.Line.Logged.Exists(static text => text.Contains("OnConnectFailed")));
        _home.Restart();
        _home.Line.Pass(3);
        _home.Line.Live(() => NGlobal.MGame.IsOpenChat);
        Assert.True(chat.HasUnread(JqChatType.JqChatType_Single));
    }

    [Fact]
    public void A_push_reaches_those_who_are_connected()
    {
        _home.LogIn();
        var heard = new List<int>();
        _home.Line.Net.RegisterPush(Pushes.SocketSyncPointPush, news => heard.Add(news.SyncPoint.IsNewMail ? 1 : 0));
        _home.Server.Push(Pushes.SocketSyncPointPush, new() { SyncPoint = new() { IsNewMail = true } });
        _home.Line.Until(() => heard.Count > 0);
        Assert.Equal([1], heard);
    }

    [Fact]
    public void After_the_login_all_is_loaded_that_the_lobby_needs()
    {
        _home.LogIn();
        GameData.Load();
        _home.Load();

        var game = NGlobal.MGame;
        // These are the figures of a new player, since the data folder was empty before this
        // login. They depend on the built game data and change with it.
        Assert.Equal(4, game.CardInfoPackage.GetOwnedCardCount());
        Assert.Equal(10, game.StuffInfoPackage.ItemCount(880040));
        Assert.Equal(300101, game.GetCurLevelId((int)LevelType.ELTypeOrdinary));
        Assert.True(game.LevelElitePackage.m_pData != null && game.LevelNightmarePackage.m_pData != null);
        Assert.Equal(1, game.ActivityPackage.IsOpened);
    }

    [Fact]
    public void Scripts_save_a_team_and_where_it_stands_and_tell_the_server_only_what_is_new()
    {
        _home.LogIn();
        GameData.Load();
        _home.Load();
        // Each id is followed by a semicolon, also the last, so ids 1 and 2 give "1;2;". The
        // server must return the same text.
        string heroes = string.Concat(NGlobal.MGame.CardInfoPackage.GetOwnedCards().Take(2).Select(hero => $"{hero.Id};"));
        _home.Do(done => NToLuaInterface.RequestUpdateTeam(heroes, () => done()));
        _home.Do(done => NToLuaInterface.RequestUpdateTeamStance(PlayerTeamIndex.PlayerTeam_Pve, "2;1;", () => done()));
        bool known = false;
        // The same team again calls back within the call itself: no frame runs before the
        // assertion, so no answer from the server can have been awaited.
        NToLuaInterface.RequestUpdateTeam(heroes, () => known = true);
        Assert.True(known);

        PlayerTeamResponse? kept = null;
        // Asks the server itself, because the client's own copy of the team would not show what
        // was saved.
        _home.Line.Net.Send(Rpcs.PlayerTeam, new() { TeamIndex = PlayerTeamIndex.PlayerTeam_Pve }, reply => kept = reply);
        _home.Line.Until(() => kept != null);
        Assert.Equal((heroes, "2;1;"), (kept!.PlayerCardIds, kept.PositionInfos));
        Assert.ThrowsAny<ArgumentException>(() => NToLuaInterface.UpdateAPVPPlayerStance(PlayerTeamIndex.PlayerTeam_Pve, "1;", () => { }));
    }

    [Fact]
    public void Scripts_hear_of_a_reward_that_the_server_refuses_and_of_accounts_that_nobody_can_take()
    {
        _home.LogIn();
        GameData.Load();
        _home.Load();
        int task = NGlobal.SysActivityList.ElementList[^1].ID;
        // The server refuses this reward, yet the callback must come, or Do would wait until
        // Line's patience ends.
        _home.Do(done => NToLuaInterface.GetRewardsByActivityRequest(task, () => done()));

        (bool, string)? answer = null;
        NToLuaInterface.RequestCheckBindingAccount("ann", "", "guest", (can, name) => answer = (can, name));
        _home.Line.Until(() => answer != null);
        Assert.Equal((false, ""), answer);
    }

    [Fact]
    public void What_a_box_of_stars_held_is_in_the_bag()
    {
        const int potion = 230001;
        _home.LogIn();
        GameData.Load();
        foreach (int level in (int[])[300101, 300102])
        {
            _home.Do(done => _home.Line.Net.Send(Rpcs.LevelStart, new() { LevelId = level }, _ => done()));
            // Moves only the server's clock, so for the server 30 seconds lie between the start
            // and the end of the level, and the test need not wait for them.
            _home.Pass(TimeSpan.FromSeconds(30));
            _home.Do(done => _home.Line.Net.Send(Rpcs.LevelEnd, new() { LevelId = level, LevelClear = true, TotalCount = 3 }, _ => done()));
        }

        // The levels were played by plain Net.Send, past the handling in NRequest. Load fetches
        // the state again before the potions are counted, so the 3 more can come only from the
        // box.
        _home.Load();
        var game = NGlobal.MGame;
        int potions = game.StuffInfoPackage.ItemCount(potion);
        _home.Do(done => NRequest.GetChapterStarRequest(ChapterStarAwardType.FIRST_GRADE, (int)LevelType.ELTypeOrdinary, 1, () => done()));
        Assert.Equal(potions + 3, game.StuffInfoPackage.ItemCount(potion));
    }

    /// <summary>
    /// Signs in and opens the chat on the world tab. The order counts: name, game data and
    /// IsVerified are set before the lobby opens, and the view is laid over it only when the chat
    /// connection is ready. Begin chooses the tab before the view is created.
    /// </summary>
    private UILuaChat OpenChat()
    {
        _home.LogIn();
        _home.Do(done => NRequest.UpdateNickName("Ann", _ => done()));
        GameData.Load();
        NGlobal.MGame.IsVerified = true;
        var lobby = _home.OpenLobby();
        _home.Line.Until(() => NGlobal.MGame.IsOpenChat);
        UILuaChat.Begin(JqChatType.JqChatType_WORLD);
        lobby.OverLayerView("UILuaChat");
        _home.Line.Until(() => lobby.TopViewName() == "UILuaChat");
        return (UILuaChat)lobby.ViewByNameSyn("UILuaChat")!;
    }
}
