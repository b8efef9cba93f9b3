/*
 * Routes the clicks of its tabs to one handler, which sets their states and pushes the choice.
 */
namespace Client.Ui;

/// <summary>Makes a row of tabs of any that a template names.</summary>
public sealed class NEventTabClick : NTreeLeaf
{
    private NUIWidget? m_lastTab;

    [Authored] public NUIWidgetTab[] m_tabs { get; set; } = [];

    protected override void OnStart()
    {
        foreach (var tab in m_tabs)
            tab.m_pOnClick = OnClickTab;
    }

    private void OnClickTab(NUIWidget widget)
    {
        // A repeated click pushes nothing; the first click passes, as no tab is remembered yet.
        if (widget == m_lastTab)
            return;

        m_lastTab = widget;
        // A widget outside m_tabs counts as index 0.
        int index = Math.Max(0, Array.IndexOf(m_tabs, widget));
        for (int i = 0; i < m_tabs.Length; i++)
            m_tabs[i].State = i == index;
        Push("_tableIndex", index);
        Push("_tabChange");
    }
}
