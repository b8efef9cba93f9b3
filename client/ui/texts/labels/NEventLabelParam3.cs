namespace Client.Ui;

/// <summary>Shows a text with the value put in.</summary>
public sealed class NEventLabelParam3 : NTreeLeaf
{
    [Authored] public Label m_label { get; set; } = null!;
    [Authored] public string m_textKey { get; set; } = "";

    protected override void TreeData(string? eventKey, object? data) => m_label.Text = NManagerLanguage.TextByKeyAndValue(m_textKey, data ?? "");
}
