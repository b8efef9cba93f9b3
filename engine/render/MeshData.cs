using System.Numerics;

namespace Engine;

/// <summary>Triangles with whatever their corners carry; lists that aren't used stay empty. Instances share it.</summary>
public sealed class MeshData
{
    public string Name { get; set; } = "";
    public Vector3[] Positions { get; set; } = [];
    public Vector3[] Normals { get; set; } = [];
    public Vector2[] Uv { get; set; } = [];

    /// <summary>Place in a light-map; on figures the outline's width (0 or 1) and the glow.</summary>
    public Vector2[] Uv2 { get; set; } = [];

    public Color[] Colors { get; set; } = [];

    /// <summary>Where a corner moves to make the outline.</summary>
    public Vector3[] Outwards { get; set; } = [];

    /// <summary>The bone that carries a corner.</summary>
    public byte[] Bones { get; set; } = [];

    public ushort[] Triangles { get; set; } = [];

    /// <summary>Counts up with <see cref="Changed"/>; a canvas that sees a new number takes the lists again.</summary>
    public int Version { get; private set; }

    /// <summary>What the canvas made of this mesh.</summary>
    public IDisposable? Uploaded { get; set; }

    /// <summary>Call it after the lists were filled or refilled.</summary>
    public MeshData Changed()
    {
        Version++;
        return this;
    }

    /// <summary>The same triangles with other places in the light-map.</summary>
    public MeshData With(Vector2[] uv2) => new()
    {
        Name = Name, Positions = Positions, Normals = Normals, Uv = Uv, Uv2 = uv2, Colors = Colors, Outwards = Outwards, Bones = Bones, Triangles = Triangles,
    };

    /// <summary>Gives back the canvas's copy. Whoever makes meshes of its own does so in the end; a mesh that is drawn again gets a new one.</summary>
    public void Unload()
    {
        Uploaded?.Dispose();
        Uploaded = null;
    }
}
