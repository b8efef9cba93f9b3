/*
 * Renders SVG text into a bitmap. Load reads a file and passes it to Draw, which takes its picture
 * from Read; blank or broken text ends there as a RecipeException that names the file.
 */
using System.Xml;
using SkiaSharp;
using Svg.Skia;

namespace Content;

/// <summary>Draws .svg files in pixels.</summary>
public static class Drawing
{
    /// <summary>Pixels for each unit of the interface.</summary>
    public const int Scale = 2;

    public static SKBitmap Load(string file, float scale = Scale) => Draw(File.ReadAllText(file), file, scale);

    /// <param name="file">Where the drawing is from.</param>
    public static SKBitmap Draw(string text, string file, float scale = Scale)
    {
        // Disposing this also disposes its picture, so it has to live until the bitmap is drawn.
        using var svg = new SKSvg();
        var picture = Read(svg, text, file);
        var size = picture.CullRect;
        // Rounding up keeps a part pixel at the edge: 10.3 units at scale 2 give 21 pixels.
        var bitmap = new SKBitmap((int)MathF.Ceiling(size.Width * scale), (int)MathF.Ceiling(size.Height * scale), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(scale);
        canvas.DrawPicture(picture);
        return bitmap;
    }

    private static SKPicture Read(SKSvg svg, string text, string file)
    {
        try
        {
            return (text.Trim() == "" ? null : svg.FromSvg(text)) ?? throw new RecipeException($"{file} is no drawing");
        }
        catch (XmlException fault)
        {
            throw new RecipeException($"{file}:{fault.LineNumber} {fault.Message}");
        }
    }
}
