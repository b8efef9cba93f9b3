using System.Numerics;

namespace Client.Ui;

/// <summary>Makes a background as large as what it holds, then puts the whole in place. The value says which least size counts.</summary>
public sealed class NEventCallEventBound : NTreeLeaf
{
    [Authored] public Node m_contextObject { get; set; } = null!;
    [Authored] public Sprite m_sprite { get; set; } = null!;
    [Authored] public Layout m_table { get; set; } = null!;
    [Authored] public Vector2 m_padding { get; set; }

    /// <summary>The least size for true, and for false.</summary>
    [Authored] public Vector2[] m_miniSize { get; set; } = [Vector2.Zero, Vector2.Zero];

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsFlag() is not { } first)
            return;

        var size = Vector2.Max(m_miniSize[first ? 0 : 1], Widget.Bounds(m_contextObject).Size + m_padding);
        (m_sprite.Width, m_sprite.Height) = ((int)size.X, (int)size.Y);
        m_table.RepositionNow();
    }
}
