namespace Server;

/// <summary>A mail whose texts lie in the game data, or one that somebody has written.</summary>
internal sealed class Letter
{
    public int Id { get; set; }
    public int Text { get; set; }

    /// <summary>Takes the place of what the game data gives with this text.</summary>
    public List<Award>? Gifts { get; set; }
    public string? Title { get; set; }
    public string Content { get; set; } = "";
    public string Sender { get; set; } = "";
    public long Written { get; set; }
    public bool Read { get; set; }
}
