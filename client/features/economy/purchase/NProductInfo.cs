namespace Client.Features;

/// <summary>Something that the store sells.</summary>
[Keys("ID", "")]
public sealed class NProductInfo : NDataElement
{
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

    /// <summary>The bonus, as much as the product itself unless the table says otherwise.</summary>
    public int DiamondOffset => OwnDiamondOffset ?? Diamond;

    public bool Available => IsAvailable == 1;

    [Column("DIAMOND_OFFSET")] private int? OwnDiamondOffset { get; init; }
    [Column("IS_AVAILABLE")] private int IsAvailable { get; init; }
}

public sealed class NProductInfoList : NData<NProductInfo>
{
    public NProductInfo? ProductInfoByProductId(string productId) => ElementList.Find(product => product.ProductId == productId);
}
