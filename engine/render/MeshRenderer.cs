using System.Numerics;

namespace Engine;

/// <summary>Draws a mesh at its node, once for each material.</summary>
public class MeshRenderer : Renderer
{
    public MeshData? Mesh { get; set; }

    /// <summary>The scene's light-map that lies on this mesh; -1 for none.</summary>
    public int LightmapIndex { get; set; } = -1;

    /// <summary>Size (x, y) and place (z, w) of this mesh within the light-map.</summary>
    public Vector4 LightmapST { get; set; } = new(1, 1, 0, 0);

    public override bool IsBlank => Mesh is null or { Triangles.Length: 0 } || SharedMaterials.Length == 0;

    public override void Draw(ICanvas canvas)
    {
        foreach (var material in SharedMaterials)
            canvas.Mesh(Mesh!, material, Node.Matrix, []);
    }
}
