namespace Server;

/// <summary>What a guild has reached in the wars of a season.</summary>
internal sealed class GuildWarRecord
{
    public int Season { get; set; }
    public int Wars { get; set; }
    public int Points { get; set; }
    public int LastScore { get; set; }
}
