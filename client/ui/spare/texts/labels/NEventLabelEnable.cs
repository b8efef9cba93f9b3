namespace Client.Ui;

/// <summary>Shows its label only while the value is above a limit.</summary>
public sealed class NEventLabelEnable : NTreeLeaf
{
    [Authored] public Label label { get; set; } = null!;
    [Authored] public int disableValue { get; set; }

    protected override void TreeData(string? eventKey, object? data) => label.Enabled = (data.AsInt() ?? 0) > disableValue;
}
