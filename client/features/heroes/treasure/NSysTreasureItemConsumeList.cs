/*
 * Keys the prices by item and level together, so that levels of one item have rows of their own.
 */
namespace Client.Features;

public sealed class NSysTreasureItemConsumeList()
    : NKeyedData<NSysTreasureItemConsume, (int, int)>(row => (row.ItemId, row.Level), "Weapon quality consume has the same code!")
{
    /// <summary>How scripts name an item of a level.</summary>
    public string GetHashCode(int itemId, int level) => $"{itemId}-{level}";

    /// <summary>Null above the highest level.</summary>
    internal NSysTreasureItemConsume? RowOf(int itemId, int level) => Find((itemId, level));

    /// <summary>
    /// Warns when the row is missing, where RowOf stays silent; probe for the highest level with
    /// RowOf.
    /// </summary>
    public string? GetConsumeByItemIdAndLevel(int itemId, int level)
    {
        if (RowOf(itemId, level) is { } row)
            return row.RankUpNeedItems;

        Log.Warning($"getConsume == null, itemId : {itemId}, quality : {level}");
        return null;
    }
}
