namespace Server;

/// <summary>What is kept of a player in an arena.</summary>
internal sealed class ArenaRecord
{
    /// <summary>The best place ever; 0 until the first visit.</summary>
    public int Best { get; set; }
    public int Wins { get; set; }

    /// <summary>Whom the player may challenge.</summary>
    public long[] Rivals { get; set; } = [];

    /// <summary>When the next fight may begin.</summary>
    public long Rested { get; set; }
    public Challenge? Fight { get; set; }

    /// <summary>The hour up to which the place was paid for, where it brings something; 0 before the first visit.</summary>
    public long PaidHour { get; set; }

    /// <summary>Somebody has attacked since the player last looked.</summary>
    public bool Attacked { get; set; }
}

/// <summary>A fight that has begun.</summary>
/// <param name="Odds">How many times as strong as the player the rival was then.</param>
internal sealed record Challenge(string Sign, long Rival, long Began, float Odds);

/// <summary>What a player has had of an arena today. A fight that was bought takes one off the count.</summary>
internal sealed class ArenaDay
{
    public int Fights { get; set; }
    public int Bought { get; set; }
    public int Refreshed { get; set; }
}
