namespace Client.Ui;

/// <summary>Sets a quantity to the most that can be had.</summary>
public sealed class NEventNumberMax : NTreeLeaf
{
    [Authored] public NEventControlNumberRange numberRange { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => numberRange.ToMax();
}
