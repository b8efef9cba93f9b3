/*
 * Sweeps a four-cornered cross-section round the vertical axis: the first loop adds four corners
 * for each side, the second joins each section to the next with four quads.
 */
namespace Content;

/// <summary>A flat ring on the ground, a centimetre high.</summary>
public static class Ring
{
    private const float Height = 0.01f;

    public static Solid Build(int sides, float radius, float width)
    {
        var solid = new Solid();
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
            foreach (var (r, y) in new[] { (radius - width, 0), (radius, 0), (radius, Height), (radius - width, Height) })
                solid.Add(new System.Numerics.Vector3(sin * r, y, cos * r));
        }

        for (var i = 0; i < sides; i++)
        {
            // The remainder leads the last section back to the first: with 6 sides, corners 20 to
            // 23 join 0 to 3.
            var (here, next) = (i * 4, (i + 1) % sides * 4);
            for (var k = 0; k < 4; k++)
                solid.Quad(here + k, next + k, next + (k + 1) % 4, here + (k + 1) % 4);
        }

        return solid;
    }
}
