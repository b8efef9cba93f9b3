/*
 * Covers the hero icons: what they display, the states of a selectable icon, its flight between
 * lists, and the difference between a tap and a hold. The constructor loads the game data and
 * gives the shared card package one owned hero, Corin, and one wanted hero, Quill; Dispose empties
 * it again, since the package outlives the test. Icons are made from templates on a stage, and
 * time passes only when the stage runs. Touches are sent to the nodes as OnPress and OnClick
 * messages.
 */
using System.Numerics;

namespace Client.Tests;

public sealed class ActorIconTests : IDisposable
{
    private const int Corin = 110001;
    private const int Quill = 110004;

    private readonly Stage _stage;
    private readonly NDataCardPackage _cards = NGlobal.MGame.CardInfoPackage;

    public ActorIconTests()
    {
        GameData.Load();
        _stage = new();
        // The order matters: the owned cards come first, the wanted ones second. Corin's values
        // differ from the defaults, so a test can tell that the card was read.
        _cards.SetData(new object[]
        {
            new List<OwnedCardInfo> { new() { Id = 7, ActorId = Corin, Quality = 42, Star = 5, Level = 24, InspireQuality = 1 } },
            new List<WantedCardInfo> { new() { ActorId = Quill, Star = 2 } },
        });
    }

    public void Dispose() => _cards.SetData(null);

    /// <summary>
    /// Eight stars make one crown and the rest stay stars: 15 is one crown and seven stars, while 8
    /// leaves star0. Level 0 gives an empty text and hides the label.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "star0 crown0", "")]
    [InlineData(7, 1, "star7 crown0", "1")]
    [InlineData(8, 20, "star0 crown1", "20")]
    [InlineData(15, 0, "star7 crown1", "")]
    public void Eight_stars_become_a_crown_and_no_level_shows_nothing(int stars, int level, string marks, string text)
    {
        var icon = Make<NActorIcon>("Frame/ActorIcon");
        icon.SetActorInfo("110001", 30, stars, level, 0);
        Assert.Equal(marks, $"{icon.starSprite!.SpriteName} {icon.crownSprite!.SpriteName}");
        Assert.Equal((text, "c2bgq30", text.Length > 0), (icon.Level, icon.iconQuality.SpriteName, icon.level!.Alpha > 0));
    }

    /// <summary>
    /// With only an id given, the icon looks the hero up among the cards. Ten times Corin's id
    /// finds the same card. Quill is not owned, so it gets frame 10, its two stars, no level and no
    /// inspire mark.
    /// </summary>
    [Theory]
    [InlineData(Corin, "c2bgq42", "star5", "24", true)]
    [InlineData(Corin * 10, "c2bgq42", "star5", "24", true)]
    [InlineData(Quill, "c2bgq10", "star2", "", false)]
    public void A_hero_shows_what_the_player_has_made_of_it(int hero, string frame, string stars, string level, bool inspired)
    {
        var icon = Make<NActorIcon>("Frame/ActorIcon");
        icon.SetActorInfo(hero);
        Assert.Equal((frame, stars, level, inspired),
            (icon.iconQuality.SpriteName, icon.starSprite!.SpriteName, icon.Level, icon.inspireQualitySprite!.Node.ActiveSelf));
    }

    [Theory]
    [InlineData(4, "iplogo04_0", true, true)]
    [InlineData(1, "iplogo07_0", true, false)]
    [InlineData(5, "", false, false)]
    public void The_mark_of_rarity_turns_grey_once(int qualification, string sprite, bool marked, bool shines)
    {
        var icon = Make<NActorIcon>("Frame/ActorIcon");
        icon.SetActoSstatus(qualification);
        icon.IsGray = true;
        // Set twice on purpose: the grey sprite's name ends in "_0", and a second setting must not
        // add the ending again.
        icon.IsGray = true;
        Assert.Equal((sprite, marked, shines), (icon.statusSprite!.SpriteName, icon.statusSprite.Node.ActiveSelf, icon.effectObj!.ActiveSelf));
    }

    /// <summary>
    /// Chosen, dead and forbidden are kept apart, and grey follows from the latter two. Reviving
    /// the hero leaves it grey as long as it is forbidden; lifting that too clears the grey, and
    /// the choice survives throughout.
    /// </summary>
    [Fact]
    public void A_chosen_hero_stays_chosen_whatever_else_becomes_of_it()
    {
        var icon = Make<NActorIconSelect>("Frame/ActorSelect");
        icon.SetSelect(true);
        icon.SetDead(true);
        icon.SetForbiddenState(true);
        icon.SetDead(false);
        Assert.Equal((true, false, true, true), (icon.IsSelect(), icon.IsDead(), icon.IsForbidden(), icon.IsGray));
        icon.SetForbiddenState(false);
        Assert.Equal((true, false), (icon.IsSelect(), icon.IsGray));
    }

    /// <summary>
    /// In both directions the icon ends under its home node, at zero and at full size. Way 0 leaves
    /// it visible and touchable; way 1 leaves it hidden, transparent and untouchable.
    /// </summary>
    [Theory]
    [InlineData(0, true, true, 1)]
    [InlineData(1, false, false, 0)]
    public void Heroes_fly_into_their_place_and_out_of_it(int way, bool shown, bool touchable, float alpha)
    {
        var (home, list) = (new Node("home", _stage.Interface), new Node("list", _stage.Interface) { LocalPosition = new(100, 50, 0), LocalScale = new(2) });
        var icon = Make<NActorIconSelect>("Frame/ActorSelect");
        icon.parent = home;
        // Begins as the opposite of the expected end, so the move itself has to switch it.
        icon.BoxEnable = way == 1;
        icon.StartMove(way, list);
        _stage.Run(0.1);
        // After 0.1 seconds the icon is still on its way; by 0.7 it must have arrived.
        Assert.NotEqual(default, icon.Node.LocalPosition);
        _stage.Run(0.6);
        Assert.Equal((home, default, Vector3.One), (icon.Node.Parent!, icon.Node.LocalPosition, icon.Node.LocalScale));
        Assert.Equal((shown, touchable, alpha), (icon.Node.ActiveSelf, icon.BoxEnable, icon.widget!.Alpha));
    }

    /// <summary>
    /// The hold counts somewhere between 0.3 and 0.6 seconds, and only from level 4 on. Where the
    /// hero's panel has appeared, the click that follows the release is swallowed; otherwise it
    /// chooses as usual.
    /// </summary>
    [Theory]
    [InlineData(4, 0.3, false, 1)]
    [InlineData(4, 0.6, true, 0)]
    [InlineData(3, 0.6, false, 1)]
    public void A_held_hero_is_told_of_and_not_chosen(int level, double seconds, bool told, int chosen)
    {
        NGlobal.MGame.ResetPlayerInfo(new PlayerInfo { UserId = 1, Level = level });
        var picker = _stage.Interface.Add<UISelectActor>();
        var icon = Make<NActorIconSelect>("Frame/ActorSelect");
        (icon.m_selectActor, icon.actorId) = (picker, Corin);
        int clicks = 0;
        icon.SetClickDelegate(() => clicks++);

        icon.Node.Send("OnPress", true);
        _stage.Run(seconds);
        Assert.Equal(told, picker.actorInfoPanel!.Alpha > 0);
        icon.Node.Send("OnPress", false);
        icon.Node.Send("OnClick");
        Assert.Equal((0f, chosen), (picker.actorInfoPanel.Alpha, clicks));
        // A short tap afterwards has to count in every case, so a swallowed click must not swallow
        // the next one too.
        icon.Node.Send("OnPress", true);
        icon.Node.Send("OnPress", false);
        icon.Node.Send("OnClick");
        Assert.Equal(chosen + 1, clicks);
    }

    [Fact]
    public void A_held_hero_is_chosen_by_the_next_tap_though_the_finger_was_lifted_elsewhere()
    {
        int clicks = 0;
        var hero = new Node("hero", _stage.Interface).Add(new NRemainsIconSelect { actorId = Corin, father = _stage.Interface });
        hero.SetClickDelegate(() => clicks++);
        hero.Node.Send("OnPress", true);
        _stage.Run(0.5);
        Assert.True(NGlobal.MGame.actorInfoPanel!.Alpha > 0);
        // No OnClick follows, as when the finger leaves the icon before lifting. The click that
        // the hold would have swallowed is then still outstanding, and the next press has to
        // forget it.
        hero.Node.Send("OnPress", false);

        hero.Node.Send("OnPress", true);
        hero.Node.Send("OnPress", false);
        hero.Node.Send("OnClick");
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_team_shows_what_the_last_battle_has_left_of_it()
    {
        var icons = Enumerable.Range(0, 3).Select(_ => Make<NActorIconSelect>("Frame/ActorSelect")).ToArray();
        var (bar, label) = (_stage.Interface.Add<Bar>(), _stage.Interface.Add<Label>());
        var team = _stage.Interface.Add(new NActorIconGroup { enemyActors = icons, hpSlider = bar, sliderProgress = label, modelindex = 0 });
        // The first card has no health and is dead although it has energy left. The second has a
        // quarter, and the label reads 25: the dead card does not halve it to 12.5.
        team.SetActorIcon([Card(0, 0.5f), Card(0.25f, 1)]);
        Assert.Equal((true, false, "25"), (icons[0].IsDead(), icons[1].IsDead(), label.Text));
        // Two cards fill two of the three icons; the spare one is hidden.
        Assert.Equal([true, true, false], icons.Select(i => i.Node.ActiveSelf));
        // An empty team must come out as zero and not fail on a division or a missing card.
        team.SetActorIcon([]);
        Assert.Equal((0f, "0"), (bar.Value, label.Text));

        static OwnedCardInfo Card(float hp, float mp) => new() { ActorId = Corin, Quality = 10, OwnedCardInfoHpMp = { new OwnedCardInfoHpMp { Hp = hp, Mp = mp } } };
    }

    private T Make<T>(string address) where T : Component => Templates.Create(address, _stage.Interface)!.Get<T>()!;
}
