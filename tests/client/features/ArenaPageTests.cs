/*
 * Plays the arena's pages in an open lobby against a local server: single fights, fights of three
 * teams, the score game, their records and their rewards. The constructor loads the tables, logs
 * in and opens the lobby, in that order. A test then sends a request or presses a node and lets
 * _home.Line run until the answer shows in a view or in NGlobal.MGame. Requests made through
 * _home.Do have been answered when it returns, so their results can be read on the next line.
 */
using Client.BattleView;
using Client.Tests.Net;
using Google.Protobuf;

namespace Client.Tests;

/// <summary>A player in the arena, with the local server behind it.</summary>
public sealed class ArenaPageTests : IDisposable
{
    private readonly HomeServer _home = new(startLevel: 19);
    private readonly NContainerLobby _lobby;

    public ArenaPageTests()
    {
        GameData.Load();
        _home.LogIn();
        _lobby = _home.OpenLobby();
    }

    public void Dispose() => _home.Dispose();

    [Fact]
    public void Both_teams_meet_and_the_winner_rises()
    {
        NRequest.ShowCompetitionRequest(null);
        _home.Line.Until(() => _lobby.TopViewName() == "UIPVPPanel");
        Pass(1);
        int before = NGlobal.MGame.CompetionPackage.CurRank;
        Press("challenge");
        _home.Line.Until(() => NGlobal.MScene.CurrentSceneData(NManagerScene.Loading) != null);

        // The loading scene's record holds the record of the scene to come, and that one holds the
        // battle's data.
        var record = NGlobal.MScene.CurrentSceneData(NManagerScene.Loading)!.Value<NIntent>(NManagerScene.NextData)!.Value<LevelSceneData>(NManagerScene.SceneData)!;
        Assert.Equal((EGameType.EGT_PVP, 4, 4), (record.gameType, record.playerCardInfo!.Count, record.enemyPlayerCardInfo!.Count));
        // The battle runs without being drawn. It has to have begun, since the request below sends
        // the state of its battlefield.
        BattleWorld.Open(new("battle"), new NoView()).Begin(record);
        LevelEndData? end = null;
        _home.Pass(TimeSpan.FromSeconds(30));
        _home.Do(done => NRequest.CompetitionEndRequest(isWin: true, "", NGlobal.MBattleField.BattleFieldState, result =>
        {
            end = result;
            done();
        }));
        // A smaller rank is better. The result names the rank from before the fight, while the
        // package already has the new one.
        Assert.Equal(before, end!.ranking);
        Assert.True(NGlobal.MGame.CompetionPackage.CurRank < before);
    }

    [Fact]
    public void A_fight_is_shown_again_by_the_rules_of_the_arena()
    {
        var game = NGlobal.MGame;
        ShowRecords();
        var fought = new CompetitionHistory { IsDisplay = true, Video = new() { Data = ByteString.CopyFromUtf8("ID") } };
        // Takes the place of the server's list, and the broadcast makes the open page show it, so
        // that there is a cell with a video to play.
        game.CompetionPackage.CompetitionHistoryListRes = new() { CompetitionHistorys = { fought } };
        NForestRoot.Broadcast("_compititionContent2");
        // Another team is chosen first, so that the assertion proves that PlayVideo switches to
        // the arena's.
        game.nowPlayerTeam = PlayerTeamIndex.PlayerTeam_Pve;

        _lobby.Node.GetBelow<NHistoryListCell>()!.PlayVideo();

        Assert.Equal((LevelType.ELTypePVP, PlayerTeamIndex.PlayerTeam_Pvp_Attack), (game.SelectLevelType, game.nowPlayerTeam));
    }

    [Fact]
    public void The_rows_of_one_ranking_never_stand_under_anothers_tab()
    {
        _lobby.ReplaceView("UILuaRankingList");
        _home.Line.Until(() => _lobby.Node.GetBelow<NRankingListTableData>()?.CellCount() > 0);
        var (panel, rows) = ((UILuaRankingList)_lobby.ViewByNameSyn("UILuaRankingList")!, _lobby.Node.GetBelow<NRankingListTableData>()!);
        panel.tabs[1].Node.Send("OnClick");
        // The old rows must go at the click, before the answer for the new tab has come.
        Assert.Equal(0, rows.CellCount());
        _home.Line.Until(() => rows.CellCount() > 0);
    }

    /// <summary>
    /// The views go arena, shop, arena. Going back two leads to the first arena, which was filled
    /// with the earlier rivals and must show the present ones.
    /// </summary>
    [Fact]
    public void Who_comes_back_to_an_earlier_visit_finds_the_rivals_of_now()
    {
        Visit();
        string[] before = Rivals();
        _lobby.ReplaceView("UIShop");
        _home.Line.Until(() => _lobby.TopViewName() == "UIShop");
        Visit();
        // A new draw may happen to bring the same rivals, so it is tried up to ten times.
        for (int tries = 0; tries < 10 && Rivals().SequenceEqual(before); tries++)
        {
            NRequest.CompetitionReplaceRequest(0);
            // An empty message list means that no request is waiting for its answer.
            _home.Line.Until(() => NGlobal.MNet.NetMessageList[0].Count == 0);
        }

        string[] now = Rivals();
        Assert.NotEqual(before, now);
        _lobby.BackTwoView();
        _home.Line.Until(() => NGlobal.MNet.NetMessageList[0].Count == 0);
        Assert.Equal(now, Rivals());

        void Visit()
        {
            NRequest.ShowCompetitionRequest(null);
            _home.Line.Until(() => _lobby.TopViewName() == "UIPVPPanel");
            Pass(1);
        }

        string[] Rivals() => [.. _lobby.Node.GetAllBelow<NVadevizedPlayerItem>().Select(static rival => rival.m_playerName.Text)];
    }

    /// <summary>
    /// The same refusal must reload whichever arena is open. To make the reload visible, the data
    /// is emptied first: the competitors in the first half, the whole MasterGame in the second.
    /// </summary>
    [Fact]
    public void When_the_ranks_have_changed_the_arena_that_is_open_is_loaded_anew()
    {
        var game = NGlobal.MGame;
        UILuaAPVPPanel.Show();
        _home.Line.Until(() => _lobby.TopViewName() == "UILuaAPVPPanel");
        var rivals = _lobby.Node.GetAllBelow<TrioRivals>()[0];
        game.APvpPackage.IntiAPvpCompetitor([]);
        NForestRoot.Broadcast("_content1");
        Assert.True(rivals.nobody.Node.ActiveSelf);
        Refuse();
        _home.Line.Until(() => !rivals.nobody.Node.ActiveSelf);

        UILuaCrossServerPVPPanel.Show(scoreGame: false);
        _home.Line.Until(() => game.MasterGame.SelfRank > 0);
        game.MasterGame = new();
        Refuse();
        _home.Line.Until(() => game.MasterGame.SelfRank > 0);

        // Gives the error straight to the handler, as if the server had refused the fight, and
        // confirms the message that it opens.
        void Refuse()
        {
            new NNetErrorImpl().HandleNetError((int)ErrorCode.COMPETITION_START_RANK_CHANGE, "", ENetType.Lobby, null!);
            _lobby._message!.m_centerButton.Send("OnClick");
        }
    }

    /// <summary>
    /// An attack from outside has two effects. On another tab it lights the mark for new records,
    /// and with the records open it loads them at once.
    /// </summary>
    [Fact]
    public void An_attack_is_seen_on_the_open_page()
    {
        var arena = NGlobal.MGame.CompetionPackage;
        var tabs = ShowRecords();
        tabs.ChangTab(0);
        var before = arena.CompetitionHistoryListRes;
        // The rank is set to 0 so that a value above it proves that it was loaded after the push.
        arena.CurRank = 0;
        Attack();
        _home.Line.Until(() => arena.CurRank > 0);
        Assert.True(_lobby.Node.Descendant("newRecords")!.Descendant("shown")!.ActiveSelf);

        tabs.ChangTab(NUIWidgetPVP.Records);
        // A freshly loaded list is another object, which is what the wait looks for; having seen
        // the records also clears the flag.
        _home.Line.Until(() => arena.CompetitionHistoryListRes != before);
        Assert.False(NGlobal.MGame.sync_isNewCompetition);

        before = arena.CompetitionHistoryListRes;
        Attack();
        _home.Line.Until(() => arena.CompetitionHistoryListRes != before);

        // The server sends this unasked, so the test has to wait for its effects.
        void Attack() => _home.Server.Push(Pushes.SocketSyncPointPush, new() { SyncPoint = new() { IsNewCompetition = true } });
    }

    [Fact]
    public void During_the_rest_only_its_end_is_offered()
    {
        NRequest.ShowCompetitionRequest(null);
        _home.Line.Until(() => _lobby.TopViewName() == "UIPVPPanel");
        var arena = NGlobal.MGame.CompetionPackage;
        (arena.CurCompetionCount, arena.SyncCompetion) = (NGlobal.SysConfig.GetIntConfigValue("Free_Competition_num"), 40);
        NForestRoot.Broadcast("_compititionContent1", arena.CurCompetionCount);
        var counter = _lobby.Node.GetAllBelow<ArenaCounter>()[0];
        Assert.Equal((true, false), (counter.m_resetButton.Node.ActiveSelf, counter.buyCountObj.ActiveSelf || counter.useItemObj.ActiveSelf));
    }

    [Fact]
    public void The_record_tells_how_much_the_defence_can_take()
    {
        ShowRecords();
        var defence = _lobby.Node.GetAllBelow<NDataDefenceConent2>()[0];
        // The texts are filled in when the answer comes, so the power is awaited before the health
        // is read.
        _home.Line.Until(() => defence.m_powerNum.Text.Length > 0);
        Assert.NotEqual("0", defence.m_teamAllBlood!.Text);
    }

    [Fact]
    public void One_of_three_teams_shows_the_health_that_it_fights_with()
    {
        _home.Do(done => NRequest.ShowAPvpPanelRequest(() => done()));
        NGlobal.MGame.GetPlayerTeam(PlayerTeamIndex.PlayerTeam_Pve);
        NRequest.ChooseTrioTeam(type: 1, teamIndex: 1);
        _home.Line.Until(() => _lobby.ViewByNameSyn("UISelectActor") is { Node.ActiveSelf: true });
        var picker = _lobby.Node.GetBelow<UISelectActor>()!;
        var team = picker.SelectIds.Select(NGlobal.MGame.CardInfoPackage.GetOwnedCardInfoById).OfType<OwnedCardInfo>();
        // The heroes' health, offsets included, is multiplied by the ratio for attacks by three
        // teams. The label shows a whole number, hence the tolerance of 1.
        float health = team.Sum(static hero => hero.Blood + hero.BloodOffset) * NGlobal.ParameterInfo.APVPHPRatioAttack.AsFloat();
        Assert.Equal(health, int.Parse(picker.MaxActorBlood.Text), 1f);
    }

    /// <summary>
    /// The beast must first be owned, and the teams must be loaded before the picker can be opened
    /// for the second of them.
    /// </summary>
    [Fact]
    public void A_beast_goes_with_the_team_that_it_was_chosen_for()
    {
        const int Beast = 180001;
        var arena = NGlobal.MGame.APvpPackage;
        _home.Do(done => NRequest.RequestCallShenShou(Beast, () => done()));
        _home.Do(done => NRequest.ShowAPvpPanelRequest(() => done()));
        _lobby.ReplaceView("UISelectActor", NIntent.With(
            ("SelectTeamIndex", PlayerTeamIndex.PlayerTeam_APVP_Attack_team2),
            ("SelectData", new PlayerTeamResponse { PlayerCardIds = arena.GetPlayerTeam(1, 2), ShenShouId = Beast })));
        Pass(1);
        Press("gotoBtn");
        // Asks the server again, so that the assertion sees what it has stored.
        _home.Do(done => NRequest.ShowAPvpPanelRequest(() => done()));
        Assert.Equal([0, Beast, 0], [arena.GetShenShou(1, 1), arena.GetShenShou(1, 2), arena.GetShenShou(1, 3)]);
    }

    [Fact]
    public void Scripts_hear_how_three_teams_have_fought()
    {
        using var scripts = new GameScripts(_home);
        // The script function receives the data under names and builds one text from it. Lists of
        // C# are read through get_Item and count from 0.
        LuaScriptMgr.Instance!.DoString("""
            function OpenAPVPProfit(data)
              local wins, teams = data:Value('AttackWins'), data:Value('DefenceInfos')
              heard = data:Value('AttackName') .. wins.Count .. tostring(wins:get_Item(1)) .. teams:get_Item(2):get_Item(0).ActorId .. data:Value('LastRank')
            end
            """);
        var (own, other) = (new TrioSide([], null), new TrioSide([new OwnedCardInfo { ActorId = 110002 }], null));
        // Three matches, the last without a winner: it is left out of the wins, so their count is
        // 2, but its teams are still listed. The text is therefore Ann, 2, true, 110002 and 7
        // joined together.
        UILuaAPVPProfit.Arrive(new() { ranking = 7, Trio = new(new("Ann", "", "", 9), null, [new(own, other, false), new(own, other, true), new(own, other, null)]) });
        Assert.Equal("Ann2true1100027", LuaScriptMgr.Instance.DoString<string>("return heard"));
    }

    [Fact]
    public void A_card_that_was_left_unturned_is_seen_before_the_lobby_goes_on()
    {
        using var scripts = new GameScripts(_home);
        var won = new RandomReward { IsGet = 1, CommonReward = { new CommonReward { Type = (int)CommonAwardType.GOLD, Count = 6000 } } };
        var game = NGlobal.MGame;
        (game.SelectLevelType, game.AutoFlopIndex) = (LevelType.ELTypeCrossServerPvp, 2);
        _lobby.ShowProfit(new() { result = true, randomRewardList = [new() { IsGet = 0 }, won, new() { IsGet = 0 }], nextPrice = 10 });
        Pass(1);
        // Closing without having turned a card turns it for the player. The page stays for a while
        // so that the card can be seen, and then the arena of this level type opens.
        Press("m_closeBtn");
        Assert.Equal([false, true, false], _lobby.Node.GetAllBelow<ScoreGameCard>().Select(static card => card.IsOpen));
        Pass(2.5);
        _home.Line.Until(() => _lobby.TopViewName() == "UILuaCrossServerPVPPanel");
        Assert.False(game.IsAutoFlop);
    }

    [Fact]
    public void After_the_first_card_the_price_of_the_next_is_seen_before_it_can_be_paid()
    {
        var won = new RandomReward { IsGet = 1, CommonReward = { new CommonReward { Type = (int)CommonAwardType.GOLD, Count = 6000 } } };
        NGlobal.MGame.SelectLevelType = LevelType.ELTypeCrossServerPvp;
        _lobby.ShowProfit(new() { result = true, randomRewardList = [won, new() { IsGet = 0 }], nextPrice = 10 });
        Pass(1);
        _lobby.Node.GetAllBelow<ScoreGameCard>()[0].Turn();
        // Touches are blocked while the card turns, so a quick second press can't buy the next
        // card before its price is shown.
        Assert.False(Pointer.TouchEnabled);
        Pass(1.1);
        Assert.True(Pointer.TouchEnabled);
    }

    /// <summary>
    /// Opens the arena on its records and waits for the list. The wait ends at once if a list is
    /// there already, so it suits the first visit of a test.
    /// </summary>
    private NUIWidgetPVP ShowRecords()
    {
        NRequest.ShowCompetitionRequest(null);
        _home.Line.Until(() => _lobby.TopViewName() == "UIPVPPanel");
        var tabs = _lobby.Node.GetAllBelow<NUIWidgetPVP>()[0];
        tabs.ChangTab(NUIWidgetPVP.Records);
        _home.Line.Until(() => NGlobal.MGame.CompetionPackage.CompetitionHistoryListRes != null);
        return tabs;
    }

    private void Press(string node) => _home.Press(_lobby, node);

    private void Pass(double seconds) => _home.Line.Pass(seconds);
}
