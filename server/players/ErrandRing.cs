namespace Server;

/// <summary>The errands that the player does for the guild now.</summary>
internal sealed class ErrandRing
{
    /// <summary>From 1; 0 before the first one of the day.</summary>
    public int Number { get; set; }
    public List<Errand> Errands { get; set; } = [];
    public int Renewed { get; set; }

    /// <summary>The last one of the day is done.</summary>
    public bool IsOver { get; set; }
}

internal sealed class Errand
{
    public ActivityType Type { get; set; }

    /// <summary>How often it is still to be done.</summary>
    public int Left { get; set; }
    public bool IsTaken { get; set; }
}
