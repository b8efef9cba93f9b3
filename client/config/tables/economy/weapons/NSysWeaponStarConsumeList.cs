/*
 * Gives the items that a weapon item takes at a star count, from a dictionary on that pair that
 * Load replaces.
 */
namespace Client.Config;

public sealed class NSysWeaponStarConsumeList : NData<NSysWeaponStarConsume>
{
    private Dictionary<(int, int), NSysWeaponStarConsume> _rows = [];

    public override void Load(string text)
    {
        base.Load(text);
        _rows = Index(row => (row.ItemId, row.Star), "Weapon star consume has the same data!");
    }

    /// <summary>
    /// A missing row is logged and gives null, not an empty list.
    /// </summary>
    public List<NRewardItemData>? GetConsumeItemListByItemIdAndStar(int itemId, int star)
    {
        var row = _rows.GetValueOrDefault((itemId, star));
        if (row == null)
            Log.Error($"getConsumeItemByItemIdAndStar : {itemId}, star : {star} == null");
        return row?.ItemList;
    }
}
