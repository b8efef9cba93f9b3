/*
 * Draws the sprites, icons, felts and digits, packs them onto shared pages and writes an index of
 * their places. It is one job, because each place depends on all the other pictures. Make draws in
 * parallel, checks the borders, lets Packer choose the places, and then writes the pages and the
 * index. Packing must come before both, as they read each sprite's page and position.
 */
using System.Collections.Concurrent;
using System.IO.Enumeration;
using System.Runtime.InteropServices;
using System.Text;
using SkiaSharp;

namespace Content;

/// <summary>Draws all interface pictures onto a few pages and writes one list of where each is.</summary>
public static class SpriteMaker
{
    public static Job Job(Art art)
    {
        string[] drawings = [.. art.Files("sprites", "*.svg"), .. art.Files("icons", "*.svg")];
        var felts = new Felts(art);
        var borders = art.Find("sprites/borders.txt");
        var names = art.Find("sprites/names.txt");
        var battle = art.Find("sprites/battle.txt");
        return new Job("sprites", [.. drawings, .. felts.Files, borders, names, battle, FontMaker.Find("title") ?? ""], output => Make(drawings, felts, Read(borders), Read(names), Read(battle), output));

        List<Line> Read(string file) => LineReader.Read(file, art.Short(file));
    }

    private static void Make(string[] drawings, Felts felts, List<Line> borders, List<Line> names, List<Line> battle, Output output)
    {
        // The cast comes before the product, so borders are cut to whole units: 4.5 counts as 4
        // times the scale. A name listed twice throws.
        var slices = borders.ToDictionary(line => line.Name, line => line.Words.Skip(1).Select(word => (int)line.ToNumber(word) * Drawing.Scale).ToArray());
        var drawn = new ConcurrentBag<Sprite>();
        // Name is what the index lists, Drawing is where the picture comes from. For plain files
        // they are the same; borders are looked up by Drawing, so all sprites of one drawing share
        // them.
        var plain = drawings.Select(file => (Name: Path.GetFileNameWithoutExtension(file), Drawing: Path.GetFileNameWithoutExtension(file), Svg: File.ReadAllText(file)));
        Parallel.ForEach(plain.Concat(felts.Paint()), sprite =>
            drawn.Add(new Sprite(sprite.Name, Drawing.Draw(sprite.Svg, sprite.Drawing + ".svg"), slices.GetValueOrDefault(sprite.Drawing, [0, 0, 0, 0]))));

        // Names must differ across all sources: an icon called like a sprite throws here.
        var sprites = drawn.Concat(Digits.Draw(FontMaker.Need("title"))).ToDictionary(sprite => sprite.Name);
        // Hands over the faults of all unmatched lines together, so that they can be mended in one
        // go.
        RecipeException.ThrowAny(borders.Where(line => !sprites.ContainsKey(line.Name)).Select(static line => line.Fault($"there is no sprite '{line.Name}'").Message));
        string[] patterns = [.. battle.SelectMany(line => line.Words)];
        // The key is false for sprites that match a battle pattern, and these go to the packer
        // first. Capitals matter, and a group without sprites is simply empty.
        var groups = sprites.Values.ToLookup(sprite => !patterns.Any(pattern => FileSystemName.MatchesSimpleExpression(pattern, sprite.Name, ignoreCase: false)));
        var heights = Packer.Pack([groups[false], groups[true]]);
        Parallel.For(0, heights.Length, page => output.Write($"Sprites/page{page}.png", Page(sprites.Values.Where(sprite => sprite.Page == page), heights[page])));
        output.Write("Sprites/index.txt", Index(sprites, names));
    }

    private static SKBitmap Page(IEnumerable<Sprite> sprites, int pageHeight)
    {
        var page = new SKBitmap(Packer.Side, pageHeight, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = MemoryMarshal.Cast<byte, uint>(page.GetPixelSpan());
        foreach (var sprite in sprites)
        {
            var (width, height) = (sprite.Picture.Width, sprite.Picture.Height);
            var source = MemoryMarshal.Cast<byte, uint>(sprite.Picture.GetPixelSpan());
            // The loops run past the picture by Edge on each side, and Clamp repeats its nearest
            // pixel there. Smoothing at a border then blends with the sprite's own colour, not a
            // neighbour's. With an edge of 2 and a width of 10, x runs from -2 to 11 and reads
            // columns 0 to 9. The packer must leave this room around every sprite.
            for (var y = -Packer.Edge; y < height + Packer.Edge; y++)
            {
                for (var x = -Packer.Edge; x < width + Packer.Edge; x++)
                    pixels[(sprite.Y + y) * Packer.Side + sprite.X + x] = source[Math.Clamp(y, 0, height - 1) * width + Math.Clamp(x, 0, width - 1)];
            }
        }

        return page;
    }

    private static string Index(Dictionary<string, Sprite> sprites, List<Line> names)
    {
        var text = new StringBuilder("// name page x y width height left top right bottom, in pixels, 2 for each unit; or another name and the sprite it stands for\n");
        // Parallel drawing finishes in any order; sorting keeps the lines in a steady one.
        foreach (var sprite in sprites.Values.OrderBy(s => s.Name, StringComparer.Ordinal))
            text.Append($"{sprite.Name} {sprite.Page} {sprite.X} {sprite.Y} {sprite.Picture.Width} {sprite.Picture.Height} {string.Join(' ', sprite.Borders)}\n");

        // A second name must point at a real sprite, not at another second name.
        foreach (var line in names)
            text.Append(sprites.ContainsKey(line.Word(1)) ? $"{line.Name} {line.Word(1)}\n" : throw line.Fault($"there is no sprite '{line.Word(1)}'"));

        return text.ToString();
    }
}
