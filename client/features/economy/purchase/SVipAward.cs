namespace Client.Features;

/// <summary>One award of a VIP level.</summary>
public sealed class SVipAward
{
    public int AwardType { get; set; }
    public int AwardId { get; set; }
    public int AwardCount { get; set; }
}
