using System.Numerics;

namespace Engine;

/// <summary>Draws a mesh at its node, once for each material.</summary>
public class MeshRenderer : Renderer
{
    [Copied] public MeshData? Mesh { get; set; }

    /// <summary>Sets the mesh to one of the <see cref="Meshes"/> by its name.</summary>
    [Authored(Derived = true)]
    public string MeshName
    {
        get => Mesh?.Name ?? "";
        set => Mesh = Meshes.Find(value);
    }

    /// <summary>The colour of the first material.</summary>
    [Authored(Derived = true)]
    public Color Color
    {
        get => SharedMaterials is [var first, ..] ? first.GetColor("_Color") : Color.White;
        set => Material?.Set("_Color", value);
    }

    /// <summary>The scene's light-map that lies on this mesh; -1 for none.</summary>
    [Copied] public int LightmapIndex { get; set; } = -1;

    /// <summary>Size (x, y) and place (z, w) of this mesh within the light-map.</summary>
    [Copied] public Vector4 LightmapST { get; set; } = new(1, 1, 0, 0);

    public override bool IsBlank => Mesh is null or { Triangles.Length: 0 } || SharedMaterials.Length == 0;

    public override void Draw(ICanvas canvas)
    {
        foreach (var material in SharedMaterials)
        {
            if (material.Has("_Lightmap"))
                Light(material);
            canvas.Mesh(Mesh!, material, Node.Matrix, []);
        }
    }

    /// <summary>Meshes of one material lie on different parts of the light-map, so it is set for each before it is drawn.</summary>
    private void Light(Material material)
    {
        bool lit = Lightmaps.Set is { } set && LightmapIndex >= 0 && LightmapIndex < set.Length;
        material.Set("_Lightmapped", lit ? 1 : 0);
        material.Set("_Lightmap", lit ? Lightmaps.Set![LightmapIndex] : null);
        material.Set("_LightmapST", LightmapST);
    }
}
