namespace Client.Ui;

/// <summary>Shows the text whose number the value is.</summary>
public sealed class NEventTextIndex : NTreeLeaf
{
    [Authored] public Label label { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsInt() is { } index)
            label.Text = NManagerLanguage.TextByKeyAndValue(index);
    }
}
