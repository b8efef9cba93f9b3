namespace Client.Features;

public sealed class NSysTreasureItemBreakDownList()
    : NKeyedData<NSysTreasureItemBreakDown, int>(row => row.ItemId, "TreasureItemBreakDown has the same code!")
{
    public NSysTreasureItemBreakDown? GetItemByIndex(int id) => this[id];

    public NSysTreasureItemBreakDown? GetTreasureItemBreakDownByItemId(int itemId) => Find(itemId);
}
