/*
 * Pairs an element with two lists of elements, split at ";". Either list may be null, and the list
 * class's IsAgainstProperty then tries later rows.
 */
namespace Client.Config;

/// <summary>What an element is strong and weak against.</summary>
[Keys("ID", "")]
public sealed partial class NShenshouAgainstPropertyConfig : NDataElement
{
    [Column("PROPERTY")] public int Property { get; init; }
    [Column("AGAINST_PROPERTY", Split = ";", Pieces = Pieces.StrictWithEnd)] public int[]? Against_Property { get; init; }
    [Column("ANTI_AGAINST_PROPERTY", Split = ";", Pieces = Pieces.StrictWithEnd)] public int[]? AntiAgainstProperty { get; init; }
}
