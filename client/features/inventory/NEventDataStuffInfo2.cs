namespace Client.Features;

/// <summary>Shows a stack of the bag by its number, or an item by its id.</summary>
public sealed class NEventDataStuffInfo2 : NTreeLeaf
{
    [Authored] public NUIWidgetStuff stuff { get; set; } = null!;

    /// <summary>The value is the number of a stack.</summary>
    [Authored] public bool m_isPlayerItemId { get; set; } = true;

    protected override void TreeData(string? eventKey, object? data)
    {
        int id = data.AsInt() ?? 0;
        if (!m_isPlayerItemId)
            stuff.SetItemId(id, isLittle: false);
        else if (NGlobal.MGame.StuffInfoPackage.GetStuffInfo(id) is { } stack)
            stuff.SetData(stack);
    }
}
