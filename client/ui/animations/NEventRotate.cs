using System.Numerics;

namespace Client.Ui;

/// <summary>Turns its node about the upright axis, by as many steps as the value says or as its buttons ask for.</summary>
public class NEventRotate : NTreeLeaf
{
    /// <summary>Degrees of one step.</summary>
    [Authored] public float m_rotateAngle { get; set; } = 1;

    protected virtual Node? Turned => Node;

    public void OnLeft() => Turn(1);

    public void OnRight() => Turn(-1);

    protected override void TreeData(string? eventKey, object? data) => Turn(data.AsInt() ?? 0);

    private void Turn(int steps) => Turned?.Rotate(Vector3.UnitY, m_rotateAngle * steps);
}
