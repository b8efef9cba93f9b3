namespace Client.Ui;

/// <summary>Shows a text with the value put in.</summary>
public sealed class NEventLabelParam2 : NTreeLeaf
{
    [Authored] public Label m_label { get; set; } = null!;
    [Authored] public int m_textIndex { get; set; }

    protected override void TreeData(string? eventKey, object? data) => m_label.Text = NManagerLanguage.TextByKeyAndValue(m_textIndex, data ?? "");
}
