/*
 * Draws one row of the task list and answers taps on it. DrawCell keeps the task's ID, then fills
 * icon, texts, progress, background and rewards from the task's configuration and its state in the
 * task manager. OnClick and GoTask look the task up again by that ID, so they act on its state at
 * the time of the tap. Taking a reward goes through TaskReward, which reloads the table once the
 * player has seen it.
 */
namespace Client.Features;

/// <summary>A task in the list: what to do, how far it is and what it brings. A tap takes the reward of one that is done.</summary>
public sealed class NMessionTableCell : NTableCell
{
    private int m_sysActivityId;

    [Authored] public NTableView m_tableView { get; set; } = null!;
    [Authored] public Picture m_icon { get; set; } = null!;
    [Authored] public NEventLabelColor m_number { get; set; } = null!;
    [Authored] public NEventLabelColor1 m_name { get; set; } = null!;
    [Authored] public NEventLabelColor1 m_description { get; set; } = null!;
    [Authored] public Node m_gotoButton { get; set; } = null!;
    [Authored] public NEventTaskRewardContainer m_taskRewardContainer { get; set; } = null!;
    [Authored] public NTaskCellBg m_cellBg { get; set; } = null!;

    /// <summary>The points of the day; they hide with the node around them.</summary>
    [Authored] public Label activityState { get; set; } = null!;

    public override void DrawCell(int index, object? data)
    {
        // Set before the check below, so a tap never acts on the task drawn here earlier; null
        // data becomes 0.
        m_sysActivityId = data.AsInt() ?? 0;
        if (NGlobal.SysActivityList[m_sysActivityId] is not { } task || NGlobal.MTask is not { } tasks)
            return;

        bool complete = tasks.TaskIsComplete(task.ID);
        bool open = !complete && !tasks.TaskIsGetAward(task.ID);
        ShowIcon(task);
        m_name.Event(TaskTexts.Name(task), complete);
        m_description.Event(TaskTexts.Description(task), complete);
        m_gotoButton.SetActive(open && tasks.TaskCanGoto(task.ID));
        if (open)
            ShowProgress(task, tasks);

        m_cellBg.Event(task.ID);
        m_taskRewardContainer.Event(task.ID);
        int points = TaskReward.PointsOf(task);
        activityState.Node.Parent?.SetActive(points > 0);
        activityState.Text = $"x{points}";
    }

    public void GoTask()
    {
        if (NGlobal.MTask is { } tasks && tasks.TaskCanGoto(m_sysActivityId))
            tasks.GotoTask(m_sysActivityId);
    }

    internal void OnClick()
    {
        if (NGlobal.SysActivityList[m_sysActivityId] is not { } task || NGlobal.MTask is not { } tasks)
            return;

        // Asked first: a task can count as complete and taken at once, and must not request its
        // reward again.
        if (tasks.TaskIsGetAward(task.ID))
            Views.Tip("task_has_get_reward");
        else if (tasks.TaskIsComplete(task.ID))
            TaskReward.Take(task, m_tableView.ReloadTable);
        else
            Views.Tip("task_no_complete");
    }

    private void ShowIcon(NSysActivityList task)
    {
        // Hides the former task's picture while the new one loads; it stays hidden if none comes.
        m_icon.Enabled = false;
        NManagerGame.LoadStuffIcon(task.UIIcon, picture =>
        {
            // The row may show another task by now: if 5 was drawn, then 8, the late picture of 5
            // is dropped.
            if (picture is null || task.ID != m_sysActivityId)
                return;

            m_icon.Texture = picture;
            m_icon.Enabled = true;
        });
    }

    private void ShowProgress(NSysActivityList task, NManagerTask tasks)
    {
        // A text of the task's own goes before the numbers.
        if (tasks.TaskUIText(task.ID) is { Length: > 0 } text)
        {
            m_number.Event(text);
            return;
        }

        // How far a chapter of the ancient dungeon is would say little here.
        bool isChapter = task.Type == (int)ActivityType.ANCIENT_LEVEL_TARGET_CHAPTER_DIFFICULT;
        // A task at 3 of 10 passes (3, 10); a chapter passes (0, 1) for as long as it is open.
        var (value, target) = isChapter ? (0, 1) : (tasks.TaskUICompleteState(task.ID), tasks.TaskUITarget(task.ID));
        m_number.Event(value, target);
        m_number.Check(value, target);
    }
}
