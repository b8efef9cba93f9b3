/*
 * Turns indented text into a tree of Line objects and returns the top ones. One pass cuts off
 * comments, parses what is left into words and key=value pairs, and hangs each line below the open
 * line one level up. The first bad indent or nameless line ends the reading with a RecipeException
 * that tells its place.
 */
namespace Content;

/// <summary>Reads indented text: two spaces make a child, <c>//</c> starts a comment.</summary>
public static class LineReader
{
    public static List<Line> Read(string path, string shownAs) => Read(File.ReadLines(path), shownAs);

    public static List<Line> Read(IEnumerable<string> lines, string shownAs)
    {
        var top = new List<Line>();
        var open = new List<Line>();
        var number = 0;
        foreach (var raw in lines)
        {
            number++;
            var text = Strip(raw);
            if (text.Length == 0)
                continue;

            var indent = raw.Length - raw.TrimStart(' ').Length;
            var line = Parse(text, shownAs, number);
            if (raw[indent] == '\t')
                throw line.Fault("starts with a tab, not with spaces");
            if (indent % 2 != 0 || indent / 2 > open.Count)
                throw line.Fault("wrong indent");

            // The open lines are the path to the last one, one for each depth. With three open, an
            // indent of 2 keeps one, which becomes the parent.
            open.RemoveRange(indent / 2, open.Count - indent / 2);
            if (open.Count == 0)
                top.Add(line);
            else
                open[^1].Add(line);
            open.Add(line);
        }

        return top;
    }

    private static string Strip(string raw)
    {
        var comment = raw.IndexOf("//", StringComparison.Ordinal);
        return (comment < 0 ? raw : raw[..comment]).Trim();
    }

    private static Line Parse(string text, string file, int number)
    {
        var words = new List<string>();
        var values = new Dictionary<string, string>();
        foreach (var token in text.Split([' ', '\t'], StringSplitOptions.RemoveEmptyEntries))
        {
            var equals = token.IndexOf('=');
            // Only the first '=' splits, so a=b=c puts b=c under a. A repeated key keeps its last
            // value, and =x counts as a word.
            if (equals > 0)
                values[token[..equals]] = token[(equals + 1)..];
            else
                words.Add(token);
        }

        var line = new Line(file, number, [.. words], values);
        return words.Count > 0 ? line : throw line.Fault("a line starts with a name");
    }
}
