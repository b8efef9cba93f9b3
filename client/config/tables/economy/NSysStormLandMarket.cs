namespace Client.Config;

/// <summary>Something that the market of the storm land makes.</summary>
[Keys("ITEM_ID", "")]
public sealed partial class NSysStormLandMarket : NDataElement
{
    [Column("ITEM_ID")] public int ItemId { get; init; }

    /// <summary>What it is made of.</summary>
    [Column("CONSUME_ITEM")] public List<NRewardItemData> StormLandMarketConsumeItems { get; init; } = [];
    [Column("COST_TIME")] public int CosetItem { get; init; }
    [Column("CAREER_TYPE", Split = ";")] public int[] CareerType { get; init; } = [];
    [Column("PRICE")] public int Price { get; init; }
}

public sealed class NSysStormLandMarketList : NData<NSysStormLandMarket>;
