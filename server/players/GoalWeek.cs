namespace Server;

/// <summary>How far a player is with the goals of a week.</summary>
internal sealed class GoalWeek
{
    public GoalWeekKind Kind { get; set; }
    public long Begun { get; set; }

    /// <summary>The player has been led to it, as happens once after a long absence.</summary>
    public bool IsWelcomed { get; set; }
    public Dictionary<ActivityType, int> Counted { get; set; } = [];
    public HashSet<int> Taken { get; set; } = [];
}
