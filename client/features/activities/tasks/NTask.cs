/*
 * Keeps the counts and the taken rewards for the tasks of one kind, and answers what lists and red
 * points ask about them. Init comes first, since it picks the tasks from the table; a kind without
 * a record has none to show or count. Later records arrive through UpdateTaskState, and the
 * player's deeds through DoTask. TaskCompleteState hands the stored count to the TaskKind, which
 * may use it or read the progress elsewhere. Questions about other tasks go back through the
 * manager, which also remembers which ones are complete.
 */
using static Protocol.ActivitySubType;

namespace Client.Features;

/// <summary>All tasks of one kind: what the server has counted for them, and what the player has done since.</summary>
public sealed class NTask(NManagerTask manager, TaskKind kind)
{
    /// <summary>In the kinds after this one, each task counts for itself.</summary>
    private const int LastSharingKind = 100;

    /// <summary>The tasks that the points of the day complete.</summary>
    private static readonly int[] TasksForPoints = [40, 41, 42];

    /// <summary>Those that weren't over at the last login, in the table's order.</summary>
    private readonly List<NSysActivityList> m_taskList = [];
    /// <summary>
    /// Keyed as PlaceOf says; a missing key counts as 0.
    /// </summary>
    private readonly Dictionary<(ActivitySubType, int Key), int> _counted = [];
    /// <summary>
    /// IDs of tasks whose reward was taken, from the server's records and from CompleteTask.
    /// </summary>
    private readonly HashSet<int> _taken = [];

    public ActivityType Type => kind.Type;

    /// <summary>The client counts along what the player does.</summary>
    public bool NeedDoTask => !kind.CountsElsewhere;

    /// <summary>Takes a record of the server; of two, the first counts.</summary>
    public void Init(ActivityState record)
    {
        Take(record);
        int now = NGlobal.MGame.ServerTime();
        m_taskList.Clear();
        // Tasks that start later are kept too, since TaskInTimer checks the whole window again at
        // each question.
        m_taskList.AddRange(NGlobal.SysActivityList.ElementList.Where(task => task.Type == (int)Type && task.EndTime >= now));
    }

    public void UpdateTaskState(ActivityState record)
    {
        // Both must be empty before Take, which adds only missing keys and would otherwise keep
        // the old counts. The list of tasks stays as it is.
        _counted.Clear();
        _taken.Clear();
        Take(record);
    }

    public void CompleteTask(int id) => _taken.Add(id);

    /// <param name="goldId">What it was done with; 0 for nothing particular.</param>
    public void DoTask(int count, int goldId)
    {
        if (!NeedDoTask)
            return;

        foreach (var task in m_taskList)
        {
            // Targets count whatever the deed was done with. Tasks of the day and common ones need
            // the same goal, so a deed with goldId 0 reaches only those whose goal is 0. Other
            // subtypes count only in kinds above 100.
            bool isMeant = SubTypeOf(task) switch
            {
                TARGET_ACTIVITY => true,
                DAY_ACTIVITY or COMMON_ACTIVITY => task.GoldId == goldId,
                _ => task.Type > LastSharingKind && task.GoldId == goldId,
            };
            // All this is checked at the moment of the deed: what is done outside the task's hours
            // or below its VIP level adds nothing for it.
            if (isMeant && TaskInTimer(task) && (!kind.CountsWhileShown || TaskIsShowCondition(task)) && task.VIPLimit <= NGlobal.MGame.Vip.VipLevel)
                _counted[PlaceOf(task)] = _counted.GetValueOrDefault(PlaceOf(task)) + count;
        }
    }

    public int TaskCompleteState(NSysActivityList task) => kind.Progress(task, _counted.GetValueOrDefault(PlaceOf(task)));

    /// <summary>
    /// For a yes-or-no kind a progress of 1012003 against a target of 1012000 shows as 1, next to
    /// the 1 that TaskUITarget gives.
    /// </summary>
    public int TaskUICompleteState(NSysActivityList task) =>
        !kind.IsYesOrNo ? TaskCompleteState(task) : TaskCompleteState(task) >= task.Target ? 1 : 0;

    public int TaskUITarget(NSysActivityList task) => kind.IsYesOrNo ? 1 : task.Target;

    public string TaskUIText(NSysActivityList task) => kind.Text(TaskCompleteState(task));

    public bool TaskCanGoto(NSysActivityList task) => kind.HasWay ?? SubTypeOf(task) == DAY_ACTIVITY;

    public void GotoTask(NSysActivityList task) => kind.Goto(task);

    /// <summary>Targets are always shown.</summary>
    public bool TaskIsShowCondition(NSysActivityList task)
    {
        var game = NGlobal.MGame;
        // A task outside m_taskList is hidden whatever its subtype. For a target the checks after
        // the first are skipped. A 0 for the level or task before it means that none is needed.
        return m_taskList.Contains(task) && (SubTypeOf(task) == TARGET_ACTIVITY
            || game.playerInfo.Level >= task.PreUserRank
            && (task.PrvSysLevelId == 0 || game.LevelIsComplete(task.PrvSysLevelId))
            && task.VIPLimit <= game.Vip.VipLevel
            && TaskInTimer(task)
            && (task.PreSysActivityID == 0 || manager.TaskIsGetAward(task.PreSysActivityID))
            && kind.IsOffered(task));
    }

    /// <summary>
    /// A hidden task isn't complete, even if its count has reached the target.
    /// </summary>
    public bool TaskIsComplete(NSysActivityList task) => TaskIsShowCondition(task) && TaskCompleteState(task) >= task.Target;

    public bool TaskIsGetReward(int id) => _taken.Contains(id);

    /// <summary>A reward waits. <see cref="ALL"/> leaves out the targets.</summary>
    public bool TaskHasComplete(ActivitySubType subType) => m_taskList.Exists(task =>
    {
        var own = SubTypeOf(task);
        // The manager remembers completeness, so TaskIsShowCondition is asked again here: a task
        // whose hours have ended drops out. The tasks in TasksForPoints also wait on the points
        // alone, shown or not.
        return (subType == ALL ? own is DAY_ACTIVITY or COMMON_ACTIVITY : own == subType)
            && !TaskIsGetReward(task.ID)
            && (TaskIsShowCondition(task) && manager.TaskIsComplete(task.ID) || own == DAY_ACTIVITY && HasPointsFor(task));
    });

    /// <summary>What the lists of tasks show: the open ones, and all targets.</summary>
    public IEnumerable<int> ActivityTask() =>
        Ids(task => SubTypeOf(task) == TARGET_ACTIVITY || !TaskIsGetReward(task.ID) && TaskIsShowCondition(task));

    public IEnumerable<int> GetAwardTask() => Ids(task => TaskIsGetReward(task.ID));

    public IEnumerable<int> DayTaskIds() => Ids(task => SubTypeOf(task) == DAY_ACTIVITY);

    /// <summary>
    /// The first in the table's order, or 0 if the kind has no tasks.
    /// </summary>
    public int GetActivityIdByType() => m_taskList.FirstOrDefault()?.ID ?? 0;

    private static ActivitySubType SubTypeOf(NSysActivityList task) => (ActivitySubType)task.SubType;

    /// <summary>
    /// Both ends belong to the window. The hours of the day bind only tasks of the day.
    /// </summary>
    public static bool TaskInTimer(NSysActivityList task)
    {
        int now = NGlobal.MGame.ServerTime();
        int dayTime = NGlobal.MGame.ServerDayTime();
        return now >= task.StartTime && now <= task.EndTime
            && (SubTypeOf(task) != DAY_ACTIVITY || dayTime >= task.DayStartTime && dayTime <= task.DayEndTime);
    }

    private bool HasPointsFor(NSysActivityList task) => TasksForPoints.Contains(task.ID) && manager.TaskActivityCurrentState >= task.Target;

    /// <summary>Common tasks about the same thing share their count.</summary>
    private (ActivitySubType, int Key) PlaceOf(NSysActivityList task) => SubTypeOf(task) switch
    {
        _ when task.Type > LastSharingKind => (COMMON_ACTIVITY, task.ID),
        COMMON_ACTIVITY => (COMMON_ACTIVITY, task.GoldId),
        var own => (own, task.ID),
    };

    /// <summary>
    /// The keys must match those of PlaceOf, or counts are never found. An item with goal 5 goes
    /// under 5 in kind 100, but under its activity's ID in kind 101.
    /// </summary>
    private void Take(ActivityState record)
    {
        foreach (var item in record.StateItem)
            _counted.TryAdd((COMMON_ACTIVITY, (int)Type > LastSharingKind ? item.ActivityId : item.GoldId), item.CompleteState);
        foreach (var item in record.DayStateItem)
            _counted.TryAdd((DAY_ACTIVITY, item.ActivityId), item.CompleteState);
        foreach (var item in record.FunctionListStateItem)
            _counted.TryAdd((TARGET_ACTIVITY, item.ActivityId), item.CompleteState);
        _taken.UnionWith(record.RewardActivityIds);
    }

    private IEnumerable<int> Ids(Func<NSysActivityList, bool> condition) => m_taskList.Where(condition).Select(task => task.ID);
}
