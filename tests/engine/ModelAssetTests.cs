/*
 * Writes small GLB files into a temporary folder, loads them through ModelAsset and checks the
 * nodes, meshes and clips that come out. The constructor points the static Files.Source at that
 * folder, and Dispose sets a new default source before it deletes the folder. Write builds one
 * skinned triangle with a clip. The numbers the tests expect follow from its corners, with X
 * mirrored on loading, so a change there must be carried through to them.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SharpGLTF.Memory;
using SharpGLTF.Schema2;

namespace Engine.Tests;

public sealed class ModelAssetTests : IDisposable
{
    private readonly Loop _loop = new();
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public ModelAssetTests() => Files.Source = new FolderFiles(_folder);

    [Fact]
    public void A_model_faces_forward_with_its_right_hand_on_the_right()
    {
        Write("flag");
        var model = ModelAsset.Load("flag").Create();
        model.SetParent(null);

        var hand = model.Descendant("hand")!;
        // The file has the hand at X = -1; loading turns the sign of X and leaves Y and Z.
        Assert.Equal(new Vector3(1, 1, 0), (Vector3)hand.Position);

        var mesh = model.Descendant("cloth")!.Get<SkinnedRenderer>()!.Mesh!;
        // Mirroring X also turns the winding round. In the file the cross product of the two edges
        // has Z = 0.25, along the normal; after mirroring it is -0.25, against it.
        var (a, b, c) = (mesh.Positions[mesh.Triangles[0]], mesh.Positions[mesh.Triangles[1]], mesh.Positions[mesh.Triangles[2]]);
        Assert.True(a.X > 0);
        // Counter-clockwise to whom it faces, in a left-handed world.
        Assert.True(Vector3.Dot(Vector3.Cross(b - a, c - a), mesh.Normals[0]) < 0);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Corners_follow_their_bones_while_a_clip_plays(bool copied)
    {
        Write("flag");
        var model = ModelAsset.Load("flag").Create();
        model.SetParent(null);
        if (copied)
            model = model.Clone();
        model.LocalPosition = new(0, 0, 5);
        var player = model.Get<ClipPlayer>()!;
        // With no speed the clip stands still at 0.5 s, exactly on the key with the quarter turn,
        // whatever length the step has.
        player["wave"]!.Speed = 0;
        player["wave"]!.Time = 0.5f;
        player.Play("wave");
        _loop.Step(0.1);

        var canvas = new Sketch(new Node("camera").Add(new Camera()));
        model.Descendant("cloth")!.Get<SkinnedRenderer>()!.Draw(canvas);
        // The corner half a unit above the hand has come a quarter turn round it.
        Assert.Equal(new Vector3(1, 1, 5.5f), canvas.Seen[1], (x, y) => Vector3.Distance(x, y) < 1e-3f);
    }

    [Theory]
    [InlineData("missing", null)]
    [InlineData("broken", "not a model")]
    public void A_model_that_cant_be_read_is_named_and_shows_a_placeholder(string name, string? content)
    {
        if (content != null)
            File.WriteAllText(Path.Combine(_folder, name + ".glb"), content);
        var errors = new List<string>();
        // Log.Write is static, so the old one is kept and put back before the assertions, which
        // may throw.
        var write = Log.Write;
        Log.Write = (_, text) => errors.Add(text);

        var model = ModelAsset.Load(name).Create();

        Log.Write = write;
        // The model is not put under the root here, so the search takes in inactive nodes as well.
        Assert.NotNull(model.GetBelow<MeshRenderer>(alsoInactive: true)?.Mesh);
        Assert.Contains($"'{name}'", Assert.Single(errors));
    }

    public void Dispose()
    {
        Files.Source = new FolderFiles();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>A triangle on a hand at (-1, 1, 0), which in the file is the right one, and a clip that tips it forward.</summary>
    private void Write(string name)
    {
        var file = ModelRoot.CreateModel();
        var scene = file.UseScene("scene");
        var root = scene.CreateNode("root");
        var hand = root.CreateNode("hand");
        hand.LocalTransform = Matrix4x4.CreateTranslation(-1, 1, 0);

        var faces = file.CreateMesh("cloth").CreatePrimitive();
        Add("POSITION", DimensionType.VEC3, [new Vector3(-1, 1, 0), new(-1, 1.5f, 0), new(-1.5f, 1, 0)]);
        Add("NORMAL", DimensionType.VEC3, [Vector3.UnitZ, Vector3.UnitZ, Vector3.UnitZ]);
        Add("TEXCOORD_0", DimensionType.VEC2, new Vector2[3]);
        Add("COLOR_0", DimensionType.VEC4, [Vector4.One, Vector4.One, Vector4.One]);
        // Each uint is four bytes, on a little-endian machine 1, 0, 0, 0: the first of a corner's
        // four joints is number 1. The weights below put everything on that first joint.
        Add("JOINTS_0", DimensionType.VEC4, [1u, 1u, 1u], EncodingType.UNSIGNED_BYTE);
        Add("WEIGHTS_0", DimensionType.VEC4, [Vector4.UnitX, Vector4.UnitX, Vector4.UnitX]);
        var indices = file.CreateAccessor();
        indices.SetIndexData(file.UseBufferView(MemoryMarshal.AsBytes<ushort>([0, 1, 2]).ToArray(), 0, null, 0, BufferMode.ELEMENT_ARRAY_BUFFER),
            0, 3, IndexEncodingType.UNSIGNED_SHORT);
        faces.SetIndexAccessor(indices);

        var cloth = scene.CreateNode("cloth");
        cloth.Mesh = faces.LogicalParent;
        cloth.Skin = file.CreateSkin("skin");
        // The order gives the joints their numbers, root 0 and hand 1, which JOINTS_0 relies on.
        // The hand has its place by now, so the skin is bound to it there.
        cloth.Skin.BindJoints(root, hand);
        // A quarter turn about X tips the corner at (0, 0.5, 0) from the hand to (0, 0, 0.5).
        file.CreateAnimation("wave").CreateRotationChannel(hand, new Dictionary<float, Quaternion>
        {
            [0] = Quaternion.Identity,
            [0.5f] = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2),
            [1] = Quaternion.Identity,
        });
        file.SaveGLB(Path.Combine(_folder, name + ".glb"));

        // Stores the values as raw bytes in a buffer view of their own. The count is fixed at 3,
        // so an attribute needs one value for each of the three corners.
        void Add<T>(string attribute, DimensionType dimension, T[] values, EncodingType encoding = EncodingType.FLOAT) where T : unmanaged
        {
            var accessor = file.CreateAccessor();
            accessor.SetVertexData(file.UseBufferView(MemoryMarshal.AsBytes<T>(values).ToArray(), 0, null, 0, BufferMode.ARRAY_BUFFER),
                0, 3, new AttributeFormat(dimension, encoding));
            faces.SetVertexAccessor(attribute, accessor);
        }
    }
}
