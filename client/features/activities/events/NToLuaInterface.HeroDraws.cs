namespace Client.Lua;

/// <summary>Draws for one hero that run for some days.</summary>
public static partial class NToLuaInterface
{
    /// <summary>The callback gets what was drawn; only then is it taken over.</summary>
    /// <param name="lottoType">1 for one draw, 2 for a free one, 3 for ten.</param>
    /// <param name="getHeroType">1 for the draw with a button of its own, 2 for the chosen one of the others.</param>
    public static void LimitTimeActivityLottoRequest(int activityId, int lottoType, int getHeroType, Callback<List<NRewardItemData>> callback) =>
        NRequest.RequestLimitTimeActivityLotto(activityId, lottoType, reply =>
        {
            var package = NGlobal.MGame.ActivityPackage;
            package.SetShowNewCard(reply.CommonRes?.ShowNewCard ?? []);
            bool free = lottoType == (int)LimitTimeActivityLottoType.SINGLE_LOTTO_FREE;
            if (getHeroType == 1)
                package.TakeDrawn(reply, free);
            else if (getHeroType == 2)
                package.TakeDrawn2(reply, free);
            callback([.. reply.Rewards.Select(NRewardItemData.Of)]);
            if (reply.CommonRes is not { } won)
                return;

            // The scripts present the new heroes.
            NRequest.Take(won.PlayerInfo, won.OwnedStuffInfo, won.OwnedCardInfo);
            foreach (var hero in won.ShowNewCard)
                NGlobal.MGame.WeaponPackage.InitActorWeaponInfo(hero.WeaponInfos ?? new());
        });

    public static void RequestGetStepReward(int activityId, int step, Callback callback) => NRequest.RequestGetStepRewardRequest(activityId, step, callback);

    public static void RequestGetRealTimeRankingList(int iActivityID, Callback<List<RealTimeRankingInfo>> callback) =>
        NRequest.RequestGetRealTimeRankingList(iActivityID, callback);

    public static void GetLimitTimeMyRankRequest(int activityId, Callback<int> callback) =>
        NRequest.RequestGetLimitTimeMyRank(activityId, reply => callback(reply.Rank));
}
