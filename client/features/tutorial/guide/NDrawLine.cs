/*
 * Event places, turns and sizes the line from its two points. Setting a point moves nothing by
 * itself, so call Event after changing either.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>A line between two points of its parent.</summary>
public sealed class NDrawLine : Component
{
    [Authored] public Widget m_line { get; set; } = null!;

    public Vector2 SrcPoint { get; set; }
    public Vector2 DesPoint { get; set; }

    public void Event()
    {
        // From (0, 0) to (30, 40) the centre is (15, 20), the angle about 53 degrees and the width
        // 50.
        var way = DesPoint - SrcPoint;
        var middle = SrcPoint + way / 2;
        Node.LocalPosition = new Vector3(middle, 0);
        Node.LocalEuler = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
        m_line.Width = (int)way.Length();
    }
}
