namespace Client.Features;

/// <summary>What is for sale, and at which price.</summary>
public sealed partial class NDataProductPackage
{
    public static List<string> GetProductsByChannel() =>
        NGlobal.ProductList.ProductIdListByChannel(NManagerPlatform.Instance.ChannelId()) is { Count: > 0 } own
            ? own
            : NGlobal.ProductList.ProductIdListByChannel(NProductInfoList.CommonChannelId);

    /// <summary>Diamonds, and the cards that the player can still buy.</summary>
    public List<string> ProductIdList() => GetProductsByChannel().FindAll(id => NGlobal.ProductList.ProductInfoByProductId(id) switch
    {
        { DiamondCharge: true } or { MonthlyCard: true } => true,
        { LifeLongCard: true } => !HasBoughtLifeCard(),
        { WeeklyCard: true } => WeekCardInfoState() == NoWeekCard,
        _ => false,
    });

    /// <summary>The one of two products that the player's store sells, the first if it has both; "" if it has neither.</summary>
    public static string GetRightProductId(string ProductId1, string ProductId2) =>
        GetProductsByChannel().Find(id => id == ProductId1 || id == ProductId2) ?? "";

    /// <summary>The first product of a kind; "" if there is none.</summary>
    public static string GetWeekProductIdByType(int nType) =>
        GetProductsByChannel().Find(id => NGlobal.ProductList.ProductInfoByProductId(id)?.IsType(nType) == true) ?? "";

    /// <summary>The first product with a price, or else the gift pack.</summary>
    public static string GetProductIdByRMB(float rmb) =>
        GetProductsByChannel().Find(id => NGlobal.ProductList.ProductInfoByProductId(id)?.RMB == rmb) ?? NGlobal.ProductList.GetRibbonProductId(rmb);

    public static string GetRedPackageProductIdByItemId(int itemId) => NGlobal.ProductList.GetRedPackageProductIdByItemId(itemId);

    /// <summary>The price in the words of the player's store, which only stores abroad have.</summary>
    public static string LocalePrice(string productId) =>
        NGameConfig.ClientType == EClientType.Overseas ? NManagerPlatform.Instance.GetProductLocalePrice(productId) : "";

    /// <summary>The price with its currency; the store's own, if it has one.</summary>
    public static string GetFormatPriceByProductId(string productId) => LocalePrice(productId) is { Length: > 0 } price
        ? price.Replace(".00", "").Trim()
        : NGlobal.ProductList.ProductInfoByProductId(productId) is { } product
        ? (NGameConfig.ClientType == EClientType.China ? "¥ " : "$") + product.RMB.AsText()
        : "";

    /// <summary>Takes the offer of the first purchase away, once no bonus is left and its gift was taken or can't come any more.</summary>
    public void CheckFirstPurchaseIsNeedShow()
    {
        var activities = NGlobal.MGame.ActivityPackage;
        if (m_productInfoMap.Values.Any(HasBonus) || activities.GetPlayerEventByType((int)PlayerEventType.FirstPurchase).FirstOrDefault() is not { } gift)
            return;

        bool waits = !Accept && (gift.Target >= 1 ? !gift.IsAccept : Rechargeed);
        if (!waits)
            activities.IsFirstPurchaseIsShow = false;

        static bool HasBonus(ProductInfo bought) =>
            NGlobal.ProductList.ProductInfoByProductId(bought.ProductId) is { DiamondCharge: true } product && bought.BuyCount < product.LimitTimes;
    }

    /// <summary>What the next purchase brings, with the bonus of the first ones.</summary>
    public int ProductDiamondCount(string productId) => NGlobal.ProductList.ProductInfoByProductId(productId) is { } product
        ? product.Diamond + (ProductBuyCount(productId) < product.LimitTimes ? product.DiamondOffset : 0)
        : 0;

    /// <summary>How many purchases earn the bonus.</summary>
    public static int GetLimitByproductId(string productId) => NGlobal.ProductList.ProductInfoByProductId(productId)?.LimitTimes ?? 0;

    public void AddProductCount(string productId) =>
        m_productInfoMap[productId] = new() { ProductId = productId, BuyCount = ProductBuyCount(productId) + 1 };
}
