/*
 * Pairs what the client and the server know of events, funds, wishes, wheels, purchases, passes,
 * VIP gifts, packs and the open shop. Server values come either from the state behind server.Call
 * or from a request sent with server.Ask, whose reply is then read like the client's copy.
 * Timeless, Lasting and Turns are run over both sides, so whatever they drop or add up is treated
 * alike. For packs and the shelf, what the client shows decides what the server is asked or which
 * of its answers count.
 */
using Client.Features;
using Client.Game;
using Protocol;
using Server;

namespace Trials;

internal static partial class Beliefs
{
    /// <summary>The lasting events that count heroes, or wait for one: whoever shows them looks at the heroes.</summary>
    private static readonly int[] OfHeroes = [9, 13];

    /// <summary>
    /// Distinct is needed for the wishes because an enum can have several names for one value, and
    /// a repeated key would throw; counts below 0 are read as 0. A turn is free for the server when
    /// its seconds have run down to 0, and the order gold, rmb, weapon, treasure must be the same
    /// in both arrays. The server's packs are cut to those the client still offers, so an extra one
    /// on the server goes unreported, while one that it lacks shows up. The shelf needs at least
    /// one thing, as the first one tells which page to ask for.
    /// </summary>
    private static Belief[] Offers =>
    [
        new("events", static game => Timeless(game.ActivityPackage.SyncEvents), static server => Timeless(server.Ask(Rpcs.SyncEvent, new()))),
        new("lasting events", static game => Lasting(game.ActivityPackage.m_pData as List<PlayerEvent>),
            static server => Lasting(server.Ask(Rpcs.GetPlayerEvent, new()).PlayerEvent)),
        new("funds", static game => game.ActivityPackage.GrowthFoundsCountData.Concat(game.ActivityPackage.GrowthFoundsCountDataByHero),
            static server => GrowthRequests.Funds(server.Call).SelectMany(static fund => fund.CountDatas)),
        new("wishes at the well", static game => Enum.GetValues<CommonAwardType>().Distinct().ToDictionary(
                static money => money, money => Math.Max(0, game.WishingWellPackage.GetTodayExchangeCount((int)money))),
            static server => server.Call.Player.Today.Wishes),
        new("gold exchanges", static game => game.rmbChangeGoldPackage.m_pData, static server => PurchaseRequests.GoldExchange(server.Call)),
        new("turns of the wheels", static game => Turns(game.LottoPackage.LottoData, game.LottoPackage.LottoGoldFreeCount),
            static server => Turns(WheelRequests.State(server.Call), server.Call.Player.Today.FreeGoldTurns)),
        new("free turns", static game => game.LottoPackage is var wheels
                ? new[] { wheels.IsGoldFree() && wheels.IsExistGoldFree(), wheels.IsRmbFree(), wheels.IsWeaponFree(), wheels.IsTreasureFree() } : null,
            static server => WheelRequests.State(server.Call) is var wheels
                ? new[] { wheels.SecsToGoldFree == 0, wheels.SecsToRmbFreeSecs == 0, wheels.SecsToHolyWeaponFreeSecs == 0, wheels.SecsToTreasureFreeSecs == 0 } : null),
        new("products bought", static game => NGlobal.ProductList.ElementList.Select(static product => product.ProductId).Distinct()
                .ToDictionary(static product => product, game.ProductPackage.ProductBuyCount),
            static server => server.Call.Player.Store.Bought),
        new("passes", static game => new object?[] { game.ProductPackage.MonthlyCardInfo, game.ProductPackage.LifeCard },
            static server => new object?[] { StoreRequests.MonthlyCard(server.Call), server.Call.Player.Store.LifePass }),
        new("gift of the day for VIPs", static game => game.RewardVipDaily, static server => server.Call.Player.Today.VipGift),
        Belief.Once("gifts for VIP levels", static game => game.VipGiftPacksState is { Count: > 0 } taken ? taken : null, static taken => string.Concat(taken),
            static (server, _) => server.Ask(Rpcs.SyncVipGiftPacks, new()).VipGiftPacks),
        new("shop for VIPs", static game => game.VipShopPackage.endSecs > 0, static server => server.Call.VipShop().IsShow),
        Belief.Once("packs", static game => game.RibbonPackage, Packs, static (server, packs) => server.Ask(Rpcs.ShowPackagePush, new()).PackagePushItems
            .Select(static pack => pack.ProductId).Concat(server.Ask(Rpcs.LimitTimePackagePushNew, new()).Items.Select(static pack => NGlobal.ProductList[pack.MallId]!.ProductId))
            .Intersect(Packs(packs)).Order()),
        Belief.Once("shelf", static _ => Open<NShopTabelData>() is { } shop && Goods(shop).Any() ? shop : null,
            static shop => new object[] { Goods(shop).ToDictionary(static thing => thing.SysShopId), Game.buyToFreshNum, Game.buyToFreshCost },
            static (server, shop) => server.Ask(Rpcs.ShowShopItems, new() { PageType = NGlobal.SysShopPool[Goods(shop).First().SysShopId]!.page_Type }) is var page
                ? new object[] { page.ShopItems.ToDictionary(static thing => thing.SysShopId), page.BuyToFreshNum, page.BuyToFreshCost } : null),
    ];

    /// <summary>Those that can still be bought.</summary>
    private static IEnumerable<string> Packs(NDataRibbonPackage packs) =>
        Enumerable.Range(0, packs.MaxPage).Where(page => packs.GetCurEndTime(page) > Game.ServerTime()).Select(packs.GetProductId).Order();

    /// <summary>
    /// Each row of the table holds a list of things, and the rows are joined into one sequence: 2
    /// rows of 3 give 6. It is read anew at each walk, so it follows the shop if that changes in
    /// between. A shop without rows gives nothing, and the shelf is then not compared.
    /// </summary>
    private static IEnumerable<ShopItems> Goods(NShopTabelData shop) => Enumerable.Range(0, shop.CellCount()).SelectMany(row => (List<ShopItems>)shop.CellData(row)!);

    /// <summary>Draws for a hero count their seconds down, and are kept apart. Every hour others win at the lucky cat.</summary>
    private static SyncEventResponse Timeless(SyncEventResponse events)
    {
        // The client passes in the message that it goes on using, so only a copy may be emptied.
        events = events.Clone();
        // Does nothing when the events have no ZhaoCaiMao; its other fields stay and are compared.
        events.ZhaoCaiMao?.Messages = null;
        // Emptied for client and server alike, as both pass through here, so the field can't make
        // a difference.
        events.OperLimitTimerActivity = null;
        return events;
    }

    /// <summary>Those whose gifts weren't taken.</summary>
    private static object Lasting(IEnumerable<PlayerEvent>? events) => (events ?? []).Where(static e => !e.IsAccept)
        .ToDictionary(static e => e.Id, static e => (e.IsVisible, OfHeroes.Contains(e.Type) ? 0 : e.Target));

    /// <summary>
    /// The free gold turns are handed in separately because client and server keep them outside the
    /// wheels' message. Free and paid single rmb turns are added up: 1 free and 4 paid equal 0 free
    /// and 5 paid, so only the sum is checked. The other counts stand alone.
    /// </summary>
    private static object Turns(SyncLottoTimeResponse wheels, int free) => new object[]
    {
        free, wheels.LottoAwards.Select(static wheel => (wheel.LottoType, wheel.RmbOneFreeTime + wheel.RmbOneCommonTime, wheel.RmbTenCommonTime,
            wheel.HolyWeaponOneCommonTime, wheel.HolyWeaponTenCommonTime, wheel.TreasureOneCommonTime)),
    };
}
