/*
 * Reads the points and their tasks anew at the start and whenever TreeData runs, then hands each
 * chest its task.
 */
namespace Client.Features;

/// <summary>The points that today's tasks have brought, and the chests that they open.</summary>
public sealed class DayPoints : NTreeLeaf
{
    [Authored] public Label points { get; set; } = null!;
    [Authored] public Bar bar { get; set; } = null!;

    [Authored] public DayChest[] chest { get; set; } = [];

    protected override void OnStart() => TreeData(null, null);

    protected override void TreeData(string? eventKey, object? data)
    {
        int now = NGlobal.MTask?.TaskActivityCurrentState ?? 0;
        // The table's order decides which chest gets which task. Tasks beyond the number of chests
        // are left out here, also from the bar's steps below.
        NSysActivityList[] tasks = [.. NGlobal.SysActivityList.ActivityIdsByType((int)ActivityType.ACTIVITY_DAY_COUNT).Select(static id => NGlobal.SysActivityList[id]!).Take(chest.Length)];
        foreach (var (place, task) in chest.Zip(tasks))
            place.Show(task, now);
        points.Text = now.AsText();
        bar.ShowSteps(now, [.. tasks.Select(static task => task.Target)]);
    }
}
