/*
 * Converts the default scene of a binary glTF into a ModelAsset. The scene's tree is flattened
 * into one list, and parents, joints and parts all refer to nodes by their position in it. Read
 * converts the nodes first, because ClipReader needs them for its paths and its rest pose.
 */
using System.Numerics;
using SharpGLTF.Schema2;
using SharpGLTF.Validation;

namespace Engine;

/// <summary>Reads a .glb. The file is right-handed, so x is negated everywhere; on the screen triangles still turn the same way.</summary>
internal sealed class ModelReader
{
    private readonly ModelRoot _file;
    private readonly SharpGLTF.Schema2.Node[] _nodes;
    /// <summary>
    /// From the file's logical index to the position in _nodes. Joints must belong to the default
    /// scene, or their lookup throws.
    /// </summary>
    private readonly Dictionary<int, int> _indices = [];

    private ModelReader(ModelRoot file)
    {
        _file = file;
        // Flatten yields a node before its descendants. ModelAsset.Create relies on this when it
        // attaches a node to a parent made earlier.
        _nodes = [.. file.DefaultScene.VisualChildren.SelectMany(SharpGLTF.Schema2.Node.Flatten)];
        for (int i = 0; i < _nodes.Length; i++)
            _indices[_nodes[i].LogicalIndex] = i;
    }

    public static ModelAsset Read(string name, Stream stream)
    {
        var reader = new ModelReader(ModelRoot.ReadGLB(stream, new ReadSettings { Validation = ValidationMode.Skip }));
        var nodes = Array.ConvertAll(reader._nodes, reader.Node);
        var clips = new ClipReader(reader._nodes, nodes, reader._file.LogicalAnimations);
        // Initializers run in written order, which puts clips.Read before clips.Rest; swapped,
        // Rest would be null.
        return new()
        {
            Name = name,
            Nodes = nodes,
            Parts = [.. reader._nodes.SelectMany(reader.Parts)],
            Clips = clips.Read(),
            Rest = clips.Rest(),
        };
    }

    public static Vector3 Mirrored(Vector3 v) => v with { X = -v.X };

    /// <summary>
    /// A mirror in x keeps turns about x and reverses those about y and z: (0, 0.7, 0, 0.7) becomes
    /// (0, -0.7, 0, 0.7).
    /// </summary>
    public static Quaternion Mirrored(Quaternion q) => new(q.X, -q.Y, -q.Z, q.W);

    /// <summary>
    /// The mirror is its own inverse: the first undoes the negated x, the second negates it again
    /// after the file's matrix.
    /// </summary>
    private static Matrix4x4 Mirrored(Matrix4x4 m)
    {
        var mirror = Matrix4x4.CreateScale(-1, 1, 1);
        return mirror * m * mirror;
    }

    private ModelNode Node(SharpGLTF.Schema2.Node node)
    {
        var place = node.LocalTransform.GetDecomposed();
        int parent = node.VisualParent is { } above ? _indices[above.LogicalIndex] : -1;
        // Scale has no sign to change, as mirroring before and after it cancels out.
        return new(node.Name ?? "", parent, Mirrored(place.Translation), Mirrored(place.Rotation), place.Scale);
    }

    /// <summary>
    /// Gives one part per primitive, all sharing the node's joints and bind matrices. Without a
    /// skin both stay null, and ModelAsset.Create then picks a plain MeshRenderer.
    /// </summary>
    private IEnumerable<ModelPart> Parts(SharpGLTF.Schema2.Node node)
    {
        if (node.Mesh is null)
            yield break;

        var joints = node.Skin?.Joints.Select(j => _indices[j.LogicalIndex]).ToArray();
        var bind = node.Skin?.InverseBindMatrices.Select(Mirrored).ToArray();
        foreach (var faces in node.Mesh.Primitives)
            yield return new(_indices[node.LogicalIndex], Mesh(node.Name ?? "", faces), joints, bind);
    }

    /// <summary>
    /// A missing attribute becomes an empty array, which ModelAsset checks for colours. Only the
    /// first joint of a corner is read, so it follows a single bone. An index above 65535 throws
    /// instead of wrapping round.
    /// </summary>
    private static MeshData Mesh(string name, MeshPrimitive faces)
    {
        return new MeshData
        {
            Name = name,
            Positions = Column("POSITION", a => a.AsVector3Array(), Mirrored),
            Normals = Column("NORMAL", a => a.AsVector3Array(), Mirrored),
            Outwards = Column("TANGENT", a => a.AsVector4Array(), t => new Vector3(-t.X, t.Y, t.Z)),
            Uv = Column("TEXCOORD_0", a => a.AsVector2Array(), uv => new Vector2(uv.X, 1 - uv.Y)),
            Uv2 = Column("TEXCOORD_1", a => a.AsVector2Array(), uv => uv),
            Colors = Column("COLOR_0", a => a.AsColorArray(), c => (Color)c),
            Bones = Column("JOINTS_0", a => a.AsVector4Array(), j => (byte)j.X),
            Triangles = [.. faces.GetIndices().Select(i => checked((ushort)i))],
        }.Changed();

        TTo[] Column<TFrom, TTo>(string attribute, Func<Accessor, IReadOnlyList<TFrom>> values, Func<TFrom, TTo> convert) =>
            faces.GetVertexAccessor(attribute) is { } accessor ? [.. values(accessor).Select(convert)] : [];
    }
}
