/*
 * Passes the scripts' requests for events to NRequest. Some methods only forward the call with its
 * callback; the others unpack the reply here, update the packages under NGlobal.MGame and hand the
 * reward to NRequest.Take. The order differs and matters to scripts: the event rewards call back
 * before Take, while the ceremony, return, month packet and growth fund replies call back last,
 * when the new state is in place.
 */
namespace Client.Lua;

/// <summary>Events. Their callbacks run before the reward is taken over, so scripts can still see what is new.</summary>
public static partial class NToLuaInterface
{
    /// <param name="isMainActivity">Asks for all that is on, not just for what waits for this player.</param>
    public static void RequestActivityEvent(bool isMainActivity, Callback callback)
    {
        // The callback goes with the last request alone, so it doesn't tell whether the two extra
        // ones have been answered.
        if (isMainActivity)
        {
            NRequest.RequestSyncEvent(static () => { });
            NRequest.RequestSyncOperActivity();
        }

        NRequest.ActivityEventRequest(callback);
    }

    public static void RequestGetEventRewards(int id, Callback callback) => NRequest.GetEventRewardsRequest(id, reply =>
    {
        // The script runs while the packages still lack this reward, so it can compare old with
        // new. Taking the reward first would hide what is new.
        callback();
        // This reply carries its parts side by side, so they are gathered into the one message
        // that Take accepts.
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
        // The script gets the whole reply, again before its reward is taken over.
        callback(reply);
        NRequest.Take(reply.RewardRes);
    });

    public static void RequestGetOperActivityRewards(int activityItemId, Callback<List<NRewardItemData>> callback) =>
        NRequest.RequestGetOperActivityRewards(activityItemId, callback);

    /// <summary>The callback gets 0, or why the reward can't be had.</summary>
    public static void RequestCeremonyGetReward(int sysCeremonyId, Callback<int> callback) => NRequest.RequestCeremonyGetReward(sysCeremonyId, reply =>
    {
        // Hearts are synchronised whatever the result, so a refused request still updates them.
        NRequest.Take(hearts: reply.SyncHeart);
        if (reply.Result == ActivityErrorCode.NONE_ACITIVTY_ERROR)
        {
            // The goal's score is added to the count kept for the score kind, so a goal worth 10
            // raises 30 to 40; an id that the table lacks adds 0. Then the goal is marked as
            // taken. On a refusal neither happens.
            var package = NGlobal.MGame.CeremonyPackage;
            package.DoCeremony((int)ActivityType.NEXT_WEEK_CEREMONY_SCORE, NGlobal.SysCeremonyList[sysCeremonyId]?.Score ?? 0);
            package.SetCeremonyAward(sysCeremonyId);
            NRequest.Take(reply.CommonRes);
        }

        // Runs after success and refusal alike, so the script must look at the number before it
        // shows a reward.
        callback((int)reply.Result);
    });

    /// <summary>The callback gets 0, or why the reward can't be had.</summary>
    public static void RequestReturnGetReward(int sysReturnId, Callback<int> callback) => NRequest.RequestReturnGetReward(sysReturnId, reply =>
    {
        NRequest.Take(hearts: reply.SyncHeart);
        if (reply.Result == ActivityErrorCode.NONE_ACITIVTY_ERROR)
        {
            // Only the mark is set here; unlike a ceremony goal, this one adds no score.
            NGlobal.MGame.PlayerReturnPackage.SetAward(sysReturnId);
            NRequest.Take(reply.CommonRes);
        }

        callback((int)reply.Result);
    });

    /// <summary>Names the player who has brought this one.</summary>
    public static void RequestSaveInvitation(string host, Callback callback) =>
        NRequest.SaveInvitation(NGlobal.MGame.playerInfo.UserId.ToString(System.Globalization.CultureInfo.InvariantCulture), host, _ => callback());

    /// <summary>
    /// Takes no callback, so a script can't learn from this call when the answer has come.
    /// </summary>
    public static void RequestMonthActivityPoint() => NRequest.RequestGetMonthOperActivityDot();

    public static void RequestMonthActivityEvent(Callback callback) => NRequest.RequestGetMonthOperActivity(callback);

    public static void GetMonthPacketRewards(MonthPacketType type, Callback<List<NRewardItemData>> callback) =>
        NRequest.GetMonthPacketRewardsRequest(type, reply =>
        {
            // Reward and hearts go in before the callback, so the script gets the list to show
            // when the player's belongings are already up to date.
            NRequest.Take(reply.CommonRes);
            NRequest.Take(hearts: reply.SyncHeart);
            callback(Rewards(reply.ShowRewards));
        });

    public static void ReqeustGetVipDailyAward(Callback callback) => NRequest.ReqeustGetVipDailyAward(callback);

    public static void RequestPackagePush(int type, Callback callback) => NRequest.RequestPackagePush(type, callback);

    public static void RequestHeroPacketForActorId(int actorId, Callback<int> callback) => NRequest.RequestHeroPacketForActorId(actorId, callback);

    public static void RequestLimitPackage(int type, int equip, Callback callback) => NRequest.RequestLimitPackage(type, equip, callback);

    public static void RequestHeroRibbonPackagPush(Callback callback) => NRequest.ShowHeroPackageReq(callback);

    public static void ChargerUpdateGrowthFundsRequest(Callback callback) => NRequest.ChargerUpdateGrowthFundsRequest(callback);

    public static void RequestGetGrowthFoundationRewards(int id, Callback callback) => NRequest.GetGrowthFoundationRewardsRequest(id, reply =>
    {
        // The fund's counts are replaced first, so a script that redraws in its callback reads the
        // new ones.
        NGlobal.MGame.ActivityPackage.ReplaceFundEntry(reply.CountDatas);
        NRequest.Take(reply.CommonRes);
        callback();
    });

    public static void RequestUseWishingWell(int type, Callback<List<NRewardItemData>> callback) => NRequest.RequestUseWishingWell(type, callback);
}
