using System.Text.RegularExpressions;

namespace Content;

/// <summary>Writes every effect once in each colour. Its recipe is a template in which #main, #light and #dark stand for the colour's own.</summary>
public static partial class EffectMaker
{
    public static IEnumerable<Job> Jobs(Art art)
    {
        var colours = art.Find("effects/colours.txt");
        return art.Files("effects", "*.ui").Select(file => new Job(art.Short(file), [file, colours], output =>
        {
            var recipe = File.ReadAllText(file);
            foreach (var colour in LineReader.Read(colours, art.Short(colours)))
            {
                output.Write($"Effect/{Path.GetFileNameWithoutExtension(file)}_{colour.Name}.ui", Shade().Replace(recipe, word =>
                    colour.Values.GetValueOrDefault(word.Groups[1].Value) ?? throw colour.Fault($"{colour.Name} has no '{word.Groups[1].Value}'")));
            }
        }));
    }

    [GeneratedRegex("#(main|light|dark)")]
    private static partial Regex Shade();
}
