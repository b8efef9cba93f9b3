namespace Client.Features;

/// <summary>What the player has bought for money.</summary>
public sealed partial class NDataProductPackage : NDataPackage
{
    private readonly Dictionary<string, ProductInfo> m_productInfoMap = [];

    /// <summary>Bought since the login.</summary>
    private readonly HashSet<string> m_rechargeed = [];

    /// <summary>Gifts of purchases that were taken, as scripts know.</summary>
    private readonly HashSet<string> m_accept = [];

    /// <summary>The diamonds bought today.</summary>
    public int RechargeedDiamond { get; set; }

    /// <summary>The player has bought diamonds.</summary>
    public bool Rechargeed { get; set; }

    /// <summary>The gift for that was taken, as scripts know.</summary>
    public bool Accept { get; set; }

    public void InitProduct(IEnumerable<ProductInfo> productsInfos, MonthlyCardInfo? monthlyCardInfo, bool hasBoughtLifeCard, WeekCardInfo? weekCardInfo)
    {
        m_productInfoMap.Clear();
        foreach (var product in productsInfos)
            m_productInfoMap[product.ProductId] = product;
        (MonthlyCardInfo, LifeCard, WeekCardInfo) = (monthlyCardInfo ?? new(), hasBoughtLifeCard, weekCardInfo ?? new());
        SetData(null);
    }

    public int ProductBuyCount(string productId) => m_productInfoMap.GetValueOrDefault(productId)?.BuyCount ?? 0;

    public void SetProdectRechargeed(string productId) => m_rechargeed.Add(productId);

    public bool GetProductIsRechargeed(string productId) => m_rechargeed.Contains(productId);

    public void SetProductAccept(string productId) => m_accept.Add(productId);

    public bool GetProductIsAccept(string productId) => m_accept.Contains(productId);
}
