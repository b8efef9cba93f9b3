namespace Server;

/// <summary>Who has fought in the cloister today and rests until midnight.</summary>
internal sealed class CloisterDay
{
    public HashSet<int> Resting { get; set; } = [];
    public int Recalls { get; set; }
    public int RecallsBought { get; set; }
}
