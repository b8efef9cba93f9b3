namespace Desktop;

/// <summary>What the command line asks for; all of it is for developers.</summary>
internal sealed class Options
{
    public const string Usage = """
        ./play                            starts the game
        ./play --shot FILE.png            saves the first complete picture and ends
        ./play --template ADDRESS         shows one template by itself; --shot may follow
        """;

    /// <summary>A picture of the first frame that has all its textures.</summary>
    public string? Shot { get; private init; }

    public string? Template { get; private init; }

    public static Options? Read(string[] args) => args switch
    {
        [] => new(),
        ["--shot", var file] => new() { Shot = file },
        ["--template", var address] => new() { Template = address },
        ["--template", var address, "--shot", var file] => new() { Template = address, Shot = file },
        _ => null,
    };
}
