/*
 * Tells the client the state of the tasks, pays out their rewards, and settles what a past day has
 * left. WhyNot decides for both Reward and EndDay whether a task can be taken, and the Taken set
 * of the task's record keeps it from being paid twice. Reward gives everything to the player at
 * once, while EndDay gives only the day's points and hands the other awards to its caller.
 * LeftOfPasses only reckons awards and changes nothing.
 */
using System.Globalization;
using static Protocol.ActivityErrorCode;
using static Protocol.ActivitySubType;
using static Protocol.ActivityType;

namespace Server;

/// <summary>Tells how far the tasks are, and gives each reward once, to whoever has earned it.</summary>
internal static class TaskRequests
{
    /// <summary>Of the kinds after this one, each task is told by itself among the common ones, whatever list shows it.</summary>
    private const int LastSharingKind = 100;

    /// <summary>
    /// Stands in for the time of day in EndDay, so tasks whose hours ended well before midnight are
    /// not paid afterwards.
    /// </summary>
    private static readonly TimeSpan LastMoment = new(23, 59, 59);

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.SyncUserRewards, (call, _) =>
        {
            // Has to come before States, because Progress reads the mastered kinds and the counts
            // that this call may raise.
            call.NoteMastered();
            return States(call);
        });
        table.Add(Rpcs.ActivityGetReward, Reward);
    }

    /// <summary>One record for each kind of task. The client shows no tasks of kinds without one.</summary>
    public static SyncUserRewardsResponse States(Call call) =>
        new() { ActivityStates = { call.Rules.Tasks.Select(Tasks.TypeOf).Distinct().Select(type => State(call, type)) } };

    /// <summary>Takes the rewards that could still have been taken in the day's last moment. Tasks bring points, so the chests come after them.</summary>
    public static List<Award> EndDay(Call call)
    {
        var left = new List<Award>();
        // False sorts before true and the sort is stable, so the chests come last and the rest
        // keep the table's order. WhyNot runs inside the loop and therefore sees the points that
        // earlier tasks have just brought.
        foreach (var task in call.Rules.Tasks.Where(static task => Tasks.SubTypeOf(task) == DAY_ACTIVITY).OrderBy(static task => Tasks.TypeOf(task) == ACTIVITY_DAY_COUNT))
        {
            if (WhyNot(call, task, LastMoment) != NONE_ACITIVTY_ERROR)
                continue;

            // Also opens later tasks in this loop that name this one in PRE_SYS_ACTIVITY_ID.
            call.RecordOf(task).Taken.Add(task.Id);
            var rewards = RewardsOf(call, task).ToLookup(Awards.IsDayPoint);
            call.Give(rewards[true]);
            left.AddRange(rewards[false]);
        }

        return left;
    }

    /// <summary>What passes pay for the days since the player's last one. They are tasks of the day, for which nobody came.</summary>
    public static IEnumerable<Award> LeftOfPasses(Call call) =>
        from task in call.Rules.Tasks
        let end = Tasks.TypeOf(task) switch
        {
            MONTH_AWARDS => Math.Min(call.DayOf(call.Player.Store.MonthPass), call.Today),
            LIFE_LONG_CARD when call.Player.Store.LifePass => call.Today,
            _ => 0,
        }
        let days = end - call.Player.Today.Day - 1
        where days > 0
        from award in Awards.Of(task)
        select award with { Count = award.Count * (int)days };

    private static ActivityState State(Call call, ActivityType type)
    {
        // A task of the day whose type is 101 is grouped as a common one, but RecordOf still goes
        // by its real subtype, so its count and its taking stay in the day's record. A lookup
        // gives an empty group for a missing key, so a list without tasks is simply empty.
        var tasks = call.Rules.Tasks.Where(task => Tasks.TypeOf(task) == type).ToLookup(task => (int)type > LastSharingKind ? COMMON_ACTIVITY : Tasks.SubTypeOf(task));
        return new ActivityState
        {
            ActivityType = type,
            RewardActivityIds = { tasks.SelectMany(group => group).Where(task => IsTaken(call, task)).Select(task => task.Id) },
            StateItem =
            {
                tasks[COMMON_ACTIVITY].Select(task => new ActivityStateItem { ActivityId = task.Id, GoldId = task.Number("GOAL_ID"), CompleteState = call.Progress(task) }),
            },
            DayStateItem = { tasks[DAY_ACTIVITY].Select(task => new ActivityDayStateItem { ActivityId = task.Id, CompleteState = call.Progress(task) }) },
            FunctionListStateItem = { tasks[TARGET_ACTIVITY].Select(task => new FunctionListStateItem { ActivityId = task.Id, CompleteState = call.Progress(task) }) },
        };
    }

    private static ActivityGetRewardResponse Reward(Call call, ActivityGetRewardRequest request)
    {
        // An id without a row ends here with the table's RefusedException. The refusals of WhyNot
        // are ordinary answers instead, which carry the present state of the task's kind.
        var task = call.Rules.Tasks[request.SysActivityId];
        var response = new ActivityGetRewardResponse { Result = WhyNot(call, task) };
        if (response.Result != NONE_ACITIVTY_ERROR)
        {
            response.ActivityState = State(call, Tasks.TypeOf(task));
            return response;
        }

        call.RecordOf(task).Taken.Add(task.Id);
        call.Give(RewardsOf(call, task));
        response.PlayerInfo = call.Profile();
        response.PlayerCurrentActivity = call.Player.Today.Points;
        response.SyncHeart = call.Hearts();
        response.StuffInfos.Add(call.Changed());
        return response;
    }

    /// <summary>At the highest level there is something else for the experience.</summary>
    private static IEnumerable<Award> RewardsOf(Call call, Row task)
    {
        var rewards = Awards.Of(task);
        if (call.Player.Level < call.Rules.PlayerLevels.Max(level => level.Id) || !rewards.Any(IsExperience))
            return rewards;

        // However many awards of experience the task has, this single one takes their place; its
        // other awards stay.
        var instead = new Award((CommonAwardType)task.Number("AWARD_TYPE_REPLACE_EXP"), task.Number("AWARD_ID_REPLACE_EXP"), task.Number("AWARD_COUNT_REPLACE_EXP"));
        return rewards.Where(reward => !IsExperience(reward)).Append(instead);

        static bool IsExperience(Award reward) => reward.Type == CommonAwardType.EXP;
    }

    public static ActivityErrorCode WhyNot(Call call, Row task) => WhyNot(call, task, call.LocalTime.TimeOfDay);

    /// <summary>
    /// The first reason that applies is the answer, so the order decides what the player is told: a
    /// task that lacks both rank and progress gives NOT_RANK_REQ.
    /// </summary>
    private static ActivityErrorCode WhyNot(Call call, Row task, TimeSpan hour)
    {
        // In both columns 0 means that nothing is required.
        int first = task.Number("PRE_SYS_ACTIVITY_ID"), level = task.Number("PRE_SYS_LEVEL_ID");
        return IsTaken(call, task) ? HAVE_COMPLETE_THIS_ACTIVITY
            : call.Player.Level < task.Number("PRE_USER_RANK") ? NOT_RANK_REQ
            : level != 0 && !call.Player.Stars.ContainsKey(level) ? NOT_LEVEL_REQ
            : first != 0 && !IsTaken(call, call.Rules.Tasks[first]) ? NOT_PRE_ACTIVITY_OVER
            : Tasks.SubTypeOf(task) == DAY_ACTIVITY && !IsOpen(task, hour) ? NOT_DAY_AT_RIGHT_TIME
            : call.Progress(task) < task.Number("TARGET") ? NOT_COMPLETE_THIS_ACTIVITY
            : NONE_ACITIVTY_ERROR;
    }

    private static bool IsTaken(Call call, Row task) => call.RecordOf(task).Taken.Contains(task.Id);

    private static bool IsOpen(Row task, TimeSpan hour)
    {
        // Both ends belong to the open time, and Call.Lag is added to the end, so a request that
        // comes slightly late still counts.
        return hour >= Hour("DAY_START_TIME") && hour <= Hour("DAY_END_TIME") + Call.Lag;

        TimeSpan Hour(string column) => TimeSpan.Parse(task[column], CultureInfo.InvariantCulture);
    }
}
