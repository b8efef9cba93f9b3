/*
 * Holds one painted triangle and cuts solids into such triangles. Of first sums an outward
 * direction for each shared corner over all triangles, then makes the faces; Placed carries a face
 * into another space.
 */
using System.Numerics;

namespace Content;

/// <summary>A painted triangle with the directions in which its corners move to make the outline.</summary>
public readonly record struct Face(Vector3 A, Vector3 B, Vector3 C, Vector3 OutA, Vector3 OutB, Vector3 OutC, Paint Paint)
{
    public Vector3 Normal => Vector3.Normalize(Vector3.Cross(B - A, C - A));

    /// <summary>
    /// Corners move as points, but the outward directions ignore the shift and are brought back to
    /// length 1 after scaling.
    /// </summary>
    public Face Placed(in Matrix4x4 m) => new(
        Vector3.Transform(A, m), Vector3.Transform(B, m), Vector3.Transform(C, m),
        Vector3.Normalize(Vector3.TransformNormal(OutA, m)), Vector3.Normalize(Vector3.TransformNormal(OutB, m)), Vector3.Normalize(Vector3.TransformNormal(OutC, m)), Paint);

    /// <summary>The faces of a solid. Corners that several faces share move out together, so that the outline has no gaps.</summary>
    public static IEnumerable<Face> Of(Solid solid, Paint paint)
    {
        var outwards = new Vector3[solid.Corners.Count];
        foreach (var (a, b, c) in solid.Triangles)
        {
            Lean(a, b, c);
            Lean(b, c, a);
            Lean(c, a, b);
        }

        foreach (var (a, b, c) in solid.Triangles)
        {
            var (p, q, r) = (solid.Corners[a], solid.Corners[b], solid.Corners[c]);
            // Triangles with next to no area are dropped, as they have no usable normal.
            if (Vector3.Cross(q - p, r - p).LengthSquared() > 1e-12f)
                yield return new Face(p, q, r, Unit(outwards[a]), Unit(outwards[b]), Unit(outwards[c]), paint);
        }

        void Lean(int at, int next, int other)
        {
            var (u, v) = (solid.Corners[next] - solid.Corners[at], solid.Corners[other] - solid.Corners[at]);
            var normal = Vector3.Cross(u, v);
            // Weighted by the angle at the corner, so cutting a flat side differently changes
            // nothing: two halves of 45 degrees count like one of 90.
            if (normal.LengthSquared() > 1e-12f)
                outwards[at] += Vector3.Normalize(normal) * MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(u), Vector3.Normalize(v)), -1, 1));
        }

        // Where the normals cancel out, straight up stands in for a direction that cannot be
        // normalized.
        static Vector3 Unit(Vector3 v) => v.LengthSquared() > 1e-12f ? Vector3.Normalize(v) : Vector3.UnitY;
    }
}
