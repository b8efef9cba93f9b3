using System.Text.RegularExpressions;

namespace Content;

/// <summary>
/// Writes every effect once in each colour. Its recipe is a template in which words like #main stand for what the colour has under
/// this name; there is none in a colour that lacks one of them.
/// </summary>
public static partial class EffectMaker
{
    public static IEnumerable<Job> Jobs(Art art)
    {
        var colours = art.Find("effects/colours.txt");
        return art.Files("effects", "*.ui").Select(file => new Job(art.Short(file), [file, colours], output =>
        {
            var recipe = File.ReadAllText(file);
            var words = Word().Matches(recipe).Select(word => word.Groups[1].Value).Distinct().ToArray();
            foreach (var colour in LineReader.Read(colours, art.Short(colours)).Where(colour => words.All(colour.Values.ContainsKey)))
                output.Write($"Effect/{Path.GetFileNameWithoutExtension(file)}_{colour.Name}.ui", Word().Replace(recipe, word => colour.Values[word.Groups[1].Value]));
        }));
    }

    [GeneratedRegex("#(main|light|dark|skill)")]
    private static partial Regex Word();
}
