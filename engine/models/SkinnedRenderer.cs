using System.Numerics;

namespace Engine;

/// <summary>A mesh whose corners follow bones.</summary>
public sealed class SkinnedRenderer : MeshRenderer
{
    private Matrix4x4[] _places = [];

    public required Node[] Bones { get; init; }

    /// <summary>From the mesh's space to each bone's own.</summary>
    public required Matrix4x4[] Bind { get; init; }

    public override void Draw(ICanvas canvas)
    {
        if (_places.Length != Bones.Length)
            _places = new Matrix4x4[Bones.Length];
        for (int i = 0; i < _places.Length; i++)
            _places[i] = Bind[i] * Bones[i].Matrix;

        // The bones' places are in the world already.
        foreach (var material in SharedMaterials)
            canvas.Mesh(Mesh!, material, Matrix4x4.Identity, _places);
    }
}
