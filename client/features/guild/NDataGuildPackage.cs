namespace Client.Features;

public sealed class NDataGuildPackage : NDataPackage
{
    /// <summary>How often the player has hired a hero of the guild today.</summary>
    public int TodayMercenaryCount { get; set; }
}
