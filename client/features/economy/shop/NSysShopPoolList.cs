namespace Client.Features;

/// <summary>Something that a page of the shop can offer.</summary>
[Keys("ID", "")]
public sealed partial class NSysShopPoolList : NDataElement
{
    [Column("PAGE_TYPE")] public int page_Type { get; init; }
    [Column("TYPE")] public int type { get; init; }
    [Column("SHOP_ITEM_ID")] public int shop_Item_ID { get; init; }

    /// <summary>How many one purchase gives.</summary>
    [Column("COUNT")] public int count { get; init; }

    /// <summary>The odds that it is offered; the local server offers all alike.</summary>
    [Column("PROB")] public int prob { get; init; }

    /// <summary>The levels of players that it is for.</summary>
    [Column("RANK_MIN")] public int rank_Min { get; init; }
    [Column("RANK_MAX")] public int rank_Max { get; init; }
    [Column("CURRENCY_TYPE")] public int currency_type { get; init; }
    [Column("CURRENCY_COUNT")] public int currency_count { get; init; }

    /// <summary>The percentage on its ribbon. The price is already lowered by it.</summary>
    [Column("DISCOUNT")] public int discount { get; init; }

    /// <summary>Not 0: it shines, as something that isn't always there.</summary>
    [Column("LIMIT")] public int limit { get; init; }
}

public sealed class NSysShopPool : NData<NSysShopPoolList>;
