namespace Client.Features;

/// <summary>The player's tasks. The server keeps them; the client counts along, so that lists and red points follow at once.</summary>
public sealed class NManagerTask : Component
{
    /// <summary>In the order in which lists show them.</summary>
    private readonly List<NTask> m_activityMap = [];

    /// <summary>Tasks found complete; that they are isn't asked again until something is counted.</summary>
    private readonly HashSet<int> m_activityCompleteMap = [];

    /// <summary>The points for today's tasks.</summary>
    public int TaskActivityCurrentState { get; set; }

    /// <summary>Makes it, unless it is there.</summary>
    public static void Initialize() => NGlobal.MTask ??= NGlobal.Persistent<NManagerTask>("TaskMgr");

    /// <summary>Replaces all that is known by the server's records.</summary>
    public void InitStates(IEnumerable<ActivityState> states)
    {
        m_activityCompleteMap.Clear();
        m_activityMap.Clear();
        m_activityMap.AddRange(TaskKinds.All.Select(kind => new NTask(this, kind)));
        foreach (var state in states)
            TaskOf((int)state.ActivityType)?.Init(state);
    }

    public void UpdateTaskState(ActivityState state)
    {
        if (TaskOf((int)state.ActivityType) is not { } task)
            return;

        m_activityCompleteMap.Clear();
        task.UpdateTaskState(state);
    }

    /// <summary>Counts what the player has done, and with what.</summary>
    public void DoTask(ActivityType activityType, int count, int goldId = 0)
    {
        if (TaskOf((int)activityType) is not { } task)
            return;

        m_activityCompleteMap.Clear();
        task.DoTask(count, goldId);
    }

    /// <summary>The player has lost something that tasks may count.</summary>
    public void LookAgain() => m_activityCompleteMap.Clear();

    /// <summary>The reward was taken.</summary>
    public void CompleteTask(int id) => Find(id)?.Kind.CompleteTask(id);

    public string TaskUIText(int id) => Find(id) is var (kind, task) ? kind.TaskUIText(task) : "";

    public int TaskUICompleteState(int id) => Find(id) is var (kind, task) ? Math.Min(kind.TaskUICompleteState(task), kind.TaskUITarget(task)) : 0;

    public int TaskUITarget(int id) => Find(id) is var (kind, task) ? kind.TaskUITarget(task) : 0;

    public bool TaskIsComplete(int id)
    {
        if (m_activityCompleteMap.Contains(id))
            return true;
        if (Find(id) is not var (kind, task) || !kind.TaskIsComplete(task))
            return false;

        m_activityCompleteMap.Add(id);
        return true;
    }

    public bool TaskIsGetAward(int id) => Find(id)?.Kind.TaskIsGetReward(id) ?? false;

    public bool TaskIsTarget(int id) => Find(id)?.Task.SubType == (int)ActivitySubType.TARGET_ACTIVITY;

    public bool TaskIsShowCondition(int id) => Find(id) is var (kind, task) && kind.TaskIsShowCondition(task);

    public bool TaskCanGoto(int id) => Find(id) is var (kind, task) && kind.TaskCanGoto(task);

    /// <summary>Opens the place where the task is done.</summary>
    public void GotoTask(int id)
    {
        if (Find(id) is var (kind, task))
            kind.GotoTask(task);
    }

    /// <summary>Opens the place where this kind of thing is done, also when no task asks for it or leads there.</summary>
    public void GotoKind(int activityType, int goldId)
    {
        if (activityType == (int)ActivityType.USER_RANK)
            TaskWays.Map(LevelType.ELTypeOrdinary);
        else if (activityType == (int)ActivityType.PLAYER_CARD_NUM)
            TaskWays.Gacha(LottoType.LottoRMB);
        else if (activityType == (int)ActivityType.PRACTICE_COUNT)
            TaskWays.Trial();
        else
            TaskKinds.Of((ActivityType)activityType)?.Goto(new() { GoldId = goldId });
    }

    /// <summary>How far the player is with such a thing: what was counted, unless it can be seen from what he has.</summary>
    public int ProgressOf(int activityType, int goldId, int target, int counted) =>
        TaskKinds.Of((ActivityType)activityType)?.Progress(new() { GoldId = goldId, Target = target }, counted) ?? counted;

    /// <summary>A reward waits.</summary>
    public bool TaskHasComplete(ActivitySubType subType) => m_activityMap.Exists(kind => kind.TaskHasComplete(subType));

    /// <summary>What the lists of tasks show. The points of the day have a place of their own.</summary>
    public List<int> ActivityTask() =>
        [.. m_activityMap.Where(kind => kind.Type != ActivityType.ACTIVITY_DAY_COUNT).SelectMany(kind => kind.ActivityTask())];

    public List<int> GetAwardTask() => [.. m_activityMap.SelectMany(kind => kind.GetAwardTask())];

    public List<int> DayTaskIds() => [.. m_activityMap.SelectMany(kind => kind.DayTaskIds())];

    public int GetActivityIdByType(ActivityType type) => TaskOf((int)type)?.GetActivityIdByType() ?? 0;

    protected override void Awake() => NGlobal.MTask = this;

    private NTask? TaskOf(int type) => m_activityMap.Find(kind => (int)kind.Type == type);

    private (NTask Kind, NSysActivityList Task)? Find(int id) =>
        NGlobal.SysActivityList[id] is { } task && TaskOf(task.Type) is { } kind ? (kind, task) : null;
}
