namespace Client.Features;

/// <summary>A red point for as long as the reward of a task waits.</summary>
public class NEventPointTask : NTreeLeaf
{
    private const int WholeDay = 86399;

    [Authored] public Sprite m_pointSprite { get; set; } = null!;

    /// <summary>Which tasks it watches.</summary>
    [Authored] public int m_subType { get; set; } = (int)ActivitySubType.ALL;

    protected override void OnStart()
    {
        EventImpl();
        RegisterTimer();
    }

    protected override void TreeData(string? eventKey, object? data) => EventImpl();

    protected virtual void EventImpl() =>
        m_pointSprite.Node.SetActive(NGlobal.MTask?.TaskHasComplete((ActivitySubType)m_subType) ?? false);

    /// <summary>Tasks that have hours of their own are there from one second to the next, and gone again.</summary>
    private void RegisterTimer()
    {
        if ((m_subType & (int)ActivitySubType.DAY_ACTIVITY) == 0)
            return;

        foreach (int id in NGlobal.MTask?.DayTaskIds() ?? [])
        {
            if (NGlobal.SysActivityList[id] is not { } task || (task.DayStartTime, task.DayEndTime) == (0, WholeDay))
                continue;

            NGlobal.MTimerEvent?.AddDayEventListener($"task_{id}", task.DayStartTime, task.DayEndTime, _ => Look());
            NGlobal.MTimerEvent?.AddDayEventListener($"task_{id}_over", task.DayEndTime + 1, WholeDay, _ => Look());
        }
    }

    /// <summary>An open list shows them too. This panel may be gone when the hour comes.</summary>
    private void Look()
    {
        if (this.Alive())
            NForestRoot.Broadcast("_taskPoint");
    }
}
