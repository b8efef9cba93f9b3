using System.Numerics;

namespace Content;

/// <summary>The light that is painted into a table's cloth: warm from the upper left, dark towards the rails.</summary>
public static class TableLight
{
    private static readonly Vector3 _warm = Colours.Hex("FFE8AA");
    private static readonly Vector3 _dark = Colours.Hex("100830");

    public static Vector3 Fall(Vector3 colour, Vector3 place)
    {
        // the sun of the upper left stands far in front of the player, over the left rail
        var warm = 1 - Math.Clamp(Vector2.Distance(new Vector2(place.X, place.Z), new Vector2(1.2f, -2f)) / 5.2f, 0, 1);
        var edge = MathF.Max(MathF.Pow(MathF.Abs(place.X) / 3.5f, 6), MathF.Pow(MathF.Abs(place.Z) / 4.95f, 8));
        var lit = Vector3.Lerp(colour, _warm, 0.3f * warm * warm);
        return Vector3.Lerp(lit, _dark, 0.42f * Math.Clamp(edge, 0, 1));
    }
}
