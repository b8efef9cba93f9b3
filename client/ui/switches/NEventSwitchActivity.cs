namespace Client.Ui;

/// <summary>Shows one of two groups of nodes by the value, "_switchOn" or "_switchOff"; any other hides both.</summary>
public sealed class NEventSwitchActivity : NTreeLeaf
{
    [Authored] public List<Node> m_onObjects { get; set; } = [];
    [Authored] public List<Node> m_offObjects { get; set; } = [];

    public void Event(string data)
    {
        Show(m_onObjects, data == "_switchOn");
        Show(m_offObjects, data == "_switchOff");
    }

    protected override void TreeData(string? eventKey, object? data) => Event(data.AsText());

    private static void Show(List<Node> nodes, bool active)
    {
        foreach (var node in nodes)
            node.SetActive(active);
    }
}
