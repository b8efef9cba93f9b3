using System.Numerics;

namespace Engine;

/// <summary>
/// What cameras draw on. All places are in the world, matrices are for row vectors. Shaders get the material's
/// properties and besides them what <see cref="Shader"/> names.
/// </summary>
public interface ICanvas
{
    /// <summary>The camera between <see cref="Begin"/> and <see cref="End"/>.</summary>
    Camera Camera { get; }

    /// <summary>Turns to the camera's target, or the window, and clears it as the camera says.</summary>
    void Begin(Camera camera);

    void End();

    /// <summary>Limits drawing to a part of the viewport (0 to 1) until the next call.</summary>
    void Clip(Rect? area);

    /// <summary>Four corners for each, clockwise from the lower left.</summary>
    void Quads(Material material, ReadOnlySpan<Vertex> corners);

    /// <summary>Draws a mesh with the material's shader, and first with the shader's outline if it has one.</summary>
    /// <param name="bones">From the mesh's space to itself as the bones have moved it; empty for a rigid mesh.</param>
    void Mesh(MeshData mesh, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones);

    /// <summary>Brings a picture to the graphics card a little before it is drawn; call it in every frame until then.</summary>
    void Prepare(Texture picture) { }

    /// <summary>Covers a target, or with null the window, with a picture through a material; none of it is kept if the material says so.</summary>
    void Copy(Texture source, Texture? target, Material material);
}
