/*
 * Plays through the campaign's screens on a client joined to a home server: the level map, the
 * sign for the next level, the panel of a level with its sweeps, the box of stars and the way from
 * a task to a level. The constructor loads the tables and logs in; a test then opens the lobby,
 * writes progress into the level packages or earns it by requests, and acts on a view. Views and
 * replies come with time, so the tests let the line run until the expected view or message is
 * there. OpenLevel and Said hold the steps that several tests share.
 */
using Client.Tests.Net;

namespace Client.Tests;

public sealed class CampaignMapTests : IDisposable
{
    private const int Ordinary = 300202, Elite = 300401, Nightmare = 300501;

    private readonly HomeServer _home = new(startLevel: 20);

    public CampaignMapTests()
    {
        GameData.Load();
        _home.LogIn();
    }

    public void Dispose() => _home.Dispose();

    [Theory]
    [InlineData(LevelType.ELTypeElite, false, 20, "Win the normal levels first.")]
    [InlineData(LevelType.ELTypeNightmare, false, 20, "Nightmares begin after the first chapter, above level 16.")]
    [InlineData(LevelType.ELTypeNightmare, true, 16, "Nightmares begin above level 16.")]
    [InlineData(LevelType.ELTypeNightmare, true, 17, null)]
    public void A_way_to_a_closed_ladder_leads_to_the_ordinary_one(LevelType ladder, bool knowsChapter, int level, string? refusal)
    {
        var lobby = _home.OpenLobby();
        // An empty response wipes the ordinary progress that came with the login, so the client no
        // longer knows the first chapter as won.
        if (!knowsChapter)
            NGlobal.MGame.LevelInfoPackage.SetData(new LevelDataResponse());
        // The level is set on the client alone. 16 is still refused and 17 is let in, so the bound
        // itself doesn't count.
        NGlobal.MGame.playerInfo.Level = level;
        lobby.ShowLevelMap(-1, ladder);
        _home.Line.Live(() => lobby.TopViewName() == "UILevelMap");
        var shown = ((UILevelMap)lobby.ViewByNameSyn("UILevelMap")!).widgetLevelMap.CurrentType;
        // A refusal still opens the map, but on the ordinary ladder.
        Assert.Equal(refusal is null ? ladder : LevelType.ELTypeOrdinary, shown);
        if (refusal != null)
            Assert.Equal(refusal, Said(lobby));
    }

    [Theory]
    [InlineData(300304, 300402, 12, "3-5", LevelType.ELTypeOrdinary)]
    [InlineData(300305, 300402, 12, "Elite 1-3", LevelType.ELTypeElite)]
    [InlineData(300305, 300415, 12, null, LevelType.ELTypeDefault)]
    [InlineData(300305, 300425, 17, "Nightmare 1-1", LevelType.ELTypeNightmare)]
    public void The_sign_at_home_tells_which_level_comes_next_and_leads_there(int won, int elite, int level, string? says, LevelType ladder)
    {
        var lobby = _home.OpenLobby();
        var game = NGlobal.MGame;
        // Each ladder gets a single won level, its last one. With 300304 won the sign names 3-5;
        // with 300305 it passes on to the elite ladder, and from there to the nightmares if the
        // player's level allows it. The nightmare ladder gets level 0, so its first level is the
        // next.
        foreach (var (package, last) in new[] { (game.LevelInfoPackage, won), (game.LevelElitePackage, elite), (game.LevelNightmarePackage, 0) })
            package.SetData(new LevelDataResponse { MapData = { new LevelData { LevelId = last, Star = 1 } } });
        game.playerInfo.Level = level;
        var sign = new Node("next", lobby.Node).Add(new NextLevel { level = new Node("words").Add<Label>() });
        // The sign works out its text as time passes, so it needs a moment before it is read.
        _home.Line.Pass(0.1);
        // With nothing to go on to, the sign hides itself; its text is then left out of the
        // comparison.
        Assert.Equal(says, sign.Node.ActiveSelf ? sign.level.Text : null);
        if (says is null)
            return;

        sign.OpenLevelMap();
        _home.Line.Live(() => lobby.TopViewName() == "UILevelMap" && game.SelectLevelType == ladder);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 3)]
    public void A_trial_shows_its_stars_once_all_are_won(bool mastered, int stars)
    {
        const int Trial = 306101;
        var lobby = _home.OpenLobby();
        // The list names either the trial or some other level, so in the second case it isn't
        // empty and still gives the trial no stars.
        NGlobal.MGame.LevelInfoPackage.InitLevel3StarData(new() { LevelId = { mastered ? Trial : Elite } });
        // The record of the level is empty in both cases, so the stars can only come from the list
        // set above.
        var panel = OpenLevel(lobby, Trial, new());
        Assert.Equal(stars, panel.Node.GetBelow<NEventLevelStars>()!.stars.Count(static star => star.ActiveSelf));
    }

    /// <summary>Tickets are asked for first, then hearts, and plays only where each level has its own.</summary>
    [Theory]
    [InlineData(Ordinary, 10, 9, 0, 0, "You need more sweep tickets. Tasks and the shop bring them.")]
    [InlineData(Ordinary, 10, 10, 59, 0, "Buy 60 hearts")]
    [InlineData(Ordinary, 10, 9, 53, 1, "Buy 60 hearts")]
    [InlineData(Nightmare, 10, 3, 23, 0, "Buy 60 hearts")]
    [InlineData(Elite, 2, 1, 99, 1, "You need more sweep tickets. Tasks and the shop bring them.")]
    [InlineData(Elite, 1, 1, 11, 3, "Buy 60 hearts")]
    [InlineData(Elite, 1, 1, 12, 3, "That was enough here for today.")]
    public void A_sweep_that_cannot_be_says_why(int level, int times, int tickets, int hearts, int played, string answer)
    {
        var lobby = _home.OpenLobby();
        var panel = OpenLevel(lobby, level, new() { LevelId = level, Star = 3, DailyCount = played });
        var buttons = panel.Node.GetBelow<NEventSDButtonSelect>()!.m_selectButtons;
        // The first button is there for each kind of level; the second belongs to elite levels and
        // the third to the others.
        Assert.Equal([true, level == Elite, level != Elite], buttons.Select(static one => one.Node.ActiveSelf));

        // The number of tickets goes straight to the panel under its key, without any tickets in
        // the bag.
        panel.Push("_sdCount", tickets);
        // The rows sit at the borders. Nine tickets are too few for ten runs on a fresh ordinary
        // level but enough once one run was played, as then nine are left. On an elite level 11
        // hearts bring the offer of hearts, while with 12 the same sweep gets as far as the daily
        // limit.
        NGlobal.MGame.syncHeart.Heart = hearts;
        buttons[times switch { 1 => 0, 2 => 1, _ => 2 }].Node.Send("OnClick");
        _home.Line.Live(() => Said(lobby).StartsWith(answer, StringComparison.Ordinal));
    }

    [Fact]
    public void A_box_of_stars_tells_all_that_it_held()
    {
        using var scripts = new GameScripts(_home);
        foreach (int level in (int[])[300101, 300102])
        {
            _home.Do(done => _home.Line.Net.Send(Rpcs.LevelStart, new() { LevelId = level }, _ => done()));
            // The level is started and ended by bare messages, so the time a fight would take has
            // to be passed by hand.
            _home.Pass(TimeSpan.FromSeconds(30));
            _home.Do(done => _home.Line.Net.Send(Rpcs.LevelEnd, new() { LevelId = level, LevelClear = true, TotalCount = 3 }, _ => done()));
        }

        var lobby = _home.OpenLobby();
        lobby.OverLayerView("UIStarBoxPanel", NIntent.With(("_chapter", 1), ("_pveType", (int)LevelType.ELTypeOrdinary)));
        _home.Line.Live(() => lobby.ViewByNameSyn("UIStarBoxPanel") != null);
        lobby.Node.GetBelow<NUIStarBoxPanel>()!.m_starAwardCell[0].OnClickGetAward();
        _home.Line.Until(() => lobby.TopViewName() == "UILuaCommonReward");
        // The reward panel is on top before its contents are complete; the things are counted
        // after a further second.
        _home.Line.Pass(1);
        Assert.Equal(4, lobby.ViewByNameSyn("UILuaCommonReward")!.Node.GetAllBelow<NCommonObject>().Count());
    }

    [Fact]
    public void The_server_knows_when_an_ordinary_level_was_played_enough()
    {
        var lobby = _home.OpenLobby();
        NGlobal.MGame.SelectLevelType = LevelType.ELTypeOrdinary;
        // Ten runs use up the day's plays on the server, and the reply leaves the new record in
        // the client's package, from where it is handed to OpenLevel below.
        _home.Do(done => NRequest.LevelMopUp(Ordinary, 10, () => done()));
        lobby.ReturnHomePage();
        var panel = OpenLevel(lobby, Ordinary, NGlobal.MGame.LevelDataByLevelId(Ordinary)!);
        panel.ClickMopUpOneTime();
        _home.Line.Live(() => Said(lobby) == "No tries are left for today.");
        // The message has to go before the next step, which waits for another view to be on top.
        lobby.CloseMessage();
        // Only the sweep is refused here; the choice of heroes for a fight still opens.
        panel.EnterSelectPerson();
        _home.Line.Live(() => lobby.TopViewName() == "UISelectActor");
    }

    [Fact]
    public void A_tap_on_the_loot_of_a_sweep_shows_the_rest_at_once()
    {
        var lobby = _home.OpenLobby();
        NGlobal.MGame.SelectLevelType = LevelType.ELTypeOrdinary;
        lobby.OpenLevelInfo(300202);
        _home.Line.Live(() => lobby.ViewByNameSyn("UILevelInfo") != null);
        ((UILevelInfo)lobby.ViewByNameSyn("UILevelInfo")!).ClickMopUpTenTimes();
        // Waits for the second run to appear, so that the tap comes while the list is still being
        // shown.
        _home.Line.Live(() => lobby.ViewByNameSyn("UIRaidsPanel") is UIRaidsPanel { raidsItem: var runs } && runs[1].Node.ActiveSelf);

        var panel = (UIRaidsPanel)lobby.ViewByNameSyn("UIRaidsPanel")!;
        _home.Touch(lobby, panel.raidsItem[0].Node.GetBelow<NEventDropItem>()!.Node);
        // Checked right after the touch with no more waiting, so the close button can't have come
        // by the ordinary course of the list.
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

    private UILevelInfo OpenLevel(NContainerLobby lobby, int level, LevelData record)
    {
        // The ladder comes from the level's own table row. It is set first because the record is
        // stored by ladder, and the record has to be in place before the panel opens and reads it.
        NGlobal.MGame.SelectLevelType = (LevelType)NGlobal.MapInfoList[level]!.type;
        NGlobal.MGame.ReplaceLevelData((int)NGlobal.MGame.SelectLevelType, record);
        lobby.OpenLevelInfo(level);
        _home.Line.Live(() => lobby.ViewByNameSyn("UILevelInfo") != null);
        return (UILevelInfo)lobby.ViewByNameSyn("UILevelInfo")!;
    }

    /// <summary>
    /// An open message goes before a passing tip. With neither there the result is an empty text,
    /// so callers can ask again and again while they wait.
    /// </summary>
    private static string Said(NContainerLobby lobby) =>
        (lobby.IsMessageOpen() ? lobby._message!.contentLabel : lobby.m_tips?.m_adaptive.m_label)?.Text.Trim() ?? "";
}
