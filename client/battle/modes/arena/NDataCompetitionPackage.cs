namespace Client.Battle;

public sealed class NDataCompetitionPackage : NDataPackage
{
    /// <summary>The player is the arena's champion, which counts as its task done.</summary>
    public bool CompletionTaskComplete { get; set; }

    /// <summary>The rewards that wait, by their ids.</summary>
    public HashSet<int> SyncAwardsId { get; } = [];
}
