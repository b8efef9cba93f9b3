using System.Numerics;

namespace Engine;

internal sealed class ShakeMotion(Node node, Vector3 amount, float seconds, Random random) : Motion(node, seconds)
{
    private Double3 _from;

    /// <summary>Goes back first, or each of many shakes would leave the node a little further off.</summary>
    internal override void GiveWay()
    {
        Show(1);
        Stop();
    }

    protected override void Begin() => _from = Node.LocalPosition;

    protected override void Show(float part)
    {
        var jolt = amount * (1 - part) * new Vector3(Random(), Random(), Random());
        Node.LocalPosition = part >= 1 ? _from : _from + jolt;
    }

    private float Random() => random.NextSingle() * 2 - 1;
}
