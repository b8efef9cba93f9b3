using System.Numerics;

namespace Client.Ui;

/// <summary>Greys a picture, with a say in how bright the grey becomes.</summary>
public sealed class NEventGray : Component
{
    private bool m_isGray;

    [Authored] public Picture m_texture { get; set; } = null!;

    /// <summary>How much red, green and blue count for the grey.</summary>
    [Authored] public Vector3 m_gray { get; set; } = new(0.2f);

    public bool IsGray
    {
        get => m_isGray;
        set
        {
            if (m_isGray == value)
                return;

            m_isGray = value;
            var look = new Material(value ? "Unlit/Transparent Colored Gray" : Widget.PlainShader);
            if (value)
                look.Set("_GrayColor", new Vector4(m_gray, 1));
            m_texture.Material = look;
        }
    }
}
