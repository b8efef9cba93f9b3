/*
 * Walks through the lobby's hero pages by tapping nodes that are found by name. The constructor
 * logs in, opens the lobby and goes to `UICardPackage`, which is where each test starts. `Press`
 * taps, waits for a condition if one is given and then lets a second pass; `Shown` and `Text` read
 * what is visible afterwards. The game's state is shared through `NGlobal.MGame`, and many tests
 * overwrite a hero, the bag or the player's level there to reach a situation without playing up to
 * it.
 */
using Client.BattleView;
using Client.Tests.Net;

namespace Client.Tests;

/// <summary>A newcomer looks after the heroes, with the game's scripts and the local server.</summary>
public sealed class HeroPageTests : IDisposable
{
    private const int Corin = 110001;
    private const int Tamsin = 110002;
    private const int Quill = 110004;
    private const int Garrick = 110005;
    /// <summary>
    /// Stones of a hero whom the newcomer doesn't own yet; ten of them are enough to call him.
    /// </summary>
    private const int GarricksStone = 220005;
    private const int AnyHerosStone = 220999;

    private readonly HomeServer _home = new();
    private readonly GameScripts _scripts;
    private readonly NContainerLobby _lobby;

    public HeroPageTests()
    {
        GameData.Load();
        // Created after the tables are loaded and before the lobby is opened, so the pages find
        // their scripts from the start.
        _scripts = new(_home);

        _home.LogIn();
        _lobby = _home.OpenLobby();
        Press("heroes", () => _lobby.TopViewName() == "UICardPackage");
    }

    /// <summary>
    /// Looked up anew on each use, because a change replaces the entry in the package. A `Hero`
    /// that was kept in a variable goes on showing the old values, which tests use for comparison.
    /// </summary>
    private static OwnedCardInfo Hero => NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(Tamsin)!;

    private string Tip => _lobby.m_tips!.m_adaptive.m_label.Text.Trim();

    public void Dispose()
    {
        // Goes before the server that it was created with.
        _scripts.Dispose();
        _home.Dispose();
    }

    [Fact]
    public void A_weak_team_learns_what_it_lacks_and_goes_there()
    {
        _lobby.CallScript("OpenMinPowerPanel");
        _home.Line.Until(() => _lobby.Node.Descendant("UILuaStrengthen")?.Descendant("row1") != null);
        Assert.Equal(("Gear", "Skills"), (Text("UILuaStrengthen/row1/name"), Text("UILuaStrengthen/row4/name")));
        Press("UILuaStrengthen/row1/go", () => _lobby.TopViewName() == "UICardInfo");
        Assert.NotNull(Shown("wear"));
    }

    [Fact]
    public void A_task_leads_to_the_hero_who_can_do_it()
    {
        // Nobody has a skill to raise yet, so the task opens no hero's page and the list stays on
        // top.
        NGlobal.MTask!.GotoKind((int)ActivityType.SKILL_CONSUME_COUNT, 0);
        Pass(1);
        Assert.Equal("UICardPackage", _lobby.TopViewName());

        var heroes = NGlobal.MGame.CardInfoPackage;
        // A skill cannot rise above its hero's level, so level 3 makes Quill the one for whom the
        // task can be done.
        heroes.ReplaceOwnedCardInfo(heroes.GetOwnedCardInfo(Quill)!.With(static hero => hero.Level = 3), cacheOld: false);
        NGlobal.MTask.GotoKind((int)ActivityType.SKILL_CONSUME_COUNT, 0);
        _home.Line.Until(() => _lobby.TopViewName() == "UICardInfo");
        Pass(1);
        Assert.EndsWith("Quill Vane", Text("UICardInfo/name"));
        Assert.NotNull(Shown("m_skillItems1"));

        // Also from a page that was reached from a hero, and back there.
        _lobby.ReplaceView("UIStuffPackage");
        Pass(1);
        NGlobal.MTask.GotoKind((int)ActivityType.SKILL_CONSUME_COUNT, 0);
        _home.Line.Until(() => _lobby.TopViewName() == "UICardInfo");
        Pass(1);
        Assert.NotNull(Shown("m_skillItems1"));
        _lobby.BackView();
        Pass(1);
        Assert.Equal("UIStuffPackage", _lobby.TopViewName());
    }

    [Fact]
    public void A_hero_drinks_dresses_rises_and_learns_and_the_page_follows()
    {
        OpenPageOf(Tamsin);
        int power = int.Parse(Text("power"));
        Press("potion0/drink", () => Hero.Level > 1);
        Assert.Equal($"Level {Hero.Level}", Text("levelNow"));
        Assert.True(int.Parse(Text("power")) > power);

        Press("tab1");
        // The button `wear` changes its role: the first tap fills all six slots, after which its
        // word is "Raise quality" and the next tap uses the gear up.
        Press("wear", () => Hero.EquipedItemSeq.Seq.Count == 6);
        Assert.Equal(("All on. A higher quality uses them up.", "Raise quality"), (Text("worn"), Text("wear/word")));
        // Read after dressing and just before the quality rises, since the page shows the strength
        // on both sides of that single step.
        string before = Text("power");
        Press("wear", () => Hero.Quality == 20);
        // The back key misses nothing of what has become of the hero.
        _home.Line.Until(() => _lobby.ViewByNameSyn("UICardQualityUp") is { Node.ActiveSelf: true });
        _lobby.ViewByNameSyn("UICardQualityUp")!.KeyBack();
        Pass(1);
        Assert.Equal((before, Text("power")), (Text("fight/m_label1"), Text("fight/m_label2")));
        // On this page the back key doesn't close anything yet, but goes on to the skill that was
        // learnt. Only `go` closes it.
        _lobby.ViewByNameSyn("UIQualityUp")!.KeyBack();
        Pass(1);
        Assert.Equal("Sparks Fly", Text("m_desc"));
        Press("UIQualityUp/go");
        // The six pieces were used up by the rise and the bag has no others for the new quality,
        // so the tap ends in a tip.
        Press("wear");
        Assert.StartsWith("Nothing in the bag fits.", Tip);

        Press("tab3");
        int points = NGlobal.MGame.syncSkill.SkillPoint;
        // Sent directly instead of through `Press`, which would let a second pass. The level and
        // the points must change at the tap itself, and the same check after `Pass` shows that the
        // server's answer doesn't count it twice.
        Shown("m_skillItems1/m_addButton").Send("OnClick");
        Assert.Equal((2, points - 1), (Hero.Skill2Level, NGlobal.MGame.syncSkill.SkillPoint));
        Pass(1);
        Assert.Equal((2, points - 1), (Hero.Skill2Level, NGlobal.MGame.syncSkill.SkillPoint));
        Assert.Equal("LV.2", Text("m_skillItems1/m_skillLevel"));
        Assert.Equal("From fine quality on", Text("m_skillItems2/opens"));
        Press("m_skillItems1");
        Assert.Contains("Sparks: 80%+", Text("m_skillDesc"));

        Press("tab2");
        Press("addStar");
        Assert.Equal("Some stones are still missing.", Tip);
    }

    [Theory]
    [InlineData(13, "No more for now: your own level has to reach 15 first.")]
    [InlineData(20, "It cannot rise any further now.")]
    public void A_hero_who_has_learnt_enough_tells_from_which_level_on_there_is_more(int level, string tip)
    {
        OpenPageOf(Tamsin);
        // The player's level limits the heroes. At 13 the tip names 15 as the next level that
        // allows more, while at 20 there is nothing further to name.
        NGlobal.MGame.playerInfo.Level = level;
        var heroes = NGlobal.MGame.CardInfoPackage;
        // Far more experience than the hero can take, so that the potion below is refused instead
        // of drunk.
        heroes.ReplaceOwnedCardInfo(heroes.CardAddExp(Hero, 1_000_000), cacheOld: false);
        Press("potion0/drink");
        Assert.Equal(tip, Tip);
    }

    [Fact]
    public void Stones_that_any_hero_could_use_are_spent_only_after_a_question()
    {
        NGlobal.MGame.StuffInfoPackage.ReplaceStuffInfo(new() { Id = AnyHerosStone, ItemId = AnyHerosStone, Count = 25 });
        OpenPageOf(Tamsin);
        Press("tab2");
        Press("addStar", _lobby.IsMessageOpen);
        // 25 stones are in the bag, but the question names the 20 that would be spent.
        Assert.Contains("20 x Skipping Stone", _lobby._message!.contentLabel.Text);
    }

    [Fact]
    public void Skills_that_rose_at_the_tap_fall_back_when_the_server_refuses()
    {
        OpenPageOf(Tamsin);
        Press("tab3");
        // Remembers all three values that a raised skill touches, because a refusal has to restore
        // them together.
        var (gold, hero, points) = (NGlobal.MGame.playerInfo.Gold, Hero, NGlobal.MGame.syncSkill.SkillPoint);

        // No skill gets ahead of its hero, who hasn't learnt anything yet.
        var raise = Shown("m_skillItems0").GetBelow<NEventSkillAddPoint>()!;
        // Two taps without any time between them: the client counts both at once, before the
        // server has answered the first.
        raise.ButtonAddPoint();
        raise.ButtonAddPoint();
        Assert.Equal((hero.Skill1Level + 2, points - 2), (Hero.Skill1Level, NGlobal.MGame.syncSkill.SkillPoint));
        // Waits for the hero to equal the remembered one again, which happens only when the
        // refusal has arrived and been applied.
        _home.Line.Until(() => Hero == hero);
        Assert.Equal((gold, points, "LV.1"), (NGlobal.MGame.playerInfo.Gold, NGlobal.MGame.syncSkill.SkillPoint, Text("m_skillItems0/m_skillLevel")));
        Assert.Equal("It cannot rise any further now.", Tip);
    }

    [Fact]
    public void The_page_goes_on_to_another_hero_without_a_way_back()
    {
        OpenPageOf(Tamsin);
        Press("tab3");
        Press("m_skillItems0");
        // Keeps the node itself, as `Shown` finds only visible ones and would throw later, when
        // the explanation has to be gone.
        var explained = Shown("m_skillDesc");
        Press("tab2");
        string name = Text("UICardInfo/name");
        // Any face that isn't chosen will do. The tab of the stars has to stay open for the new
        // hero, while the skill's explanation must not come back with its tab.
        Press(_lobby.Node.GetAllBelow<HeroFace>().Find(static face => !face.chosen.ActiveSelf)!.Node);
        Assert.NotEqual(name, Text("UICardInfo/name"));
        Assert.True(Shown("addStar").ActiveInHierarchy);
        Press("tab3");
        Assert.False(explained.ActiveInHierarchy);
        Assert.Single(_lobby.Node.GetAllBelow<HeroFace>(), static face => face.chosen.ActiveSelf);
    }

    /// <summary>
    /// Garrick's stones lead to his preview. The other kind belongs to no single hero, so the
    /// shop's panel stays on top.
    /// </summary>
    [Theory]
    [InlineData(GarricksStone, "UIRibbonPreviewPanel")]
    [InlineData(AnyHerosStone, "UIBuyItemPanel")]
    public void The_shop_tells_whose_stones_it_sells_if_they_are_somebodys(int stone, string shown)
    {
        _lobby.OverLayerView("UIBuyItemPanel", NIntent.With(("_buyItemIdData", stone)));
        Pass(0.5);
        _lobby.Node.GetBelow<NUIBuyItemPanel>()!.OnOpenTips();
        Pass(0.5);
        Assert.Equal(shown, _lobby.TopViewName());
    }

    [Fact]
    public void A_hero_is_called_wherever_he_is_shown_once_there_are_stones_enough()
    {
        _lobby.CallScript("OpenRibbonPreviewPanel", Garrick);
        Pass(0.5);
        Assert.Equal("Where to find", Text("UIRibbonPreviewPanel/ways/word"));
        _lobby.BackView();
        // Fills the bag while the preview is closed. Opened again, the same button offers the call
        // instead of the places where stones are found.
        NGlobal.MGame.StuffInfoPackage.ReplaceStuffInfo(new() { Id = GarricksStone, ItemId = GarricksStone, Count = 10 });
        _lobby.CallScript("OpenRibbonPreviewPanel", Garrick);
        Pass(0.5);
        Assert.Equal("Call", Text("UIRibbonPreviewPanel/ways/word"));
        Press("UIRibbonPreviewPanel/ways", _lobby.IsMessageOpen);
        Assert.Contains("Call this hero now?", _lobby._message!.contentLabel.Text);
    }

    [Theory]
    [InlineData(true, "UIRibbonPreviewPanel")]
    [InlineData(false, "UILevelMap")]
    public void Only_a_lent_hero_who_has_helped_to_win_offers_to_stay(bool hasHelped, string shown)
    {
        var game = NGlobal.MGame;
        (game.SelectLevelType, game.SelectLevelID) = (LevelType.ELTypeOrdinary, 300105);
        // Fills `pveMercenaryInfos`, from which the lent hero is taken two lines below.
        game.SetPveMercenaryInfosByLevel(300105);
        game.IsEnterHireMode = true;
        var lent = game.pveMercenaryInfos[0].OwnedCardInfo!;
        game.ChooseCardForPveMercenary(lent);
        // Empties the list of those who fought, so that the condition below alone decides whether
        // the lent hero was among them. Both rows are a win.
        game.ClearPveCardList();
        if (hasHelped)
            game.AddPveCardList(lent.With(static hero => hero.IsMercenary = true));
        _lobby.ShowProfit(new() { result = true, ownedCardInfo = [], oldOwnedCardInfo = [] });
        Pass(0.5);
        _lobby.Node.GetBelow<NUIPanelProfit>()!.CloseProfit();

        // Whatever was asked for before this has been answered, too.
        _home.Do(done => NRequest.RequestHeroPacketForActorId(lent.ActorId, _ => done()));
        Pass(0.5);
        Assert.Equal(shown, _lobby.TopViewName());
    }

    [Fact]
    public void What_belongs_into_a_slot_is_put_on_or_looked_for()
    {
        OpenPageOf(Tamsin);
        Press("slots0");
        // The nodes count slots from 0, but the hero's list counts them from 1, so `slots0` is
        // found there as 1.
        Press("m_ButtomCompose", () => Hero.EquipedItemSeq.Seq.Contains(1));
        Assert.Equal("UICardInfo", _lobby.TopViewName());

        // Another hero lacks now what this one has taken.
        _lobby.BackView();
        Pass(0.5);
        OpenPageOf(Quill);
        Press("slots0");
        Press("m_ButtonGetToWay");
        var places = Shown("places").GetAllBelow<NWayTableCell>();
        // An empty text means that the level is open. A tap on a closed place gives just a tip and
        // keeps the page, so the open one can be tapped next.
        Assert.Equal(["", "Not open yet", "Not open yet"], places.Take(3).Select(place => place.m_levelCount.Text));
        Press(places[1].Node);
        Assert.Equal("Win the levels before this one first.", Tip);
        Press(places[0].Node);
        Assert.Equal("UILevelMap", _lobby.TopViewName());
    }

    [Fact]
    public void Whoever_was_told_where_a_part_is_found_comes_back_to_what_it_is_for()
    {
        NGlobal.MGame.CardInfoPackage.ReplaceOwnedCardInfo(Hero.With(static hero => hero.Quality = 20), cacheOld: false);
        _lobby.OverLayerView("UIEquipment", NIntent.With(("_cardId", Tamsin), ("EquipmentIndexData", 1)));
        Pass(0.5);
        Press("m_ButtomRule");
        Press("m_widStuff0");
        Assert.True(Shown("places").Descendant("found")!.ActiveInHierarchy);
        // The list of places takes the room of what the part is needed for. After the visit to the
        // map, the recipe has to be back instead of that list.
        Assert.False(_lobby.ViewByNameSyn("UIEquipment")!.Node.Descendant("need")!.ActiveSelf);
        _lobby.OverLayerView("UILevelMap");
        Pass(0.5);
        _lobby.BackView();
        Pass(0.5);
        Assert.True(Shown("recipe").Descendant("made")!.ActiveInHierarchy);
    }

    /// <summary>
    /// The price is 300: one coin less puts the colour code for red before it, and the exact sum is
    /// already enough.
    /// </summary>
    [Theory]
    [InlineData(299, "[FF0000]300")]
    [InlineData(300, "300")]
    public void A_recipe_tells_whether_the_gold_is_there_before_one_buys_parts(int gold, string price)
    {
        NGlobal.MGame.CardInfoPackage.ReplaceOwnedCardInfo(Hero.With(static hero => hero.Quality = 20), cacheOld: false);
        _lobby.OverLayerView("UIEquipment", NIntent.With(("_cardId", Tamsin), ("EquipmentIndexData", 1)));
        Pass(0.5);
        // Changed while the page is open but before its recipe is, so the price must be judged
        // when the recipe is shown.
        NGlobal.MGame.playerInfo.Gold = gold;
        Press("m_ButtomRule");
        Assert.Equal(price, Shown("recipe").Descendant("price")!.Get<Label>()!.Text);
    }

    [Fact]
    public void A_recipe_offers_the_crate_that_has_the_pieces_it_lacks()
    {
        const int blade = 213001, pieces = 223001, crate = 230031;
        var bag = NGlobal.MGame.StuffInfoPackage;
        bag.ReplaceStuffInfo(new() { Id = crate, ItemId = crate, Count = 2 });
        _lobby.OverLayerView("UITalentPropDetail", NIntent.With(("StuffID", blade)));
        Pass(0.5);
        Press("m_ButtomRule");
        Assert.Equal("x2", Text("m_OpenBoxBtn/count"));
        bag.ReplaceStuffInfo(new() { Id = pieces, ItemId = pieces, Count = 5 });
        // The recipe is already open, so it has to be told that the bag has changed. With five
        // pieces there it lacks none, and the crate disappears although two are still in the bag.
        NForestRoot.Broadcast("_stuffUpdate");
        Assert.False(Shown("recipe").Descendant("chest")!.ActiveSelf);
    }

    [Fact]
    public void The_bar_shows_the_next_heros_experience_after_one_has_learnt_all()
    {
        OpenPageOf(Tamsin);
        Press("potion0/drink", () => Hero.Exp == 60);
        var bar = Shown("learning").Get<NEventSlider>()!;
        // 60 points fill 0.4 of the bar, so this level takes 150. The tolerance allows for the
        // rounding of a float.
        Assert.Equal(0.4f, bar.Value, 0.01f);
        Press("potion0/drink", () => NGlobal.MGame.CardInfoPackage.CardIsMaxExp(Hero));
        Assert.False(bar.Node.ActiveSelf);
        // Changes the hero on the open page. The bar was hidden for the one who had learnt all, so
        // it must be switched on again and must not keep the old value.
        _lobby.ViewByNameSyn("UICardInfo")!.Push("_chooseHero", Corin);
        Assert.Equal((true, 0), (bar.Node.ActiveSelf, bar.Value));
    }

    [Fact]
    public void Diamonds_bring_potions_that_the_bag_lacks()
    {
        const int fizz = 230002;
        _home.Do(done => NRequest.ShowMailReq(() => done()));
        // The newcomer's mails are accepted before the diamonds are counted, so the difference at
        // the end is the price of the potions and nothing else.
        _home.Do(done => NRequest.ClickAcceptMailRequst([.. NGlobal.MGame.MailPackage.MailIds()], () => done()));
        int diamonds = NGlobal.MGame.playerInfo.Rmb;
        OpenPageOf(Tamsin);
        Press("potion1/drink", _lobby.IsMessageOpen);
        _lobby._message!.ButtonOk();
        // All five are still there: agreeing to the question buys the potions, but doesn't drink
        // one.
        _home.Line.Until(() => NGlobal.MGame.StuffInfoPackage.ItemCount(fizz) == 5);
        Assert.Equal(diamonds - 5 * NGlobal.SysItemInfoList[fizz]!.RMBValue, NGlobal.MGame.playerInfo.Rmb);
    }

    [Fact]
    public void Potions_from_the_bag_work_at_once_and_reach_the_server_together()
    {
        const int potion = 230001;
        var data = NIntent.Create();
        data.Push("_dataId", potion);
        data.Push("_count", 2);
        _lobby.OverLayerView("UIAddExp", data);
        Pass(0.5);
        foreach (int actor in (int[])[Tamsin, Corin])
            Press(_lobby.Node.GetAllBelow<NEventHeroAddExp>().Find(hero => hero.ActorId == actor)!.Node.GetBelow<Button>()!.Node);
        // Tamsin has already learnt, but after two taps the bag still shows 3. Only leaving the
        // page settles the potions with the server, and 3 - 2 leaves the 1 that is awaited below.
        Assert.Equal((3, 60, 3), (Hero.Level, Hero.Exp, NGlobal.MGame.StuffInfoPackage.ItemCount(potion)));

        _lobby.BackView();
        _home.Line.Until(() => NGlobal.MGame.StuffInfoPackage.ItemCount(potion) == 1);
        Assert.Equal((3, 60), (Hero.Level, Hero.Exp));
    }

    [Fact]
    public void What_heroes_have_learnt_is_undone_when_the_server_refuses_the_potions()
    {
        var heroes = NGlobal.MGame.CardInfoPackage;
        OwnedCardInfo[] before = [.. heroes.GetOwnedCards()];
        // The bag holds fewer by now.
        _lobby.OverLayerView("UIAddExp", NIntent.With(("_dataId", 230001), ("_count", 9)));
        Pass(0.5);
        foreach (var hero in _lobby.Node.GetAllBelow<NEventHeroAddExp>().FindAll(static row => row.Node.ActiveInHierarchy))
            Press(hero.Node.GetBelow<Button>()!.Node);
        // Makes sure that each hero has changed; otherwise the comparison after the refusal would
        // prove nothing.
        Assert.DoesNotContain(heroes.GetOwnedCards(), before.Contains);

        _lobby.BackView();
        // Compares the whole list, so the heroes must return to their old values and also to their
        // old order.
        _home.Line.Until(() => heroes.GetOwnedCards().SequenceEqual(before));
    }

    [Fact]
    public void A_lesson_gives_potions_to_a_hero_of_the_team_who_can_still_learn()
    {
        var heroes = NGlobal.MGame.CardInfoPackage;
        var data = NIntent.Create();
        data.Push("_dataId", 230001);
        _lobby.OverLayerView("UIAddExp", data);
        Pass(0.5);
        var rows = _lobby.Node.GetBelow<NHeroTableData>()!;
        var owned = heroes.GetOwnedCards();
        // The team is made of the owned heroes 3, 1 and 2, in this order, and hero 1 then learns
        // all there is. Place 0 gives row 3, place 1 skips the full hero and gives row 2, place 2
        // gives row 2, and place 3 has nobody, hence -1.
        NGlobal.MGame.SetPlayerTeam(PlayerTeamIndex.PlayerTeam_Pve, $"{owned[3].Id};{owned[1].Id};{owned[2].Id}", 1, "", 0);
        heroes.ReplaceOwnedCardInfo(heroes.CardAddExp(owned[1], 10_000), cacheOld: false);
        Assert.Equal([3, 2, 2, -1], Enumerable.Range(0, 4).Select(rows.HeroIndexByPlayerIndex));
    }

    /// <summary>
    /// The hero has level 5, which is also the limit for skills. With 1 and 1 the first skill can
    /// rise, with 5 and 1 only the second, and with 5 and 5 none, so there is no node to point at.
    /// </summary>
    [Theory]
    [InlineData(1, 1, "m_skillItems0")]
    [InlineData(5, 1, "m_skillItems1")]
    [InlineData(5, 5, null)]
    public void The_lesson_on_skills_comes_for_any_that_can_be_raised(int active, int other, string? shown)
    {
        var heroes = NGlobal.MGame.CardInfoPackage;
        heroes.ReplaceOwnedCardInfo(heroes.GetOwnedCardInfo(Corin)!.With(hero =>
            (hero.Level, hero.Quality, hero.Skill1Level, hero.Skill2Level) = (5, 20, active, other)), cacheOld: false);
        OpenPageOf(Corin);
        Press("tab3");

        const int lastStep = 75;
        // Takes the kind of skill from the last condition of that step, so the test asks with the
        // same value that the table gives to the lesson.
        int kind = NGlobal.IntroInfo[lastStep]!.CondtionData[^1].Param1;
        var page = (NLuaViewBase)_lobby.ViewByNameSyn("UICardInfo")!;
        Assert.Equal((shown != null, shown != null), (heroes.CardCanAddSkill(Corin), _lobby.CardCanAddSkillSlot(kind)));
        // The script returns a node inside a skill's item, so the search goes upwards to the item.
        // If it returns null, the whole chain gives null, as the last row expects.
        Assert.Equal(shown, LuaScriptMgr.Instance!.CallOjectLuaFunction<Node>(page, "GetSkillObjectByType", kind)?.GetAbove<NSkillInfoItem>()?.Node.Name);
    }

    /// <summary>
    /// Eight stars make a crown: 9 leaves one star in the row beside `crown1`, and 16 leaves none
    /// beside `crown2`.
    /// </summary>
    [Theory]
    [InlineData(3, 3, "")]
    [InlineData(8, 0, "crown1")]
    [InlineData(9, 1, "crown1")]
    [InlineData(16, 0, "crown2")]
    public void A_new_star_joins_those_that_the_hero_had_and_the_eighth_is_a_crown(int earned, int inRow, string crown)
    {
        NGlobal.MGame.CardInfoPackage.ReplaceOwnedCardInfo(Hero.With(hero => hero.Star = earned), cacheOld: true);
        _lobby.OverLayerView("UIStarUp", NIntent.With(("_cardId", Tamsin)));
        Pass(0.5);
        var stars = _lobby.Node.GetBelow<NEventContainerActivityAndStar>()!;
        var last = stars.m_eventObjects[^1];
        // The last object is the crown and is counted apart from the row of stars. An inactive
        // crown is read as an empty name.
        Assert.Equal((inRow, crown), (stars.m_eventObjects.SkipLast(1).Count(star => star.ActiveSelf), last.ActiveSelf ? last.Get<Sprite>()!.SpriteName : ""));
        Assert.True(stars.m_startParticle.ActiveSelf);
    }

    [Theory]
    [InlineData(30, "learnt")]
    [InlineData(31, "before arrow after")]
    public void After_its_strength_a_higher_quality_shows_a_new_skill_or_the_new_frame(int quality, string shown)
    {
        NGlobal.MGame.CardInfoPackage.ReplaceOwnedCardInfo(Hero.With(hero => hero.Quality = quality), cacheOld: true);
        _lobby.OverLayerView("UIQualityUp", NIntent.With(("_cardId", Tamsin)));
        Pass(0.5);
        Press("UIQualityUp/go");
        Pass(1);
        var second = Shown("m_secondObj");
        // Joins the names of the visible parts in their order, so one comparison also shows that
        // the other variant is hidden.
        Assert.Equal(shown, string.Join(' ', second.Children.Where(static part => part.ActiveSelf).Select(static part => part.Name)));
        if (quality == 31)
            Assert.Equal(["c2bgq30", "c2bgq31"], second.GetAllBelow<NEventCardIcon>().Select(static icon => icon.m_quality.SpriteName));
    }

    [Fact]
    public void The_bonds_show_everybody_whom_a_hero_strengthens_and_from_there_the_way_leads_back()
    {
        _lobby.OverLayerView("UIHeroBonds", NIntent.With(("_cardId", Corin)));
        Pass(0.5);
        // A hero can take part in several bonds but has one face on the page, hence `Distinct`.
        var friends = NGlobal.SysInspireList.GetCanInspiresAll(Corin).Select(static bond => bond.HeroId).Distinct();
        Assert.Equal(friends.Count(), Shown("UIHeroBonds/others").GetAllBelow<BondHero>().Count(static friend => friend.Node.ActiveSelf));

        // Opens two heroes one after the other. The way back leads from Quill to Tamsin and then
        // directly to the list, without stopping at the bonds.
        foreach (int friend in (int[])[Tamsin, Quill])
        {
            _lobby.OpenHero(friend);
            Pass(0.5);
        }

        _lobby.BackView();
        Pass(0.5);
        Assert.Equal(("UICardInfo", "Tamsin Ember"), (_lobby.TopViewName(), Text("UICardInfo/name")));
        _lobby.BackView();
        Pass(0.5);
        Assert.Equal("UICardPackage", _lobby.TopViewName());
    }

    [Fact]
    public void Wanted_heroes_show_their_stones_and_can_be_called_when_there_are_enough()
    {
        Assert.Equal("0 / 10", Card(Garrick).Descendant("count")!.Get<Label>()!.Text);
        NGlobal.MGame.StuffInfoPackage.ReplaceStuffInfo(new() { Id = GarricksStone, ItemId = GarricksStone, Count = 10 });
        // Writing to the bag doesn't sort the open list again here; the refresh does, and puts
        // Garrick in front.
        _lobby.ViewByNameSyn("UICardPackage")!.RefreshPanel();
        Pass(0.1);

        // Whoever can be called comes first.
        var first = _lobby.Node.GetBelow<NCardPackageTableData>()!.GetWidgetByActorId(-1)!;
        Assert.Equal((Card(Garrick), "Call"), (first, first.Descendant("count")!.Get<Label>()!.Text));
        Press(first);
        Assert.True(_lobby.IsMessageOpen());
    }

    /// <summary>
    /// Works only while the list of heroes is on screen, so a test that is on another page has to
    /// go back first.
    /// </summary>
    private void OpenPageOf(int hero) => Press(Card(hero), () => _lobby.TopViewName() == "UICardInfo");

    /// <summary>
    /// Finds heroes who aren't owned too, such as Garrick, and throws if there is no card for the
    /// id.
    /// </summary>
    private Node Card(int actor) => _lobby.Node.GetAllBelow<NUIWidgetOwnedCard>().Find(card => card.ActorId == actor)!.Node;

    /// <summary>
    /// Each part of the path takes the first visible node of that name at any depth below the
    /// previous one, so levels in between may be left out. It doesn't go back to try a second
    /// match, and it throws when nothing visible is found, which makes a mere call a check.
    /// </summary>
    private Node Shown(string path) =>
        path.Split('/').Aggregate(_lobby.Node, static (at, name) => at.Descendants(name).First(static node => node.ActiveInHierarchy));

    private string Text(string path) => Shown(path).Get<Label>()!.Text;

    private void Press(string path, Func<bool>? reached = null) => Press(Shown(path), reached);

    private void Press(Node node, Func<bool>? reached = null)
    {
        node.Send("OnClick");
        // The condition is awaited first and the second passes afterwards in either case, so a
        // caller never sees the state right after the tap. Whoever needs that sends `OnClick`
        // without this helper.
        if (reached != null)
            _home.Line.Until(reached);
        Pass(1);
    }

    private void Pass(double seconds) => _home.Line.Pass(seconds);
}
