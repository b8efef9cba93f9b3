namespace Server;

/// <summary>How far a player is in an event since it began the last time.</summary>
internal sealed class EventRun
{
    public long Begun { get; set; }

    /// <summary>What the draws for a hero have scored, and the day of the last free one.</summary>
    public int Score { get; set; }
    public long FreeTurn { get; set; }

    /// <summary>The player has been offered the hero who comes for diamonds.</summary>
    public bool IsOffered { get; set; }

    /// <summary>What was done for each step, and how often each was taken.</summary>
    public Dictionary<int, int> Done { get; set; } = [];
    public Dictionary<int, int> Taken { get; set; } = [];
}
