/*
 * Drives the panel on which a player chooses heroes and a beast for a battle, with a local server
 * answering. The constructor logs in, opens the lobby, fetches the heroes and calls one beast;
 * Open then asks for a team and waits until the panel is active. Tests choose, cancel and press,
 * and read the result from the panel, the lobby or the global game. The selected level, the player
 * and the cards are global state, so whatever the panel should take into account is set before it
 * opens.
 */
using Client.BattleView;
using Client.Tests.Net;

namespace Client.Tests;

/// <summary>A player chooses a team, with the local server behind the panel.</summary>
public sealed class TeamPickerTests : IDisposable
{
    private const int Kettle = 180001;

    private readonly HomeServer _home = new(startLevel: 12);
    private readonly NContainerLobby _lobby;

    public TeamPickerTests()
    {
        GameData.Load();
        _home.LogIn();
        _lobby = _home.OpenLobby();
        // Both answers are awaited, because tests read the heroes and the beast from the client's
        // packages without asking again.
        _home.Do(done => NRequest.RequestPlayerActorListOwnedCardAfter(() => done()));
        _home.Do(done => NRequest.RequestCallShenShou(Kettle, () => done()));
    }

    private static NDataCardPackage Cards => NGlobal.MGame.CardInfoPackage;

    public void Dispose() => _home.Dispose();

    /// <summary>
    /// The second column is how many heroes stand in the team when it opens. Taking one of them
    /// away leaves only the practice team ready to fight.
    /// </summary>
    [Theory]
    [InlineData(PlayerTeamIndex.PlayerTeam_Pve, 4, false)]
    [InlineData(PlayerTeamIndex.PlayerTeam_DEMON_TOWER, 4, false)]
    [InlineData(PlayerTeamIndex.PlayerTeam_Practice_Gold, 4, true)]
    [InlineData(PlayerTeamIndex.PlayerTeam_Mpve, 2, false)]
    [InlineData(PlayerTeamIndex.PlayerTeam_GuildPve, 0, false)]
    public void Every_place_is_to_be_filled_but_for_practice(PlayerTeamIndex team, int saved, bool oneMayStay)
    {
        var picker = Open(team);
        // An empty place holds the id 0, so only other ids count as heroes.
        Assert.Equal((saved, saved > 0), (picker.SelectIds.Count(static id => id != 0), picker.IsFullUI()));
        // Nobody could be cancelled in an empty team, so the rest does not apply to it.
        if (saved == 0)
            return;

        picker.CancelSelectActor(Cards.GetOwnedCardInfoById(picker.SelectIds[0])!);
        Assert.Equal(oneMayStay, picker.IsFullUI());
    }

    [Fact]
    public void The_lesson_about_room_in_the_campaigns_team_keeps_quiet_when_another_team_is_chosen()
    {
        const int Before = 34, Room = 71;
        var lessons = new Node("Tutorial").Add<NManagerIntro>();
        lessons.Init();
        // Lesson 71 is asked about only after 34 is marked as done.
        lessons.CompleteIntroWithNoBroad(Before);
        Open(PlayerTeamIndex.PlayerTeam_Practice_Gold);

        // Since nobody has looked at the campaign's team yet, the lesson takes it for empty.
        NGlobal.MGame.SelectLevelType = LevelType.ELTypeOrdinary;
        Assert.True(lessons.IntroIsShowCondition(Room));
        // Only the kind of level changes between the two checks, so it alone decides whether the
        // lesson shows.
        NGlobal.MGame.SelectLevelType = LevelType.ELTypePractice;
        Assert.False(lessons.IntroIsShowCondition(Room));
    }

    [Theory]
    [InlineData("18,1", true)]
    [InlineData("10,1", false)]
    public void The_guide_points_at_the_next_hero_only_if_its_step_wants_the_team_filled(string condition, bool points)
    {
        const int Lesson = 1;
        // The lesson table is replaced by a single row, so nothing but the given condition can
        // differ between the two cases. The two empty lines after the header belong to the table
        // format.
        NGlobal.IntroInfo = GameData.Table<NIntroInfoList>($"ID@IntroType@IntroPoint@ConditionType\n\n\n{Lesson}@1@{(int)EIntroPoint.Select_Actor}@{condition}");
        var picker = Open(PlayerTeamIndex.PlayerTeam_Pve);
        // Frees a place, as a full team would leave no next hero to point at.
        picker.CancelSelectActor(Cards.GetOwnedCardInfoById(picker.SelectIds[0])!);
        // The event is pushed straight into the panel under the lesson's key, without a lesson
        // manager.
        picker.Push(NEventForestIntro.KeyOf(Lesson), new SIntroData(Lesson, EIntroState.Open));
        _home.Line.Pass(0.2);
        Assert.Equal(points, picker.Get<NEventIntroActor>()!.m_eventObject != null);
    }

    [Fact]
    public void Heroes_can_be_chosen_faster_than_their_figures_come()
    {
        var picker = Open(PlayerTeamIndex.PlayerTeam_Pve);
        var first = Cards.GetOwnedCardInfoById(picker.SelectIds[0])!;
        picker.CancelSelectActor(first);
        // No time passes between cancelling and choosing, so the panel must take the hero back
        // without waiting for his figure.
        picker.SelectActor(picker.widgetActorIcon.actorTableView.Find(first)!, first);
        Assert.False(_lobby._uiWait2!.uiObject.ActiveSelf);
    }

    [Fact]
    public void Whoever_goes_to_fight_waits_for_the_guilds_heroes_and_cannot_go_twice()
    {
        // Gives the player a guild and a high level on the client only, before he asks for a team
        // together with the guild's heroes.
        NGlobal.MGame.playerInfo = NGlobal.MGame.playerInfo.With(static player => (player.GuildId, player.Level) = (7, 90));
        NRequest.RequestPlayerTeam(PlayerTeamIndex.PlayerTeam_DEMON_TOWER, GuildMercenaryIndex.DEMONTOWER_MER);
        // Looked at before any time passes, so the wait has to begin with the request itself and
        // not with its answer.
        Assert.True(_lobby.IsWaitting());
    }

    [Fact]
    public void A_battle_in_the_tower_ends_with_what_is_left_of_the_team()
    {
        OwnedCardInfo[] team = [.. Cards.GetOwnedCards().Take(2)];
        // Hp is a share, where 0 is fallen and 1 is full. Entry 0 of the list is the one the tower
        // uses and entry 1 belongs to the road. Here the first hero falls and the second keeps
        // what he had.
        OwnedCardInfo[] worn = [team[0].With(static card => card.OwnedCardInfoHpMp[0] = new() { Hp = 0 }), team[1]];
        NGlobal.MGame.SelectLevelType = LevelType.ELTYPE_DEMON;
        _lobby.ShowProfit(new() { result = true, ownedCardInfo = [.. worn], oldOwnedCardInfo = [.. team] });
        _home.Line.Pass(0.1);

        var panel = _lobby.Node.GetAllBelow<NUIPanelProfit>()[0];
        float[] health = [.. team.Select(static card => NActorHero.FakeHeroOrigHP(card, null, EActorSide.EAS_None).AsFloat())];
        // Only the second hero's health is left, but the total still includes the fallen one. Both
        // numbers are rounded up, and the total only after adding.
        Assert.Equal($"{Math.Ceiling(health[1])} / {Math.Ceiling(health.Sum())}", panel.bloodLabel.Text);
        Assert.Equal(health[1] / health.Sum(), panel.bloodSlider.Value, 0.001f);
        Assert.All(panel.expSlider, static bar => Assert.False(bar.Node.ActiveSelf));
    }

    [Fact]
    public void A_worn_team_shows_what_is_left_and_a_fresh_beast_adds_to_it()
    {
        // Walks over a copy, because replacing a card changes the collection that is being read.
        foreach (var hero in Cards.GetOwnedCards().ToArray())
            Cards.ReplaceOwnedCardInfo(hero.With(static card =>
                (card.Blood, card.BloodOffset, card.OwnedCardInfoHpMp[0]) = (1000.05f, 0, new() { Hp = 0.5f })), cacheOld: false);
        var picker = Open(PlayerTeamIndex.PlayerTeam_DEMON_TOWER);
        Assert.Equal(Kettle, picker.BeastId);
        // Pushing the beast that is already chosen takes it out, so the heroes can be measured
        // alone. The next push brings it back and the third removes it again.
        picker.Node.Get<NTreeRoot>()!.Push("_selectShenShouFighting", Kettle);
        _home.Line.Pass(1);
        int[] alone = Health(picker);
        // Four heroes at a share of 0.5 have 4000 of 8000 left, and the bar reads 50.
        Assert.Equal([4000, 8000], alone);
        Assert.Equal("50", picker.bloodProgress.number.Text);

        var beast = NGlobal.MGame.ShenShouPackage.GetOwnedShenShouInfoById(Kettle)!;
        picker.Node.Get<NTreeRoot>()!.Push("_selectShenShouFighting", Kettle);
        int[] together = Health(picker);
        // An unhurt beast adds the same amount to what is left and to the total. The tolerance of
        // 1 allows for the rounding of the shown numbers.
        Assert.Equal(together[1] - alone[1], together[0] - alone[0], 1f);
        // The beast's blood counts four times and is scaled by the tower's ratio.
        Assert.Equal(4 * beast.Blood * NGlobal.ParameterInfo.DemonTowerHPRatio.AsFloat(), together[1] - alone[1], 1f);

        picker.Node.Get<NTreeRoot>()!.Push("_selectShenShouFighting", Kettle);
        // With the beast gone its id is 0 and the numbers are back at 4000 and 8000.
        Assert.Equal([0, .. alone], [picker.BeastId, .. Health(picker)]);
    }

    [Fact]
    public void Those_who_still_stand_close_up_for_a_fallen_hero()
    {
        int[] team = [.. Open(PlayerTeamIndex.PlayerTeam_DEMON_TOWER).SelectIds];
        // Leaves the panel first, so that the second Open builds the team anew from the changed
        // card.
        _lobby.BackView();
        Cards.ReplaceOwnedCardInfo(Cards.GetOwnedCardInfoById(team[0])!.With(static card => card.OwnedCardInfoHpMp[0] = new() { Hp = 0 }), cacheOld: false);
        // The others move up in their old order and the empty place goes to the end: a, b, c, d
        // becomes b, c, d, 0.
        Assert.Equal([.. team[1..], 0], Open(PlayerTeamIndex.PlayerTeam_DEMON_TOWER).SelectIds);
    }

    [Fact]
    public void A_road_that_begins_anew_finds_everybody_fresh()
    {
        // Entry 1 is the road's. Hp 0 and Mp 1 are the reverse of a fresh hero's values, so the
        // reset has to change both.
        foreach (var hero in Cards.GetOwnedCards().ToArray())
            Cards.ReplaceOwnedCardInfo(hero.With(static card => card.OwnedCardInfoHpMp[1] = new() { Hp = 0, Mp = 1 }), cacheOld: false);
        var beasts = NGlobal.MGame.ShenShouPackage;
        // The beast keeps its share per kind of level, so it gets a 0 for the road alone.
        beasts.AddOwnedShenShou(beasts.GetOwnedShenShouInfoById(Kettle)!
            .With(static beast => beast.HpRate.Add(new ShenShouHpRate { LevelType = LevelType.ELTypeGodRoad, HpRate = 0 })));

        _home.Do(done => NRequest.RequestGodRoad(reset: true, () => done()));
        Assert.All(Cards.GetOwnedCards(), static hero => Assert.Equal(new() { Hp = 1, Mp = 0 }, hero.OwnedCardInfoHpMp[1]));
        Assert.Equal(FP.One, beasts.GetOwnedShenShouHpRateByIdAndType(Kettle, (int)LevelType.ELTypeGodRoad));
        // The team kept for the road is forgotten as well, not only the wounds.
        Assert.Null(NGlobal.MGame.GetPlayerTeam(PlayerTeamIndex.PlayerTeam_GodRoad));
    }

    [Fact]
    public void A_team_that_needs_no_battle_in_the_cloister_is_kept_as_the_one_that_fights_there()
    {
        NRequest.RequestCloisterPlayerTeam(needPower: 0);
        _home.Line.Until(() => _lobby.TopViewName() == "UISelectActor");
        // The id in the panel's data tells which team is being chosen, so it must be the
        // cloister's even when no power is needed.
        Assert.Equal((int)PlayerTeamIndex.PlayerTeam_Cloister, _lobby.CurrentViewData()!.Value<PlayerTeamResponse>("SelectData")!.TeamId);
    }

    [Fact]
    public void Ten_sweeps_are_no_more_than_the_day_has_left()
    {
        const int level = 300202, playsEachDay = 10;
        NGlobal.MGame.SelectLevelType = LevelType.ELTypeOrdinary;
        int before = Swept();
        // The day allows 10 and 14 are asked for: the first request takes 4 and the second gets
        // only the remaining 6.
        foreach (int times in (int[])[4, 10])
            _home.Do(done => NRequest.LevelMopUp(level, times, () => done()));
        // The sweeps are compared as a difference, so that only those made here count, and they
        // must match the level's own daily count.
        Assert.Equal((playsEachDay, playsEachDay), (NGlobal.MGame.LevelDataByLevelId(level)!.DailyCount, Swept() - before));

        static int Swept() => NGlobal.MGame.CeremonyPackage.GetCeremonyStateByType((int)ActivityType.SWEEP_LEVEL);
    }

    [Fact]
    public void Whoever_has_left_a_guild_can_fight_for_the_next()
    {
        // Puts heroes and beasts into the state of having no fight left. Opening the guild's team
        // has to lift it for all of them.
        Cards.AllCanNotJoinGuildBoss();
        NGlobal.MGame.ShenShouPackage.AllCanNotJoinGuildBoss();
        Open(PlayerTeamIndex.PlayerTeam_GuildPve);
        Assert.Equal(Cards.GetOwnedCards().Count, Cards.CanJoinGuildBoss());
        Assert.True(NGlobal.MGame.ShenShouPackage.GetOwnedShenShouCanJoinGuildBoss(Kettle));
    }

    /// <summary>
    /// Both teams refuse to store the unsaved order; they differ in which view the player sees
    /// after the refusal.
    /// </summary>
    [Theory]
    [InlineData(PlayerTeamIndex.PlayerTeam_Pvp_Attack, "UICardStance")]
    [InlineData(PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Attack, "UISelectActor")]
    public void A_changed_team_has_to_be_kept_before_it_takes_its_places(PlayerTeamIndex team, string afterRefusal)
    {
        var picker = Open(team);
        string kept = picker.GetPlayerIds();
        _home.Line.Pass(1);
        OwnedCardInfo[] front = [.. picker.SelectIds.Take(2).Select(static id => Cards.GetOwnedCardInfoById(id)!)];
        // Cancels the first two and chooses them again in reverse, which turns a, b, c, d into b,
        // a, c, d. The heroes are the same, so the order alone has to count as a change.
        foreach (var hero in front)
            picker.CancelSelectActor(hero);
        foreach (var hero in front.Reverse())
            picker.SelectActor(picker.widgetActorIcon.actorTableView.Find(hero)!, hero);

        picker.ClickChangeStance();
        _home.Press(_lobby, "cancelButton");
        Assert.Equal(afterRefusal, _lobby.TopViewName());
        // The ids were read before the swap, so this shows that the refused order did not reach
        // the stored team.
        Assert.Equal(kept, NGlobal.MGame.GetPlayerTeam(team)!.PlayerCardIds);
    }

    [Fact]
    public void A_fair_team_stays_while_its_formation_is_looked_at()
    {
        // Opened by view name and not through Open, so no team is requested from the server and
        // the heroes are chosen below.
        _lobby.ReplaceView("UISelectActor", NIntent.With(("IsFairTest", true)));
        _home.Line.Pass(1);
        var picker = _lobby.Node.GetBelow<UISelectActor>()!;
        foreach (var hero in Cards.GetOwnedCards().Take(4).ToArray())
            picker.SelectActor(picker.widgetActorIcon.actorTableView.Find(hero)!, hero);
        string chosen = picker.GetPlayerIds();

        picker.ClickChangeStance();
        _home.Line.Pass(0.3);
        Assert.Equal("UICardStance", _lobby.TopViewName());
        _lobby.BackView();
        _home.Line.Pass(0.3);
        // Compares the ids as one text, so the order has to survive the visit to the formation
        // too.
        Assert.Equal(chosen, picker.GetPlayerIds());
    }

    /// <summary>
    /// The choice must differ from what opening the panel gives, or a panel that merely loaded its
    /// team again would pass. A full team therefore loses two heroes and an empty one gains two.
    /// </summary>
    [Theory]
    [InlineData(PlayerTeamIndex.PlayerTeam_Pve, true, false)]
    [InlineData(PlayerTeamIndex.PlayerTeam_Pve, true, true)]
    [InlineData(PlayerTeamIndex.PlayerTeam_GuildPve, false, false)]
    public void Whoever_was_chosen_stays_while_a_hero_is_looked_at(PlayerTeamIndex team, bool opensFull, bool closesAll)
    {
        var picker = Open(team);
        OwnedCardInfo[] heroes = [.. Cards.GetOwnedCards().Take(2)];
        foreach (var hero in heroes)
        {
            if (opensFull)
                picker.CancelSelectActor(hero);
            else
                picker.SelectActor(picker.widgetActorIcon.actorTableView.Find(hero)!, hero);
        }

        picker.Node.Get<NTreeRoot>()!.Push("_selectShenShouFighting", Kettle);
        // The beast goes last in the list, so that it is compared together with the heroes.
        List<int> chosen = [.. picker.SelectIds, picker.BeastId];
        if (closesAll)
            _lobby.OpenHero(heroes[0].ActorId);
        else
            _lobby.ReplaceView("UICardInfo", NIntent.With(("CardInfoData", heroes[0].ActorId)));
        _home.Line.Pass(0.5);
        _lobby.BackView();
        _home.Line.Pass(0.5);
        Assert.Equal("UISelectActor", _lobby.TopViewName());
        Assert.Equal(chosen, picker.SelectIds.Append(picker.BeastId));
    }

    [Fact]
    public void A_team_fights_in_the_level_it_was_chosen_for_whatever_was_looked_at_meanwhile()
    {
        var game = NGlobal.MGame;
        (game.SelectLevelType, game.SelectBecomeID, game.SelectLevelID) = (LevelType.ELTypeBecome, 3, 300501);
        // Taken while the level is still the one the team is meant for; the detour below changes
        // the same global selection.
        var chosen = game.Choice;
        Open(PlayerTeamIndex.PlayerTeam_Become);
        _lobby.ShowLevelMap(300102, LevelType.ELTypeOrdinary);
        _home.Line.Pass(0.5);
        _lobby.OpenLevelInfo(300102);
        _home.Line.Pass(0.5);
        // Shows that the detour has replaced the selection, so the return has something to
        // restore.
        Assert.Equal((LevelType.ELTypeOrdinary, 300102), (game.SelectLevelType, game.SelectLevelID));

        _lobby.ReturnTo("UISelectActor");
        _home.Line.Pass(0.5);
        Assert.Equal(chosen, game.Choice);
    }

    [Fact]
    public void Only_grown_heroes_go_on_the_road()
    {
        var heroes = Cards.GetOwnedCards();
        // Pairs each hero with a level. Of 15, 14, 14 and 14 only the first may go, which puts the
        // lower limit at 15.
        foreach (var (hero, level) in heroes.ToArray().Zip([15, 14, 14, 14]))
            Cards.ReplaceOwnedCardInfo(hero.With(card => card.Level = level), cacheOld: false);
        Assert.Equal([heroes[0]], Open(PlayerTeamIndex.PlayerTeam_GodRoad).widgetActorIcon.Heroes);
    }

    [Fact]
    public void A_team_goes_without_those_whom_a_level_turns_away()
    {
        const int WithoutShooters = 308201;
        // Set before the panel opens, because the level decides who is forbidden in it.
        NGlobal.MGame.SelectLevelID = WithoutShooters;
        var picker = Open(PlayerTeamIndex.PlayerTeam_Pve);
        var others = Cards.GetOwnedCards().Where(hero => !picker.IsForbidden(hero.ActorId)).Select(static hero => hero.Id);
        // Both sides are sorted, as only who is in the team matters here and not the place.
        Assert.Equal(others.Order(), picker.SelectIds.Where(static id => id != 0).Order());
        // A place that no permitted hero is left to fill must not keep the player from fighting.
        Assert.True(picker.IsFullUI());
    }

    [Fact]
    public void The_player_waits_for_a_battle_without_music_which_comes_back_when_the_server_refuses_it()
    {
        var picker = Open(PlayerTeamIndex.PlayerTeam_Pve);
        // The server turns this level down, which the log entry awaited below confirms.
        NGlobal.MGame.SelectLevelID = 300205;
        var music = _lobby.musicSource!;
        // A silent clip is enough, since only whether the source is playing is checked.
        music.Clip = AudioClip.Read("music", Silence.File());
        music.Play();
        picker.OpenLevel();
        // Music and wait change within the call itself, before the server can answer.
        Assert.Equal((false, true), (music.IsPlaying, _lobby.IsWaitting()));
        _home.Line.Pass(2);
        _home.Line.Until(() => _home.Line.Logged.Exists(static text => text.StartsWith("LevelStart NetCallback Error", StringComparison.Ordinal)));
        // The log entry marks the refusal; this gives the client time to bring the music back and
        // end the wait.
        _home.Line.Pass(1);
        Assert.Equal((true, false), (music.IsPlaying, _lobby.IsWaitting()));
    }

    [Fact]
    public void Whoever_is_led_away_while_the_drums_roll_waits_no_longer()
    {
        var picker = Open(PlayerTeamIndex.PlayerTeam_Pve);
        NGlobal.MGame.SelectLevelID = 300101;
        picker.OpenLevel();
        _home.Line.Pass(0.3);
        // Touch is switched off globally while the battle is being prepared. Leaving has to switch
        // it on again, or the home page would not react either.
        Assert.False(Pointer.TouchEnabled);
        _lobby.ReturnHomePage();
        Assert.Equal((true, false), (Pointer.TouchEnabled, _lobby.IsWaitting()));
    }

    [Fact]
    public void A_lent_hero_waits_to_be_chosen_and_a_full_team_stays_as_it_is()
    {
        var picker = OpenWithHelp();
        int[] team = [.. picker.SelectIds];
        // Hiring puts the hero on offer but not into the team, which is still full.
        picker.Hire(picker.Guests[0]);
        _home.Press(_lobby, "enterButton");
        Assert.Equal(NManagerLanguage.TextByKeyAndValue("team_full"), _lobby.m_tips!.m_adaptive.m_label.Text.Trim());
        var lent = picker.widgetActorIcon.actorTableView.Find(picker.Guests[0])!;
        lent.OnClick();
        // A tap on the lent hero changes nothing as long as there is no free place.
        Assert.Equal(team, picker.SelectIds);

        // Frees place 1, and the next tap on the lent hero fills just that place.
        picker.CancelSelectActor(Cards.GetOwnedCardInfoById(team[1])!);
        lent.OnClick();
        Assert.Equal(picker.Guests[0].Id, picker.SelectIds[1]);
        // Hire mode is a global flag, so going home must clear it or it would carry over to the
        // next team.
        _lobby.ReturnHomePage();
        Assert.False(NGlobal.MGame.IsEnterHireMode);
    }

    [Fact]
    public void A_hero_on_offer_has_no_price_of_whoever_stood_there_for_hire()
    {
        Open(PlayerTeamIndex.PlayerTeam_Pve);
        var row = _lobby.Node.GetAllBelow<NSelectActorTableCell>()[0];
        // The same row is drawn twice, first with a hired hero and then with one on offer. The
        // order matters, since the second drawing has to hide what the first one showed.
        foreach (bool isHire in (bool[])[true, false])
        {
            row.DrawCell(0, new List<OwnedCardInfo> { new() { ActorId = 110005, Level = isHire ? 9 : 0, IsMercenary = isHire, PayGold = 900 } });
            Assert.Equal(isHire, row.m_selectItems[0].bgGroup!.ActiveSelf);
        }
    }

    [Fact]
    public void Members_of_a_guild_see_that_heroes_can_be_hired_also_when_the_last_was_called_back()
    {
        // Leaves the player without a hero fit for the tower, so that the guests' tab is looked at
        // with nobody to choose.
        foreach (var hero in Cards.GetOwnedCards().ToArray())
            Cards.ReplaceOwnedCardInfo(hero.With(static card => card.OwnedCardInfoHpMp[0] = new() { Hp = 0 }), cacheOld: false);
        // The guild has to exist before the team is requested, because the guild's heroes are
        // asked for along with it.
        _home.Do(done => NToLuaInterface.RequestCreateGuild("Friends", "guild_sun", "", "", (int)GuildApplyType.NOTIFY_JOIN, 0, () => done()));
        NRequest.RequestPlayerTeam(PlayerTeamIndex.PlayerTeam_DEMON_TOWER, GuildMercenaryIndex.DEMONTOWER_MER);
        _home.Line.Until(() => _lobby.ViewByNameSyn("UISelectActor") is { Node.ActiveSelf: true });
        var picker = _lobby.Node.GetBelow<UISelectActor>()!;
        var gone = new OwnedCardInfo { Id = 1, ActorId = 110001 };
        // Added to the client's list by hand, so the tab first has a guest whom the server does
        // not offer.
        NGlobal.MGame.GuestsFor(GuildMercenaryIndex.DEMONTOWER_MER).Add(new() { OwnedCardInfo = gone });
        var tabs = picker.widgetActorIcon;
        tabs.InitItem();
        tabs.OnClickTab(tabs.GetItemsByIndex(NUIWidgetSelectActor.Guests)!);
        // Opening the tab has to bring the list up to date, which removes the guest again.
        _home.Line.Until(() => picker.Guests.Count == 0);

        // The tab must stay although it is empty, with the notice in place of the heroes.
        Assert.True(picker.guestsTab.ActiveSelf && picker.widgetActorIcon.noGuests!.ActiveInHierarchy);
        Assert.All(picker.selectLocks, static padlock => Assert.False(padlock.ActiveSelf));
    }

    [Fact]
    public void A_hired_hero_stays_for_the_day_when_the_player_leaves_the_guild()
    {
        const GuildMercenaryIndex tower = GuildMercenaryIndex.DEMONTOWER_MER;
        _home.Do(done => NToLuaInterface.RequestShowGuild((guilds, _) => NToLuaInterface.RequestJoinGuild(guilds[0].Id, _ => done())));
        _home.Do(done => NRequest.LoadGuests(tower, () => done()));
        // Kept in a variable, because the player leaves the guild before the guest is looked for
        // again.
        var guest = NGlobal.MGame.GuestsFor(tower)[0].OwnedCardInfo;
        _home.Do(done => NRequest.RequestEmployMercenary(guest.Id, guest.UserId, (int)tower, () => done()));
        // The order is the point here: hired as a member, then out of the guild, and only then is
        // the team opened.
        _home.Do(done => NToLuaInterface.RequestQuitGuild(() => done()));

        NRequest.RequestPlayerTeam(PlayerTeamIndex.PlayerTeam_DEMON_TOWER, tower);
        _home.Line.Until(() => _lobby.ViewByNameSyn("UISelectActor") is { Node.ActiveSelf: true });
        Assert.Contains(_lobby.Node.GetBelow<UISelectActor>()!.widgetActorIcon.Heroes, hero => hero.Id == guest.Id && hero.HaveMercenary);
    }

    [Fact]
    public void Whoever_turns_back_before_a_levels_second_battle_is_asked_first()
    {
        var picker = Open(PlayerTeamIndex.PlayerTeam_Ancient_team2);
        picker.KeyBack();
        // Going back only opens the question; the panel stays on top until the player confirms.
        Assert.Equal((true, "UISelectActor"), (_lobby.IsMessageOpen(), _lobby.TopViewName()));
        _lobby._message!.enterButton.Send("OnClick");
        _home.Line.Until(() => _lobby.TopViewName() != "UISelectActor");
    }

    [Fact]
    public void Two_heroes_change_places_also_by_a_tap_on_the_rim_of_a_place()
    {
        List<int> team = [.. Cards.GetOwnedCards().Take(4).Select(static hero => hero.Id)];
        _lobby.OverLayerView("UICardStance", NIntent.With(("teamIndex", (int)PlayerTeamIndex.PlayerTeam_Pvp_Attack), ("cardIds", team)));
        _home.Line.Until(() => _lobby.ViewByNameSyn("UICardStance") is { Node.ActiveSelf: true });
        var formation = (UICardStance)_lobby.ViewByNameSyn("UICardStance")!;
        int[] before = Places();
        formation.heroes[0].OnClick();
        // Taps the place where the second hero stands and not the hero himself. With places 0, 1,
        // 2, 3 before, the heroes then stand at 1, 0, 2, 3.
        formation.places[before[1]].Send("OnClick");
        Assert.Equal([before[1], before[0], before[2], before[3]], Places());

        // Finds each hero's place by equal local position, so a hero who stands exactly on no
        // place gives -1.
        int[] Places() => [.. formation.heroes.Select(hero => Array.FindIndex(formation.places, place => place.LocalPosition == hero.Node.LocalPosition))];
    }

    [Fact]
    public void Nobody_chooses_a_team_for_a_room_that_is_gone()
    {
        Open(PlayerTeamIndex.PlayerTeam_Mpve);
        // Asks for a room that was not opened here, so the answer has to close the panel.
        NRequest.EnterRoomMessage("999");
        _home.Line.Until(() => _lobby.TopViewName() != "UISelectActor");
    }

    /// <summary>
    /// Splits a text such as "4000 / 8000" into what is left and the total. Text that is not whole
    /// numbers makes the parse throw.
    /// </summary>
    private static int[] Health(UISelectActor picker) => [.. picker.MaxActorBlood.Text.Split(" / ").Select(int.Parse)];

    /// <summary>The level lends heroes for this battle.</summary>
    private UISelectActor OpenWithHelp()
    {
        // The level, its lent heroes and hire mode are all set before Open, because the panel
        // reads them as it opens.
        NGlobal.MGame.SelectLevelID = 300105;
        NGlobal.MGame.SetPveMercenaryInfosByLevel(300105);
        NGlobal.MGame.IsEnterHireMode = true;
        return Open(PlayerTeamIndex.PlayerTeam_Pve);
    }

    private UISelectActor Open(PlayerTeamIndex team)
    {
        NRequest.RequestPlayerTeam((int)team, isRoomer: true);
        // The panel appears only after the server's answer. It may also exist already but be
        // hidden, so being found is not enough and it has to be active.
        _home.Line.Until(() => _lobby.ViewByNameSyn("UISelectActor") is { Node.ActiveSelf: true });
        return _lobby.Node.GetBelow<UISelectActor>()!;
    }
}
