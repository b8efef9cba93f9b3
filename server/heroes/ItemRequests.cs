namespace Server;

internal static class ItemRequests
{
    private const int Failed = 1;

    /// <summary>What using an item does.</summary>
    private enum Use
    {
        TeachHero = 1,
        GetGold = 3,
        FightInArena = 10,
        ChangeShop = 11,
    }

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.UseConsumeItem, Consume);
        table.Add(Rpcs.BuyExpConsumeItem, Buy);
        table.Add(Rpcs.SellPlayerItem, Sell);
    }

    private static UseConsumeItemResponse Consume(Call call, UseConsumeItemRequest request)
    {
        var player = call.Player;
        var item = call.Rules.Items[request.PlayerItemId];
        var uses = request.ConsumeItemCounts;
        var count = uses.Sum(use => (long)use.Count);
        if (count == 0 || uses.Count > player.Heroes.Count || uses.Any(use => use.Count < 1) || player.Count(item.Id) < count)
            return new UseConsumeItemResponse { Result = Failed };

        var response = new UseConsumeItemResponse();
        switch ((Use)item.Number("COMSUME_TYPE"))
        {
            case Use.TeachHero:
                foreach (var use in uses)
                {
                    var hero = player.Hero(use.PlayerActorId);
                    var before = hero.Level;
                    call.Learn(hero, item.Number("COMSUME_VALUE") * use.Count);
                    call.Count(ActivityType.ANY_CARD_LEVEL_UP_TIME, hero.Level - before);
                    response.OwnedCardInfo.Add(call.Card(hero));
                }
                break;
            case Use.GetGold:
                player.Gold += item.Number("COMSUME_VALUE") * (int)count;
                break;
            case Use.FightInArena:
                response.CompetitionedNum = Arena.Duel.Day(player).Fights -= (int)count;
                break;
            case Use.ChangeShop:
                ShopRequests.Change(player);
                break;
            default:
                return new UseConsumeItemResponse { Result = Failed };
        }

        player.Take(item.Id, (int)count);
        response.OwnedStuffInfo = call.Stack(item.Id);
        response.PlayerInfo = call.Profile();
        return response;
    }

    private static BuyExpConsumeItemResponse Buy(Call call, BuyExpConsumeItemRequest request)
    {
        var item = call.Rules.Items[request.ItemId];
        if (request.Count < 1 || (Use)item.Number("COMSUME_TYPE") != Use.TeachHero)
            throw new RefusedException(ErrorCode.SHOP_ITEM_WRONG);

        call.Player.PayDiamonds(checked(item.Number("RMB_VALUE") * request.Count));
        call.Player.Add(item.Id, request.Count);
        return new BuyExpConsumeItemResponse { PlayerInfo = call.Profile(), StuffInfo = call.Stack(item.Id) };
    }

    private static SellPlayerItemResponse Sell(Call call, SellPlayerItemRequest request)
    {
        var item = call.Rules.Items[request.PlayerItemId];
        call.Player.Take(item.Id, request.Count);
        call.Player.Gold += item.Number("SOLD_GOLD") * request.Count;
        return new SellPlayerItemResponse { OwnedStuffInfo = call.Stack(item.Id), PlayerInfo = call.Profile() };
    }
}
