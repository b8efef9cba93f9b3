namespace Client.Ui;

/// <summary>Shows the value, then lets another key's widgets go on.</summary>
public sealed class NEventLabel4 : NTreeLeaf
{
    [Authored] public Label label { get; set; } = null!;
    [Authored] public string m_nextEventKey { get; set; } = "";

    protected override void TreeData(string? eventKey, object? data)
    {
        label.Text = data.AsText();
        if (m_nextEventKey.Length > 0)
            Push(m_nextEventKey);
    }
}
