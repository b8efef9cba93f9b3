namespace Client.Presentation;

/// <summary>Moves up and down along with another node, as a mark beside a scrolled list does.</summary>
public sealed class NAutoMoveByObj : Component
{
    private double oldPos;
    private double oldTargetPos;

    [Authored] public Node targetObj { get; set; } = null!;

    /// <summary>The part of the other's way that it takes.</summary>
    [Authored] public float moveValue { get; set; } = 1;

    protected override void Start() => (oldPos, oldTargetPos) = (Node.LocalPosition.Y, targetObj.LocalPosition.Y);

    protected override void Update()
    {
        if (targetObj.Alive())
            Node.LocalPosition = Node.LocalPosition with { Y = oldPos + (targetObj.LocalPosition.Y - oldTargetPos) * moveValue };
    }
}
