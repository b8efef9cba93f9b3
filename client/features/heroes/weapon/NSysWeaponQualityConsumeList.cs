/*
 * Finds what the next rise of quality takes, keyed by the quality that the weapon has now.
 */
namespace Client.Features;

public sealed class NSysWeaponQualityConsumeList()
    : NKeyedData<NSysWeaponQualityConsume, (int, int)>(row => (row.ItemId, row.Quality), "Weapon quality consume has the same code!")
{
    public List<NRewardItemData>? GetConsumeByItemIdAndQuality(int itemId, int quality)
    {
        var row = Find((itemId, quality));
        if (row == null)
            Log.Error($"getConsume == null, itemId : {itemId}, quality : {quality}");
        return row?.ItemList;
    }

    /// <summary>
    /// A missing row reads as a cost of 0 and, unlike the item lookup, isn't logged.
    /// </summary>
    public int GetCostByItemIdAndQuality(int itemId, int quality) => Find((itemId, quality))?.Cost ?? 0;
}
