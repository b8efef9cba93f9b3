namespace Client.Ui;

/// <summary>Shows how often something was done, and at least a certain number.</summary>
public sealed class NEventLabel3 : NTreeLeaf
{
    [Authored] public Label m_label { get; set; } = null!;
    [Authored] public int m_disableValue { get; set; }

    public void Event(int count) => TreeData(null, count);

    protected override void TreeData(string? eventKey, object? data)
    {
        m_label.Text = NManagerLanguage.TextByKeyAndValue("signin_have_count", Math.Max(data.AsInt() ?? 0, m_disableValue));
        m_label.Enabled = true;
    }
}
