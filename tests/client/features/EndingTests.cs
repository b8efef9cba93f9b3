/*
 * Lets time run out while a view is open and checks that the view follows: tasks, shop pages,
 * offers and the flight each have an end. The constructor sets up tables, scripts, login, timers
 * and lobby in that order. A test then gives the client data that ends within seconds, or moves
 * the client's clock close to the end, and passes time until the change is seen. Timers and
 * countdowns are held in statics, which Dispose clears for the tests that follow.
 */
using Client.Tests.Net;

namespace Client.Tests.Features;

/// <summary>What ends by the clock while the player looks at it.</summary>
public sealed class EndingTests : IDisposable
{
    private const int SoupAtNoon = 2;

    private readonly HomeServer _home = new(startLevel: 12);
    private readonly GameScripts _scripts;
    private readonly NContainerLobby _lobby;

    public EndingTests()
    {
        GameData.Load();
        _scripts = new(_home);
        _home.LogIn();
        // The views' countdowns need these two components, which this test has to put on a node
        // itself.
        _ = new Node("timers").Add<NManagerCountdown>().Node.Add<NManagerTimerEvent>();
        _lobby = _home.OpenLobby();
    }

    private static NManagerGame Game => NGlobal.MGame;

    public void Dispose()
    {
        // Cleared by hand, since statics outlive the test and would still point to its timers.
        NGlobal.ManagerCountdown = null;
        NGlobal.MTimerEvent = null;
        _scripts.Dispose();
        _home.Dispose();
    }

    [Fact]
    public void A_task_leaves_the_open_list_when_its_hours_are_over()
    {
        // Seconds from the server's time of day to 14:00. At 10:00 this is 50400 - 36000 = 14400,
        // and the clock is then set to 13:59:57. After two o'clock the number is negative and the
        // clock goes back.
        int toTwo = 14 * 3600 - Game.ServerDayTime();
        Game.syncHeart = Game.syncHeart.With(hearts => hearts.CurrentTime = Game.ServerTime() + toTwo - 3);
        _lobby.ReplaceView("UIMession");
        _home.Line.Pass(1);
        var list = _lobby.Node.GetAllBelow<NMessionTableData>()[0];
        // The task has to be seen in the list first, or its absence later would prove nothing.
        Assert.NotNull(list.CellByActivityId(SoupAtNoon));
        PassUntil(() => list.CellByActivityId(SoupAtNoon) == null);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Another_page_of_the_shop_comes_when_the_one_that_was_open_for_a_while_closes(bool stays)
    {
        // The page stays open for 4 seconds. One second passes before the title is checked and
        // five more after it, so the end falls in the second wait.
        Game.VipShopPackage.SetData(new SyncVipShop { IsShow = true, EndSecs = 4, IsSendToday = true });
        _lobby.ReplaceView("UIShop", NIntent.With(("shopData", new ShowShopItemsResponse()), ("shopPageType", ShopPageType.VIP_SHOP)));
        _home.Line.Pass(1);
        var shop = (NUIShop)_lobby.ViewByNameSyn("UIShop")!;
        Assert.Equal(Game.GetShopName((int)ShopPageType.VIP_SHOP), shop.m_panelTitle.Text);
        // In this case another view covers the shop when the time ends, so the page has to change
        // once the player comes back.
        if (!stays)
            _lobby.ReplaceView("UIMession");
        _home.Line.Pass(5);
        if (!stays)
            _lobby.BackView();
        _home.Line.Until(() => shop.m_panelTitle.Text != Game.GetShopName((int)ShopPageType.VIP_SHOP));
        Assert.False(Game.IsShopOpen((int)ShopPageType.VIP_SHOP));
    }

    [Fact]
    public void The_shop_for_VIPs_loses_its_red_point_once_it_is_there_for_good()
    {
        Game.VipShopPackage.SetData(new SyncVipShop { IsShow = true, EndSecs = 400, IsSendToday = true });
        _home.Line.Pass(1);
        var point = _lobby.Node.Descendant("vipShop")!.Child("dot")!;
        Assert.True(point.ActiveSelf);
        // From this VIP level the shop stays open without an end, so the visit below can put out
        // the point for good while the shop remains open.
        Game.Vip = new() { VipLevel = 3 };
        _lobby.ReplaceView("UIShop", NIntent.With(("shopData", new ShowShopItemsResponse()), ("shopPageType", ShopPageType.VIP_SHOP)));
        _home.Line.Pass(1);
        _lobby.ReturnHomePage();
        Assert.False(point.ActiveSelf);
        Assert.True(Game.IsShopOpen((int)ShopPageType.VIP_SHOP));
    }

    [Fact]
    public void Offers_that_are_over_leave_the_lobby()
    {
        var now = Game.ServerTime();
        Game.RibbonPackage.SetShowPackages(new() { PackagePushItems = { new PackagePushItem { ProductId = "pack", EndTime = now + 5 } } });
        // The package was filled directly, so the lobby has to be told to look at its offers
        // again.
        NForestRoot.Broadcast("_eventPoint");
        _home.Line.Pass(1);
        var button = _lobby.Node.Descendant("packs")!;
        Assert.True(button.ActiveSelf);
        PassUntil(() => !button.ActiveSelf);
    }

    [Fact]
    public void A_hero_who_has_come_is_not_for_sale_any_more()
    {
        int hero = Game.CardInfoPackage.GetOwnedCards()[0].ActorId;
        // The offer has 500 seconds left, so it can only be hidden because the player already owns
        // the hero.
        Game.RibbonPackage.SetShowPackages(new() { PackagePushItems = { new PackagePushItem { ProductId = "pack", EndTime = Game.ServerTime() + 500, ActorId = hero } } });
        NForestRoot.Broadcast("_eventPoint");
        _home.Line.Pass(1);
        Assert.False(_lobby.Node.Descendant("packs")!.ActiveSelf);
        _lobby.OverLayerView("UIRibbonPanel");
        // A negative page means that the panel has none for this hero.
        _home.Line.Until(() => Game.RibbonPackage.PageOfHero(hero) < 0);
    }

    [Fact]
    public void The_offer_of_a_flight_goes_with_its_time()
    {
        // Nobody has looked since this one was over.
        Game.OfferSmallGame(true, 2, 100, 1, Game.ServerTime());
        // Comes after an offer that ended at once, and must be shown in spite of it.
        Game.OfferSmallGame(true, 1, 100, 1, Game.ServerTime() + 4);
        Game.ShowSmallGame();
        _home.Line.Pass(1);
        Assert.Equal("UIFindSmallGamePanel", _lobby.TopViewName());
        PassUntil(() => _lobby.TopViewName() != "UIFindSmallGamePanel");
    }

    /// <summary>The server's clock doesn't leap with the game's, so a late reply may set the time back by all that has passed since the login.</summary>
    private void PassUntil(Func<bool> isOver)
    {
        // Looks before each second and stops as soon as the change is there. After 60 seconds it
        // gives up, and the assertion below fails.
        for (int seconds = 0; seconds < 60 && !isOver(); seconds++)
            _home.Line.Pass(1);
        Assert.True(isOver());
    }
}
