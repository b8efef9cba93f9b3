namespace Client.Ui;

/// <summary>Switches a button off at the end of a range of numbers.</summary>
public sealed class NEventNumberActivity : NTreeLeaf
{
    [Authored] public Button eventButton { get; set; } = null!;
    [Authored] public bool isEventMax { get; set; } = true;

    protected override void TreeData(string? eventKey, object? data) =>
        eventButton.IsEnabled = data.AsInt() != Value(isEventMax ? "_maxNumber" : "_minNumber").AsInt();
}
