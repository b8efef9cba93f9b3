namespace Server;

/// <summary>How far a player is in the ancient dungeon.</summary>
internal sealed class Dungeon
{
    public HashSet<int> Won { get; set; } = [];

    /// <summary>The level that is being fought, the battles of it that were won, and who has fought in them.</summary>
    public int Level { get; set; }
    public int Battles { get; set; }
    public HashSet<int> Fought { get; set; } = [];

    public void Leave() => (Level, Battles, Fought) = (0, 0, []);
}
