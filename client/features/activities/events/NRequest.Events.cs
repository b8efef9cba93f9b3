using static Protocol.CommonAwardType;

namespace Client.Net;

/// <summary>The events of the activity window.</summary>
public static partial class NRequest
{
    private const int Loaded = 1;
    private const int LastFirstDay = 7;
    private const string NotDoneYet = "2141", EventIsOver = "2142";

    /// <summary>Loads the events once after each login.</summary>
    public static void SyncLocalPlayerEventRequest(Callback callback) => ActivityEventRequest(() =>
    {
        NGlobal.MGame.ActivityPackage.IsOpened = Loaded;
        callback();
    });

    public static void ActivityEventRequest(Callback callBack) => Send(Rpcs.GetPlayerEvent, new(), reply =>
    {
        var package = NGlobal.MGame.ActivityPackage;
        var events = reply.PlayerEvent.ToList();
        events.Sort(NDataActivityPackage.ComparePlayerEvent);
        package.SetData(events);
        package.IsTodayFinish = reply.TodayFinished;
        callBack();
    });

    /// <summary>Takes the gift of an event. There is no callback when it can't be had.</summary>
    public static void GetEventRewardsRequest(int id, Callback<GetPlayerEventRewardResponse> callback) =>
        Send(Rpcs.GetPlayerEventReward, new() { Id = id }, reply =>
        {
            if (reply.Result is ActivityErrorCode.NOT_COMPLETE_THIS_ACTIVITY or ActivityErrorCode.NOT_HAVE_THIS_ACTIVITY)
            {
                Views.Tip(reply.Result == ActivityErrorCode.NOT_COMPLETE_THIS_ACTIVITY ? NotDoneYet : EventIsOver);
                return;
            }

            NGlobal.MGame.ActivityPackage.ReplacePlayerEventInfo(reply.PlayerEvent ?? new());
            if (reply.PlayerEvent is { Type: (int)PlayerEventType.FirstDays, Target: LastFirstDay })
                NManagerPlatform.Instance.RatedGame("FirstEnterEightDays7", 2);
            callback(reply);
        });

    public static void RequestSyncEvent(Callback callback) => Send(Rpcs.SyncEvent, new(), reply =>
    {
        NGlobal.MGame.ActivityPackage.SetSyncEvents(reply);
        callback();
    });

    /// <summary>Buys, swaps or takes something of an event. The caller takes over the reward.</summary>
    public static void EventRewardsRequest(int eventId, Callback<EventRewardResponse> callback) =>
        Send(Rpcs.EventReward, new() { EventId = eventId }, reply =>
        {
            var package = NGlobal.MGame.ActivityPackage;
            if (reply.ContinueDayItems is { } day)
                package.ReplaceSyncEventContinueDay0(day);
            else if (reply.Items is { } thing)
                package.ReplaceSyncEventItem0(thing);
            else if (reply.PurchaseOneTime is { } purchase)
                package.ReplaceSyncPurchaseOneTime(purchase);
            callback(reply);
        });

    public static void RequestSyncOperActivity() => Send(Rpcs.SyncOperActivity, new(), NGlobal.MGame.OperActivityPackage.SyncOperActivityInfo);

    public static void RequestGetMonthOperActivity(Callback callback) => Send(Rpcs.GetMonthOperActivity, new(), reply =>
    {
        NGlobal.MGame.SkinoperActivityPackage.SyncOperActivityInfo(reply);
        callback();
    });

    /// <summary>Asks whether something of the month's activity can be taken.</summary>
    public static void RequestGetMonthOperActivityDot() => Send(Rpcs.GetMonthOperActivityDot, new(), reply =>
    {
        NGlobal.MGame.SkinoperActivityPackage.bMonthOperActivityDot = reply.IsDot;
        NForestRoot.Broadcast("_MonthActivityPoint", reply.IsDot);
    });

    /// <summary>Takes the reward of a goal. The callback learns what is new.</summary>
    public static void RequestGetOperActivityRewards(int activityItemId, Callback<List<NRewardItemData>> callBack) =>
        Send(Rpcs.GetOperActivityRewards, new() { Id = activityItemId }, reply =>
        {
            NGlobal.MGame.BehaviorPackage.GetActivityItemInfoByItemId(activityItemId)?.IsGotReward = true;
            var gains = RewardGains.Of(reply.Data ?? new(), GOLD, REMOTE_CURRENCY, RMB);
            Take(reply.Data);
            Take(hearts: reply.SyncHeart);
            callBack(gains);
        });

    /// <summary>Takes the reward for some days of play. The caller takes it over.</summary>
    public static void GetGrowthPlan(int sysGrowthPlanId, Callback<GetGrowthPlanResponse> callback) =>
        Send(Rpcs.GetGrowthPlan, new() { GrowthPlanId = sysGrowthPlanId }, reply => callback(reply));

    public static void ChargerUpdateGrowthFundsRequest(Callback callback) => Send(Rpcs.SyncGrowthFoundation, new(), reply =>
    {
        NGlobal.MGame.ActivityPackage.InitGrowingFunds(reply.GrowthFoundationData);
        callback();
    });

    /// <summary>Takes what an entry of a fund pays. The caller takes it over.</summary>
    public static void GetGrowthFoundationRewardsRequest(int id, Callback<GetGrowthFoundationResponse> callback) =>
        Send(Rpcs.GetGrowthFoundation, new() { Id = id }, reply => callback(reply));
}
