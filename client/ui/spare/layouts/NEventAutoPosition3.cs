/*
 * With each notice, sets the description's Y to the row's Y plus its measured height plus m_yPan:
 * a row at -100, 80 high, gives -10. X and Z stay.
 */
namespace Client.Ui;

/// <summary>Lifts a hero's description above the row of skills.</summary>
public sealed class NEventAutoPosition3 : NTreeLeaf
{
    [Authored] public Node m_heroInfo { get; set; } = null!;
    [Authored] public Node m_skillItems { get; set; } = null!;
    [Authored] public float m_yPan { get; set; } = 10;

    protected override void TreeData(string? eventKey, object? data) =>
        m_heroInfo.LocalPosition = m_heroInfo.LocalPosition with { Y = m_skillItems.LocalPosition.Y + Widget.Bounds(m_skillItems).Height + m_yPan };
}
