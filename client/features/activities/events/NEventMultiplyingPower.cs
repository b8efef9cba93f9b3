namespace Client.Features;

/// <summary>Labels that tell how many times rewards count, and hide when that is once.</summary>
public sealed class NEventMultiplyingPower : NTreeLeaf
{
    [Authored] public Label[] doubleLabel { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        int times = data.AsInt() ?? 0;
        foreach (var label in doubleLabel)
        {
            label.Node.SetActive(times >= 2);
            label.Text = DoubleCorner.TextOf(times);
        }
    }
}
