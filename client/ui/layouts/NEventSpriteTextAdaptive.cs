using System.Numerics;

namespace Client.Ui;

/// <summary>A bubble that is as large as its text needs.</summary>
public sealed class NEventSpriteTextAdaptive : Component
{
    [Authored(Optional = true)] public Panel? m_panel { get; set; }
    [Authored] public Sprite m_sprite { get; set; } = null!;
    [Authored] public Label m_label { get; set; } = null!;

    /// <summary>The room above and below the text.</summary>
    [Authored] public Vector2 m_upDownSize { get; set; }
    [Authored] public Vector2 m_leftRightSize { get; set; }

    public void Text(string content)
    {
        m_label.Text = content;
        var size = m_label.PrintedSize;
        m_sprite.Width = (int)(size.X + m_leftRightSize.X + m_leftRightSize.Y);
        m_sprite.Height = (int)(size.Y + m_upDownSize.X + m_upDownSize.Y);
        m_panel?.Alpha = 1;
    }
}
