/*
 * Keeps a shelf of offers for each shop page in Player.Today, and shows, sells and replaces what
 * lies on it. Each handler goes through Fill, which checks the page and chooses offers if there
 * are none, so the others can rely on a filled shelf whose ids the rules know. Change only empties
 * a shelf; the next Fill stocks it by way of Choose.
 */
namespace Server;

internal static class ShopRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.ShowShopItems, (call, request) => Show(call, Fill(call, (ShopPageType)request.PageType)));
        table.Add(Rpcs.BuyShopItem, Buy);
        table.Add(Rpcs.BuyToRefreshShopItems, PayForChange);
    }

    /// <summary>Puts out other things on a page.</summary>
    /// <returns>False if the player has seen none of those that were there.</returns>
    public static bool Change(Player player, ShopPageType page)
    {
        if (player.Today.Shelves.GetValueOrDefault(page) is not { Offers.Length: > 0 } shelf)
            return false;

        // Empty Offers are what makes Fill choose again. Taken has to go with them, or an offer
        // that is drawn a second time would show as bought. Refreshed stays, so paid changes keep
        // adding up.
        shelf.Offers = [];
        shelf.Taken.Clear();
        return true;
    }

    private static ShowShopItemsResponse Show(Call call, Shelf shelf) => new()
    {
        ShopItems =
        {
            shelf.Offers.Select(id => call.Rules.Shop[id]).Select(offer => new ShopItems
            {
                SysShopId = offer.Id,
                ItemId = offer.Number("SHOP_ITEM_ID"),
                Count = offer.Number("COUNT"),
                Type = (CommonAwardType)offer.Number("CURRENCY_TYPE"),
                Sold = offer.Number("CURRENCY_COUNT"),
                IsBuy = shelf.Taken.Contains(offer.Id),
            }),
        },
        BuyToFreshNum = call.Economy.Shop.Refreshes - shelf.Refreshed,
        BuyToFreshCost = call.Economy.Shop.RefreshPrice,
    };

    private static BuyShopItemResponse Buy(Call call, BuyShopItemRequest request)
    {
        var (player, shelf) = (call.Player, Fill(call, (ShopPageType)request.PageType));
        // Only ids on this player's shelf get past here, so nothing from another page or level can
        // be bought by its id.
        if (!shelf.Offers.Contains(request.SysShopId))
            throw new RefusedException(ErrorCode.SHOP_ITEM_WRONG);
        // Add returns false for an id already in the set, which makes this both the check and the
        // mark: each offer sells once until the shelf is changed.
        if (!shelf.Taken.Add(request.SysShopId))
            throw new RefusedException(ErrorCode.SHOP_BUY_NUM_IS_MAX);

        var offer = call.Rules.Shop[request.SysShopId];
        player.Pay((CommonAwardType)offer.Number("CURRENCY_TYPE"), offer.Number("CURRENCY_COUNT"));
        player.Add(offer.Number("SHOP_ITEM_ID"), offer.Number("COUNT"));
        call.Count(ActivityType.SHOP_BUY);
        return new BuyShopItemResponse { BuyShopItem = new() { PlayerInfo = call.Profile(), OwnedStuffInfo = { call.Changed() } } };
    }

    private static BuyToRefreshShopItemsResponse PayForChange(Call call, BuyToRefreshShopItemsRequest request)
    {
        var page = (ShopPageType)request.PageType;
        // Compares the count before this change: with 3 refreshes allowed, counts 0, 1 and 2 pass
        // and 3 is refused.
        if (Fill(call, page).Refreshed++ >= call.Economy.Shop.Refreshes)
            throw new RefusedException(ErrorCode.SHOP_FRESH_NUM_OVER);

        call.Player.PayDiamonds(call.Economy.Shop.RefreshPrice);
        // Must come before the second Fill, which would otherwise hand back the old offers.
        Change(call.Player, page);
        var shelf = Fill(call, page);
        return new BuyToRefreshShopItemsResponse { BuyToRefreshShopItems = new() { PlayerInfo = call.Profile(), ShopItems = Show(call, shelf) } };
    }

    /// <summary>Sees to it that there is something on the player's shelf.</summary>
    private static Shelf Fill(Call call, ShopPageType page)
    {
        // The page comes from a plain number in the request, and a cast to an enum accepts
        // undefined values.
        if (!Enum.IsDefined(page))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no page {page}");

        call.CheckVipShop(page);
        call.Player.Today.ShopPage = page;
        var shelves = call.Player.Today.Shelves;
        if (!shelves.TryGetValue(page, out var shelf))
            shelves[page] = shelf = new();
        // Also chooses anew when a stored id has gone from the rules, since Show and Buy look up
        // each id there.
        if (shelf.Offers.Length == 0 || shelf.Offers.Any(id => call.Rules.Shop.Find(id) == null))
            shelf.Offers = Choose(call, page);
        return shelf;
    }

    /// <summary>
    /// Something that a hero could wear now is always there, so luck in the levels only delays. Whoever comes late still needs what others have outgrown.
    /// The larger an offer's PROB is, the likelier it comes among the first.
    /// </summary>
    private static int[] Choose(Call call, ShopPageType page)
    {
        var player = call.Player;
        // The place of an item in WearableBy, counted from 1, is its slot in Worn. An item is
        // missing if some hero has that slot empty and the player owns none of it.
        var missing = player.Heroes.SelectMany(hero => call.Rules.WearableBy(hero).Where((item, i) => !hero.Worn.Contains(i + 1) && player.Count(item) == 0)).ToHashSet();
        // An offer for levels 10 to 20 is shown at 25 only if its item is missing, and at 5 not at
        // all. The sort is a weighted shuffle: a roll of 0.5 has the logarithm -0.69, which gives
        // -0.069 with PROB 10 but -0.0069 with PROB 100, and the larger comes first. ToArray fixes
        // the order, as the list is read twice below and would be rolled again.
        var fitting = call.Rules.Shop.Where(offer => offer.Number("PAGE_TYPE") == (int)page && offer.Number("RANK_MIN") <= player.Level
            && (player.Level <= offer.Number("RANK_MAX") || missing.Contains(offer.Number("SHOP_ITEM_ID"))))
            .OrderByDescending(offer => Math.Log(call.World.Dice.NextDouble()) / offer.Number("PROB")).ToArray();

        var first = fitting.Where(offer => missing.Contains(offer.Number("SHOP_ITEM_ID"))).Take(1);
        // Union puts the missing item in front and drops its second appearance, so it keeps a row
        // however low it was shuffled.
        return [.. first.Union(fitting).Take(call.Economy.Shop.Rows).Select(offer => offer.Id)];
    }
}
