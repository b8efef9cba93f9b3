namespace Server;

/// <summary>A rune that a hero wears, in a place of the line of its quality.</summary>
internal sealed class WornRune
{
    public int Line { get; set; }
    public int Place { get; set; }
    public int Item { get; set; }
    public int Rank { get; set; } = 1;
    public int Experience { get; set; }
}
