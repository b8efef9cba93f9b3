namespace Server;

/// <summary>
/// Two players with equally strong heroes. The server numbers their launches and hands them to both, who compute the same
/// battle. After each launch both report how it stands, and only what both say counts.
/// </summary>
internal sealed class FairMatch(long id, FairBattleLevelStartPush start, long first, long second)
{
    public long Id => id;
    public FairBattleLevelStartPush Start => start;

    /// <summary>The first plays the attacking side.</summary>
    public long[] Players { get; } = [first, second];

    /// <summary>The launches so far; the first has number 1.</summary>
    public List<BattleMes> Launches { get; } = [];

    /// <summary>Who has loaded the battle.</summary>
    public HashSet<long> Ready { get; } = [];

    /// <summary>Who has seen the last launch to its end, and how the battle stands there.</summary>
    public Dictionary<long, string> States { get; } = [];
    public HashSet<long> Done { get; } = [];

    /// <summary>How the battle stood before the last launch that could be made.</summary>
    public string? Record { get; set; }

    /// <summary>Since when the next launch can be made; none while it can't.</summary>
    public long? Open { get; set; }

    /// <summary>Since when players are gone, who may still come back.</summary>
    public Dictionary<long, long> Gone { get; } = [];

    /// <summary>When the time is over. A launch that is under way then still counts.</summary>
    public long Ends { get; init; }

    /// <summary>Since when the match waits for players to load it, or to see the last launch to its end.</summary>
    public long Waits { get; set; }

    /// <summary>For whom it waits. Whoever is gone has a time of his own.</summary>
    public long[] Awaited => [.. Open != null ? [] : Players.Except(Gone.Keys).Except(Ready.Count < Players.Length ? Ready : Done)];

    /// <summary>Whose turn it is. A state begins with the side and the place of the hero: "A2|...".</summary>
    public long? Turn => Record is { Length: > 0 } record ? record[0] == 'A' ? first : second : null;

    /// <summary>Who has more health left, if the battle has begun; the second field of a state is the attacker's, the third the defender's.</summary>
    public long? Leader => Record?.Split('|') switch
    {
        null => null,
        [_, var attack, var defence, ..] when long.TryParse(attack, out long mine) && long.TryParse(defence, out long theirs) && mine > theirs => first,
        _ => second,
    };

    public int TurnPlace => Record?[1..].Split('|')[0] is { } place && int.TryParse(place, out int index) ? index : 0;

    /// <summary>Who has won, once both say so.</summary>
    public long? Winner => Array.Find(Players, one => Players.All(player => States.GetValueOrDefault(player) == WonBy(one))) is > 0 and var winner ? winner : null;

    public long Other(long player) => player == first ? second : first;

    public bool IsEnd(string state) => Array.Exists(Players, player => state == WonBy(player));

    /// <param name="state">Begins with the number of the next launch there, since another one may be on its way.</param>
    public void Report(long player, string state)
    {
        string next = $"{Launches.Count + 1}|";
        if (state.StartsWith(next))
            States[player] = state[next.Length..];
    }

    public void ReportEnd(long player, bool won)
    {
        States[player] = WonBy(won ? player : Other(player));
        Done.Add(player);
    }

    public void Return(long player, long now)
    {
        if (Gone.Remove(player))
            Waits = now;
    }

    public void Add(BattleMes launch, long now)
    {
        Launches.Add(launch);
        States.Clear();
        Done.Clear();
        (Open, Waits) = (null, now);
    }

    private static string WonBy(long player) => $"won by {player}";
}
