/*
 * Offers a node's own values as channels under five fixed names. Each channel holds only its node
 * and passes reads and writes straight through, so it always shows the node's present state; parts
 * of the Vector4 that a value doesn't need read as 0 and are ignored when written.
 */
using System.Numerics;

namespace Engine;

/// <summary>A node's own place, turn or size.</summary>
internal static class NodeChannel
{
    /// <summary>
    /// The names must match exactly, in lower case; null tells the caller that the node itself has
    /// no such property.
    /// </summary>
    public static Channel? Find(Node node, string property) => property switch
    {
        "position" => new Position(node),
        "rotation" => new Rotation(node),
        "turn" => new Turn(node),
        "scale" => new Scale(node),
        "active" => new Active(node),
        _ => null,
    };

    private sealed class Position(Node node) : Channel
    {
        public override Vector4 Value
        {
            get => new((Vector3)node.LocalPosition, 0);
            set => node.LocalPosition = new Vector3(value.X, value.Y, value.Z);
        }
    }

    private sealed class Rotation(Node node) : Channel
    {
        /// <summary>
        /// Marks the four numbers as one quaternion, unlike Turn, whose numbers are separate
        /// angles.
        /// </summary>
        public override bool IsTurn => true;

        public override Vector4 Value
        {
            get => node.LocalRotation.AsVector4();
            set => node.LocalRotation = value.AsQuaternion();
        }
    }

    /// <summary>Degrees about the three axes, so that a clip can turn more than half a round.</summary>
    private sealed class Turn(Node node) : Channel
    {
        public override Vector4 Value
        {
            get => new(node.LocalEuler, 0);
            set => node.LocalEuler = new(value.X, value.Y, value.Z);
        }
    }

    private sealed class Scale(Node node) : Channel
    {
        public override Vector4 Value
        {
            get => new(node.LocalScale, 0);
            set => node.LocalScale = new(value.X, value.Y, value.Z);
        }
    }

    private sealed class Active(Node node) : Channel
    {
        public override Vector4 Value
        {
            get => new(node.ActiveSelf ? 1 : 0, 0, 0, 0);
            // A blend between off and on switches halfway: 0.49 is off, 0.5 is on.
            set => node.SetActive(value.X >= 0.5f);
        }
    }
}
