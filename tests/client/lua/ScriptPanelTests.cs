/*
 * Plays through the lobby's views the way scripts, taps and the back key do. A test opens a view
 * by script or through the lobby, waits for a condition or lets some time pass, acts on nodes
 * found by name, and then checks the top view, a label or the player's data. The waits matter,
 * because views, answers and animations take time and a node looked up too early may be null.
 * Small local functions look nodes up anew where a view may have changed in between.
 */
using System.Text.Json;

namespace Client.Tests.Lua;

/// <summary>Scripts at work in the lobby, with the local server behind it.</summary>
public sealed class ScriptPanelTests : ScriptedLobby
{
    [Fact]
    public void A_script_turns_the_open_shop_to_another_page()
    {
        Run("NToLuaInterface.RequestShowShop(1)");
        Home.Line.Until(() => Lobby.TopViewName() == "UIShop");
        Home.Line.Pass(0.5);
        object? page = null;
        // The listener is added once the first page has settled, so that page holds what the
        // script's request brings. It is null until then, which the pattern below doesn't match.
        Lobby.ViewByNameSyn("UIShop")!.TreeRoot!.AddListener("_selectId", (_, id) => page = id);
        Run("NToLuaInterface.UpdataShopRequest(2)");
        Home.Line.Until(() => page is 2);
    }

    [Fact]
    public void The_treasure_shop_forgets_what_a_player_once_came_for()
    {
        const int Ore = 1300001;
        Run($"GotoFunctionPanel(-17, nil, {Ore})");
        Assert.Equal(Ore, NGlobal.MGame.TreasureItemId);
        // Opening the shop without an item has to clear the one noted by the call before, or the
        // shop would still point to the ore.
        Run("OpenShopPanel(11)");
        Assert.Equal(0, NGlobal.MGame.TreasureItemId);
    }

    [Fact]
    public void The_way_back_from_a_partner_leads_to_the_runes_that_were_open()
    {
        Run("GotoAnyCardRunePanel()");
        Home.Line.Until(() => Lobby.TopViewName() == "UILuaMainRune");
        Home.Line.Pass(0.5);
        // The view is held from before the detour and read again after it, so the choice is
        // compared on the same object.
        var runes = (UILuaMainRune)Lobby.ViewByNameSyn("UILuaMainRune")!;
        runes.heroes[2].Node.Send("OnClick");
        Lobby.OpenHero(NGlobal.MGame.CardInfoPackage.GetOwnedCards()[0].ActorId);
        Home.Line.Until(() => Lobby.TopViewName() == "UICardInfo");
        Home.Line.Pass(0.5);
        Lobby.BackView();
        Home.Line.Until(() => Lobby.TopViewName() == "UILuaMainRune");
        Home.Line.Pass(0.5);
        // The marker has to lie where the third hero lies, the one clicked before the partner was
        // opened.
        Assert.Equal(runes.heroes[2].Node.LocalPosition, runes.chosen.LocalPosition);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whom_a_new_hero_strengthens_is_told_to_its_player_when_the_gifts_are_put_away(bool stays)
    {
        const int tamsin = 110002;
        Lobby.OpenRewardInfo([new() { AwardType = (int)CommonAwardType.GOLD, AwardCount = 5 }], ERewardTip.Box);
        Lobby.CallScript("OpenInspireActivatePanel", tamsin);
        Home.Line.Pass(1);
        // The rewards are still open, so the message has to wait. A lobby without tips counts as
        // showing none.
        Assert.False(Lobby.m_tips?.Node.ActiveInHierarchy ?? false);
        // In the second case the scripts are set up anew while the message waits. It must then be
        // forgotten, and closing the rewards shows nothing.
        if (!stays)
            Lobby.CallScript("GameInit");
        Lobby.BackView();
        Home.Line.Pass(1);
        Assert.Equal(stays, Lobby.m_tips?.m_adaptive.m_label.Text.Contains("makes others stronger") ?? false);
    }

    [Theory]
    [InlineData(TipKind.Monster, 120001, "Burrkin")]
    [InlineData(TipKind.Hero, 110002, "Tamsin Ember")]
    [InlineData(TipKind.Item, 230001, "Ginger Beer")]
    public void A_tip_tells_what_was_tapped(int kind, int id, string name)
    {
        Views.Explain(NIntent.With(("type", kind), ("iconGO", Lobby.Node), ("id", id)));
        // Single also demands that just one card was opened.
        Assert.Equal(name, Assert.Single(Lobby.Node.GetAllBelow<InfoCard>()).m_labelName.Text);
    }

    [Fact]
    public void What_a_chest_lets_one_choose_tells_what_it_is_while_it_is_held()
    {
        const int Crate = 230031;
        Lobby.OverLayerView("UILuaChestPanel", NIntent.With(("ItemId", Crate)));
        Home.Line.Until(() => Lobby.TopViewName() == "UILuaChestPanel");
        Home.Line.Pass(1);
        Home.Line.Live(() => !Lobby.IsWaitting());
        // A touch is given in screen coordinates, so the node's place in the world goes through
        // the lobby's camera first. The lobby must have stopped waiting before the press.
        var place = Lobby._cameraadjustor!.Get<Camera>()!.WorldToScreen(Lobby.Node.Descendant("picks1")!.Position);
        Touches.Press(0, new((float)place.X, (float)place.Y));
        Home.Line.Pass(0.5);
        // The card is read while the finger is still down, since it is the holding that shows it.
        Assert.Equal("Bent Lightning Rod", Assert.Single(Lobby.Node.GetAllBelow<InfoCard>()).m_labelName.Text);
        Touches.Release(0);
    }

    [Fact]
    public void A_list_that_has_become_shorter_than_where_it_was_scrolled_to_comes_back_into_sight()
    {
        Lobby.OverLayerView("UILuaStrengthen");
        Home.Line.Until(() => Lobby.TopViewName() == "UILuaStrengthen");
        Home.Line.Pass(1);
        var list = Lobby.ViewByNameSyn("UILuaStrengthen")!.Node.GetBelow<ScrollView>()!;
        Show(20);
        list.OnScroll(-5);
        // Makes sure the list really was scrolled far; otherwise the check after the shortening
        // would pass without proving anything.
        Assert.InRange(list.Node.LocalPosition.Y, 200, 2000);
        Show(1);
        Home.Line.Pass(1);
        // With one row left, the old offset of 200 or more would leave nothing in sight. The top
        // of the content must be back at the top of the visible area, give or take one unit.
        Assert.InRange(list.Get<Panel>()!.ClipArea.Top - list.ContentBounds.Top, -1, 1);

        // Only the doubled braces are filled in from here; the single ones are tables of the
        // script.
        void Show(int rows) => Run($$"""
            local rows = {}
            for i = 1, {{rows}} do rows[i] = i end
            fill(NContainerLobby.Instance:ViewByNameSyn('UILuaStrengthen').GameObjectsMap.row, rows, { y = 98 }, function() end)
            """);
    }

    [Fact]
    public void The_back_key_leads_home_from_the_end_of_a_war()
    {
        // The name has to be registered with its path before the script asks for the view by that
        // name.
        Lobby.RegisterViewBaseByPerfabPath("UIGuildResult", "UI/GuildFight/UIGuildResult");
        Run("over('UIGuildResult', { result = { Guild1Result = 1, Guild1Score = 2, Guild2Score = 1 } })");
        Home.Line.Until(() => Lobby.ViewByNameSyn("UIGuildResult") != null);
        Lobby.ViewByNameSyn("UIGuildResult")!.KeyBack();
        // Leaving goes through a change of scene, so the data of the loading scene exists as soon
        // as the key was handled.
        Assert.NotNull(NGlobal.MScene.CurrentSceneData(NManagerScene.Loading));
    }

    [Fact]
    public void Whoever_has_seen_what_a_level_of_the_depths_has_left_comes_back_to_its_chapter()
    {
        // The level has to be chosen first, because the arrival below is told only the outcome and
        // not which level it belongs to.
        NGlobal.MGame.AncientPackage.Choose(NGlobal.SysAncientLevel[113]!, battle: 2);
        UILuaAncientCheckPoint.Arrive(new() { result = true, levelEnd = true });
        Home.Line.Until(() => Lobby.ViewByNameSyn("UIAncientProfit") != null);
        Assert.Equal(1, NGlobal.MGame.AncientPackage.times);
        Lobby.ViewByNameSyn("UIAncientProfit")!.KeyBack();
        Home.Line.Until(() => Lobby.TopViewName() == "UILuaAncientCheckPoint");
    }

    /// <summary>
    /// With 1 the fight is left once its hero stands on the stage, with 0 while the stage is still
    /// empty. In the second case a figure that is still on its way must not turn up after the view
    /// was closed.
    /// </summary>
    [Theory, InlineData(1), InlineData(0)]
    public void The_back_key_leads_out_of_a_fight_for_a_fort_and_leaves_nobody_on_its_stage(int figures)
    {
        const string Fight = "UIGuildWarInGameFight";
        Lobby.RegisterViewBaseByPerfabPath(Fight, $"UI/GuildFight/{Fight}");
        NGlobal.MGame.GuildPackage.GuildWarPackage.MyArmyInfo = new() { AllHeroInfo = new() { HeroInfo = { new GuildBattleOneArmyHeroInfo { HeroId = 110001 } } } };
        Run($"over('{Fight}')");
        Home.Line.Live(() => Lobby.ViewByNameSyn(Fight) is { Node.ActiveSelf: true } && Figures() == figures);
        Lobby.ViewByNameSyn(Fight)!.KeyBack();
        Home.Line.Pass(1);
        Assert.Equal((false, 0), (Lobby.IsRunView(Fight), Figures()));

        // Counts what hangs below the stage's point. The view must still be found by its name
        // after it was closed, because the last check counts once more.
        int Figures() => Lobby.ViewByNameSyn(Fight)!.Node.Descendant("render3DPoint0")!.Children.Count;
    }

    [Fact]
    public void A_few_rewards_stand_in_their_place_after_many_were_scrolled()
    {
        Show(15);
        var list = Lobby.ViewByNameSyn("UILuaCommonReward")!.Node.GetAllBelow<ScrollView>(alsoInactive: true).Single();
        // Noted before scrolling, as this is the place the shorter list must return to.
        var place = list.Node.LocalPosition;
        list.OnScroll(-2);
        // Guards the test itself: had the scrolling moved nothing, the last check would hold for
        // no reason.
        Assert.NotEqual(place, list.Node.LocalPosition);
        Lobby.BackView();
        Show(5);
        Assert.Equal(place, list.Node.LocalPosition);

        void Show(int rewards)
        {
            Lobby.OpenRewardInfo(
                [.. Enumerable.Range(1, rewards).Select(static i => new NRewardItemData { AwardType = (int)CommonAwardType.GOLD, AwardCount = i })], ERewardTip.Task);
            Home.Line.Pass(1);
        }
    }

    [Fact]
    public void The_back_key_leaves_what_a_closed_chest_holds()
    {
        const string Inside = "UILuaLevelMapBoxShow";
        Lobby.OverLayerView(Inside, NIntent.With(("_pvebox", new List<NRewardItemData> { new() { AwardType = (int)CommonAwardType.GOLD, AwardCount = 5 } })));
        Home.Line.Pass(0.5);
        Lobby.ViewByNameSyn(Inside)!.KeyBack();
        // No time passes after the key, so the view must stop running at once and not after an
        // animation.
        Assert.False(Lobby.IsRunView(Inside));
    }

    [Fact]
    public void A_chest_that_was_covered_while_it_opened_can_be_left()
    {
        Lobby.OpenRewardInfo([new() { AwardType = (int)CommonAwardType.GOLD, AwardCount = 5 }], ERewardTip.Box);
        // Short enough for the chest to be still opening when the other view covers it.
        Home.Line.Pass(0.3);
        Lobby.ReplaceView("UIMession");
        Home.Line.Live(() => Lobby.TopViewName() == "UIMession");
        Lobby.BackView();
        Home.Line.Pass(1);
        // The button has to be there after the return, even though the opening was interrupted;
        // without it the player would be stuck in front of the chest.
        Assert.True(Lobby.ViewByNameSyn("UILuaCommonReward")!.Node.Descendant("closeButton")!.ActiveInHierarchy);
    }

    [Fact]
    public void The_next_wish_isnt_paid_for_before_the_well_has_answered()
    {
        const int Gold = (int)CommonAwardType.GOLD;
        var well = NGlobal.MGame.WishingWellPackage;
        // Read before the first wish. The last check compares with this amount, so neither the
        // first wish nor the second click may cost diamonds.
        int diamonds = NGlobal.MGame.playerInfo.Rmb;
        Lobby.OverLayerView("UILuaWishingWell");
        Home.Line.Live(() => Lobby.Node.Descendant("wish0") is { ActiveInHierarchy: true });
        var wish = Lobby.Node.Descendant("wish0")!.Child("wish")!;
        wish.Send("OnClick");
        Home.Line.Until(() => well.GetTodayExchangeCount(Gold) == 1);
        // Sent when the first wish is already counted but its rewards aren't waited for yet. The
        // count must stay 1; a second wish would make it 2.
        wish.Send("OnClick");
        Home.Line.Live(() => Lobby.TopViewName() == "UILuaCommonReward");
        Assert.Equal((1, diamonds), (well.GetTodayExchangeCount(Gold), NGlobal.MGame.playerInfo.Rmb));
    }

    [Fact]
    public void A_heros_pack_is_ordered_once_by_a_tap_however_often_its_page_was_shown()
    {
        // Puts a counter in the place of the step before a purchase. It returns false, and Orders
        // tells how often a tap got that far.
        Run("LoadClass 'Game.CSharp.NChannelBuy' Orders = 0 function ChannelBuyBefore() Orders = Orders + 1 return false end");
        Lobby.ReplaceView("UIHeroRibbonPanel");
        Home.Line.Until(() => Lobby.Node.Descendant("pack0")?.Child("buy") is { ActiveInHierarchy: true });
        Home.Line.Live(() => !Lobby.IsWaitting());
        // Shows the page a second time. If showing added another handler to the button, the one
        // tap below would count two orders.
        Lobby.RefreshCurrentView();
        Lobby.Node.Descendant("pack0")!.Child("buy")!.Send("OnClick");
        // The second argument becomes the error's message, so a failure tells the number of
        // orders.
        Run("assert(Orders == 1, Orders)");
    }

    [Fact]
    public void An_offer_that_is_over_doesnt_close_the_rewards_that_lie_over_it()
    {
        const string offer = "UIFirstPurchases";
        Lobby.ReplaceView(offer);
        Home.Line.Until(() => Lobby.ViewByNameSyn(offer) is { Node.ActiveInHierarchy: true });
        Lobby.OpenRewardInfo([new() { AwardType = (int)CommonAwardType.GOLD, AwardCount = 5 }], ERewardTip.GetRewards);
        Home.Line.Pass(0.5);
        // An empty list of events means that the offer is over. Its script learns of it only
        // through the Show below, while the rewards lie on top.
        NGlobal.MGame.ActivityPackage.SetData(new List<PlayerEvent>());
        LuaScriptMgr.Instance!.CallOjectLuaFunction(Lobby.ViewByNameSyn(offer)!, "Show");
        Home.Line.Pass(0.5);
        Assert.Equal("UILuaCommonReward", Lobby.TopViewName());
    }

    [Fact]
    public void Who_has_the_hero_of_an_offer_reads_that_stones_come_instead()
    {
        const string offer = "UIFirstPurchases";
        Lobby.ReplaceView(offer);
        Home.Line.Until(() => Lobby.ViewByNameSyn(offer) is { Node.ActiveInHierarchy: true });
        // Compared with the text behind the key, so that the test holds when the wording changes.
        Assert.Equal(NManagerLanguage.TextByKeyAndValue("event_brings_stones"), Lobby.ViewByNameSyn(offer)!.Node.Descendant("words")!.Get<Label>()!.Text);
    }

    [Fact]
    public void The_daily_gift_leads_back_to_the_purchases_and_not_round_in_circles()
    {
        Lobby.OpenChargePanel();
        Home.Line.Pass(1);
        Lobby.Node.Descendant("UILuaVIPPanel")!.Descendant("welfare")!.Send("OnClick");
        Home.Line.Pass(1);
        Lobby.Node.Descendant("UILuaVipWelfare")!.Descendant("take")!.Send("OnClick");
        Home.Line.Pass(1);
        // The purchases come first on the way, directly followed by the home page. The gift's own
        // view must not be left between them, or going back would lead to it again.
        Assert.Equal(["UILuaVIPPanel", "PHomePage"], Lobby.Way.Take(2));
    }

    [Fact]
    public void A_treasures_celebration_takes_the_lists_of_scripts_and_ends_by_itself()
    {
        // Noted before the celebration opens, since this is the view that has to be on top again
        // afterwards.
        string before = Lobby.TopViewName()!;
        // Items go in as strings and heroes as numbers, in lists the script itself makes. The view
        // has to accept both kinds from the intent.
        Run("""
            local things, heroes, data = StringList.New(), IntList.New(), NIntent.Create()
            things:Add('1300001')
            heroes:Add(110001)
            data:Push('itemIds', things)
            data:Push('heroItems', heroes)
            NContainerLobby.Instance:OverLayerView('UITreasureSubPartUp', data)
            """);
        Home.Line.Until(() => Lobby.TopViewName() == "UITreasureSubPartUp");
        // Nothing is tapped during these three seconds, so the view can only have closed by
        // itself.
        Home.Line.Pass(3);
        Assert.Equal(before, Lobby.TopViewName());
    }

    [Fact]
    public void The_mailbox_counts_gifts_that_have_no_place_and_marks_news_until_they_are_looked_at()
    {
        NRequest.ShowMailReq();
        Home.Line.Until(() => Lobby.Node.Descendant("letters")?.Descendant("more") is { ActiveInHierarchy: true });
        // The label counts the gifts beyond those that are shown: here one is left over.
        Assert.Equal("+1", Lobby.Node.Descendant("letters")!.Descendant("more")!.Get<Label>()!.Text);

        var mailbox = Lobby.ViewByNameSyn("UILuaLobbyMailAndNotice")!.Node;
        Assert.True(mailbox.Child("dot")!.ActiveSelf);
        mailbox.Child("news")!.Send("OnClick");
        // The mark must go with the click itself, as no time passes before the check.
        Assert.False(mailbox.Child("dot")!.ActiveSelf);
    }

    [Fact]
    public void The_gift_for_all_others_waits_in_the_window_of_events_as_soon_as_they_were_taken()
    {
        const int heroesGifts = 13, fiveHeroes = 1301, sixHeroes = 1302, allOthers = 1303;
        Lobby.ReplaceView("UIAllActivityPanel");
        Home.Line.Pass(1);
        // The requests pass on done as their callback, so a gift counts as taken when its answer
        // has come. The gift for all others depends on both.
        foreach (int gift in (int[])[fiveHeroes, sixHeroes])
            Home.Do(done => NToLuaInterface.RequestGetEventRewards(gift, () => done()));

        // Another view is laid over the window and taken away again, so the window comes back into
        // sight after the gifts were taken.
        Lobby.OverLayerView("UISignIn");
        Home.Line.Pass(0.5);
        Lobby.BackView();
        Home.Line.Until(() => NGlobal.MGame.ActivityPackage.GetPlayerEventByType(heroesGifts).Find(e => e.Id == allOthers)!.Target == 2);
    }

    [Fact]
    public void The_neighbour_follows_an_event_whose_last_gift_was_taken()
    {
        Lobby.ReplaceView("UIAllActivityPanel");
        Home.Line.Until(() => Tab(2) is { ActiveInHierarchy: true });
        int place = Enumerable.Range(1, 20).First(i => Name(i) == "Heroes");
        // Read while the event is still listed. If Heroes is at place 3, the name at place 4 is
        // kept, and it must stand at 3 once Heroes is gone.
        string neighbour = Name(place + 1);
        Tab(place)!.Child("card")!.Send("OnClick");
        foreach (int gift in (int[])[1301, 1302, 1303])
            Home.Do(done => NToLuaInterface.RequestGetEventRewards(gift, () => done()));

        NForestRoot.Broadcast("_eventPoint");
        // Moving up isn't enough: the neighbour must also be marked as the chosen one, or the page
        // would have no choice left.
        Assert.Equal((neighbour, true), (Name(place), Tab(place)!.Child("chosen")!.ActiveInHierarchy));

        Node? Tab(int i) => Lobby.Node.Descendant("UIAllActivityPanel")?.Descendant($"event{i}");
        string Name(int i) => Tab(i)!.Child("name")!.Get<Label>()!.Text;
    }

    [Fact]
    public void The_chosen_event_stays_while_all_are_loaded_anew()
    {
        Lobby.ReplaceView("UIAllActivityPanel");
        var goals = NGlobal.MGame.OperActivityPackage;
        Home.Line.Until(() => Lobby.Node.Descendant("UIAllActivityPanel")?.Descendant("event2") != null && goals.GetAllOperActivityIds().Count > 0);
        // The tab is remembered by the caption it shows and not by its number, because loading may
        // move it to another place.
        string name = NManagerLanguage.ActivityByKeyAndValue(goals.GetOneOperActivityInfoById(goals.GetAllOperActivityIds()[0])!.Caption);
        Tab().Child("card")!.Send("OnClick");

        // They come in several answers.
        Home.Do(static done => NRequest.RequestSyncEvent(() => done()));
        // Sent between the two answers as well, so the page has to keep the choice while only part
        // of the events is new.
        NForestRoot.Broadcast("_eventPoint");
        Home.Do(static done => NToLuaInterface.RequestActivityEvent(true, () => done()));
        NForestRoot.Broadcast("_eventPoint");
        Assert.True(Tab().Child("chosen")!.ActiveInHierarchy);

        Node Tab() => Enumerable.Range(1, 30).Select(i => Lobby.Node.Descendant("UIAllActivityPanel")!.Descendant($"event{i}")!)
            .First(tab => tab.Child("name")!.Get<Label>()!.Text == name);
    }

    [Fact]
    public void Every_goal_leads_to_where_it_is_reached()
    {
        var calendar = GameData.Read("events.json").EnumerateArray().SelectMany(static e => e.GetProperty("steps").EnumerateArray());
        var errands = GameData.ServerRules().GetProperty("guilds").GetProperty("errands").GetProperty("kinds").EnumerateArray();
        // Gathers the kinds from three places: the ceremony's goals without a price, the
        // calendar's steps that say what to do, and the guilds' errands. A kind added to one of
        // them is tested without a change here.
        ActivityType[] kinds =
        [
            .. NGlobal.SysCeremonyList.GetCeremonys().Where(static goal => goal.CurPrice == 0).Select(static goal => (ActivityType)goal.Type),
            .. calendar.Where(static step => step.TryGetProperty("does", out _)).Select(static step => Kind(step, "does")),
            .. errands.Select(static errand => Kind(errand, "type")),
        ];
        // Hearts are sold in a box above the page.
        Assert.All(kinds.Distinct().Except([ActivityType.BUY_HEART]), kind =>
        {
            // Going home first makes the check meaningful: the top view has to differ from the
            // home page after the jump.
            Lobby.ReturnHomePage();
            Home.Line.Pass(0.5);
            string home = Lobby.TopViewName()!;
            NGlobal.MTask!.GotoKind((int)kind, 300101);
            Home.Line.Until(() => Lobby.TopViewName() != home);
        });

        // Parse throws on a name the enum doesn't have, so a misspelt kind in the data fails the
        // test.
        static ActivityType Kind(JsonElement goal, string property) => Enum.Parse<ActivityType>(goal.GetProperty(property).GetString()!);
    }

    [Fact]
    public void A_battle_that_a_script_wins_at_once_is_won()
    {
        Run($"NToLuaInterface.PVELevelStart(300101, '{NGlobal.MGame.CardInfoPackage.GetOwnedCards()[0].Id}')");
        // The battle must have begun to load before its end is reported, so that there is a level
        // to win.
        Home.Line.Until(() => NGlobal.MScene.CurrentSceneData(NManagerScene.Loading) != null);
        Home.Pass(TimeSpan.FromSeconds(30));
        NGlobal.MBattleField = new();
        bool won = false;
        Home.Do(done => NRequest.LevelEnd(EBattleRes.EBR_Win, "", "", "", end =>
        {
            won = end.result;
            done();
        }));
        // Stays false unless the answer to the report says that the level was won.
        Assert.True(won);
    }

    [Fact]
    public void A_past_day_of_the_first_week_is_ticked_off_once_its_goals_were_taken()
    {
        var week = NGlobal.MGame.CeremonyPackage;
        // On the second day the first is past. Its node is day0, as the nodes count from zero.
        week.m_ceremonyActivity.LoginDay = 2;
        Lobby.OverLayerView("UILuaCeremonyWeek");
        Home.Line.Until(() => Day("open")?.ActiveInHierarchy == true);
        Assert.False(Day("done")!.ActiveInHierarchy);

        // Goals with a price are left out, so the day must count as done without anything bought.
        foreach (var goal in NGlobal.SysCeremonyList.GetCeremonys().Where(static goal => goal is { CeremonyType: 1, DayOpen: 1, CurPrice: 0 }))
            week.SetCeremonyAward(goal.ID);
        // The click makes the view look at the day again after its goals were marked as taken.
        Lobby.ViewByNameSyn("UILuaCeremonyWeek")!.Node.Descendant("day0")!.Send("OnClick");
        Assert.True(Day("done")!.ActiveInHierarchy);
        Assert.False(Day("open")!.ActiveInHierarchy);

        // Gives null as long as the view or its node is missing, so it can be asked while the view
        // is still loading.
        Node? Day(string look) => Lobby.ViewByNameSyn("UILuaCeremonyWeek")?.Node.Descendant("day0")?.Descendant(look);
    }
}
