namespace Server;

/// <summary>A pack that pays something every day: the first day after it, and the last on which it has paid.</summary>
internal sealed class MonthPacket
{
    public long End { get; set; }
    public long Paid { get; set; }
}
