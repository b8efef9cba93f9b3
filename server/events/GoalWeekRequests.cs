/*
 * Takes rewards for the goals of the early weeks and of the comeback week; both requests go
 * through GoalWeeks.TakeGoal and differ only in the week they pass.
 */
namespace Server;

/// <summary>Gives the rewards of a player's own weeks.</summary>
internal static class GoalWeekRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.CeremonyGetReward, (call, request) =>
        {
            // The week may be null; TakeGoal then answers NOT_HAVE_THIS_ACTIVITY and the state
            // stays empty, so nothing is thrown for it.
            var (week, goal) = (call.EarlyWeek(), call.Rules.WeekGoals[request.SysCeremonyId]);
            var result = call.TakeGoal(week, goal);
            return new CeremonyGetRewardResponse { Result = result, CeremonyState = State(call, week, goal), CommonRes = call.Gains(), SyncHeart = call.Hearts() };
        });
        table.Add(Rpcs.ReturnGetReward, (call, request) =>
        {
            var (week, goal) = (call.Comeback(), call.Rules.WeekGoals[request.SysReturnId]);
            var result = call.TakeGoal(week, goal);
            return new ReturnGetRewardResponse { Result = result, CeremonyState = State(call, week, goal), CommonRes = call.Gains(), SyncHeart = call.Hearts() };
        });
    }

    /// <summary>
    /// Called after TakeGoal, so that a goal just taken is already among the rewarded ones.
    /// </summary>
    private static CeremonyState? State(Call call, GoalWeek? week, Row goal) => week == null ? null : call.State(week, GoalWeeks.TypeOf(goal));
}
