/*
 * Composites a bitmap onto a canvas without resizing it.
 */
using SkiaSharp;

namespace Content;

public static class Layers
{
    /// <summary>Lays a picture on another one, pixel on pixel.</summary>
    public static void Lay(this SKCanvas canvas, SKBitmap picture, float x = 0, float y = 0, float alpha = 1)
    {
        using var image = SKImage.FromBitmap(picture);
        // White leaves the colours alone; only the opacity acts, and alpha must be 0 to 1.
        using var paint = new SKPaint { Color = new SKColor(255, 255, 255, (byte)(255 * alpha)) };
        canvas.DrawImage(image, x, y, new SKSamplingOptions(SKFilterMode.Nearest), paint);
    }
}
