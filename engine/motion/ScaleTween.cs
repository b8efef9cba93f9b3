/*
 * Applies ValueTween to a node's local scale.
 */
using System.Numerics;

namespace Engine;

public sealed class ScaleTween : ValueTween<Vector3>
{
    /// <summary>
    /// Vector3 defaults to zero, which would shrink the node to nothing, so both ends start at full
    /// size.
    /// </summary>
    public ScaleTween() => From = To = Vector3.One;

    public override Vector3 Value
    {
        get => Node.LocalScale;
        set => Node.LocalScale = value;
    }

    /// <inheritdoc cref="PositionTween.Begin"/>
    public static ScaleTween Begin(Node node, float seconds, Vector3 to) => Begin<ScaleTween>(node, seconds, to);

    protected override Vector3 Mix(Vector3 from, Vector3 to, float part) => Vector3.Lerp(from, to, part);
}
