namespace Client.Ui;

/// <summary>Shows a texture in its own size.</summary>
public sealed class NTexture : Component
{
    [Authored] public Picture m_texture { get; set; } = null!;

    public void Event(Texture? texture)
    {
        m_texture.Texture = texture;
        m_texture.MakePixelPerfect();
    }
}
