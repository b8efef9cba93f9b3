/*
 * Turns a node, in its parent's space or the world's, from its rotation when the delay ends.
 */
using System.Numerics;

namespace Engine;

internal sealed class TurnMotion(Node node, Quaternion goal, float seconds, bool local) : Motion(node, seconds)
{
    private Quaternion _from;

    protected override void Begin() => _from = local ? Node.LocalRotation : Node.Rotation;

    protected override void Show(float part)
    {
        // Slerp may arrive at the goal's negated twin, so the end uses the goal.
        var turn = part >= 1 ? goal : Quaternion.Slerp(_from, goal, part);
        if (local)
            Node.LocalRotation = turn;
        else
            Node.Rotation = turn;
    }
}
