using System.Numerics;

namespace Engine;

/// <summary>A shader with its own values for the shader's properties. What only one model shall show needs its own material.</summary>
public sealed class Material(Shader shader)
{
    private const string MainTextureName = "_MainTex";

    private Dictionary<string, ShaderValue>? _values;
    private int? _renderQueue;

    public Material(string shader) : this(Shaders.Find(shader))
    {
    }

    public string Name { get; set; } = "";

    /// <summary>Values that were set stay when the shader changes.</summary>
    public Shader Shader { get; set; } = shader;

    /// <summary>The shader's own queue unless it was set.</summary>
    public int RenderQueue
    {
        get => _renderQueue ?? Shader.RenderQueue;
        set => _renderQueue = value;
    }

    public Texture? MainTexture
    {
        get => Get(MainTextureName).Texture;
        set => Set(MainTextureName, value);
    }

    /// <summary>The shader knows a property of this name.</summary>
    public bool Has(string property) => Shader.Properties.ContainsKey(property);

    public ShaderValue Get(string property)
    {
        if (TryGet(property, out var value))
            return value;
        return Shader.Properties.TryGetValue(property, out var known) ? known.Default : default;
    }

    /// <summary>Only what was set on this material.</summary>
    public bool TryGet(string property, out ShaderValue value)
    {
        value = default;
        return _values != null && _values.TryGetValue(property, out value);
    }

    public Color GetColor(string property) => (Color)Get(property).Numbers;

    public void Set(string property, float value) => Put(property, new(value));
    public void Set(string property, Vector4 value) => Put(property, new(value, 4));
    public void Set(string property, Color value) => Put(property, new(value, 4));
    public void Set(string property, Texture? value) => Put(property, new(value));

    public Material Copy() => new(Shader)
    {
        Name = Name,
        _renderQueue = _renderQueue,
        _values = _values is null ? null : new(_values),
    };

    private void Put(string property, ShaderValue value) => (_values ??= [])[property] = value;
}
