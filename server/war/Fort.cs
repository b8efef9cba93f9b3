namespace Server;

/// <summary>Who holds a fort in a war, and with which armies.</summary>
internal sealed class Fort
{
    public int Id { get; set; }
    public int Side { get; set; } = War.Nobody;
    public string Taker { get; set; } = "";
    public long ProtectedUntil { get; set; }

    /// <summary>The side that was last rewarded for taking it.</summary>
    public int Rewarded { get; set; } = War.Nobody;
    public List<Post> Garrison { get; set; } = [];
}

/// <summary>An army in a fort.</summary>
/// <param name="Fighter">Its leader's place in the war's list.</param>
internal sealed record Post(int Fighter, int Army);
