namespace Client.Features;

/// <summary>What breaking an item down yields.</summary>
public sealed partial class NSysTreasureItemBreakDown : NDataElement
{
    [Column("ITEM_ID")] public int ItemId { get; init; }

    /// <summary>Rewards in the form of a table cell.</summary>
    [Column("BREAK_DOWN_ITEMS")] public string BreakDownItems { get; init; } = "";
}
