/*
 * Builds a ball by splitting the 20 faces of an icosahedron into a triangular grid and pushing
 * each grid point out to radius 1. Corner hands out shared indices, so neighbouring faces meet in
 * the same corners.
 */
using System.Numerics;

namespace Content;

/// <summary>A faceted ball of radius 1: an icosahedron with every edge cut into equal pieces.</summary>
public static class Ball
{
    private static readonly float _golden = (1 + MathF.Sqrt(5)) / 2;

    private static readonly Vector3[] _corners =
    [
        new(-1, _golden, 0), new(1, _golden, 0), new(-1, -_golden, 0), new(1, -_golden, 0),
        new(0, -1, _golden), new(0, 1, _golden), new(0, -1, -_golden), new(0, 1, -_golden),
        new(_golden, 0, -1), new(_golden, 0, 1), new(-_golden, 0, -1), new(-_golden, 0, 1),
    ];

    private static readonly int[] _faces =
    [
        0, 11, 5, 0, 5, 1, 0, 1, 7, 0, 7, 10, 0, 10, 11, 1, 5, 9, 5, 11, 4, 11, 10, 2, 10, 7, 6, 7, 1, 8,
        3, 9, 4, 3, 4, 2, 3, 2, 6, 3, 6, 8, 3, 8, 9, 4, 9, 5, 2, 4, 11, 6, 2, 10, 8, 6, 7, 9, 8, 1,
    ];

    /// <summary>
    /// Each face yields pieces squared triangles: one cut makes 2 pieces, 4 triangles a face, 80 in
    /// all on 42 corners.
    /// </summary>
    public static Solid Build(int cuts)
    {
        var solid = new Solid();
        var known = new Dictionary<(int, int, int), int>();
        var pieces = cuts + 1;
        for (var f = 0; f < _faces.Length; f += 3)
        {
            var (a, b, c) = (_corners[_faces[f]], _corners[_faces[f + 1]], _corners[_faces[f + 2]]);
            // Steps i towards b and j towards c from corner a.
            int At(int i, int j) => Corner(solid, known, a + (b - a) * i / pieces + (c - a) * j / pieces);
            for (var i = 0; i < pieces; i++)
            {
                for (var j = 0; i + j < pieces; j++)
                {
                    solid.Triangles.Add((At(i, j), At(i + 1, j), At(i, j + 1)));
                    // The upside-down triangle between two upright ones is missing at the end of
                    // each row, where it would leave the face.
                    if (i + j + 2 <= pieces)
                        solid.Triangles.Add((At(i + 1, j), At(i + 1, j + 1), At(i, j + 1)));
                }
            }
        }

        return solid;
    }

    private static int Corner(Solid solid, Dictionary<(int, int, int), int> known, Vector3 point)
    {
        point = Vector3.Normalize(point);
        // Two faces may compute a shared point with slightly different rounding, so points are
        // compared on a grid of 1/4096.
        var key = ((int)MathF.Round(point.X * 4096), (int)MathF.Round(point.Y * 4096), (int)MathF.Round(point.Z * 4096));
        return known.TryGetValue(key, out var index) ? index : known[key] = solid.Add(point);
    }
}
