namespace Client.Features;

/// <summary>What an item is composed of.</summary>
[Keys("ITEM_ID", "ITEM_ID")]
public sealed partial class NSysItemConfig : NDataElement
{
    [Column("COMPOSE_GOLD")] public int ComposeGold { get; init; }

    public int ItemId => ID;

    /// <summary>One of each; an item may stand there twice.</summary>
    public List<int> SubItem { get; private set; } = [];

    public override void LoadData(NCSVElement element) =>
        SubItem = [.. Enumerable.Range(1, 5).Select(i => element.Read($"SUB_ITEM_{i}", 0)).Where(id => id != 0)];
}

public sealed class NSysItemConfigList : NData<NSysItemConfig>;
