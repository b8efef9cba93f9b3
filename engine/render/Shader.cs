using System.Collections.Frozen;

namespace Engine;

public enum Blend
{
    None,
    Alpha,
    Add,
}

public enum Cull
{
    None,
    Back,
    Front,
}

/// <summary>
/// How something is drawn. Corners come in as <c>position uv color</c>, on meshes also as <c>normal uv2 outwards bone</c>.
/// The canvas sets <c>camera</c> (world to clip space), <c>place</c> (mesh to world), <c>bones</c>, <c>eye</c>, <c>screen</c>
/// (size in pixels) and <c>clock</c> (seconds); names with an underscore in front are the material's.
/// </summary>
public sealed class Shader
{
    public required string Name { get; init; }
    public required string VertexCode { get; init; }
    public required string FragmentCode { get; init; }

    /// <summary>The material's properties with the values they have until somebody sets them.</summary>
    public required FrozenDictionary<string, ShaderValue> Properties { get; init; }

    public Blend Blend { get; init; }
    public Cull Cull { get; init; }
    public bool TestsDepth { get; init; } = true;
    public bool WritesDepth { get; init; } = true;
    public int RenderQueue { get; init; } = 2000;

    /// <summary>Drawn first with the same material.</summary>
    public Shader? Outline { get; init; }

    /// <summary>The linked program.</summary>
    public IDisposable? Uploaded { get; set; }
}
