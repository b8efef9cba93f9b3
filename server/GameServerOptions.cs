namespace Server;

public sealed record GameServerOptions
{
    /// <summary>Where the players are kept.</summary>
    public string DataFolder { get; init; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "hero-game", "server");

    /// <summary>
    /// Where the content's build leaves the game's tables, the server's own numbers and what games may fetch. A server goes on with
    /// what lay there when it started, whatever is built meanwhile.
    /// </summary>
    public string ContentFolder { get; init; } = FindContent();

    /// <summary>A folder with other files for games to fetch than the content's; null for none.</summary>
    public string? BundleFolder { get; init; }

    /// <summary>The address to listen at. Only this machine reaches the usual one.</summary>
    public string Host { get; init; } = "127.0.0.1";

    /// <summary>Ports; 0 takes a free one.</summary>
    public int WebPort { get; init; }
    public int LobbyPort { get; init; }
    public int GamePort { get; init; }
    public int ChatPort { get; init; }

    /// <summary>No game has started it, so none takes its place.</summary>
    public bool StandsAlone { get; init; }

    /// <summary>The steps of the tutorial that newcomers have behind them; null for those that the content says.</summary>
    public string? Guide { get; init; }

    /// <summary>New players of a higher level have savings, heroes who have grown with them, and much of the campaign behind them.</summary>
    public int StartLevel { get; init; } = 1;

    /// <summary>Asks somebody in who plays by itself, when a player waits alone, and ends with that one; none leaves players alone.</summary>
    public Func<Invitation, Task>? Companion { get; init; }

    /// <summary>
    /// How long somebody who fights with others may be silent. Clients show several times as often that they are there, but a line that was cut for ten seconds
    /// may try again only after twenty.
    /// </summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(25);

    public TimeProvider Clock { get; init; } = TimeProvider.System;
    public Random Dice { get; init; } = Random.Shared;
    public Action<string> Log { get; init; } = Console.Error.WriteLine;

    private static string FindContent()
    {
        for (var at = AppContext.BaseDirectory; at != null; at = Path.GetDirectoryName(at))
        {
            if (File.Exists(Path.Combine(at, "Game.slnx")))
                return Path.Combine(at, "artifacts", "content");
        }

        return Path.Combine(AppContext.BaseDirectory, "content");
    }
}
