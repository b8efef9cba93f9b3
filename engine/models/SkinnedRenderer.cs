using System.Numerics;

namespace Engine;

/// <summary>
/// A mesh whose corners follow bones. Seen from above, figures lean away from the camera so that faces and backs show;
/// the puck that they stand on stays flat.
/// </summary>
public sealed class SkinnedRenderer : MeshRenderer
{
    private const string Stand = "puck";

    private Matrix4x4[] _places = [];

    [Copied] public required Node[] Bones { get; init; }

    /// <summary>From the mesh's space to each bone's own.</summary>
    [Copied] public required Matrix4x4[] Bind { get; init; }

    /// <summary>How much of the camera's own tilt a figure leans back.</summary>
    [Copied] public float Lean { get; set; } = 0.4f;

    public override void Draw(ICanvas canvas) => Draw(canvas, SharedMaterials);

    /// <summary>Draws the mesh as it stands now, with materials of somebody else.</summary>
    public void Draw(ICanvas canvas, ReadOnlySpan<Material> materials)
    {
        if (_places.Length != Bones.Length)
            _places = new Matrix4x4[Bones.Length];

        var lean = LeanFrom(canvas.Camera);
        for (int i = 0; i < _places.Length; i++)
        {
            _places[i] = Bind[i] * Bones[i].Matrix;
            if (Bones[i].Name != Stand)
                _places[i] *= lean;
        }

        // The bones' places are in the world already.
        foreach (var material in materials)
            canvas.Mesh(Mesh!, material, Matrix4x4.Identity, _places);
    }

    private Matrix4x4 LeanFrom(Camera camera)
    {
        float tilt = MathF.Asin(Math.Clamp(-camera.Node.Forward.Y, 0, 1));
        var foot = (Vector3)Node.Position;
        return Matrix4x4.CreateTranslation(-foot) * Matrix4x4.CreateFromAxisAngle(camera.Node.Right, tilt * Lean) * Matrix4x4.CreateTranslation(foot);
    }
}
