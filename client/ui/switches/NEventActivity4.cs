namespace Client.Ui;

/// <summary>Shows the one of several nodes that the value counts, from 0. Any other value hides all.</summary>
public sealed class NEventActivity4 : NTreeLeaf
{
    [Authored] public Node[] m_eventObject { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data) => m_eventObject.ShowOnly(data.AsInt() ?? -1);
}
