namespace Server;

/// <summary>What a player wishes for. It waits in the box until he opens that, however many days later.</summary>
internal sealed class BoxWish
{
    /// <summary>A group of the table of wishes.</summary>
    public int Kind { get; set; }
    public string Words { get; set; } = "";
    public long Made { get; set; }
    public bool IsGranted { get; set; }

    /// <summary>The players who wish it along.</summary>
    public HashSet<long> Blessers { get; set; } = [];
}
