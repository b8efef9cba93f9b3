namespace Engine;

/// <summary>What the line that uses a template says about the nodes in it.</summary>
internal sealed class Changes
{
    private readonly Dictionary<string, (TemplateLine Line, List<string> Words)> _byNode = [];
    private readonly HashSet<string> _names = [];

    public Changes(TemplateLine used) => Collect(used);

    /// <summary>Takes "name=value" if there is a node of that name.</summary>
    public bool Take(TemplateLine line, string word)
    {
        var (name, value) = Engine.Words.Pair(word);
        if (name is null || !_names.Contains(name))
            return false;

        _byNode[name] = (line, value is ['[', .., ']'] ? Engine.Words.Split(value.AsSpan(1, value.Length - 2)) : [value]);
        return true;
    }

    public void Apply(string name, Action<string, TemplateLine> apply)
    {
        if (!_byNode.TryGetValue(name, out var change))
            return;

        foreach (var word in change.Words)
            apply(word, change.Line);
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
