namespace Client.Ui;

/// <summary>Shows a node while the value is true.</summary>
public sealed class NEventNodeShown : NTreeLeaf
{
    [Authored] public Node shown { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => shown.SetActive(data.AsFlag() ?? false);
}
