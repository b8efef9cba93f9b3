using System.Numerics;

namespace Content;

/// <summary>A closed shape: corners and triangles, before it has a colour.</summary>
public sealed class Solid
{
    public List<Vector3> Corners { get; } = [];
    public List<(int A, int B, int C)> Triangles { get; } = [];

    public int Add(Vector3 corner)
    {
        Corners.Add(corner);
        return Corners.Count - 1;
    }

    public void Quad(int a, int b, int c, int d)
    {
        Triangles.Add((a, b, c));
        Triangles.Add((a, c, d));
    }

    /// <summary>Closes a ring of corners with a fan around its first one.</summary>
    public void Cap(ReadOnlySpan<int> ring)
    {
        for (var i = 1; i + 1 < ring.Length; i++)
            Triangles.Add((ring[0], ring[i], ring[i + 1]));
    }

    /// <summary>The same shape placed by a matrix, with its faces turned outwards.</summary>
    public Solid Placed(Matrix4x4 place)
    {
        var result = new Solid();
        foreach (var corner in Corners)
            result.Corners.Add(Vector3.Transform(corner, place));

        var inwards = result.Volume(Triangles) < 0;
        foreach (var (a, b, c) in Triangles)
            result.Triangles.Add(inwards ? (a, c, b) : (a, b, c));

        return result;
    }

    private float Volume(List<(int A, int B, int C)> triangles)
    {
        var middle = Corners.Aggregate(Vector3.Zero, (sum, corner) => sum + corner) / Corners.Count;
        return triangles.Sum(t => Vector3.Dot(Corners[t.A] - middle, Vector3.Cross(Corners[t.B] - middle, Corners[t.C] - middle)));
    }
}
