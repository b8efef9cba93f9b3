/*
 * Stands in for a real canvas by adding up calls and corners. The totals are not reset by Begin,
 * so one frame's share is a difference.
 */
using System.Numerics;

namespace Engine;

/// <summary>Draws nothing and counts, for programs without a window.</summary>
public sealed class NoCanvas : ICanvas
{
    /// <summary>
    /// Null until the first Begin, and kept after End.
    /// </summary>
    public Camera Camera { get; private set; } = null!;

    public int Calls { get; private set; }
    public int Corners { get; private set; }

    public void Begin(Camera camera) => Camera = camera;

    public void End()
    {
    }

    public void Clip(Rect? area)
    {
    }

    public void Quads(Material material, ReadOnlySpan<Vertex> corners) => Count(corners.Length);

    public void Mesh(MeshData mesh, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones) =>
        Count(mesh.Positions.Length);

    /// <summary>
    /// Counted as one rectangle.
    /// </summary>
    public void Copy(Texture source, Texture? target, Material material) => Count(4);

    private void Count(int corners)
    {
        Calls++;
        Corners += corners;
    }
}
