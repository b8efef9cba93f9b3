namespace Server;

internal sealed class Hero
{
    public int Id { get; set; }
    public int Kind { get; set; }
    public int Level { get; set; } = 1;
    public int Experience { get; set; }
    public int Star { get; set; } = 1;
    public int Quality { get; set; } = 10;
    public int[] Skills { get; set; } = [1, 1, 1, 1];

    /// <summary>The levels of the hero's extra properties.</summary>
    public int[] Habits { get; set; } = [0, 0, 0];

    /// <summary>The filled slots, from 1.</summary>
    public SortedSet<int> Worn { get; set; } = [];

    public Dictionary<WeaponKind, Weapon> Weapons { get; set; } = [];
    public List<WornRune> Runes { get; set; } = [];
}
