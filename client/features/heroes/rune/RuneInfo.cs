namespace Client.Features;

/// <summary>A rune that a hero wears.</summary>
public sealed class RuneInfo
{
    public int ItemId { get; set; }
    public int Rank { get; set; }
    public int TotalExp { get; set; }
}
