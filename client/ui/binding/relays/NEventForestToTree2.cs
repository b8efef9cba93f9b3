namespace Client.Ui;

/// <summary>Passes notices of the scene on to its own panel, with their keys and values.</summary>
public sealed class NEventForestToTree2 : NForestLeaf
{
    [Authored] public List<string> m_eventKeys { get; set; } = [];

    protected override void OnStart()
    {
        foreach (var key in m_eventKeys)
            forestTree?.AddListener(key, ForestData);
    }

    protected override void ForestData(string eventKey, object? data) => treeRoot?.Push(eventKey, data);
}
