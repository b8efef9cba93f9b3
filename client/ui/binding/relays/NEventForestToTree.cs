namespace Client.Ui;

/// <summary>Turns a notice of the scene into a key of its own panel.</summary>
public sealed class NEventForestToTree : NForestLeaf
{
    [Authored] public string triggerEventKey { get; set; } = "";

    protected override void ForestData(string eventKey, object? data) => treeRoot?.Push(triggerEventKey);
}
