using System.Numerics;

namespace Client.Ui;

/// <summary>Moves an object to the first place for 0 or no value, to the second one for any other number.</summary>
public sealed class NEventChangePosition : NTreeLeaf
{
    [Authored] public Node eventObject { get; set; } = null!;
    [Authored] public Vector3 pos0 { get; set; }
    [Authored] public Vector3 pos1 { get; set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        if ((data is "" ? 0 : data.AsInt()) is { } value)
            eventObject.LocalPosition = value == 0 ? pos0 : pos1;
    }
}
