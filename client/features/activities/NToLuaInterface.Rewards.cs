namespace Client.Lua;

/// <summary>Rewards that wait for the player.</summary>
public static partial class NToLuaInterface
{
    public static void GetCumulativeRewardsRequest(Callback callback) => NRequest.RequestGetCumulativeRewards(callback);

    /// <summary>The callback runs while the player still looks at the reward, or when the server refuses it.</summary>
    public static void GetRewardsByActivityRequest(int activityId, Callback callback) => TaskReward.Take(
        NGlobal.SysActivityList[activityId] ?? throw new ArgumentOutOfRangeException(nameof(activityId), activityId, "There is no such task."),
        taken: null, () => callback());

    public static void MBecomeDailyRewardsStatueRequest(Callback callback) => NRequest.MBecomeDailyRewardsStatue(callback);

    public static void GetBecomeDailyRewardsRequest(int rewardId, Callback callback) => NRequest.GetBecomeDailyRewards(rewardId, callback);
}
