namespace Desktop;

/// <summary>What the command line asks for; nearly all of it is for developers.</summary>
internal sealed class Options
{
    private static readonly (string Name, string Value, string Help)[] Known =
    [
        ("server", "ADDRESS", "plays on the server at another place, such as 192.168.1.5"),
        ("battle", "LEVEL", "opens one battle by itself, such as 300101"),
        ("team", "ID,ID", "who fights it, with charged skills, instead of the first heroes: 110005,110001"),
        ("mode", "TYPE", "the type of that battle: EGT_MakeDream records it, EGT_PracticeTest makes it a trial"),
        ("template", "ADDRESS", "shows one template by itself"),
        ("effect", "NAME,NAME", "plays effects on a table, or holds them at a moment: hit_amber@0.1"),
        ("maps", "edit", "opens the editor of the remains' maps"),
        ("scene", "NAME", "opens a scene for developers: SIpHost signs in on any server, STest tries a panel, STestLevel a battle"),
        ("language", "NAME", "the language of all texts for this time, such as Chinese"),
        ("check", "FOLDER", "lists what is wrong in the templates of a folder, such as UI, and the panels without one"),
        ("size", "WIDTHxHEIGHT", "the window's size, such as 480x800"),
        ("shot", "FILE.png", "saves the first complete picture and ends"),
        ("tree", "FILE.txt", "saves what the first complete picture consists of and ends"),
        ("tour", "FILE", "lets a script use the program; ends with 1 if a step fails. Its first line may name other options: # --level 16"),
        ("second", "FILE", "a tour for another player, who takes part in a window of its own"),
        ("companion", "INVITATION", "plays by itself without a window, for somebody who is alone in a room"),
        ("lessons", "DONE", "begins a tour with the lessons, which tours leave out, but for those done already: 0 or 50,34"),
        ("level", "NUMBER", "begins a tour with a player of that level instead of a newcomer"),
        ("bundles", "FOLDER", "lets the local server offer other files to download than the content's"),
        ("version", "NUMBER", "passes for another version of the game, such as 1.0.0"),
        ("network", "mobile", "passes for a computer that pays for what it downloads"),
        ("out", "FOLDER", "where the tour's pictures go"),
    ];

    private readonly Dictionary<string, string> _values = [];

    private Options()
    {
    }

    public static string Usage =>
        "./play                        starts the game\n" + string.Join('\n', Known.Select(k => $"       {"--" + k.Name + " " + k.Value,-22} {k.Help}"));

    /// <summary>The value of an option, or null.</summary>
    public string? this[string name] => _values.GetValueOrDefault(name);

    /// <summary>The level of a battle by itself.</summary>
    public int? Battle => int.TryParse(this["battle"], out int level) ? level : null;

    /// <summary>Who fights it; null for the first heroes.</summary>
    public int[]? Team => this["team"]?.Split(',').Select(static id => int.TryParse(id, out int hero) ? hero : 0).ToArray();

    public EGameType Mode => Enum.TryParse(this["mode"], out EGameType type) ? type : EGameType.EGT_PVE;

    /// <summary>The level that new players of the local server begin at.</summary>
    public int StartLevel => int.TryParse(this["level"], out int level) ? level : 1;

    /// <summary>The whole game on this machine: neither a part of it by itself nor a server elsewhere.</summary>
    public bool IsLocalGame => (this["template"] ?? this["effect"] ?? this["maps"] ?? this["server"]) is null && Battle is null;

    /// <summary>Null for the player's own.</summary>
    public ESystemLanguage? Language => Enum.TryParse(this["language"], ignoreCase: true, out ESystemLanguage language) ? language : null;

    /// <summary>The window's size; null for the largest that the screen has room for.</summary>
    public (int Width, int Height)? Size =>
        this["size"]?.Split('x') is [var width, var height] && int.TryParse(width, out int w) && int.TryParse(height, out int h) ? (w, h) : null;

    /// <summary>Null if the words make no sense.</summary>
    public static Options? Read(string[] args)
    {
        // The later ones win.
        if (Array.IndexOf(args, "--tour") is >= 0 and var tour && tour + 1 < args.Length)
            args = [.. StartOf(args[tour + 1]), .. args];

        var options = new Options();
        for (int i = 0; i < args.Length; i += 2)
        {
            if (i + 1 == args.Length || !Known.Any(k => "--" + k.Name == args[i]))
                return null;

            options._values[args[i][2..]] = args[i + 1];
        }

        return options["language"] != null && options.Language is null ? null : options;
    }

    /// <summary>What a tour is started with: its first line may say "# --level 16".</summary>
    private static string[] StartOf(string tour) =>
        File.Exists(tour) && File.ReadLines(tour).FirstOrDefault() is { } line && line.StartsWith("# --", StringComparison.Ordinal)
            ? line[2..].Split(' ', StringSplitOptions.RemoveEmptyEntries)
            : [];
}
