namespace Engine;

/// <summary>Draws with materials: meshes, particles, trails.</summary>
public abstract class Renderer : Drawable
{
    private Material[] _materials = [];
    private bool _own;

    /// <summary>This renderer's own materials; the first look at them copies shared ones.</summary>
    public Material[] Materials
    {
        get
        {
            if (!_own)
            {
                _materials = Array.ConvertAll(_materials, m => m.Copy());
                _own = true;
            }

            return _materials;
        }
        set => (_materials, _own) = (value, true);
    }

    /// <summary>The materials as they are; whatever is changed in them shows on everything that has them.</summary>
    public Material[] SharedMaterials
    {
        get => _materials;
        set => (_materials, _own) = (value, false);
    }

    /// <summary>The first of the own materials.</summary>
    public Material? Material
    {
        get => Materials is [var first, ..] ? first : null;
        set => Materials = value is null ? [] : [value];
    }

    /// <summary>The first material's shader by name; makes a material if there is none.</summary>
    [Authored(Derived = true)]
    public string ShaderName
    {
        get => _materials is [var first, ..] ? first.Shader.Name : "";
        set
        {
            if (Material is { } own)
                own.Shader = Shaders.Find(value);
            else
                Material = new(value);
        }
    }

    /// <summary>The address of the first material's picture, or the name of one of the <see cref="EffectPictures"/>.</summary>
    [Authored(Derived = true)]
    public string Picture
    {
        get => _materials is [var first, ..] ? first.MainTexture?.Name ?? "" : "";
        set => (Material ??= new("Unlit/Transparent Colored")).MainTexture = EffectPictures.Find(value) ?? Texture.Load(value);
    }

    /// <summary>A copied renderer shares what this one shares.</summary>
    [Copied]
    private (Material[] Materials, bool Own) Look
    {
        get => (_materials, _own);
        set => (_materials, _own) = (value.Own ? Array.ConvertAll(value.Materials, m => m.Copy()) : value.Materials, value.Own);
    }

    public override int RenderQueue => _materials is [var first, ..] ? first.RenderQueue : base.RenderQueue;
}
