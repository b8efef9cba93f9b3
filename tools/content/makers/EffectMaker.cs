using System.Text.RegularExpressions;

namespace Content;

/// <summary>
/// Writes every effect once in each colour. Its recipe is a template in which words like #main stand for what the colour has under
/// this name; there is none in a colour that lacks one of them. A line like "m_pChild4 like=m_pChild1 scale=1.9" stands for
/// another node's lines, that much larger.
/// </summary>
public static partial class EffectMaker
{
    public static IEnumerable<Job> Jobs(Art art)
    {
        var colours = art.Find("effects/colours.txt");
        return art.Files("effects", "*.ui").Select(file => new Job(art.Short(file), [file, colours], output =>
        {
            var recipe = Grow(File.ReadAllText(file));
            var words = Word().Matches(recipe).Select(word => word.Groups[1].Value).Distinct().ToArray();
            foreach (var colour in LineReader.Read(colours, art.Short(colours)).Where(colour => words.All(colour.Values.ContainsKey)))
                output.Write($"Effect/{Path.GetFileNameWithoutExtension(file)}_{colour.Name}.ui", Word().Replace(recipe, word => colour.Values[word.Groups[1].Value]));
        }));
    }

    private static string Grow(string recipe) => Like().Replace(recipe, line =>
    {
        var (name, sample, scale) = (line.Groups[1].Value, line.Groups[2].Value, line.Groups[3].Value);
        var lines = recipe.Split('\n').SkipWhile(text => !text.StartsWith($"  {sample} ", StringComparison.Ordinal)).ToArray();
        var copied = lines.Take(1).Concat(lines.Skip(1).TakeWhile(static text => text.StartsWith("    ", StringComparison.Ordinal)));
        return string.Join('\n', copied.Select(text => "  " + text.Replace(sample, name + "Parts", StringComparison.Ordinal)).Prepend($"  {name} node scale={scale} off"));
    });

    [GeneratedRegex(@"^  (\w+) like=(\w+) scale=(\S+)$", RegexOptions.Multiline)]
    private static partial Regex Like();

    [GeneratedRegex("#(main|light|dark|skill)")]
    private static partial Regex Word();
}
