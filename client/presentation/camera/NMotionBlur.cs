namespace Client.Presentation;

/// <summary>Lets earlier pictures shine through: each new one is laid over what is kept of them.</summary>
public sealed class NMotionBlur : NImageEffectBase
{
    private const float Most = 0.92f;

    /// <summary>The blur is meant for so many pictures a second. With fewer, each would keep the old one for too long and hide the new.</summary>
    private const float Usual = 30;

    private Texture? _kept;
    private float _blurAmount = 0.8f;

    /// <summary>How much of the earlier pictures stays, up to 0.92.</summary>
    [Authored(Optional = true)]
    public float BlurAmount
    {
        get => _blurAmount;
        set => _blurAmount = Math.Clamp(value, 0, Most);
    }

    public override void Apply(ICanvas canvas, Texture source, Texture? target)
    {
        bool first = _kept is null || (_kept.Width, _kept.Height) != (source.Width, source.Height);
        if (first)
        {
            _kept?.Unload();
            _kept = Texture.Target("blur", source.Width, source.Height);
        }

        Material.Set("_Alpha", first ? 1 : 1 - MathF.Pow(BlurAmount, MathF.Max(1, Time.UnscaledDelta * Usual)));
        canvas.Copy(source, _kept, Material);
        Material.Set("_Alpha", 1);
        canvas.Copy(_kept!, target, Material);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _kept?.Unload();
        _kept = null;
    }
}
