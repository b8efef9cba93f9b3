/*
 * Describes a kind of thing by one table row, whose ID is the one
 * NDataRemainsElementList.GetElementId builds from kind and number: kind 3 with number 12 is row
 * 20300012.
 */
namespace Client.Features;

/// <summary>A kind of thing that stands on a cell.</summary>
[Keys("ID", "NAME")]
public sealed partial class NDataRemainsElementInfo : NDataElement
{
    [Column("ICON")] public string Icon { get; init; } = "";
    [Column("SCALING")] public FP Scale { get; init; } = 1;
    [Column("ELE_TYPE")] public int ElementType { get; init; }
    [Column("PICTURE")] public string Path { get; init; } = "";
    [Column("LEVEL")] public int Layer { get; init; }
    [Column("SHOW")] public bool IsShow { get; init; }
    [Column("REQUIRE")] public int Require { get; init; }
    [Column("TYPE")] public int TriggerType { get; init; }
    [Column("INFO")] public string PanelInfo { get; init; } = "";
    /// <summary>
    /// Split at semicolons, so "4;7" gives 4 and 7; it can be null, so check before looping.
    /// </summary>
    [Column("EVENTID", Split = ";")] public int[]? EventIds { get; init; }

    public string Name => NManagerLanguage.TextByKeyAndValue(ElementName);
}
