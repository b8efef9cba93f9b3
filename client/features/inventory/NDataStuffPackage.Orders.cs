/*
 * Compares two stacks for sorting. Each method builds two tuples that are compared from left to
 * right; a field taken from the other stack sorts downwards. Where table rows are needed and one
 * is missing, most orders fall back to the item id.
 */
namespace Client.Features;

/// <summary>The orders of the bag's tabs. Negative if the first of two stacks comes first.</summary>
public sealed partial class NDataStuffPackage
{
    /// <summary>These come before all other treasures.</summary>
    private const int FirstTreasure = 1300001, LastTreasure = 1300004;

    /// <summary>
    /// Higher quality first, then the larger count, then the lower id. Qualities 30 and 20 compare
    /// as 20 to 30, which is negative, so the 30 leads.
    /// </summary>
    public static int CompareStuffInfo(StuffInfo a, StuffInfo b) => Rows(a, b) is var (one, other)
        ? (other.Quality, b.Count, one.ID).CompareTo((one.Quality, a.Count, other.ID))
        : a.ItemId.CompareTo(b.ItemId);

    public static int CompareEquipmentInfo(StuffInfo a, StuffInfo b) => Rows(a, b) is var (one, other)
        ? (one.Type, other.Quality, b.Count, one.ID).CompareTo((other.Type, one.Quality, a.Count, other.ID))
        : a.ItemId.CompareTo(b.ItemId);

    /// <summary>
    /// The leading treasures go by id. The others tie on Lead and go by falling quality, a missing
    /// row counting as 0.
    /// </summary>
    public static int CompareTreasure(StuffInfo a, StuffInfo b) => (Lead(a), Row(b)?.Quality ?? 0).CompareTo((Lead(b), Row(a)?.Quality ?? 0));

    public static int CompareStone(StuffInfo a, StuffInfo b) => Rows(a, b) is var (one, other)
        ? (one.Type, one.ID).CompareTo((other.Type, other.ID))
        : a.ItemId.CompareTo(b.ItemId);

    public static int CompareRune(StuffInfo a, StuffInfo b)
    {
        if (Rows(a, b) is var (one, other))
            return (a.Type, other.Quality, other.RuneStar, one.ID).CompareTo((b.Type, one.Quality, one.RuneStar, other.ID));

        // Reached when a row is missing; names each stack that lacks one.
        foreach (var rune in (StuffInfo[])[a, b])
        {
            if (Row(rune) is null)
                Log.Error($"{rune.ItemId} is not find in SysItemInfoList!!!");
        }

        return a.ItemId.CompareTo(b.ItemId);
    }

    public static int CompareStormLand(StuffInfo a, StuffInfo b) => a.ItemId.CompareTo(b.ItemId);

    private static int Lead(StuffInfo stack) => stack.ItemId is >= FirstTreasure and <= LastTreasure ? stack.ItemId : int.MaxValue;

    private static (NSysItemInfo, NSysItemInfo)? Rows(StuffInfo a, StuffInfo b) => Row(a) is { } one && Row(b) is { } other ? (one, other) : null;

    private static NSysItemInfo? Row(StuffInfo stack) => NGlobal.SysItemInfoList[stack.ItemId];
}
