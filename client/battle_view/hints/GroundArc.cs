using System.Numerics;

namespace Client.BattleView;

/// <summary>A strip on the ground along a part of a circle. Its picture runs along it.</summary>
internal sealed class GroundArc
{
    private const int Segments = 24;

    private readonly MeshData _mesh = new() { Name = "arc" };

    /// <param name="inner">The radius of its inner edge.</param>
    /// <param name="width">How far the outer edge is from it.</param>
    /// <param name="from">In degrees from the side of the camera, growing towards the right.</param>
    /// <param name="to">Where it ends.</param>
    public MeshData Bend(float inner, float width, float from, float to)
    {
        var corners = new Vector3[2 * (Segments + 1)];
        var places = new Vector2[corners.Length];
        var triangles = new List<ushort>();
        for (int i = 0; i <= Segments; i++)
        {
            float along = (float)i / Segments;
            var (side, back) = MathF.SinCos(float.DegreesToRadians(float.Lerp(from, to, along)));
            var direction = new Vector3(side, 0, -back);
            corners[2 * i] = direction * inner;
            corners[2 * i + 1] = direction * (inner + width);
            places[2 * i] = new(along, 1);
            places[2 * i + 1] = new(along, 0);
            if (i < Segments)
                triangles.AddRange([(ushort)(2 * i), (ushort)(2 * i + 3), (ushort)(2 * i + 1), (ushort)(2 * i), (ushort)(2 * i + 2), (ushort)(2 * i + 3)]);
        }

        _mesh.Positions = corners;
        _mesh.Uv = places;
        _mesh.Triangles = [.. triangles];
        return _mesh.Changed();
    }

    public void Unload() => _mesh.Unload();
}
