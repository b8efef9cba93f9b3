namespace Client.Ui;

/// <summary>Makes a background as high as what stands on it needs.</summary>
public sealed class NEventAutoHeight : NTreeLeaf
{
    [Authored] public Node m_contextObject { get; set; } = null!;
    [Authored] public Sprite m_sprite { get; set; } = null!;
    [Authored] public float m_padHeight { get; set; }
    [Authored] public float m_minHeight { get; set; }

    protected override void TreeData(string? eventKey, object? data) =>
        m_sprite.Height = (int)MathF.Max(Widget.Bounds(m_contextObject).Height + m_padHeight, m_minHeight);
}
