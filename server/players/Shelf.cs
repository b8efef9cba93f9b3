namespace Server;

/// <summary>A page of the shop as it is today.</summary>
internal sealed class Shelf
{
    /// <summary>Chosen when the player first looks.</summary>
    public int[] Offers { get; set; } = [];
    public HashSet<int> Taken { get; set; } = [];
    public int Refreshed { get; set; }
}
