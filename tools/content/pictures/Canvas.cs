/*
 * Rasterises triangles in software into an enlarged buffer of colours and depths, which Finish
 * averages down to a bitmap. Draw and Shadow send their triangles to Fill, which projects the
 * corners with Screen, tests each pixel against the depths and then overwrites or blends it. Only
 * solid fills store a depth, so clear ones are hidden by solid faces already drawn but hide
 * nothing themselves. The order of calls therefore shows: a shadow laid before Draw is replaced
 * wherever a solid face lands on it.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Content;

/// <summary>
/// Draws painted faces in software with the game's own shading, so that pictures are the same on every machine.
/// Everything is drawn larger and scaled down at the end, which smooths the edges.
/// </summary>
public sealed class Canvas(int width, int height, Camera camera, int fine = 3)
{
    /// <summary>
    /// In a perspective view a face with any corner nearer than this is dropped whole, not clipped,
    /// which keeps the divisions by distance in Fill finite.
    /// </summary>
    private const float Near = 0.05f;
    private static readonly Vector3 _ink = Colours.Hex("23121F");

    private readonly int _width = width * fine;
    private readonly int _height = height * fine;
    /// <summary>
    /// Colours are multiplied by their alpha, row by row in the enlarged size; the start value of
    /// zero is fully transparent.
    /// </summary>
    private readonly Vector4[] _pixels = new Vector4[width * height * fine * fine];
    private readonly float[] _depths = [.. Enumerable.Repeat(float.MaxValue, width * height * fine * fine)];

    /// <summary>Draws faces, first the solid ones with their outline of a width in pixels, then the clear ones.</summary>
    public void Draw(IEnumerable<Face> faces, float line)
    {
        // The faces are walked up to three times, so a lazy sequence is evaluated once here.
        var all = faces.ToList();
        foreach (var face in all.Where(f => f.Paint.Alpha >= 1))
            Fill(face.A, face.B, face.C, Shade(face), 1, true);

        if (line > 0)
        {
            // The width is given in finished pixels and scaled to the buffer: 1.7 with a fine of 3
            // becomes 5.1.
            foreach (var face in all.Where(f => f.Paint is { Line: > 0, Alpha: >= 1 }))
                Outline(face, line * fine);
        }

        // Clear faces store no depth and blending depends on order, so they go from far to near by
        // the distance of their middle along the view.
        foreach (var face in all.Where(f => f.Paint.Alpha < 1).OrderByDescending(f => Vector3.Dot((f.A + f.B + f.C) / 3 - camera.From, camera.Ahead)))
            Fill(face.A, face.B, face.C, Shade(face), face.Paint.Alpha, false);
    }

    /// <summary>A soft round shadow on the ground.</summary>
    public void Shadow(Vector3 middle, float radius, float strength)
    {
        // Discs of growing radius lie on each other, so the middle is covered by all 20 and the
        // rim by one. A strength of 0.55 gives each disc an alpha of 0.0385, which adds up to
        // about 0.54 in the middle.
        const int rings = 20, sides = 28;
        var colour = Colours.Hex("140A28");
        for (var ring = 1; ring <= rings; ring++)
        {
            var r = radius * ring / rings;
            for (var i = 0; i < sides; i++)
                Fill(middle, Rim(i + 1), Rim(i), colour, strength / rings * 1.4f, false);

            Vector3 Rim(int i) => middle + new Vector3(MathF.Sin(i * MathF.Tau / sides), 0, MathF.Cos(i * MathF.Tau / sides)) * r;
        }
    }

    public SKBitmap Finish()
    {
        var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var bytes = bitmap.GetPixelSpan();
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var sum = Vector4.Zero;
                // Walks the block of samples behind one pixel: with a fine of 3, i = 5 is row 1,
                // column 2.
                for (var i = 0; i < fine * fine; i++)
                    sum += _pixels[(y * fine + i / fine) * _width + x * fine + i % fine];

                // Averaging works because colours are already multiplied by alpha, so empty
                // samples do not tint an edge. The half rounds to the nearest byte, and the clamp
                // keeps the cast in range.
                sum = Vector4.Clamp(sum * 255 / (fine * fine) + new Vector4(0.5f), Vector4.Zero, new Vector4(255));
                var at = (y * width + x) * 4;
                (bytes[at], bytes[at + 1], bytes[at + 2], bytes[at + 3]) = ((byte)sum.X, (byte)sum.Y, (byte)sum.Z, (byte)sum.W);
            }
        }

        return bitmap;
    }

    /// <summary>
    /// One flat colour per face, in hard steps of light instead of a gradient: a light of 0.5 falls
    /// in the middle band, and above 0.9 a highlight is added.
    /// </summary>
    private Vector3 Shade(in Face face)
    {
        var normal = face.Normal;
        var colour = face.Paint.Baked ? TableLight.Fall(face.Paint.Colour, face.A) : face.Paint.Colour;
        var light = Vector3.Dot(normal, camera.Sun);
        var lit = light < 0.06f ? colour * new Vector3(0.52f, 0.46f, 0.66f)
            : light < 0.54f ? colour * new Vector3(0.80f, 0.76f, 0.84f)
            : colour * 1.08f + new Vector3(light > 0.9f ? 0.07f : 0);
        if (normal.Y > 0)
        {
            // Faces that look upwards get a pale sheen that grows as they turn edge-on to the
            // viewer; the cube keeps it near the silhouette.
            var view = camera.Parallel ? -camera.Ahead : Vector3.Normalize(camera.From - (face.A + face.B + face.C) / 3);
            lit += new Vector3(0.75f, 0.9f, 1) * (0.28f * MathF.Pow(1 - Math.Clamp(Vector3.Dot(normal, view), 0, 1), 3)) * normal.Y;
        }

        // Full glow ignores the light altogether. The clamp matters because highlight, sheen and
        // glow can exceed 1.
        return Vector3.Clamp(Vector3.Lerp(lit, colour * 1.15f, face.Paint.Glow), Vector3.Zero, Vector3.One);
    }

    /// <summary>The back faces of the figure pushed out: what looks past the figure becomes its line.</summary>
    private void Outline(in Face face, float line)
    {
        var (a, b, c) = (Push(face.A, face.OutA), Push(face.B, face.OutB), Push(face.C, face.OutC));
        var view = camera.Parallel ? -camera.Ahead : camera.From - a;
        // Only triangles turned away from the viewer are inked; front ones, pushed outwards, would
        // cover the figure itself.
        if (Vector3.Dot(Vector3.Cross(b - a, c - a), view) < 0)
            Fill(a, b, c, _ink, 1, true);

        Vector3 Push(Vector3 p, Vector3 outwards)
        {
            // The size of one buffer pixel at this distance, so lines stay equally wide near and
            // far. A parallel view 2 metres high in 768 rows gives 0.0026 metres.
            var metres = camera.Reach * (camera.Parallel ? 1 : Vector3.Dot(p - camera.From, camera.Ahead)) * 2 / _height;
            return p + outwards * (metres * line);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Fill(Vector3 a, Vector3 b, Vector3 c, Vector3 colour, float alpha, bool solid)
    {
        var (p, q, r) = (Screen(a), Screen(b), Screen(c));
        if (!camera.Parallel && (p.Z < Near || q.Z < Near || r.Z < Near))
            return;

        // Twice the signed area on the screen. Either winding is accepted, since dividing by it
        // makes the weights positive inside; slivers are skipped before that division.
        var area = (q.X - p.X) * (r.Y - p.Y) - (q.Y - p.Y) * (r.X - p.X);
        if (MathF.Abs(area) < 1e-6f)
            return;

        // Bounds take in pixels whose centres lie within the triangle's box: Y from 2.3 to 4.6
        // gives rows 2 to 4. Off the screen the range is empty.
        var top = Math.Max(0, (int)MathF.Ceiling(MathF.Min(p.Y, MathF.Min(q.Y, r.Y)) - 0.5f));
        var bottom = Math.Min(_height - 1, (int)MathF.Floor(MathF.Max(p.Y, MathF.Max(q.Y, r.Y)) - 0.5f));
        var left = Math.Max(0, (int)MathF.Ceiling(MathF.Min(p.X, MathF.Min(q.X, r.X)) - 0.5f));
        var right = Math.Min(_width - 1, (int)MathF.Floor(MathF.Max(p.X, MathF.Max(q.X, r.X)) - 0.5f));
        var share = 1 / area;
        var ink = new Vector4(colour * alpha, alpha);
        for (var y = top; y <= bottom; y++)
        {
            var (pv, qv, rv) = (p.Y - y - 0.5f, q.Y - y - 0.5f, r.Y - y - 0.5f);
            var (from, to) = ((float)left, (float)right);
            Cut(q, qv, r, rv);
            Cut(r, rv, p, pv);
            Cut(p, pv, q, qv);
            for (var x = (int)from; x <= (int)to; x++)
            {
                var u = x + 0.5f;
                // Each weight is a corner's share in this pixel centre, and together they make 1;
                // a negative one means the centre is outside.
                var wp = ((q.X - u) * rv - qv * (r.X - u)) * share;
                var wq = ((r.X - u) * pv - rv * (p.X - u)) * share;
                var wr = 1 - wp - wq;
                if (wp < 0 || wq < 0 || wr < 0)
                    continue;

                // one over the distance is what runs straight over the screen
                var depth = camera.Parallel ? wp * p.Z + wq * q.Z + wr * r.Z : 1 / (wp / p.Z + wq / q.Z + wr / r.Z);
                var at = y * _width + x;
                // At equal depth the earlier face stays.
                if (depth >= _depths[at])
                    continue;

                if (solid)
                    (_pixels[at], _depths[at]) = (ink, depth);
                else
                    _pixels[at] = ink + _pixels[at] * (1 - alpha);
            }

            // leaves out of the row what lies beyond an edge, but for a pixel that rounding may cost
            void Cut(Vector3 a, float av, Vector3 b, float bv)
            {
                // The slope tells how the weight changes with x: rising, the edge bounds the row
                // on the left, falling, on the right. A level edge has slope 0, so its meaningless
                // crossing is not used.
                var slope = (av - bv) * share;
                var cross = (a.X * bv - av * b.X) / (bv - av) - 0.5f;
                if (slope > 0)
                    from = MathF.Max(from, cross - 1);
                else if (slope < 0)
                    to = MathF.Min(to, cross + 1);
            }
        }
    }

    /// <summary>
    /// Both axes scale with the height, so nothing is stretched in wide pictures, and y is flipped
    /// because rows count downwards.
    /// </summary>
    private Vector3 Screen(Vector3 point)
    {
        var p = camera.Project(point);
        return new Vector3(_width / 2f + p.X * _height / 2, _height / 2f - p.Y * _height / 2, p.Z);
    }
}
