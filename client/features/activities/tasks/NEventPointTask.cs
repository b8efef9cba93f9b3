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

    /// <summary>Some tasks come and go with their hours, without any word from the server.</summary>
    private void RegisterTimer()
    {
        if ((m_subType & (int)ActivitySubType.DAY_ACTIVITY) == 0)
            return;

        int now = NGlobal.MGame.ServerDayTime();
        var tasks = (NGlobal.MTask?.DayTaskIds() ?? []).Select(static id => NGlobal.SysActivityList[id]).OfType<NSysActivityList>();
        foreach (int change in tasks.SelectMany(static task => (int[])[task.DayStartTime, task.DayEndTime + 1]).Distinct())
        {
            if (change > now && change <= WholeDay)
                NGlobal.MTimerEvent?.AddDayEventListener($"tasks_{change}", change, WholeDay, _ => Look());
        }
    }

    /// <summary>An open list shows them too. This panel may be gone when the hour comes.</summary>
    private void Look()
    {
        if (this.Alive())
            NForestRoot.Broadcast("_taskPoint");
    }
}
