namespace Client.Ui;

/// <summary>Lets a button be pressed only while the value is true.</summary>
public sealed class NEventButtonEnable : NTreeLeaf
{
    [Authored] public Button button { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => button.IsEnabled = data.AsFlag() ?? false;
}
