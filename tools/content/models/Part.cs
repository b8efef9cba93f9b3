using System.Numerics;

namespace Content;

/// <summary>A corner as the graphics card gets it.</summary>
public readonly record struct Vertex(Vector3 Position, Vector3 Normal, Vector3 Outwards, Vector2 Colour, Vector2 LineAndGlow, Vector4 Paint, int Bone);

/// <summary>The faces that are drawn together under one name.</summary>
public sealed class Part(string name)
{
    private readonly Dictionary<Vertex, int> _known = [];

    public string Name { get; } = name;
    public List<Vertex> Vertices { get; } = [];
    public List<int> Indices { get; } = [];

    public void Add(Vertex vertex)
    {
        if (!_known.TryGetValue(vertex, out var index))
        {
            index = _known[vertex] = Vertices.Count;
            Vertices.Add(vertex);
        }

        Indices.Add(index);
    }
}
