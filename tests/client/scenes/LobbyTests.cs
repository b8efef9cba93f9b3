/*
 * Plays the lobby as a newcomer would and checks what pages, tips and messages say and what the
 * player owns afterwards. The constructor loads the data, logs in to a local server and opens the
 * lobby, in this order and anew for each test. Press taps a node by its name and Pass lets time go
 * by. Requests run inside _home.Do, which hands out a callback that the answer has to call.
 * NGlobal, Pointer and NManagerPush are static, so the tests that change the player's settings put
 * them back.
 */
using System.Runtime.CompilerServices;
using Client.BattleView;
using Client.Tests.Net;

namespace Client.Tests;

/// <summary>A newcomer in the lobby, with the local server behind it.</summary>
public sealed class LobbyTests : IDisposable
{
    private readonly HomeServer _home = new();
    private readonly NContainerLobby _lobby;

    public LobbyTests()
    {
        GameData.Load();
        _home.LogIn();
        _lobby = _home.OpenLobby();
    }

    private string Tip => _lobby.m_tips!.m_adaptive.m_label.Text.Trim();

    private Node Bell => _lobby.ViewByNameSyn("UIPlayerSetting")!.Get<UIPlayerSetting>()!.pushButton;

    public void Dispose() => _home.Dispose();

    [Fact]
    public void A_level_chosen_on_the_map_is_fought_and_opens_the_next_when_it_is_won()
    {
        Assert.True(_lobby.LoadFinish);
        // The story was read already.
        NGlobal.SysStoryLevelInfoList.ClickPanel = 1;
        Press("campaign");
        Press("levelItems0");
        Assert.Equal("UILevelInfo", _lobby.TopViewName());
        Press("battleButton");
        ChangeTeam();
        Press("gotoBtn");
        Pass(2);
        _home.Line.Until(() => NGlobal.MScene.CurrentSceneData(NManagerScene.Loading) != null);

        // The data lies two intents deep: the loading scene holds the intent for the scene after
        // it, and that one holds the level's data.
        var battle = NGlobal.MScene.CurrentSceneData(NManagerScene.Loading)!.Value<NIntent>(NManagerScene.NextData)!.Value<LevelSceneData>(NManagerScene.SceneData)!;
        Assert.Equal((300101, EGameType.EGT_PVE), (battle.levelid, battle.gameType));
        // The team was 1, 2, 3, 4; ChangeTeam has made the second and the last change places.
        Assert.Equal([1, 4, 3, 2], battle.playerCardInfo!.Select(hero => hero.ActorId - 110000));

        _home.Pass(TimeSpan.FromSeconds(30));
        // The battle itself isn't played. A new field with three launches in a single phase stands
        // for it and must be there before the end is reported.
        NGlobal.MBattleField = new();
        Launches(NGlobal.MBattleField) = [3];
        LevelEndData? end = null;
        _home.Do(done => NRequest.LevelEnd(EBattleRes.EBR_Win, "", "", "", result =>
        {
            // The result is kept before done is called, so that it is there for the checks as soon
            // as Do is over.
            end = result;
            done();
        }));
        var game = NGlobal.MGame;
        Assert.Equal((true, 4, 4), (end!.result, end.ownedCardInfo!.Count, end.oldOwnedCardInfo!.Count));
        Assert.True(end.resultStar > 0 && end.goldAdd > 0 && game.playerInfo.Gold > 2000);
        // The next level is open now, while oldLevel still holds the one just won as it was
        // before, without a star.
        Assert.Equal(300102, game.GetCurLevelId((int)LevelType.ELTypeOrdinary));
        Assert.Equal((300101, 0), (game.LevelInfoPackage.oldLevel.levelid, game.LevelInfoPackage.oldLevel.starcount));
    }

    [Fact]
    public void What_goes_by_itself_still_does_after_something_else_has_taken_its_place()
    {
        _lobby.OpenTreasureUp(null);
        Pass(0.5);
        // The page that goes by itself is covered after half a second. Its end must not take away
        // the panel over it, yet the page must still go once it is on top again.
        _lobby.ReplaceView("UIPlayerInfoPanel");
        Pass(0.5);
        Assert.Equal("UIPlayerInfoPanel", _lobby.TopViewName());
        _lobby.BackView();
        Assert.Equal(UILuaTreasurePropertyUp.Name, _lobby.TopViewName());
        Pass(2);
        Assert.Equal("PHomePage", _lobby.TopViewName());
    }

    [Fact]
    public void A_tap_opens_all_boxes_of_a_victory_at_once_and_the_next_tells_what_was_in_one()
    {
        OwnedCardInfo[] team = [.. NGlobal.MGame.CardInfoPackage.GetOwnedCards()];
        _lobby.ShowProfit(new() { result = true, ownedCardInfo = [.. team], oldOwnedCardInfo = [.. team], levelDropItem = [new() { ItemId = 230001, Count = 3 }] });
        Pass(0.1);
        var panel = _lobby.Node.GetAllBelow<NUIPanelProfit>()[0];
        var first = panel.profitStuffGrid.Node.GetBelow<NUIProfitStuff>()!.Node;
        // The first touch lands on a box but counts for all of them: each shows its content, and
        // the collider is switched off.
        _home.Touch(_lobby, first);
        Assert.All(panel.profitStuffGrid.Node.GetAllBelow<NUIProfitStuff>(), static box => Assert.True(box.m_stuff.Node.ActiveSelf));
        Assert.False(panel.m_boxcollider.ActiveSelf);

        // The next one is for what was in the box.
        _home.Touch(_lobby, first);
        // With the collider gone, the same touch on the same spot reaches the box itself.
        Assert.Equal(first, Pointer.Selected);
    }

    [Fact]
    public void Whoever_masters_a_trial_sees_all_stars_and_that_it_can_be_swept()
    {
        (NGlobal.MGame.SelectLevelID, NGlobal.MGame.SelectLevelType) = (306101, LevelType.ELTypePractice);
        _lobby.ShowProfit(new() { result = true, resultStar = 3 });
        Pass(0.1);
        var panel = _lobby.Node.GetAllBelow<NUIPanelProfit>()[0];
        // The stars light up one after another: one after 0.1 seconds, all three after 1.1. Lit is
        // a query that is walked anew at each check, so it sees the change.
        Assert.Equal([true, false, false], Lit());
        Pass(1);
        Assert.Equal([true, true, true], Lit());
        Assert.Equal(NManagerLanguage.TextByKeyAndValue("result_sweep"), panel.tipLabel.Text);

        IEnumerable<bool> Lit() => panel.stars.m_starGrid.GetAllBelow<NEventStar>().Select(static star => star.starObject.ActiveSelf);
    }

    [Fact]
    public void The_players_face_leads_to_switches_that_hold()
    {
        Press("face");
        Press("settings");
        Press("music");
        Press("close");
        Assert.Equal("UIPlayerInfoPanel", _lobby.TopViewName());
        // The press has turned the music off, and that has to hold after the settings are closed.
        // The two lines below turn it on again and save it.
        Assert.False(NGlobal.MGame.PopSetValue(PlayerSetting.Music));
        NGlobal.MGame.PushSetValue(PlayerSetting.Music, true);
        NGlobal.MGame.SaveSetValue();
    }

    [Fact]
    public void A_script_closes_the_panel_that_it_means_and_no_other()
    {
        Press("face");
        // The shop isn't open, so nothing may close, not even the panel that happens to be on top.
        _lobby.FindCurrentViewByClose("UIShop");
        Pass(0.5);
        Assert.Equal("UIPlayerInfoPanel", _lobby.TopViewName());
        _lobby.FindCurrentViewByClose("UIPlayerInfoPanel");
        Pass(0.5);
        Assert.Equal("PHomePage", _lobby.TopViewName());
    }

    [Fact]
    public void Notifications_can_be_refused_where_the_device_gets_any()
    {
        IReadOnlyList<string> groups = [];
        Press("face");
        Press("settings");
        // Without a push service there is nothing to refuse, so the button is hidden.
        Assert.False(Bell.ActiveSelf);
        Press("close");
        // The service is set while the settings are closed; opened again, they must offer the
        // button.
        NManagerPush.Service = (tags, _) => groups = tags;
        try
        {
            Press("settings");
            Press("pushButton");
            // Home has a node of this name as well, so the last one found is taken, which belongs
            // to the switches just opened.
            _lobby.Node.Descendants("arena").Last().Descendant("button")!.Send("OnClick");
            Press("close");
            Press("close");
            Assert.Equal("UIPlayerInfoPanel", _lobby.TopViewName());
            // The switch for the arena removes its own tag, the one that ends in 128, and leaves
            // the others.
            Assert.Contains("t_10_64", groups);
            Assert.DoesNotContain("t_10_128", groups);
        }
        finally
        {
            NManagerPush.Service = null;
            // Turns on again what the arena's switch has turned off. In the finally block it also
            // happens when a check fails.
            NGlobal.MGame.PushSetValue(128, true);
        }
    }

    [Fact]
    public void A_new_day_begins_with_a_new_login()
    {
        var game = NGlobal.MGame;
        // The day ends in 30 seconds. After 20 there is no message yet; after 12 more the time is
        // over, but the open reward holds the message back until BackView.
        game.OverNightTimestamp = game.ServerTime() + 30;
        _lobby.Node.Add<NManagerTimerEvent>().StartWorker();
        _lobby.OverNight();
        Pass(20);
        Assert.False(_lobby.IsMessageOpen());

        // The loot is seen first.
        _lobby.OpenRewardInfo([new() { AwardType = (int)CommonAwardType.GOLD, AwardCount = 5 }], ERewardTip.Box);
        Pass(12);
        Assert.False(_lobby.IsMessageOpen());
        _lobby.BackView();
        Pass(1);
        Assert.Equal("A new day has begun. Please log in again.", _lobby._message!.contentLabel.Text.Trim());

        // So is what an answer has brought in the meantime, and a potion that was given isn't forgotten.
        bool isDrunk = false;
        NRequest.RequestUseConsumeItem(game.GetStuffInfo(230001)!.Id, 1, game.CardInfoPackage.GetOwnedCards()[0].Id, () => isDrunk = true);
        _lobby.OpenRewardInfo([new() { AwardType = (int)CommonAwardType.GOLD, AwardCount = 5 }], ERewardTip.Box);
        // The player agrees while the potion's answer is still on its way and another reward is
        // open. The login has to wait for both: isDrunk shows that the answer came, and BackView
        // takes the reward away.
        _lobby._message.ButtonOk();
        _home.Line.Live(() => isDrunk);
        Pass(1);
        Assert.NotEqual("SLogin", NGlobal.MScene.TopSceneName());
        _lobby.BackView();
        Pass(1);
        Assert.Equal("SLogin", NGlobal.MScene.TopSceneName());
    }

    [Fact]
    public void A_draw_goes_on_when_its_heroes_are_left_and_gives_touches_back_when_it_is_left_itself()
    {
        NGlobal.MGame.LottoPackage.InitOneLottoData(new() { ShowNewCard = { new ShowNewCard { ActorId = 110004 }, new ShowNewCard { ActorId = 110002 } } });
        _lobby.OverLayerView("UIGetLottoAwards");
        Pass(0.1);
        // Touches are off while the draw is running, so whoever ends it has to turn them on again.
        Assert.False(Pointer.TouchEnabled);
        // One round for each of the two heroes: the hero's page comes by itself over the draw, and
        // leaving it lets the draw go on to the next one.
        for (int hero = 0; hero < 2; hero++)
        {
            Pass(2);
            Assert.Equal("UIGetNewActor", _lobby.TopViewName());
            _lobby.BackView();
            // Who presses the back key once more still sees the rest.
            _lobby.ViewByNameSyn("UIGetLottoAwards")!.KeyBack();
        }

        Pass(1);
        Assert.True(_lobby.ViewByNameSyn("UIGetLottoAwards")!.Get<NUIGetLottoAwards>()!.m_overPanel.ActiveSelf);

        _lobby.ReturnHomePage();
        _lobby.OverLayerView("UIGetLottoAwards");
        // Left at once, while the draw is still running and holds the touches back. Leaving must
        // release them, or the lobby couldn't be used any more.
        _lobby.ReturnHomePage();
        Assert.True(Pointer.TouchEnabled);
    }

    [Fact]
    public void A_free_draw_is_paid_for_when_it_is_made_again()
    {
        _home.Load();
        var wheels = NGlobal.MGame.LottoPackage;
        wheels.LottoType = LottoType.LottoGold;
        // Both numbers are taken before the free draw, so the checks below cover the two draws
        // together.
        int gold = NGlobal.MGame.playerInfo.Gold, free = wheels.GetGoldFreeCount();
        _home.Do(done => wheels.RequestLotto(LottoRPCType.LottoGoldFree, false, false, () => done()));
        Pass(2);
        Assert.False(wheels.IsFreeByType(LottoType.LottoGold));
        Assert.Equal("x1000", _lobby.ViewByNameSyn("UIGetLottoAwards")!.Node.Descendant("price")!.Get<Label>()!.Text);

        Press("again");
        // Exactly 1000 less than before both draws: the free one has cost nothing, the second its
        // full price.
        _home.Line.Until(() => NGlobal.MGame.playerInfo.Gold == gold - 1000);
        // One less and not two, since the paid draw doesn't use up a free one.
        Assert.Equal(free - 1, wheels.GetGoldFreeCount());

        // A second tap in a hurry pays for nothing: the gift is seen first.
        _home.Line.Until(() => _lobby.ViewByNameSyn("UIGetLottoAwards") is NUIGetLottoAwards { m_overPanel.ActiveInHierarchy: true });
        Assert.False(Pointer.TouchEnabled);
        Pass(1);
        Assert.True(Pointer.TouchEnabled);
    }

    [Fact]
    public void Who_comes_back_from_a_battle_is_on_the_island_that_led_there()
    {
        Press("toRight");
        // Stands for leaving to a battle. From here on _lobby is the destroyed one, so the new
        // lobby is used through what OpenLobby returns.
        _lobby.Node.Destroy();
        Pass(0.1);
        var map = ((UILobbyMap)_home.OpenLobby().ViewByNameSyn("UILobbyMap")!).map;
        Assert.Equal((NLobbyMapControl.EMapState.Right, -660), (map.Page, map.lobbyBg.Node.LocalPosition.X));

        // The island is kept in the game's data and not in the lobby. That is why it outlives the
        // lobby, and why new data sets it back to the center.
        NGlobal.MGame.InitDataPackage();
        Assert.Equal(NLobbyMapControl.EMapState.Center, NGlobal.MGame.Island);
    }

    [Fact]
    public void The_maps_arrows_tell_of_what_waits_on_other_islands()
    {
        var map = _lobby.ViewByNameSyn("UILobbyMap")!.Node;
        Assert.Equal((false, false), (Marked("toLeft"), Marked("toRight")));
        // The mark is set by hand on an island to the right; the arrows take it up when some time
        // has passed.
        map.Descendant("surprise")!.Descendant("dot")!.SetActive(true);
        Pass(0.1);
        Assert.Equal((false, true), (Marked("toLeft"), Marked("toRight")));

        // From there the welcome letter is on the left.
        Press("toRight");
        Assert.True(Marked("toLeft"));

        bool Marked(string arrow) => map.Descendant(arrow)!.Descendant("dot")!.ActiveInHierarchy;
    }

    [Fact]
    public void The_globes_show_a_free_turn_only_once_they_are_open()
    {
        var point = _lobby.ViewByNameSyn("UILobbyMap")!.Node.Descendant("lotto")!.Descendant("m_point")!;
        Assert.False(point.ActiveInHierarchy);
        NGlobal.MGame.playerInfo.Level = 10;
        // The level was changed by hand, so this call is what tells the map of it. The point must
        // show at once, without any time passing.
        NForestRoot.Broadcast("_functionOpen");
        Assert.True(point.ActiveInHierarchy);
    }

    [Fact]
    public void A_way_to_fight_that_is_closed_tells_its_level_and_leads_nowhere()
    {
        _lobby.ReplaceView("UILuaLobbyMainPVPPanel");
        Pass(0.5);
        Press("abroad");
        Pass(0.5);
        Assert.Equal(("UILuaLobbyMainPVPPanel", "Other servers can be challenged from level 19 on."), (_lobby.TopViewName(), Tip));
    }

    [Theory]
    [InlineData(1, "More tries need VIP 3.")]
    [InlineData(3, "No more tries today.")]
    public void A_higher_VIP_level_is_only_offered_where_it_allows_more(int tries, string words)
    {
        const int needsVip = 253, noMore = 80253;
        _lobby.VipLack(needsVip, noMore, EVipType.Elite, tries);
        // The offer of a higher VIP level comes in the message box, the plain refusal as a tip.
        // Whichever is shown is read.
        Assert.Equal(words, (_lobby.IsMessageOpen() ? _lobby._message!.contentLabel : _lobby.m_tips!.m_adaptive.m_label).Text.Trim());
    }

    [Fact]
    public void What_was_chosen_in_the_bag_stays_so_on_another_tab()
    {
        // A single thing of one kind gives the bag something to choose, without which the button
        // for selling might have no reason to show.
        NGlobal.MGame.StuffInfoPackage.SetData(new List<StuffInfo> { new() { Id = 1, ItemId = 230001, Type = (int)EItemType.EST_Consume, Count = 1 } });
        Press("bag");
        _home.Line.Live(() => _lobby.ViewByNameSyn("UIStuffPackage") is { Node.ActiveSelf: true });
        var sell = _lobby.ViewByNameSyn("UIStuffPackage")!.Node.GetBelow<NEventStuffButton>()!.sell;
        _home.Line.Live(() => sell.ActiveSelf);
        Press("tab1");
        Pass(0.5);
        Assert.True(sell.ActiveSelf);
    }

    [Fact]
    public void Heroes_are_stronger_as_soon_as_the_player_is_in_a_guild_that_donates()
    {
        static float Power() => NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(110001)!.FightNum;
        // The heroes are asked for first, so that the strength to compare with is the server's own
        // answer from before the guild.
        _home.Do(done => NRequest.RequestCardInfoList(() => done()));
        float alone = Power();
        int guild = 0;
        _home.Do(done => NRequest.RequestShowGuildList((guilds, _) =>
        {
            guild = guilds[0].Id;
            done();
        }));
        _home.Do(done => NToLuaInterface.RequestJoinGuild(guild, _ => done()));
        // The test doesn't ask for the heroes again: joining alone has to bring the new strength.
        _home.Line.Live(() => Power() > alone);
    }

    [Fact]
    public void What_is_closed_says_so_and_opens_nothing()
    {
        string before = _lobby.TopViewName()!;
        Press("arena");
        Assert.Equal("The arena opens at level 4.", Tip);
        // The way doesn't matter: a page asked for by name is refused like one that is tapped,
        // each with its own reason.
        _lobby.ReplaceView("UIShop");
        Assert.Equal("The shop opens at level 6.", Tip);
        _lobby.ReplaceView("UILuaStormLandPanel");
        Assert.Equal("This is not part of the demo.", Tip);
        Assert.Equal(before, _lobby.TopViewName());
    }

    [Theory]
    [InlineData(10, 0, "Your courage is full.")]
    [InlineData(9, 2, "No more courage today.")]
    [InlineData(9, 1, null)]
    public void Courage_is_offered_to_those_who_lack_some(int points, int bought, string? refusal)
    {
        // Full courage is refused first, then a day on which both of the two purchases are used
        // up. With 9 of 10 points and one purchase left the offer opens as a message, which the
        // row marks by null.
        NGlobal.MGame.syncCourage = new() { CouragePoint = points, MaxCourage = 10, DailyCount = 2, DailyCurrentCount = bought };
        _lobby.ReplaceView("UILevelInfo");
        Pass(0.1);
        _lobby.ViewByNameSyn("UILevelInfo")!.Send("OnBuyCourage_Btn");
        Pass(0.3);
        Assert.Equal(refusal is null, _lobby.IsMessageOpen());
        if (refusal != null)
            Assert.Equal(refusal, Tip);
    }

    /// <summary>Those of each phase; only a battle that is really fought counts them.</summary>
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_turnCounts")]
    private static extern ref int[] Launches(NManagerBattleField field);

    /// <summary>The second hero and the last one change places.</summary>
    private void ChangeTeam()
    {
        _home.Line.Until(() => _lobby.TopViewName() == "UISelectActor");
        Pass(1);
        // The places count from 0, so these two presses take out the second hero and the last.
        Press("selectActors1");
        Press("selectActors3");
        Press("gotoBtn");
        // With two heroes left the team is refused, which shows that both have really gone.
        Assert.Equal("Heroes needed in your team: 4", Tip);
        var heroes = _lobby.Node.GetAllBelow<NSelectActorTableCell>()[0];
        // The order matters: the hero chosen first fills the first gap. 110004 comes second and
        // 110002 last, which gives the 1, 4, 3, 2 that the battle is checked for.
        foreach (int actor in (int[])[110004, 110002])
        {
            heroes.Find(NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(actor)!)!.OnClick();
            Pass(1);
        }
    }

    private void Press(string node) => _home.Press(_lobby, node);

    private void Pass(double seconds) => _home.Line.Pass(seconds);
}
