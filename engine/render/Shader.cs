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
/// How something is drawn. Variables with an underscore in front are the material's; the canvas sets the others:
/// <c>mvp</c> (to clip space), <c>matModel</c> (to the world), <c>boneMatrices</c> and <c>boneCount</c>, <c>eye</c>,
/// <c>sun</c> (the way to it), <c>screen</c> (the camera's width and height) and <c>clock</c> (seconds).
/// </summary>
public sealed class Shader
{
    public required string Name { get; init; }
    public required string VertexCode { get; init; }
    public required string FragmentCode { get; init; }

    /// <summary>What materials can set, by name.</summary>
    public required FrozenDictionary<string, ShaderProperty> Properties { get; init; }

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
