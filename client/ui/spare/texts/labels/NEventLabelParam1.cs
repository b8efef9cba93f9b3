namespace Client.Ui;

/// <summary>Shows a text with one entry of a bag put in.</summary>
public sealed class NEventLabelParam1 : NTreeLeafData
{
    [Authored] public Label label { get; set; } = null!;
    [Authored] public int textIndex { get; set; }
    [Authored] public string intentDataKey { get; set; } = "";

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        if (data != null)
            label.Text = NManagerLanguage.TextByKeyAndValue(textIndex, data.Value(intentDataKey) ?? "");
    }
}
