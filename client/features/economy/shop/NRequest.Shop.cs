/*
 * Sends the shop's requests and spreads their replies. Each reply is first taken into the game's
 * shared state, then broadcast to open views where they need it, and only then handed to the
 * callback, so a callback can read the new purse and refresh cost. ShowShopRequest builds on
 * UpdataShopRequest and opens the shop only once the goods have come.
 */
namespace Client.Net;

/// <summary>The shop.</summary>
public static partial class NRequest
{
    public static void ShowShopRequest(int shopType, Callback? callback) => UpdataShopRequest(shopType, goods =>
    {
        NContainerLobby.Instance?.ReplaceView("UIShop", NIntent.With(("shopData", goods), ("shopPageType", (ShopPageType)shopType)));
        callback?.Invoke();
    });

    public static void UpdataShopRequest(int shopType, Callback<ShowShopItemsResponse> callBack) =>
        Send(Rpcs.ShowShopItems, new() { PageType = shopType }, reply =>
        {
            // Comes before the callback, because NUIShop asks its refresh question with the number
            // and cost stored here.
            TakeRefreshes(reply);
            callBack(reply);
        });

    /// <summary>Pays for new goods.</summary>
    public static void RefreshShopRequest(int shopType, Callback? callback) =>
        Send(Rpcs.BuyToRefreshShopItems, new() { PageType = shopType }, reply =>
        {
            // A reply without this part changes nothing, and the callback doesn't run.
            if (reply.BuyToRefreshShopItems is not { } page)
                return;

            Take(page.PlayerInfo);
            TakeRefreshes(page.ShopItems ?? new());
            NForestRoot.Broadcast("_shopListIds", page.ShopItems?.ShopItems.ToList());
            NForestRoot.Broadcast("_awardItem", ShopMoney.Of((ShopPageType)shopType)?.Purse());
            callback?.Invoke();
        });

    /// <param name="m_awardType">What the player pays with. The server knows that by itself.</param>
    public static void ShopItemBuyRequest(int shopId, int pageType, int m_awardType, Callback callback) =>
        Send(Rpcs.BuyShopItem, new() { SysShopId = shopId, PageType = pageType }, reply =>
        {
            Take(reply.BuyShopItem?.PlayerInfo, reply.BuyShopItem?.OwnedStuffInfo);
            // A page without a currency of its own falls back to the VIP shop's purse.
            NForestRoot.Broadcast("_awardItem", (ShopMoney.Of((ShopPageType)pageType) ?? ShopMoney.Of(ShopPageType.VIP_SHOP))?.Purse());
            callback();
        });

    public static void RequestIsShowVipShop() => Send(Rpcs.VipShopShow, new(), reply =>
    {
        var shop = NGlobal.MGame.VipShopPackage;
        // Set before the time is checked, so that a refusal also counts as asked and IsSendVipMsg
        // doesn't ask again. With EndSecs below 1 the shop's time and visibility stay as they
        // were.
        shop.isTodaySend = true;
        if (reply.EndSecs < 1)
            return;

        (shop.endSecs, shop.isSyncShow, shop.IsNews) = (reply.EndSecs, true, true);
    });

    /// <summary>Sells all that is only there for it.</summary>
    public static void ShopSellAllItemRequest(int shopType, Callback? callback) => Send(Rpcs.SellGoldItem, new(), reply =>
    {
        Take(reply.PlayerInfo, reply.OwnedStuffInfo);
        // What is sold brings gold, which only this page shows.
        if (shopType == (int)ShopPageType.COMMON_SHOP)
            NForestRoot.Broadcast("_awardItem", ShopMoney.Of(ShopPageType.COMMON_SHOP)?.Purse());
        callback?.Invoke();
    });

    private static void TakeRefreshes(ShowShopItemsResponse page) =>
        (NGlobal.MGame.buyToFreshNum, NGlobal.MGame.buyToFreshCost) = (page.BuyToFreshNum, page.BuyToFreshCost);
}
