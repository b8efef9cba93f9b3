namespace Server;

/// <summary>What a player has done on a day against people of other servers. A fight that was bought takes one off the count.</summary>
internal sealed class AbroadDay
{
    public int Fights { get; set; }
    public int Bought { get; set; }
    public int Refreshed { get; set; }

    /// <summary>All fights, with those bought, and the counts whose reward was taken.</summary>
    public int Played { get; set; }
    public HashSet<int> Taken { get; set; } = [];
}
