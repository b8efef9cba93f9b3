namespace Client.Features;

/// <summary>Shows the item whose id is the value.</summary>
public sealed class NEventFillStuffData : NTreeLeaf
{
    [Authored] public NUIWidgetStuff m_item { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_item.SetItemId(data.AsInt() ?? 0, false);
}
