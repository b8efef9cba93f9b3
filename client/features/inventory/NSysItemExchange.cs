namespace Client.Features;

/// <summary>An offer to exchange items.</summary>
public sealed class NSysItemExchange : NDataElement
{
    [Column("TYPE")] public int Type { get; set; }
    [Column("SORT_LINE")] public int SortLine { get; set; }

    /// <summary>1: only for a time.</summary>
    [Column("SIGN")] public int Sign { get; set; }
    [Column("ITEM_COST")] public List<NRewardItemData> ItemCostArrayList { get; set; } = [];
    [Column("ITEM_GET")] public List<NRewardItemData> ItemGetArrayList { get; set; } = [];

    /// <summary>Heroes that are shown with it.</summary>
    [Column("SHOW_ACTOR_IDS")] public int[] ExChangeActorId { get; set; } = [];
}

public sealed class NSysItemExchangeList : NData<NSysItemExchange>;
