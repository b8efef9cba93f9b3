/*
 * Turns a flat outline into a solid: two copies of the outline, walls between them, and both faces
 * filled with triangles by ear cutting.
 */
using System.Numerics;

namespace Content;

/// <summary>An outline in x and y, thick along z.</summary>
public static class Plate
{
    public static Solid Build(float thickness, Vector2[] outline)
    {
        var solid = new Solid();
        var count = outline.Length;
        // The copy at negative z gets indices 0 to count - 1 and the other follows, so adding
        // count reaches the opposite corner.
        foreach (var z in new[] { -thickness / 2, thickness / 2 })
        {
            foreach (var point in outline)
                solid.Add(new Vector3(point, z));
        }

        for (var i = 0; i < count; i++)
            solid.Quad(i, (i + 1) % count, (i + 1) % count + count, i + count);

        foreach (var (a, b, c) in Fill(outline))
        {
            // The back is seen from the other side, so its triangles turn the other way.
            solid.Triangles.Add((a, c, b));
            solid.Triangles.Add((a + count, b + count, c + count));
        }

        return solid;
    }

    /// <summary>Cuts ears until nothing is left; outlines may be hollow, but not cross themselves.</summary>
    private static List<(int A, int B, int C)> Fill(Vector2[] outline)
    {
        var triangles = new List<(int, int, int)>();
        var left = Enumerable.Range(0, outline.Length).ToList();
        // Ears are recognised by a left turn, so a clockwise outline is walked backwards and its
        // triangles are flipped back at the end.
        if (Area(outline) < 0)
            left.Reverse();

        while (left.Count > 3)
        {
            // If no ear is found this gives 0 and that corner is cut, so the loop still ends. An
            // outline of n corners, at least 3, gives n - 2 triangles.
            var ear = Enumerable.Range(0, left.Count).FirstOrDefault(i => IsEar(outline, left, i));
            triangles.Add((left[(ear + left.Count - 1) % left.Count], left[ear], left[(ear + 1) % left.Count]));
            left.RemoveAt(ear);
        }

        triangles.Add((left[0], left[1], left[2]));
        return Area(outline) < 0 ? [.. triangles.Select(t => (t.Item3, t.Item2, t.Item1))] : triangles;
    }

    private static bool IsEar(Vector2[] outline, List<int> left, int i)
    {
        var (a, b, c) = (outline[left[(i + left.Count - 1) % left.Count]], outline[left[i]], outline[left[(i + 1) % left.Count]]);
        // An ear is a convex corner with no remaining corner strictly inside; its own three
        // corners lie on the rim and do not count.
        return Cross(a, b, c) > 0 && !left.Any(k => Inside(outline[k], a, b, c));
    }

    private static bool Inside(Vector2 p, Vector2 a, Vector2 b, Vector2 c) => Cross(a, b, p) > 1e-7f && Cross(b, c, p) > 1e-7f && Cross(c, a, p) > 1e-7f;

    private static float Cross(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);

    /// <summary>
    /// Twice the signed area, positive when counterclockwise; only the sign is used.
    /// </summary>
    private static float Area(Vector2[] outline) => outline.Select((p, i) => Cross(Vector2.Zero, p, outline[(i + 1) % outline.Length])).Sum();
}
