namespace Client.Features;

/// <summary>Something that the store sells.</summary>
[Keys("ID", "")]
public sealed partial class NProductInfo : NDataElement
{
    /// <summary>Kinds of products that pay every day.</summary>
    public const int Monthly = 2, LifeLong = 3, Weekly = 13;

    [Column("PRODUCT_ID")] public string ProductId { get; init; } = "";
    [Column("PRODUCT_NAME")] public string ProductName { get; init; } = "";
    [Column("PRODUCT_TYPE")] public int ProductType { get; init; } = 1;

    /// <summary>The price.</summary>
    [Column] public float RMB { get; init; }
    [Column("DIAMOND")] public int Diamond { get; init; }

    /// <summary>How many purchases earn the bonus.</summary>
    [Column("LIMIT_TIMES")] public int LimitTimes { get; init; }
    [Column("ICON_TYPE")] public int IconType { get; init; }
    [Column("CORNER_TYPE")] public int CornerType { get; init; }
    [Column("DESC_1")] public int DescKey1 { get; init; }
    [Column("DESC_2")] public int DescKey2 { get; init; }
    [Column("CHANNEL_NO")] public string ChannelNo { get; init; } = "";
    [Column("GAIN_REWARDS")] public List<NRewardItemData> GainRewards { get; init; } = [];

    public int GainRewardCount => GainRewards.FirstOrDefault()?.AwardCount ?? 0;

    /// <summary>The red packet that it brings, if it is one.</summary>
    public int ItemId => IsRedPacket ? GainRewards.FirstOrDefault()?.AwardId ?? 0 : 0;

    /// <summary>The bonus, as much as the product itself unless the table says otherwise.</summary>
    public int DiamondOffset => OwnDiamondOffset ?? Diamond;

    public bool Available => IsAvailable == 1;
    public bool DiamondCharge => ProductType == 1;
    public bool MonthlyCard => ProductType == Monthly;
    public bool LifeLongCard => ProductType == LifeLong;
    public bool IsRedPacket => ProductType == 4;
    public bool IsRibbonCharge => ProductType == 5;
    public bool WeeklyCard => ProductType == Weekly;
    public bool IsCard => MonthlyCard || LifeLongCard || WeeklyCard;

    /// <summary>The picture of a card, or the sprite of anything else.</summary>
    public string IconResourceName => this switch
    {
        { MonthlyCard: true } => "UITexture/Activity/Acbg20.png",
        { LifeLongCard: true } => "UITexture/Activity/Acbg21.png",
        { WeeklyCard: true } => "UITexture/Activity/Acbg20_1.png",
        _ => $"zs{IconType:d3}",
    };

    /// <summary>The text of its corner.</summary>
    public string CornerResourceName => CornerType switch
    {
        1 => NManagerLanguage.TextByKeyAndValue("vippanel_sale"),
        2 => NManagerLanguage.TextByKeyAndValue("vippanel_hot"),
        _ => "",
    };

    public string Desc1 => NManagerLanguage.TextByKeyAndValue(DescKey1);
    public string Desc2 => NManagerLanguage.TextByKeyAndValue(DescKey2);

    [Column("DIAMOND_OFFSET")] private int? OwnDiamondOffset { get; init; }
    [Column("IS_AVAILABLE")] private int IsAvailable { get; init; }

    public bool IsType(int type) => ProductType == type;
}

public sealed class NProductInfoList : NData<NProductInfo>
{
    /// <summary>What it sells is sold by every channel that sells nothing of its own.</summary>
    public const string CommonChannelId = "999999";

    /// <summary>A product that is on sale.</summary>
    public NProductInfo? ProductInfoByProductId(string productId) => ElementList.Find(product => product.Available && product.ProductId == productId);

    /// <summary>Null for anything but a gift pack.</summary>
    public NProductInfo? GetRibbonProductInfoByProductId(string productId) =>
        ProductInfoByProductId(productId) is { IsRibbonCharge: true } product ? product : null;

    /// <summary>The price of a gift pack; 0 for anything else.</summary>
    public float GetRibbonProductRmbByProductId(string productId) => GetRibbonProductInfoByProductId(productId)?.RMB ?? 0;

    /// <summary>The gift pack with a price; "" if there is none.</summary>
    public string GetRibbonProductId(float rmb) =>
        ElementList.Find(product => product.Available && product.IsRibbonCharge && product.RMB == rmb)?.ProductId ?? "";

    /// <summary>What brings a red packet; "" if nobody sells it.</summary>
    public string GetRedPackageProductIdByItemId(int itemId) =>
        RedPacket(NManagerPlatform.Instance.ChannelId(), itemId) ?? RedPacket(CommonChannelId, itemId) ?? "";

    public List<string> ProductIdListByChannel(string channelNo) =>
        [.. ElementList.Where(product => product.Available && !product.IsRedPacket && product.ChannelNo == channelNo).Select(product => product.ProductId)];

    public bool HasProductsByChannel(string channelNo) => ProductIdListByChannel(channelNo).Count > 0;

    private string? RedPacket(string channelNo, int itemId) =>
        ElementList.Find(product => product.Available && product.IsRedPacket && product.ChannelNo == channelNo && product.ItemId == itemId)?.ProductId;
}
