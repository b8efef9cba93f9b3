using System.Globalization;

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

    /// <summary>The price with its currency; the store's own, if it has one.</summary>
    public static string GetFormatPriceByProductId(string productId) => NManagerPlatform.Instance.GetProductLocalePrice(productId) is { Length: > 0 } price
        ? price
        : NGlobal.ProductList.ProductInfoByProductId(productId) is { } product
        ? (NGameConfig.ClientType == EClientType.China ? "¥ " : "$") + product.RMB.ToString(CultureInfo.InvariantCulture)
        : "";

    public void AddProductCount(string productId) =>
        m_productInfoMap[productId] = new() { ProductId = productId, BuyCount = ProductBuyCount(productId) + 1 };
}
