using System.Numerics;

namespace Engine;

/// <summary>A corner as it is sent to the canvas: place in the world, place in the texture (0, 0 = lower left) and tint.</summary>
public struct Vertex(Vector3 position, Vector2 uv, Color color)
{
    public Vector3 Position = position;
    public Vector2 Uv = uv;
    public Color Color = color;
}
