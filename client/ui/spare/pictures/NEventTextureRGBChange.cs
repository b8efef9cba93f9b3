/*
 * Setting IsGray swaps the picture's colour between m_color and white, not the colour it had
 * before. Setting the same value again does nothing, even if m_color has changed.
 */
namespace Client.Ui;

/// <summary>Tints a picture while a flag is set.</summary>
public sealed class NEventTextureRGBChange : Component
{
    private bool m_isGray;

    [Authored] public Picture m_texture { get; set; } = null!;
    [Authored] public Color m_color { get; set; }

    public bool IsGray
    {
        get => m_isGray;
        set
        {
            if (m_isGray == value)
                return;

            m_isGray = value;
            m_texture.Color = value ? m_color : Color.White;
        }
    }
}
