namespace Engine;

/// <summary>The words that may stand after a node's name, and short forms of property names.</summary>
public static class Kinds
{
    private static readonly Dictionary<string, Kind> ByName = new()
    {
        ["node"] = Kind.Plain,
        ["item"] = new() { IsItem = true },
        ["sprite"] = new(typeof(Sprite)) { Words = [nameof(Sprite.SpriteName)] },
        ["picture"] = new(typeof(Picture)) { Words = [nameof(Picture.Texture)] },
        ["label"] = new(typeof(Label)) { Number = nameof(Label.FontSize) },
        ["panel"] = new(typeof(Panel)),
        ["scroll"] = new(typeof(Panel), typeof(ScrollView)) { Words = [nameof(ScrollView.Axis)] },
        ["grid"] = new(typeof(Layout)) { Number = nameof(Layout.CellWidth) },
        ["button"] = new(typeof(Sprite), typeof(Button), typeof(ClickSound)) { Words = [nameof(Sprite.SpriteName)], Hit = true },
        ["bar"] = new(typeof(Sprite), typeof(Bar)) { Words = [nameof(Sprite.SpriteName)] },
        ["input"] = new(typeof(Label), typeof(Input)) { Number = nameof(Label.FontSize), Hit = true },
        ["camera"] = new(typeof(Camera)),
        ["fx"] = new(typeof(ParticleSystem)) { Words = [nameof(ParticleSystem.Picture)], Number = nameof(ParticleSystem.Burst) },
        ["model"] = new() { Make = static address => ModelAsset.Load(address).Create() },
    };

    private static readonly Dictionary<string, Func<TemplateLine, TemplateLine>> Macros = [];

    private static readonly Dictionary<string, string[]> ShortNames = new() { ["shader"] = [nameof(Renderer.ShaderName)], ["mesh"] = [nameof(MeshRenderer.MeshName)] };

    public static void Add(string word, Kind kind) => ByName[word] = kind;

    /// <summary>Lets a word stand for whatever lines a macro makes of its own.</summary>
    public static void Add(string word, Func<TemplateLine, TemplateLine> macro) => Macros[word] = macro;

    /// <summary>Lets templates write a short name for the first of some properties that a component has.</summary>
    public static void Shorten(string name, params string[] properties) => ShortNames[name] = properties;

    internal static Kind? Find(string word) =>
        ByName.GetValueOrDefault(word) ?? (Classes.Find(word) is { } type ? new Kind(type) : null);

    internal static TemplateLine Expand(TemplateLine line)
    {
        for (int i = 0; i < 10 && line.Words.Count > 1 && Macros.TryGetValue(line.Words[1], out var macro); i++)
            line = macro(line);
        return line;
    }

    /// <summary>The property of a class that a template's name means.</summary>
    internal static Member? Property(Type type, string name)
    {
        var members = Members.Of(type);
        if (members.Find(name) is { } member)
            return member;

        foreach (var property in ShortNames.GetValueOrDefault(name, []))
        {
            if (members.Find(property) is { } meant)
                return meant;
        }

        return null;
    }
}
