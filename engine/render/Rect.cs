using System.Numerics;

namespace Engine;

/// <summary>An upright rectangle; X and Y are the corner with the least of both.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public static readonly Rect One = new(0, 0, 1, 1);

    public float Right => X + Width;
    public float Top => Y + Height;
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);
    public Vector2 Size => new(Width, Height);
    public bool IsEmpty => Width <= 0 || Height <= 0;

    public static Rect Between(Vector2 a, Vector2 b)
    {
        var low = Vector2.Min(a, b);
        var size = Vector2.Max(a, b) - low;
        return new(low.X, low.Y, size.X, size.Y);
    }

    public static Rect Around(Vector2 center, Vector2 size) =>
        new(center.X - size.X / 2, center.Y - size.Y / 2, size.X, size.Y);

    public bool Contains(Vector2 p) => p.X >= X && p.Y >= Y && p.X < Right && p.Y < Top;

    /// <summary>The largest rectangle within this one, in its middle, that has the proportions of a size.</summary>
    public Rect Fit(Vector2 size) => size.X <= 0 || size.Y <= 0 ? this : Around(Center, size * MathF.Min(Width / size.X, Height / size.Y));

    /// <summary>What both cover; empty when they don't meet.</summary>
    public Rect Intersect(Rect other)
    {
        float x = MathF.Max(X, other.X), y = MathF.Max(Y, other.Y);
        return new(x, y,
            MathF.Max(0, MathF.Min(Right, other.Right) - x),
            MathF.Max(0, MathF.Min(Top, other.Top) - y));
    }
}
