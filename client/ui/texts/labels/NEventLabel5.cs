namespace Client.Ui;

/// <summary>Shows the text whose key the value is.</summary>
public sealed class NEventLabel5 : NTreeLeaf
{
    [Authored] public Label m_label { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_label.Text = NManagerLanguage.TextByKeyAndValue(data.AsText());
}
