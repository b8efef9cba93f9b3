namespace Client.Presentation;

/// <summary>An image effect with one material of its own, which lives as long as the effect is on.</summary>
public abstract class NImageEffectBase : ImageEffect
{
    private Material? _material;

    [Authored(Optional = true)] public string Shader { get; set; } = "Image/Copy";

    protected Material Material => _material ??= new(Shader);

    protected override void OnDisable()
    {
        base.OnDisable();
        _material = null;
    }
}
