/*
 * Gives the cost in the weapon rank table for an item and a quality, from a dictionary that Load
 * replaces.
 */
namespace Client.Config;

public sealed class NSysWeaponRankConsumeList : NData<NSysWeaponRankConsume>
{
    private Dictionary<(int, int), NSysWeaponRankConsume> _rows = [];

    public override void Load(string text)
    {
        base.Load(text);
        _rows = Index(row => (row.ItemId, row.Quality), "Weapon rank consume has the same code!");
    }

    /// <summary>
    /// A missing row is logged and gives 0, so only the log tells it from a real cost of 0.
    /// </summary>
    public int GetCostByItemIdAndQuality(int itemId, int quality)
    {
        var row = _rows.GetValueOrDefault((itemId, quality));
        if (row == null)
            Log.Error($"GetCost == 0, itemId : {itemId}, quality : {quality}");
        return row?.Cost ?? 0;
    }
}
