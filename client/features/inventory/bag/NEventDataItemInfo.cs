namespace Client.Features;

/// <summary>Tells all about an item by its id, also if the player has none.</summary>
public sealed class NEventDataItemInfo : NTreeLeaf
{
    [Authored] public NUILobbySingleStuffInfo stuff { get; set; } = null!;
    [Authored] public NUIWidgetStuff widgeStuff { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (NGlobal.SysItemInfoList[data.AsInt() ?? 0] is not { } item)
            return;

        var stack = NGlobal.MGame.StuffInfoPackage.GetStuffInfoByItemId(item.ID);
        stuff.Show(item, stack?.Count ?? 0);
        if (stack is null)
            widgeStuff.SetItemId(item.ID, isLittle: false);
        else
            widgeStuff.SetData(stack);
    }
}
