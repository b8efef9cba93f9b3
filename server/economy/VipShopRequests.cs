namespace Server;

/// <summary>The shop for VIPs, which opens for a while to others who have played a lot on a day.</summary>
internal static class VipShopRequests
{
    private const int OpenSeconds = 3600;

    public static void Add(RequestTable table) => table.Add(Rpcs.VipShopShow, static (call, _) =>
    {
        var (player, rules) = (call.Player, call.Rules);
        if (!IsAlwaysOpen(call) && !HasOpenedToday(call) && player.Level >= rules.Setting("vip_shop_lv_limit") && player.Today.HeartsSpent >= rules.Setting("vip_shop_hearts_limit"))
            player.VipShopEnd = call.Now + OpenSeconds;
        return new() { EndSecs = SecondsLeft(call) };
    });

    public static SyncVipShop VipShop(this Call call) => new()
    {
        IsShow = SecondsLeft(call) > 0, EndSecs = SecondsLeft(call), IsSendToday = HasOpenedToday(call),
    };

    public static void CheckVipShop(this Call call, ShopPageType page)
    {
        if (page == ShopPageType.VIP_SHOP && !IsAlwaysOpen(call) && SecondsLeft(call) == 0)
            throw new RefusedException(ErrorCode.VIP_SHOP_OVER_TIME);
    }

    private static bool IsAlwaysOpen(Call call) => call.VipLevel() >= call.Rules.Setting("vip_shop_vipLv_limit");

    private static bool HasOpenedToday(Call call) => call.DayOf(call.Player.VipShopEnd - OpenSeconds) >= call.DayOf(call.Now);

    /// <summary>The hour goes on when a new day begins.</summary>
    private static int SecondsLeft(Call call) => (int)Math.Clamp(call.Player.VipShopEnd - call.Now, 0, OpenSeconds);
}
