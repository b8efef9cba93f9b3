namespace Engine;

/// <summary>Keeps its node at an edge of the visible area, which is taller on narrow screens. Its parent lies in the middle.</summary>
public sealed class ScreenEdge : Component
{
    /// <summary>1 for the top, -1 for the bottom.</summary>
    [Authored] public int Side { get; set; } = 1;

    /// <summary>From the node to the edge. With half of the standard height, what hangs below the node is placed as on a standard screen.</summary>
    [Authored] public float Distance { get; set; }

    protected internal override void OnEnable() => Move();

    protected internal override void LateUpdate() => Move();

    private void Move()
    {
        double y = Side * (Screen.Height / 2 - Distance);
        var place = Node.LocalPosition;
        if (place.Y != y)
            Node.LocalPosition = place with { Y = y };
    }
}
