namespace Client.Features;

/// <summary>The points that today's tasks have brought, and the chests that they open.</summary>
public sealed class DayPoints : NTreeLeaf
{
    [Authored] public Label points { get; set; } = null!;
    [Authored] public Bar bar { get; set; } = null!;

    /// <summary>They stand at equal distances, however many points lie between them.</summary>
    [Authored] public DayChest[] chest { get; set; } = [];

    protected override void OnStart() => TreeData(null, null);

    protected override void TreeData(string? eventKey, object? data)
    {
        int now = NGlobal.MTask?.TaskActivityCurrentState ?? 0, before = 0;
        float reached = 0;
        var tasks = NGlobal.SysActivityList.ActivityIdsByType((int)ActivityType.ACTIVITY_DAY_COUNT).Select(static id => NGlobal.SysActivityList[id]!);
        foreach (var (place, task) in chest.Zip(tasks))
        {
            place.Show(task, now);
            reached += Math.Clamp((now - before) / (float)(task.Target - before), 0, 1);
            before = task.Target;
        }

        points.Text = now.AsText();
        bar.Value = reached / chest.Length;
    }
}
