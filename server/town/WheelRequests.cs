/*
 * Turns the wheels for the client and tells when the next free turns come. Turn checks that a turn
 * is free or takes its price, draws, and then fills the rest of the answer from what has changed.
 * The Draw methods share one weighted choice, while the counters of turns in the player decide
 * when a hero or a sure prize takes its place. Free turns are counted in the player's Today, and
 * the SecondsToFree methods turn these counts into waiting times, of which 0 means free now.
 */
namespace Server;

/// <summary>The wheels of fortune. Those for weapons and treasures open with their features, and bring something for sure every ten turns.</summary>
internal static class WheelRequests
{
    /// <summary>
    /// The treasure wheel sells five turns at once where the others sell ten, and its Ten is the
    /// price of those five.
    /// </summary>
    private const int TenTurns = 10, FiveTurns = 5;
    private const int SureEvery = 10;
    private const int HeroEvery = 10;
    /// <summary>
    /// Sent instead of a waiting time when the day's free gold turns are used up. It must differ
    /// from 0, which would mean a free turn.
    /// </summary>
    private const int NotToday = -9;

    public static void Add(RequestTable table) => table.Add(Rpcs.Lotto, Turn);

    public static SyncLottoTimeResponse State(Call call)
    {
        var (gold, diamond, weapon, treasure, vip) = call.Economy.Wheels;
        return new SyncLottoTimeResponse
        {
            SecsToGoldFree = SecondsToFreeGold(call),
            SecsToRmbFreeSecs = SecondsToFreeDiamond(call),
            SecsToHolyWeaponFreeSecs = SecondsToFreeWeapon(call),
            SecsToTreasureFreeSecs = SecondsToFreeTreasure(call),
            LottoAwards =
            {
                new LottoAwards
                {
                    // Sale counts in whole tenths and drops the remainder: with a single price of
                    // 100 and a ten price of 950, it is 9500 / 1000 = 9.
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
                    SaleCoefficient = Sale(treasure, FiveTurns),
                    MaxFreeCount = treasure.FreeEachDay, TreasureOneCommonTime = call.Player.TreasureTurns,
                },
                new LottoAwards { LottoType = LottoType.LottoVIP, SinglePrice = vip.Single, TenPrice = vip.Ten, SaleCoefficient = vip.Ten / vip.Single },
            },
        };
    }

    private static LottoResponse Turn(Call call, LottoRequest request)
    {
        var response = new LottoResponse();
        switch (request.LottoRPCType)
        {
            case LottoRPCType.LottoGoldFree:
                // The check reads the counter that the next line raises, so it has to come first;
                // the other way round, the last free turn of the day would be refused.
                TakeFree(SecondsToFreeGold(call));
                call.Player.Today.FreeGoldTurns++;
                Draw(call, call.Economy.Wheels.Gold, 1, response);
                break;
            case LottoRPCType.LottoGoldOne:
                Pay(call, call.Economy.Wheels.Gold, 1, call.Player.PayGold);
                Draw(call, call.Economy.Wheels.Gold, 1, response);
                break;
            case LottoRPCType.LottoGoldTen:
                Pay(call, call.Economy.Wheels.Gold, TenTurns, call.Player.PayGold);
                Draw(call, call.Economy.Wheels.Gold, TenTurns, response);
                break;
            case LottoRPCType.LottoRMBFree:
                TakeFree(SecondsToFreeDiamond(call));
                call.Player.Today.FreeDiamondTurns++;
                DrawDiamond(call, response);
                break;
            case LottoRPCType.LottoRMBOne:
                Pay(call, call.Economy.Wheels.Diamond, 1, call.Player.PayDiamonds);
                DrawDiamond(call, response);
                break;
            case LottoRPCType.LottoRMBTen:
                Pay(call, call.Economy.Wheels.Diamond, TenTurns, call.Player.PayDiamonds);
                call.Player.DiamondTens++;
                // One of the ten turns is a hero for certain. The other nine are ordinary draws,
                // which may bring more heroes. DiamondTurns stays as it is, so buying ten doesn't
                // bring the next sure hero of the single turns nearer.
                DrawHero(call, call.Economy.Wheels.Diamond);
                Draw(call, call.Economy.Wheels.Diamond, TenTurns - 1, response);
                break;
            case LottoRPCType.LottoHolyWeaponFree:
                TakeFree(SecondsToFreeWeapon(call));
                call.Player.Today.FreeWeaponTurns++;
                DrawWeapon(call, response);
                break;
            case LottoRPCType.LottoHolyWeaponOne:
                Pay(call, call.Economy.Wheels.Weapon, 1, call.Player.PayDiamonds);
                DrawWeapon(call, response);
                break;
            case LottoRPCType.LottoHolyWeaponTen:
                // Asked for here because this case doesn't go through DrawWeapon, which asks for
                // the feature in the single turns.
                call.Need(Feature.WeaponWheel);
                Pay(call, call.Economy.Wheels.Weapon, TenTurns, call.Player.PayDiamonds);
                call.Player.WeaponTens++;
                // The sure prize is one of the ten turns, and nine draws follow. WeaponTurns isn't
                // touched, so the rhythm of the single turns goes on where it was.
                GiveSure(call, call.Economy.Wheels.Weapon, response);
                Draw(call, call.Economy.Wheels.Weapon, TenTurns - 1, response);
                break;
            case LottoRPCType.LottoTreasureFree:
                TakeFree(SecondsToFreeTreasure(call));
                call.Player.Today.FreeTreasureTurns++;
                DrawTreasure(call, 1, response);
                break;
            case LottoRPCType.LottoTreasureOne:
                Pay(call, call.Economy.Wheels.Treasure, 1, call.Player.PayDiamonds);
                DrawTreasure(call, 1, response);
                break;
            case LottoRPCType.LottoTreasureFive:
                Pay(call, call.Economy.Wheels.Treasure, FiveTurns, call.Player.PayDiamonds);
                DrawTreasure(call, FiveTurns, response);
                break;
            case LottoRPCType.LottoVIPOne:
                // Has no Pay before it, since DrawVip takes the diamonds itself, after its check
                // of the privilege.
                DrawVip(call, 1, response);
                break;
            case LottoRPCType.LottoVIPTen:
                DrawVip(call, TenTurns, response);
                break;
            default:
                throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{request.LottoRPCType}");
        }

        response.OwnedCardInfo.Add(call.NewCards());
        response.ShowNewCard.Add(call.Player.NewHeroes);
        // Counts what the answer lists, so both lists must be filled by now: 8 entries in
        // LottoStuff and 2 in ShowNewCard count as 10.
        call.Count(ActivityType.LOTTO_COUNT, response.LottoStuff.Count + response.ShowNewCard.Count);
        response.PlayerInfo = call.Profile();
        response.StuffInfo.Add(call.Changed());
        // The client always takes over this stack, even if nothing has changed in it.
        response.MainStuffInfo = call.Stack(call.Economy.Wheels.Diamond.Ticket);
        // Read after the draw, so that the times already take account of a free turn just used.
        response.SecsToGoldFree = SecondsToFreeGold(call);
        response.SecsToRmbFreeSecs = SecondsToFreeDiamond(call);
        response.SecsToHolyWeaponFreeSecs = SecondsToFreeWeapon(call);
        response.SecsToTreasureFreeSecs = SecondsToFreeTreasure(call);
        return response;
    }

    /// <summary>The tenths of their single prices that many turns at once cost.</summary>
    private static int Sale(Wheel wheel, int turns = TenTurns) => wheel.Ten * 10 / (wheel.Single * turns);

    private static void TakeFree(int seconds)
    {
        // Both kinds of refusal end here: the seconds left until midnight and the negative
        // NotToday.
        if (seconds != 0)
            throw new RefusedException(ErrorCode.LOTTO_NOT_FREE);
    }

    /// <summary>Tickets go first, as the price beside the button says.</summary>
    private static void Pay(Call call, Wheel wheel, int turns, Action<int> pay)
    {
        // Tickets pay for all the turns or for none. With 9 tickets, ten turns cost the full price
        // and the tickets stay.
        if (call.Player.Count(wheel.Ticket) >= turns)
            call.Player.Take(wheel.Ticket, turns);
        else
            pay(turns == 1 ? wheel.Single : wheel.Ten);
    }

    private static void DrawDiamond(Call call, LottoResponse response)
    {
        // Free and paid single turns share this counter. The hero comes on turns 1, 10, 20 and so
        // on, so the second one is only nine turns after the first.
        var turn = ++call.Player.DiamondTurns;
        if (turn == 1 || turn % HeroEvery == 0)
            DrawHero(call, call.Economy.Wheels.Diamond);
        else
            Draw(call, call.Economy.Wheels.Diamond, 1, response);
    }

    private static void DrawWeapon(Call call, LottoResponse response)
    {
        call.Need(Feature.WeaponWheel);
        DrawOrSure(call, call.Economy.Wheels.Weapon, ++call.Player.WeaponTurns, response);
    }

    private static void DrawTreasure(Call call, int turns, LottoResponse response)
    {
        call.Need(Feature.TreasureWheel);
        // The counter goes on from purchase to purchase. If it stands at 8, five turns are numbers
        // 9 to 13, and the second of them brings the sure prize.
        for (var i = 0; i < turns; i++)
            DrawOrSure(call, call.Economy.Wheels.Treasure, ++call.Player.TreasureTurns, response);
    }

    /// <summary>The day's hero and items are among the prizes.</summary>
    private static void DrawVip(Call call, int turns, LottoResponse response)
    {
        if (call.May(Privilege.VipWheel) == 0)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "the wheel of the VIPs is closed");

        var rules = call.Economy.Wheels.Vip;
        // The row's id is the local date as one number: four digits of the year, two of the month,
        // two of the day.
        var today = call.Rules.Featured[call.LocalTime.Year * 10000 + call.LocalTime.Month * 100 + call.LocalTime.Day];
        int hero = today.Number("REWARD_ACTOR_ID");
        call.Player.PayDiamonds(turns == 1 ? rules.Single : rules.Ten);
        // Builds a wheel for this one call, so that Draw can be used as for the others. The two
        // zeros are the free turns and the ticket, which Draw doesn't read. Odds holds the weights
        // of the hero, of the stones and of each of the two items, in this order.
        Draw(call, new Wheel(rules.Single, rules.Ten, 0, 0,
        [
            [call.Rules.StoneOf(hero), rules.Stones, rules.Odds[1]],
            [today.Number("REWARD_ITEM_ID_1"), rules.Items, rules.Odds[2]],
            [today.Number("REWARD_ITEM_ID_2"), rules.Items, rules.Odds[2]],
            .. rules.Prizes,
        ], Heroes: new() { [hero] = rules.Odds[0] }), turns, response);
    }

    private static void DrawOrSure(Call call, Wheel wheel, int turn, LottoResponse response)
    {
        // The sure prize replaces the ordinary draw of that turn and doesn't come on top of it.
        if (turn % SureEvery == 0)
            GiveSure(call, wheel, response);
        else
            Draw(call, wheel, 1, response);
    }

    private static void GiveSure(Call call, Wheel wheel, LottoResponse response)
    {
        // Needs a wheel with a sure prize; Sure is null by default, and the callers pass only the
        // weapon and treasure wheels.
        var (item, count) = (wheel.Sure![0], wheel.Sure[1]);
        call.Player.Add(item, count);
        response.LottoStuff.Add(new LottoStuff { ItemId = item, Count = count });
    }

    private static void Draw(Call call, Wheel wheel, int turns, LottoResponse response)
    {
        var heroes = wheel.Heroes ?? [];
        for (var i = 0; i < turns; i++)
        {
            // Shifts the roll down by the heroes' weights, so that a negative ball means a hero.
            // With heroes of 10 in all and prizes of 60 and 30, the roll is 0 to 99 and the ball
            // -10 to 89: below 0 a hero, 0 to 59 the first prize, 60 to 89 the second.
            var ball = call.World.Dice.Next(heroes.Values.Sum() + wheel.Prizes.Sum(prize => prize[2])) - heroes.Values.Sum();
            if (ball < 0)
            {
                // Rolls anew among the heroes. They aren't put into LottoStuff; Turn adds them to
                // the answer from the player.
                DrawHero(call, wheel);
                continue;
            }

            // The condition itself lowers the ball, so it relies on First going through the prizes
            // in order and stopping at the first hit. In the example above, a ball of 70 becomes
            // 10 and then -20, which is the second prize.
            var won = wheel.Prizes.First(prize => (ball -= prize[2]) < 0);
            call.Player.Add(won[0], won[1]);
            response.LottoStuff.Add(new LottoStuff { ItemId = won[0], Count = won[1] });
        }
    }

    /// <summary>The promised heroes come first, in their order.</summary>
    private static void DrawHero(Call call, Wheel wheel)
    {
        var ball = call.World.Dice.Next(wheel.Heroes!.Values.Sum());
        // Gives 0 if no heroes are promised or the player has them all, so 0 can't be the number
        // of a hero. Only then does the roll above decide.
        var kind = (wheel.Promised ?? []).FirstOrDefault(IsNew);
        if (kind == 0)
            kind = wheel.Heroes.First(hero => (ball -= hero.Value) < 0).Key;

        call.Invite(kind);

        bool IsNew(int hero) => !call.Player.Heroes.Exists(known => known.Kind == hero);
    }

    private static int SecondsToFreeGold(Call call) =>
        call.Player.Today.FreeGoldTurns < call.Economy.Wheels.Gold.FreeEachDay ? 0 : NotToday;

    private static int SecondsToFreeDiamond(Call call) =>
        call.Player.Today.FreeDiamondTurns < call.Economy.Wheels.Diamond.FreeEachDay ? 0 : SecondsToMidnight(call);

    /// <summary>
    /// While the feature is closed, the result is the time until midnight, as if the free turns
    /// were used up, so TakeFree refuses.
    /// </summary>
    private static int SecondsToFreeWeapon(Call call) =>
        call.Has(Feature.WeaponWheel) && call.Player.Today.FreeWeaponTurns < call.Economy.Wheels.Weapon.FreeEachDay ? 0 : SecondsToMidnight(call);

    private static int SecondsToFreeTreasure(Call call) =>
        call.Has(Feature.TreasureWheel) && call.Player.Today.FreeTreasureTurns < call.Economy.Wheels.Treasure.FreeEachDay ? 0 : SecondsToMidnight(call);

    private static int SecondsToMidnight(Call call) => (int)(call.Midnight - call.Now);
}
