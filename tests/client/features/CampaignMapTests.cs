using Client.Tests.Net;

namespace Client.Tests;

public sealed class CampaignMapTests : IDisposable
{
    private readonly HomeServer _home = new(startLevel: 20);

    public CampaignMapTests()
    {
        GameData.Load();
        _home.LogIn();
    }

    public void Dispose() => _home.Dispose();

    [Fact]
    public void A_nightmare_shows_the_plays_that_all_of_them_share()
    {
        var lobby = _home.OpenLobby();
        var nightmares = NGlobal.MGame.LevelNightmarePackage;
        nightmares.ReplaceLevelData(new() { LevelId = 300501, Star = 2, DailyCount = 1 });
        nightmares.NightmareDailyCount = 2;

        lobby.ShowLevelMap(-1, LevelType.ELTypeNightmare);
        _home.Line.Live(() => lobby.Node.GetAllBelow<NChapterLevelItem>() is [var first, ..] && first.haveCount?.Text == "1/3");
    }

    [Theory]
    [InlineData(LevelType.ELTypeNightmare, 19, "Nightmares begin at level 20.")]
    [InlineData(LevelType.ELTypeElite, 7, "Opens at level 8")]
    public void A_way_to_a_closed_ladder_leads_to_the_ordinary_one(LevelType ladder, int level, string tip)
    {
        var lobby = _home.OpenLobby();
        lobby.ShowLevelMap(-1, LevelType.ELTypeOrdinary);
        _home.Line.Live(() => lobby.TopViewName() == "UILevelMap");
        NGlobal.MGame.playerInfo.Level = level;
        lobby.ReturnHomePage();
        lobby.ShowLevelMap(-1, ladder);
        _home.Line.Live(() => lobby.TopViewName() == "UILevelMap");
        Assert.Equal(LevelType.ELTypeOrdinary, ((UILevelMap)lobby.ViewByNameSyn("UILevelMap")!).widgetLevelMap.CurrentType);
        Assert.Equal(tip, lobby.m_tips!.m_adaptive.m_label.Text.Trim());
    }

    [Fact]
    public void A_swept_nightmare_offers_what_the_day_has_left()
    {
        var lobby = _home.OpenLobby();
        var nightmares = NGlobal.MGame.LevelNightmarePackage;
        nightmares.ReplaceLevelData(new() { LevelId = 300501, Star = 3, DailyCount = 1 });
        nightmares.NightmareDailyCount = 3;
        NGlobal.MGame.SelectLevelType = LevelType.ELTypeNightmare;

        lobby.OpenLevelInfo(300501);
        _home.Line.Live(() => lobby.ViewByNameSyn("UILevelInfo") != null);
        var panel = (UILevelInfo)lobby.ViewByNameSyn("UILevelInfo")!;
        Assert.Equal([true, true, false], panel.Node.GetBelow<NEventSDButtonSelect>()!.m_selectButtons.Select(button => button.Node.ActiveSelf));
        panel.ClickMopUpThreeTimes();
        Assert.Equal("Nightmares a day: 3. Sleep on it.", lobby.m_tips!.m_adaptive.m_label.Text.Trim());
    }

    [Fact]
    public void Hearts_are_only_needed_for_what_the_day_has_left()
    {
        const int Level = 300202;
        var lobby = _home.OpenLobby();
        var game = NGlobal.MGame;
        game.SelectLevelType = LevelType.ELTypeOrdinary;
        _home.Do(done => NRequest.LevelMopUp(Level, 9, () => done()));
        lobby.OpenLevelInfo(Level);
        _home.Line.Live(() => lobby.ViewByNameSyn("UILevelInfo") != null);
        var panel = (UILevelInfo)lobby.ViewByNameSyn("UILevelInfo")!;

        game.syncHeart.Heart = NGlobal.MapInfoList[Level]!.heartReq;
        panel.ClickMopUpTenTimes();
        _home.Line.Live(() => game.LevelInfoPackage.GetLevelData(Level)?.DailyCount == 10);

        game.syncHeart.Heart = 0;
        foreach (var play in new[] { panel.ClickMopUpTenTimes, panel.ClickMopUpOneTime, panel.EnterSelectPerson })
        {
            lobby.m_tips!.m_adaptive.m_label.Text = "";
            play();
            Assert.Equal("That was enough here for today.", lobby.m_tips!.m_adaptive.m_label.Text.Trim());
        }
    }

    [Fact]
    public void A_tap_on_the_loot_of_a_sweep_shows_the_rest_at_once()
    {
        var lobby = _home.OpenLobby();
        NGlobal.MGame.SelectLevelType = LevelType.ELTypeOrdinary;
        lobby.OpenLevelInfo(300202);
        _home.Line.Live(() => lobby.ViewByNameSyn("UILevelInfo") != null);
        ((UILevelInfo)lobby.ViewByNameSyn("UILevelInfo")!).ClickMopUpTenTimes();
        _home.Line.Live(() => lobby.ViewByNameSyn("UIRaidsPanel") is UIRaidsPanel { raidsItem: var runs } && runs[1].Node.ActiveSelf);

        var panel = (UIRaidsPanel)lobby.ViewByNameSyn("UIRaidsPanel")!;
        _home.Touch(lobby, panel.raidsItem[0].Node.GetBelow<NEventDropItem>()!.Node);
        Assert.True(panel.m_closeButton.Node.ActiveSelf);
    }

    [Fact]
    public void A_task_about_an_elite_level_leads_to_the_elite()
    {
        using var scripts = new GameScripts(_home);
        var lobby = _home.OpenLobby();
        NGlobal.MTask!.GotoKind((int)ActivityType.REACH_LEVEL_ID, 300415);
        _home.Line.Live(() => lobby.TopViewName() == "UILevelMap" && NGlobal.MGame.SelectLevelType == LevelType.ELTypeElite);
    }
}
