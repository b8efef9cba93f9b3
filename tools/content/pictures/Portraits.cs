/*
 * Renders a figure with lowered arms through a Canvas and lays it on a square ground. The camera
 * is chosen from the figure's recipe and measures.
 */
using System.Numerics;
using SkiaSharp;

namespace Content;

/// <summary>Paints faces of travellers and whole creatures, mostly on the colour of their class.</summary>
public static class Portraits
{
    private const int Side = 256;

    public static SKBitmap Paint(Figure figure, Vector3? ground)
    {
        // Without a colour the ground stays transparent.
        var picture = ground is { } colour ? Grounds.Cut(Side, colour) : new SKBitmap(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(picture);
        var drawn = new Canvas(Side, Side, Camera(figure));
        drawn.Draw(figure.In(ArmsDown()).ToList(), 1.7f);
        using var face = drawn.Finish();
        canvas.Lay(face);
        return picture;
    }

    private static Camera Camera(Figure figure)
    {
        // A human without a head bone is framed whole, like a creature.
        var head = figure.Recipe.Has("human") ? figure.Bones.Find(bone => bone.Name == "head") : null;
        if (head is not null)
        {
            // Offsets grow with the figure's size, so heads of small and large people fill the
            // same share of the picture.
            var size = figure.Recipe.Get("size", 1f);
            var face = head.Place.Translation + new Vector3(0, 0.02f, 0) * size;
            return new Camera(face + new Vector3(0.75f, 0.35f, 3.55f) * size, face, 24);
        }

        // Measures corner A of each face, before the arms are lowered; a figure without faces
        // makes Aggregate throw.
        var corners = figure.Faces.Select(face => face.A).ToList();
        var low = corners.Aggregate(Vector3.Min);
        var high = corners.Aggregate(Vector3.Max);
        var middle = (low + high) / 2;
        // The camera ends up about 2.72 times reach away, where 24 degrees show 1.16 times reach,
        // which leaves a margin.
        var reach = MathF.Max(high.X - low.X, (high.Y - low.Y) * 1.06f);
        return new Camera(middle + new Vector3(0.2f, 0.24f, 1) * reach * 2.6f, middle, 24);
    }

    /// <summary>Raised tools would hide the face.</summary>
    private static Pose ArmsDown()
    {
        var pose = new Pose();
        pose.TurnBoth("arm", 52);
        return pose;
    }
}
