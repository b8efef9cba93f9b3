using System.Numerics;

namespace Engine;

/// <summary>A mesh on one of the model's nodes. A skinned one follows its joints, whose places at rest <paramref name="bind"/> undoes.</summary>
public sealed class ModelPart(int node, MeshData mesh, int[]? joints = null, Matrix4x4[]? bind = null)
{
    public int Node => node;
    public MeshData Mesh => mesh;
    public int[] Joints => joints ?? [];
    public Matrix4x4[] Bind => bind ?? [];
}
