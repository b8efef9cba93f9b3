/*
 * Lays a flat, chequered rectangle around the origin, tile by tile. Lay cuts each tile into Cuts
 * by Cuts squares, and Quad makes two triangles of each.
 */
using System.Numerics;

namespace Content;

/// <summary>The cloth of a table: chequered in two tones, cut finely so that light can be painted into its corners.</summary>
public static class Felt
{
    private const int Cuts = 2;

    public static IEnumerable<Face> Lay(float wide, float deep, Paint even, Paint odd, Matrix4x4 place)
    {
        for (var z = 0; z < MathF.Ceiling(deep); z++)
        {
            for (var x = 0; x < MathF.Ceiling(wide); x++)
            {
                var low = new Vector2(x - wide / 2, z - deep / 2);
                // Trims the last tiles to the edge: with a width of 2.5, the third starts at 0.75
                // and is 0.5 wide.
                var size = Vector2.Min(Vector2.One, new Vector2(wide / 2, deep / 2) - low) / Cuts;
                for (var cut = 0; cut < Cuts * Cuts; cut++)
                {
                    var a = low + new Vector2(cut % Cuts, cut / Cuts) * size;
                    foreach (var face in Quad(a, a + size, (x + z) % 2 == 0 ? even : odd))
                        yield return face.Placed(place);
                }
            }
        }
    }

    private static Face[] Quad(Vector2 a, Vector2 b, Paint paint)
    {
        // This order of corners makes the normal point up; turned round, the cloth would face the
        // ground.
        Vector3 p = new(a.X, 0, a.Y), q = new(a.X, 0, b.Y), r = new(b.X, 0, b.Y), s = new(b.X, 0, a.Y);
        return [new(p, q, r, Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, paint), new(p, r, s, Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, paint)];
    }
}
