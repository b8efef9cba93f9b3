/*
 * Moves m_object to the local position that the value picks, counted from 0; PresetLeaf ignores
 * negative numbers and logs those past the end.
 */
using System.Numerics;

namespace Client.Ui;

public sealed class NEventObjectAutoPosition : PresetLeaf<Vector3>
{
    [Authored] public Node m_object { get; set; } = null!;
    [Authored] public Vector3[] m_positionList { get; set; } = [];

    protected override Vector3[] Presets => m_positionList;
    protected override string Lacking => "index {0} is out of position list {1}";

    protected override void Take(Vector3 preset) => m_object.LocalPosition = preset;
}
