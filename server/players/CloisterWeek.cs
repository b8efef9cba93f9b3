namespace Server;

/// <summary>How far a player has come in this week's cloister.</summary>
internal sealed class CloisterWeek
{
    public long Week { get; set; }
    public HashSet<int> Passed { get; set; } = [];

    /// <summary>How often somebody new has moved into a level that was passed.</summary>
    public Dictionary<int, int> Resets { get; set; } = [];

    /// <summary>The share of health that the team of a level has left.</summary>
    public Dictionary<int, float> Left { get; set; } = [];

    /// <summary>The level that the last battle was about.</summary>
    public int Fought { get; set; }

    public int Highest => Passed.Concat(Resets.Keys).DefaultIfEmpty().Max();
}
