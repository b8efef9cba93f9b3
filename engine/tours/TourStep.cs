using System.Text.RegularExpressions;

namespace Engine;

/// <summary>One line of a tour: a verb and its words. Words with spaces stand in quotes; # starts a comment.</summary>
internal sealed partial record TourStep(string File, int Line, string Text, string[] Words)
{
    private static readonly Dictionary<string, int> Lengths = new()
    {
        ["wait"] = 3, ["gone"] = 3, ["tap"] = 2, ["try"] = 2, ["drag"] = 4, ["pull"] = 4, ["release"] = 1, ["type"] = 2, ["key"] = 2, ["pause"] = 2, ["text"] = 3, ["shot"] = 2,
    };

    /// <summary>Reads all steps before the first one is taken, so that a slip at the end shows at once.</summary>
    public static List<TourStep> Read(string file, IEnumerable<string> lines)
    {
        var steps = new List<TourStep>();
        int number = 0;
        foreach (var line in lines)
        {
            number++;
            string[] words = [.. Word().Matches(line).Select(m => m.Groups[1].Success ? m.Groups[1].Value : m.Value)
                .TakeWhile(w => !w.StartsWith('#'))];
            if (words.Length == 0)
                continue;

            var step = new TourStep(file, number, line.Trim(), words);
            if (!Lengths.TryGetValue(words[0], out int length))
                throw step.Fault("there is no such step");
            if (words.Length != length)
                throw step.Fault($"'{words[0]}' takes {length - 1}, not {words.Length - 1}; a text with spaces stands in quotes");
            steps.Add(step);
        }

        return steps;
    }

    public TourFault Fault(string what) => new($"{File}:{Line}: {Text}: {what}");

    [GeneratedRegex("""
        "([^"]*)"|[^\s"]+
        """)]
    private static partial Regex Word();
}
