/*
 * Pairs what the client and the server each say about daily tasks, goal weeks, the growth plan and
 * event goals, so that the two can be held against each other. An entry has a name, a reader for
 * the client and a reader for the server; those made with Belief.Once first pick a package, which
 * both readers then receive. The helpers bring both sides into one shape, with progress capped at
 * the target. OfTasks and OfGoals take their ids from client data even when the server's reader
 * calls them, so both dictionaries cover the same ids and differ only in values.
 */
using Client.Features;
using Client.Game;
using Protocol;
using Server;

namespace Trials;

internal static partial class Beliefs
{
    /// <summary>
    /// Can be null. The readers that write Tasks! inside OfTasks rely on OfTasks finding no ids
    /// without a manager, so their delegates don't run then.
    /// </summary>
    private static NManagerTask? Tasks => NGlobal.MTask;

    /// <summary>
    /// The server's reader of "tasks whose rewards wait" starts from the server's own rules, not
    /// from the client's lists, so its keys come from another source than its neighbours'. For the
    /// first weeks, Reached answers first, then the counted state, and a type found in neither
    /// gives 0. Event goals are capped on both sides: a count of 8 for a target of 5 reads as 5, so
    /// counting on past the target makes no difference.
    /// </summary>
    private static Belief[] Goals =>
    [
        new("points of the day", static _ => Tasks?.TaskActivityCurrentState, static server => server.Call.Player.Today.Points),
        new("tasks", static _ => OfTasks(static task => Tasks!.TaskUICompleteState(task)), static server => OfTasks(task => Progress(server.Call, server.Call.Rules.Tasks[task]))),
        new("rewards of tasks taken", static _ => OfTasks(static task => Tasks!.TaskIsGetAward(task)),
            static server => OfTasks(task => server.Call.RecordOf(server.Call.Rules.Tasks[task]).Taken.Contains(task))),
        new("tasks whose rewards wait", static _ => OfTasks(static task => Tasks!.TaskIsComplete(task) && !Tasks.TaskIsGetAward(task)),
            static server => server.Call.Rules.Tasks.Where(static task => Server.Tasks.TypeOf(task) != ActivityType.ACTIVITY_DAY_COUNT)
                .ToDictionary(static task => task.Id, task => TaskRequests.WhyNot(server.Call, task) == ActivityErrorCode.NONE_ACITIVTY_ERROR)),
        new("days signed in", static game => game.SignInPackage is var days ? new[] { days.SignInDays, days.SignTimes, days.SignInAll } : null,
            static server => SignInRequests.State(server.Call) is var days ? new[] { days.RegisterDays, days.TodayRegisterNum, days.RegisterCount } : null),
        new("rewards of ranks that wait", static game => new[] { game.PataPackage.SyncPataAwardsId.Keys.Order(), game.SignInPackage.SignInRewardIDs.Order() },
            static server => new[] { RankingType.ALL_DEMON_TOWER, RankingType.SUM_REGISTER }.Select(type => server.Call.RankingAwards(type).Order())),
        Belief.Once("goals of the first weeks", EarlyWeek,
            static week => OfGoals(week.curCeremonyType, goal => Tasks!.ProgressOf(goal.Type, goal.GoalId, goal.Target, week.GetCeremonyStateByType(goal.Type))),
            static (server, week) => Counted(server.Call, server.Call.EarlyWeek()) is var counted
                ? OfGoals(week.curCeremonyType, goal => server.Call.Reached((ActivityType)goal.Type, goal.GoalId) ?? counted.GetValueOrDefault(goal.Type)) : null),
        Belief.Once("rewards of the first weeks", EarlyWeek, static week => NGlobal.SysCeremonyList.ElementList.Select(static goal => goal.ID).Where(week.GetCeremonyAward),
            static (server, _) => server.Call.Player.Week.Taken.Order()),
        Belief.Once("goals after an absence", Comeback, static week => OfGoals((int)GoalWeekKind.Comeback, goal => week.GetStateByType(goal.Type)),
            static (server, _) => Counted(server.Call, server.Call.Comeback()) is var counted
                ? OfGoals((int)GoalWeekKind.Comeback, goal => counted.GetValueOrDefault(goal.Type)) : null),
        Belief.Once("rewards after an absence", Comeback, static week => NGlobal.SysCeremonyList.ElementList.Select(static goal => goal.ID).Where(week.GetAward),
            static (server, _) => server.Call.Player.Comeback!.Taken.Order()),
        new("growth plan", static game => NGlobal.SysGrowthPlanList.GetAllPlans().Select(static plan => plan.ID).Where(game.ActivityPackage.IsGrowthPlanGeted),
            static server => server.Call.Player.GrowthPlan.Order()),
        new("goals of events", static game => game.OperActivityPackage.GetAllOperActivityIds()
                .SelectMany(id => game.OperActivityPackage.GetOneOperActivityInfoById(id)!.activityItemIds).Select(id => game.BehaviorPackage.GetActivityItemInfoByItemId(id)!)
                .ToDictionary(static goal => goal.Id, static goal => (Math.Min(goal.CurrentCount, goal.TargetCount), goal.IsGotReward)),
            static server => server.Ask(Rpcs.SyncOperActivity, new()).Items.SelectMany(static e => e.Items)
                .ToDictionary(static goal => goal.Id, static goal => (Math.Min(goal.UserTarget, goal.Target), goal.IsGetAward))),
    ];

    /// <summary>The chests of the day follow its points, and some tasks have their hour.</summary>
    private static object OfTasks<T>(Func<int, T> tell) => (Tasks?.ActivityTask() ?? []).Concat(Tasks?.GetAwardTask() ?? []).Distinct()
        .Where(static task => NGlobal.SysActivityList[task]! is var row && row.Type != (int)ActivityType.ACTIVITY_DAY_COUNT && NTask.TaskInTimer(row))
        .ToDictionary(static task => task, tell);

    /// <summary>
    /// The cap has to be here because the server may count further than the task asks: 7 done of a
    /// TARGET of 5 gives 5.
    /// </summary>
    private static int Progress(Call call, Row task) => Math.Min(call.Progress(task), task.Number("TARGET"));

    /// <summary>
    /// The "is var" part matches whatever it gets and only names the package, so the time alone
    /// decides. The end must lie strictly after the server time; a week that ends this very second
    /// already gives null, which tells that there is no week to compare.
    /// </summary>
    private static NDataCeremonyPackage? EarlyWeek(NManagerGame game) =>
        game.CeremonyPackage is var week && week.CeremonyLastTime > game.ServerTime() ? week : null;

    /// <summary>
    /// Works like EarlyWeek, for the package of returning players. While it gives a week, the
    /// server's reader of the taken rewards expects Player.Comeback to be there.
    /// </summary>
    private static NDataReturnPackage? Comeback(NManagerGame game) =>
        game.PlayerReturnPackage is var week && week.ReturnLastTime > game.ServerTime() ? week : null;

    /// <summary>
    /// Keys are cast to int because goals carry their type as a number. ToDictionary throws on a
    /// repeated key, so States must give each activity type at most once. A null week is handed on
    /// to States as it is.
    /// </summary>
    private static Dictionary<int, int> Counted(Call call, GoalWeek? week) =>
        call.States(week).ToDictionary(static goals => (int)goals.ActivityType, static goals => goals.State);

    /// <summary>The rewards for all of them aren't goals themselves, and goods have none.</summary>
    private static object OfGoals(int week, Func<NSysCeremony, int> progress) => NGlobal.SysCeremonyList.ElementList
        .Where(goal => goal.CeremonyType == week && (ActivityType)goal.Type is not (ActivityType.NONE or ActivityType.CEREMONY_OVER_NUM))
        .ToDictionary(static goal => goal.ID, goal => Math.Min(goal.Target, progress(goal)));
}
