using System.Numerics;

namespace Engine;

/// <summary>
/// A place in double precision. The battle reads places back into fixed point,
/// where a float sum of parent and child could lose the last bit.
/// </summary>
public readonly record struct Double3(double X, double Y, double Z)
{
    public static readonly Double3 Zero;

    public double Length => Math.Sqrt(X * X + Y * Y + Z * Z);

    public static implicit operator Double3(Vector3 v) => new(v.X, v.Y, v.Z);
    public static explicit operator Vector3(Double3 v) => new((float)v.X, (float)v.Y, (float)v.Z);

    public static Double3 operator +(Double3 a, Double3 b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
    public static Double3 operator -(Double3 a, Double3 b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);
    public static Double3 operator *(Double3 a, double s) => new(a.X * s, a.Y * s, a.Z * s);

    public static Double3 Lerp(Double3 a, Double3 b, double t) => t >= 1 ? b : a + (b - a) * t;
}
