/*
 * Turns each line of the .pic files into a job that paints one picture. Jobs reads the files at
 * once, but painting waits until a job runs. The second word of a recipe chooses its kind, and
 * Needs and Paint both branch on it: the first lists the files a picture depends on, the second
 * draws it. Faults found while listing become jobs that throw, so one bad line or file doesn't
 * stop the others.
 */
using System.Numerics;

namespace Content;

/// <summary>Makes the pictures that the game loads by address: portraits, skills, things and whole scenes.</summary>
public static class PictureMaker
{
    private const string SkillPlate = "sprites/plate_skill.svg", ThingPlate = "sprites/plate_item.svg";

    /// <summary>
    /// Names that a recipe may give as its fourth word, in any mix of capitals.
    /// </summary>
    private static readonly Dictionary<string, Vector3> _grounds = new(StringComparer.OrdinalIgnoreCase)
    {
        ["tank"] = Colours.Hex("3F8BE0"), ["warrior"] = Colours.Hex("E06A45"), ["shooter"] = Colours.Hex("59B848"), ["sorceress"] = Colours.Hex("A35BE0"),
        ["beast"] = Colours.Hex("E0A23A"), ["foe"] = Colours.Hex("6F7FA8"), ["boss"] = Colours.Hex("9A4A68"), ["thing"] = Colours.Hex("3F8F92"), ["stone"] = Colours.Hex("7C8496"),
        ["green"] = Colours.Hex("3F9A3F"), ["blue"] = Colours.Hex("2C6CC4"), ["purple"] = Colours.Hex("8A35BE"), ["orange"] = Colours.Hex("E0861E"),
    };

    /// <summary>Passes over what desktops and editors leave, such as .DS_Store and icons.pic~.</summary>
    public static IEnumerable<Job> Jobs(Art art) =>
        art.Files("pictures", "*").Where(static file => Path.GetFileName(file) is not (['.', ..] or [.., '~'])).SelectMany(file => Jobs(art, file));

    private static IEnumerable<Job> Jobs(Art art, string file)
    {
        if (Path.GetExtension(file) != ".pic")
            return [new Job(art.Short(file), [file], _ => throw new RecipeException($"{art.Short(file)} is no recipe: pictures are made of drawings and figures, by lines of .pic files"))];

        try
        {
            return LineReader.Read(Heroes.Read(art, file).Split('\n'), art.Short(file)).ConvertAll(recipe => Job(art, file, recipe));
        }
        catch (RecipeException e)
        {
            // Nothing could be read, so a single job under the file's name carries the fault for
            // all its pictures.
            return [new Job(art.Short(file), [file], _ => throw new RecipeException(e.Message))];
        }
    }

    private static Job Job(Art art, string file, Line recipe)
    {
        try
        {
            // The spread runs Needs here, inside the try. Handed over as a lazy sequence, its
            // faults could surface later and miss the catch below.
            return new Job(recipe.Name, [file, .. Needs(art, recipe)], output =>
            {
                using var picture = recipe.Make(recipe => Paint(art, recipe));
                output.Write(recipe.Name + ".png", picture);
            });
        }
        catch (RecipeException e)
        {
            // The file's other pictures stay.
            return new Job(recipe.Name, [file], _ => throw new RecipeException(e.Message));
        }
    }

    /// <summary>
    /// Keep this in step with Paint: a file that is read there but not listed here is unknown to
    /// the job. A scene may show any figure, so it lists them all, but of the drawings only those
    /// its direct children name. An unknown kind also takes the last branch, and is refused only
    /// when Paint runs.
    /// </summary>
    private static IEnumerable<string> Needs(Art art, Line recipe) => recipe.Word(1) switch
    {
        "skill" => [.. art.Drawings(recipe.Word(2)), art.Find(SkillPlate)],
        "thing" => [.. art.Drawings(recipe.Word(2)), art.Find(ThingPlate)],
        "portrait" => [.. art.PartFiles, .. art.Files("figures", recipe.Word(2) + ".fig")],
        _ => [.. art.PartFiles, .. art.Files("figures", "*.fig"), .. recipe.Children.Where(layer => layer.Name == "drawing").SelectMany(layer => art.Drawings(layer.Word(1)))],
    };

    /// <summary>
    /// Words counts the picture's name too, so more than three means that a ground is given.
    /// Without one the painter gets null.
    /// </summary>
    private static SkiaSharp.SKBitmap Paint(Art art, Line recipe) => recipe.Word(1) switch
    {
        "skill" => Things.Paint(art.Find(SkillPlate), art.Svg(recipe.Word(2), recipe), null),
        "thing" => Things.Paint(art.Find(ThingPlate), art.Svg(recipe.Word(2), recipe), recipe.Words.Length > 3 ? Ground(recipe) : null),
        "portrait" => Portraits.Paint(FigureReader.Read(art.Recipes, art.Recipes.Find(recipe.Word(2), recipe)), recipe.Words.Length > 3 ? Ground(recipe) : null),
        "scene" => new Scenes(art, recipe).Paint(),
        var other => throw recipe.Fault($"unknown picture '{other}': skill, thing, portrait or scene"),
    };

    private static Vector3 Ground(Line recipe) =>
        _grounds.TryGetValue(recipe.Word(3), out var colour) ? colour : throw recipe.Fault($"unknown ground '{recipe.Word(3)}'");
}
