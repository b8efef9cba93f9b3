/*
 * Switches a picture's shader through IsGray and its colour through IsColorGray. The two are
 * independent, and each remembers its last value so that setting it again does nothing.
 */
namespace Client.Ui;

/// <summary>Greys or tints a picture, such as that of something locked; round pictures stay round.</summary>
public sealed class NEventShader : Component
{
    /// <summary>
    /// Null means never set, so even a first false applies a shader, while the getter reports
    /// false.
    /// </summary>
    private bool? m_isGray;
    private bool? m_colorGray;

    [Authored] public Picture m_texture { get; set; } = null!;

    /// <summary>The tint.</summary>
    [Authored] public Color m_color { get; set; } = Color.White;

    [Authored] public bool m_isCircle { get; set; }

    /// <summary>Greys less.</summary>
    [Authored] public bool m_isGray_Light { get; set; }

    public bool IsGray
    {
        get => m_isGray ?? false;
        set
        {
            if (m_isGray == value)
                return;

            m_isGray = value;
            // The first match wins: a grey round picture ignores m_isGray_Light. The flags are
            // read only when the greyness changes.
            m_texture.Shader = Shaders.Find((value, m_isCircle, m_isGray_Light) switch
            {
                (true, true, _) => "Unlit/Radiusbuce Circle Gray",
                (true, _, true) => "Unlit/Transparent Colored Gray_light",
                (true, _, _) => "Unlit/Transparent Colored Gray",
                (_, true, _) => "Unlit/Radiusbuce Circle",
                _ => Widget.PlainShader,
            });
        }
    }

    public bool IsColorGray
    {
        get => m_colorGray ?? false;
        set
        {
            if (m_colorGray == value)
                return;

            m_colorGray = value;
            // Turning it off sets white, not the colour that the picture had before.
            m_texture.Color = value ? m_color : Color.White;
        }
    }
}
