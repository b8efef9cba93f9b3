namespace Desktop;

/// <summary>What the command line asks for; nearly all of it is for developers.</summary>
internal sealed class Options
{
    private static readonly (string Name, string Value, string Help)[] Known =
    [
        ("server", "ADDRESS", "plays on the server at another place, such as 192.168.1.5; not with --level, --lessons or --bundles"),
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
        ("shot", "FILE.png", "saves the first complete picture and ends, once everything in it has come to rest"),
        ("tree", "FILE.txt", "saves what that picture consists of and ends"),
        ("tour", "FILE", "lets a script use the program; ends with 1 if a step fails. Its first line may name other options: # --level 16"),
        ("second", "FILE", "a tour for another player, who takes part in a window of its own"),
        ("companion", "INVITATION", "plays by itself without a window, for somebody who is alone in a room"),
        ("lessons", "DONE", "begins a tour with the lessons, which tours leave out, but for those done already: 0 or 50,34"),
        ("level", "NUMBER", "the level that new players begin at: in a tour, or where nobody has played yet"),
        ("bundles", "FOLDER", "lets the local server offer other files to download than the content's"),
        ("version", "NUMBER", "passes for another version of the game, such as 1.0.0"),
        ("network", "mobile", "passes for a computer that pays for what it downloads"),
        ("out", "FOLDER", "where the tour's pictures go"),
    ];

    /// <summary>What only the game's own server can be told.</summary>
    private static readonly string[] ForOwnServer = ["--level", "--lessons", "--bundles"];

    private const int LargestSide = 16384;

    private readonly Dictionary<string, string> _values = [];

    private Options()
    {
    }

    public static string Usage =>
        "./play                        starts the game\n" + string.Join('\n', Known.Select(static option => "       " + Line(option)));

    /// <summary>The value of an option, or null.</summary>
    public string? this[string name] => _values.GetValueOrDefault(name);

    /// <summary>The level of a battle by itself.</summary>
    public int? Battle => int.TryParse(this["battle"], out int level) ? level : null;

    /// <summary>Who fights it; null for the first heroes.</summary>
    public int[]? Team => this["team"]?.Split(',').Select(static id => int.TryParse(id, out int hero) ? hero : 0).ToArray();

    /// <summary>Null for a level of the campaign.</summary>
    public EGameType? Mode => Enum.TryParse(this["mode"], out EGameType type) ? type : null;

    /// <summary>The level that new players of the local server begin at; null for the first.</summary>
    public int? StartLevel => int.TryParse(this["level"], out int level) && level > 0 ? level : null;

    /// <summary>The whole game on this machine: neither a part of it by itself nor a server elsewhere.</summary>
    public bool IsLocalGame => (this["template"] ?? this["effect"] ?? this["maps"] ?? this["server"]) is null && Battle is null;

    /// <summary>Null for the player's own.</summary>
    public ESystemLanguage? Language => Enum.TryParse(this["language"], ignoreCase: true, out ESystemLanguage language) ? language : null;

    /// <summary>The window's size; null for the largest that the screen has room for.</summary>
    public (int Width, int Height)? Size =>
        this["size"]?.Split('x') is [var width, var height] && int.TryParse(width, out int w) && int.TryParse(height, out int h)
            && w is > 0 and <= LargestSide && h is > 0 and <= LargestSide ? (w, h) : null;

    /// <summary>The options whose words are more than a text, and whether they make sense.</summary>
    private (string Name, bool IsRight)[] Checks =>
    [
        ("battle", Battle != null), ("team", Team?.Contains(0) == false), ("mode", Mode != null), ("level", StartLevel != null),
        ("language", Language != null), ("size", Size != null), ("network", this["network"] == "mobile"),
    ];

    /// <exception cref="ArgumentException">The words make no sense; its message says which.</exception>
    public static Options Read(string[] args)
    {
        // What a tour says itself doesn't count: on another server it takes the player as it is.
        if (args.Contains("--server") && Array.Find(args, ForOwnServer.Contains) is { } vain)
            throw new ArgumentException($"{vain} works only on the game's own server, so not with --server.");

        // The later ones win.
        if (Array.IndexOf(args, "--tour") is >= 0 and var tour && tour + 1 < args.Length)
            args = [.. StartOf(args[tour + 1]), .. args];

        var options = new Options();
        for (int i = 0; i < args.Length; i += 2)
        {
            var known = Array.Find(Known, option => "--" + option.Name == args[i]);
            if (known.Name is null)
                throw new ArgumentException($"There is no option {args[i]}. ./play --help lists them all.");
            if (i + 1 == args.Length)
                throw new ArgumentException($"{args[i]} needs another word:\n{Line(known)}");

            options._values[known.Name] = args[i + 1];
        }

        foreach (var (name, isRight) in options.Checks)
        {
            if (options[name] is { } word && !isRight)
                throw new ArgumentException($"\"{word}\" makes no sense here:\n{Line(Array.Find(Known, option => option.Name == name))}");
        }

        return options;
    }

    private static string Line((string Name, string Value, string Help) option) => $"{$"--{option.Name} {option.Value}",-22} {option.Help}";

    /// <summary>What a tour is started with: its first line may say "# --level 16".</summary>
    private static string[] StartOf(string tour) =>
        File.Exists(tour) && File.ReadLines(tour).FirstOrDefault() is { } line && line.StartsWith("# --", StringComparison.Ordinal)
            ? line[2..].Split(' ', StringSplitOptions.RemoveEmptyEntries)
            : [];
}
