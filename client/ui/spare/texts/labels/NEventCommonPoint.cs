namespace Client.Ui;

/// <summary>Shows a red point while the value is true.</summary>
public sealed class NEventCommonPoint : NTreeLeaf
{
    [Authored] public Sprite m_point { get; set; } = null!;

    public bool m_isPoint { get; private set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        m_isPoint = data.AsFlag() ?? false;
        m_point.Node.SetActive(m_isPoint);
    }
}
