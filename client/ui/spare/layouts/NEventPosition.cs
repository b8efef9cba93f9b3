/*
 * Puts m_eventObject at the local position whose index the value is; PresetLeaf checks the range,
 * so Take gets only existing entries.
 */
using System.Numerics;

namespace Client.Ui;

public sealed class NEventPosition : PresetLeaf<Vector3>
{
    [Authored] public Node m_eventObject { get; set; } = null!;
    [Authored] public Vector3[] m_positions { get; set; } = [];

    protected override Vector3[] Presets => m_positions;
    protected override string Lacking => "EventPosition index : {0} not find!";

    protected override void Take(Vector3 preset) => m_eventObject.LocalPosition = preset;
}
