/*
 * Checks the two lottery wheels: prices, free turns, the promised hero and the guide that leads to
 * them. The constructor loads the tables, logs in to a home server and loads the player, and after
 * that the tests read the lottery package. Some ask the server for a turn, others put states in
 * directly with InitData or by changing counts. Those with pages also need the scripts, which are
 * started before the lobby opens.
 */
using Client.Tests.Net;

namespace Client.Tests.Features;

public sealed class GachaTests : IDisposable
{
    private const int Ticket = 888051;

    private readonly HomeServer _home = new(startLevel: 2);
    private readonly NDataLottoPackage _wheels;

    public GachaTests()
    {
        GameData.Load();
        _home.LogIn();
        _home.Load();
        _wheels = NGlobal.MGame.LottoPackage;
    }

    public void Dispose() => _home.Dispose();

    [Fact]
    public void The_first_diamond_draw_brings_a_hero_and_costs_nothing_once_a_day()
    {
        int heroes = NGlobal.MGame.CardInfoPackage.GetOwnedCardCount();
        _wheels.LottoType = LottoType.LottoRMB;
        Assert.True(_wheels.IsFreeByType(LottoType.LottoRMB));
        // One draw is left until the promised hero. After it the count is 9, as for one draw in
        // the table further down.
        Assert.Equal(1, _wheels.GetLottoHeroCount());

        _home.Do(done => _wheels.RequestLotto(LottoRPCType.LottoRMBFree, false, false, () => done()));

        var won = Assert.Single(_wheels.GetOneLottoStuffAndCard());
        Assert.Equal((LottoAwardsListData.Hero, 0), (won._type, won._count));
        Assert.True(NGlobal.MGame.CardInfoPackage.IsOwnedCard(won._itemId));
        Assert.Equal(heroes + 1, NGlobal.MGame.CardInfoPackage.GetOwnedCardCount());
        Assert.False(_wheels.IsFreeByType(LottoType.LottoRMB));
        Assert.Equal(9, _wheels.GetLottoHeroCount());
    }

    [Fact]
    public void The_guide_promises_somebody_only_at_the_wheel_whose_free_turn_brings_a_hero()
    {
        const int lesson = 62;
        using var scripts = new GameScripts(_home);
        NGlobal.MIntro = new Node("tutorial").Add<NManagerIntro>();
        NGlobal.MIntro.InitServerData($"{NConstValue.IgnoreIntroId}");
        var lobby = _home.OpenLobby();
        // Chooses the wheel, sends the lesson to the open page and tells whether the guide
        // appeared. The pair below is evaluated from left to right, so gold is tried while no
        // guide is open yet.
        bool Promised(LottoType wheel)
        {
            _wheels.LottoType = wheel;
            lobby.ViewByNameSyn("UILottoGame")!.Push(NEventForestIntro.KeyOf(lesson), new SIntroData(lesson, EIntroState.Open));
            return lobby.IntroIsOpen();
        }

        lobby.OverLayerView("UILottoGame");
        _home.Line.Until(() => lobby.Node.Descendant("oneButton") is { ActiveInHierarchy: true });
        Assert.Equal((false, true), (Promised(LottoType.LottoGold), Promised(LottoType.LottoRMB)));
    }

    [Fact]
    public void The_guide_leads_to_the_glass_wheel_only_while_a_turn_is_free()
    {
        const int before = 34, lesson = 61;
        _home.OpenLobby();
        // The lesson also depends on progress, so a beaten level and the completed lesson before
        // it are set up first.
        NGlobal.MGame.LevelInfoPackage.ReplaceLevelData(new() { LevelId = 300102, Star = 3 });
        var guide = new Node("tutorial").Add<NManagerIntro>();
        guide.Init();
        guide.CompleteIntroWithNoBroad(before);
        Assert.True(guide.IntroIsShowCondition(lesson));
        // With time left until the free turn, the same lesson must no longer be shown.
        _wheels.SyncRmbTimestamp = 60;
        Assert.False(guide.IntroIsShowCondition(lesson));
    }

    /// <summary>
    /// The price is either gold or a number of tickets. Nine tickets pay a single turn but not ten,
    /// and they aren't mixed with gold, so ten turns then cost the full 9000.
    /// </summary>
    [Theory]
    [InlineData(0, 1000, 9000)]
    [InlineData(1, 1, 9000)]
    [InlineData(9, 1, 9000)]
    [InlineData(10, 1, 10)]
    public void Tickets_pay_when_they_reach(int tickets, int one, int ten)
    {
        NGlobal.MGame.StuffInfoPackage.ReplaceStuffInfo(new() { Id = Ticket, ItemId = Ticket, Count = tickets });
        Assert.Equal((one, ten), (_wheels.GetLottoPriceByType(LottoType.LottoGold, true), _wheels.GetLottoPriceByType(LottoType.LottoGold, false)));
    }

    [Fact]
    public void A_wheel_turns_on_only_when_the_last_result_has_been_seen()
    {
        using var scripts = new GameScripts(_home);
        var lobby = _home.OpenLobby();
        _wheels.LottoType = LottoType.LottoGold;
        int free = _wheels.GetGoldFreeCount();
        lobby.OverLayerView("UILottoGame");
        _home.Line.Until(() => lobby.Node.Descendant("oneButton") is { ActiveInHierarchy: true });
        _home.Line.Pass(0.5);
        var turn = lobby.Node.Descendant("oneButton")!;
        turn.Send("OnClick");
        _home.Line.Until(() => lobby.TopViewName() == "UIGetLottoAwards");
        // The result lies over the wheel now, so this click must not start another turn.
        turn.Send("OnClick");
        _home.Pass(TimeSpan.FromMinutes(5));

        // Answers come one after the other: with this one, a second turn of the wheel would have been answered too.
        _home.Do(done => _wheels.RequestLotto(LottoRPCType.LottoGoldFree, false, false, () => done()));
        // One free turn went with the first click and one with the request above. A second turn
        // from the covered button would make it three.
        Assert.Equal(free - 2, _wheels.GetGoldFreeCount());
    }

    /// <summary>
    /// After the first draw the distance is 10 less the last digit of the draws: 23 leaves 7, and
    /// 10 leaves a full 10. With no draws at all it is 1 and not 10.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 9)]
    [InlineData(9, 1)]
    [InlineData(10, 10)]
    [InlineData(23, 7)]
    public void Heroes_are_promised_early_and_then_at_fixed_distances(int draws, int left)
    {
        _wheels.InitData(new() { LottoAwards = { new LottoAwards { LottoType = LottoType.LottoRMB, RmbOneCommonTime = draws } } });
        Assert.Equal(left, _wheels.GetLottoHeroCount());
    }

    [Fact]
    public void Gold_that_is_not_free_today_never_becomes_free()
    {
        // A negative time means that no free turn comes today, even though the wheel allows three.
        // The remaining time is held at 1, because 0 would read as free.
        _wheels.InitData(new() { SecsToGoldFree = -9, LottoAwards = { new LottoAwards { LottoType = LottoType.LottoGold, MaxFreeCount = 3 } } });
        Assert.Equal(1, _wheels.GetGoldRemainTime());
        Assert.False(_wheels.IsFreeByType(LottoType.LottoGold));
    }
}
