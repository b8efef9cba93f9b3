namespace Server;

/// <summary>A guardian beast. Ten steps make a star.</summary>
internal sealed class Beast
{
    public int Kind { get; set; }
    public int Experience { get; set; }
    public int Star { get; set; }
    public int Steps { get; set; }
    public int Quality { get; set; } = 10;
}
