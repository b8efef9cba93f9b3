namespace Client.Features;

/// <summary>An item that a level may drop, or has dropped.</summary>
public sealed class NEventDropItem : NTreeLeaf
{
    private int m_itemId;

    [Authored] public NUIWidgetStuff m_stuff { get; set; } = null!;

    /// <summary>Shows on what an event has brought.</summary>
    [Authored(Optional = true)] public Node? activityObj { get; set; }

    [Authored(Optional = true)] public DoubleCorner? doubleObj { get; set; }

    /// <summary>Where the item's description opens beside it.</summary>
    [Authored] public System.Numerics.Vector3 m_offset { get; set; }

    public void SetDropId(int itemId) => SetDropId(itemId, 0, 0);

    /// <param name="type">More than 0 for what an event has brought.</param>
    public void SetDropId(int itemId, int cout, int type)
    {
        m_itemId = itemId;
        Show(true);
        m_stuff.SetItemId(itemId, cout);
        activityObj?.SetActive(type > 0);
        doubleObj?.Show(NGlobal.MGame.ActivityPackage.DoubleValueOfBattle());
    }

    public void SetNoDrop()
    {
        Show(false);
        doubleObj?.Show(0);
    }

    public void OpenTip()
    {
        if (NGlobal.SysItemInfoList[m_itemId] is not { } item)
            return;

        Views.Explain(NIntent.With(
            ("type", TipKind.Item),
            ("iconGO", Node),
            ("oriention", 1),
            ("id", item.ID),
            ("orientionOffsetX", m_offset.X)));
    }

    internal void OnClick() => OpenTip();

    private void Show(bool shown)
    {
        m_stuff.Node.SetActive(shown);
        Get<Hitbox>()?.Enabled = shown;
    }
}
