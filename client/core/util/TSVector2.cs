namespace Client.Core;

/// <summary>A point or direction on the battle's plane; x is the scene's x and y its z.</summary>
public readonly struct TSVector2(FP x, FP y) : IEquatable<TSVector2>
{
    public static readonly TSVector2 zero;
    public static readonly TSVector2 up = new(0, 1);

    public readonly FP x = x;
    public readonly FP y = y;

    /// <summary>Rounded down to the last bit, however long the vector is.</summary>
    public FP Length => FP.FromRaw((long)RawLength(x.Raw, y.Raw));

    public FP LengthSquared => x * x + y * y;

    /// <summary>The same direction with length one; zero stays zero.</summary>
    public TSVector2 Normalized
    {
        get
        {
            var length = Length;
            return length.Raw == 0 ? zero : new(x / length, y / length);
        }
    }

    /// <summary>Both parts so small that no rule takes them for a direction.</summary>
    public bool IsZero => Math.Abs(x.Raw) <= 66 && Math.Abs(y.Raw) <= 66;

    public static FP Dot(TSVector2 a, TSVector2 b) => a.x * b.x + a.y * b.y;

    public static FP Distance(TSVector2 a, TSVector2 b) => (a - b).Length;

    public static TSVector2 Lerp(TSVector2 a, TSVector2 b, FP part) =>
        new(TSMath.Lerp(a.x, b.x, part), TSMath.Lerp(a.y, b.y, part));

    /// <summary>Turned against the clock as seen with y up.</summary>
    public TSVector2 Rotated(FP degrees)
    {
        var (sin, cos) = TSMath.SinCos(degrees);
        return new(x * cos - y * sin, x * sin + y * cos);
    }

    public TSVector ToVector() => new(x, FP.Zero, y);

    public static TSVector2 operator +(TSVector2 a, TSVector2 b) => new(a.x + b.x, a.y + b.y);
    public static TSVector2 operator -(TSVector2 a, TSVector2 b) => new(a.x - b.x, a.y - b.y);
    public static TSVector2 operator -(TSVector2 a) => new(-a.x, -a.y);
    public static TSVector2 operator *(TSVector2 a, FP s) => new(a.x * s, a.y * s);
    public static TSVector2 operator *(FP s, TSVector2 a) => a * s;
    public static TSVector2 operator /(TSVector2 a, FP s) => new(a.x / s, a.y / s);
    public static bool operator ==(TSVector2 a, TSVector2 b) => a.x == b.x && a.y == b.y;
    public static bool operator !=(TSVector2 a, TSVector2 b) => !(a == b);

    public bool Equals(TSVector2 other) => this == other;
    public override bool Equals(object? obj) => obj is TSVector2 other && this == other;
    public override int GetHashCode() => HashCode.Combine(x.Raw, y.Raw);
    public override string ToString() => $"({x}, {y})";

    private static ulong RawLength(long x, long y)
    {
        ulong a = (ulong)Math.Abs(x), b = (ulong)Math.Abs(y);
        return (a | b) < 1UL << 31
            ? TSMath.Root(a * a + b * b)
            : TSMath.Root((UInt128)a * a + (UInt128)b * b);
    }
}
