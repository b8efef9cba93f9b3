namespace Client.Ui;

/// <summary>Shows or hides a node at any value.</summary>
public sealed class NEventActivity1 : NTreeLeaf
{
    [Authored] public Node m_eventObject { get; set; } = null!;
    [Authored] public bool m_isActive { get; set; }

    protected override void TreeData(string? eventKey, object? data) => m_eventObject.SetActive(m_isActive);
}
