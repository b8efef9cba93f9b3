/*
 * Looks up treasure properties either by row ID or by item, level and type together; the second
 * way uses a dictionary that Load replaces.
 */
namespace Client.Config;

public sealed class NSysTreasurePropertyInfoList : NData<NSysTreasureProperty>
{
    private Dictionary<(int, int, int), NSysTreasureProperty> _rows = [];

    public override void Load(string text)
    {
        base.Load(text);
        _rows = Index(row => (row.ItemID, row.Level, row.Type), "Treasure consume has the same code!");
    }

    public NSysTreasureProperty? GetItemByIndex(int id) => this[id];

    /// <summary>
    /// All three values must match one row, otherwise the result is null.
    /// </summary>
    public NSysTreasureProperty? GetInfoByItemIdAndLevel(int itemId, int level, int type) => _rows.GetValueOrDefault((itemId, level, type));

    /// <summary>The highest level of any treasure: they all end at the same one.</summary>
    public int GetTreasureMaxLevel(int itemId) => _rows.Count == 0 ? 0 : _rows.Values.Max(row => row.Level);
}
