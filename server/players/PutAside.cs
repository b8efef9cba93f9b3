namespace Server;

/// <summary>What a player has and the present tables don't know. It comes back with its rows.</summary>
internal sealed class PutAside
{
    public List<Hero> Heroes { get; set; } = [];
    public SortedSet<int> Skins { get; set; } = [];
    public List<Beast> Beasts { get; set; } = [];
    public Dictionary<int, Talent> Talents { get; set; } = [];
    public Dictionary<int, int> Items { get; set; } = [];
    public Dictionary<int, int> Stars { get; set; } = [];
    public HashSet<int> AncientLevels { get; set; } = [];
    public List<Letter> Letters { get; set; } = [];
}
