using System.Numerics;

namespace Content;

/// <summary>A cross section of a loft: its height, half axes and middle.</summary>
public readonly record struct Section(float Y, float RadiusX, float RadiusZ, float X, float Z)
{
    public static Section From(float[] n) => new(n[0], n[1], n.Length > 2 ? n[2] : n[1], n.Length > 3 ? n[3] : 0, n.Length > 4 ? n[4] : 0);
}

/// <summary>Polygonal sections on top of each other, closed at both ends.</summary>
public static class Loft
{
    public static Solid Build(int sides, float twist, Section[] sections)
    {
        var solid = new Solid();
        foreach (var s in sections)
        {
            for (var i = 0; i < sides; i++)
            {
                var angle = twist + (i + 0.5f) / sides * MathF.Tau;
                solid.Add(new Vector3(s.X + MathF.Sin(angle) * s.RadiusX, s.Y, s.Z + MathF.Cos(angle) * s.RadiusZ));
            }
        }

        Skin(solid, sides, sections.Length);
        return solid;
    }

    /// <summary>Joins rings of equal length that follow each other in the solid, and closes the first and the last.</summary>
    public static void Skin(Solid solid, int sides, int rings)
    {
        for (var ring = 0; ring + 1 < rings; ring++)
        {
            for (var i = 0; i < sides; i++)
            {
                var next = (i + 1) % sides;
                var low = ring * sides;
                solid.Quad(low + i, low + next, low + sides + next, low + sides + i);
            }
        }

        var last = (rings - 1) * sides;
        solid.Cap([.. Enumerable.Range(0, sides).Reverse()]);
        solid.Cap([.. Enumerable.Range(last, sides)]);
    }
}
