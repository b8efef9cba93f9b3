namespace Server;

/// <summary>
/// Two players with equally strong heroes. The server numbers their launches and hands them to both, who compute the same
/// battle; what both report after each launch must be the same, and is kept.
/// </summary>
internal sealed class FairMatch(long id, FairBattleLevelStartPush start, long first, long second)
{
    public long Id => id;
    public FairBattleLevelStartPush Start => start;

    /// <summary>Plays the attacking side; its word counts where both differ.</summary>
    public long First => first;

    public long[] Players { get; } = [first, second];

    /// <summary>The launches so far; the first has number 1.</summary>
    public List<BattleMes> Launches { get; } = [];

    /// <summary>Who has loaded the battle.</summary>
    public HashSet<long> Ready { get; } = [];

    /// <summary>Who has seen the last launch to its end, and how the battle stands there.</summary>
    public Dictionary<long, string> States { get; } = [];
    public HashSet<long> Done { get; } = [];

    /// <summary>How the battle stood before the next launch, once that is settled.</summary>
    public string? Record { get; set; }

    /// <summary>Since when the next launch can be made; none while it can't.</summary>
    public long? Open { get; set; }

    /// <summary>Since when players are gone, who may still come back.</summary>
    public Dictionary<long, long> Gone { get; } = [];

    public long Began { get; set; }

    public long Other(long player) => player == first ? second : first;

    /// <summary>Whose turn it is. A state begins with the side and the place of the hero: "A2|...".</summary>
    public long? Turn => Record is { Length: > 0 } record ? record[0] == 'A' ? first : second : null;

    /// <summary>Who has more health left; the second field of a state is the attacker's, the third the defender's.</summary>
    public long Leader => Record?.Split('|') is [_, var attack, var defence, ..] && long.TryParse(attack, out long mine) && long.TryParse(defence, out long theirs) && mine > theirs
        ? first : second;

    public int TurnPlace => Record?[1..].Split('|')[0] is { } place && int.TryParse(place, out int index) ? index : 0;

    public void Add(BattleMes launch)
    {
        Launches.Add(launch);
        States.Clear();
        Done.Clear();
        (Record, Open) = (null, null);
    }
}
