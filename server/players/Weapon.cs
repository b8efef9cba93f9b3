namespace Server;

/// <summary>One of a hero's weapons. Special weapons rise for gold, the others by experience.</summary>
internal sealed class Weapon
{
    public int Rank { get; set; } = 1;
    public int Experience { get; set; }
    public int Star { get; set; }
    public int Quality { get; set; } = 10;
}
