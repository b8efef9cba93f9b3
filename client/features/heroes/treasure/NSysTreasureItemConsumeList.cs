namespace Client.Features;

public sealed class NSysTreasureItemConsumeList : NData<NSysTreasureItemConsume>
{
    private Dictionary<(int, int), NSysTreasureItemConsume> _rows = [];

    public override void Load(string text)
    {
        base.Load(text);
        _rows = Index(row => (row.ItemId, row.Level), "Weapon quality consume has the same code!");
    }

    public string? GetConsumeByItemIdAndLevel(int itemId, int level) => _rows.GetValueOrDefault((itemId, level))?.RankUpNeedItems;
}
