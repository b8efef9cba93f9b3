namespace Server;

/// <summary>A talent of the player: its quality, and the points at that quality.</summary>
internal sealed class Talent
{
    public int Quality { get; set; } = 10;
    public int Points { get; set; }
}
