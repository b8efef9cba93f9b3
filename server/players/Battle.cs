namespace Server;

/// <summary>A level that was entered, with what its monsters hold.</summary>
internal sealed record Battle(int Level, int Hearts, Dictionary<int, int> Loot)
{
    /// <summary>How many players went in together.</summary>
    public int People { get; init; }

    /// <summary>The day on which it began, once that is over. What the battle changes of a day belongs to this one.</summary>
    public Today? LastDay { get; set; }

    public long Began { get; init; }

    /// <summary>What was done to the guild's boss.</summary>
    public double Harm { get; set; }

    /// <summary>Whoever loses gets back all hearts but one.</summary>
    public void Lose(Player player)
    {
        int back = Math.Max(0, Hearts - 1);
        player.Hearts.Points += back;
        player.DayOf(this).HeartsSpent -= back;
    }
}
