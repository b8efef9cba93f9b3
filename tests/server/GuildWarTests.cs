/*
 * Plays guild wars through a test server's remote calls and checks what players are answered, what
 * they hear and what they are paid. xUnit builds the class anew for each test, so each one starts
 * with its own server and a player already in a guild. Time is moved on with `_server.Clock.Pass`.
 * Many tests open with `BeginWar`, which signs up, enters, sets an army and waits until move
 * orders are accepted; `March` then takes the player to a fort and waits for the arrival. One test
 * goes without remote calls and drives `WarCourse` directly on a small map built by hand.
 */
using static Protocol.ErrorCode;

namespace Server.Tests;

public sealed class GuildWarTests : IDisposable
{
    /// <summary>
    /// Home and EnemyHome must match the born points the server hands out, and Camp must be joined
    /// to Home by a road, since the tests march there in one move. Tune is used twice in one test,
    /// so a new player has to own at least two.
    /// </summary>
    private const int Home = 1, Camp = 2, EnemyHome = 13, Tune = 888071;

    private readonly TestServer _server = new(startLevel: 10);
    private readonly TestClient _player;

    /// <summary>
    /// The guild joined here accepts a sign-up from this player, which a guild led by another
    /// player refuses. Tests that need such a guild, or one of their own, quit this one first.
    /// </summary>
    public GuildWarTests()
    {
        _player = _server.LogIn("player");
        _player.JoinSomeGuild();
    }

    /// <summary>
    /// Follows one war from before the sign-up to after its end. The order matters: the same calls
    /// give other answers before, during and after the war.
    /// </summary>
    [Fact]
    public void A_guild_at_war_goes_on_without_the_player_and_pays_those_who_fought()
    {
        Assert.Equal(GUILD_BATTLE_USER_CANNOT_ENTER_BATTLE_GUILD_NOT_SIGN_UP, _player.Refusal(Rpcs.GuildBattleEnterGame, new()));
        // Joined before the war begins, because the message expected below is sent while
        // `BeginWar` runs.
        using var chat = _server.JoinChat("player");
        var entered = BeginWar();
        Assert.Equal(Pushes.Msg.Name, chat.Receive()!.Value.Header.Name);
        Assert.Equal((1, Home, EnemyHome), (entered.SelfState, entered.BornPoint, entered.EnemyBornPoint));
        // A repeated sign-up is no refusal: it answers 3, where the first one, inside `BeginWar`,
        // answered 1.
        Assert.Equal(3, _player.Ask(Rpcs.GuildBattleSignUp, new()).SignUpState);

        March(Camp);
        _player.Ask(Rpcs.GuildBattleArrange, new() { PointId = Camp, ArmyId = 1 });

        // The player gives no orders in these three minutes, so whatever the enemy and the other
        // members do must come from the server.
        _server.Clock.Pass(TimeSpan.FromMinutes(3));
        var later = _player.Ask(Rpcs.GuildBattleEnterGame, new());
        var missed = _player.Ask(Rpcs.GetGuildBattleCurrentEvent, new() { ReceivedEventId = entered.LastEventId });
        // Event ids have no gaps, and the id sent along is itself left out of the answer. If the
        // player entered at 5 and the newest event is 9, the answer must hold 6, 7, 8 and 9.
        Assert.Equal(Enumerable.Range(entered.LastEventId + 1, later.LastEventId - entered.LastEventId), missed.AllEventMsg.Select(news => news.EventId));
        Assert.Contains(missed.AllEventMsg, news => news.Type == GuildBattleEventType.GuildBattleEventType_Fight);
        Assert.True(missed.CurrentScoreInfo is { MyGuildScore: > 0, EnemyGuildScore: > 0, MyScore: > 0 });
        // There is no report while the war is still running.
        Assert.Null(_player.Ask(Rpcs.GetGuildBattleReport, new()).MyGuildReport);

        // The war is ended by the restarted server, so the report, the letter and the score below
        // also show that its state outlived the stop.
        _server.Restart();
        using var again = _server.LogIn("player");
        _server.Clock.Pass(TimeSpan.FromMinutes(20));
        var report = again.Ask(Rpcs.GetGuildBattleReport, new());
        // Either side may win, but not both and not neither. For the same reason the check of the
        // mail accepts the winner's or the loser's letter.
        Assert.NotEqual(report.MyGuildReport.IsWin, report.EmemyGuildReport.IsWin);
        // The same account logs in again with another language, to show that names are put into
        // the reader's language when the report is asked for.
        again.LogIn("player", _server.Ticket("player"), SystemLanguage.Chinese);
        var translated = again.Ask(Rpcs.GetGuildBattleReport, new());
        Assert.NotEqual(report.EmemyGuildReport.GuildName, translated.EmemyGuildReport.GuildName);
        // Pairs the two reports by position, so their order must not change with the language.
        // Exactly one name may stay the same: of five entries, four must differ.
        Assert.Equal(report.MyReport.Count - 1, report.MyReport.Zip(translated.MyReport).Count(static one => one.First.UserName != one.Second.UserName));
        Assert.Contains(report.MyReport, own => own.UserId == _player.Profile.UserId && own.OccupiedPoint == 1);
        Assert.Contains(again.Ask(Rpcs.ShowMail, new()).StaticMailContent, letter => letter.MailId is WarSpoils.WonLetter or WarSpoils.LostLetter);
        Assert.Equal(GUILD_BATTLE_USER_CANNOT_ENTER_BATTLE_YOUR_GUILD_FINISH, again.Refusal(Rpcs.GuildBattleEnterGame, new()));
        Assert.True(again.Ask(Rpcs.GuildBattlePage, new()).PageInfo.GuildScore > 0);
    }

    /// <summary>
    /// Does not use `BeginWar`, because it also needs the time in which move orders are still
    /// refused. Each refusal depends on the state left by the steps before it, so the lines cannot
    /// be reordered freely.
    /// </summary>
    [Fact]
    public void An_order_that_cannot_be_met_says_why_and_changes_nothing()
    {
        Assert.Equal(1, _player.Ask(Rpcs.GuildBattleSignUp, new()).SignUpState);
        _player.Ask(Rpcs.GuildBattleEnterGame, new());
        // Two armies that name the same hero are refused with the hero count error.
        Assert.Equal(GUILD_BATTLE_SET_ARMY_HERO_COUNT_ERROR, _player.Refusal(Rpcs.GuildBattleSetBattleArmy, Armies([110001], [110001])));
        // The empty brackets bind to the outer array, so this request holds no army at all.
        Assert.Equal(GUILD_BATTLE_SET_ARMY_HERO_COUNT_ERROR, _player.Refusal(Rpcs.GuildBattleSetBattleArmy, Armies([])));
        Assert.Equal(GUILD_BATTLE_CANNOT_SET_ARMY_CARD_NOT_EXIST, _player.Refusal(Rpcs.GuildBattleSetBattleArmy, Armies([999])));
        // One hero in one army: once that army is in a garrison, nothing is left to march, which
        // the refusal to move further down relies on.
        _player.Ask(Rpcs.GuildBattleSetBattleArmy, Armies([Heroes()[0]]));
        Assert.Equal(GUILD_BATTLE_USER_CANNOT_ENTER_BATTLE_NOT_IN_TIME, _player.Refusal(Rpcs.GuildBattleMoveArmy, new() { ToPointId = Camp }));

        // From here on orders pass the check of the time and reach the checks of place and road.
        _server.Clock.Pass(TimeSpan.FromSeconds(45));
        Assert.Equal(GUILD_BATTLE_CANNOT_MOVE_TWO_POINT_NOT_CONNECT, _player.Refusal(Rpcs.GuildBattleMoveArmy, new() { ToPointId = 7 }));
        // Home cannot be garrisoned though the player stands there. Camp can, but only after the
        // arrival: the same order is accepted further down.
        Assert.Equal(GUILD_BATTLE_CANNOT_ARRANGE_NOT_LEGAL_POINT, _player.Refusal(Rpcs.GuildBattleArrange, new() { PointId = Home, ArmyId = 1 }));
        Assert.Equal(GUILD_BATTLE_CANNOT_ARRANGE_NOT_LEGAL_POINT, _player.Refusal(Rpcs.GuildBattleArrange, new() { PointId = Camp, ArmyId = 1 }));
        Assert.Equal(GUILD_BATTLE_CANNOT_USE_SPEEND_UP_ITEM_PLAYER_NOT_MOVE, _player.Refusal(Rpcs.GuildBattleUseSpeedUpItem, new() { ItemId = Tune }));
        Assert.Equal(GUILD_BATTLE_CANNOT_REQUEST_SUPPORT_NOT_IN_ARMY_POINT, _player.Refusal(Rpcs.GuildBattleRequestSupport, new() { PointId = EnemyHome }));

        // The clock is not passed on after this order, so the player is still on the way during
        // the next checks.
        var move = _player.Ask(Rpcs.GuildBattleMoveArmy, new() { ToPointId = Camp }).MoveInfo;
        Assert.Equal(GUILD_BATTLE_CANNOT_MOVE_NOT_IN_POINT, _player.Refusal(Rpcs.GuildBattleMoveArmy, new() { ToPointId = Home }));
        Assert.Equal(GUILD_BATTLE_CANNOT_USE_SPEEND_UP_ITEM_ID_ILLEGAL, _player.Refusal(Rpcs.GuildBattleUseSpeedUpItem, new() { ItemId = 230001 }));
        // One use takes 10,000 milliseconds off the arrival: an end at 50,000 becomes 40,000. The
        // second use must bring the army in, so the march has to take more than 10 seconds but no
        // more than 20.
        var hurry = _player.Ask(Rpcs.GuildBattleUseSpeedUpItem, new() { ItemId = Tune }).UseSpeenUpItemResult;
        Assert.Equal((false, move.EndTimeStamp - 10_000), (hurry.IsArrive, hurry.NewEndTimeStamp));
        Assert.True(_player.Ask(Rpcs.GuildBattleUseSpeedUpItem, new() { ItemId = Tune }).UseSpeenUpItemResult.IsArrive);

        _player.Ask(Rpcs.GuildBattleArrange, new() { PointId = Camp, ArmyId = 1 });
        Assert.Equal(GUILD_BATTLE_CANNOT_MOVE_ALL_ARMY_GARRISON, _player.Refusal(Rpcs.GuildBattleMoveArmy, new() { ToPointId = Home }));
        Assert.Equal(GUILD_BATTLE_CANNOT_FIGHT_POINT_ILLEGAL, _player.Refusal(Rpcs.GuildBattleFight, new() { PointId = Camp, ArmyId = 1 }));
        _player.Ask(Rpcs.GuildBattleRequestSupport, new() { PointId = Camp });
        Assert.Contains(GuildTalk(), static line => line.Content.Contains("Mill Camp"));
        // The request just above was granted, so only the interval between two requests can refuse
        // this one.
        Assert.Equal(GUILD_BATTLE_CANNOT_REQUEST_SUPPORT_INTERVAL_LIMIT, _player.Refusal(Rpcs.GuildBattleRequestSupport, new() { PointId = Camp }));
        Assert.True(_player.Ask(Rpcs.GuildBattleRecall, new() { PointId = Camp, ArmyId = 1 }).RecallArmyResult.IsChangePointState);
        // The score is read between the recall and the new garrison. Taking the same camp again
        // must add nothing, or points could be gathered by leaving and returning.
        int score = Score();
        _player.Ask(Rpcs.GuildBattleArrange, new() { PointId = Camp, ArmyId = 1 });
        Assert.Equal(score, Score());
        Assert.Equal(0, _player.Ask(Rpcs.GuildBattleGetOnePointFullInfo, new() { PointId = Camp }).Info.ProtectEnd);
    }

    /// <summary>
    /// Checks the order of messages on one connection: the answer to a march carries an event id of
    /// its own and must not overtake the pushes of earlier events.
    /// </summary>
    [Fact]
    public void Everybody_on_the_map_hears_what_happens_before_the_answer_that_builds_on_it()
    {
        var entered = BeginWar();
        // A second connection with the player's identity. It asks for something once, so that the
        // server has heard from it before the pushes are due.
        using var map = _server.Connect(Connection.Game);
        map.Identity = _player.Identity;
        map.Ask(Rpcs.GuildBattlePage, new());
        _server.Clock.Pass(TimeSpan.FromSeconds(30));

        // Sent without waiting for the answer, so that the loop below meets it among the pushes in
        // the order of arrival.
        map.Send(Envelope.Request(Rpcs.GuildBattleMoveArmy.Name, map.Identity, "march", [Wire.Encode(new GuildBattleMoveArmyRequest { ToPointId = Camp })]));
        // The newest event known to the other connection tells the loop where it may stop reading.
        int last = _player.Ask(Rpcs.GuildBattleEnterGame, new()).LastEventId;
        var heard = new List<int>();
        // The pattern fails on null, so the loop also ends when nothing more is received.
        while (map.Receive() is var (header, parts) && !heard.Contains(last))
        {
            // The answer and the pushes keep the event id in different messages, so the token of
            // the request decides how to decode.
            heard.Add(header.RequestToken == "march"
                ? Wire.Decode<GuildBattleMoveArmyResponse>(parts[0]).EventId
                : Wire.Decode<GuildBattleNewEventPushResponse>(parts[0]).OneEventMsg.EventId);
            if (heard[^1] == last)
                break;
        }

        // Ids 41, 42, 43 pass; 41, 43, 42 or a missing 42 fail.
        Assert.Equal(Enumerable.Range(heard[0], heard.Count), heard);
        Assert.True(heard.Count > 1 && heard[0] > entered.LastEventId);
    }

    [Fact]
    public void Members_whom_the_server_plays_look_as_in_the_guild_and_never_march_with_the_enemy()
    {
        var marching = WhoMarches();
        var members = _player.Ask(Rpcs.GuildMemberList, new()).GuildMember;
        Assert.Empty(marching[true].Select(static enemy => enemy.NickName).Intersect(members.Select(static member => member.Name)));
        // `First` throws if a friend on the march is not in the member list, so this checks
        // membership as well as the icon.
        Assert.All(marching[false], friend => Assert.Equal(members.First(member => member.UserId == friend.UserId).Icon, friend.Icon));
    }

    [Fact]
    public void A_guild_has_enemies_also_when_everybody_waits_to_join_it()
    {
        _player.Ask(Rpcs.QuitGuild, new());
        _player.FoundGuild("Patience", GuildApplyType.NOTIFY_JOIN);
        // Twelve looks two days apart let 24 days go by, with the guild page asked for after each
        // step.
        for (int look = 0; look < 12; look++)
        {
            _server.Clock.Pass(TimeSpan.FromDays(2));
            _player.Ask(Rpcs.ShowGuildPage, new());
        }

        Assert.NotEmpty(WhoMarches()[true]);
    }

    [Fact]
    public void Where_players_lead_only_they_call_to_war()
    {
        using var leader = _server.LogIn("leader");
        _player.Ask(Rpcs.QuitGuild, new());
        _player.JoinGuild(leader.FoundGuild("Peaceful"));
        Assert.Equal(GUILD_BATTLE_SIGN_UP_NOT_HAVE_RIGHT, _player.Refusal(Rpcs.GuildBattleSignUp, new()));
        Assert.Equal(1, leader.Ask(Rpcs.GuildBattleSignUp, new()).SignUpState);
    }

    /// <summary>
    /// The second sign-up must answer 1, as for a guild without a war. Dismissing also frees the
    /// player to found the next guild, so no quitting is needed in between.
    /// </summary>
    [Fact]
    public void The_war_of_a_guild_ends_with_it()
    {
        _player.Ask(Rpcs.QuitGuild, new());
        foreach (string name in (string[])["First", "Second"])
        {
            _player.FoundGuild(name);
            Assert.Equal(1, _player.Ask(Rpcs.GuildBattleSignUp, new()).SignUpState);
            _player.Ask(Rpcs.GuildDismiss, new());
        }
    }

    [Fact]
    public void Whoever_is_back_first_after_a_stop_waits_for_nobody_to_read_what_the_war_has_brought()
    {
        using var friend = _server.LogIn("friend", "127.0.0.2");
        friend.JoinGuild(_player.Ask(Rpcs.ShowGuildPage, new()).GuildInfo.Id);
        BeginWar();
        _server.Clock.Pass(TimeSpan.FromMinutes(5));
        _server.Restart();
        using var back = _server.LogIn("friend", "127.0.0.2");
        // Measures real milliseconds, not the server's clock, since the question is how long a
        // player really waits. The limit covers both calls together.
        long begun = Environment.TickCount64;
        back.Ask(Rpcs.SyncHeart, new());
        back.Ask(Rpcs.SyncHeart, new());
        Assert.InRange(Environment.TickCount64 - begun, 0, 8000);
    }

    [Fact]
    public void Nobody_hears_of_the_war_of_another_guild()
    {
        using var lobby = _server.LogIn("stranger");
        using var stranger = _server.Connect(Connection.Game);
        stranger.Identity = lobby.Identity;
        stranger.Ask(Rpcs.SyncHeart, new());
        BeginWar();
        March(Camp);
        // Gives the server another exchange on this connection after the war events, so that a
        // wrongly sent push has had its chance to arrive.
        stranger.Ask(Rpcs.SyncHeart, new());
        Assert.Null(stranger.Told);
    }

    [Fact]
    public void Armies_of_a_member_who_leaves_fight_on_until_their_leader_is_back()
    {
        // The guild's id is read before quitting, because the player needs it to come back.
        int last = BeginWar().LastEventId, guild = _player.Ask(Rpcs.ShowGuildPage, new()).GuildInfo.Id;
        _player.Ask(Rpcs.QuitGuild, new());
        _server.Clock.Pass(TimeSpan.FromMinutes(1));
        _player.JoinGuild(guild);

        // Finds a march made under the player's name while the player was out of the guild, and
        // moves the mark past it.
        last = Marches(last);
        _player.Ask(Rpcs.GuildBattleEnterGame, new());
        _server.Clock.Pass(TimeSpan.FromMinutes(1));
        // `Last` throws when no event matches, so the exception proves that the armies no longer
        // march by themselves once the player has entered again.
        Assert.Throws<InvalidOperationException>(() => Marches(last));

        int Marches(int after) => _player.Ask(Rpcs.GetGuildBattleCurrentEvent, new() { ReceivedEventId = after }).AllEventMsg
            .Last(news => news.MoveParam?.UserInfo.UserId == _player.Profile.UserId).EventId;
    }

    [Fact]
    public void Who_has_fought_along_gets_a_part_also_after_leaving_the_guild()
    {
        BeginWar();
        March(Camp);
        _player.Ask(Rpcs.GuildBattleArrange, new() { PointId = Camp, ArmyId = 1 });
        int guild = _player.Ask(Rpcs.ShowGuildPage, new()).GuildInfo.Id;
        _player.Ask(Rpcs.QuitGuild, new());
        _server.Clock.Pass(TimeSpan.FromHours(1));
        _player.JoinGuild(guild);
        Assert.True(_player.Ask(Rpcs.GuildBattleEnd, new()).IsFinish);
        Assert.Contains(_player.Profile.NickName, _player.Ask(Rpcs.GetGuildBattleReport, new()).MyReport.Select(static own => own.UserName));
        // Both kinds of letter are counted together: exactly one must have come, whoever won.
        Assert.Single(_player.Letters(WarSpoils.WonLetter).Concat(_player.Letters(WarSpoils.LostLetter)));
    }

    [Fact]
    public void Who_has_fought_along_gets_a_part_also_if_the_guild_ends_before_the_war()
    {
        _player.Ask(Rpcs.QuitGuild, new());
        _player.FoundGuild("Brief");
        BeginWar();
        March(Camp);
        _player.Ask(Rpcs.GuildBattleArrange, new() { PointId = Camp, ArmyId = 1 });
        // The founder hands the lead to another member before quitting. The loser's letter must
        // then be there at once, with no time passed.
        long villager = _player.Ask(Rpcs.GuildMemberList, new()).GuildMember.First(member => member.UserId != _player.Profile.UserId).UserId;
        _player.Ask(Rpcs.UpdateGuildRole, new() { MemberUserId = villager, GuildRole = GuildRole.Leader });
        _player.Ask(Rpcs.QuitGuild, new());
        Assert.Single(_player.Letters(WarSpoils.LostLetter));
    }

    [Fact]
    public void A_war_of_a_clock_that_was_ahead_holds_up_no_other()
    {
        BeginWar();
        // Sets the clock back two days, so the war just begun lies in the future. A new sign-up
        // must still count as a first one and answer 1.
        _server.Clock.Pass(TimeSpan.FromDays(-2));
        Assert.Equal(1, _player.Ask(Rpcs.GuildBattleSignUp, new()).SignUpState);
    }

    [Fact]
    public void Who_is_cut_off_in_an_enemy_fort_can_still_march()
    {
        const int Near = 2, Middle = 3, Far = 4, End = 5;
        // Builds a chain of forts 1-2-3-4-5 whose four roads each join a fort to the next. Only
        // fort 1 is the player's own, and the fighter stands in fort 3.
        var map = new WarMap(
            [.. Enumerable.Range(Home, End).Select(id => new FortPlace(id, id is Home or End ? FortKind.Home : FortKind.Camp, 0, 0, 0, 1))],
            [.. Enumerable.Range(Home, End - Home).Select(id => new WarRoad(id, id + 1, 1))]);
        var war = new War { Sides = [new(), new()], Forts = [.. map.Forts.Select(fort => new Fort { Id = fort.Id, Side = fort.Id == Home ? War.Own : War.Enemy })] };
        var fighter = new Fighter { Side = War.Own, Place = Middle, Armies = [new Army { Number = 1 }] };
        war.Fighters.Add(fighter);
        // The rules may be null only as long as `March` does not touch them on the paths tried
        // here.
        var course = new WarCourse(war, map, rules: null!, new Random(1));

        // With fort 2 his own, the fighter has a way back, so going from one enemy fort to another
        // is refused. With both neighbours in enemy hands the same kind of move is allowed. The
        // refusal must leave him in fort 3, or the second march would start elsewhere.
        war.Fort(Near).Side = War.Own;
        Assert.Equal(GUILD_BATTLE_CANNOT_MOVE_ENEMY_POINT_TO_ANAMY_POINT, Assert.Throws<RefusedException>(() => course.March(fighter, Far)).Code);
        war.Fort(Near).Side = War.Enemy;
        Assert.Equal(Near, course.March(fighter, Near).EndPointId);
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// Requires a guild that has no war yet. The answer returned dates from before the 45 seconds,
    /// so its `LastEventId` is a mark from which later events can be asked for.
    /// </summary>
    private GuildBattleEnterGameResponse BeginWar()
    {
        Assert.Equal(1, _player.Ask(Rpcs.GuildBattleSignUp, new()).SignUpState);
        var entered = _player.Ask(Rpcs.GuildBattleEnterGame, new());
        _player.Ask(Rpcs.GuildBattleSetBattleArmy, Armies(Heroes()));
        _server.Clock.Pass(TimeSpan.FromSeconds(45));
        return entered;
    }

    /// <summary>Those who were on their way in the first minutes of a war; true for the enemy's.</summary>
    private ILookup<bool, UniqueUserInfo> WhoMarches()
    {
        var entered = BeginWar();
        _server.Clock.Pass(TimeSpan.FromMinutes(3));
        // Events without a march give null and are dropped by `OfType`. Somebody who marched
        // several times appears several times.
        return _player.Ask(Rpcs.GetGuildBattleCurrentEvent, new() { ReceivedEventId = entered.LastEventId }).AllEventMsg
            .Select(static news => news.MoveParam?.UserInfo).OfType<UniqueUserInfo>().ToLookup(one => one.ZoneId == entered.EnemyZoneId);
    }

    /// <summary>What everybody in the guild has heard. Members whom the server plays speak at moments of their own, so any line can be the last.</summary>
    private IEnumerable<Msg> GuildTalk()
    {
        using var chat = _server.JoinChat("player");
        // Reads the room's history, so lines spoken before this connection was opened are found
        // too.
        return chat.Ask(Rpcs.EnterChatRoom, new() { RoomId = $"Guild:1/{_player.Ask(Rpcs.ShowGuildPage, new()).GuildInfo.Id}" }).OldMsgs;
    }

    private void March(int fort)
    {
        var move = _player.Ask(Rpcs.GuildBattleMoveArmy, new() { ToPointId = fort }).MoveInfo;
        // Passes exactly the length of the march by the server's own stamps: from 5,000 to 20,000
        // is 15 seconds. The player has arrived when this returns.
        _server.Clock.Pass(TimeSpan.FromMilliseconds(move.EndTimeStamp - move.StartTimeStamp));
    }

    /// <summary>
    /// Entering again during a war is accepted and brings the current score with it.
    /// </summary>
    private int Score() => _player.Ask(Rpcs.GuildBattleEnterGame, new()).CurrentScoreInfo.MyScore;

    /// <summary>
    /// Gives at most four heroes, fewer if the player owns fewer.
    /// </summary>
    private int[] Heroes() => [.. _player.Ask(Rpcs.PlayerActorListOwnedCardAfter, new()).OwnedCardInfo.Select(hero => hero.ActorId).Take(4)];

    /// <summary>
    /// Each argument becomes one army, numbered from 1 in the order given, so a single list of
    /// heroes is the army that the tests call `ArmyId = 1`.
    /// </summary>
    private static GuildBattleSetBattleArmyRequest Armies(params int[][] armies) => new()
    {
        ArmyInfo =
        {
            armies.Select((heroes, place) => new GuildBattleOneArmyInfo
            {
                Number = place + 1, AllHeroInfo = new() { HeroInfo = { heroes.Select(hero => new GuildBattleOneArmyHeroInfo { HeroId = hero }) } },
            }),
        },
    };
}
