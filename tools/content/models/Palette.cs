using System.Numerics;
using SkiaSharp;

namespace Content;

/// <summary>All colours of a figure in one row of pixels, so that another row gives it other clothes.</summary>
public sealed class Palette
{
    private readonly List<Vector4> _colours;

    public Palette(IEnumerable<Face> faces) => _colours = [.. faces.Select(face => Pixel(face.Paint)).Distinct()];

    private int Width => (int)BitOperations.RoundUpToPowerOf2((uint)Math.Max(8, _colours.Count));

    /// <summary>The texture place of a colour: the middle of its pixel.</summary>
    public Vector2 Place(Paint paint) => new((_colours.IndexOf(Pixel(paint)) + 0.5f) / Width, 0.5f);

    public SKBitmap Draw()
    {
        var bitmap = new SKBitmap(Width, 1, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        for (var i = 0; i < _colours.Count; i++)
        {
            var c = _colours[i] * 255 + new Vector4(0.5f);
            bitmap.SetPixel(i, 0, new SKColor((byte)c.X, (byte)c.Y, (byte)c.Z, (byte)c.W));
        }

        return bitmap;
    }

    private static Vector4 Pixel(Paint paint) => Vector4.Clamp(new Vector4(paint.Colour, paint.Alpha), Vector4.Zero, Vector4.One);
}
