/*
 * Joins a row of tabs to a tree: a value under one key chooses a tab, and the choice is pushed
 * under another.
 */
namespace Client.Ui;

/// <summary>Tabs that follow a key of their panel and report under another.</summary>
public sealed class NWidgetToogle : NUIWidgetToggle
{
    [Authored(Optional = true)] public NTreeRoot? m_treeRoot { get; set; }
    [Authored] public string m_eventKey { get; set; } = "";
    [Authored] public string m_tabChangeKey { get; set; } = "";

    public override void TabChanged(int iCurrentTab) => m_treeRoot?.Push(m_tabChangeKey, iCurrentTab);

    protected override void Start() => m_treeRoot?.AddListener(m_eventKey, TreeData);

    protected override void OnDestroy() => m_treeRoot?.RemoveListener(m_eventKey, TreeData);

    /// <summary>
    /// Any string, or a value that gives no number, chooses tab 0; an index out of range only logs
    /// an error.
    /// </summary>
    private void TreeData(string eventKey, object? data) => ChangTab(data is string ? 0 : data.AsInt() ?? 0);
}
