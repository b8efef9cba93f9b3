/*
 * Drives the guild's pages as a player would, with clicks, script calls and passing time, and
 * checks what they show. Tests enter a guild through JoinGuild or start one through FoundGuild,
 * open a page in the lobby and wait until it is filled. Home.Do waits for a request's answer,
 * Home.Pass lets minutes or hours go by, and Home.Line.Pass lets seconds go by for the open pages.
 * Many pages ask the server again after about ten seconds, which is why so many tests wait that
 * long before they look for a change.
 */
using Client.Tests.Lua;

namespace Client.Tests;

/// <summary>The guild's pages, most of which are scripts, with the local server behind them.</summary>
public sealed class GuildPageTests : ScriptedLobby
{
    /// <summary>
    /// In the second case the player's data still names a guild, so the call has to be withdrawn by
    /// the event itself and not by looking at the id.
    /// </summary>
    [Theory]
    [InlineData(0, "LeaveGuildPage()")]
    [InlineData(7, "OnChatLeaveGuild()")]
    public void A_guild_calls_nobody_who_has_left_it(int stillNamed, string gone)
    {
        NGlobal.MGame.SetGuildId(stillNamed, "");
        object? calls = null;
        Lobby.ViewByNameSyn("UILobbyMap")!.TreeRoot!.AddListener("_guildPoint", (_, isShown) => calls = isShown);
        Run("NForestRoot.Broadcast('_guildPoint', true)");
        // Shows that the listener hears the broadcast. Otherwise the false below would say little
        // about what the script did.
        Assert.Equal(true, calls);
        Run(gone);
        Assert.Equal(false, calls);
    }

    [Fact]
    public void Nobody_goes_on_choosing_whom_to_send_against_an_army_that_a_friend_has_beaten()
    {
        const string choice = "UILuaGuildWarChooseMyTeamPanel";
        const int tower = 4;
        var foe = new UniqueUserInfo { UserId = 3, ZoneId = 2, NickName = "Zed" };
        var post = new GuildBattleOnePointInfo { PointId = tower, GarrisonInfo = new() };
        // The same foe holds the tower with two armies, so beating one of them leaves another to
        // fight.
        post.GarrisonInfo.GarrisonInfo.AddRange(new[] { 1, 2 }.Select(army => new GuildBattleOneGarrisonInfo { UserInfo = foe, ArmyId = army, ArmyInfo = new() }));
        var forts = NGlobal.MGame.BattlePointPackage;
        forts.SetData(new GuildBattleEnterGameResponse { AllPointInfo = new() { OnePointInfo = { post } } });
        Lobby.RegisterViewBaseByPerfabPath(choice, $"UI/GuildFight/{choice}");
        // Lua counts from 1, so this opens the choice against the first army.
        Run($"over('{choice}', {{ fort = {tower}, enemy = forts():GetGarrisonsInfo({tower})[1] }})");
        Home.Line.Until(() => Lobby.TopViewName() == choice);
        Home.Line.Pass(1);
        // The page must still be on top before each report. It outlives the loss of the first army
        // and closes after the second, when there is nobody left to fight.
        foreach (int army in new[] { 1, 2 })
        {
            Assert.Equal(choice, Lobby.TopViewName());
            forts.OnFight(new() { PointId = tower, DefenderInfo = foe, DefenderArmyId = army, IsChallengerWin = true });
            Home.Line.Pass(0.5);
        }

        Assert.NotEqual(choice, Lobby.TopViewName());
    }

    /// <summary>
    /// The chosen army already has four heroes, and hero 5 stands in the second. Taking him out
    /// before looking for room would leave him in no army at all. The panel is a bare table with
    /// the class behind it, so Toggle runs without an open page.
    /// </summary>
    [Fact]
    public void A_hero_for_whom_an_army_has_no_place_stays_in_his_own() => Run("""
        LoadClass 'Game.Panel.UILuaGuildWarTeamEditPanel'
        local edit = setmetatable({ chosen = 1, armies = { { 1, 2, 3, 4 }, { 5 }, {} } }, Classes.UILuaGuildWarTeamEditPanel)
        edit:Toggle(5)
        assert(edit:ArmyOf(5) == 2)
        """);

    [Fact]
    public void Whom_a_guild_takes_in_finds_its_page_in_place_of_the_list()
    {
        Run("NContainerLobby.Instance:ReplaceView('UIGuildList')");
        Home.Line.Until(() => Lobby.TopViewName() == "UIGuildList");
        JoinGuild();
        Home.Line.Until(() => Lobby.ViewByNameSyn("UILuaMainGuildMember") is { Node.ActiveInHierarchy: true });
        Assert.Equal(NGlobal.MGame.playerInfo.GuildName, Lobby.ViewByNameSyn("UILuaMainGuildMember")!.Node.Descendant("title")!.Get<Label>()!.Text);

        // The guild's pages look again and again what the others have done, which mustn't take the player's touches.
        foreach (string page in (string[])
        [
            "UILuaMainGuildMember", "UIGuildMemberList", "UILuaApplyGuid", "UIGuildMercenary", "UILuaWishingPanel",
            "UIGuildBuff", "UIGuildWelfare", "UIGuildDonationExp", "UIGuildWarPanel",
        ])
        {
            Lobby.OverLayerView(page);
            Home.Line.Until(() => Lobby.ViewByNameSyn(page)?.Node.ActiveInHierarchy == true);
            Home.Line.Pass(0.5);
            // The first load may block touches, so the check begins when it is over.
            Home.Line.Live(() => !Lobby.IsWaitting());
            // 120 steps of 0.1 make 12 seconds, long enough for a page that looks again after ten.
            // Checking at each step also catches a block that lasts only a moment.
            for (int step = 0; step < 120; step++)
            {
                Home.Line.Pass(0.1f);
                Assert.False(Lobby.IsWaitting(), page);
            }
        }

        // An error in a script doesn't stop the lobby but leaves a traceback in the log, so it
        // would go unnoticed without this line.
        Assert.DoesNotContain(Home.Line.Logged, static line => line.Contains("stack traceback"));
    }

    [Fact]
    public void A_guild_that_was_asked_and_searched_for_can_be_asked_again_when_a_letter_comes()
    {
        FoundGuild();
        // Read before the other login, which replaces the player's data with Ben's.
        int asked = NGlobal.MGame.playerInfo.GuildId;
        Home.LogIn("ben");
        Home.Load();
        Run("NContainerLobby.Instance:ReplaceView('UIGuildList')");
        Home.Line.Until(() => Lobby.TopViewName() == "UIGuildList");
        var list = Lobby.ViewByNameSyn("UIGuildList")!.Node;
        // Looks the row up by the guild's name each time, because the list may have been built
        // anew since the last look.
        Node? Friends() => list.Descendants("name").Find(static name => name.Get<Label>()!.Text == "Friends")?.Parent;
        Home.Line.Until(() => Friends() != null);
        Friends()!.Descendant("join")!.Send("OnClick");
        Home.Line.Until(() => list.Descendants("asked").Exists(static asked => asked.ActiveInHierarchy));
        var number = list.Descendant("textInput")!.Get<Input>()!;
        number.Value = $"{asked}";
        number.Submitted.Run();
        // A search by number leaves one guild, so the second row disappears.
        Home.Line.Until(() => list.Descendant("guild2") is null);

        // A new letter may hold the guild's refusal, so the list is loaded again and the button to
        // join returns.
        NGlobal.MGame.MailPackage.sync_isNewMail = true;
        Home.Line.Until(() => list.Descendant("guild1")?.Descendant("join")!.ActiveInHierarchy == true);
        // The reload must keep to the search and not bring the whole list back.
        Assert.Null(list.Descendant("guild2"));
    }

    [Fact]
    public void A_red_packet_that_is_sent_meanwhile_comes_into_the_open_list_and_marks_the_guilds_page()
    {
        JoinGuild();
        Home.Do(done => NToLuaInterface.RequestGuildPage(() => done()));
        Run("NContainerLobby.Instance:OverLayerView('UIGainRedBagRankingList')");
        Home.Line.Until(() => Lobby.TopViewName() == "UIGainRedBagRankingList");
        Home.Line.Pass(1);
        // Sent past the open page, as if from elsewhere, so the page can learn of it only by
        // asking again.
        Home.Do(done => NRequest.RequestSendGuildRedPacket(NGlobal.SysRedPacketList.ElementList[0].ItemId, 0, _ => done()));
        var list = Lobby.ViewByNameSyn("UIGainRedBagRankingList")!.Node;
        // Proves that the packet wasn't there yet, so that its later appearance is due to the
        // page's own look at the server.
        Assert.DoesNotContain(list.Descendants("packet1"), IsOwn);
        Home.Line.Pass(10);
        Home.Line.Until(() => list.Descendants("packet1").Exists(IsOwn));

        // The packet is still unopened, so the guild's page has to mark its entry with a dot.
        Run("NContainerLobby.Instance:ReplaceView('UILuaMainGuildMember')");
        Home.Line.Until(() => Lobby.ViewByNameSyn("UILuaMainGuildMember")?.Node.Descendant("packets")?.Descendant("dot") is { ActiveInHierarchy: true });

        static bool IsOwn(Node row) => row.Descendants("name")[0].Get<Label>()!.Text == NGlobal.MGame.playerInfo.NickName;
    }

    [Fact]
    public void A_red_packet_tells_who_has_had_most_of_it()
    {
        JoinGuild();
        Home.Do(done => NToLuaInterface.RequestGuildPage(() => done()));
        Home.Do(done => NRequest.RequestSendGuildRedPacket(NGlobal.SysRedPacketList.ElementList[0].ItemId, 0, _ => done()));
        Run("NContainerLobby.Instance:OverLayerView('UIGainRedBagRankingList')");
        Home.Line.Until(() => Packet() != null);
        // The same button is pressed in both rounds. The first press is checked in one label and
        // the second in another, and the row is looked up again in between because it may be
        // rebuilt.
        foreach (string part in (string[])["word", "state"])
        {
            Packet()!.Descendant("open")!.Send("OnClick");
            Home.Line.Until(() => Packet()?.Descendant(part)!.Get<Label>()!.Text == "Luckiest");
        }

        Node? Packet() => Lobby.ViewByNameSyn("UIGainRedBagRankingList")?.Node.Descendants("packet1")
            .Find(static row => row.Descendant("name")!.Get<Label>()!.Text == NGlobal.MGame.playerInfo.NickName);
    }

    [Fact]
    public void Hearts_light_up_in_the_open_wishing_box_when_others_wish_along()
    {
        // The node is kept through the whole test, so the picture has to change in the row that is
        // already there.
        var heart = Wish().Descendant("lamp0")!;
        Assert.Equal("heart_empty", heart.Get<Sprite>()!.SpriteName);
        // The others wish along while the server's time goes by. The seconds after that let the
        // open box ask for the new state.
        Home.Pass(TimeSpan.FromMinutes(21));
        Home.Line.Pass(10);
        Home.Line.Until(() => heart.Get<Sprite>()!.SpriteName == "cur_heart");
    }

    [Fact]
    public void A_wishing_box_that_others_can_still_fill_opens_only_after_a_question()
    {
        var open = Wish().Descendant("open")!;
        open.Send("OnClick");
        Assert.True(Lobby.IsMessageOpen());
        // Closing the question isn't a yes, so the box must stay as it is.
        Lobby.CloseMessage();
        // The box looks again after ten seconds.
        Home.Line.Pass(11);
        // Waits for the answer of that look, so the button is judged by fresh data and not by what
        // the click left behind.
        Home.Line.Until(() => !Home.Line.Net.LobbySending);
        Assert.True(open.ActiveInHierarchy);

        open.Send("OnClick");
        // Only the confirmed question opens the box, after which its button goes.
        Lobby._message!.enterButton.Send("OnClick");
        Home.Line.PassUntil(() => !open.ActiveInHierarchy);
    }

    [Fact]
    public void A_wish_that_a_guild_mate_tells_of_in_the_chat_stands_first_in_the_box_and_once()
    {
        JoinGuild();
        // These belong to the first player and have to be read before Ben logs in.
        var (ann, annsName, guild) = (NGlobal.MGame.UserID, NGlobal.MGame.playerInfo.NickName, NGlobal.MGame.playerInfo.GuildId);
        Lobby.OverLayerView("UILuaWishingPanel");
        Home.Line.Until(() => Box()?.Descendant("make")!.ActiveInHierarchy == true);
        Box()!.Descendant("make")!.Send("OnClick");
        Home.Line.Until(() => Box()!.Descendant("lamp0")!.ActiveInHierarchy);
        Lobby.BackView();

        Home.LogIn("ben");
        Home.Load();
        Home.Do(done => NToLuaInterface.RequestJoinGuild(guild, _ => done()));
        Run($"OpenWish({ann})");
        // A second row shows that the guild's other wishes are there too, so the order can be
        // judged.
        Home.Line.Until(() => Box()?.Descendant("wish2") != null);
        Assert.Equal(annsName, NameOf("wish1"));
        // The wish is fetched for the chat link and may also come with the guild's list. It must
        // not be entered a second time below itself.
        Assert.NotEqual(annsName, NameOf("wish2"));

        Node? Box() => Lobby.ViewByNameSyn("UILuaWishingPanel")?.Node;
        string NameOf(string row) => Box()!.Descendant(row)!.Descendant("name")!.Get<Label>()!.Text;
    }

    [Fact]
    public void Whoever_is_taken_into_the_guild_meanwhile_goes_from_one_open_list_to_the_other()
    {
        // This guild takes members only after approval, so applicants wait in the list.
        FoundGuild();
        Run("NContainerLobby.Instance:ReplaceView('UIGuildMemberList')");
        // Both lists stay open, one over the other, and both have to follow the same piece of
        // news.
        Run("NContainerLobby.Instance:OverLayerView('UILuaApplyGuid')");
        Home.Line.Until(() => Shows("UILuaApplyGuid", "applicant3"));
        // Approves the first applicant by request and not by the page's button, so neither list is
        // told directly.
        Home.Do(done => NRequest.RequestApproveApply((int)NGlobal.MGame.GuildPackage.ApplyMemberList[0].UserId, 1, () => done()));
        Assert.False(Shows("UIGuildMemberList", "member2"));
        Home.Line.Pass(10);
        // The founder is the first member, so the new one makes the second row. Three applicants
        // become two.
        Home.Line.Until(() => Shows("UIGuildMemberList", "member2") && !Shows("UILuaApplyGuid", "applicant3"));

        // Without news the rows stay, so that a touch isn't lost with the row under it.
        var row = Row("UILuaApplyGuid", "applicant1");
        Home.Line.Pass(11);
        // Compares the node itself and not its text. A row that was rebuilt with the same content
        // would fail here.
        Assert.Same(row, Row("UILuaApplyGuid", "applicant1"));

        bool Shows(string panel, string row) => Row(panel, row) != null;
        Node? Row(string panel, string row) => Lobby.ViewByNameSyn(panel)?.Node.Descendant(row);
    }

    [Fact]
    public void Whoever_comes_back_to_the_errands_sees_how_they_stand_now()
    {
        JoinGuild();
        Lobby.OverLayerView("UILuaGuildRingEventPanel");
        Home.Line.Until(() => Lobby.ViewByNameSyn("UILuaGuildRingEventPanel") != null);
        var renewals = Lobby.ViewByNameSyn("UILuaGuildRingEventPanel")!.Node.Descendant("renew")!.Descendant("left")!.Get<Label>()!;
        Home.Line.Until(() => renewals.Text.Contains('3'));

        // The errands' page is left and not closed for good, so BackView returns to it with its
        // old label still in place.
        Lobby.ReplaceView("UIAllActivityPanel");
        Home.Line.Pass(0.5);
        // Uses up one renewal while the page is away, so the 3 it last showed is out of date.
        Run("request('GuildRingEventRefreshEvent', { dimodRefresh = 0 }, function() end)");
        Home.Line.Pass(0.5);
        Lobby.BackView();
        Home.Line.Until(() => renewals.Text.Contains('2'));
    }

    [Fact]
    public void Leaders_can_only_choose_a_boss_that_the_guilds_level_opens()
    {
        const int First = 300901, Second = 300902;
        FoundGuild();
        Run("NContainerLobby.Instance:ReplaceView('UILuaInstanceZonesPanel')");
        Home.Line.Until(() => Lobby.ViewByNameSyn("UILuaInstanceZonesPanel")?.Node.Descendant("publish") is { ActiveInHierarchy: true });
        // Both bosses count as beaten, and the third is closed all the same. What opens a boss is
        // the guild's level and not the victory over the one before.
        foreach (int beaten in (int[])[First, Second])
            NGlobal.MGame.GuildPackage.GuildLevelPackage.UpdateLevelData(new() { LevelId = beaten, Star = 1 });

        var panel = Lobby.ViewByNameSyn("UILuaInstanceZonesPanel")!.Node;
        foreach (var (level, isOpen) in ((string, bool)[])[("level3", false), ("level2", true)])
        {
            panel.Descendant(level)!.Child("ring")!.Send("OnClick");
            // One of the two is shown and never both: the button where the boss can be chosen, the
            // hint where it can't.
            Assert.Equal((isOpen, !isOpen), (panel.Descendant("publish")!.ActiveInHierarchy, panel.Descendant("wait")!.ActiveInHierarchy));
        }
    }

    [Fact]
    public void Who_looks_at_another_boss_than_the_days_reads_that_there_is_one_a_day()
    {
        FoundGuild();
        Run("NContainerLobby.Instance:ReplaceView('UILuaInstanceZonesPanel')");
        Home.Line.Until(() => IsShown("publish"));
        // Choosing the boss makes it the day's, and the button for the battle takes the place of
        // the one for choosing.
        Boss("publish").Send("OnClick");
        Home.Line.Until(() => IsShown("battle"));
        Assert.False(IsShown("wait"));

        // The second boss could be chosen on another day. With one already set, neither the battle
        // nor the choice is offered for it, and the hint gives the reason.
        Boss("level2").Child("ring")!.Send("OnClick");
        Assert.Equal((false, true, "The guild fights one boss a day."), (IsShown("battle"), IsShown("wait"), Boss("wait").Get<Label>()!.Text));

        Node Boss(string name) => Lobby.ViewByNameSyn("UILuaInstanceZonesPanel")!.Node.Descendant(name)!;
        bool IsShown(string name) => Lobby.ViewByNameSyn("UILuaInstanceZonesPanel")?.Node.Descendant(name) is { ActiveInHierarchy: true };
    }

    [Fact]
    public void Nobody_else_can_be_given_something_when_the_days_gifts_are_over()
    {
        JoinGuild();
        Home.Do(done => NToLuaInterface.RequestGuildPage(() => done()));
        long[] others = [.. NGlobal.MGame.GuildPackage.GuildMemberList.Select(static member => member.UserId).Where(static id => id != NGlobal.MGame.UserID)];
        int gifts = NGlobal.SysConfig.GetIntConfigValue("guild_gifts_a_day");
        // There must be more members than gifts, or the buttons could vanish simply because
        // everybody has had one.
        Assert.True(others.Length > gifts);
        // Leaves one gift for the button. If the table allows 3 a day, two are requested here and
        // the third is clicked.
        foreach (long other in others[..(gifts - 1)])
            Home.Do(done => NToLuaInterface.RequestDonateToLua((int)other, 1, () => done()));

        Run("NContainerLobby.Instance:ReplaceView('UIGuildMemberList')");
        Home.Line.Until(() => Buttons().Count > 0);
        Buttons()[0].Send("OnClick");
        // Members without a gift are still in the list, so the buttons can have gone only because
        // the day's number is used up.
        Home.Line.Until(() => Buttons().Count == 0);

        List<Node> Buttons() => Lobby.ViewByNameSyn("UIGuildMemberList")?.Node.Descendants("give").FindAll(static give => give.ActiveInHierarchy) ?? [];
    }

    [Fact]
    public void A_lent_hero_has_earned_the_gold_of_its_hours()
    {
        JoinGuild();
        Home.Do(done => NToLuaInterface.RequestSendMercenary(1, () => done()));
        // Two hours bring 300 gold, which is 150 an hour, so the third hour below has to lead to
        // 450.
        Home.Pass(TimeSpan.FromHours(2));
        NRequest.SyncHeart();
        Home.Line.Pass(1);
        Run("NContainerLobby.Instance:OverLayerView('UIGuildMercenary')");
        Home.Line.Until(() => Lobby.ViewByNameSyn("UIGuildMercenary")?.Node.Descendants("state")
            .Exists(static state => state.Get<Label>()!.Text.EndsWith("earned 300 gold", StringComparison.Ordinal)) == true);

        // The gold grows in the row that is there, since a touch on its way to another would be lost.
        var row = Lobby.ViewByNameSyn("UIGuildMercenary")!.Node.Descendant("helper1")!;
        Home.Pass(TimeSpan.FromHours(1));
        NRequest.SyncHeart();
        Home.Line.Pass(10);
        // Also stops when the row has been removed. The assertion below then fails with a clear
        // reason, and the label of a dead row isn't read.
        Home.Line.Until(() => !row.Alive() || row.Descendant("state")!.Get<Label>()!.Text.EndsWith("earned 450 gold", StringComparison.Ordinal));
        Assert.True(row.Alive());
    }

    [Fact]
    public void Two_taps_in_a_hurry_make_one_of_the_days_donations()
    {
        JoinGuild();
        Run("OpenGuildPanel()");
        Home.Line.Until(() => Lobby.TopViewName() == "UILuaMainGuildMember");
        Lobby.OverLayerView("UIGuildDonationExp");
        Home.Line.Until(() => Lobby.ViewByNameSyn("UIGuildDonationExp") != null);
        Home.Line.Pass(1);
        Home.Line.Live(() => !Lobby.IsWaitting());
        var pay = Lobby.ViewByNameSyn("UIGuildDonationExp")!.Node.Descendant("gift1")!.Child("pay")!;
        // The expected count after each touch. The second follows at once and must not count,
        // while the third comes a second later and does.
        foreach (int donations in (int[])[1, 1, 2])
        {
            if (donations == 2)
                Home.Line.Pass(1);
            Home.Touch(Lobby, pay);
            Home.Line.Live(() => !Lobby.IsWaitting());
            Assert.Equal(donations, NGlobal.MGame.GuildPackage.TodayHasDonateExpCount);
        }
    }

    /// <summary>
    /// The player is in no guild here, as one who was sent away would be. The call from the guild's
    /// page must leave him in the view he came from.
    /// </summary>
    [Fact]
    public void Whom_the_guild_has_sent_away_comes_home_from_its_boss()
    {
        string home = Lobby.TopViewName()!;
        Run("OpenGuildPVEPanelByGuildPanel()");
        Home.Line.Pass(1);
        Assert.Equal(home, Lobby.TopViewName());
    }

    [Fact]
    public void An_offering_tells_all_that_its_chest_held()
    {
        JoinGuild();
        Home.Do(done => NToLuaInterface.RequestGuildPage(() => done()));
        // The page offers the quick offering only with the buffs known, so they are fetched before
        // it opens.
        Home.Do(done => NGlobal.MGame.GuildPackage.GuildBufferPackage.RequestGuildBuffInfo(() => done()));
        Lobby.OverLayerView("UIGuildWorshipExp");
        Home.Line.Until(() => Lobby.Node.Descendant("quick") is { ActiveInHierarchy: true });
        Home.Press(Lobby, "quick");
        Home.Line.Until(() => Lobby.TopViewName() == "UILuaCommonReward");
        Home.Line.Pass(1);
        // One picture for each thing in the chest. Showing just the first would give 1.
        Assert.Equal(2, Lobby.ViewByNameSyn("UILuaCommonReward")!.Node.GetAllBelow<NCommonObject>().Count());
    }

    /// <summary>The wishing box, with a wish in it.</summary>
    private Node Wish()
    {
        Lobby.OverLayerView("UILuaWishingPanel");
        Home.Line.Until(() => Lobby.ViewByNameSyn("UILuaWishingPanel")?.Node.Descendant("make")!.ActiveInHierarchy == true);
        var box = Lobby.ViewByNameSyn("UILuaWishingPanel")!.Node;
        box.Descendant("make")!.Send("OnClick");
        // The button to open appears when the wish has been made. Callers keep nodes below this
        // one, so the page has to update them in place.
        Home.Line.Until(() => box.Descendant("open")!.ActiveInHierarchy);
        return box;
    }

    /// <summary>
    /// Joins the first guild that the server offers. The outer request reports nothing, and done is
    /// called in the inner answer, so the player is a member when this returns.
    /// </summary>
    private void JoinGuild() =>
        Home.Do(done => NToLuaInterface.RequestShowGuild((guilds, _) => NToLuaInterface.RequestJoinGuild(guilds[0].Id, _ => done())));

    /// <summary>
    /// Makes the player the leader of a new guild that asks before it takes somebody in. The
    /// guild's page is requested afterwards, since the tests read members and applicants from the
    /// package it fills.
    /// </summary>
    private void FoundGuild()
    {
        Home.Do(done => NToLuaInterface.RequestCreateGuild("Friends", "guild_sun", "", "", (int)GuildApplyType.NOTIFY_JOIN, 0, () => done()));
        Home.Do(done => NToLuaInterface.RequestGuildPage(() => done()));
    }
}
