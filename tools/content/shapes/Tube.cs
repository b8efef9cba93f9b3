using System.Numerics;

namespace Content;

/// <summary>A round bar along points, growing or shrinking from its start to its end.</summary>
public static class Tube
{
    public static Solid Build(int sides, float from, float to, Vector3[] points)
    {
        var solid = new Solid();
        var across = Vector3.Zero;
        for (var p = 0; p < points.Length; p++)
        {
            var along = Vector3.Normalize(points[Math.Min(p + 1, points.Length - 1)] - points[Math.Max(p - 1, 0)]);
            if (p == 0)
                across = MathF.Abs(along.Y) > 0.8f ? Vector3.UnitX : Vector3.UnitY;

            // carrying the direction on keeps the bar from twisting between its points
            across = Vector3.Normalize(across - along * Vector3.Dot(across, along));
            var other = Vector3.Cross(along, across);
            var radius = from + (to - from) * p / (points.Length - 1);
            for (var i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) / sides * MathF.Tau);
                solid.Add(points[p] + (across * cos + other * sin) * radius);
            }
        }

        Loft.Skin(solid, sides, points.Length);
        return solid;
    }
}
