namespace Client.Ui;

/// <summary>Tabs that report the value for which the chosen one stands.</summary>
public sealed class NEventWidgetToggle : NUIWidgetToggle
{
    /// <summary>Chosen when the row opens for the first time.</summary>
    [Authored] public NUIWidgetTab m_firstTab { get; set; } = null!;

    [Authored] public NEventSend2 m_eventSend { get; set; } = null!;

    public void Open() => OnChangeTab(m_LastWidget ?? m_firstTab);

    public override void TabChanged(int iCurrentTab)
    {
        if (GetItemsByIndex(iCurrentTab) is not NEventWidgetTab tab)
            return;

        m_eventSend.Index = tab.Type;
        m_eventSend.Event();
    }
}
