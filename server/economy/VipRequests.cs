namespace Server;

/// <summary>VIPs: whoever has bought many diamonds may do more, and gets gifts.</summary>
internal static class VipRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.SyncVipGiftPacks, (call, _) => new SyncVipGiftPacksResponse { VipGiftPacks = Gifts(call) });
        table.Add(Rpcs.BuyVipGiftPacks, TakeGifts);
        table.Add(Rpcs.GetVipDailyAward, (call, _) => new() { Rewards = TakeGiftOfDay(call) });
    }

    public static VipInfo Vip(this Call call) => new() { VipLevel = call.VipLevel(), VipRmb = call.Player.Store.Diamonds };

    public static int VipLevel(this Call call) => call.VipLevelOf(call.Player);

    public static int VipLevelOf(this Call call, Player player) =>
        call.Rules.VipLevels.Where(level => level.Number("RMB") <= player.Store.Diamonds).Max(level => level.Number("VIP_LEVEL"));

    /// <summary>How often the player may do something.</summary>
    public static int May(this Call call, Privilege what) => call.Rules.Privilege(call.VipLevel(), what);

    /// <summary>The day's gift for VIPs, until it is taken. Whoever rises on the same day gets the higher level's gift as well.</summary>
    public static IEnumerable<Award> GiftOfDay(Call call) => call.VipLevel() is var level && level <= call.Player.Today.VipGift ? []
        : Awards.Of(call.Rules.VipAwards.First(row => row.Number("VIP_RANK") == level).Numbers("AWARDS"));

    private static CommonRewardRes TakeGiftOfDay(Call call)
    {
        Award[] gift = [.. GiftOfDay(call)];
        if (gift.Length == 0)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"the day's gift of VIP {call.VipLevel()}");

        call.Player.Today.VipGift = call.VipLevel();
        call.Give(gift);
        return call.Gains();
    }

    /// <summary>For each level a 1 if its gifts were taken, or a 0.</summary>
    private static string Gifts(Call call) => string.Concat(call.Rules.VipLevels.Select(level => level.Number("VIP_LEVEL")).Where(level => level > 0).Order()
        .Select(level => call.Player.Store.Gifts.Contains(level) ? '1' : '0'));

    private static BuyVipGiftPacksResponse TakeGifts(Call call, BuyVipGiftPacksRequest request)
    {
        if (request.VipRank < 1 || request.VipRank > call.VipLevel() || !call.Player.Store.Gifts.Add(request.VipRank))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"gifts of VIP {request.VipRank}");

        var level = call.Rules.VipLevels.First(level => level.Number("VIP_LEVEL") == request.VipRank);
        call.Player.PayDiamonds(level.Number("AWARD_BUY_SOLD_RMB"));
        call.Give(Awards.Of(level));
        return new() { VipGiftPacks = Gifts(call), Res = call.Gains() };
    }
}
