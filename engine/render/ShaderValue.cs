/*
 * Carries one shader input, where a Count of zero means a texture, even a null one, instead of
 * numbers.
 */
using System.Numerics;

namespace Engine;

/// <summary>A texture, or up to four numbers.</summary>
public readonly record struct ShaderValue(Vector4 Numbers, int Count, Texture? Texture = null)
{
    public ShaderValue(float number) : this(new(number, 0, 0, 0), 1)
    {
    }

    public ShaderValue(Texture? texture) : this(default, 0, texture)
    {
    }

    public bool IsTexture => Count == 0;
}
