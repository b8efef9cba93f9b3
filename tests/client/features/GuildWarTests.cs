/*
 * Plays a guild war on the client from one fixed starting state, with a scripted peer at the other
 * end. The constructor feeds the same enter response to three data packages and then creates the
 * `NContainerGuildFight` that most tests drive. Events carry consecutive ids: the response ends at
 * 10, so 11 is the first one that is accepted. Tests hand events in directly or let the peer
 * answer, and waiting on `_line` is what lets answers and views arrive.
 */
using Client.Tests.Net;
using static Protocol.GuildBattleArmyState;

namespace Client.Tests;

public sealed class GuildWarTests : IDisposable
{
    private const int Own = 7, Enemy = 9, Home = 1, Camp = 2, Tower = 4;

    private readonly Line _line = new();
    private readonly NContainerGuildFight _war;

    private static readonly UniqueUserInfo Me = new() { UserId = 1001, ZoneId = 1, GuildId = Own, NickName = "Ann" };
    private static readonly UniqueUserInfo Friend = new() { UserId = 3, ZoneId = 1, GuildId = Own, NickName = "Bea" };
    /// <summary>
    /// Shares UserId 3 with `Friend` and differs in zone and guild, so code that told players apart
    /// by UserId alone would mix the two up.
    /// </summary>
    private static readonly UniqueUserInfo Foe = new() { UserId = 3, ZoneId = 2, GuildId = Enemy, NickName = "Zed" };

    public GuildWarTests()
    {
        GameData.Load();
        NGlobal.MGame.playerInfo = new() { UserId = Me.UserId, GuildId = Own, NickName = "Ann" };
        NGlobal.MGame.ZoneID = 1;
        NGlobal.MGame.GuildPackage.MyGuildInfo = new() { Id = Own, Name = "Lanterns" };
        NGlobal.MGame.GuildPackage.GuildWarPackage.MapId = 1;
        // Camp starts without an occupier or garrison. Tower belongs to the enemy but holds an
        // army of `Friend` as well as one of `Foe`, which lets the attack test see whom a fight
        // removes.
        var entered = new GuildBattleEnterGameResponse
        {
            EnemyGuildId = Enemy, EnemyZoneId = 2, EnemyGuildName = "Shore", BornPoint = Home, EnemyBornPoint = 13, SelfState = 2, LastEventId = 10, EndTimeStemp = 3_600_000,
            AllArmyInfo = new() { ArmyInfo = { new GuildBattleOneArmyInfo { Number = 1, State = IDLE, CurrentFightNum = 900 } } },
            AllPointInfo = new()
            {
                OnePointInfo =
                {
                    new GuildBattleOnePointInfo { PointId = Camp, State = 1 },
                    new GuildBattleOnePointInfo
                    {
                        PointId = Tower, State = 2, OccupyGuildId = Enemy, OccupyZoneId = 2,
                        GarrisonInfo = new() { GarrisonInfo = { Post(Friend), Post(Foe) } },
                    },
                },
            },
            AllPlayerPositionInfo = new() { OnePlayerPosition = { new GuildBattlePlayerPosition { UserInfo = Me, State = 1, PointId = Home } } },
        };
        NGlobal.MGame.FightGuildPackage.SetData(entered);
        NGlobal.MGame.FightPlayerPackage.SetData(entered);
        NGlobal.MGame.BattlePointPackage.SetData(entered);
        // Comes after the three `SetData` calls, so the container finds the war's data in place
        // from its first moment.
        _war = new Node("war").Add(new NContainerGuildFight { _panelParent = new Node("panels") });
    }

    private static NDataFightPlayerPackage Players => NGlobal.MGame.FightPlayerPackage;
    private static NDataBattlePointPackage Forts => NGlobal.MGame.BattlePointPackage;

    [Fact]
    public void What_happens_is_taken_once_and_in_order_and_what_is_missing_is_fetched()
    {
        GuildBattleOneEventMsg[] all =
        [
            new() { EventId = 11, Type = GuildBattleEventType.GuildBattleEventType_Move, MoveParam = new() { UserInfo = Me, FromPointId = Home, EndPointId = Camp } },
            new()
            {
                EventId = 12, Type = GuildBattleEventType.GuildBattleEventType_Arrange,
                ArrangeParam = new() { UserInfo = Friend, ArmyId = 1, PointId = Camp, IsChangePointState = true },
            },
            new()
            {
                EventId = 13, Type = GuildBattleEventType.GuildBattleEventType_Recall,
                RecallParam = new() { UserInfo = Friend, ArmyId = 1, PointId = Camp, IsChangePointState = true },
            },
        ];
        // The answer repeats event 11, which has been taken by then, so the client has to skip it
        // and still apply 12 and 13.
        _line.Peer.Answer = (request, _) => Envelope.Reply(request, 0, new GetGuildBattleCurrentEventResponse { AllEventMsg = { all }, CurrentScoreInfo = new() { MyScore = 40 } });

        Assert.True(_war.ResponseGuildBattleOneEventMsg(all[0]));
        Assert.Equal((2, Camp), (Players.GetMyPlayerPosition()!.State, Players.GetMyPlayerPosition()!.MoveInfo.EndPointId));
        Assert.False(_war.ResponseGuildBattleOneEventMsg(all[0]));
        // Event 13 arrives while 12 is missing. It is refused without touching the fort, and the
        // gap makes the client ask for the current events.
        Assert.False(_war.ResponseGuildBattleOneEventMsg(all[2]));
        Assert.Equal(0, Forts.GetGarrisonsCount(Camp));

        // The score of 40 occurs only in the fetched answer, so it marks the moment when that
        // answer has been worked through.
        _line.Until(() => Players.SelfScore == 40);
        Assert.Single(_line.Peer.Names, "GetGuildBattleCurrentEvent");
        // Bea's army came with event 12 and left with 13: the garrison is empty again, but the
        // fort keeps her name as its occupier.
        Assert.Equal(("Bea", 0, 1), (Forts.GetPointInfoById(Camp)!.OccupyUserName, Forts.GetGarrisonsCount(Camp), Forts.GetPointState(Camp)));
        // 13 was the last id taken, so it counts as old, and 14 follows directly.
        Assert.False(_war.CheckAndSetEventId(13));
        Assert.True(_war.CheckAndSetEventId(14));
    }

    [Fact]
    public void News_of_the_war_keep_nobody_from_giving_orders()
    {
        // No request gets a reply here, so whatever blocks the player stays visible. Fetching
        // events must not block, while asking for support must.
        _line.Peer.Answer = static (_, _) => null;
        _line.Until(() => _war._uiWait != null);
        _war.GetGuildBattleCurrentEvent();
        Assert.False(_war.IsWaitting());
        Forts.RequestGuildBattleRequestSupport(Tower, static () => { });
        Assert.True(_war.IsWaitting());
    }

    [Fact]
    public void Whoever_comes_back_from_another_window_goes_on_at_the_fort_that_was_chosen()
    {
        // Taken before the answer is set up, so that the server later reports the player exactly
        // where the client already has him.
        var position = Players.GetMyPlayerPosition()!;
        _line.Peer.Answer = (request, _) => Envelope.Reply(
            request, 0, new GuildBattleEnterGameResponse { BornPoint = Home, AllPlayerPositionInfo = new() { OnePlayerPosition = { position } } });
        // The view and the bus appear only after some time, hence the cast with `as` and the null
        // checks while polling. Once this has passed, the plain cast below cannot fail.
        _line.Until(() => (_war.ViewByNameSyn("UIGuildMapPanel") as NUIGuildMap)?.GetFortRootScript().GetMyBus() != null);
        var map = (NUIGuildMap)_war.ViewByNameSyn("UIGuildMapPanel")!;
        map.GetFortRootScript().GetFortItemById(Camp)!.OnClick();

        _line.Until(() => !_war.IsWaitting());
        // Stands for the return to the game's window. It makes the client enter the war again, but
        // in the background: the player must not be made to wait.
        Loop.Current.Focus(true);
        Assert.False(_war.IsWaitting());
        // Needs both conditions: the request has been sent, and its answer is no longer
        // outstanding. Only then does the active time label prove that the choice of Camp outlived
        // the new data.
        _line.Until(() => _line.Peer.Names.Contains(Rpcs.GuildBattleEnterGame.Name) && !_line.Net.GameSending);
        _line.Pass(0.1);
        Assert.True(map.busTimeLeftScript.Node.ActiveSelf);
    }

    [Fact]
    public void Who_is_in_the_war_waits_for_a_lost_server_and_hears_of_it()
    {
        // Lets the traffic of the start die down first, so that the waiting seen further down
        // comes from the lost server and from nothing else.
        _line.Until(() => _war.TopViewName() == "PHomePage" && !_line.Net.LobbySending && !_war.IsWaitting());
        _line.Peer.Shut();
        _war.GetGuildBattleCurrentEvent();
        _line.Until(_war.IsWaitting);
        // Each round lets a chat request fail as well and checks that the player is still kept
        // waiting, until the tip about the slow server appears.
        _line.Until(() =>
        {
            // Nobody waits for the chat, so its failures don't end it either.
            _line.Net.Look(() => _line.Net.Send(Rpcs.GetFriends, new()));
            _line.Pass(0.05);
            Assert.True(_war.IsWaitting());
            return _war.m_tips!.m_adaptive.m_label.Text == "The server is slow to answer. Asking again ...";
        });

        // Listens on the same port as the peer that was shut, so the client's repeated attempts
        // reach it without being told of a new address.
        using var restarted = new Peer(_line.Peer.Port);
        restarted.Answer = static (request, _) => Envelope.Reply(request, 0, new GuildBattleEnterGameResponse { LastEventId = 20, EndTimeStemp = 3_600_000 });
        _line.PassUntil(() => !_war.IsWaitting());
        // Event 21 fits only if the new answer has moved the last id to 20; counted on from 10 it
        // would be a gap and refused.
        Assert.True(_war.CheckAndSetEventId(21));
    }

    [Fact]
    public void The_chat_comes_back_to_the_war_and_tells_each_line_once()
    {
        const int room = (int)JqChatType.JqChatType_GUILD_WAR;
        var chat = NGlobal.MGame.ManagerChatPackage;
        // The same message is pushed once and also returned as history on entering the room, so a
        // line that was added twice would show up in the count.
        var said = new Msg { RoomId = chat.WarRoom, Content = chat.GetMsgJsonByContent("To me!", chat.WarRoom, isSystem: false) };
        _line.Peer.Answer = (request, _) => request.Name switch
        {
            nameof(Rpcs.LoginChat) => Envelope.Reply(request, 0, new LoginChatResponse { CanLogin = true }),
            nameof(Rpcs.EnterChatRoom) => Envelope.Reply(request, 0, new EnterChatRoomResponse { OldMsgs = { said } }),
            _ => Envelope.Reply(request, 0, new GetFriendsResponse()),
        };
        chat.SetData(null);
        chat.RegisterPush();
        chat.PublicAddNewMsg(said, notify: true);
        chat.EnterSpecifiedRoom(room, "");
        _line.Until(() => chat.HasInitChatRoom(room));
        Assert.Single(chat.GetOneTypeMsgArrayList(room));

        // Closing the connection and pushing the close event together imitate a lost chat. The
        // room must count as left at once.
        _line.Net.Close(ENetType.Chat);
        _line.Net.PushNetEvent(NManagerNet.ClosePush, ENetType.Chat, null);
        Assert.False(chat.HasInitChatRoom(room));
        // Nothing in the test enters the room again, so the client has to do it by itself. The
        // history then arrives a second time and must still leave a single line.
        _line.Until(() => chat.HasInitChatRoom(room));
        Assert.Single(chat.GetOneTypeMsgArrayList(room));
    }

    [Fact]
    public void What_the_guild_has_said_is_there_in_the_war_and_after_it()
    {
        const int room = (int)JqChatType.JqChatType_GUILD;
        var chat = NGlobal.MGame.ManagerChatPackage;
        string name = chat.GetRoomIdByJqChatType(room);
        var said = new Msg { RoomId = name, Content = chat.GetMsgJsonByContent("To the war!", name, isSystem: false) };
        _line.Peer.Answer = (request, _) => request.Name == Rpcs.EnterChatRoom.Name
            ? Envelope.Reply(request, 0, new EnterChatRoomResponse { OldMsgs = { said } })
            : Envelope.Reply(request, 0, new QuitChatRoomResponse());
        chat.SetData(null);
        _line.Pass(0.1);
        // Replaces the constructor's war with a response that names no enemy guild, so that the
        // guild's room is first entered outside a war.
        NGlobal.MGame.FightGuildPackage.SetData(new GuildBattleEnterGameResponse());
        chat.EnterSpecifiedRoom(room, "");
        _line.Until(() => chat.HasInitChatRoom(room));

        NGlobal.MGame.FightGuildPackage.SetData(new GuildBattleEnterGameResponse { EnemyGuildId = Enemy });
        new Node("another war").Add(new NContainerGuildFight { _panelParent = new Node("panels") });
        _line.Until(() => chat.GetOneTypeMsgArrayList(room).Count == 1);

        // The way back: quitting the war's room is given `RecallGuildTalk` as its callback. The
        // three enter requests are counted over the whole test, and the repeated history must
        // again leave one line.
        chat.QuitSpecifiedRoom((int)JqChatType.JqChatType_GUILD_WAR, "", chat.RecallGuildTalk);
        _line.Until(() => _line.Peer.Names.Count(static name => name == Rpcs.EnterChatRoom.Name) == 3 && chat.GetOneTypeMsgArrayList(room).Count == 1);
    }

    [Fact]
    public void On_the_map_the_back_key_asks_whether_to_leave_the_war()
    {
        _line.Until(() => _war.TopViewName() == "PHomePage");
        bool done = false;
        // The call comes first in the condition, so `done` is read after it was set. Both values
        // have to be true for the key to count as handled.
        Assert.True(_war.CanKeyBackPanel(ref done) && done);
        Assert.True(((NUIGuildMap)_war.ViewByNameSyn("UIGuildMapPanel")!).quitMenu.Node.ActiveSelf);
    }

    [Fact]
    public void The_end_is_heard_of_also_when_the_connection_was_lost_shortly_before()
    {
        int asked = 0;
        _line.Peer.Answer = (request, _) => request.Name switch
        {
            nameof(Rpcs.GetGuildBattleReport) => Envelope.Reply(request, 0, new GetGuildBattleReportResponse { MyGuildReport = new() }),
            // This ends the connection once more.
            nameof(Rpcs.GuildBattleEnd) when ++asked == 1 => [.. Enumerable.Repeat(byte.MaxValue, 6)],
            _ => Envelope.Reply(request, 0, new GuildBattleEndResponse()),
        };
        _war.FinishFight();
        // `FinishFight` was called once, so the second request can only be the client's own
        // repetition after the connection was lost.
        _line.PassUntil(() => asked == 2);
    }

    /// <summary>
    /// Rows are: won and fort taken, won without taking it, and lost. `RemainFightNum` is 600 in
    /// all three, yet the loser's army ends at 0, so the number must be given to the challenger
    /// only if he wins.
    /// </summary>
    [Theory]
    [InlineData(true, true, GARRISON, 600, 20)]
    [InlineData(true, false, IDLE, 600, 20)]
    [InlineData(false, false, DEATH, 0, 5)]
    public void An_attack_changes_the_army_and_the_fort(bool wins, bool takes, GuildBattleArmyState state, int left, int score)
    {
        var fight = new GuildBattleEventFight
        {
            PointId = Tower, ChallengerInfo = Me, ChallengerArmyId = 1, DefenderInfo = Foe, DefenderArmyId = 1,
            IsChallengerWin = wins, IsChangePointState = takes, RemainFightNum = 600, WinerKillNum = 1,
        };
        Assert.True(_war.ResponseGuildBattleFightEvent(11, fight));

        var army = Players.GetSelfOneArmyInfo(1)!;
        Assert.Equal((state, left, score), (army.State, army.CurrentFightNum, Players.SelfScore));
        // Tower starts with Friend and Foe. Taking the fort leaves only the challenger, a plain
        // win removes just the defender, and a defeat removes nobody.
        UniqueUserInfo[] stay = takes ? [Me] : wins ? [Friend] : [Friend, Foe];
        Assert.Equal(stay, Forts.GetGarrisonsInfo(Tower)!.Select(one => one.UserInfo));
        // Tower was sent with `State` 2 but reads 3 while the enemy holds it, and 2 once it is
        // taken: the result depends on who occupies the fort.
        Assert.Equal(takes ? 2 : 3, Forts.GetPointState(Tower));
    }

    [Fact]
    public void Roads_are_laid_between_neighbours_taken_away_where_a_fort_is_missing_and_written_as_rows()
    {
        _line.Until(() => _war.TopViewName() == "PHomePage");
        var map = ((NUIGuildMap)_war.ViewByNameSyn("UIGuildMapPanel")!).GetFortRootScript();
        map.GetFortItemById(Home)!.AddNeighbor(map.GetFortItemById(13)!);
        map.RelinkNeighbors();
        map.BuildRoad();
        // No fort has the id 99, so `ClearUnlinkRoad` has to remove this road and keep the one
        // between 1 and 13.
        map.CreateRoad(new Node("4"), new Node("99"), map.roadList, 0);
        map.ClearUnlinkRoad();
        Assert.Equal((true, false), (map.FindRoad("1", "13") != null, map.FindRoad("4", "99") != null));

        map.FindRoad("1", "13")!.Get<NUIFortRoad>()!.Length = 120.5f;
        map.GuildMapExportToCSV();
        string file = Path.Combine(NManagerPlatform.DataFolder, "GuildMap.csv");
        string[] rows = File.ReadAllLines(file);
        // Deleted before the assertion, so a failing test leaves no file behind in the data
        // folder.
        File.Delete(file);
        Assert.Equal(("ROAD_ID, POINT_ID_1, POINT_ID_2, DISTANCE", "23, 13, 1, 120.5"), (rows[0], rows[^1]));
    }

    /// <summary>
    /// 3725 seconds are 1 hour, 2 minutes and 5 seconds. Without hours the label drops them instead
    /// of showing 62 minutes, a head text brings them back even if `showHour` is false, and a
    /// negative time is written as zero.
    /// </summary>
    [Theory]
    [InlineData("", true, 3725, "01:02:05")]
    [InlineData("", false, 3725, "02:05")]
    [InlineData("Go", false, 3725, "Go: 01:02:05")]
    [InlineData("", true, -3, "00:00:00")]
    public void Time_that_is_left_is_written_as_a_clock(string head, bool showHour, int seconds, string text)
    {
        var label = new Node("time").Add(new NUIGuildTimeLeftLabel { timeLabel = new Node("label").Add(new Label()), headText = head, showHour = showHour });
        label.SetLeftTime(seconds);
        Assert.Equal(text, label.timeLabel.Text);
    }

    [Fact]
    public void What_the_guild_says_during_a_war_is_heard_in_its_talk()
    {
        const string words = """
            {"userId":"3","userName":"Bea","userLevel":"9","vipLevel":"0","allFightingNum":"900","zoneId":"1","guildId":"7",
            "icon":"","iconKuang":"","content":"To me!"}
            """;
        var chat = NGlobal.MGame.ManagerChatPackage;
        chat.ClearAllMsg();
        // The line goes into the guild's own room, but is read below under the type of the war's
        // talk, so during a war the second has to include the first.
        chat.PublicAddNewMsg(new() { RoomId = chat.GetRoomIdByJqChatType((int)JqChatType.JqChatType_GUILD, "", ""), Content = words }, notify: false);
        Assert.Equal(["To me!"], chat.GetOneTypeMsgArrayList((int)JqChatType.JqChatType_GUILD_WAR).Select(static line => line.content));
    }

    [Fact]
    public void Who_speaks_in_the_chat_can_be_looked_at()
    {
        const string Card = """{"userId":"3","userName":"Bea","userLevel":"9","vipLevel":"0","allFightingNum":"900","zoneId":"1","icon":"","iconKuang":""}""";
        _line.Peer.Answer = (request, _) => request.Name == Rpcs.ShowUserData.Name
            ? Envelope.Reply(request, 0, new ShowUserDataResponse { UserData = Card })
            : Envelope.Reply(request, 0, new GetPlayerRelationWithMeResponse { Result = { new PlayerRealtionWithMe() } });
        // The key matches the card above: zone 1 and user 3, joined by an underscore.
        UILuaChatPlayerInfoPanel.Open("1_3");
        _line.Until(() => _war.TopViewName() == nameof(UILuaChatPlayerInfoPanel));
    }

    public void Dispose() => _line.Dispose();

    private static GuildBattleOneGarrisonInfo Post(UniqueUserInfo who) => new() { UserInfo = who, ArmyId = 1 };
}
