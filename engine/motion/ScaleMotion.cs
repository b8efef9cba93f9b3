/*
 * Blends a node's scale from its value when the delay ends.
 */
using System.Numerics;

namespace Engine;

internal sealed class ScaleMotion(Node node, Vector3 goal, float seconds) : Motion(node, seconds)
{
    private Vector3 _from;

    protected override void Begin() => _from = Node.LocalScale;

    /// <summary>
    /// Takes the goal itself at the end, free of rounding.
    /// </summary>
    protected override void Show(float part) => Node.LocalScale = part >= 1 ? goal : Vector3.Lerp(_from, goal, part);
}
