/*
 * Builds a picture by walking the recipe's child lines in order, each painted over the ones
 * before. Paint picks the painter by the line's name, and all of them draw on the same bitmap
 * through one canvas. A view is rendered apart by a Camera and a Canvas and then laid on top,
 * while fills, suns and drawings go straight onto the picture.
 */
using System.Numerics;
using SkiaSharp;

namespace Content;

/// <summary>Paints a picture from layers: fills, drawings, and views of figures and places.</summary>
public sealed class Scenes(Art art, Line recipe)
{
    private readonly Colours _colours = new();

    public SKBitmap Paint()
    {
        // The size is written like 640x360; both numbers are needed, and fractions are cut off.
        var size = recipe.Word(2).Split('x').Select(recipe.ToNumber).ToArray();
        var bitmap = new SKBitmap((int)size[0], (int)size[1], SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        foreach (var layer in recipe.Children)
        {
            if (layer.Name == "view")
                View(layer, bitmap, canvas);
            else if (layer.Name == "fill")
                Fill(layer, bitmap, canvas);
            else if (layer.Name == "sun")
                Sun(layer, bitmap, canvas);
            else if (layer.Name == "drawing")
                Draw(layer, bitmap, canvas);
            else
                throw layer.Fault($"unknown layer '{layer.Name}'");
        }

        return bitmap;
    }

    private void View(Line line, SKBitmap bitmap, SKCanvas canvas)
    {
        // Give an angle or a height: the angle defaults to a parallel view, whose scale comes from
        // the height alone and must not be 0.
        var camera = new Camera(line.Get("from", new Vector3(0, 2, 8)), line.Get("to", Vector3.Zero), line.Get("angle", 0f), line.Get("height", 0f));
        var drawn = new Canvas(bitmap.Width, bitmap.Height, camera, (int)line.Get("fine", 3f));
        // Faces of all figures are gathered for a single Draw, so that clear faces are sorted
        // across figures. Shadows are laid at once and so come before every face.
        var figures = new List<Face>();
        foreach (var show in line.Children)
        {
            var place = FigureReader.Local(show);
            // A missing shadow reads as 0 and draws none. It is lifted by 0.02 above the figure's
            // place.
            if (show.Get("shadow", 0f) is > 0 and var radius)
                drawn.Shadow(place.Translation + new Vector3(0, 0.02f, 0), radius, 0.55f);

            figures.AddRange(Faces(show).Select(face => face.Placed(place)));
        }

        drawn.Draw(figures, line.Get("line", 1.3f));
        using var picture = drawn.Finish();
        canvas.Lay(picture);
    }

    private IEnumerable<Face> Faces(Line show)
    {
        var figure = FigureReader.Read(art.Recipes, art.Recipes.Find(show.Name, show));
        // Without a pose the figure is used as it was read.
        if (show.Get("pose", "") is not { Length: > 0 } text)
            return figure.Faces;

        var parts = text.Split(':');
        // The pose holds a clip name and, after a colon, the number given to the clip, or 0
        // without one. An unknown clip is a fault of this line.
        var clip = Clips.Of(figure.Recipe).FirstOrDefault(clip => clip.Name == parts[0]) ?? throw show.Fault($"'{show.Name}' has no clip '{parts[0]}'");
        var pose = new Pose();
        clip.Move(pose, parts.Length > 1 ? show.ToNumber(parts[1]) : 0);
        return figure.In(pose);
    }

    /// <summary>One colour, or several from top to bottom.</summary>
    private void Fill(Line line, SKBitmap bitmap, SKCanvas canvas)
    {
        var colours = line.Words.Skip(1).Select(word => Colour(word, line)).ToArray();
        using var paint = new SKPaint { IsDither = true };
        // Several colours spread evenly between top and bottom, and the end colours continue
        // beyond: 0.2 and 0.8 on 100 rows blend from row 20 to 80.
        if (colours.Length == 1)
            paint.Color = colours[0];
        else
            paint.Shader = SKShader.CreateLinearGradient(
                new SKPoint(0, bitmap.Height * line.Get("top", 0f)), new SKPoint(0, bitmap.Height * line.Get("bottom", 1f)), colours, SKShaderTileMode.Clamp);

        canvas.DrawRect(0, 0, bitmap.Width, bitmap.Height, paint);
    }

    /// <summary>A round light that fades to its rim; place and radius in shares of the width and height.</summary>
    private void Sun(Line line, SKBitmap bitmap, SKCanvas canvas)
    {
        var at = line.Get("at", new Vector3(0.5f));
        var colour = Colour(line.Word(1), line);
        using var paint = new SKPaint { IsDither = true };
        // Strength falls from full in the middle to the core share at the rim, then to nothing at
        // the radius. The radius counts in widths only, so the light stays round: size 0.5 on 400
        // pixels gives 200, with the default rim at 100.
        paint.Shader = SKShader.CreateRadialGradient(new SKPoint(at.X * bitmap.Width, at.Y * bitmap.Height), line.Get("size", 0.5f) * bitmap.Width,
            [colour, colour.WithAlpha((byte)(colour.Alpha * line.Get("core", 0f))), colour.WithAlpha(0)], [0, line.Get("rim", 0.5f), 1], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, bitmap.Width, bitmap.Height, paint);
    }

    private void Draw(Line line, SKBitmap bitmap, SKCanvas canvas)
    {
        // The place is the middle of the drawing, hence half its size is taken off.
        var at = line.Get("at", new Vector3(0.5f));
        using var drawing = Drawing.Load(art.Svg(line.Word(1), line), line.Get("size", 1f));
        canvas.Lay(drawing, at.X * bitmap.Width - drawing.Width / 2f, at.Y * bitmap.Height - drawing.Height / 2f, line.Get("alpha", 1f));
    }

    /// <summary>A colour with its strength behind a colon.</summary>
    private SKColor Colour(string text, Line line)
    {
        // A strength of 0.5 becomes an alpha of 128; without a colon the colour is opaque.
        var parts = text.Split(':');
        return Grounds.Ink(_colours.Find(parts[0], line), parts.Length > 1 ? line.ToNumber(parts[1]) : 1);
    }
}
