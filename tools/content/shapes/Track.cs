/*
 * Lays a road as one solid, with a flat box for each stretch between two points, and sets small
 * four-sided stones along the same stretches. Build works out the direction and width of a
 * stretch, and Plank appends its box to the shared road. Fewer than two points give an empty road
 * and no stones.
 */
using System.Numerics;

namespace Content;

/// <summary>A road that bounces from point to point, with a stone for every metre.</summary>
public static class Track
{
    public static (Solid Road, Solid[] Stones) Build(float width, Vector2[] points)
    {
        var road = new Solid();
        var stones = new List<Solid>();
        for (var i = 0; i + 1 < points.Length; i++)
        {
            var (from, to) = (points[i], points[i + 1]);
            var along = Vector2.Normalize(to - from);
            var side = new Vector2(along.Y, -along.X) * (width / 2);
            var over = along * (width / 3);
            // Each stretch reaches a third of the width past both its points and lies 0.002 higher
            // than the one before, so overlapping tops don't share a plane.
            Plank(road, from - over + side, from - over - side, to + over - side, to + over + side, 0.02f + i * 0.002f);

            var count = (int)MathF.Round(Vector2.Distance(from, to));
            // Both ends count: a stretch of 3 metres gets 4 stones.
            for (var k = 0; k <= count; k++)
            {
                var at = Vector2.Lerp(from, to, k / (float)count);
                var turn = Matrix4x4.CreateRotationY(MathF.Atan2(along.X, along.Y)) * Matrix4x4.CreateTranslation(at.X, 0.05f, at.Y);
                stones.Add(Loft.Build(4, MathF.PI / 4, [new Section(0, 0.18f, 0.18f, 0, 0), new Section(0.05f, 0.14f, 0.14f, 0, 0)]).Placed(turn));
            }
        }

        return (road, [.. stones]);
    }

    private static void Plank(Solid road, Vector2 a, Vector2 b, Vector2 c, Vector2 d, float height)
    {
        var first = road.Corners.Count;
        foreach (var y in new[] { 0, height + 0.03f })
        {
            foreach (var p in new[] { a, b, c, d })
                road.Add(new Vector3(p.X, y, p.Y));
        }

        // The lower four corners were added first, so first + 4 to first + 7 are the top. The
        // underside gets no quad.
        road.Quad(first + 4, first + 5, first + 6, first + 7);
        for (var i = 0; i < 4; i++)
            road.Quad(first + i, first + (i + 1) % 4, first + 4 + (i + 1) % 4, first + 4 + i);
    }
}
