/*
 * Describes a kind of ground, whose ID follows NDataRemainsTerrainList.GetTerrainId: kind 5 with a
 * picture name ending in _13 is row 105013.
 */
namespace Client.Features;

/// <summary>A kind of ground.</summary>
[Keys("ID", "NAME")]
public sealed partial class NDataRemainsTerrainInfo : NDataElement
{
    [Column("PICTURE")] public string Path { get; init; } = "";
    [Column("LEVEL")] public int Layer { get; init; }

    /// <summary>0: it can be entered.</summary>
    [Column("MOVE")] public int MoveLimit { get; init; }
    [Column("MOVE_CONSUME")] public int MoveConsume { get; init; }

    public string Name => NManagerLanguage.TextByKeyAndValue(ElementName);
}
