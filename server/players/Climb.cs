namespace Server;

/// <summary>How far a player has climbed the tower today.</summary>
internal sealed class Climb
{
    /// <summary>The one that waits; all below are won.</summary>
    public int Storey { get; set; } = 1;

    /// <summary>What the last battle has left of its foes, as the client writes it; empty if they are unhurt.</summary>
    public string Foes { get; set; } = "";

    /// <summary>Heroes who aren't fresh any more.</summary>
    public Dictionary<int, Condition> Heroes { get; set; } = [];

    /// <summary>The shares of strength that guardian beasts have left, by their kinds.</summary>
    public Dictionary<int, float> Beasts { get; set; } = [];

    /// <summary>Storeys whose reward was taken.</summary>
    public HashSet<int> Opened { get; set; } = [];
}
