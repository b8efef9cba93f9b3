/*
 * Finds runes in the bag, by quality, kind and stars, with identified and unidentified ones told
 * apart by the stack's type. Most queries pass a condition to Runes, which joins each stack to its
 * table row. The two queries by rune type go through Unidentified, which picks a single stack.
 */
namespace Client.Features;

/// <summary>The runes in the bag. What they are shows only once they have been identified.</summary>
public sealed partial class NDataStuffPackage
{
    /// <summary>
    /// Goes by the stack's type alone, so it also returns runes without a table row, which the
    /// queries by quality leave out.
    /// </summary>
    public List<StuffInfo> GetAllRune() => Bag.FindAll(static stuff => stuff.Type == (int)EItemType.EST_CheckupedRune);

    public List<StuffInfo> GetAllRuneByQuality(int quality) => Runes(EItemType.EST_CheckupedRune, rune => rune.Quality == quality);

    public List<StuffInfo> GetAllNoCheckupRuneByQuality(int quality) => Runes(EItemType.EST_NoCheckupRune, rune => rune.Quality == quality);

    public List<StuffInfo> GetAllRuneByQualityAndSubType(int quality, int subType) =>
        Runes(EItemType.EST_CheckupedRune, rune => rune.Quality == quality && rune.SubType == subType);

    /// <summary>Those with more stars.</summary>
    public List<StuffInfo> GetAllRuneByQualityAndSubType(int quality, int subType, int starCount) =>
        Runes(EItemType.EST_CheckupedRune, rune => rune.Quality == quality && rune.SubType == subType && rune.RuneStar > starCount);

    /// <summary>
    /// Asks whether there is a matching stack; the count in it is not looked at.
    /// </summary>
    public bool HasRuneByQuality(int quality) => GetAllRuneByQuality(quality).Count > 0;

    public bool HasNoCheckupRuneByQuality(int quality) => GetAllNoCheckupRuneByQuality(quality).Count > 0;

    public bool HasRuneByQualityAndSubType(int quality, int subType) => GetAllRuneByQualityAndSubType(quality, subType).Count > 0;

    public bool HasNoCheckupRuneByQualityAndSubType(int quality, int subType) =>
        Runes(EItemType.EST_NoCheckupRune, rune => rune.Quality == quality && rune.SubType == subType).Count > 0;

    /// <summary>How many kinds of runes of a quality there are, or of all from it on.</summary>
    public int GetRuneCountByQuality(int quality, bool isIncludeHighterQuality) =>
        Runes(EItemType.EST_CheckupedRune, rune => rune.Quality == quality || isIncludeHighterQuality && rune.Quality > quality).Count;

    /// <param name="runeType">0 for green ones, then blue and purple.</param>
    public int GetNoCheckupRuneCount(int runeType) => Unidentified(runeType)?.Count ?? 0;

    /// <summary>
    /// Gives the item id, not the stack's own number, and 0 if there is no such rune.
    /// </summary>
    public int GetNoCheckupRuneID(int runeType) => Unidentified(runeType)?.ItemId ?? 0;

    /// <summary>
    /// Returns the first matching stack, or null.
    /// </summary>
    private StuffInfo? Unidentified(int runeType)
    {
        // Types 0, 1 and 2 become qualities 20, 30 and 40; any other becomes 0.
        int quality = runeType is >= 0 and <= 2 ? 20 + runeType * 10 : 0;
        // The type is tested first, so RowOf reports missing rows just for unidentified runes. A
        // missing row gives null, which equals no quality, not even 0. Without a match, the
        // default tuple's Item is null.
        return Bag.Index().FirstOrDefault(stack => stack.Item.Type == (int)EItemType.EST_NoCheckupRune && RowOf(stack, "sysItem")?.Quality == quality).Item;
    }

    /// <summary>
    /// Stacks that the table does not know are dropped before the condition sees them.
    /// </summary>
    private List<StuffInfo> Runes(EItemType type, Predicate<NSysItemInfo> wanted) =>
        Bag.FindAll(stuff => stuff.Type == (int)type && NGlobal.SysItemInfoList[stuff.ItemId] is { } item && wanted(item));
}
