namespace Client.Lua;

/// <summary>The shop.</summary>
public static partial class NToLuaInterface
{
    /// <summary>Asks which gifts for VIP levels were taken.</summary>
    public static void RequestSyncVipGiftPacks(Callback callback) => NRequest.RequestVipPanel(callback);

    /// <summary>The callback runs before the gifts are the player's.</summary>
    public static void RequestBuyVipGiftPacks(int vipRank, Callback callback) => NRequest.RequestVipBuyGiftPacks(vipRank, reply =>
    {
        callback();
        NRequest.Take(reply.Res);
    });

    /// <summary>Fills the open shop anew.</summary>
    public static void UpdataShopRequest(ShopPageType shopType) => NRequest.UpdataShopRequest((int)shopType, goods =>
        NForestRoot.Broadcast("_updateShop", NIntent.With(("ShowShopItemsResponse", goods), ("ShopPageType", shopType))));

    public static void RequestShowShop(int shopPageType) => NRequest.ShowShopRequest(shopPageType, null);
}
