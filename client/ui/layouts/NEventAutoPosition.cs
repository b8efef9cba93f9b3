namespace Client.Ui;

/// <summary>Stands beside the last of some objects that shows, or where it was when none does.</summary>
public sealed class NEventAutoPosition : NTreeLeaf
{
    [Authored] public Node[] dependObjects { get; set; } = [];
    [Authored] public float spaceX { get; set; }
    [Authored] public float spaceY { get; set; }

    public Double3 defaultPosition { get; private set; }

    protected override void OnStart() => defaultPosition = Node.LocalPosition;

    protected override void TreeData(string? eventKey, object? data)
    {
        var place = defaultPosition;
        if (Array.FindLast(dependObjects, static o => o.ActiveSelf) is { LocalPosition: var last })
            place = place with { X = last.X + spaceX, Y = last.Y + spaceY };
        Node.LocalPosition = place;
    }
}
