/*
 * Finds the gold for one rank at a quality; a missing row is logged and costs 0, which the package
 * takes as no limit by gold.
 */
namespace Client.Features;

public sealed class NSysWeaponRankConsumeList()
    : NKeyedData<NSysWeaponRankConsume, (int, int)>(row => (row.ItemId, row.Quality), "Weapon rank consume has the same code!")
{
    public int GetCostByItemIdAndQuality(int itemId, int quality)
    {
        var row = Find((itemId, quality));
        if (row == null)
            Log.Error($"GetCost == 0, itemId : {itemId}, quality : {quality}");
        return row?.Cost ?? 0;
    }
}
