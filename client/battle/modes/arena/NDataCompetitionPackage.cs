namespace Client.Battle;

public sealed class NDataCompetitionPackage : NDataPackage
{
    /// <summary>The player is the arena's champion, which counts as its task done.</summary>
    public bool CompletionTaskComplete { get; set; }

    /// <summary>The player's place; 1 is the champion's.</summary>
    public int CurRank
    {
        get;
        set
        {
            field = value;
            CompletionTaskComplete |= value == 1;
        }
    }

    /// <summary>Today's fights.</summary>
    public int CurCompetionCount { get; set; }

    public NSyncTimer SyncCompetitionTimer { get; } = new();

    /// <summary>The seconds until the next fight, as they were when this was set.</summary>
    public int SyncCompetion
    {
        get;
        set
        {
            SyncCompetitionTimer.Start();
            field = value;
        }
    }

    /// <summary>Fights bought today, and how often the opponents were replaced.</summary>
    public int TodayBuyCount { get; set; }
    public int FreshCount { get; set; }

    /// <summary>The rewards that wait, by their ids.</summary>
    public HashSet<int> SyncAwardsId { get; } = [];
}
