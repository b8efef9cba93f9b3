/*
 * Plays rooms and shared battles with several clients against one server and checks who may enter,
 * speak, be paid or hold up the others. JoinGame gives the game connection that a room depends on,
 * while LogIn gives a lobby connection, over which a battle's start and end are reported; one
 * player may therefore need two clients. The usual order is Open, Enter, StartRoomGame and then
 * MPVELevelStart, which Fight bundles. Tell sends battle data, and Hear reads pushes until the
 * wanted one comes and drops those before it. Most waiting is done on the server's own clock.
 */
namespace Server.Tests;

public sealed class RoomTests : IDisposable
{
    /// <summary>
    /// The first goes out as LevelId with rooms and battles. The second is sent as the
    /// SysActivityId of an activity, although its name speaks of a level.
    /// </summary>
    private const int Level = 307101, WinSurpriseLevel = 16;

    private readonly TestServer _server = new(startLevel: 10);

    public void Dispose() => _server.Dispose();

    [Fact]
    public void Whoever_opens_a_room_decides_who_is_in_it()
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        using var cay = _server.JoinGame("cay");
        string room = Open(ann);
        // The owner counts as a person in the room, so a room just opened shows 1.
        Assert.Equal((room, 1), (Listed(ben).RoomId, Listed(ben).CurrentPerson));
        Enter(ben, room);
        // Members are listed in the order in which they came, owner first. The third would be Cay
        // himself and is left out of the comparison.
        Assert.Equal([Id(ann), Id(ben)], Enter(cay, room).RoomUserInfoPush.RoomUserInfo.Select(member => member.UserId).Take(2));

        // Ben is a member, so these three refusals rest on ownership and not on being a stranger
        // to the room.
        Assert.Equal(ErrorCode.ROOM_NOT_OWNER, ben.Refusal(Rpcs.MPVEKickOut, new() { UserId = Id(cay) }));
        Assert.Equal(ErrorCode.ROOM_NOT_OWNER, ben.Refusal(Rpcs.StartRoomGame, new()));
        Assert.Equal(ErrorCode.ROOM_NOT_OWNER, ben.Refusal(Rpcs.ChangeRoomStatus, new() { IsOpen = false }));
        ann.Ask(Rpcs.MPVEKickOut, new() { UserId = Id(cay) });
        Assert.Equal(2, Listed(ben).CurrentPerson);
        ann.Ask(Rpcs.ChangeRoomStatus, new() { IsOpen = false });
        // Closing takes the room out of the list that Cay gets, though the room and its two
        // members are still there.
        Assert.Empty(cay.Ask(Rpcs.RoomGameList, new()).RoomGameInfo);
    }

    [Fact]
    public void Only_the_owner_opens_a_locked_room_or_lets_somebody_back_in()
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        using var cay = _server.JoinGame("cay");
        string room = Open(ann);
        Enter(ben, room);
        // Ben is shut out while the room is still open, because he was put out of it. Cay leaves
        // of his own accord and is shut out once the room is closed.
        ann.Ask(Rpcs.MPVEKickOut, new() { UserId = Id(ben) });
        AssertShut(ben);
        Enter(cay, room);
        cay.Ask(Rpcs.ExitRoom, new() { RoomId = room });
        ann.Ask(Rpcs.ChangeRoomStatus, new() { IsOpen = false });
        AssertShut(cay);

        foreach (var guest in new[] { ben, cay })
        {
            // An invitation counts when the owner has sent it. The guest puts the same text into
            // the same chat first, and the door must stay shut.
            Whisper(guest, guest);
            AssertShut(guest);
            Whisper(ann, guest);
            Assert.True(guest.Ask(Rpcs.ChatEnterRoom, new() { RoomId = room }).Result);
            Enter(guest, room);
        }

        // Both ways in are tried, since chat and room check a guest separately. The refusal is
        // that of a room that does not exist.
        void AssertShut(TestClient guest)
        {
            Assert.Equal(ErrorCode.ROOM_NOT_EXIST, guest.Refusal(Rpcs.ChatEnterRoom, new() { RoomId = room }));
            Assert.Equal(ErrorCode.ROOM_NOT_EXIST, guest.Refusal(Rpcs.EnterRoom, new() { RoomId = room }));
        }

        // The chat is the one between Ann and the guest, whoever speaks. The doubled dollar sign
        // leaves single braces as plain JSON and fills in double ones: room "7" gives
        // {"content":"[url=JoinBecome:307101,7,0]"}.
        void Whisper(TestClient speaker, TestClient guest) => speaker.Ask(Rpcs.SendMsg, new()
        {
            Msg = new() { RoomId = ChatNames.Between(Id(ann), Id(guest)), Content = $$"""{"content":"[url=JoinBecome:{{Level}},{{room}},0]"}""" },
        });
    }

    [Fact]
    public void Nobody_has_a_room_without_a_connection_that_it_ends_with()
    {
        using var lobby = _server.LogIn("ann");
        // Being logged in is not enough to open a room: the same player is refused here and
        // succeeds below over a game connection.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, lobby.Refusal(Rpcs.CreateRoom, new() { LevelId = Level }));
        using var ann = _server.JoinGame("ann");
        Open(ann);
        using var ben = _server.JoinGame("ben");
        // Ann's connection now speaks for Ben, so nothing would end her room any more when it
        // breaks. The next request has to make the server give the room up.
        ann.Identity = ben.Identity;
        ann.Ask(Rpcs.SyncHeart, new());
        // The room may vanish a little after the answer to the request, so the list is asked for
        // again and again, for at most ten real seconds.
        Assert.True(SpinWait.SpinUntil(() => ben.Ask(Rpcs.RoomGameList, new()).RoomGameInfo.Count == 0, TimeSpan.FromSeconds(10)));
    }

    [Fact]
    public void An_old_invitation_leads_into_no_other_room()
    {
        string old;
        using (var ann = _server.JoinGame("ann"))
            old = Open(ann);
        // Room ids must not begin again with a restart. Otherwise Ben's first room could get the
        // id of Ann's, and an invitation to hers would lead into his.
        _server.Restart();
        using var ben = _server.JoinGame("ben");
        Assert.NotEqual(old, Open(ben));
    }

    [Fact]
    public void A_battle_is_fought_with_the_heroes_that_the_server_knows()
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        string room = Open(ann);
        Enter(ben, room);
        ann.Ask(Rpcs.StartRoomGame, new());
        Assert.Equal(ErrorCode.ROOM_STARTED, _server.JoinGame("late").Refusal(Rpcs.EnterRoom, new() { RoomId = room }));

        // A guild strengthens the heroes of its members, whoever asks for them.
        ben.Ask(Rpcs.CreateGuild, new() { Name = "Bens" });
        // The gifts are what makes BloodOffset positive further down.
        for (int gift = 1; gift <= 3; gift++)
            ben.Ask(Rpcs.GuildQuickDonateBuff, new());

        // Ben claims Ann's id and a billion hit points. The answer must bear his own id and a
        // value of at most 100,000, so neither claim is taken over.
        var mighty = new SyncOwnedCards { UserId = { Id(ann) }, ListCard = { new OwnedCardInfo { Id = 1, Blood = 1e9f } } };
        var own = Show(ben, EGameDataType.ESyncOwnedCard, mighty);
        Assert.Equal([Id(ben)], own.UserId);
        Assert.InRange(own.ListCard[0].Blood, 1, 1e5f);
        Assert.True(own.ListCard[0].BloodOffset > 0);
        // Ann now shows Ben's heroes. The list has to come back unchanged, with the bonus of Ben's
        // guild, although she is the one who asks.
        Assert.Equal(own.ListCard, Show(ann, EGameDataType.ESyncEnterGame, own).ListCard);
        // The first crowd has the same hero twice, the second has five different ones; both are
        // refused.
        foreach (int[] crowd in (int[][])[[1, 1], [1, 2, 3, 4, 5]])
        {
            var heroes = new SyncOwnedCards { ListCard = { crowd.Select(static hero => new OwnedCardInfo { Id = hero }) } };
            Assert.Equal(ErrorCode.ILLEGAL_REQUEST, ann.Refusal(Rpcs.GamePush, Shown(EGameDataType.ESyncEnterGame, heroes)));
        }
    }

    [Fact]
    public void A_team_that_has_become_too_small_holds_up_nobody_else()
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        using var cay = _server.JoinGame("cay");
        string room = Open(ann);
        Enter(ben, room);
        // Ben shrinks his team after he has entered, so the room cannot have found it too small at
        // the door.
        ben.Ask(Rpcs.UpdatePlayerTeam, new() { TeamId = (int)PlayerTeamIndex.PlayerTeam_Mpve, PlayerCardIds = "1;" });
        // With Ben as the one guest the start is refused as a whole. He keeps his place, which is
        // why Cay's arrival makes three.
        Assert.Equal(ErrorCode.NOT_ENOUGH_ACTOR, ann.Refusal(Rpcs.StartRoomGame, new()));
        Assert.Equal(3, Enter(cay, room).RoomUserInfoPush.RoomUserInfo.Count);
        // Ann and Cay are enough without Ben, so now the start goes through, leaves him out and
        // tells him so with a kick.
        Assert.Equal([Id(ann), Id(cay)], ann.Ask(Rpcs.StartRoomGame, new()).StartRoomGamePush.RoomUserInfo.Select(static member => member.UserId));
        Assert.Equal(Id(ben), Hear(ben, Pushes.MPVEKickOutResponse).UserId);
    }

    [Theory]
    [InlineData(EGameDataType.ESyncData), InlineData(EGameDataType.EAttack), InlineData(EGameDataType.EStepActor)]
    public void Nobody_speaks_for_another(EGameDataType type)
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        Enter(ben, Open(ann));
        ann.Ask(Rpcs.StartRoomGame, new());
        // The number between the dollar sign and the first semicolon names the speaker. Sent by
        // Ben, Ann's id is refused; sent by Ann, the same text passes.
        GamePushRequest told = new() { Data = new() { DataType = type, Data = $"1${Id(ann)};1;2;3" } };
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, ben.Refusal(Rpcs.GamePush, told));
        // The same text sent twice gets two different UUIDs, so a repeated message can be told
        // from the first.
        Assert.NotEqual(ann.Ask(Rpcs.GamePush, told).Data.UUID, ann.Ask(Rpcs.GamePush, told).Data.UUID);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Each_player_is_paid_for_a_battle_once(bool lineBreaksWithTheLastBlow)
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        // This login has to come before the battle. A later one counts as a new start of the game
        // and costs the player the battle, as
        // Who_starts_the_game_anew_has_left_the_battle_of_the_one_before shows.
        using var lobby = _server.LogIn("ben");
        Enter(ben, Open(ann));
        // Sitting in the room is not enough: the level can be started once the owner has started
        // the room's battle.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, lobby.Refusal(Rpcs.MPVELevelStart, new() { LevelId = Level }));
        ann.Ask(Rpcs.StartRoomGame, new());

        lobby.Ask(Rpcs.MPVELevelStart, new() { LevelId = Level });
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        if (lineBreaksWithTheLastBlow)
        {
            ben.Dispose();
            // Waiting for this push makes sure that the server knows of the broken line before the
            // end is reported. The break alone does not lose the battle, so the win has to be paid
            // over the lobby.
            Hear(ann, Pushes.ClientCloseConnectData);
        }

        var end = lobby.Ask(Rpcs.MPVELevelEnd, new() { LevelId = Level, LevelClear = true, TotalCount = 11, ClearCount = 6 });
        Assert.Equal(3, end.LevelEndResponse.ResultStar);
        Assert.True(end.LevelEndResponse.GoldAdd > 0);
        Assert.Equal(1, end.DailyOnlineCount);
        Assert.Equal(2, end.MBecomeTreasure.Count);
        Assert.Equal(ActivityErrorCode.NONE_ACITIVTY_ERROR, lobby.Ask(Rpcs.ActivityGetReward, new() { SysActivityId = WinSurpriseLevel }).Result);
        // The first report used the battle up, so a second one finds nothing to pay for.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, lobby.Refusal(Rpcs.MPVELevelEnd, new() { LevelId = Level, LevelClear = true, TotalCount = 5 }));

        // First throws if the win has opened no reward, and that fails the test as well. A reward
        // with Status 1 can be collected, once.
        int reward = lobby.Ask(Rpcs.MBecomeRewardsList, new()).MBecomeReward.First(one => one.Status == 1).RewardId;
        Assert.NotNull(lobby.Ask(Rpcs.MBecomeRewardsCollect, new() { RewardId = reward }).CommonRewardRes);
        Assert.Equal(ErrorCode.MBECOME_REWARD_HAS_RECEIVE, lobby.Refusal(Rpcs.MBecomeRewardsCollect, new() { RewardId = reward }));
    }

    [Fact]
    public void A_battle_that_ends_after_midnight_counts_for_the_day_on_which_it_began()
    {
        // From noon this leads to 23:59:50. The battle begins there, and the thirty seconds below
        // end it at 00:00:20 on the next day.
        _server.Clock.Pass(TimeSpan.FromHours(12) - TimeSpan.FromSeconds(10));
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        using var lobby = _server.LogIn("ben");
        Fight(ann, ben, lobby);
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        // The new day's count stays at 0, and the chests of the day before come by letter, as they
        // can no longer be opened.
        Assert.Equal(0, lobby.Ask(Rpcs.MPVELevelEnd, new() { LevelId = Level, LevelClear = true, TotalCount = 5 }).DailyOnlineCount);
        Assert.Equal("2,3000;", lobby.Letters(UnopenedChests.LetterText).Single().MailAttachment.Currency);
    }

    [Fact]
    public void Who_loses_the_connection_leaves_the_room()
    {
        using var ann = _server.JoinGame("ann");
        var ben = _server.JoinGame("ben");
        Enter(ben, Open(ann));
        // Receive takes the very next push, unlike Hear, so these lines also check that nothing
        // else comes before or between the two.
        Assert.Equal(Pushes.RoomUserInfoPush.Name, ann.Receive()!.Value.Header.Name);
        ben.Dispose();
        Assert.Equal(Pushes.ClientCloseConnectData.Name, ann.Receive()!.Value.Header.Name);
        // Ann is alone again, and a battle needs at least one guest.
        Assert.Equal(ErrorCode.ROOM_NO_MEMBER, ann.Refusal(Rpcs.StartRoomGame, new()));
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Who_drops_out_of_a_battle_has_lost_it(bool serverStops, bool signsInAgain)
    {
        using var ann = _server.JoinGame("ann");
        var ben = _server.JoinGame("ben");
        using var lobby = _server.LogIn("ben");
        Fight(ann, ben, lobby);
        if (serverStops)
            _server.Restart();
        ben.Dispose();
        // While the server runs on, this waits until it has noticed that Ben is gone. After a
        // restart the first condition ends the loop at once, and nothing is read from Ann's old
        // connection.
        while (!serverStops && ann.Receive()!.Value.Header.Name != Pushes.ClientCloseConnectData.Name)
        {
            // What she was told before he was gone.
        }

        using var back = signsInAgain ? _server.LogIn("ben") : _server.Connect(Connection.Lobby);
        // Whichever way he came back, he now speaks as the game that was cut off, so the refused
        // end below is its late report.
        back.Identity = lobby.Identity;
        var hearts = signsInAgain ? back.Login.SyncHeart : back.Ask(Rpcs.SyncHeart, new()).SyncHeart;
        // The count at the first login was taken before the battle, so the difference of one is
        // the price of the lost battle.
        Assert.Equal(lobby.Login.SyncHeart.Heart - 1, hearts.Heart);
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, back.Refusal(Rpcs.MPVELevelEnd, new() { LevelId = Level, LevelClear = true, TotalCount = 5 }));
    }

    [Fact]
    public void Who_starts_the_game_anew_has_left_the_battle_of_the_one_before()
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        using var lobby = _server.LogIn("ben");
        Fight(ann, ben, lobby);
        using var back = _server.LogIn("ben");
        // Ben's old connections are still open, so the new login alone must take him out of the
        // battle and let Ann know.
        Assert.Equal(Id(ben), Hear(ann, Pushes.QuitRoomGameResponse).UserId);
        Assert.Equal(lobby.Login.SyncHeart.Heart - 1, back.Login.SyncHeart.Heart);
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, lobby.Refusal(Rpcs.MPVELevelEnd, new() { LevelId = Level, LevelClear = true, TotalCount = 5 }));
    }

    [Fact]
    public void Who_falls_silent_in_a_battle_holds_nobody_up()
    {
        // Silence is measured in real time here, so this test has a server of its own with little
        // patience.
        using var server = new TestServer(startLevel: 10, patience: 0.5);
        using var ann = server.JoinGame("ann");
        using var ben = server.JoinGame("ben");
        Enter(ben, Open(ann));
        ann.Ask(Rpcs.StartRoomGame, new());
        var heard = new List<string>();
        // Ann asks for something every tenth of a second and so does not fall silent herself,
        // while Ben says nothing. Fifty rounds, about five seconds, bound the wait.
        for (int signs = 0; signs < 50 && heard.LastOrDefault() != Pushes.TimeOutPushData.Name; signs++)
        {
            Thread.Sleep(100);
            ann.Ask(Rpcs.RoomGameList, new());
            while (ann.Told is { } push)
                heard.Add(push);
        }

        Assert.Contains(Pushes.TimeOutPushData.Name, heard);
        // Receive gives null once the connection has ended, so leaving this loop proves that the
        // server has closed Ben's.
        while (ben.Receive() != null)
        {
            // What he was told before he was shown out.
        }
    }

    [Theory]
    [InlineData(false, 61), InlineData(true, 31)]
    public void Who_does_not_go_on_in_a_battle_holds_nobody_up(bool enters, int seconds)
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        Enter(ben, Open(ann));
        ann.Ask(Rpcs.StartRoomGame, new());
        ann.Ask(Rpcs.MPVEEnter, new());
        if (enters)
        {
            ben.Ask(Rpcs.MPVEEnter, new());
            Tell(ann, $"1${Id(ann)};1;2;3");
            // Entering a second time is refused, so it cannot pass for going on.
            Assert.Equal(ErrorCode.ILLEGAL_REQUEST, ben.Refusal(Rpcs.MPVEEnter, new()));
        }

        _server.Clock.Pass(TimeSpan.FromSeconds(seconds));
        Assert.Equal(Id(ben), Hear(ann, Pushes.TimeOutPushData).UserId);
    }

    [Fact]
    public void Nobody_is_late_for_whoever_has_waited_and_gone() => _server.Look(world =>
    {
        const long owner = 1, leaver = 2, other = 3;
        var room = world.Rooms.Open(RoomGameType.MPVE, owner);
        room.Members.AddRange([leaver, other]);
        // The first to come starts the wait for the others, so at 61 those two are late. Once he
        // has left, nobody is waiting any more, and the same moment finds nobody late.
        room.Next.Come(room, leaver, now: 0);
        Assert.Equal([owner, other], room.Next.Late(room, now: 61));
        world.Rooms.Leave(room, leaver);
        Assert.Empty(room.Next.Late(room, now: 61));
    });

    [Fact]
    public void Who_comes_and_goes_before_a_battle_hurries_nobody()
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        Enter(ben, Open(ann));
        // Before the battle, entering is refused while data is let through, but neither may start
        // a wait that would make the others late.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, ben.Refusal(Rpcs.MPVEEnter, new()));
        Tell(ben, $"1${Id(ben)};1;2;3");
        _server.Look(world => Assert.False(world.Rooms.Of(Id(ann))!.Next.IsBusy));
    }

    [Theory]
    [InlineData("load"), InlineData("fight"), InlineData("wait")]
    public void Who_has_ended_a_battle_holds_up_nobody_for_whom_it_goes_on(string others)
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        using var lobby = _server.LogIn("ben");
        Fight(ann, ben, lobby);
        ben.Ask(Rpcs.MPVEEnter, new());
        Action[] steps = [() => ann.Ask(Rpcs.MPVEEnter, new()), () => Tell(ann, $"1${Id(ann)};1;2;3")];
        // The index tells how many of Ann's steps come before Ben's end. "load" is 0, so he ends
        // before she has entered; "fight" is 1, after she has entered; "wait" is 2, when she has
        // also moved and waits for him. Her remaining steps follow, and each time she has to hear
        // that he has left.
        int before = Array.IndexOf(["load", "fight", "wait"], others);
        foreach (var step in steps[..before])
            step();
        lobby.Ask(Rpcs.MPVELevelEnd, new() { LevelId = Level });
        foreach (var step in steps[before..])
            step();
        Assert.Equal(Id(ben), Hear(ann, Pushes.QuitRoomGameResponse).UserId);
    }

    [Fact]
    public void Nobody_tells_the_others_more_than_they_can_read()
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        Enter(ben, Open(ann));
        ann.Ask(Rpcs.StartRoomGame, new());
        string text = $"1${Id(ben)};" + new string('1', 50_000);
        // Three texts of a little over 50,000 characters pass, and the fourth is too much at once.
        for (int time = 0; time < 3; time++)
            Tell(ben, text);
        Assert.Equal(OwnError.TooFast, ben.Refusal(Rpcs.GamePush, new() { Data = new() { Data = text } }));
        // The limit is counted for each speaker, so Ann can still talk. Ten seconds on the
        // server's clock give Ben room for another long text.
        Tell(ann, $"1${Id(ann)};");
        _server.Clock.Pass(TimeSpan.FromSeconds(10));
        Tell(ben, text);
    }

    [Fact]
    public void Aims_without_end_keep_nothing_else_from_the_others()
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        Enter(ben, Open(ann));
        for (int aim = 0; aim < 300; aim++)
            ben.Ask(Rpcs.GamePush, new() { Data = new() { DataType = EGameDataType.EAim, Data = "1,2" } });
        // This message marks the end: the loop below counts aims until it arrives. Of 300 aims at
        // most ten may reach Ann, and the marker must not be lost among them.
        Tell(ben, $"1${Id(ben)};");
        int aims = 0;
        while (Hear(ann, Pushes.GameData).DataType == EGameDataType.EAim)
            aims++;
        Assert.InRange(aims, 1, 10);
    }

    /// <summary>
    /// Ask waits for the answer, so the server has dealt with the text before the caller goes on.
    /// </summary>
    private static void Tell(TestClient client, string text) => client.Ask(Rpcs.GamePush, new() { Data = new() { DataType = EGameDataType.ESyncData, Data = text } });

    private static T Hear<T>(TestClient client, Push<T> push) where T : Google.Protobuf.IMessage<T>, new()
    {
        while (true)
        {
            // When the connection has ended, Receive gives null and Value throws, so a push that
            // can no longer come fails the test.
            var (header, parts) = client.Receive()!.Value;
            if (header.Name == push.Name)
                return Wire.Decode<T>(parts[0]);
        }
    }

    private static long Id(TestClient client) => client.Identity.UserId;

    /// <summary>What the server makes of heroes that a member shows the others.</summary>
    private static SyncOwnedCards Show(TestClient client, EGameDataType type, SyncOwnedCards heroes)
    {
        var told = client.Ask(Rpcs.GamePush, Shown(type, heroes)).Data;
        return Wire.Decode<SyncOwnedCards>(Convert.FromBase64String(told.Data));
    }

    /// <summary>
    /// Data is a text field, so the encoded heroes travel as Base64. Show decodes the answer the
    /// same way.
    /// </summary>
    private static GamePushRequest Shown(EGameDataType type, SyncOwnedCards heroes) =>
        new() { Data = new() { DataType = type, Data = Convert.ToBase64String(Wire.Encode(heroes)) } };

    /// <summary>Two begin a battle together, and the guest's game tells the lobby.</summary>
    private static void Fight(TestClient owner, TestClient guest, TestClient lobby)
    {
        Enter(guest, Open(owner));
        owner.Ask(Rpcs.StartRoomGame, new());
        // This must follow StartRoomGame, before which it is refused. Neither player has sent
        // MPVEEnter yet, so tests that need it do so themselves.
        lobby.Ask(Rpcs.MPVELevelStart, new() { LevelId = Level });
    }

    private static string Open(TestClient owner) => owner.Ask(Rpcs.CreateRoom, new() { LevelId = Level }).RoomId;

    private static EnterRoomResponse Enter(TestClient client, string room) => client.Ask(Rpcs.EnterRoom, new() { RoomId = room });

    /// <summary>
    /// Fails unless the client sees exactly one room, so it suits tests with a single open one.
    /// </summary>
    private static RoomGameInfo Listed(TestClient client) => Assert.Single(client.Ask(Rpcs.RoomGameList, new()).RoomGameInfo);
}
