/*
 * Cuts a sprite into quads for the sliced, tiled and filled types. Each way pairs a piece of the
 * widget's area with the piece of the page that shows there, and adds both to the caller's
 * QuadBuilder, which the caller then draws. Y grows upwards in both.
 */
using System.Numerics;

namespace Engine;

internal static class SpriteShapes
{
    /// <summary>The shares of a turn at which a line from the middle meets the corners of a square.</summary>
    private static readonly float[] Corners = [0.125f, 0.375f, 0.625f, 0.875f, 1];

    public static void Slice(QuadBuilder quads, Rect area, SpriteArt art, Color color)
    {
        var border = art.Border;
        // Borders that don't fit shrink together, so that corners keep their shape.
        float scale = MathF.Min(1, MathF.Min(area.Width / MathF.Max(1, border.X + border.Z), area.Height / MathF.Max(1, border.Y + border.W)));
        ReadOnlySpan<float> x = [area.X, area.X + border.X * scale, area.Right - border.Z * scale, area.Right];
        // Rows run from the bottom up, so the lower border, W, comes before the upper one, Y.
        ReadOnlySpan<float> y = [area.Y, area.Y + border.W * scale, area.Top - border.Y * scale, area.Top];
        var unit = art.Uv.Size / art.Size;
        Span<Vector2> u = stackalloc Vector2[3], v = stackalloc Vector2[3];
        // Dividing by the scale turns the drawn middle back into picture size. At a scale of 0.5,
        // a middle 30 wide has room for 60 units of the picture.
        Cut(u, art.Uv.X, art.Uv.Width, border.X * unit.X, border.Z * unit.X, (x[2] - x[1]) / scale * unit.X);
        Cut(v, art.Uv.Y, art.Uv.Height, border.W * unit.Y, border.Y * unit.Y, (y[2] - y[1]) / scale * unit.Y);
        for (int row = 0; row < 3; row++)
        {
            for (int column = 0; column < 3; column++)
            {
                var part = new Rect(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]);
                if (!part.IsEmpty)
                    quads.Add(part, new(u[column].X, v[row].X, u[column].Y, v[row].Y), color);
            }
        }
    }

    /// <summary>
    /// Cuts a side of a picture into start and length of its two borders and of what lies between. Of that only as much is taken
    /// as shows: squeezed together it would blur with its surroundings.
    /// </summary>
    private static void Cut(Span<Vector2> parts, float start, float length, float first, float last, float shown)
    {
        float middle = length - first - last, taken = MathF.Min(middle, shown);
        parts[0] = new(start, first);
        // The piece is taken from the centre of the middle: with length 100, borders of 20 and 30
        // shown, it starts at 35.
        parts[1] = new(start + first + (middle - taken) / 2, taken);
        parts[2] = new(start + length - last, last);
    }

    public static void Tile(QuadBuilder quads, Rect area, SpriteArt art, Color color)
    {
        // At least one unit a step, or a sprite without size would keep the loops from ending.
        var size = Vector2.Max(art.Size, Vector2.One);
        for (float y = area.Y; y < area.Top; y += size.Y)
        {
            float height = MathF.Min(1, (area.Top - y) / size.Y);
            for (float x = area.X; x < area.Right; x += size.X)
            {
                // The last tile is cut, not squeezed: 250 units with tiles of 100 end in a half
                // tile, which takes half of the Uv width as well.
                float width = MathF.Min(1, (area.Right - x) / size.X);
                quads.Add(new(x, y, width * size.X, height * size.Y), art.Uv with { Width = width * art.Uv.Width, Height = height * art.Uv.Height }, color);
            }
        }
    }

    public static void Fill(QuadBuilder quads, Rect area, SpriteArt art, Color color, FillDirection direction, float amount, bool inverted)
    {
        if (direction == FillDirection.Radial)
        {
            FillAround(quads, area, art.Uv, color, amount, inverted);
            return;
        }

        var share = direction == FillDirection.Horizontal ? new Rect(0, 0, amount, 1) : new Rect(0, 0, 1, amount);
        // The direction that isn't filled has a share of 1 and stays at 0; an amount of 0.3 starts
        // at 0.7 in the other.
        if (inverted)
            share = share with { X = 1 - share.Width, Y = 1 - share.Height };
        quads.Add(Part(area, share), Part(art.Uv, share), color);
    }

    private static void FillAround(QuadBuilder quads, Rect area, Rect uv, Color color, float amount, bool inverted)
    {
        float from = 0;
        // Goes round in sectors that end at the corners, so that each outer side is straight. An
        // amount of 0.5 gives 0 to 0.125, to 0.375 and to 0.5, then stops. The middle is added
        // twice, which makes a triangle out of four corners.
        foreach (float corner in Corners)
        {
            float to = MathF.Min(corner, amount);
            if (to <= from)
                return;

            Add(new(0.5f, 0.5f));
            Add(OnEdge(from));
            Add(OnEdge(to));
            Add(new(0.5f, 0.5f));
            from = to;
        }

        void Add(Vector2 place) => quads.AddCorner(
            new(area.X + place.X * area.Width, area.Y + place.Y * area.Height),
            new(uv.X + place.X * uv.Width, uv.Y + place.Y * uv.Height),
            color);

        Vector2 OnEdge(float share)
        {
            // Starts at the top middle and runs clockwise, or the other way if inverted. Dividing
            // by the larger part pushes the point from the circle out to the square: 0.125 gives
            // (1, 1), 0.25 gives (1, 0.5).
            var (sin, cos) = MathF.SinCos((inverted ? -share : share) * MathF.Tau);
            return new Vector2(0.5f) + new Vector2(sin, cos) / (2 * MathF.Max(MathF.Abs(sin), MathF.Abs(cos)));
        }
    }

    private static Rect Part(Rect whole, Rect share) => new(
        whole.X + share.X * whole.Width, whole.Y + share.Y * whole.Height, share.Width * whole.Width, share.Height * whole.Height);
}
