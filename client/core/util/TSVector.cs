/*
 * Holds three FP numbers and calculates with them part by part; a value never changes, so each
 * operator returns a new one. ToVector2 drops y and makes z the second part, and
 * TSVector2.ToVector goes back with a height of 0.
 */
namespace Client.Core;

/// <summary>A place, direction or turn in the scene.</summary>
public readonly struct TSVector(FP x, FP y, FP z) : IEquatable<TSVector>
{
    public static readonly TSVector zero;
    public static readonly TSVector one = new(1, 1, 1);

    public readonly FP x = x;
    public readonly FP y = y;
    public readonly FP z = z;

    /// <summary>Seen from above, as the battle sees it.</summary>
    public TSVector2 ToVector2() => new(x, z);

    /// <summary>
    /// TSMath.Lerp clamps the part to 0 to 1, so a part of 1.5 gives b and nothing beyond it.
    /// </summary>
    public static TSVector Lerp(TSVector a, TSVector b, FP part) =>
        new(TSMath.Lerp(a.x, b.x, part), TSMath.Lerp(a.y, b.y, part), TSMath.Lerp(a.z, b.z, part));

    public static TSVector operator +(TSVector a, TSVector b) => new(a.x + b.x, a.y + b.y, a.z + b.z);
    public static TSVector operator -(TSVector a, TSVector b) => new(a.x - b.x, a.y - b.y, a.z - b.z);
    public static TSVector operator *(TSVector a, FP s) => new(a.x * s, a.y * s, a.z * s);
    public static bool operator ==(TSVector a, TSVector b) => a.x == b.x && a.y == b.y && a.z == b.z;
    public static bool operator !=(TSVector a, TSVector b) => !(a == b);

    public bool Equals(TSVector other) => this == other;
    public override bool Equals(object? obj) => obj is TSVector other && this == other;
    /// <summary>
    /// Must use the same three parts as ==, or equal vectors could land in different buckets of a
    /// dictionary.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(x.Raw, y.Raw, z.Raw);
    public override string ToString() => $"({x}, {y}, {z})";
}
