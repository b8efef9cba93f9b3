namespace Client.Ui;

/// <summary>Shows a node for as long as the value is true.</summary>
public sealed class NEventActivity : NTreeLeaf
{
    [Authored] public Node eventObject { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => eventObject.SetActive(data.AsFlag() == true);
}
