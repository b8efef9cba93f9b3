using System.Net;

namespace Server;

/// <summary>What all requests share.</summary>
internal sealed record World(
    Rules Rules, PlayerStore Players, ServerAddresses Addresses, TimeProvider Clock, Random Dice, Presence Presence)
{
    public Seal Seal { get; } = new(Players.Secret);
    public Logins Logins { get; } = new(new(Players.Secret), Clock);
    public Cache Cache { get; } = new(Clock);

    /// <summary>The steps of the tutorial that newcomers have behind them, if not those that the content says.</summary>
    public string? Guide { get; init; }

    /// <summary>The level that new players begin at.</summary>
    public int StartLevel { get; init; } = 1;

    /// <summary>The hour and the day that all guilds have come to.</summary>
    public (long Hour, long Day) GuildsLived { get; set; }

    /// <summary>The guilds that are at war, and for a moment those that were.</summary>
    public HashSet<int> AtWar { get; } = [.. Players.GuildsAtWar()];

    public required Journal Log { get; init; }

    /// <summary>Fights from before can't be watched again, in seconds since 1970.</summary>
    public required long ReplaysSince { get; init; }

    /// <summary>The files that games may lack.</summary>
    public required Bundles Bundles { get; init; }

    public Talk Talk { get; } = new();

    /// <summary>How many players begin from one address.</summary>
    public Quota<IPAddress> Newcomers { get; } = new(Neighbours.Most, seconds: 3600);

    /// <summary>The guilds that a household founds in a day. Everybody sees them in the list.</summary>
    public Quota<string> Foundings { get; } = new(3, seconds: 86400);

    /// <summary>How often a household comes to duels. Whoever could try all their numbers would take the friend's place.</summary>
    public Quota<string> Duellists { get; } = new(Neighbours.Most, seconds: 60);

    public Rooms Rooms { get; } = new();
    public FairMatches Fair { get; } = new();

    /// <summary>Companions who have been asked in, with the level that they begin at.</summary>
    public Dictionary<string, int> Companions { get; } = [];

    /// <summary>Those who have signed in, by their numbers.</summary>
    public HashSet<long> CompanionPlayers { get; } = [];
}
