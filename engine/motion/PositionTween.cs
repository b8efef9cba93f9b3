using System.Numerics;

namespace Engine;

public sealed class PositionTween : ValueTween<Vector3>
{
    public override Vector3 Value
    {
        get => (Vector3)Node.LocalPosition;
        set => Node.LocalPosition = value;
    }

    /// <summary>Moves a node from where it is with its own tween, which is added if need be.</summary>
    public static PositionTween Begin(Node node, float seconds, Vector3 to) => Begin<PositionTween>(node, seconds, to);

    protected override Vector3 Mix(Vector3 from, Vector3 to, float part) => Vector3.Lerp(from, to, part);
}
