namespace Server;

/// <summary>Where a started server listens. Web is the address that notices, the list of servers and guest tickets hang on.</summary>
public sealed record ServerAddresses(string Web, string Host, int Lobby, int Game, int Chat)
{
    /// <summary>Somebody has started it by itself, perhaps for players on other machines. When it ends, they wait for it to come back.</summary>
    public bool StandsAlone { get; init; }

    /// <summary>Of the program that runs it. The first ones don't tell theirs.</summary>
    public string? Version { get; init; }
}
