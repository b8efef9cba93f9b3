/*
 * Turns a recipe line into a solid, chosen by the line's name, with sides, radii and points read
 * from the words behind it. Build picks the shape; box and tube go through methods that check
 * their input first, the others are built directly. Rows supplies the points for loft, tube and
 * plate.
 */
using System.Numerics;

namespace Content;

/// <summary>Builds the solid that a shape line of a recipe describes.</summary>
public static class Shapes
{
    public static bool IsShape(string word) => word is "ball" or "box" or "loft" or "tube" or "plate" or "ring";

    /// <summary>The place of the colour among the words of a shape line; everything behind it belongs to the shape.</summary>
    public static int ColourWord(string shape) => shape switch { "tube" => 3, "ring" => 4, _ => 2 };

    public static Solid Build(Line line) => line.Name switch
    {
        "ball" => Ball.Build((int)line.ToNumber(line.Word(1))),
        "box" => Box(line),
        "loft" => Loft.Build((int)line.ToNumber(line.Word(1)), line.Get("twist", 0) * MathF.PI / 180, Rows(line, 3).Select(Section.From).ToArray()),
        "tube" => Tube(line),
        "plate" => Plate.Build(line.ToNumber(line.Word(1)), Rows(line, 3).Select(p => new Vector2(p[0], p[1])).ToArray()),
        "ring" => Ring.Build((int)line.ToNumber(line.Word(1)), line.ToNumber(line.Word(2)), line.ToNumber(line.Word(3))),
        _ => throw line.Fault($"unknown shape '{line.Name}'"),
    };

    private static Solid Box(Line line)
    {
        var size = line.Numbers(line.Word(1));
        return size.Length == 3 ? BoxOf(new Vector3(size[0], size[1], size[2])) : throw line.Fault("a box has three sizes");
    }

    private static Solid BoxOf(Vector3 size)
    {
        var solid = new Solid();
        // The bits of i choose the side on each axis, bit 0 for x, bit 1 for y and bit 2 for z, so
        // corner 5 lies at +x, -y, +z. The quads below depend on this numbering.
        for (var i = 0; i < 8; i++)
            solid.Add(new Vector3((i & 1) - 0.5f, (i >> 1 & 1) - 0.5f, (i >> 2) - 0.5f) * size);

        solid.Quad(0, 2, 3, 1);
        solid.Quad(4, 5, 7, 6);
        solid.Quad(0, 1, 5, 4);
        solid.Quad(2, 6, 7, 3);
        solid.Quad(0, 4, 6, 2);
        solid.Quad(1, 3, 7, 5);
        return solid;
    }

    private static Solid Tube(Line line)
    {
        // A single radius without '>' serves for both ends, because the first and the last entry
        // are then the same.
        var radii = line.Word(2).Split('>').Select(line.ToNumber).ToArray();
        var points = Rows(line, 4).Select(p => new Vector3(p[0], p[1], p[2])).ToArray();
        return points.Length > 1 ? Content.Tube.Build((int)line.ToNumber(line.Word(1)), radii[0], radii[^1], points) : throw line.Fault("a tube has two points or more");
    }

    private static IEnumerable<float[]> Rows(Line line, int first)
    {
        if (line.Words.Length < first + 1)
            throw line.Fault($"'{line.Name}' lacks its points");

        // Words with neither comma nor colon are passed over. A colon counts as one more comma, so
        // '1,2:3' is read as '1,2,3'.
        return line.Words.Skip(first).Where(word => word.Contains(',') || word.Contains(':')).Select(word => line.Numbers(word.Replace(':', ',')));
    }
}
