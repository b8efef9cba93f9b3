using System.Numerics;

namespace Engine;

/// <summary>Turns its node like a ball whenever it moves to the side.</summary>
public sealed class Rolling : Component
{
    private double _x;

    [Authored] public float Radius { get; set; } = 25;

    protected internal override void OnEnable() => _x = Node.LocalPosition.X;

    protected internal override void LateUpdate()
    {
        double way = Node.LocalPosition.X - _x;
        if (way == 0)
            return;

        _x += way;
        Node.Rotate(Vector3.UnitZ, -float.RadiansToDegrees((float)way / Radius));
    }
}
