/*
 * Ties a treasure to the items it needs, which one cell holds split at semicolons: "11;12;13"
 * gives three ids. The list hands out its rows unkeyed.
 */
namespace Client.Features;

/// <summary>A treasure, and the items it needs.</summary>
[Keys("ID", "")]
public sealed partial class NSysTreasureRelation : NDataElement
{
    [Column("ITEM_ID")] public int ItemID { get; init; }
    [Column("TYPE")] public int Type { get; init; }
    [Column("NEED_ITEM_LIST", Split = ";", Pieces = Pieces.Strict)] public int[]? NeedItemList { get; init; }
}

public sealed class NSysTreasureRelationInfoList : NData<NSysTreasureRelation>
{
    public List<NSysTreasureRelation> GetAllTreasure() => ElementList;
}
