/*
 * Finds what an item breaks down into by its item id, or null.
 */
namespace Client.Features;

public sealed class NSysTreasureItemBreakDownList()
    : NKeyedData<NSysTreasureItemBreakDown, int>(row => row.ItemId, "TreasureItemBreakDown has the same code!")
{
    public NSysTreasureItemBreakDown? GetTreasureItemBreakDownByItemId(int itemId) => Find(itemId);
}
