/*
 * Asks the server for a task's reward and spreads the reply. Stacks and hearts are taken over
 * whatever the result, and so are the points of the day if the reply has them. After that either
 * the caller hears of success, or the manager's record is replaced and a tip is shown.
 */
namespace Client.Net;

/// <summary>The rewards of tasks.</summary>
public static partial class NRequest
{
    private const string NothingToCollect = "2041";

    /// <summary>Takes the reward of a task. The callback learns whether the player has it now.</summary>
    public static void RequestActivityGetAward(int sysActivityId, Callback<bool, PlayerInfo?> callback) =>
        Send(Rpcs.ActivityGetReward, new() { SysActivityId = sysActivityId }, reply =>
        {
            Take(stacks: reply.StuffInfos, hearts: reply.SyncHeart);
            if (reply.HasPlayerCurrentActivity)
                TakeDayPoints(reply.PlayerCurrentActivity);

            if (reply.Result == ActivityErrorCode.NONE_ACITIVTY_ERROR)
            {
                // The task isn't marked as taken here; NManagerTask.CompleteTask does that.
                callback(true, reply.PlayerInfo);
                return;
            }

            NGlobal.MTask?.UpdateTaskState(reply.ActivityState ?? new());
            callback(false, null);
            Views.Tip(NothingToCollect, (int)reply.Result);
        });

    private static void TakeDayPoints(int points)
    {
        NGlobal.MTask?.TaskActivityCurrentState = points;
        NGlobal.MGame.BehaviorPackage.UpdateBehavior((int)ActivityType.ACTIVITY_DAY_COUNT, NIntent.With(("count", points)));
    }
}
