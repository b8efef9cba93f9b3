namespace Client.Features;

/// <summary>What a level of a treasure takes.</summary>
public sealed partial class NSysTreasureItemConsume : NDataElement
{
    [Column("ITEM_ID")] public int ItemId { get; init; }
    [Column("LEVEL")] public int Level { get; init; }

    /// <summary>Rewards in the form of a table cell.</summary>
    [Column("RANK_UP_NEED_ITEMS")] public string RankUpNeedItems { get; init; } = "";
}
