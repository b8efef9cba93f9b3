/*
 * Plays the lobby's side modes against a local server: the ancient depths, trials, the road,
 * surprise levels, the cloister and shared rooms. The constructor loads the tables, logs in and
 * opens the lobby, in that order. Tests then open pages through the helpers at the end, push
 * server messages or set fields of NGlobal.MGame, and wait until the lobby shows the expected
 * page. Many room tests begin with OpenRoom, which leaves the player alone in a new room of level
 * 307101.
 */
using Client.Tests.Net;

namespace Client.Tests;

/// <summary>A player in the ancient dungeon, in the cloister, on the road and in a surprise level, with the local server behind it.</summary>
public sealed class SideModeTests : IDisposable
{
    private readonly HomeServer _home = new(startLevel: 13);
    private readonly NContainerLobby _lobby;

    public SideModeTests()
    {
        GameData.Load();
        _home.LogIn();
        _lobby = _home.OpenLobby();
    }

    public void Dispose() => _home.Dispose();

    [Fact]
    public void Who_fights_in_a_levels_first_battle_is_known_for_the_second()
    {
        var (game, level) = (NGlobal.MGame, NGlobal.SysAncientLevel[111]!);
        game.AncientPackage.Choose(level, battle: 1);
        (game.SelectLevelType, game.SelectPointID, game.SelectLevelID) = (LevelType.ELTypeAncientOrdinary, level.ID, level.Battles[0]);
        // Brings up the page for choosing heroes; the start below is only sent once that page is
        // on top.
        NRequest.RequestPlayerTeam((int)PlayerTeamIndex.PlayerTeam_Ancient_team1, isRoomer: false);
        _home.Line.Until(() => _lobby.TopViewName() == "UISelectActor");
        NRequest.AncientStart("1;2;", (int)PlayerTeamIndex.PlayerTeam_Ancient_team1, shenShouId: 0);
        _home.Line.Until(() => NGlobal.MScene.CurrentSceneData(NManagerScene.Loading) != null);
        // The two chosen heroes take the first of five places, and the free ones are filled with
        // 0.
        Assert.Equal([1, 2, 0, 0, 0], game.AncientPackage.GetTeam1());
    }

    [Fact]
    public void The_open_trials_come_first_and_the_guide_can_touch_the_first_of_them()
    {
        NGlobal.MGame.sync_practiceParameter = new() { GoldOpen = true, ExpOpen = true };
        _lobby.ReplaceView("UITrial");
        _home.Line.Live(() => _lobby.TopViewName() == "UITrial" && _lobby.ViewByNameSyn("UITrial") != null);
        var trials = (UITrialPanel)_lobby.ViewByNameSyn("UITrial")!;
        // Orders the entries as a player reads them, from top to bottom and then from left to
        // right, whatever their order in the list.
        var asSeen = trials.ItemList.OrderByDescending(trial => trial.Node.LocalPosition.Y).ThenBy(trial => trial.Node.LocalPosition.X);
        Assert.Equal([4, 3, 2, 1, 5, 6], asSeen.Select(trial => trial.trailChapter));

        // This is the object that the guide points to. A tap on it must lead on, which a closed
        // trial would not do.
        trials.GetTrialItemObject()!.Send("OnClick");
        _home.Line.Live(() => _lobby.TopViewName() == "UIDifficultySelect");
    }

    [Theory]
    [InlineData("UILuaAncientCheckPoint", "through")]
    [InlineData("UILuaShenShouPanel", "skillTip")]
    public void A_small_window_that_was_open_when_the_menu_led_away_is_gone_at_the_next_visit(string page, string window)
    {
        // The same node is looked at again after the second visit, so a window that stayed open
        // inside the page would be noticed.
        var small = OpenWindow(page, window);
        _lobby.ReturnHomePage();
        Open(page);
        Assert.False(small.ActiveSelf);
    }

    [Fact]
    public void Only_what_an_event_doubles_is_marked_whatever_was_chosen_before()
    {
        var game = NGlobal.MGame;
        game.sync_practiceParameter = new() { ExpOpen = true };
        // Only ordinary battles are doubled, not trials.
        game.ActivityPackage.SetSyncEvents(new() { DoubleEvents = { new SyncDoubleEvent { LevelType = (int)MultiplyingPowerType.MPT_PVE, MultipleNum = 2, CountDownTime = 60 } } });
        _lobby.ReplaceView("UITrial");
        _home.Line.Live(() => _lobby.TopViewName() == "UITrial" && _lobby.ViewByNameSyn("UITrial") != null);
        var trials = (UITrialPanel)_lobby.ViewByNameSyn("UITrial")!;

        trials.Button6();
        // A closed trial shows its notice, and no doubling applies to it.
        Assert.Equal((true, 0), (trials.notOpen.ActiveSelf, game.ActivityPackage.DoubleValueOfBattle()));

        trials.Button4();
        // The type changes after a trial was chosen. The doubling has to follow the type that is
        // set now and not that earlier choice.
        game.SelectLevelType = LevelType.ELTypeOrdinary;
        Assert.Equal(2, game.ActivityPackage.DoubleValueOfBattle());
    }

    [Fact]
    public void The_clock_of_a_surprise_goes_on_after_another_page_has_covered_it()
    {
        Open("UIBecomeLevel");
        // Covers the page and uncovers it again, which is where its clock could stop.
        Open("UIMession");
        _lobby.BackView();
        var left = ((UIBecomeLevel)_lobby.ViewByNameSyn("UIBecomeLevel")!).left;
        string before = left.Text;
        // Two seconds are enough for the text to change if the clock is running.
        _home.Line.Pass(2);
        Assert.NotEqual(before, left.Text);
    }

    [Fact]
    public void The_road_is_asked_for_once_and_then_shown_as_it_was_left()
    {
        bool[] first = new bool[2];
        for (int i = 0; i < first.Length; i++)
        {
            _lobby.OpenGodRoad();
            _home.Line.Until(() => _lobby.TopViewName() == "UILuaGodRoad");
            first[i] = _lobby.CurrentViewData<bool>("FirstOpen");
            _lobby.ReturnHomePage();
        }

        // The view data must say so only on the first opening; the second one shows the road again
        // without that mark.
        Assert.Equal([true, false], first);
    }

    [Fact]
    public void The_road_can_begin_anew_before_anybody_has_looked_at_the_heroes()
    {
        // Sent without opening the road or asking for the list of heroes first.
        _home.Do(done => NRequest.RequestGodRoad(reset: true, () => done()));
        Assert.Equal(1, NGlobal.MGame.godRoadCacheData!.CurrentItem);
    }

    [Fact]
    public void Whoever_goes_back_from_the_rooms_fights_alone_again()
    {
        // The pages are stacked in this order, so each step back below has a known page to return
        // to.
        Open("UIMession");
        Open("UIOnLine");
        OpenRoom();
        _lobby.ViewByNameSyn("UIOnLineTeam")!.KeyBack();
        _home.Line.Until(() => _lobby.TopViewName() == "UIOnLine");
        // Leaving the room clears its id at once, while playing alone again is checked only after
        // the next step back.
        Assert.Equal("", NGlobal.MGame.RoomID);

        _lobby.ViewByNameSyn("UIOnLine")!.KeyBack();
        _home.Line.Until(() => _lobby.TopViewName() == "UIMession");
        Assert.False(NGlobal.MGame.IsOnline);
    }

    [Fact]
    public void Whoever_looks_at_another_battle_from_a_room_can_still_leave_it()
    {
        OpenRoom();
        // Asks for a team of another mode while the room stays open, which must not change where
        // the back key leads afterwards.
        NRequest.RequestPlayerTeam((int)PlayerTeamIndex.PlayerTeam_GuildPve, isRoomer: false);
        Await("UISelectActor");
        _lobby.ViewByNameSyn("UISelectActor")!.KeyBack();
        Await("UIOnLineTeam");
        _lobby.ViewByNameSyn("UIOnLineTeam")!.KeyBack();
        _home.Line.Until(() => _lobby.TopViewName() != "UIOnLineTeam");
    }

    [Fact]
    public void Whoever_is_sent_away_while_talking_comes_back_to_the_rooms()
    {
        Open("UIOnLineSelectRoom");
        // Puts another page between the rooms and the own room, so that simply going back one page
        // would end in the wrong place.
        Open("UIMession");
        OpenRoom();
        _lobby.OpenChatUI();
        _home.Line.Until(() => _lobby.TopViewName() == "UILuaChat");
        // The push names the player's own id, so it is the player who is sent away, with the chat
        // lying over the room.
        _home.Server.Push(Pushes.MPVEKickOutResponse, new() { UserId = NGlobal.MGame.UserID });
        _home.Line.Until(() => _lobby.IsMessageOpen());
        Assert.Equal("UIOnLineSelectRoom", _lobby.TopViewName());
    }

    [Fact]
    public void Guests_hear_once_that_their_room_is_closed_and_are_back_at_the_rooms()
    {
        Open("UIOnLineSelectRoom");
        Open("UIMession");
        OpenRoom();
        _home.Server.Push(Pushes.DismissPushData, new() { RoomId = NGlobal.MGame.RoomID });
        _home.Line.Live(_lobby.IsMessageOpen);

        // Confirms the first message; the two seconds after it give a second one time to show up.
        _lobby._message!.ButtonOk();
        _home.Line.Pass(2);
        Assert.Equal((false, "UIOnLineSelectRoom"), (_lobby.IsMessageOpen(), _lobby.TopViewName()));
    }

    [Fact]
    public void A_room_can_begin_also_after_another_page_has_covered_it()
    {
        OpenRoom();
        Open("UIMession");
        _lobby.BackView();
        var room = NGlobal.MGame.MPVEPackage;
        // Enters the room again with a second member after its page was covered. The start button
        // must be enabled and visible on the page that is shown now.
        room.Enter(isRoomer: true, [.. room.listRoomUser, new() { UserId = 8 }], isOpen: true);
        _home.Line.Live(() => ((UIOnLineTeam)_lobby.ViewByNameSyn("UIOnLineTeam")!).startGame is { IsEnabled: true, Node.ActiveInHierarchy: true });
    }

    [Fact]
    public void A_message_without_members_doesnt_empty_a_room()
    {
        OpenRoom();
        // Fed straight into the client's net events as an empty message. The own entry and the
        // chosen level must both survive it.
        _home.Line.Net.PushNetEvent(Pushes.RoomUserInfoPush.Name, ENetType.Game, NRpcParams.CreateRpcParams(new RoomUserInfoPush()));
        Assert.Equal((1, 307101), (NGlobal.MGame.MPVEPackage.listRoomUser.Count, NGlobal.MGame.SelectLevelID));
    }

    [Fact]
    public void The_plus_on_a_free_place_leads_to_the_friends()
    {
        OpenRoom();
        ((UIOnLineTeam)_lobby.ViewByNameSyn("UIOnLineTeam")!).cardInfo[1].addSprite.Send("OnClick");
        _home.Line.Until(() => _lobby.TopViewName() == "UILuaInviteFriendsList");
    }

    [Fact]
    public void Nobody_waits_for_a_battle_whose_owner_has_left_the_room()
    {
        const int owner = 7;
        OpenRoom();
        var room = NGlobal.MGame.MPVEPackage;
        RoomUserInfo[] members = [new() { UserId = owner }, new() { UserId = 8 }];
        // The player is a guest here and the owner is somebody else, so the battle depends on a
        // member who can leave.
        room.Enter(isRoomer: false, members, isOpen: true);
        _home.Server.Push(Pushes.StartRoomGamePush, new() { RoomUserInfo = { members } });
        _home.Line.Until(() => room.multiStatus == MultiPlayStatus.MPS_START);
        // Makes sure that the wait has begun, since otherwise its end below would prove nothing.
        Assert.True(_lobby.IsWaitting());

        _home.Server.Push(Pushes.QuitRoomGameResponse, new() { UserId = owner });
        _home.Line.Until(() => !_lobby.IsWaitting());
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void Nobody_waits_for_good_for_a_member_who_never_shows_his_heroes_or_goes_after_that(bool owns, bool shows)
    {
        OpenRoom();
        var (game, room) = (NGlobal.MGame, NGlobal.MGame.MPVEPackage);
        RoomUserInfo own = room.listRoomUser[0], other = new() { UserId = 8 };
        // The owner stands first in the list, so the order changes with the case.
        RoomUserInfo[] members = owns ? [own, other] : [other, own];
        room.Enter(owns, members, isOpen: true);
        // Starts the wait for everybody's heroes.
        room.Gather(new() { RoomUserInfo = { members } });
        if (shows)
        {
            // In the third case all heroes are in, and the wait that remains is for what should
            // follow them.
            room.AddListOwnedCardInfo(own);
            room.AddListOwnedCardInfo(other.UserId, [new(), new()]);
        }

        Assert.True(_lobby.IsWaitting());

        for (int second = 0; second < 30; second++)
        {
            // Else the line would be taken for dead.
            _home.Line.Until(() => !_home.Line.Net.GameSending);
            _home.Line.Pass(1);
        }

        // Half a minute has passed by now; the room must have been left and the waiting sign must
        // be gone.
        _home.Line.Until(() => _lobby.TopViewName() != "UIOnLineTeam" && !_lobby.IsWaitting());
        Assert.Empty(game.RoomID);
    }

    [Fact]
    public void A_room_fights_its_own_level_by_the_same_rules_whatever_its_members_have_looked_at()
    {
        const int level = 307101;
        var game = NGlobal.MGame;
        OpenRoom();
        var room = NGlobal.MGame.MPVEPackage;
        // Set by hand to skip the gathering, so that the push below leads directly into the
        // battle.
        room.multiStatus = MultiPlayStatus.MPS_START;
        (game.SelectLevelID, game.nowPlayerTeam) = (1, PlayerTeamIndex.PlayerTeam_Pvp_Defend);
        _home.Server.Push(Pushes.GameData, new() { DataType = EGameDataType.ESyncEnterGame, UUID = "1" });
        _home.Line.Until(() => room.multiStatus == MultiPlayStatus.MPS_GAME);
        Assert.Equal((level, PlayerTeamIndex.PlayerTeam_Mpve), (game.SelectLevelID, game.nowPlayerTeam));
    }

    [Fact]
    public void Whoever_begins_another_battle_has_left_the_room()
    {
        OpenRoom();
        NRequest.StartGame(new() { gameType = EGameType.EGT_PVE });
        // Beginning a battle alone must also close the connection to the game server, not just
        // forget the room.
        Assert.Equal((false, false), (NGlobal.MGame.IsInRoom, _home.Line.Net.IsConnect(ENetType.Game)));
    }

    [Fact]
    public void Whoever_is_lost_on_the_way_into_the_battle_is_known_there()
    {
        OpenRoom();
        var room = NGlobal.MGame.MPVEPackage;
        room.listRoomUser.Add(new() { UserId = 8, ZoneId = 2 });
        room.multiStatus = MultiPlayStatus.MPS_GAME;
        NGlobal.MScene.OpenGameScene(null);
        // With the lobby gone, the lost member is reported at a moment when no lobby page can take
        // note of it.
        _lobby.Node.Destroy();
        _home.Line.Pass(0.1);
        _home.Server.Push(Pushes.ClientCloseConnectData, new() { UserId = 8, ZoneId = 2 });
        _home.Line.Until(() => room.GetCloseCacheInfo().Count > 0);
        // An entry is written as zone, dollar sign and user, so user 8 of zone 2 becomes 2$8.
        Assert.Equal(["2$8"], room.GetCloseCacheInfo());
    }

    [Fact]
    public void A_won_first_battle_leads_to_the_second_of_its_level()
    {
        var (game, level) = (NGlobal.MGame, NGlobal.SysAncientLevel[113]!);
        game.AncientPackage.Choose(level, battle: 1);
        // Reports the first battle as won, as if the player came back from it.
        UILuaAncientCheckPoint.Arrive(new() { result = true });
        _home.Line.Until(() => _lobby.TopViewName() == "UISelectActor");
        // Battles are counted from 1 but stored from 0, so battle 2 is Battles[1].
        Assert.Equal((2, level.Battles[1]), (game.AncientPackage.times, game.SelectLevelID));
        // In the fog the winners are the enemy, and nobody knew before how strong they would be.
        Assert.False(_lobby.Node.GetBelow<UISelectActor>()!.recommend.ActiveSelf);
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(1, false)]
    public void Another_play_is_for_sale_once_none_is_left(int played, bool sold)
    {
        var game = NGlobal.MGame;
        // Two plays use up the day's share of this level, while after one there is still a play
        // left and nothing is for sale.
        game.BecomePackage.InitData([new() { BecomeId = 1, BecomeDailyCount_ = played }]);
        (game.SelectLevelType, game.SelectBecomeID) = (LevelType.ELTypeBecome, 1);
        _lobby.OverLayerView("UIDifficultySelect");
        _home.Line.Pass(1);
        Assert.Equal(sold, ((UIDifficultySelect)_lobby.ViewByNameSyn("UIDifficultySelect")!).more.ActiveInHierarchy);
    }

    /// <summary>Later victories in the same week bring less than the first, and somebody new only moves in for diamonds.</summary>
    [Theory]
    [InlineData(RuneItemState.RuneItemState_UnPass, 0, 241002)]
    [InlineData(RuneItemState.RuneItemState_Pass, 0, 220999)]
    [InlineData(RuneItemState.RuneItemState_Pass, 1, 0)]
    public void A_level_of_the_cloister_shows_what_its_next_victory_brings(RuneItemState state, int resets, int thing)
    {
        NGlobal.MGame.CloisterPackage.SetData(new SyncCloisterResponse { Items = { new CloisterItemMessage { State = state, ResetTime = resets } } });
        NGlobal.MGame.SelectCloisterRank = 1;
        _lobby.OverLayerView("UILuaCloisterInfo");
        Await("UILuaCloisterInfo");
        // Only active slots are shown rewards, and the last of them is compared. In the case with
        // thing 0 no name is expected, so no slot may be active.
        var shown = ((UILuaCloisterInfo)_lobby.ViewByNameSyn("UILuaCloisterInfo")!).rewards.slots.Where(static slot => slot.ActiveSelf);
        Assert.Equal(NGlobal.SysItemInfoList[thing]?.Name, shown.LastOrDefault()?.Child("name")!.Get<Label>()!.Text);
    }

    [Fact]
    public void A_level_of_the_depths_that_has_paid_promises_nothing_more_today()
    {
        var level = NGlobal.SysAncientLevel[111]!;
        // Start and end are sent as plain calls, so the server counts a victory without a battle
        // being played.
        _home.Do(done => NManagerNet.Instance.Send(Rpcs.AncientLevelStart, new() { LevelId = level.ID, BattleId = level.Battles[0] }, _ => done()));
        _home.Pass(TimeSpan.FromMinutes(1));
        _home.Do(done => NManagerNet.Instance.Send(Rpcs.AncientLevelEnd, new() { LevelId = level.ID, BattleId = level.Battles[0], LevelClear = true }, _ => done()));

        Open("UILuaAncientCheckPoint");
        _home.Line.Live(() => !_lobby.IsWaitting());
        var depths = (UILuaAncientCheckPoint)_lobby.ViewByNameSyn("UILuaAncientCheckPoint")!;
        var heading = depths.Node.Descendants("awardsWord").Single().Get<Label>()!;
        // Before a level is chosen the heading is the general one; choosing the level that has
        // paid today changes it to the promise for tomorrow.
        Assert.Equal(NManagerLanguage.TextByKeyAndValue("ancient_rewards"), heading.Text);
        depths.Choose(level.Level);
        Assert.Equal(NManagerLanguage.TextByKeyAndValue("ancient_rewards_tomorrow"), heading.Text);
    }

    private void OpenRoom()
    {
        // Set first, because CreateRoomMessage takes no arguments and the level is handed over
        // through NGlobal. Several tests expect this number again.
        NGlobal.MGame.SelectLevelID = 307101;
        NRequest.CreateRoomMessage();
        Await("UIOnLineTeam");
    }

    private Node OpenWindow(string page, string window)
    {
        _lobby.ReplaceView(page);
        // Waits until the page exists and no request is pending, so that a late answer can't
        // rearrange the page after the window was opened.
        _home.Line.Live(() => _lobby.TopViewName() == page && _lobby.ViewByNameSyn(page) != null && !_lobby.IsWaitting());
        // Single throws if the page has no node of this name or more than one. The node is then
        // switched on directly, without the button that normally opens it.
        var small = _lobby.ViewByNameSyn(page)!.Node.Descendants(window).Single();
        small.SetActive(true);
        _home.Line.Pass(0.1);
        return small;
    }

    private void Open(string panel)
    {
        _lobby.ReplaceView(panel);
        Await(panel);
    }

    /// <summary>
    /// The name on top can change before the view exists or is visible, so all three are checked. A
    /// missing view gives null, which doesn't equal true and keeps the wait going.
    /// </summary>
    private void Await(string panel) =>
        _home.Line.Until(() => _lobby.TopViewName() == panel && _lobby.ViewByNameSyn(panel)?.Node.ActiveInHierarchy == true);
}
