/*
 * Trades diamonds for other money, a limited number of times a day for each type. Grant checks
 * that the type is open, counts the wish, finds its price and pays out; the counts lie in the
 * player's Today.
 */
namespace Server;

/// <summary>The wishing well: diamonds go in, other money comes out. The first wish of a day is free.</summary>
internal static class WellRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GetWishingWellInfo, (call, _) => State(call));
        table.Add(Rpcs.UseWishingWell, Grant);
    }

    public static GetWishingWellInfoResponse State(Call call) => new()
    {
        WishingWellInfo = { call.Player.Today.Wishes.Select(wish => new OneWishingWellTodayUseCount { Type = wish.Key, UseCount = wish.Value }) },
    };

    private static UseWishingWellResponse Grant(Call call, UseWishingWellRequest request)
    {
        // The place is shared by three setting lists, which must stay in the same order: types,
        // their features and their privileges.
        int place = Array.IndexOf(call.Rules.SettingList("wishing_well_open_type"), (int)request.Type);
        if (place < 0 || !IsOpen(call, place))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"a wish for {request.Type}");

        var wishes = call.Player.Today.Wishes;
        int wish = wishes[request.Type] = wishes.GetValueOrDefault(request.Type) + 1;
        // Prices go by the number of the wish, starting at 1: the third of a type needs the row
        // with COUNT 3. A missing row ends the wishes just as the privilege's limit does.
        var price = call.Rules.WellPrices.FirstOrDefault(row => row.Number("TYPE") == (int)request.Type && row.Number("COUNT") == wish);
        if (price == null || wish > call.May((Privilege)call.Rules.SettingList("wishing_well_open_type_to_vip_function_id")[place]))
            throw new RefusedException(ErrorCode.NOT_BUY_MORE);

        var (amount, perLevel) = call.Economy.Well[request.Type];
        // With 1000 and 50 per level, level 20 gets 2000.
        var gain = new Award(request.Type, 0, amount + perLevel * call.Player.Level);
        call.Player.PayDiamonds(price.Number("COST_DIAMOND"));
        call.Give([gain]);
        call.Count(ActivityType.MINT_DAY_COUNT);
        return new() { Type = request.Type, PlayerInfo = call.Profile(), Reward = { gain.AsItem() } };
    }

    /// <summary>Each money is open when the feature that it belongs to is.</summary>
    private static bool IsOpen(Call call, int place) => call.Has((EFunctionType)call.Rules.SettingList("wishing_well_open_type_to_function_id")[place]);
}
