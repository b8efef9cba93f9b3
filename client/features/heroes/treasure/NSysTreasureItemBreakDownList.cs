namespace Client.Features;

public sealed class NSysTreasureItemBreakDownList : NData<NSysTreasureItemBreakDown>
{
    private Dictionary<int, NSysTreasureItemBreakDown> _rows = [];

    public override void Load(string text)
    {
        base.Load(text);
        _rows = Index(row => row.ItemId, "TreasureItemBreakDown has the same code!");
    }

    public NSysTreasureItemBreakDown? GetItemByIndex(int id) => this[id];

    public NSysTreasureItemBreakDown? GetTreasureItemBreakDownByItemId(int itemId) => _rows.GetValueOrDefault(itemId);
}
