/*
 * Opens a real battle on top of a test server and checks what its panels, menus and messages show
 * as it goes through its states. The constructor logs in, starts the scripts and opens the level;
 * the tests then act by calls, touches or state changes and let time pass through _home.Line. Much
 * of the state is global, in NGlobal and NContainerGame.Instance. Tests that open another battle
 * scene store it in _battle, because Dispose finds the scene to destroy through that field.
 */
using Client.BattleView;
using Client.Tests.Net;

namespace Client.Tests.BattleView;

/// <summary>A real battle on the screen, in which the first hero may be launched.</summary>
public sealed partial class BattlePanelTests : IDisposable
{
    private const int Level = 300106;

    private readonly HomeServer _home = new();
    private readonly GameScripts _scripts;
    private NContainerGame _battle;

    public BattlePanelTests()
    {
        GameData.Load();
        _home.LogIn();
        _scripts = new(_home);
        (NGlobal.MGame.SelectLevelID, NGlobal.MGame.SelectLevelType) = (Level, LevelType.ELTypeOrdinary);
        _battle = Open(TrialBattle.Of(Level, EGameType.EGT_PVE));
    }

    public void Dispose()
    {
        // The order runs against the constructor's: the scene, the scripts, then the server that
        // both were built on. The short pass lets work that is still waiting on the line run
        // before it closes.
        _battle.Node.GetAbove<BattleScene>()!.Node.Destroy();
        _scripts.Dispose();
        _home.Line.Pass(0.05);
        _home.Dispose();
    }

    [Fact]
    public void Scripts_can_ask_the_battle() => Assert.Equal("110001 true false 1", LuaScriptMgr.Instance!.DoString<string>("""
        local battle = NContainerGame.Instance
        return table.concat({ battle:CurrentActorId(), tostring(battle:IsBossLevel()), tostring(battle.IsBossPhase), battle.GameRound }, ' ')
        """));

    [Fact]
    public void A_milestone_sinks_for_whoever_goes_through_and_stands_again_for_whoever_bounces_off()
    {
        var actors = NGlobal.MPhase.ActorGroup;
        var milestone = actors.DefenceList.OfType<NActorBarrier>().First();
        var body = milestone.Node.Descendants("hips").First();
        // The three launches share one milestone, so their order matters: the second hero goes
        // through and sinks it, and the third makes it stand again. Hips above -0.3 after a second
        // count as standing.
        Assert.Equal([true, false, true], actors.AttackList.Take(3).Select(hero =>
        {
            milestone.OnBeginTurn(hero);
            _home.Line.Pass(1);
            return body.LocalPosition.Y > -0.3f;
        }));
    }

    /// <summary>The server knows nothing of this one.</summary>
    [Fact]
    public void A_battle_whose_end_the_server_refuses_leads_home()
    {
        // The callback is there only to fail the test if a result arrives; the refusal has to come
        // out as a message.
        NRequest.LevelEnd(EBattleRes.EBR_Win, "", "", "", static _ => Assert.Fail("It has a result."));
        _home.Line.Until(_battle.IsMessageOpen);
        _battle._message!.ButtonOk();
        _home.Line.Pass(0.2);
        Assert.Equal(NManagerScene.Lobby, NGlobal.MScene.TopSceneName());
    }

    [Fact]
    public void A_battle_whose_end_the_server_has_no_room_for_tells_it_again()
    {
        var peer = _home.Line.Peer;
        // The answer depends on how many requests the peer has had: the first two get 9003 and the
        // third gets the result, which fits the two presses of the button below.
        peer.Answer = (request, _) => Envelope.Reply(request, peer.Names.Count < 3 ? 9003 : 0, new LevelEndResponse { Result = true });
        NGameConfig.HostAndPort = $"127.0.0.1:{peer.Port}";
        // With the connection closed, the next request has to connect anew, to the address set
        // just before.
        _home.Line.Net.Close(ENetType.Lobby);
        LevelEndData? end = null;
        NRequest.LevelEnd(EBattleRes.EBR_Win, "", "", "", result => end = result);
        for (int tries = 1; tries < 3; tries++)
        {
            _home.Line.Until(_battle.IsMessageOpen);
            Assert.Equal((tries, false), (peer.Names.Count, _battle.IsWaitting()));
            _battle._message!.ButtonOk();
            _home.Line.Pass(0.1);
        }

        _home.Line.Until(() => end != null);
        // The tries must carry one and the same token; a fresh one for each try would fail here.
        Assert.Single(peer.Tokens.Distinct());
    }

    [Fact]
    public void A_battle_that_cannot_begin_leads_home()
    {
        Assert.ThrowsAny<Exception>(() => Open(TrialBattle.Of(Level, 0)));
        // Open threw before it could return, so the field still holds the constructor's battle.
        // The new one has to be fetched, both for the checks and for Dispose.
        _battle = NContainerGame.Instance!;
        Assert.True(_battle.IsMessageOpen());
        _battle._message!.ButtonOk();
        _home.Line.Pass(0.2);
        Assert.Equal(NManagerScene.Lobby, NGlobal.MScene.TopSceneName());
    }

    [Fact]
    public void What_a_battle_tells_after_its_end_is_no_news()
    {
        NRequest.RequestGamePush(1, (int)EGameDataType.ESyncData, "", null, (int)RoomGameType.MPVP);
        // The logged error shows that the answer has arrived. Without this wait the next check
        // would pass before anything could have gone wrong.
        _home.Line.Until(() => _home.Line.Logged.Exists(static line => line.Contains($"GamePush NetCallback Error : {(int)ErrorCode.ROOM_NOT_EXIST}")));
        Assert.False(_battle.m_tips!.Node.ActiveSelf);
    }

    [Fact]
    public void Whoever_is_left_alone_before_the_first_blow_can_read_so()
    {
        bool left = false;
        _battle.Finished = _ => left = true;
        _battle.ShowMessage("Ben has left.", null);
        _battle.Ended(EBattleRes.EBR_Win, quit: true);
        // Without a message, a battle left with no damage done goes on within 1.5 seconds. The
        // open message holds it back for the 3 seconds that follow.
        _battle.ShowResult(null);
        _home.Line.Pass(3);
        Assert.False(left);
        _battle._message!.ButtonOk();
        _home.Line.Pass(0.2);
        Assert.True(left);
    }

    /// <summary>
    /// Having quit with no damage done is the one case that goes on by itself. A single point of
    /// damage, or an end without quitting, keeps the figures up, so Finished isn't called in the
    /// time given.
    /// </summary>
    [Theory]
    [InlineData(0, true, true)]
    [InlineData(1, true, false)]
    [InlineData(0, false, false)]
    public void Only_a_battle_left_before_the_first_blow_shows_no_figures(int damage, bool quits, bool goesOn)
    {
        bool left = false;
        _battle.Finished = _ => left = true;
        NGlobal.MData.Of(NGlobal.MPhase.ActiveActor!, EActorSide.EAS_Attack).DamageData = damage;
        _battle.Ended(EBattleRes.EBR_Lose, quits);
        _battle.ShowResult(null);
        _home.Line.Pass(1.5);
        Assert.Equal(goesOn, left);
    }

    [Fact]
    public void The_back_key_goes_on_from_the_figures_once()
    {
        int left = 0;
        _battle.Finished = _ =>
        {
            left++;
            NGlobal.MScene.OpenLobbyScene();
        };
        NGlobal.MGame.playerInfo = new() { UserId = 1, Level = 15 };
        NGlobal.MData.Of(NGlobal.MPhase.ActiveActor!, EActorSide.EAS_Attack).DamageData = 1;
        _battle.ShowResult(null);
        _home.Line.Pass(1.5);
        // No time passes between the two presses, so the second comes before the change of scene
        // has had a chance to run. Finished must still be called once.
        BackKey.Press();
        BackKey.Press();
        Assert.Equal(1, left);
    }

    [Fact]
    public void The_menu_opens_when_the_player_turns_away()
    {
        Loop.Current.Pause(true);
        // The tests take CanContinue as the sign that the menu is open.
        Assert.True(_battle.gameMenu.CanContinue);
    }

    [Fact]
    public void A_mark_for_good_stays_when_marks_are_taken_away()
    {
        var heroes = NGlobal.MPhase.ActorGroup.AttackList;
        heroes[0].Looks.EnhanceUIForever();
        foreach (var hero in heroes)
            hero.Looks.EnhanceUI(false);
        // The search includes inactive nodes because the second hero's bar is expected to be
        // switched off and wouldn't be found otherwise.
        Assert.Equal([true, false], heroes.Take(2).Select(static hero => hero.Node.GetBelow<NUIBlood3D>(alsoInactive: true)!.Node.ActiveSelf));
    }

    [Fact]
    public void Teams_take_along_what_stands_around_them()
    {
        NGlobal.MPhase.ActiveActor!.Looks.PlayerIndex(0);
        Assert.NotNull(_battle.Node.GetBelow<NMultiPlayerTips>());
        NGlobal.MPhase.UnloadAll();
        _home.Line.Pass(0.1);
        Assert.Null(_battle.Node.GetBelow<NMultiPlayerTips>());
    }

    [Fact]
    public void Whoever_waits_for_others_in_vain_can_leave()
    {
        // The four places alternate between users 7 and 8, and this player is 7. Nothing is ever
        // heard from 8, so the battle waits and no hero becomes active.
        var record = TrialBattle.Of(Level, EGameType.EGT_MPVE);
        (record.userid, record.userids, record.usernames, record.zoneIds) = (7, [7, 8, 7, 8], ["Ann", "Ben", "Ann", "Ben"], [1, 1, 1, 1]);
        _battle = Open(record);
        Assert.Null(NGlobal.MPhase.ActiveActor);

        // Turning away isn't leaving.
        Loop.Current.Pause(true);
        Assert.False(_battle.gameMenu.CanContinue);
        Loop.Current.Pause(false);

        _battle.playerControl.BCMenu();
        Assert.True(_battle.gameMenu.CanContinue);
        _battle.gameMenu.OnQuit();
        _home.Line.Pass(1);

        Assert.True(_battle.failure.Node.ActiveSelf);
    }

    [Fact]
    public void The_computer_waits_while_the_menu_is_open()
    {
        var hero = NGlobal.MPhase.ActiveActor!;
        _battle.playerControl.BCMenu();
        NGlobal.MBattleField.AutoBattle = true;
        // Automatic play would launch the hero within this time. That it still aims afterwards
        // shows that the open menu holds the computer back.
        _home.Line.Pass(5);
        Assert.Equal(EActorState.EAS_Aim, hero.CurState);

        _battle.gameMenu.OnContinue();
        _home.Line.Live(() => hero.CurState == EActorState.EAS_Run);
    }

    [Fact]
    public void Whoever_asks_for_the_menu_while_the_computer_aims_gets_it_once_with_the_launch()
    {
        var hero = NGlobal.MPhase.ActiveActor!;
        NGlobal.MBattleField.AutoBattle = true;
        _home.Line.Pass(0.1);
        Assert.Equal(EActorState.EAS_Aim, hero.CurState);
        // Both presses are put off until the launch. If each were kept as a request of its own, a
        // second menu would open after the first is closed, and the last check would notice.
        for (int press = 0; press < 2; press++)
            _battle.playerControl.BCMenu();
        Assert.False(_battle.gameMenu.CanContinue);
        _home.Line.Live(() => _battle.gameMenu.CanContinue);
        Assert.Equal(EActorState.EAS_Run, hero.CurState);

        _battle.gameMenu.OnContinue();
        _home.Line.Pass(0.5);
        Assert.False(_battle.gameMenu.CanContinue);
    }

    [Fact]
    public void The_button_for_automatic_play_answers_while_nobody_aims()
    {
        // The button's two modes depend on levels already won, so each of the two levels gets a
        // star first.
        var won = new LevelDataResponse();
        won.MapData.Add(from level in (int[])[NGlobal.ParameterInfo.AutoAttackLevelID, NGlobal.ParameterInfo.SpeedUpLevelID]
                        select new LevelData { LevelId = level, Star = 1 });
        NGlobal.MGame.LevelDataPackageByType(LevelType.ELTypeOrdinary)!.SetData(won);

        var hero = NGlobal.MPhase.ActiveActor!;
        _battle.playerControl.AutoAttack();
        _home.Line.Pass(0.1);
        Assert.Equal(EActorState.EAS_Aim, hero.CurState);
        // The hero aims now, so this press must not count. If it did, play would already be fast,
        // as the first press in the loop below makes it.
        _battle.playerControl.AutoAttack();
        Assert.Equal((true, false), (NGlobal.MGame.AutoAttack, NGlobal.MGame.SpeedUp));

        // Fast, by hand, and by itself again.
        _home.Line.Live(() => hero.CurState == EActorState.EAS_Run);
        foreach (var expected in ((bool, bool)[])[(true, true), (false, false), (true, false)])
        {
            _battle.playerControl.AutoAttack();
            Assert.Equal(expected, (NGlobal.MGame.AutoAttack, NGlobal.MGame.SpeedUp));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_after_a_defeat_the_menu_tells_what_its_ways_cost(bool byPlayer)
    {
        // A menu that the player didn't ask for is the one shown after a defeat.
        _battle.OpenMenu(byPlayer);
        Assert.Equal(!byPlayer, _battle.gameMenu.lost.ActiveSelf);
    }

    [Fact]
    public void The_battle_stands_still_while_the_player_has_the_menu_open()
    {
        _battle.playerControl.BCMenu();
        int step = NGlobal.ManagerUpdate.Step;
        _home.Line.Pass(1);
        // The step counter stands for the battle's own time: the line runs on for a second while
        // the counter must not move.
        Assert.Equal(step, NGlobal.ManagerUpdate.Step);
        _battle.gameMenu.OnContinue();
        _home.Line.Pass(1);
        Assert.NotEqual(step, NGlobal.ManagerUpdate.Step);
    }

    [Fact]
    public void The_menu_gives_way_to_the_end_of_the_battle()
    {
        _battle.playerControl.BCMenu();
        _battle.ChangeStageState(EStageState.ESS_Win);
        Assert.False(_battle.gameMenu.CanContinue);
    }

    [Fact]
    public void A_battle_that_nobody_can_lose_says_that_it_is_over()
    {
        _battle.ChangeStageState(EStageState.ESS_End);
        Assert.True(_battle.ending.m_winlabel!.ActiveInHierarchy);
    }

    [Fact]
    public void A_boss_is_announced_until_its_launches_have_flown_to_the_counter()
    {
        var (banners, panel) = (_battle.stageType, _battle.playerControl);
        _battle.RoundLimit = 5;
        _battle.ChangeStageState(EStageState.ESS_BossWarning);
        Assert.Equal(("Launches for three stars: 5", "5"), (banners.m_nextLabel.Text, panel.m_RankNum.number.Text));
        // Each wait starts where the last one ended. At 3.1 seconds the numbers fly and the
        // counter is hidden, at 4.2 it shows 5, at 5.8 the boss banner is up and at 6.1 both
        // banners are gone.
        _home.Line.Pass(3.1);
        Assert.Equal((true, false), (panel.m_TweenMoveNum[0].Node.ActiveSelf, panel.m_RankText.ActiveSelf));
        // The first turn may begin before they are there.
        _battle.UpdateTurn(0);
        _home.Line.Pass(1.1);
        Assert.Equal((true, "5"), (panel.m_RankText.ActiveSelf, panel.m_RankNum.number.Text));
        _home.Line.Pass(1.6);
        Assert.True(banners.m_bossCmPanel.Node.ActiveSelf);
        _home.Line.Pass(0.3);
        Assert.Equal((false, false), (banners.m_bossCmPanel.Node.ActiveSelf, banners.m_nextLabel.Node.ActiveSelf));
    }

    [Fact]
    public void A_tap_on_the_hero_whose_turn_it_is_arms_the_skill_and_another_disarms_it()
    {
        var hero = (NActorHero)NGlobal.MPhase.ActiveActor!;
        var item = _battle.playerControl.PlayerItemByActorId(hero.ActorInfo.ID)!;
        // The rounds build on each other: without charge a tap leaves the skill unarmed, after
        // 1000 is taken off the cooldown it arms, and with nothing more changed the next tap
        // disarms.
        foreach (var (charge, armed) in ((int, bool)[])[(0, false), (-1000, true), (0, false)])
        {
            hero.ChangeCD(charge, 1);
            item.touch.Send("OnClick");
            Assert.Equal((armed, armed), (hero.CanASkill, item.heroGo.ActiveSelf));
        }
    }

    [Fact]
    public void A_tap_on_a_hero_who_is_ready_too_early_does_nothing()
    {
        // The battle begins with 110001, so it isn't this hero's turn.
        var item = _battle.playerControl.PlayerItemByActorId(110002)!;
        item.ChangeSkillCd = 1;
        item.touch.Send("OnClick");
        Assert.False(item.heroGo.ActiveSelf);
    }

    [Fact]
    public void A_hasty_pull_in_a_lesson_begins_where_the_finger_went_down()
    {
        var lesson = new Node("lesson", _battle.Node);
        lesson.Add(new Hitbox { Size = new(1400, 2000), Depth = 1000 });
        lesson.Add(new NIntroGuesture());
        Touches.Press(0, new(320, 480));
        _home.Line.Pass(0.05);
        Touches.Move(0, new(220, 350));
        _home.Line.Pass(0.05);

        var stick = _battle.inputControl;
        // The ring sits at the origin, where (320, 480) was pressed, and the stick is off by the
        // whole pull: 220 - 320 = -100 and 350 - 480 = -130.
        Assert.Equal((0, 0, -100, -130), (stick.ring.Node.LocalPosition.X, stick.ring.Node.LocalPosition.Y, stick.input.Node.LocalPosition.X, stick.input.Node.LocalPosition.Y));
        Touches.Release(0);
    }

    [Fact]
    public void The_ring_fades_in_where_a_tap_was_and_stays_there()
    {
        var ring = _battle.inputControl.ring;
        Touches.Press(0, new(220, 380));
        _home.Line.Pass(0.05);
        // So soon after the press the ring may be at most half visible. The finger is lifted
        // before the fade has ended, and the ring must still reach full alpha.
        Assert.InRange(ring.Alpha, 0, 0.5f);
        Touches.Release(0);
        _home.Line.Pass(1);
        // The tap at (220, 380) is 100 less on both axes than (320, 480), the stick's origin.
        Assert.Equal((true, 1f, -100, -100), (ring.Node.ActiveSelf, ring.Alpha, ring.Node.LocalPosition.X, ring.Node.LocalPosition.Y));
    }

    [Fact]
    public void A_tap_while_no_hero_waits_leaves_no_ring()
    {
        // A sleeping hero doesn't wait for a pull, so the tap that shows a ring in the test above
        // must leave none here.
        NGlobal.MPhase.ActiveActor!.SetState(EActorState.EAS_Sleep);
        Touches.Press(0, new(220, 380));
        _home.Line.Pass(0.05);
        Touches.Release(0);
        _home.Line.Pass(1);
        Assert.False(_battle.inputControl.ring.Node.ActiveSelf);
    }

    [Fact]
    public void Hits_that_follow_quickly_show_what_those_before_have_done()
    {
        for (int hit = 0; hit < 5; hit++)
        {
            ((IBattleView)_battle).AddCombo(-100);
            _home.Line.Pass(0.05);
        }

        // Five hits of 100 make 500. The running number may lag behind by the last hit, but must
        // have reached the 400 of the four before it.
        Assert.InRange(int.Parse(_battle.panelCombo.damageLabel.number.Text), 400, 500);
    }

    [Fact]
    public void A_hero_tells_who_it_is_also_in_other_clothes()
    {
        const int lantern = 1100021;
        _home.Load();
        var team = NGlobal.MBattleField.BattleFieldState.CurAttackIDs;
        // The changed place and the index pushed below have to agree. The expected name is the one
        // that hero 110002 has in the next test.
        team[1] = lantern;
        _battle.playerControl.Node.Get<NTreeRoot>()!.Push("_heroTip", 1);
        Assert.Equal("Tamsin Ember", _battle.Node.GetBelow<NEventHeroInfo2>()?.m_name.Text);
    }

    [Fact]
    public void A_guest_hears_of_the_own_heroes()
    {
        _home.Load();
        var record = Battles.Arena();
        (record.gameType, record.userid) = (EGameType.EGT_MPVP, 8);
        (record.userids, record.usernames, record.zoneIds) = ([7, 8], ["Anna", "Ben"], [1, 1]);
        // User 8 is the second of the two players, so its own heroes are on the record's enemy
        // side, and index 0 must be looked up there.
        record.enemyPlayerCardInfo![0].ActorId = 110002;
        _ = new Battles(record);
        _battle.playerControl.Node.Get<NTreeRoot>()!.Push("_heroTip", 0);
        Assert.Equal("Tamsin Ember", _battle.Node.GetBelow<NEventHeroInfo2>()?.m_name.Text);
    }

    [Fact]
    public void What_others_do_to_a_boss_rises_one_after_the_other()
    {
        var hits = _battle.guildDamageShow;
        hits.Node.SetActive(true);
        _home.Line.Pass(0.05);
        hits.ShowDamage(["Lune", "Marlo"], [10.2, 7]);
        // Only the first hit is up at once; the second needs its turn. The damage of 10.2 is shown
        // as 11, so a fraction is rounded up.
        Assert.Equal(["Lune 11"], Risen());
        _home.Line.Pass(1);
        Assert.Equal(["Lune 11", "Marlo 7"], Risen());

        string[] Risen() => [.. hits.m_groupObj.GetAllBelow<NEventProperty>().Select(static tip => string.Join(' ', tip.m_label.Select(static label => label.Text)))];
    }

    [Fact]
    public void A_fight_of_three_teams_ends_with_those_who_fought_it()
    {
        _battle = Open(TrialBattle.Of(NConstValue.PVPLevelID));
        NGlobal.MBattleField.QuitLevelNow(EBattleRes.EBR_Lose);
        _home.Line.Pass(1);
        // A missing view, or one of another type, gives null and fails the comparison instead of
        // throwing.
        Assert.Equal("Round 1", (_battle.ViewByNameSyn("UIAPVPEndPhase") as NUIAPVPPerPhase)?.m_pPhaseCount.Text);
    }

    [Fact]
    public void A_hand_that_points_at_something_goes_with_the_next_touch()
    {
        const int step = 11;
        var hand = Templates.Create("UI/Lobby/UIGuidePanel")!.GetBelow<NIntroGameWeak>(alsoInactive: true)!;
        hand.Open(step, null);
        Assert.True(hand.Node.ActiveSelf);
        // The press goes to a node other than the hand itself, and the hand must go all the same.
        hand.Node.Descendant("anything")!.Send("OnPress", true);
        Assert.False(hand.Node.ActiveSelf);
    }

    private NContainerGame Open(LevelSceneData record)
    {
        var scenes = NGlobal.MScene;
        scenes.OpenGameScene(record);
        // OpenGameScene leaves the battle's intent in the loading scene's data. It is taken from
        // there and opened directly, and the pass then gives the battle time to reach its first
        // turn. What is thrown on the way comes out of this method, which the test with game type
        // 0 relies on.
        scenes.OpenScene(scenes.CurrentSceneData<NIntent>("SLoading", "sceneNextData")!);
        _home.Line.Pass(15);
        return NContainerGame.Instance!;
    }
}
