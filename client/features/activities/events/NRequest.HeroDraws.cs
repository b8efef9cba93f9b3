/*
 * Sends the requests for drawing, score rewards and rankings, each naming its activity by id.
 * Replies go to the callback and nothing is stored here; only the score reward is taken over at
 * once, so callers of the draw must handle its reply themselves.
 */
namespace Client.Net;

/// <summary>Draws for one hero that run for some days.</summary>
public static partial class NRequest
{
    public static void RequestLimitTimeActivityLotto(int activityId, int lottoType, Callback<LimitTimeActivityLottoResponse> callback) =>
        Send(Rpcs.LimitTimeActivityLotto, new() { ActivityId = activityId, Type = (LimitTimeActivityLottoType)lottoType }, reply => callback(reply));

    /// <summary>Takes the reward of a score.</summary>
    public static void RequestGetStepRewardRequest(int activityId, int step, Callback callback) =>
        Send(Rpcs.GetStepReward, new() { ActivityId = activityId, Step = step }, reply =>
        {
            // Comes before the callback, which can then count on the reward having been handed to
            // Take.
            Take(reply.CommonRes);
            callback();
        });

    public static void RequestGetRealTimeRankingList(int iActivityID, Callback<List<RealTimeRankingInfo>> callBack) =>
        Send(Rpcs.GetRealTimeRankingList, new() { Id = iActivityID }, reply => callBack([.. reply.Info]));

    public static void RequestGetLimitTimeMyRank(int activityID, Callback<GetLimitTimeActivityMyRealTimeScoreResponse> callBack) =>
        Send(Rpcs.GetLimitTimeActivityMyRealTimeScore, new() { ActivityId = activityID }, reply => callBack(reply));
}
