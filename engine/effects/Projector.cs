using System.Numerics;

namespace Engine;

/// <summary>Lays a picture on the ground below its node, whatever the node's height.</summary>
public sealed class Projector : Renderer
{
    /// <summary>Enough above the ground not to flicker.</summary>
    private const float Height = 0.02f;

    [Authored] public float FieldOfView { get; set; } = 60;

    /// <summary>Half the picture's side.</summary>
    [Authored] public float OrthoSize { get; set; } = 1;

    public override bool IsBlank => SharedMaterials.Length == 0;

    public override void Draw(ICanvas canvas)
    {
        Span<Vertex> corners = stackalloc Vertex[4];
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(Node.Euler.Y));
        var middle = (Vector3)Node.Position with { Y = Height };
        ParticleQuads.Quad(corners, middle,
            Vector3.Transform(Vector3.UnitX, turn) * OrthoSize, Vector3.Transform(Vector3.UnitZ, turn) * OrthoSize, Color.White);
        foreach (var material in SharedMaterials)
            canvas.Quads(material, corners);
    }
}
