namespace Client.Features;

/// <summary>Something that stands on a cell of a map.</summary>
[Keys("ID", "")]
public sealed partial class NDataRemainsElement : NDataElement
{
    /// <summary>The cell, counted from 1.</summary>
    [Column("INDEX")] public int Index { get; init; }
    [Column("LEVEL_ID")] public int MapID { get; init; }
    [Column("ITEM_TYPE")] public int ItemTypes { get; init; }
    [Column("ELEMENT_NAME")] public string ItemName { get; init; } = "";
    [Column("ELEMENT_ID")] public int ElementID { get; init; }
    [Column("IS_SELECT")] public bool IsSelect { get; init; }
}
