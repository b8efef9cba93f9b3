namespace Client.Net;

/// <summary>The gifts of VIP levels.</summary>
public static partial class NRequest
{
    /// <summary>Asks which gifts of the VIP levels were taken.</summary>
    public static void RequestVipPanel(Callback callBack) => Send(Rpcs.SyncVipGiftPacks, new(), reply =>
    {
        TakeGiftPacks(reply.VipGiftPacks);
        callBack();
    });

    /// <summary>Takes the day's gift of the player's VIP level. It is the player's when the panel that shows it has closed.</summary>
    public static void ReqeustGetVipDailyAward(Callback callback) => Send(Rpcs.GetVipDailyAward, new(), reply =>
    {
        var (game, rewards) = (NGlobal.MGame, reply.Rewards ?? new());
        game.RewardVipDaily = game.Vip.VipLevel;
        NContainerLobby.Instance?.OpenRewardInfo(RewardGains.Of(rewards, CommonAwardType.GOLD, CommonAwardType.RMB), ERewardTip.Box, () => Take(rewards));
        callback();
    });

    public static void RequestVipBuyGiftPacks(int vipRank, Callback<BuyVipGiftPacksResponse> callBack) =>
        Send(Rpcs.BuyVipGiftPacks, new() { VipRank = vipRank }, reply =>
        {
            TakeGiftPacks(reply.VipGiftPacks);
            callBack(reply);
        });

    private static void TakeGiftPacks(string states) => NGlobal.MGame.VipGiftPacksState = [.. states.Select(state => state - '0')];
}
