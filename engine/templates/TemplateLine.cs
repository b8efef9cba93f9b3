namespace Engine;

/// <summary>One line of a template, cut into its words, with the lines below it.</summary>
public sealed class TemplateLine(string file, int number, params IEnumerable<string> words)
{
    public string File => file;
    public int Number => number;
    public List<string> Words { get; } = [.. words];
    public List<TemplateLine> Children { get; } = [];

    public string Where => number > 0 ? $"{file}:{number}" : file;

    /// <summary>For macros: another line that stands for this one.</summary>
    public TemplateLine Replace(params IEnumerable<string> words) => new(file, number, words);

    /// <summary>The same line for a node of another name.</summary>
    public TemplateLine WithName(string name) => With([name, .. Words.Skip(1)]);

    /// <summary>For macros: a line below this one.</summary>
    public TemplateLine Add(params IEnumerable<string> words)
    {
        var line = Replace(words);
        Children.Add(line);
        return line;
    }

    /// <summary>Other words with the same lines below them, or with others.</summary>
    internal TemplateLine With(IEnumerable<string> words, IEnumerable<TemplateLine>? children = null)
    {
        var line = Replace(words);
        line.Children.AddRange(children ?? Children);
        return line;
    }
}
