/*
 * Fills the item description and the widget from one stack, which is named by its record number
 * and not by its item id.
 */
namespace Client.Features;

/// <summary>Tells all about one stack of the bag.</summary>
public sealed class NEventDataStuffInfo : NTreeLeaf
{
    [Authored] public NUILobbySingleStuffInfo stuff { get; set; } = null!;
    [Authored] public NUIWidgetStuff widgeStuff { get; set; } = null!;

    public void Event(int stuffId)
    {
        // If the stack or its item's row isn't found, the display stays as it was.
        if (NGlobal.MGame.StuffInfoPackage.GetStuffInfo(stuffId) is not { } stack || NGlobal.SysItemInfoList[stack.ItemId] is not { } item)
            return;

        stuff.Show(item, stack.Count);
        stuff.SetSoldGold(item.SoldGold);
        widgeStuff.SetData(stack);
    }

    protected override void TreeData(string? eventKey, object? data) => Event(data.AsInt() ?? 0);
}
