/*
 * Maps each kind of turn to an action that takes a free turn or a payment and then draws. Single
 * turns for diamonds, weapons and treasures raise a counter kept on the player, which decides when
 * a hero or a sure prize is due; otherwise Draw picks by weight. Items won go into the response at
 * once, while heroes go to the player through GiveHero and are added to the response by the
 * caller. The VIP wheel is put together for each request from the day's featured hero and items.
 */
using static Protocol.LottoRPCType;

namespace Server;

/// <summary>The turns of the wheels: what each takes and what it brings.</summary>
internal static class WheelTurns
{
    public const int Ten = 10, Five = 5;

    /// <summary>
    /// A refused free turn throws in TakeFree, before its counter is raised and before anything is
    /// drawn.
    /// </summary>
    public static readonly Dictionary<LottoRPCType, Action<Call, LottoResponse>> All = new()
    {
        [LottoGoldFree] = static (call, response) =>
        {
            TakeFree(FreeTurns.SecondsToGold(call));
            call.Player.Today.FreeGoldTurns++;
            // Gold alone sets a pause here, so its next free turn depends on the time as well as
            // on the day's count.
            call.Player.Today.NextFreeGoldTurn = call.Now + call.Economy.Wheels.Gold.FreePause;
            Draw(call, call.Economy.Wheels.Gold, 1, response);
        },
        [LottoGoldOne] = static (call, response) =>
        {
            Pay(call, call.Economy.Wheels.Gold, 1, call.Player.PayGold);
            Draw(call, call.Economy.Wheels.Gold, 1, response);
        },
        [LottoGoldTen] = static (call, response) =>
        {
            Pay(call, call.Economy.Wheels.Gold, Ten, call.Player.PayGold);
            Draw(call, call.Economy.Wheels.Gold, Ten, response);
        },
        [LottoRMBFree] = static (call, response) =>
        {
            TakeFree(FreeTurns.SecondsToDiamond(call));
            call.Player.Today.FreeDiamondTurns++;
            DrawDiamond(call, response);
        },
        [LottoRMBOne] = static (call, response) =>
        {
            Pay(call, call.Economy.Wheels.Diamond, 1, call.Player.PayDiamonds);
            DrawDiamond(call, response);
        },
        [LottoRMBTen] = static (call, response) =>
        {
            Pay(call, call.Economy.Wheels.Diamond, Ten, call.Player.PayDiamonds);
            // Tens have a counter of their own. DiamondTurns stays as it is, so ten at once don't
            // bring the hero of the single turns any nearer.
            call.Player.DiamondTens++;
            // One of the ten is a hero for sure, which is why only nine are drawn below.
            DrawHero(call, call.Economy.Wheels.Diamond);
            Draw(call, call.Economy.Wheels.Diamond, Ten - 1, response);
        },
        [LottoHolyWeaponFree] = static (call, response) =>
        {
            TakeFree(FreeTurns.SecondsToWeapon(call));
            call.Player.Today.FreeWeaponTurns++;
            DrawWeapon(call, response);
        },
        [LottoHolyWeaponOne] = static (call, response) =>
        {
            Pay(call, call.Economy.Wheels.Weapon, 1, call.Player.PayDiamonds);
            DrawWeapon(call, response);
        },
        [LottoHolyWeaponTen] = static (call, response) =>
        {
            // Ten at once don't pass through DrawWeapon, so they need their own check that the
            // feature is open.
            call.Need(EFunctionType.WeaponLotto);
            Pay(call, call.Economy.Wheels.Weapon, Ten, call.Player.PayDiamonds);
            // The first of the ten may be the sure prize, judged by the count of tens and its own
            // setting; the other nine are ordinary draws.
            DrawOrSure(call, call.Economy.Wheels.Weapon, ++call.Player.WeaponTens, "TenLottoWeaponItemCount", response);
            Draw(call, call.Economy.Wheels.Weapon, Ten - 1, response);
        },
        [LottoTreasureFree] = static (call, response) =>
        {
            TakeFree(FreeTurns.SecondsToTreasure(call));
            call.Player.Today.FreeTreasureTurns++;
            DrawTreasure(call, 1, response);
        },
        [LottoTreasureOne] = static (call, response) =>
        {
            Pay(call, call.Economy.Wheels.Treasure, 1, call.Player.PayDiamonds);
            DrawTreasure(call, 1, response);
        },
        [LottoTreasureFive] = static (call, response) =>
        {
            Pay(call, call.Economy.Wheels.Treasure, Five, call.Player.PayDiamonds);
            DrawTreasure(call, Five, response);
        },
        [LottoVIPOne] = static (call, response) => DrawVip(call, 1, response),
        [LottoVIPTen] = static (call, response) => DrawVip(call, Ten, response),
    };

    private static void TakeFree(int seconds)
    {
        // Anything but 0 seconds left means that no free turn is ready.
        if (seconds != 0)
            throw new RefusedException(ErrorCode.LOTTO_NOT_FREE);
    }

    /// <summary>Tickets go first, as the price beside the button says.</summary>
    private static void Pay(Call call, Wheel wheel, int turns, Action<int> pay)
    {
        // Tickets must cover all the turns, and are never mixed with money: nine tickets for ten
        // turns stay untouched and the full price is paid. Five treasure turns also end up at
        // wheel.Ten, which holds their price.
        if (call.Player.Count(wheel.Ticket) >= turns)
            call.Player.Take(wheel.Ticket, turns);
        else
            pay(turns == 1 ? wheel.Single : wheel.Ten);
    }

    private static void DrawDiamond(Call call, LottoResponse response)
    {
        // Raised before the test, so the current turn counts. Free and paid turns share the
        // counter.
        if (IsHeroDue(call.Rules, ++call.Player.DiamondTurns))
            DrawHero(call, call.Economy.Wheels.Diamond);
        else
            Draw(call, call.Economy.Wheels.Diamond, 1, response);
    }

    private static void DrawWeapon(Call call, LottoResponse response)
    {
        call.Need(EFunctionType.WeaponLotto);
        DrawOrSure(call, call.Economy.Wheels.Weapon, ++call.Player.WeaponTurns, "OneLottoWeaponItemCount", response);
    }

    private static void DrawTreasure(Call call, int turns, LottoResponse response)
    {
        call.Need(EFunctionType.Treasure_Lotto);
        // Each turn moves the counter, so a sure prize can fall inside a batch: with one every 10
        // and 8 turns done, the second of five brings it.
        for (var i = 0; i < turns; i++)
            DrawOrSure(call, call.Economy.Wheels.Treasure, ++call.Player.TreasureTurns, "AllLottoTreasureItemCount", response);
    }

    /// <summary>The day's hero and items are among the prizes.</summary>
    private static void DrawVip(Call call, int turns, LottoResponse response)
    {
        if (call.May(Privilege.VipWheel) == 0)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "the wheel of the VIPs is closed");

        var rules = call.Economy.Wheels.Vip;
        // The key is the local date as one number, year, month and day in that order, so that
        // March 5 ends in 0305. A day without a row fails here, before anything is paid.
        var today = call.Rules.Featured[call.LocalTime.Year * 10000 + call.LocalTime.Month * 100 + call.LocalTime.Day];
        int hero = today.Number("REWARD_ACTOR_ID");
        call.Player.PayDiamonds(turns == 1 ? rules.Single : rules.Ten);
        // The prices here don't matter to Draw, which reads only prizes and heroes. With one hero
        // and none promised, the hero's share can bring only the hero of the day.
        Draw(call, new Wheel(rules.Single, rules.Ten, 0, 0,
        [
            new(call.Rules.StoneOf(hero), rules.Stones, rules.Odds.Stones),
            new(today.Number("REWARD_ITEM_ID_1"), rules.Items, rules.Odds.Item),
            new(today.Number("REWARD_ITEM_ID_2"), rules.Items, rules.Odds.Item),
            .. rules.Prizes,
        ], Heroes: new() { [hero] = rules.Odds.Hero }), turns, response);
    }

    /// <summary>The first turns that bring one are listed; after them it is every so many.</summary>
    private static bool IsHeroDue(Rules rules, int turn)
    {
        // The list must ascend, since its last entry ends the early phase. With 1 and 5 listed and
        // a default of 10, turns 1 and 5 bring a hero, then 15 and 25. An empty list leaves every
        // tenth turn.
        int[] first = rules.SettingList("LottoProphaseCount");
        int early = first.LastOrDefault();
        return turn <= early ? first.Contains(turn) : IsEach(rules.Setting("LottoDefaultCount"), turn - early);
    }

    /// <summary>With 0 there is none.</summary>
    private static bool IsEach(int every, int turn) => every > 0 && turn % every == 0;

    /// <param name="every">Where the game reads how many turns are left until the next sure prize.</param>
    private static void DrawOrSure(Call call, Wheel wheel, int turn, string every, LottoResponse response)
    {
        // Expects a turn number that already includes this turn. A setting of 0 switches sure
        // prizes off.
        if (IsEach(call.Rules.Setting(every), turn))
            GiveSure(call, wheel, response);
        else
            Draw(call, wheel, 1, response);
    }

    private static void GiveSure(Call call, Wheel wheel, LottoResponse response)
    {
        // A wheel without a sure prize falls back to an ordinary draw, so the turn still brings
        // something.
        if (wheel.Sure is not var (item, count))
        {
            Draw(call, wheel, 1, response);
            return;
        }

        call.Player.Add(item, count);
        response.LottoStuff.Add(new LottoStuff { ItemId = item, Count = count });
    }

    private static void Draw(Call call, Wheel wheel, int turns, LottoResponse response)
    {
        var heroes = wheel.Heroes ?? [];
        for (var i = 0; i < turns; i++)
        {
            // Heroes take the lowest part of the range, and subtracting their sum makes that part
            // negative. With heroes at 5 and prizes at 60 and 35, the ball lies between -5 and 94,
            // and below 0 it is a hero.
            var ball = call.World.Dice.Next(heroes.Values.Sum() + wheel.Prizes.Sum(prize => prize.Weight)) - heroes.Values.Sum();
            if (ball < 0)
            {
                DrawHero(call, wheel);
                continue;
            }

            // The test itself uses up the ball, so it depends on First going through the prizes in
            // order. With weights 60 and 35, a ball of 70 becomes 10, then -25, and the second
            // prize wins. The ball starts below the sum of the weights, so one is always found.
            var won = wheel.Prizes.First(prize => (ball -= prize.Weight) < 0);
            call.Player.Add(won.Item, won.Count);
            response.LottoStuff.Add(new LottoStuff { ItemId = won.Item, Count = won.Count });
        }
    }

    /// <summary>The promised heroes come first, in their order.</summary>
    private static void DrawHero(Call call, Wheel wheel)
    {
        // Needs a wheel with heroes whose weights add up to more than 0, or the search below finds
        // none.
        var ball = call.World.Dice.Next(wheel.Heroes!.Values.Sum());
        // The first promised hero the player lacks goes before the roll. FirstOrDefault gives 0
        // when none is left, so 0 can't serve as a hero's kind.
        var kind = (wheel.Promised ?? []).FirstOrDefault(IsNew);
        if (kind == 0)
            kind = wheel.Heroes.First(hero => (ball -= hero.Value) < 0).Key;

        // The roll doesn't look at what the player has, so this may be a hero already owned.
        call.GiveHero(kind);

        bool IsNew(int hero) => !call.Player.Heroes.Exists(known => known.Kind == hero);
    }
}
