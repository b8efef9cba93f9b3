namespace Client.Ui;

/// <summary>A row of tabs, of which one is chosen. What hangs below its node and is active when it awakes belongs to it.</summary>
public class NUIWidgetToggle : NUIWidget
{
    public NUIWidgetTab[] m_pTabs { get; private set; } = [];

    /// <summary>The chosen tab; none at first.</summary>
    public NUIWidget? m_LastWidget { get; private set; }

    public virtual void InitItem() { }

    public virtual void UpdateData(object? data) { }

    /// <summary>A tab was clicked.</summary>
    public virtual void OnClickTab(NUIWidget pWidget)
    {
        if (pWidget != m_LastWidget)
            OnChangeTab(pWidget);
    }

    /// <summary>Chooses a tab, and tells of it also when it is chosen already.</summary>
    public void OnChangeTab(NUIWidget pWidget)
    {
        GoToTab(pWidget);
        TabChanged(IndexOf(pWidget));
    }

    /// <summary>Chooses a tab without telling.</summary>
    public void GoToTab(NUIWidget pWidget)
    {
        m_LastWidget = pWidget;
        int index = IndexOf(pWidget);
        for (int i = 0; i < m_pTabs.Length; i++)
            m_pTabs[i].State = i == index;
    }

    public void ChangTab(int index)
    {
        if (GetItemsByIndex(index) is { } tab)
            OnChangeTab(tab);
        else
            Log.Error($"ChangTab error index = {index}");
    }

    public NUIWidgetTab? GetItemsByIndex(int index) => index >= 0 && index < m_pTabs.Length ? m_pTabs[index] : null;

    public void RefrushTab() => TabRefrush(IndexOf(m_LastWidget));

    public virtual void TabChanged(int iCurrentTab) { }

    public virtual void TabRefrush(int iCurrentTab) { }

    protected override void Awake()
    {
        var tabs = new List<NUIWidgetTab>();
        Collect(Node);
        m_pTabs = [.. tabs];
        foreach (var tab in m_pTabs)
            tab.m_pOnClick = OnClickTab;

        // Those below awake only after this, so they aren't active in the tree yet.
        void Collect(Node node)
        {
            foreach (var child in node.Children)
            {
                if (!child.ActiveSelf)
                    continue;
                if (child.Get<NUIWidgetTab>() is { } tab)
                    tabs.Add(tab);
                Collect(child);
            }
        }
    }

    /// <summary>Whatever isn't among the tabs counts as the first.</summary>
    private int IndexOf(NUIWidget? widget) => Math.Max(0, Array.IndexOf(m_pTabs, widget));
}
