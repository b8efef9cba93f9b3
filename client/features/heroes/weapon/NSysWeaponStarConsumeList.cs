/*
 * Finds the items for the next star, keyed by the star held now; a missing row is logged and gives
 * null, not an empty list.
 */
namespace Client.Features;

public sealed class NSysWeaponStarConsumeList()
    : NKeyedData<NSysWeaponStarConsume, (int, int)>(row => (row.ItemId, row.Star), "Weapon star consume has the same data!")
{
    public List<NRewardItemData>? GetConsumeItemListByItemIdAndStar(int itemId, int star)
    {
        var row = Find((itemId, star));
        if (row == null)
            Log.Error($"getConsumeItemByItemIdAndStar : {itemId}, star : {star} == null");
        return row?.ItemList;
    }
}
