namespace Client.Ui;

/// <summary>Shows the first of two nodes if the value is true, else the second.</summary>
public sealed class NEventActivity2 : NTreeLeaf
{
    [Authored] public Node[] m_eventObject { get; set; } = [];

    public bool m_isActive { get; private set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        m_isActive = data.AsFlag() == true;
        m_eventObject.ShowOnly(m_isActive ? 0 : 1);
    }
}
