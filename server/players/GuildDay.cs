namespace Server;

/// <summary>What a player has done with the guild today. It stays when the player changes guilds, so nothing can be had twice.</summary>
internal sealed class GuildDay
{
    /// <summary>The guilds that took the player in.</summary>
    public int Joined { get; set; }

    public int Donations { get; set; }

    /// <summary>What was given for the buffs, by its worth, and the gifts that it has brought.</summary>
    public int Offered { get; set; }
    public HashSet<int> OfferingGifts { get; set; } = [];

    public HashSet<int> Welfare { get; set; } = [];

    public ErrandRing Ring { get; set; } = new();

    /// <summary>The share in what all members spent the day before.</summary>
    public bool HasShare { get; set; }

    /// <summary>The members who got something from the player.</summary>
    public HashSet<long> GivenTo { get; set; } = [];

    /// <summary>Battles against the guild's boss.</summary>
    public int Tries { get; set; }
    public int TriesBought { get; set; }

    public int HeroesLent { get; set; }

    /// <summary>The hero hired for each mode, as he was then.</summary>
    public Dictionary<GuildMercenaryIndex, HiredHero> Hired { get; set; } = [];
    public Dictionary<GuildMercenaryIndex, HiredHero> HiredAside { get; set; } = [];
}

internal sealed record HiredHero(string Owner, Hero Hero);
