/*
 * Runs the shop, whose offers are chosen for each player and kept in the player's Today. Offers
 * fills an empty list through Choose and otherwise returns the stored one, so showing and buying
 * work on the same things. Buy takes an offer once, and PayForChange empties the list for a price,
 * after which Shelves makes a new choice.
 */
namespace Server;

internal static class ShopRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.ShowShopItems, (call, _) => Shelves(call));
        table.Add(Rpcs.BuyShopItem, Buy);
        table.Add(Rpcs.BuyToRefreshShopItems, PayForChange);
    }

    /// <summary>Puts out other things.</summary>
    public static void Change(Player player)
    {
        // An empty array means that nothing is chosen yet, and the next call of Offers chooses.
        // The taken ids go too, since the new choice may contain the same offers, which would
        // otherwise show as bought.
        player.Today.Offers = [];
        player.Today.OffersTaken.Clear();
    }

    private static ShowShopItemsResponse Shelves(Call call) => new()
    {
        ShopItems =
        {
            Offers(call).Select(offer => new ShopItems
            {
                SysShopId = offer.Id,
                ItemId = offer.Number("SHOP_ITEM_ID"),
                Count = offer.Number("COUNT"),
                Type = (CommonAwardType)offer.Number("CURRENCY_TYPE"),
                Sold = offer.Number("CURRENCY_COUNT"),
                IsBuy = call.Player.Today.OffersTaken.Contains(offer.Id),
            }),
        },
        BuyToFreshNum = call.Economy.Shop.Refreshes - call.Player.Today.OffersRefreshed,
        BuyToFreshCost = call.Economy.Shop.RefreshPrice,
    };

    private static BuyShopItemResponse Buy(Call call, BuyShopItemRequest request)
    {
        var player = call.Player;
        var offer = Offers(call).FirstOrDefault(offer => offer.Id == request.SysShopId) ?? throw new RefusedException(ErrorCode.SHOP_ITEM_WRONG);
        // Add returns false for an id that is already in the set, which limits each offer to one
        // purchase until the next change.
        if (!player.Today.OffersTaken.Add(offer.Id))
            throw new RefusedException(ErrorCode.SHOP_BUY_NUM_IS_MAX);

        var price = offer.Number("CURRENCY_COUNT");
        if ((CommonAwardType)offer.Number("CURRENCY_TYPE") == CommonAwardType.RMB)
            player.PayDiamonds(price);
        else
            player.PayGold(price);

        player.Add(offer.Number("SHOP_ITEM_ID"), offer.Number("COUNT"));
        call.Count(ActivityType.SHOP_BUY);
        return new BuyShopItemResponse { BuyShopItem = new() { PlayerInfo = call.Profile(), OwnedStuffInfo = { call.Changed() } } };
    }

    private static BuyToRefreshShopItemsResponse PayForChange(Call call, BuyToRefreshShopItemsRequest request)
    {
        // Compares the count from before the increase: with 3 refreshes allowed, 0, 1 and 2 pass
        // and 3 is refused.
        if (call.Player.Today.OffersRefreshed++ >= call.Economy.Shop.Refreshes)
            throw new RefusedException(ErrorCode.SHOP_FRESH_NUM_OVER);

        call.Player.PayDiamonds(call.Economy.Shop.RefreshPrice);
        // Must come before Shelves, which would otherwise show the old offers.
        Change(call.Player);
        return new BuyToRefreshShopItemsResponse { BuyToRefreshShopItems = new() { PlayerInfo = call.Profile(), ShopItems = Shelves(call) } };
    }

    private static IEnumerable<Row> Offers(Call call)
    {
        var today = call.Player.Today;
        if (today.Offers.Length == 0)
            today.Offers = Choose(call);
        return today.Offers.Select(id => call.Rules.Shop[id]);
    }

    /// <summary>Something that a hero could wear now is always there, so luck in the levels only delays.</summary>
    private static int[] Choose(Call call)
    {
        var player = call.Player;
        var fitting = call.Rules.Shop.Where(offer => offer.Number("PAGE_TYPE") == (int)ShopPageType.COMMON_SHOP
            && offer.Number("RANK_MIN") <= player.Level && player.Level <= offer.Number("RANK_MAX")).ToArray();
        call.World.Dice.Shuffle(fitting);

        // Worn counts places from 1 and the index here from 0, hence i + 1. Things that the player
        // already has in stock are not missing, even if no hero wears them.
        var missing = player.Heroes.SelectMany(hero => call.Rules.WearableBy(hero).Where((item, i) => !hero.Worn.Contains(i + 1) && player.Count(item) == 0)).ToHashSet();
        var first = fitting.Where(offer => missing.Contains(offer.Number("SHOP_ITEM_ID"))).Take(1);
        // Union keeps the first occurrence, so the wearable offer leads and isn't repeated. With 6
        // rows that makes it and 5 others, or 6 from the shuffled list if nothing is missing;
        // fewer if not enough offers fit.
        return [.. first.Union(fitting).Take(call.Economy.Shop.Rows).Select(offer => offer.Id)];
    }
}
