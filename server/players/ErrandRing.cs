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
