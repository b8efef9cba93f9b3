/*
 * Copies the arrays of a mesh into buffers of the graphics card, tied together by one vertex
 * array, and draws them as indexed triangles. Of keeps the copy in mesh.Uploaded and replaces it
 * when the mesh's version has moved on. All of it has to run on the thread that owns the graphics
 * context.
 */
using System.Numerics;
using Raylib_cs;

namespace Desktop;

/// <summary>The graphics card's copy of a mesh.</summary>
internal sealed unsafe class MeshCard : IDisposable
{
    private readonly List<uint> _buffers = [];
    private readonly uint _array;
    private readonly int _version;
    private readonly int _count;
    private readonly bool _hasColors;

    private MeshCard(MeshData mesh)
    {
        _version = mesh.Version;
        _count = mesh.Triangles.Length;
        _hasColors = mesh.Colors.Length > 0;
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        Add(Attribute.Position, mesh.Positions, 3);
        Add(Attribute.Uv, mesh.Uv, 2);
        Add(Attribute.Normal, mesh.Normals, 3);
        Add(Attribute.Color, mesh.Colors, 4, Rlgl.UNSIGNED_BYTE);
        Add(Attribute.Outward, mesh.Outwards, 3);
        Add(Attribute.Uv2, mesh.Uv2, 2);
        Add(Attribute.Bone, mesh.Bones, 1, Rlgl.UNSIGNED_BYTE);
        // The vertex array remembers the index buffer, so this is loaded while the array is
        // enabled. An index takes two bytes: 36 of them make 72.
        fixed (ushort* triangles = mesh.Triangles)
            _buffers.Add(Rlgl.LoadVertexBufferElement(triangles, _count * sizeof(ushort), false));
        Rlgl.DisableVertexArray();
    }

    public static MeshCard Of(MeshData mesh)
    {
        // A card made at version 2 no longer fits a mesh at version 3, which is copied anew as a
        // whole.
        if (mesh.Uploaded is MeshCard card && card._version == mesh.Version)
            return card;

        mesh.Unload();
        mesh.Uploaded = card = new MeshCard(mesh);
        return card;
    }

    public void Draw()
    {
        // Without a color array the shader reads the attribute's default value. That belongs to
        // the context, not to the vertex array, so it is set again at each draw.
        if (!_hasColors)
        {
            var white = Vector4.One;
            Rlgl.SetVertexAttributeDefault((int)Attribute.Color, &white, (int)ShaderAttributeDataType.Vec4, 4);
        }

        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArrayElements(0, _count, null);
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        // Deleting the vertex array doesn't delete its buffers, so they are unloaded one by one.
        Rlgl.UnloadVertexArray(_array);
        foreach (uint buffer in _buffers)
            Rlgl.UnloadVertexBuffer(buffer);
    }

    private void Add<T>(Attribute attribute, T[] values, int parts, int type = Rlgl.FLOAT) where T : unmanaged
    {
        // An attribute without values stays disabled, and the shader reads its default.
        if (values.Length == 0)
            return;

        fixed (T* data = values)
            _buffers.Add(Rlgl.LoadVertexBuffer(data, values.Length * sizeof(T), false));
        // Refers to the buffer just loaded, which is still bound. Only colors are scaled, so that
        // a byte of 255 arrives as 1; a bone number of 7 stays 7.
        Rlgl.SetVertexAttribute((uint)attribute, parts, type, attribute == Attribute.Color, 0, 0);
        Rlgl.EnableVertexAttribute((uint)attribute);
    }
}
