namespace Client.Features;

/// <summary>What the player has bought for money.</summary>
public sealed class NDataProductPackage : NDataPackage
{
    private readonly Dictionary<string, ProductInfo> m_productInfoMap = [];

    public MonthlyCardInfo? MonthlyCardInfo { get; set; }
    public WeekCardInfo? WeekCardInfo { get; set; }
    public bool LifeCard { get; set; }

    /// <summary>The diamonds bought today.</summary>
    public int RechargeedDiamond { get; set; }

    public void InitProduct(IEnumerable<ProductInfo> productsInfos, MonthlyCardInfo? monthlyCardInfo, bool hasBoughtLifeCard, WeekCardInfo? weekCardInfo)
    {
        m_productInfoMap.Clear();
        foreach (var product in productsInfos)
            m_productInfoMap[product.ProductId] = product;
        (MonthlyCardInfo, LifeCard, WeekCardInfo) = (monthlyCardInfo, hasBoughtLifeCard, weekCardInfo);
        SetData(null);
    }

    public int ProductBuyCount(string productId) => m_productInfoMap.GetValueOrDefault(productId)?.BuyCount ?? 0;

    public bool HasBoughtLifeCard() => LifeCard;
}
