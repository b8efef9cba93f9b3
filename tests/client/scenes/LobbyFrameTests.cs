/*
 * Checks which of the lasting bars (UILobbyPlayer, UILobbyMenu and UILuaBriefChat) can be seen
 * while panels open, cover one another and close, how deep the bars lie, and where the menu's
 * buttons lead. The constructor logs in to a local server and opens the lobby anew for each test.
 * Tests then open panels by ReplaceView, OverLayerView or a press and go back by BackView. Time
 * has to pass before the bars are looked at: Live waits for a condition, Pass for a number of
 * seconds.
 */
using Client.Tests.Net;

namespace Client.Tests;

/// <summary>The bars around the lobby's panels, and the ways that they know.</summary>
public sealed class LobbyFrameTests : IDisposable
{
    private readonly HomeServer _home = new();
    private readonly NContainerLobby _lobby;

    public LobbyFrameTests()
    {
        GameData.Load();
        _home.LogIn();
        _lobby = _home.OpenLobby();
    }

    public void Dispose() => _home.Dispose();

    [Theory]
    [InlineData("home")]
    [InlineData("campaign")]
    public void The_growth_menu_leaves_home_as_it_is_and_goes_when_the_player_does(string place)
    {
        var menu = _lobby.ViewByNameSyn("UILobbyMenu")!.Node;
        var ways = menu.Descendant("ways")!.Get<Panel>()!;
        // Taps that are hidden at the moment are looked at too: all must hold the very panel whose
        // alpha tells below whether the growth menu is open.
        Assert.All(menu.GetAllBelow<NEventLobbyTap>(alsoInactive: true), tap => Assert.Same(ways, tap.treasureTalentPanel));
        Press("growth");
        Assert.Equal(1, ways.Alpha);
        Assert.True(_lobby.ViewByNameSyn("UILobbyMap")!.Node.Descendant("sides")!.ActiveSelf && Shows("UILuaBriefChat"));
        Press(place);
        Assert.Equal(0, ways.Alpha);
    }

    [Theory]
    [InlineData("UILuaFriendsPanel", false)]
    [InlineData("UILuaFriendsPanel", true)]
    [InlineData("UILevelMap", false)]
    public void The_growth_menu_opens_although_the_panel_before_hides_the_bar_below(string before, bool sinceABattle)
    {
        if (before == "UILevelMap")
            _lobby.ShowLevelMap(-1, LevelType.ELTypeOrdinary);
        else
            _lobby.ReplaceView(before);
        _home.Line.Live(() => _lobby.TopViewName() == before);
        _lobby.ReplaceView("UIStuffPackage");
        _home.Line.Live(() => _lobby.TopViewName() == "UIStuffPackage");
        if (sinceABattle)
        {
            // As after a battle: the way is remembered, the lobby begins at home, and the bag is
            // opened again. The panel before isn't, so from here on it is known from the
            // remembered way alone.
            _lobby.RememberWay();
            _lobby.ReturnHomePage();
            _lobby.ReplaceView("UIStuffPackage");
            _home.Line.Live(() => _lobby.TopViewName() == "UIStuffPackage");
        }

        Press("growth");
        Pass(0.5);
        // One step back from the bag would end at the panel that hides the bar. The press has to
        // lead on to the home page, where the menu can be seen.
        Assert.Equal("PHomePage", _lobby.TopViewName());
        Assert.True(Shows("UILobbyMenu"));
        Assert.Equal(1, _lobby.ViewByNameSyn("UILobbyMenu")!.Node.Descendant("ways")!.Get<Panel>()!.Alpha);
    }

    [Fact]
    public void The_bar_below_marks_the_place_that_a_way_back_leads_to()
    {
        var heroes = _lobby.ViewByNameSyn("UILobbyMenu")!.Node.Descendant("heroes")!.Get<MenuPlace>()!;
        Press("heroes");
        _home.Line.Live(() => _lobby.TopViewName() == "UICardPackage");
        // UITrial is reached through the heroes' page, and that is why the heroes' place is
        // expected to be marked for it.
        _lobby.ReplaceView("UITrial");
        _home.Line.Live(() => _lobby.TopViewName() == "UITrial");
        Press("tasks");
        _home.Line.Live(() => !heroes.IsChosen);
        // From the tasks this press leads back to UITrial, not home, and the mark has to move back
        // to the heroes with it.
        Press("growth");
        _home.Line.Live(() => heroes.IsChosen);
        Assert.Equal("UITrial", _lobby.TopViewName());
    }

    [Fact]
    public void A_place_that_the_player_came_through_is_gone_back_to_with_the_bar_below_in_sight()
    {
        Press("heroes");
        _home.Line.Live(() => _lobby.TopViewName() == "UICardPackage");
        _lobby.ReplaceView("UICardInfo", NIntent.With(("CardInfoData", 110001)));
        _home.Line.Live(() => _lobby.TopViewName() == "UICardInfo");
        Press("bag");
        _home.Line.Live(() => _lobby.TopViewName() == "UIStuffPackage");
        // UICardPackage is on the way already, below the hero's page and the bag. The press goes
        // back to it instead of laying a second one on top, which is why a single BackView then
        // reaches the home page.
        Press("heroes");
        _home.Line.Live(() => _lobby.TopViewName() == "UICardPackage");
        Pass(0.2);
        Assert.True(Shows("UILobbyMenu"));
        _lobby.BackView();
        Assert.Equal("PHomePage", _lobby.TopViewName());
    }

    [Theory]
    [InlineData("UILevelMap", true, true)]
    [InlineData("UILevelInfo", true, false)]
    [InlineData("UICardInfo", false, false)]
    [InlineData("UICommonRule", true, true)]
    [InlineData("UIGuidePanel", false, false)]
    public void Panels_leave_header_and_menu_in_sight_or_cover_them(string panel, bool header, bool menu)
    {
        // This panel gets its path here, before ReplaceView asks for it by name; the other rows
        // need no such step.
        _lobby.RegisterViewBaseByPerfabPath("UIGuidePanel", "UI/Lobby/UIGuidePanel");
        _lobby.ReplaceView(panel);
        Pass(0.2);
        Assert.Equal((header, menu), (Shows("UILobbyPlayer"), Shows("UILobbyMenu")));
        _lobby.BackView();
        Pass(0.2);
        // Whatever the panel has hidden must be back after it, the chat's line included.
        Assert.True(Shows("UILobbyPlayer") && Shows("UILobbyMenu") && Shows("UILuaBriefChat"));
    }

    /// <summary>A small panel looks like the page around it, and so does what is asked there.</summary>
    [Theory]
    [InlineData("UIGuildList", "UICommonRule", "garden")]
    [InlineData("UIGuildList", "UISelectActor", "garden")]
    [InlineData("UIGuildList", "UIStuffPackage", "")]
    [InlineData("UICardPackage", "UICommonRule", "")]
    public void Panels_lie_on_the_felt_of_their_part_of_the_game(string page, string panel, string felt)
    {
        // The guild's page hands its garden on to UICommonRule and UISelectActor, but not to
        // UIStuffPackage, which has no felt even when it is opened from there.
        _lobby.ReplaceView(page);
        Pass(0.2);
        _lobby.OverLayerView(panel);
        Pass(0.2);
        Views.Ask("Why?", EMessageType.EMT_ONEBTN);
        // The question asked over the panel is judged together with it. A view without a Felt
        // above it and one whose Felt shows nothing both count as empty.
        Assert.All([_lobby.ViewByNameSyn(panel)!, _lobby._message!], view => Assert.Equal(felt, view.Node.GetAbove<Felt>()?.Shown ?? ""));
    }

    [Fact]
    public void What_a_friend_has_said_stands_above_the_menu_until_it_is_read()
    {
        var chat = NGlobal.MGame.ManagerChatPackage;
        // The last part names the friend as zone and user: 1_7 fits the zoneId 1 and userId 7 in
        // the message below.
        string room = chat.GetRoomIdByJqChatType((int)JqChatType.JqChatType_Single, chat.GetUserId(), "1_7");
        const string words = """{"userId":7,"zoneId":1,"userName":"Ann","userLevel":1,"vipLevel":0,"allFightingNum":9,"icon":"","iconKuang":"","content":"Hello!"}""";
        chat.PublicAddNewMsg(new() { RoomId = room, Content = words }, notify: true);
        Assert.Equal("Ann to you: Hello!", Line());
        chat.MarkRead(room);
        Assert.Equal("No new messages.", Line());

        string team = chat.GetRoomIdByJqChatType((int)JqChatType.JqChatType_GROUP, "9", "");
        chat.PublicAddNewMsg(new() { RoomId = team, Content = words }, notify: true);
        // The same words without "to you", since they were said to a group and not to the player
        // alone.
        Assert.Equal("Ann: Hello!", Line());

        // With letters of ten units there is room for 44.
        var label = ((UILuaBriefChat)_lobby.ViewByNameSyn("UILuaBriefChat")!).text;
        // DefaultSize equals the label's own size, so the letters aren't scaled and each one takes
        // exactly its advance.
        label.BitmapFont = new() { Material = new(Widget.PlainShader), DefaultSize = label.FontSize };
        for (char c = ' '; c < 127; c++)
            label.BitmapFont.Glyphs[c] = new() { advance = 10 };
        // "Ann: " and the whole sentence have 45 letters, one more than there is room for. Cut
        // after the last whole word, 39 remain with the space, and 42 with the dots.
        chat.PublicAddNewMsg(new() { RoomId = team, Time = 1, Content = words.Replace("Hello!", "Hello to all of you who are still awake!") }, notify: true);
        Assert.Equal("Ann: Hello to all of you who are still ...", Line());

        string Line() => ((UILuaBriefChat)_lobby.ViewByNameSyn("UILuaBriefChat")!).text.Text;
    }

    [Fact]
    public void Header_and_menu_come_back_around_a_small_panel_when_a_large_one_over_it_is_gone()
    {
        _lobby.ReplaceView("UICardPackage");
        _lobby.OverLayerView("UICommonRule");
        Pass(0.2);
        // Taken while the small panel is on top, so that the end of the test can tell whether the
        // header has come back to the same depth, not merely into sight.
        int depth = _lobby.ViewByNameSyn("UILobbyPlayer")!.Depth;
        _lobby.OverLayerView("UIGetNewActorSkin");
        Pass(0.2);
        Assert.False(Shows("UILobbyPlayer") || Shows("UILobbyMenu"));

        _lobby.BackView();
        Pass(0.2);
        Assert.True(Shows("UILobbyPlayer") && Shows("UILobbyMenu"));
        Assert.Equal(depth, _lobby.ViewByNameSyn("UILobbyPlayer")!.Depth);
    }

    [Fact]
    public void A_small_panel_doesnt_bring_back_what_the_one_below_it_hides_at_home()
    {
        _lobby.OverLayerView("UIRibbonPanel");
        Pass(0.2);
        // Over home alone UICommonRule leaves both bars in sight. Here they must stay hidden,
        // because UIRibbonPanel below it still covers them.
        _lobby.OverLayerView("UICommonRule");
        Pass(0.2);
        Assert.False(Shows("UILobbyPlayer") || Shows("UILobbyMenu"));
    }

    [Fact]
    public void What_lies_below_a_small_panel_doesnt_show_around_a_page_that_takes_its_place()
    {
        _lobby.ReplaceView("UICardPackage");
        _lobby.OverLayerView("UICommonRule");
        _lobby.ReplaceView("UIStuffPackage");
        Pass(0.2);
        // The new page takes the place of the page and of the small panel over it, while the home
        // map goes on showing behind. BackView must then bring back both of them, not just the
        // upper one.
        Assert.Equal((true, false, true), (Shows("UILobbyMap"), Shows("UICardPackage"), Shows("UIStuffPackage")));
        _lobby.BackView();
        Pass(0.2);
        Assert.True(Shows("UICardPackage") && Shows("UICommonRule"));
    }

    /// <summary>A room shows the chat's line. Whoever leaves it comes back to the choice of the team.</summary>
    [Theory]
    [InlineData("UIOnLineSelectRoom", true)]
    [InlineData("UILevelInfo", false)]
    public void What_a_room_has_lifted_doesnt_stay_over_the_panel_below_it(string page, bool shows)
    {
        _lobby.ReplaceView(page);
        Pass(0.2);
        _lobby.ReplaceView("UISelectActor");
        Pass(0.2);
        _lobby.ReplaceView("UIOnLineTeam");
        Pass(0.2);
        Assert.True(Shows("UILuaBriefChat"));
        _lobby.BackView();
        Pass(0.2);
        // Back at UISelectActor, the page below it decides whether the chat's line is seen: the
        // choice of rooms shows it, the level's page doesn't.
        Assert.Equal(shows, Shows("UILuaBriefChat"));
        // Seen or not, the line must have lost the height that the room gave it. InRange includes
        // its upper end, hence the - 1 for "strictly below".
        Assert.InRange(_lobby.ViewByNameSyn("UILuaBriefChat")!.Depth, 0, _lobby.ViewByNameSyn("UISelectActor")!.Depth - 1);
    }

    /// <summary>Over a menu the chat's line lies higher, where a room has its way out.</summary>
    [Fact]
    public void A_room_that_is_joined_from_home_hides_the_menu()
    {
        _lobby.ReplaceView("UIOnLineTeam");
        Pass(0.2);
        Assert.Equal((true, false), (Shows("UILuaBriefChat"), Shows("UILobbyMenu")));
    }

    [Fact]
    public void A_small_panel_leaves_the_menu_hidden_where_the_levels_have_tabs_of_their_own()
    {
        // Opened this way the map is expected to hide the menu, unlike the bare ReplaceView of
        // UILevelMap in the test of header and menu above. UICommonRule mustn't bring the menu
        // back.
        _lobby.ShowLevelMap(-1, LevelType.ELTypeOrdinary);
        _lobby.OverLayerView("UICommonRule");
        Pass(0.2);
        Assert.Equal((true, false), (Shows("UILobbyPlayer"), Shows("UILobbyMenu")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_opens_at_home_lies_over_header_and_menu_whichever_way_the_player_came(bool home)
    {
        _lobby.ReplaceView("UICardPackage");
        Pass(0.2);
        // Both ways end at home, but by different calls, and either of them has to leave the bars
        // low enough for the sheet that opens next.
        if (home)
            _lobby.ReturnHomePage();
        else
            _lobby.BackView();
        Press("face");
        int sheet = _lobby.ViewByNameSyn("UIPlayerInfoPanel")!.Depth;
        Assert.All(["UILobbyPlayer", "UILobbyMenu"], (string lasting) => Assert.InRange(_lobby.ViewByNameSyn(lasting)!.Depth, 0, sheet - 1));
    }

    /// <summary>
    /// Goes by alpha, because a covered panel stays in the lobby and can still be found by its
    /// name. The panel has to be there: for an unknown one this throws.
    /// </summary>
    private bool Shows(string panel) => _lobby.ViewByNameSyn(panel)!.Alpha > 0;

    private void Press(string node) => _home.Press(_lobby, node);

    private void Pass(double seconds) => _home.Line.Pass(seconds);
}
