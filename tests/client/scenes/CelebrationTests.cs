/*
 * Checks when the lobby's celebrations come and how they are left: a new level, a chapter's
 * reward, newcomers and pages that show their content step by step. Tests open pages on a lobby
 * with a local server behind it, let the server's line run until something has happened, and read
 * which page is on top. OpenLobby does the usual start; tests that need something set up in
 * between do its steps themselves.
 */
using Client.Tests.Net;

namespace Client.Tests;

public sealed class CelebrationTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new object of the class for each test, so every test has a server of its own,
    /// which Dispose ends.
    /// </summary>
    private readonly HomeServer _home = new(startLevel: 18);

    public void Dispose() => _home.Dispose();

    [Fact]
    public void A_higher_level_is_told_before_a_chapter_gives_its_reward()
    {
        new Node("levels").Add<NEventLevelUp>();
        var lobby = OpenLobby();
        // As if the level before had been the last one seen; the server's next record would take back a higher one.
        NEventLevelUp.Init();
        NGlobal.MGame.playerInfo.Level--;
        NEventLevelUp.Event();
        NGlobal.MGame.playerInfo.Level++;
        // The call before has seen the lower level, so this one finds a rise by one, while the
        // number is again the one that the server holds.
        NEventLevelUp.Event();
        lobby.ShowLevelMap(-1, Protocol.LevelType.ELTypeOrdinary);
        _home.Line.Live(() => lobby.ViewByNameSyn("UIPlayerLevelUp") != null);
        // The reward isn't among these two: it has to wait until the page of the new level is
        // left.
        Assert.Equal(["UIPlayerLevelUp", "UILevelMap"], lobby.Way.Take(2));
        // Heroes could grow to level 20 before, and no higher now.
        Assert.Equal(["hearts", "most"], lobby.ViewByNameSyn("UIPlayerLevelUp")!.Node.GetAllBelow<NEventTwoLabel>().Select(static growth => growth.Node.Name));

        lobby.BackView();
        _home.Line.Live(() => lobby.TopViewName() == "UILuaCommonReward");
    }

    [Fact]
    public void Who_signs_in_after_somebody_of_another_level_hasnt_risen()
    {
        GameData.Load();
        new Node("levels").Add<NEventLevelUp>();
        _home.LogIn();
        NGlobal.MGame.playerInfo = NGlobal.MGame.playerInfo.With(static player => player.Level = 30);
        NGlobal.MBehavior.GameInit();
        // Another player's level takes the place of the 30 that GameInit has seen. That change
        // must not be taken for a rise.
        _home.LogIn("bob");
        Assert.False(NEventLevelUp.IsWaiting);
    }

    [Fact]
    public void A_chapter_gives_its_reward_also_after_another_page_has_come_before_it()
    {
        var lobby = OpenLobby();
        lobby.ShowLevelMap(-1, Protocol.LevelType.ELTypeOrdinary);
        // No time passes after ShowLevelMap, so the other page comes before the reward does. The
        // reward must still appear once the map is on top again.
        lobby.ReplaceView("UIStuffPackage");
        _home.Line.Live(() => lobby.TopViewName() == "UIStuffPackage");
        lobby.BackView();
        _home.Line.Live(() => lobby.TopViewName() == "UILuaCommonReward");
    }

    [Fact]
    public void A_chapter_keeps_its_reward_until_the_guide_lets_it_be_touched()
    {
        const int FirstLevel = 32;
        GameData.Load();
        new Node("guide").Add<NManagerIntro>();
        _home.LogIn();
        var lobby = _home.OpenLobby();
        lobby.ShowLevelMap(-1, Protocol.LevelType.ELTypeOrdinary);
        _home.Line.Live(() => lobby.TopViewName() == "UILevelMap");
        lobby.OpenIntro(FirstLevel, lobby.ViewByNameSyn("UILevelMap")!.Node);
        // That something doesn't come can only be told after a wait, so time passes first and then
        // a question goes to the server and back.
        _home.Line.Pass(3);
        // Whatever was asked before has its answer by then.
        _home.Do(done => _home.Line.Net.Send(Rpcs.ShowMail, new(), _ => done()));
        Assert.Equal("UILevelMap", lobby.TopViewName());

        lobby.CloseAndCompleteIntro();
        _home.Line.Live(() => lobby.TopViewName() == "UILuaCommonReward");
    }

    [Theory]
    [InlineData("UIGetNewActor")]
    [InlineData("UIGetNewActorSkin")]
    [InlineData("UIGetNewShenShou")]
    public void The_button_that_leaves_a_newcomer_shows_as_soon_as_it_works(string page)
    {
        var lobby = OpenLobby();
        lobby.OverLayerView(page);
        _home.Line.Until(() => lobby.ViewByNameSyn(page)?.Node.ActiveSelf ?? false);
        var button = ((RevealView)lobby.ViewByNameSyn(page)!).m_boxcollider;
        // The key comes too early here and must do nothing: the page is still there for the next
        // line, its button in place but disabled and invisible.
        lobby.ViewByNameSyn(page)!.KeyBack();
        Assert.Equal((true, false, 0), (button.Node.ActiveInHierarchy, button.Enabled, button.Get<Sprite>()!.FinalAlpha));
        _home.Line.Live(() => button.Get<Sprite>()!.FinalAlpha > 0);
        // Pressed as soon as the first trace of it can be seen, the button must already work.
        button.Node.Send("OnClick");
        Assert.False(button.Node.ActiveInHierarchy);
    }

    [Theory]
    [InlineData("UICardQualityUp")]
    [InlineData("UITreasureSubPartUp")]
    [InlineData("UIGetNewActor")]
    [InlineData("UIGetLottoAwards")]
    [InlineData("UIRaidsPanel")]
    public void What_is_shown_step_by_step_can_be_left_also_after_another_page_has_covered_it(string page)
    {
        var lobby = OpenLobby();
        // The same intent goes to whichever page the row names, with one empty drop in its list.
        lobby.OverLayerView(page, NIntent.With(("LevelMopUpData", new Protocol.LevelMopUpResponse { MopUpDropItems = { new Protocol.LevelMopUpDropItem() } })));
        lobby.ReplaceView("UIMession");
        _home.Line.Live(() => lobby.TopViewName() == "UIMession");
        lobby.BackView();
        // Four seconds let the steps go on after the page is uncovered. If covering it had stopped
        // them for good, KeyBack would leave the page open.
        _home.Line.Pass(4);
        lobby.ViewByNameSyn(page)!.KeyBack();
        Assert.False(lobby.IsRunView(page));
    }

    private NContainerLobby OpenLobby()
    {
        GameData.Load();
        _home.LogIn();
        return _home.OpenLobby();
    }
}
