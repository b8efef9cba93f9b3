/*
 * Answers the request to turn a wheel and reports prices, free turns and counters of the wheels.
 * Turn looks up the action for the requested kind in WheelTurns.All, lets it take the payment and
 * hand out prizes, and then builds the rest of the response from the player's changed state. State
 * reads the same wheels and counters but changes nothing.
 */
namespace Server;

/// <summary>The wheels of fortune. Those for weapons and treasures open with their features, and bring something for sure every so many turns.</summary>
internal static class WheelRequests
{
    public static void Add(RequestTable table) => table.Add(Rpcs.Lotto, Turn);

    public static SyncLottoTimeResponse State(Call call)
    {
        // Each wheel has one price for a single turn and one for many. For treasures the many are
        // five, though the field is still called Ten.
        var (gold, diamond, weapon, treasure, vip) = call.Economy.Wheels;
        return new SyncLottoTimeResponse
        {
            SecsToGoldFree = FreeTurns.SecondsToGold(call),
            SecsToRmbFreeSecs = FreeTurns.SecondsToDiamond(call),
            SecsToHolyWeaponFreeSecs = FreeTurns.SecondsToWeapon(call),
            SecsToTreasureFreeSecs = FreeTurns.SecondsToTreasure(call),
            LottoAwards =
            {
                new LottoAwards
                {
                    // Sale works in whole tenths: a single price of 100 and 900 for ten give 9000
                    // / 1000 = 9. The divisor is at least 1, so a single price of 0 doesn't divide
                    // by zero.
                    LottoType = LottoType.LottoGold, SinglePrice = gold.Single, TenPrice = gold.Ten, SaleCoefficient = Sale(gold),
                    MaxFreeCount = gold.FreeEachDay, DailyCount = call.Player.Today.FreeGoldTurns,
                },
                new LottoAwards
                {
                    LottoType = LottoType.LottoRMB, SinglePrice = diamond.Single, TenPrice = diamond.Ten, SaleCoefficient = Sale(diamond),
                    MaxFreeCount = diamond.FreeEachDay, RmbOneCommonTime = call.Player.DiamondTurns, RmbTenCommonTime = call.Player.DiamondTens,
                },
                new LottoAwards
                {
                    LottoType = LottoType.LottoHolyWeapon, SinglePrice = weapon.Single, TenPrice = weapon.Ten, SaleCoefficient = Sale(weapon),
                    MaxFreeCount = weapon.FreeEachDay, HolyWeaponOneCommonTime = call.Player.WeaponTurns, HolyWeaponTenCommonTime = call.Player.WeaponTens,
                },
                new LottoAwards
                {
                    LottoType = LottoType.LottoTreasure, SinglePrice = treasure.Single, TenPrice = treasure.Ten,
                    SaleCoefficient = Sale(treasure, WheelTurns.Five),
                    MaxFreeCount = treasure.FreeEachDay, TreasureOneCommonTime = call.Player.TreasureTurns,
                },
                new LottoAwards { LottoType = LottoType.LottoVIP, SinglePrice = vip.Single, TenPrice = vip.Ten, SaleCoefficient = vip.Ten / Math.Max(1, vip.Single) },
            },
        };
    }

    private static LottoResponse Turn(Call call, LottoRequest request)
    {
        var response = new LottoResponse();
        // The kind comes from the client, so one without an action is refused before anything is
        // paid or drawn.
        if (!WheelTurns.All.TryGetValue(request.LottoRPCType, out var turn))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{request.LottoRPCType}");

        // Has to run first: it adds the items won to the response and changes the player, and all
        // that follows reads the outcome.
        turn(call, response);
        response.OwnedCardInfo.Add(call.NewCards());
        response.ShowNewCard.Add(call.Player.NewHeroes);
        // Counts the items and new cards listed in the response, not the turns that were asked
        // for.
        call.Count(ActivityType.LOTTO_COUNT, response.LottoStuff.Count + response.ShowNewCard.Count);
        response.PlayerInfo = call.Profile();
        response.StuffInfo.Add(call.Changed());
        // The client always takes over this stack, even if nothing has changed in it.
        response.MainStuffInfo = call.Stack(call.Economy.Wheels.Diamond.Ticket);
        // Read after the turn, because a free one has just moved the counters and the pause that
        // these depend on.
        response.SecsToGoldFree = FreeTurns.SecondsToGold(call);
        response.SecsToRmbFreeSecs = FreeTurns.SecondsToDiamond(call);
        response.SecsToHolyWeaponFreeSecs = FreeTurns.SecondsToWeapon(call);
        response.SecsToTreasureFreeSecs = FreeTurns.SecondsToTreasure(call);
        return response;
    }

    /// <summary>The tenths of their single prices that many turns at once cost. Single ones may be free.</summary>
    private static int Sale(Wheel wheel, int turns = WheelTurns.Ten) => wheel.Ten * 10 / Math.Max(1, wheel.Single * turns);
}
