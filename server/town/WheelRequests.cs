namespace Server;

/// <summary>The two wheels of fortune.</summary>
internal static class WheelRequests
{
    private const int TenTurns = 10;
    private const int HeroEvery = 10;
    private const int NotToday = -9;

    public static void Add(RequestTable table) => table.Add(Rpcs.Lotto, Turn);

    public static SyncLottoTimeResponse State(Call call)
    {
        var (gold, diamond) = call.Economy.Wheels;
        return new SyncLottoTimeResponse
        {
            SecsToGoldFree = SecondsToFreeGold(call),
            SecsToRmbFreeSecs = SecondsToFreeDiamond(call),
            SecsToHolyWeaponFreeSecs = SecondsToMidnight(call),
            SecsToTreasureFreeSecs = SecondsToMidnight(call),
            LottoAwards =
            {
                new LottoAwards
                {
                    LottoType = LottoType.LottoGold, SinglePrice = gold.Single, TenPrice = gold.Ten, SaleCoefficient = 10,
                    MaxFreeCount = gold.FreeEachDay, DailyCount = call.Player.Today.FreeGoldTurns,
                },
                new LottoAwards
                {
                    LottoType = LottoType.LottoRMB, SinglePrice = diamond.Single, TenPrice = diamond.Ten, SaleCoefficient = 10,
                    MaxFreeCount = diamond.FreeEachDay, RmbOneCommonTime = call.Player.DiamondTurns, RmbTenCommonTime = call.Player.DiamondTens,
                },
            },
        };
    }

    private static LottoResponse Turn(Call call, LottoRequest request)
    {
        var response = new LottoResponse();
        switch (request.LottoRPCType)
        {
            case LottoRPCType.LottoGoldFree:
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
                DrawHero(call);
                Draw(call, call.Economy.Wheels.Diamond, TenTurns - 1, response);
                break;
            default:
                throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{request.LottoRPCType}");
        }

        response.OwnedCardInfo.Add(call.NewCards());
        response.ShowNewCard.Add(call.Player.NewHeroes);
        call.Count(ActivityType.LOTTO_COUNT, response.LottoStuff.Count + response.ShowNewCard.Count);
        response.PlayerInfo = call.Profile();
        response.StuffInfo.Add(call.Changed());
        // The client always takes over this stack, even if nothing has changed in it.
        response.MainStuffInfo = call.Stack(call.Economy.Wheels.Diamond.Ticket);
        response.SecsToGoldFree = SecondsToFreeGold(call);
        response.SecsToRmbFreeSecs = SecondsToFreeDiamond(call);
        response.SecsToHolyWeaponFreeSecs = response.SecsToTreasureFreeSecs = SecondsToMidnight(call);
        return response;
    }

    private static void TakeFree(int seconds)
    {
        if (seconds != 0)
            throw new RefusedException(ErrorCode.LOTTO_NOT_FREE);
    }

    /// <summary>Tickets go first, as the price beside the button says.</summary>
    private static void Pay(Call call, Wheel wheel, int turns, Action<int> pay)
    {
        if (call.Player.Count(wheel.Ticket) >= turns)
            call.Player.Take(wheel.Ticket, turns);
        else
            pay(turns == 1 ? wheel.Single : wheel.Ten);
    }

    private static void DrawDiamond(Call call, LottoResponse response)
    {
        var turn = ++call.Player.DiamondTurns;
        if (turn == 1 || turn % HeroEvery == 0)
            DrawHero(call);
        else
            Draw(call, call.Economy.Wheels.Diamond, 1, response);
    }

    private static void Draw(Call call, Wheel wheel, int turns, LottoResponse response)
    {
        var heroes = wheel.Heroes ?? [];
        for (var i = 0; i < turns; i++)
        {
            var ball = call.World.Dice.Next(heroes.Values.Sum() + wheel.Prizes.Sum(prize => prize[2])) - heroes.Values.Sum();
            if (ball < 0)
            {
                DrawHero(call);
                continue;
            }

            var won = wheel.Prizes.First(prize => (ball -= prize[2]) < 0);
            call.Player.Add(won[0], won[1]);
            response.LottoStuff.Add(new LottoStuff { ItemId = won[0], Count = won[1] });
        }
    }

    /// <summary>The promised heroes come first, in their order.</summary>
    private static void DrawHero(Call call)
    {
        var wheel = call.Economy.Wheels.Diamond;
        var ball = call.World.Dice.Next(wheel.Heroes!.Values.Sum());
        var kind = wheel.Promised!.FirstOrDefault(IsNew);
        if (kind == 0)
            kind = wheel.Heroes.First(hero => (ball -= hero.Value) < 0).Key;

        call.Invite(kind);

        bool IsNew(int hero) => !call.Player.Heroes.Exists(known => known.Kind == hero);
    }

    private static int SecondsToFreeGold(Call call) =>
        call.Player.Today.FreeGoldTurns < call.Economy.Wheels.Gold.FreeEachDay ? 0 : NotToday;

    private static int SecondsToFreeDiamond(Call call) =>
        call.Player.Today.FreeDiamondTurns < call.Economy.Wheels.Diamond.FreeEachDay ? 0 : SecondsToMidnight(call);

    private static int SecondsToMidnight(Call call) => (int)(call.Midnight - call.Now);
}
