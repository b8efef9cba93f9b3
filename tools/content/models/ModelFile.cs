/*
 * Builds a glTF scene from a figure's bones, faces and clips and returns it as bytes. Write leads
 * the way: for a figure with clips it makes the bone nodes, binds them to a skin, adds the meshes
 * and then the animations, each step using the nodes made before. Without clips only the meshes
 * are written. Split sorts the faces into parts by bone, Mesh turns each part into vertex columns
 * and an index list, and Animate samples a clip at even steps.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SharpGLTF.Memory;
using SharpGLTF.Schema2;
using SharpGLTF.Transforms;

namespace Content;

/// <summary>
/// Writes a figure as .glb. TANGENT holds the direction of the outline, TEXCOORD_1 its width and the glow.
/// A figure with clips gets a skin and takes its colours from a palette; anything else has them in its corners.
/// </summary>
public sealed class ModelFile
{
    private const int KeysPerSecond = 30;

    private readonly ModelRoot _root = ModelRoot.CreateModel();
    private readonly Scene _scene;
    private readonly Figure _figure;
    private readonly Palette? _palette;
    /// <summary>
    /// Filled by Bone and read by the skin and the animations, so names must be unique within a
    /// figure.
    /// </summary>
    private readonly Dictionary<string, Node> _bones = [];

    private ModelFile(Figure figure, Palette? palette)
    {
        _figure = figure;
        _palette = palette;
        _scene = _root.UseScene(figure.Name);
    }

    public static byte[] Write(Figure figure, Clip[] clips, Palette? palette)
    {
        var file = new ModelFile(figure, palette);
        if (clips.Length == 0)
        {
            file.Parts(skin: null);
            return file.Bytes();
        }

        // Parents must stand before their children in the list, because Bone looks up the parent's
        // node.
        foreach (var bone in figure.Bones)
            file.Bone(bone);

        var skin = file._root.CreateSkin("skin");
        // The joints keep the order of figure.Bones, since each corner stores its bone's index in
        // that list. Binding takes the nodes as they stand now for the rest pose, so they must
        // have their transforms already.
        skin.BindJoints([.. figure.Bones.Select(bone => file._bones[bone.Name])]);
        file.Parts(skin);
        foreach (var clip in clips)
            file.Animate(clip);

        return file.Bytes();
    }

    private byte[] Bytes()
    {
        var glb = _root.WriteGLB();
        // The segment may be part of a larger buffer. Its array is handed out only when the
        // segment fills it, otherwise the bytes are copied.
        return glb.Array is { } array && glb.Count == array.Length ? array : glb.ToArray();
    }

    private void Bone(Bone bone)
    {
        var node = bone.Parent is null ? _scene.CreateNode(bone.Name) : _bones[bone.Parent.Name].CreateNode(bone.Name);
        node.LocalTransform = new AffineTransform(Vector3.One, bone.Turn, bone.At);
        _bones[bone.Name] = node;
    }

    private void Parts(Skin? skin)
    {
        foreach (var part in Split())
        {
            // Meshes hang from the scene and not from bones: their corners are already placed in
            // the figure's space, and the skin does the moving.
            var node = _scene.CreateNode(part.Name);
            node.Mesh = Mesh(part, skin is not null);
            if (skin is not null)
                node.Skin = skin;
        }
    }

    /// <summary>Bones lv1 to lv3 make parts of their own, because the game shows one of them at a time.</summary>
    private IEnumerable<Part> Split()
    {
        // The body comes first even if the first bone belongs to a level. Should it stay empty,
        // the last line leaves it out.
        var parts = new Dictionary<string, Part> { ["body"] = new("body") };
        for (var i = 0; i < _figure.Bones.Count; i++)
        {
            var bone = _figure.Bones[i];
            // The search starts at the bone itself and climbs, so a bone anywhere below lv2 goes
            // to body_lv2, and one without such an ancestor to the body.
            var name = Ancestors(bone).FirstOrDefault(b => b.Name.StartsWith("lv")) is { } level ? "body_" + level.Name : "body";
            if (!parts.TryGetValue(name, out var part))
                parts[name] = part = new Part(name);

            var place = bone.Place;
            foreach (var face in bone.Faces)
                Add(part, face.Placed(place), i);
        }

        return parts.Values.Where(part => part.Indices.Count > 0);
    }

    private static IEnumerable<Bone> Ancestors(Bone? bone)
    {
        for (; bone is not null; bone = bone.Parent)
            yield return bone;
    }

    /// <summary>
    /// Stores three corners that share the face's normal, paint and bone; only position, outline
    /// direction and lit colour differ.
    /// </summary>
    private void Add(Part part, in Face face, int bone)
    {
        var paint = face.Paint;
        // Without a palette the place is zero, and the colour travels in the corner's Paint
        // instead, which Mesh writes only for unskinned figures.
        var colour = _palette?.Place(paint) ?? Vector2.Zero;
        var corner = new Vertex(default, face.Normal, default, colour, new Vector2(paint.Line, paint.Glow), default, bone);
        part.Add(corner with { Position = face.A, Outwards = face.OutA, Paint = Lit(face.A) });
        part.Add(corner with { Position = face.B, Outwards = face.OutB, Paint = Lit(face.B) });
        part.Add(corner with { Position = face.C, Outwards = face.OutC, Paint = Lit(face.C) });

        // Baked light is worked out for each corner where it stands in the figure, so one face can
        // shade from corner to corner.
        Vector4 Lit(Vector3 place) => new(paint.Baked ? TableLight.Fall(paint.Colour, place) : paint.Colour, paint.Alpha);
    }

    private Mesh Mesh(Part part, bool skinned)
    {
        // Indices are written as 16 bits. At the limit of 65535 corners the highest index is
        // 65534, which still fits; beyond that the casts below would wrap and join wrong corners.
        if (part.Vertices.Count > ushort.MaxValue)
            throw _figure.Recipe.Fault($"{part.Name} has {part.Vertices.Count} corners, {ushort.MaxValue} are possible");

        var mesh = _root.CreateMesh(part.Name);
        var faces = mesh.CreatePrimitive();
        faces.DrawPrimitiveType = PrimitiveType.TRIANGLES;
        faces.Material = _root.CreateMaterial(part.Name);
        Attribute<Vector3>("POSITION", DimensionType.VEC3, v => v.Position);
        Attribute<Vector3>("NORMAL", DimensionType.VEC3, v => v.Normal);
        // The format wants four numbers in a tangent, the last being 1 or -1, so a 1 fills up the
        // direction.
        Attribute("TANGENT", DimensionType.VEC4, v => new Vector4(v.Outwards, 1));
        Attribute<Vector2>("TEXCOORD_0", DimensionType.VEC2, v => v.Colour);
        Attribute<Vector2>("TEXCOORD_1", DimensionType.VEC2, v => v.LineAndGlow);
        if (skinned)
        {
            // The four joint numbers are the four bytes of one uint, lowest first: bone 5 becomes
            // 5, 0, 0, 0. This needs indices below 256.
            Attribute("JOINTS_0", DimensionType.VEC4, v => (uint)v.Bone, EncodingType.UNSIGNED_BYTE);
            // All weight lies on the first joint, so a corner follows just one bone and faces
            // don't bend.
            Attribute("WEIGHTS_0", DimensionType.VEC4, _ => Vector4.UnitX);
        }
        else
        {
            Attribute("COLOR_0", DimensionType.VEC4, v => v.Paint);
        }

        var indices = part.Indices.ConvertAll(i => (ushort)i);
        var view = _root.UseBufferView(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(indices)).ToArray(), 0, null, 0, BufferMode.ELEMENT_ARRAY_BUFFER);
        var accessor = _root.CreateAccessor();
        accessor.SetIndexData(view, 0, indices.Count, IndexEncodingType.UNSIGNED_SHORT);
        faces.SetIndexAccessor(accessor);
        return mesh;

        // Copies one value of each corner into a buffer of its own. The bytes go over raw, so the
        // size of T must match the dimension and encoding: four bytes for the joints, four floats
        // for a VEC4.
        void Attribute<T>(string name, DimensionType dimension, Converter<Vertex, T> value, EncodingType encoding = EncodingType.FLOAT) where T : unmanaged
        {
            var data = part.Vertices.ConvertAll(value);
            var bytes = _root.UseBufferView(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(data)).ToArray(), 0, null, 0, BufferMode.ARRAY_BUFFER);
            var column = _root.CreateAccessor();
            column.SetVertexData(bytes, 0, data.Count, new AttributeFormat(dimension, encoding));
            faces.SetVertexAccessor(name, column);
        }
    }

    private void Animate(Clip clip)
    {
        // Rounded up, so keys are never further apart than a thirtieth of a second. A clip of 0.5
        // seconds has 15 steps and 16 keys, and the last falls exactly on its end.
        var keys = (int)MathF.Ceiling(clip.Seconds * KeysPerSecond);
        var moves = new Dictionary<Bone, Dictionary<float, Vector3>>();
        var turns = new Dictionary<Bone, Dictionary<float, Quaternion>>();
        var sizes = new Dictionary<Bone, Dictionary<float, Vector3>>();
        for (var key = 0; key <= keys; key++)
        {
            var time = key / (float)keys;
            // Each key starts from a fresh pose, so nothing is left over from the one before.
            var pose = new Pose();
            clip.Move(pose, time);
            foreach (var bone in _figure.Bones)
            {
                // Bones that the clip doesn't touch get no track and keep their rest transform.
                if (!pose.Bones.ContainsKey(bone.Name))
                    continue;

                // Move takes a share from 0 to 1, but the file wants its keys in seconds.
                var second = time * clip.Seconds;
                (Track(moves, bone)[second], Track(turns, bone)[second], Track(sizes, bone)[second]) = pose.Of(bone);
            }
        }

        var animation = _root.CreateAnimation(clip.Name);
        foreach (var (bone, track) in turns)
            animation.CreateRotationChannel(_bones[bone.Name], track);

        // A place that never changes and equals the bone's own is already in its node, so it needs
        // no channel. One that is constant but elsewhere must be written, or the bone would stay
        // at rest.
        foreach (var (bone, track) in moves.Where(m => m.Value.Values.Distinct().Count() > 1 || m.Value.Values.First() != m.Key.At))
            animation.CreateTranslationChannel(_bones[bone.Name], track);

        // Likewise, sizes are written only if some key differs from one; turns are written for
        // every touched bone.
        foreach (var (bone, track) in sizes.Where(s => s.Value.Values.Any(size => size != Vector3.One)))
            animation.CreateScaleChannel(_bones[bone.Name], track);
    }

    /// <summary>
    /// Gives the bone's track, and on first use makes an empty one and stores it.
    /// </summary>
    private static Dictionary<float, T> Track<T>(Dictionary<Bone, Dictionary<float, T>> tracks, Bone bone) =>
        tracks.TryGetValue(bone, out var track) ? track : tracks[bone] = [];
}
