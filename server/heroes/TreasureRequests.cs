/*
 * Shows treasures, raises them level by level and breaks spare things down for what the tables
 * yield. A request may name a treasure or one of its parts; TreasureOf finds the treasure for
 * both. Levels are kept per item in the player's Treasures, which Raise changes and from which the
 * replies work out their gains, so a level must be stored before its reply is built. Breaking down
 * touches the stock, not the levels.
 */
namespace Server;

/// <summary>Treasures: raised with things found on the way, which can also be broken down to coins.</summary>
internal static class TreasureRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.OpenTreasurePage, (call, _) => new OpenTreasurePageResponse { TreasureInfoList = { call.Rules.Treasures.Select(call.Info) } });
        table.Add(Rpcs.TreasureInfoList, (call, request) => call.Info(TreasureOf(call, request.ItemId)));
        table.Add(Rpcs.TreasureRankUp, Raise);
        table.Add(Rpcs.TreasureDecompose, BreakDown);
        table.Add(Rpcs.PlayerCardTreasureProperty, (call, request) => new PlayerCardTreasurePropertyResponse
        {
            // Empty places and heroes who are only lent have no treasures.
            CardTreasureProperty = call.TreasureGains(call.Player.Heroes.Where(hero => request.PlayerCardIds.Contains(hero.Id))),
        });
    }

    private static TreasureRankUpResponse Raise(Call call, TreasureRankUpRequest request)
    {
        call.Need(EFunctionType.Treasure);
        var levels = call.Player.Treasures;
        var item = request.ItemId;
        var treasure = TreasureOf(call, item);
        var next = levels.GetValueOrDefault(item) + 1;
        // The client names the level it wants, so a request repeated after success is refused
        // instead of paid twice: at level 3 only 4 is accepted, and then only 5.
        if (request.Level != next)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"level {request.Level} of {item}");
        if (call.Rules.TreasurePrices.FirstOrDefault(row => row.Number("ITEM_ID") == item && row.Number("LEVEL") == next) is not { } price)
            throw new RefusedException(ErrorCode.MAX_LEVEL);
        // Only the treasure itself waits for its parts: to go from 2 to 3 it needs each of them at
        // 3 or more. A part passes without this check.
        if (item == treasure.Number("ITEM_ID") && treasure.Numbers("NEED_ITEM_LIST").Any(part => levels.GetValueOrDefault(part) < next))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "its parts come first");

        call.Pay(Awards.Of(price.Numbers("RANK_UP_NEED_ITEMS")));
        levels[item] = next;
        // Counts only the step from 0 to 1, for parts as well as whole treasures.
        if (next == 1)
            call.Count(ActivityType.ACTIVATE_SHENGDIAN);
        var gains = call.Gains();
        gains.OwnedCardInfo.Add(call.Player.Heroes.Select(call.Card));
        return new TreasureRankUpResponse { Treasure = call.Unit(item), Res = gains };
    }

    private static TreasureDecomposeResponse BreakDown(Call call, TreasureDecomposeRequest request)
    {
        call.Need(EFunctionType.Treasure);
        foreach (var thing in request.Items.Where(static thing => thing.Count != 0))
        {
            var yield = call.Rules.TreasureCoins.FirstOrDefault(row => row.Number("ITEM_ID") == thing.ItemId)
                ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{thing.ItemId} can't be broken down");
            call.Player.Take(thing.ItemId, thing.Count);
            // The yield is per piece: 3 pieces at 50 each give 150.
            call.Give(Awards.Of(yield.Numbers("BREAK_DOWN_ITEMS")).Select(award => award with { Count = award.Count * thing.Count }));
        }

        return new TreasureDecomposeResponse { Res = call.Gains() };
    }

    /// <summary>
    /// Matches a treasure by its own number or by that of a part, so callers must compare the
    /// numbers themselves to tell which was meant.
    /// </summary>
    private static Row TreasureOf(Call call, int item) =>
        call.Rules.Treasures.FirstOrDefault(row => row.Number("ITEM_ID") == item || row.Numbers("NEED_ITEM_LIST").Contains(item))
        ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no treasure {item}");
}
