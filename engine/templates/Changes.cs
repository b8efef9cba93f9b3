/*
 * Holds the words by which the user of a template alters nodes inside it. The constructor collects
 * the node names written below the given line at any depth, Take stores a word only if it
 * addresses one of them, and Apply hands a node's words to a callback in the order they were
 * taken.
 */
namespace Engine;

/// <summary>What the line that uses a template says about the nodes in it.</summary>
internal sealed class Changes
{
    private readonly List<(string Node, TemplateLine Line, List<string> Words)> _all = [];
    private readonly HashSet<string> _names = [];

    public Changes(TemplateLine used) => Collect(used);

    /// <summary>Takes "name=value" if there is a node of that name.</summary>
    public bool Take(TemplateLine line, string word)
    {
        var (name, value) = Engine.Words.Pair(word);
        if (name is null || !_names.Contains(name))
            return false;

        // For title=[a b] the text between the brackets is split into words; any other value stays
        // one word.
        _all.Add((name, line, value is ['[', .., ']'] ? Engine.Words.Split(value.AsSpan(1, value.Length - 2)) : [value]));
        return true;
    }

    public void Apply(string name, Action<string, TemplateLine> apply)
    {
        foreach (var (node, line, words) in _all)
        {
            if (node != name)
                continue;

            foreach (var word in words)
                apply(word, line);
        }
    }

    private void Collect(TemplateLine line)
    {
        foreach (var child in line.Children)
        {
            if (child.Words[0] is not ("+" or "clip"))
                _names.Add(child.Words[0].TrimStart('@'));
            Collect(child);
        }
    }
}
