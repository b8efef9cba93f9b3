/*
 * Sells hearts, skill points and gold for diamonds, each through a handler that Add enters in the
 * request table. The counters in Player.Today drive it all: they pick the price of hearts and
 * skill points, the yield of gold and what is left of the daily limits. GoldExchange reports the
 * state of the gold exchange without changing it, and BuyGold uses it both to size a run and to
 * fill its answer.
 */
namespace Server;

/// <summary>What diamonds buy directly. Each purchase of a day costs more than the one before.</summary>
internal static class PurchaseRequests
{
    /// <summary>The client never asks for more.</summary>
    private const int MostInARow = 11;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.BuyHeart, (call, _) => BuyHearts(call));
        table.Add(Rpcs.BuySkillPoint, (call, _) =>
        {
            // The price is looked up with the count before this purchase, then the postfix
            // increment makes the next one look further on.
            call.Player.PayDiamonds(call.Rules.Price(PurchaseCountType.SKILL_POINT, call.Player.Today.SkillPointsBought++));
            call.Player.SkillPoints.Points += call.Economy.Purchases.SkillPoints;
            return new BuySkillPointResponse { SyncSkillPoint = call.SkillPoints(), PlayerInfo = call.Profile() };
        });
        table.Add(Rpcs.BuyGold, BuyGold);
    }

    public static SyncBuyGoldResponse GoldExchange(Call call)
    {
        // With 20 exchanges allowed and 12 done, a run may still have 8; with 2 done it is held to
        // 11.
        var done = call.Player.Today.GoldExchanges;
        return new SyncBuyGoldResponse
        {
            BuyCount = done,
            Cost = call.Economy.Purchases.Gold.Price,
            ContinueUse = Math.Min(MostInARow, call.May(Privilege.Gold) - done),
        };
    }

    private static BuyHeartResponse BuyHearts(Call call)
    {
        if (call.Player.Today.HeartsBought >= call.May(Privilege.Hearts))
            throw new RefusedException(ErrorCode.NOT_BUY_MORE);

        call.Player.PayDiamonds(call.Rules.Price(PurchaseCountType.HEART, call.Player.Today.HeartsBought++));
        call.Player.Hearts.Points += call.Economy.Purchases.Hearts;
        call.Count(ActivityType.BUY_HEART);
        return new BuyHeartResponse { SyncHeart = call.Hearts(), PlayerInfo = call.Profile() };
    }

    private static BuyGoldResponse BuyGold(Call call, BuyGoldRequest request)
    {
        var exchange = call.Economy.Purchases.Gold;
        var player = call.Player;
        var times = request.IsContinueUse ? GoldExchange(call).ContinueUse : 1;
        // A single exchange has times at 1, so only the second test can refuse it.
        if (times == 0 || player.Today.GoldExchanges >= call.May(Privilege.Gold))
            throw new RefusedException(ErrorCode.BUY_GOLD_NUM_MAX);

        var response = new BuyGoldResponse();
        var atFirst = call.Rules.Setting("gold_exchange_gold") + call.Rules.Setting("gold_exchange_per_level") * player.Level;
        var more = call.Rules.Setting("gold_exchange_per_exchange");
        for (var i = 0; i < times; i++)
        {
            // Diamonds stay the same per exchange while the gold grows: with 1000 at first and 100
            // more each, the third of the day gives 1200.
            var gold = atFirst + more * player.Today.GoldExchanges++;
            // Each entry tried gets its own roll, and the last in the list that passes sets the
            // multiplier. If none does, it is 1.
            var luck = exchange.Luck.LastOrDefault(luck => call.World.Dice.NextDouble() < luck.Value, new(1, 1)).Key;
            player.PayDiamonds(exchange.Price);
            player.Gold += gold * luck;
            response.BuyGold.Add(new BuyGold { GetGold = gold * luck, ComboNum = luck });
        }

        call.Count(ActivityType.BUY_GOLD_COUNT, times);
        response.PlayerInfo = call.Profile();
        response.SyncBuyGold = GoldExchange(call);
        return response;
    }
}
