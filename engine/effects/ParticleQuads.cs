/*
 * Builds four corners for each living particle and gives them to the canvas once for each
 * material. ParticleSystem calls Draw with the matrix that takes its particles into the world. The
 * corners lie in one buffer that all systems share, so the next Draw overwrites them.
 */
using System.Numerics;

namespace Engine;

/// <summary>Turns particles into the corners that a canvas draws.</summary>
internal static class ParticleQuads
{
    private static Vertex[] _corners = new Vertex[256];

    public static void Draw(ICanvas canvas, ParticleSystem system, ReadOnlySpan<Particle> all, in Matrix4x4 place, float scale)
    {
        // The buffer at least doubles, so it seldom grows: 65 particles need 260 corners and get
        // 512.
        if (_corners.Length < all.Length * 4)
            _corners = new Vertex[Math.Max(all.Length * 4, _corners.Length * 2)];

        var eye = canvas.Camera.Node;
        var (right, up, forward) = (eye.Right, eye.Up, eye.Forward);
        int at = 0;
        foreach (ref readonly var p in all)
        {
            // Send keeps Life at 0.01 or more, so this doesn't divide by zero.
            float life = p.Age / p.Life;
            float half = p.Size * system.SizeOverLife.At(life) * scale / 2;
            var (x, y) = system.Facing switch
            {
                Facing.Flat => Turned(Vector3.UnitX, Vector3.UnitZ, p.Turn),
                Facing.Stretched => Along(Vector3.TransformNormal(p.Speed, place), forward, up, system.Stretch),
                _ => Turned(right, up, p.Turn),
            };
            var middle = Vector3.Transform(p.Place, place);
            var color = system.Color.At(life);
            // With 4 frames, a life of 0.6 shows frame 2, from 0.5 to 0.75 of the texture's width.
            // The minimum holds a life of 1 on the last frame.
            int frame = Math.Min((int)(life * system.Frames), system.Frames - 1);
            Quad(_corners.AsSpan(at, 4), middle, x * half, y * half, color, (float)frame / system.Frames, 1f / system.Frames);
            at += 4;
        }

        foreach (var material in system.SharedMaterials)
            canvas.Quads(material, _corners.AsSpan(0, at));
    }

    public static void Quad(Span<Vertex> corners, Vector3 middle, Vector3 x, Vector3 y, Color color, float left = 0, float width = 1)
    {
        corners[0] = new(middle - x - y, new(left, 0), color);
        corners[1] = new(middle - x + y, new(left, 1), color);
        corners[2] = new(middle + x + y, new(left + width, 1), color);
        corners[3] = new(middle + x - y, new(left + width, 0), color);
    }

    private static (Vector3 X, Vector3 Y) Turned(Vector3 x, Vector3 y, float degrees)
    {
        if (degrees == 0)
            return (x, y);

        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return (x * cos + y * sin, y * cos - x * sin);
    }

    private static (Vector3 X, Vector3 Y) Along(Vector3 flight, Vector3 forward, Vector3 up, float stretch)
    {
        // Only what is seen of the flight counts; straight towards the eye there is none.
        flight -= forward * Vector3.Dot(flight, forward);
        // A flight too short to have a direction would spoil the normalizing, so the camera's up
        // takes its place.
        var y = flight.LengthSquared() > 1e-8f ? Vector3.Normalize(flight) : up;
        // Both y and forward have length 1 and stand at right angles, so the cross product is a
        // width of 1.
        return (Vector3.Cross(y, forward), y * stretch);
    }
}
