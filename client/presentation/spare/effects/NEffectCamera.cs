/*
 * Apply has the second camera render into _focus, then copies source to target through a material
 * that is given this texture and m_fScale.
 */
namespace Client.Presentation;

/// <summary>Lays the picture of a second camera over the first one's, such as whatever is in focus.</summary>
public sealed class NEffectCamera : ImageEffect
{
    private readonly Material _material = new("Image/Focus");
    private Texture? _focus;

    [Authored(Optional = true)] public Camera? m_pEffectCam { get; set; }
    [Authored] public float m_fScale { get; set; } = 1;

    public override void Apply(ICanvas canvas, Texture source, Texture? target)
    {
        if (m_pEffectCam is { } camera)
        {
            // With no texture yet, the null width differs from any number, so the first Apply
            // makes one, as does a change of size or the first Apply after OnDisable.
            if (_focus?.Width != source.Width || _focus.Height != source.Height)
                _focus = Texture.Target("focus", source.Width, source.Height);
            camera.Target = _focus;
            camera.Render();
        }

        _material.Set("_FocusTex", _focus);
        _material.Set("_Scale", m_fScale);
        canvas.Copy(source, target, _material);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _focus = null;
    }
}
