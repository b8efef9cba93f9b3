namespace Server;

/// <summary>What was counted for tasks, by their ids, and whose rewards were taken.</summary>
internal sealed class TaskRecord
{
    public Dictionary<int, int> Counted { get; set; } = [];
    public HashSet<int> Taken { get; set; } = [];
}
