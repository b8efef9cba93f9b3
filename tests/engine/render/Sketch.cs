/*
 * Records corner positions in place of drawing them: Quads keeps them as given, Mesh moves them
 * into the world first, and the other calls do nothing. Each draw replaces Seen, so a test has to
 * read it before the next one.
 */
using System.Numerics;

namespace Engine.Tests;

/// <summary>Keeps the places in the world of all corners that were drawn last.</summary>
internal sealed class Sketch(Camera? camera = null) : ICanvas
{
    public Camera Camera => camera!;

    public Vector3[] Seen { get; private set; } = [];

    public void Begin(Camera camera)
    {
    }

    public void End()
    {
    }

    public void Clip(Rect? area)
    {
    }

    public void Quads(Material material, ReadOnlySpan<Vertex> corners)
    {
        Seen = new Vector3[corners.Length];
        for (int i = 0; i < Seen.Length; i++)
            Seen[i] = corners[i].Position;
    }

    public void Mesh(MeshData mesh, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones)
    {
        Seen = new Vector3[mesh.Positions.Length];
        // Each corner follows a single bone, whose matrix applies before the place of the whole
        // mesh.
        for (int i = 0; i < Seen.Length; i++)
            Seen[i] = Vector3.Transform(Vector3.Transform(mesh.Positions[i], bones[mesh.Bones[i]]), place);
    }

    public void Copy(Texture source, Texture? target, Material material)
    {
    }
}
