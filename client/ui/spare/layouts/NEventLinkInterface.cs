using System.Numerics;

namespace Client.Ui;

/// <summary>Puts a block below another one whose upper edge lies where both have their parent.</summary>
public sealed class NEventLinkInterface : NTreeLeaf
{
    [Authored] public Node m_beforObj { get; set; } = null!;
    [Authored] public Node m_curObj { get; set; } = null!;
    [Authored] public Vector2 m_padding { get; set; }

    protected override void TreeData(string? eventKey, object? data) =>
        m_curObj.LocalPosition = new(m_curObj.LocalPosition.X, -(Widget.Bounds(m_beforObj).Height + m_padding.Y), 0);
}
