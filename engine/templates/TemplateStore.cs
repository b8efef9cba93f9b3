namespace Engine;

/// <summary>The templates of a loop: each is read and made once, and copied from then on.</summary>
internal sealed class TemplateStore
{
    public const string Ending = ".ui";

    /// <summary>Names for rows of words that labels and buttons have in common.</summary>
    private const string StylesAddress = "Frame/Styles";

    private readonly Dictionary<string, TemplateLine?> _lines = [];
    private readonly Dictionary<string, Node?> _made = [];
    private Dictionary<string, List<string>>? _styles;

    public bool Skeletons { get; set; } = true;

    /// <summary>The tree to copy; null if there is no such template and none may stand in.</summary>
    public Node? Get(string address)
    {
        if (_made.TryGetValue(address, out var made))
            return made;

        var faults = new Faults();
        made = Make(address, faults);
        faults.Log();
        return _made[address] = made;
    }

    public Node? Make(string address, Faults faults)
    {
        if (Read(address, faults) is { } line)
            return new TemplateBuilder(this, faults).Build(line);

        faults.All.Add(new(address + Ending, "there is no such template"));
        return Skeletons ? Skeleton(address) : null;
    }

    /// <summary>The template's top line.</summary>
    public TemplateLine? Read(string address, Faults faults)
    {
        if (_lines.TryGetValue(address, out var known))
            return known;

        var lines = ReadAll(address, faults);
        if (lines.Count > 1)
            faults.Add(lines[1], "a template has one node at the top");
        return _lines[address] = lines.Count > 0 ? lines[0] : null;
    }

    public List<string>? Style(string word)
    {
        if (_styles is null)
        {
            _styles = [];
            var faults = new Faults();
            foreach (var line in ReadAll(StylesAddress, faults))
                _styles[line.Words[0]] = line.Words[1..];
            faults.Log();
        }

        return _styles.GetValueOrDefault(word);
    }

    private static List<TemplateLine> ReadAll(string address, Faults faults)
    {
        using var stream = Files.Open(address + Ending);
        if (stream is null)
            return [];

        using var text = new StreamReader(stream);
        return TemplateReader.Read(address + Ending, text, faults);
    }

    /// <summary>A panel without a template: its class, with everything that the class wants below it.</summary>
    private Node Skeleton(string address)
    {
        string name = Path.GetFileName(address);
        var type = Classes.Find("N" + name) ?? Classes.Find(name) ?? Classes.Fallback(address);
        var line = new TemplateLine(address + Ending, 0, type is null ? [name] : [name, type.Name]);
        return new TemplateBuilder(this, new()).Build(line);
    }
}
