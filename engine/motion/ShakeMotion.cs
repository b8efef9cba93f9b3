using System.Numerics;

namespace Engine;

internal sealed class ShakeMotion(Node node, Vector3 amount, float seconds, Random random) : Motion(node, seconds)
{
    private Double3 _from;

    protected override void Begin() => _from = Node.LocalPosition;

    protected override void Show(float part)
    {
        var jolt = amount * (1 - part) * new Vector3(Random(), Random(), Random());
        Node.LocalPosition = part >= 1 ? _from : _from + jolt;
    }

    private float Random() => random.NextSingle() * 2 - 1;
}
