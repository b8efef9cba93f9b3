namespace Content;

/// <summary>The names and hints of the levels in one file of texts, whose other lines stay as they are.</summary>
internal sealed class LevelTexts(string path)
{
    private const string Break = @"\n";

    private readonly string[] _before = File.ReadAllLines(path);
    private readonly Dictionary<string, string> _texts = [];

    /// <param name="number">What stands before the name.</param>
    /// <param name="name">Null leaves the one that the file has; so does a hint that is null.</param>
    /// <param name="goal">What earns stars, as the hint's last line: "Three stars: …".</param>
    public void Add(string level, string number, string? name, string? hint, string goal)
    {
        Put("1" + level, (name ?? Known("1" + level)) is { } called ? number + called : null);
        hint ??= Known("2" + level) is not { } known ? null
            : goal != "" && known.LastIndexOf(Break + goal.Split(':', '：')[0], StringComparison.Ordinal) is >= 0 and var end ? known[..end] : known;
        Put("2" + level, hint is null || goal == "" ? hint : hint + Break + goal);
    }

    /// <summary>The figures of a battle look for a foe's name under a number of its own.</summary>
    public void NameFoe(int id) => Put($"{id - 50_000}", Known($"1{id}"));

    public void Save()
    {
        var after = _before.Select(line => _texts.Remove(line.Split(',')[0], out var said) ? $"{line.Split(',')[0]},{said}" : line).ToList();
        after.AddRange(_texts.Select(text => $"{text.Key},{text.Value}"));
        if (!after.SequenceEqual(_before))
            File.WriteAllLines(path, after);
    }

    private void Put(string key, string? text)
    {
        if (text != null)
            _texts[key] = text;
    }

    private string? Known(string key) => Array.Find(_before, line => line.StartsWith(key + ",", StringComparison.Ordinal))?[(key.Length + 1)..];
}
