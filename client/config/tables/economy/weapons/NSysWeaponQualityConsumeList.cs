/*
 * Gives the items and the cost that a weapon item takes at a quality, both from one dictionary
 * that Load replaces.
 */
namespace Client.Config;

public sealed class NSysWeaponQualityConsumeList : NData<NSysWeaponQualityConsume>
{
    private Dictionary<(int, int), NSysWeaponQualityConsume> _rows = [];

    public override void Load(string text)
    {
        base.Load(text);
        _rows = Index(row => (row.ItemId, row.Quality), "Weapon quality consume has the same code!");
    }

    /// <summary>
    /// A missing row is logged and gives null, so callers must check the result.
    /// </summary>
    public List<NRewardItemData>? GetConsumeByItemIdAndQuality(int itemId, int quality)
    {
        var row = _rows.GetValueOrDefault((itemId, quality));
        if (row == null)
            Log.Error($"getConsume == null, itemId : {itemId}, quality : {quality}");
        return row?.ItemList;
    }

    /// <summary>
    /// A missing row gives 0 without a log, just like a row that costs 0.
    /// </summary>
    public int GetCostByItemIdAndQuality(int itemId, int quality) => _rows.GetValueOrDefault((itemId, quality))?.Cost ?? 0;
}
