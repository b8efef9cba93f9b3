namespace Server;

/// <summary>Something to do for the guild.</summary>
internal sealed class Errand
{
    public ActivityType Type { get; set; }

    /// <summary>How often it is still to be done.</summary>
    public int Left { get; set; }
    public bool IsTaken { get; set; }
}
