namespace Client.Lua;

/// <summary>Events. Their callbacks run before the reward is taken over, so scripts can still see what is new.</summary>
public static partial class NToLuaInterface
{
    /// <param name="isMainActivity">Asks for all that is on, not just for what waits for this player.</param>
    public static void RequestActivityEvent(bool isMainActivity, Callback callback)
    {
        if (isMainActivity)
        {
            NRequest.RequestSyncEvent(static () => { });
            NRequest.RequestSyncOperActivity();
        }

        NRequest.ActivityEventRequest(callback);
    }

    public static void RequestGetEventRewards(int id, Callback callback) => NRequest.GetEventRewardsRequest(id, reply =>
    {
        callback();
        NRequest.Take(new CommonRewardRes
        {
            PlayerInfo = reply.PlayerInfo,
            OwnedStuffInfo = { reply.StuffInfo },
            OwnedCardInfo = { reply.OwnedCardInfo },
            ShowNewCard = { reply.ShowNewCard },
        });
    });

    public static void RequestEventRewards(int id, Callback<EventRewardResponse> callback) => NRequest.EventRewardsRequest(id, reply =>
    {
        callback(reply);
        NRequest.Take(reply.RewardRes);
    });

    public static void RequestGetOperActivityRewards(int activityItemId, Callback<List<NRewardItemData>> callback) =>
        NRequest.RequestGetOperActivityRewards(activityItemId, callback);
}
