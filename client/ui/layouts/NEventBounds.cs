/*
 * Measures the content on each tree event and sizes the sprite to fit, with padding and a least
 * size.
 */
using System.Numerics;

namespace Client.Ui;

/// <summary>Makes a sprite as large as what stands on it needs.</summary>
public sealed class NEventBounds : NTreeLeaf
{
    [Authored] public Node m_contextObject { get; set; } = null!;
    [Authored] public Sprite m_sprite { get; set; } = null!;
    [Authored] public Vector2 m_padding { get; set; }
    [Authored] public Vector2 m_miniSize { get; set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        // Width and height are compared separately: content 100 by 40, padding 20 by 10 and
        // minimum 150 by 30 give 150 by 50.
        var size = Vector2.Max(m_miniSize, Widget.Bounds(m_contextObject).Size + m_padding);
        (m_sprite.Width, m_sprite.Height) = ((int)size.X, (int)size.Y);
    }
}
