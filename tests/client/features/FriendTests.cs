/*
 * Checks friends, invitations, the black list and private, room and guild chat on the client's
 * side. Where a server is needed, a test opens a Line and sets Peer.Answer, which builds the reply
 * to each request. It then calls the packages or panels and lets time run until the expected state
 * shows. Most of them work on the shared NGlobal.MGame, so the answer function and the packages'
 * data have to be in place before the first request goes out.
 */
using Client.Tests.Net;

namespace Client.Tests.Features;

public sealed class FriendTests
{
    /// <summary>
    /// Serves both as a friend's record and as the content of a chat message. The digit 7 stands in
    /// it once, so Replace("7", "8") gives another user, and cutting the last character off lets a
    /// test append further fields.
    /// </summary>
    private const string Words = """{"userId":7,"zoneId":1,"userName":"Ann","userLevel":1,"vipLevel":0,"allFightingNum":9,"icon":"","iconKuang":"","content":"Start!"}""";

    [Fact]
    public void Nothing_waits_that_came_from_a_lost_friend_or_went_while_the_chat_was_away()
    {
        const string ann = """{"userId":7,"zoneId":1,"userName":"Ann","isReceiveHeart":false,"userLevel":1,"vipLevel":0,"allFightingNum":9,"icon":"","iconKuang":""}""";
        using var line = new Line();
        var known = new GetFriendsResponse { MaxReceiveHeart = 10, Friends = { ann } };
        // The function reads known anew at each request. Deleting the friend swaps it for an empty
        // list, so a list asked for afterwards no longer holds her.
        line.Peer.Answer = (request, _) =>
        {
            if (request.Name != Rpcs.DeleteFriend.Name)
                return Envelope.Reply(request, 0, known);

            known = new() { MaxReceiveHeart = 10 };
            return Envelope.Reply(request, 0, new DeleteFriendResponse { Res = true });
        };

        var friends = NGlobal.MGame.FriendsPackage;
        friends.GetFriendRequest(null);
        line.Live(() => friends.IsCanReceiveHeart);
        friends.DeleteOneFriendRequest("1_7", null);
        line.Live(() => !friends.IsCanReceiveHeart);

        // The news sets the flag for a waiting application, and beginning the chat again has to
        // drop it, since the application may be gone by then.
        friends.TakeNews(new() { IsHaveApplication = true });
        NGlobal.MGame.ManagerChatPackage.Begin(new());
        Assert.False(friends.IsHaveFriendApplication);
    }

    [Theory]
    [InlineData("UILuaFriendsPanel")]
    [InlineData("UILuaInviteFriendsList")]
    public void A_friend_who_comes_is_seen_in_the_open_list(string page)
    {
        using var line = new Line();
        // The answer captures the variable and not its value. Setting it to "}" further down makes
        // later answers leave out the logout time, and the same friend then counts as here.
        string away = ""","lastLogoutTime":60}""";
        line.Peer.Answer = (request, _) => Envelope.Reply(request, 0, new GetFriendsResponse { Friends = { Words[..^1] + away } });
        NGlobal.MGame.IsOpenChat = true;
        var panel = Templates.Create("UI/Lobby/Lua/" + page, line.Container.Node)!.Get<NViewBase>()!;
        NGlobal.MGame.FriendsPackage.GetFriendRequest(() => panel.OpenPanel(null));
        // Starts as null, so that waiting for false can't succeed before a row has been shown.
        bool? isHere = null;
        panel.TreeRoot!.AddListener("_players", (_, rows) => isHere = (rows as List<PlayerRow>)?.FirstOrDefault()?.IsHere);
        line.Until(() => isHere == false);
        away = "}";
        // The page is left alone for a little over ten seconds, so the change has to come from its
        // own repeated request.
        line.Pass(10.1);
        line.Until(() => isHere == true);
    }

    [Fact]
    public void Friends_are_asked_into_the_room_while_they_arent_there()
    {
        using var line = new Line();
        // Users 7 and 8 get level 20, while user 9 keeps level 1 and plays the beginner.
        string grown = Words.Replace("Level\":1", "Level\":20");
        line.Peer.Answer = (request, _) => Envelope.Reply(request, 0, new GetFriendsResponse { Friends = { grown, grown.Replace("7", "8"), Words.Replace("7", "9") } });
        NGlobal.MGame.IsOpenChat = true;
        var room = NGlobal.MGame.MPVEPackage.listRoomUser;
        room.Add(new() { UserId = 7, ZoneId = 1 });
        var panel = Templates.Create("UI/Lobby/Lua/UILuaInviteFriendsList", line.Container.Node)!.Get<NViewBase>()!;
        // Each broadcast of the rows replaces the array, so an index always leads to the button
        // that is shown now.
        PlayerRowButton[] buttons = [];
        panel.TreeRoot!.AddListener("_players", (_, rows) => buttons = [.. ((List<PlayerRow>)rows!).Select(static row => row.Second!)]);
        NGlobal.MGame.FriendsPackage.GetFriendRequest(() => panel.OpenPanel(null));
        line.Until(() => buttons.Length == 3);
        // Friend 7 is already in the room, so the first button has no action.
        Assert.Null(buttons[0].Pressed);
        buttons[1].Pressed!();
        // Pressing takes the action away, so the same friend can't be asked twice in a row.
        Assert.Null(buttons[1].Pressed);

        // Whoever has come and gone can be asked again.
        room.Add(new() { UserId = 8, ZoneId = 1 });
        line.Pass(10.1);
        line.Until(() => buttons[1].Word == "room_joined");
        room.Clear();
        line.Pass(10.1);
        line.Until(() => buttons.All(static button => button.Pressed != null));

        // An invitation would be lost on a beginner, who can't come yet.
        buttons[2].Pressed!();
        // The action stays, which shows that the press was not taken for an invitation sent.
        Assert.NotNull(buttons[2].Pressed);
    }

    [Fact]
    public void A_grey_button_of_a_row_stays_grey_under_the_finger()
    {
        using var line = new Line();
        var view = Templates.Create("Frame/PlayerRowButton", line.Container.Node)!.Get<PlayerRowButtonView>()!;
        // A button without an action is a grey one. Pressing and letting go both may change the
        // picture, so both are sent before it is checked.
        view.Show(new("room_joined", null));
        view.back.Node.Send("OnPress", true);
        view.back.Node.Send("OnPress", false);
        Assert.Equal("btn_off", view.back.Get<Sprite>()!.SpriteName);
    }

    [Fact]
    public void Nobody_is_told_to_have_no_friends_before_the_server_has_said_so()
    {
        using var line = new Line();
        line.Peer.Answer = (request, _) => Envelope.Reply(request, 0, new GetFriendsResponse());
        var panel = Templates.Create("UI/Lobby/Lua/UILuaFriendsPanel", line.Container.Node)!.Get<UILuaFriendsPanel>()!;
        panel.OpenPanel(null);
        // The request is still unanswered here. The hint may appear only after the empty list has
        // arrived.
        Assert.False(panel.none.Node.ActiveSelf);
        line.Until(() => panel.none.Node.ActiveSelf);
    }

    [Fact]
    public void A_search_that_is_refused_leaves_nobody_in_the_list_and_doesnt_say_that_nobody_was_found()
    {
        using var line = new Line();
        line.Peer.Answer = (request, _) => Envelope.Reply(request, 0, new GetRecommendUserListResponse { PlayerInfoList = { new PlayerInfoWithCard { UserId = 7 } } });
        var panel = Templates.Create("UI/Lobby/Lua/UILuaFriendsPanel", line.Container.Node)!.Get<UILuaFriendsPanel>()!;
        int? found = null;
        panel.TreeRoot!.AddListener("_players", (_, rows) => found = (rows as List<PlayerRow>)?.Count);
        // Calls the handler of the third tab directly, which fills the list with the one
        // recommended player.
        panel.tab[2].m_pOnClick!(panel.tab[2]);
        line.Until(() => found == 1);
        // From here on the server answers with an error and no list. The old row has to go, yet
        // the hint must stay hidden, because a refusal isn't an empty result.
        line.Peer.Answer = (request, _) => Envelope.Reply(request, (int)ErrorCode.FRIEND_NOT_EXIST);
        panel.Search();
        line.Until(() => found == 0);
        Assert.False(panel.none.Node.ActiveSelf);
    }

    [Fact]
    public void Who_writes_to_the_player_for_the_first_time_is_in_the_list_of_talks_at_once()
    {
        GameData.Load();
        var chat = new NDataManagerChatPackage();
        chat.SetData(null);
        var shown = new List<string>();
        // The list is read inside the event, so the check fails if the event is raised before the
        // new partner has been entered.
        chat.Changed += () => shown = chat.GetPrivateChatList().ConvertAll(static partner => partner.userName);
        string room = chat.GetRoomIdByJqChatType((int)JqChatType.JqChatType_Single, chat.GetUserId(), "1_7");
        // The second message comes from the same sender and must not enter her again.
        for (int line = 0; line < 2; line++)
        {
            chat.PublicAddNewMsg(new() { RoomId = room, Content = Words }, notify: true);
            Assert.Equal(["Ann"], shown);
        }
    }

    [Fact]
    public void What_somebody_has_written_to_the_player_stays_new_at_the_next_login_until_it_is_read()
    {
        using var line = new Line();
        GameData.Load();
        // Each call of Arrive makes a new package, as a new login would. What one of them knows
        // about unread messages must therefore be kept outside the object, or the next one
        // couldn't know it.
        string room = Arrive().GetRoomIdByJqChatType((int)JqChatType.JqChatType_Single, "1_3", "1_7");
        Arrive().PublicAddNewMsg(new() { RoomId = room, Content = Words }, notify: true);
        // True means that there was something unread, although this package never received the
        // message itself.
        Assert.True(Arrive().MarkRead(room));
        Assert.False(Arrive().IsSpokenTo);

        // On another server nobody has written.
        Arrive().PublicAddNewMsg(new() { RoomId = room, Content = Words }, notify: true);
        var elsewhere = Arrive();
        Assert.True(elsewhere.IsSpokenTo);
        // The list that this server sends holds no talks, so the mark that was left by the other
        // one has to go.
        elsewhere.SetPrivateChatList(new());
        Assert.False(elsewhere.IsSpokenTo);

        static NDataManagerChatPackage Arrive()
        {
            var chat = new NDataManagerChatPackage();
            chat.SetData(null);
            chat.Begin(new());
            return chat;
        }
    }

    [Fact]
    public void A_talk_is_still_there_when_the_program_comes_back()
    {
        using var line = new Line();
        GameData.Load();
        var chat = NGlobal.MGame.ManagerChatPackage;
        chat.SetData(null);
        string room = chat.GetRoomIdByJqChatType((int)JqChatType.JqChatType_Single, chat.GetUserId(), "1_7");
        // Requests that aren't named here get an empty success, so that the steps of the
        // reconnection aren't held up.
        line.Peer.Answer = (request, _) => request.Name == Rpcs.LoginChat.Name ? Envelope.Reply(request, 0, new LoginChatResponse { CanLogin = true })
            : request.Name == Rpcs.EnterChatRoom.Name ? Envelope.Reply(request, 0, new EnterChatRoomResponse { OldMsgs = { new Msg { RoomId = room, Content = Words } } })
            : request.Name == Rpcs.GetPrivateChatList.Name ? Envelope.Reply(request, 0, new GetPrivateChatListResponse { ChatIds = { Words } })
            : Envelope.Reply(request, 0);
        chat.SetPrivateChatList(new() { ChatIds = { Words } });
        chat.EnterSpecifiedRoom((int)JqChatType.JqChatType_Single, room);
        line.Until(() => chat.GetSingleMsgArrayList(room).Count == 1);
        chat.RecoverConnection();
        // Recovering empties the room at once and then fetches its old messages again. Without the
        // emptying, the one message would stand there twice.
        Assert.Empty(chat.GetSingleMsgArrayList(room));
        line.Until(() => chat.GetSingleMsgArrayList(room).Count == 1);
        line.Until(() => chat.GetPrivateChatList().Count == 1);
    }

    [Fact]
    public void All_who_want_to_be_friends_can_be_refused_at_once()
    {
        using var line = new Line();
        line.Peer.Answer = static (request, _) => Envelope.Reply(request, 0, new RefusedFriendApplicationResponse());
        var friends = NGlobal.MGame.FriendsPackage;
        // Three applications wait, and the answer names none of them. The client has to clear its
        // own list when the refusal succeeds.
        friends.SetRequestFriends(new() { Friends = { Words, Words.Replace("7", "8"), Words.Replace("7", "9") } });
        bool done = false;
        friends.RefusedAllFriendApplication(() => done = true);
        line.Until(() => done);
        Assert.False(friends.IsHaveApplication());
    }

    [Fact]
    public void Who_opens_a_talk_for_its_newest_line_reads_the_earlier_ones_too()
    {
        using var line = new Line();
        GameData.Load();
        var chat = NGlobal.MGame.ManagerChatPackage;
        chat.SetData(null);
        string room = chat.GetRoomIdByJqChatType((int)JqChatType.JqChatType_Single, chat.GetUserId(), "1_7");
        Msg said = new() { RoomId = room, Content = Words };
        line.Peer.Answer = (request, _) => Envelope.Reply(request, 0, new EnterChatRoomResponse { OldMsgs = { said, said } });
        // The newest line arrives by itself before the talk is opened, and the server's history
        // holds two lines.
        chat.PublicAddNewMsg(said, notify: true);
        chat.EnterSpecifiedRoom((int)JqChatType.JqChatType_Single, room);
        Assert.Single(chat.GetSingleMsgArrayList(room));
        // Two lines and not three means that the history takes the place of the line that was
        // there. Opening the talk a second time must change nothing.
        for (int time = 0; time < 2; time++)
        {
            chat.EnterTalk(room);
            line.Until(() => chat.GetSingleMsgArrayList(room).Count == 2);
        }

        // One request in all has reached the server, so the second opening was served from what is
        // already loaded.
        Assert.Single(line.Peer.Names);
        // The unread mark outlives the package, as the login test shows, so it is taken away
        // before another test can meet it.
        chat.MarkRead(room);
    }

    [Fact]
    public void A_gift_for_a_friend_counts_among_the_diamonds_spent_today()
    {
        const int potion = 230001;
        GameData.Load();
        using var line = new Line();
        line.Peer.Answer = static (request, _) => Envelope.Reply(request, 0, new AskForOrSendGiftResponse { Result = true });
        var game = NGlobal.MGame;
        // The answer carries no balance, so the client has to work out both numbers itself. The
        // price is read from the difference, which keeps the test valid if the table's price
        // changes.
        game.playerInfo = new() { Rmb = 100, DayConsumeRmb = 10 };
        game.FriendsPackage.AskForOrSendGiftRequest(7, 0, potion, GiftToFriendType.Give, null, null);
        line.Until(() => game.playerInfo.Rmb < 100);
        Assert.Equal(100 - game.playerInfo.Rmb, game.playerInfo.DayConsumeRmb - 10);
    }

    [Fact]
    public void Nothing_is_new_in_a_talk_that_was_deleted()
    {
        using var line = new Line();
        line.Peer.Answer = static (request, _) => Envelope.Reply(request, 0, new DeletePrivateChatListResponse { Res = true });
        var chat = NGlobal.MGame.ManagerChatPackage;
        string room = chat.GetRoomIdByJqChatType((int)JqChatType.JqChatType_Single, chat.GetUserId(), "1_7");
        chat.PublicAddNewMsg(new() { RoomId = room, Content = Words }, notify: true);
        Assert.True(chat.IsSpokenTo);
        // contentMsg turns the sender's record into the partner whose talk is deleted. The unread
        // mark has to go with the talk, since nobody could open it any more to read it.
        chat.DeletePrivateChatList(chat.contentMsg(Words, room, 0)!, static () => { });
        line.Until(() => !chat.IsSpokenTo);
    }

    [Fact]
    public void What_is_said_in_the_battle_room_or_the_guild_is_news_until_the_player_leaves()
    {
        GameData.Load();
        var chat = NGlobal.MGame.ManagerChatPackage;
        chat.SetData(null);
        string room = chat.GetRoomIdByJqChatType((int)JqChatType.JqChatType_GROUP, "5", "");
        chat.PublicAddNewMsg(new() { RoomId = room, Content = Words }, notify: true);
        Assert.Equal((true, "Start!"), (chat.IsSpokenTo, chat.NewestToPlayer()?.content));
        // Leaving the room takes away both the mark and the newest line, so nothing is announced
        // from a place the player can't enter.
        chat.ClearOneTypeChatRoom((int)JqChatType.JqChatType_GROUP, room);
        Assert.Equal((false, null), (chat.IsSpokenTo, chat.NewestToPlayer()?.content));

        chat.PublicAddNewMsg(new() { RoomId = "Guild:1/3", Content = Words }, notify: true);
        Assert.True(chat.IsSpokenTo);
        // The guild's room is cleared by its type alone, with an empty room id.
        chat.ClearOneTypeChatRoom((int)JqChatType.JqChatType_GUILD, "");
        Assert.False(chat.IsSpokenTo);
    }

    [Fact]
    public void Who_comes_back_to_a_guild_finds_each_of_its_lines_once()
    {
        using var line = new Line();
        GameData.Load();
        NGlobal.MGame.playerInfo.GuildId = 3;
        // The guild id stands in the room's name, in the content and in the player's data, and is
        // 3 in each.
        Msg said = new() { RoomId = "Guild:1/3", Content = Words[..^1] + ""","guildId":3}""" };
        line.Peer.Answer = (request, _) => Envelope.Reply(request, 0, new EnterChatRoomResponse { OldMsgs = { said } });
        var chat = NGlobal.MGame.ManagerChatPackage;
        chat.SetData(null);
        for (int time = 0; time < 2; time++)
        {
            chat.EnterSpecifiedRoom((int)JqChatType.JqChatType_GUILD, "");
            line.Live(() => chat.HasInitChatRoom((int)JqChatType.JqChatType_GUILD));
            // Guild lines also show in the combined world channel. If clearing the guild's room
            // left them there, the second round would find two.
            Assert.Single(chat.GetOneTypeMsgArrayList((int)JqChatType.JqChatType_WORLD_EX));
            chat.ClearOneTypeChatRoom((int)JqChatType.JqChatType_GUILD, "");
        }
    }

    [Fact]
    public void What_a_blocked_player_has_said_goes_from_the_open_chat_until_he_is_heard_again()
    {
        using var line = new Line();
        GameData.Load();
        // A request other than the one that blocks gets the answer for unblocking, which names the
        // player as zone_user.
        line.Peer.Answer = static (request, _) => request.Name == Rpcs.AddBlackList.Name
            ? Envelope.Reply(request, 0, new AddBlackListResponse { Res = true })
            : Envelope.Reply(request, 0, new DeleteBlackListResponse { Res = true, SucceedIds = { "1_7" } });
        var (chat, friends) = (NGlobal.MGame.ManagerChatPackage, NGlobal.MGame.FriendsPackage);
        chat.SetData(null);
        chat.PublicAddNewMsg(new() { RoomId = "World:1", Content = Words }, notify: true);
        int shown = 1;
        // Counted anew at each change, as an open chat would do it. If blocking raised no event,
        // the number would stay 1.
        chat.Changed += () => shown = chat.GetOneTypeMsgArrayList((int)JqChatType.JqChatType_WORLD_EX).Count;
        friends.AddBlackListRequest(chat.contentMsg(Words, "", 0)!, null);
        line.Until(() => shown == 0);
        // No message is sent again, so the line must have been hidden and not deleted for the
        // count to return to 1.
        friends.DeleteBlackListRequest(["1_7"], null);
        line.Until(() => shown == 1);
    }
}
