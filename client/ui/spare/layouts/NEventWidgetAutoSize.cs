/*
 * Gives m_widget the size that the value picks from m_sizeList, counted from 0; the casts cut
 * fractions off, so 10.9 becomes 10.
 */
using System.Numerics;

namespace Client.Ui;

public sealed class NEventWidgetAutoSize : PresetLeaf<Vector2>
{
    [Authored] public Widget m_widget { get; set; } = null!;
    [Authored] public Vector2[] m_sizeList { get; set; } = [];

    protected override Vector2[] Presets => m_sizeList;
    protected override string Lacking => "index {0} is out of size list {1}";

    protected override void Take(Vector2 preset) => (m_widget.Width, m_widget.Height) = ((int)preset.X, (int)preset.Y);
}
