namespace Client.Features;

public sealed class NSysTreasureItemConsumeList()
    : NKeyedData<NSysTreasureItemConsume, (int, int)>(row => (row.ItemId, row.Level), "Weapon quality consume has the same code!")
{
    public string? GetConsumeByItemIdAndLevel(int itemId, int level) => Find((itemId, level))?.RankUpNeedItems;
}
