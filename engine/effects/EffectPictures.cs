using System.Numerics;

namespace Engine;

/// <summary>White shapes for effects, drawn by formula: dot, ball, ring, spark, slash, streak and shard.</summary>
public static class EffectPictures
{
    private const int Side = 64;

    private static readonly Dictionary<string, Texture> Made = [];

    /// <summary>The shape of this name, or null.</summary>
    public static Texture? Find(string name)
    {
        if (Made.TryGetValue(name, out var texture))
            return texture;

        // Places go from -1 to 1; the answers are how solid the shape is there.
        Func<Vector2, float>? shape = name switch
        {
            "dot" => p => MathF.Pow(MathF.Max(0, 1 - p.Length()), 1.6f),
            "ball" => p => Edge(0.9f - p.Length()),
            "ring" => p => Edge(0.1f - MathF.Abs(p.Length() - 0.84f)),
            "spark" => p => Edge(0.08f / (MathF.Abs(p.X) + 0.05f) - 0.12f - MathF.Abs(p.Y)) * Edge(0.95f - p.Length()),
            "slash" => p => Edge(0.95f - p.Length()) * Edge((p - new Vector2(-0.28f, 0)).Length() - 0.86f),
            "streak" => p => MathF.Max(0, 1 - MathF.Abs(p.X)) * MathF.Max(0, 1 - MathF.Abs(p.Y)),
            "shard" => p => Edge(0.9f - MathF.Abs(p.Y) - MathF.Abs(p.X) * 1.8f),
            _ => null,
        };
        if (shape is null)
            return null;

        var pixels = new byte[Side * Side * 4];
        for (int i = 0; i < Side * Side; i++)
        {
            var place = new Vector2(i % Side + 0.5f, i / Side + 0.5f) * 2 / Side - Vector2.One;
            pixels.AsSpan(i * 4, 3).Fill(255);
            pixels[i * 4 + 3] = (byte)(Math.Clamp(shape(place), 0, 1) * 255);
        }

        return Made[name] = Texture.FromPixels(name, Side, Side, pixels);
    }

    /// <summary>One pixel of softness where a shape ends.</summary>
    private static float Edge(float inside) => Math.Clamp(inside * Side / 2, 0, 1);
}
