/*
 * Handles requests that use, buy, sell and exchange items. Consume chooses by the item's use
 * whether to teach heroes, give arena fights, change the shop or open chests, and takes the item
 * from the player only after that has worked. Chests go through Open, which both draws the awards
 * and gives them, so Consume has only to report them. Exchange pays and gives through lists of
 * awards, while Buy and the two sales deal in a single kind of item at a time.
 */
namespace Server;

internal static class ItemRequests
{
    private const int Failed = 1;
    private const int MostExchanges = 99;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.UseConsumeItem, Consume);
        table.Add(Rpcs.BuyExpConsumeItem, Buy);
        table.Add(Rpcs.SellPlayerItem, Sell);
        table.Add(Rpcs.ItemExchange, Exchange);
        table.Add(Rpcs.SellGoldItem, SellPurses);
    }

    private static UseConsumeItemResponse Consume(Call call, UseConsumeItemRequest request)
    {
        var player = call.Player;
        var item = call.Rules.Items[request.PlayerItemId];
        var uses = request.ConsumeItemCounts;
        // The sum is a long so that several large counts cannot wrap around. Once it is checked
        // against what the player holds, the casts to int below lose nothing.
        var count = uses.Sum(use => (long)use.Count);
        // A count of 0 also covers an empty list, and a request may not have more entries than the
        // player has heroes.
        if (count == 0 || uses.Count > player.Heroes.Count || uses.Any(use => use.Count < 1) || player.Count(item.Id) < count)
            return new UseConsumeItemResponse { Result = Failed };

        var response = new UseConsumeItemResponse();
        switch (item.Use())
        {
            // One hero with the most experience fails the whole request, before any hero has
            // learnt or an item is taken.
            case ItemUse.TeachHero when uses.Any(use => player.Hero(use.PlayerActorId).Experience >= call.MostExperience()):
                return new UseConsumeItemResponse { Result = Failed };
            case ItemUse.TeachHero:
                foreach (var use in uses)
                {
                    var hero = player.Hero(use.PlayerActorId);
                    // The level is kept because Learn may raise it by several or none, and the
                    // activity counts the difference.
                    var before = hero.Level;
                    call.Learn(hero, item.Number("COMSUME_VALUE") * use.Count);
                    call.Count(ActivityType.ANY_CARD_LEVEL_UP_TIME, hero.Level - before);
                    response.OwnedCardInfo.Add(call.Card(hero));
                }
                break;
            case ItemUse.FightInArena:
                response.CompetitionedNum = Arena.Solo.Day(player).Fights -= (int)count;
                break;
            case ItemUse.ChangeShop:
                // A value above 1 is the page to change to; otherwise today's page is used.
                if (!ShopRequests.Change(player, item.Number("COMSUME_VALUE") is > 1 and var page ? (ShopPageType)page : player.Today.ShopPage))
                    throw new RefusedException(OwnError.ShopIsNew);
                break;
            case ItemUse.OpenForAny or ItemUse.OpenForChosen or ItemUse.OpenForAll:
                // Nothing is opened yet: the chests open, and their awards are given, while the
                // next statement runs through this sequence. Running through it twice would open
                // them twice.
                var found = Enumerable.Range(0, (int)count).SelectMany(_ => Open(call, item, request.ChestId));
                // Equal awards of several chests are merged: two chests with 5 of the same thing
                // show one entry of 10.
                response.RewardStuffInfo.Add(found.GroupBy(award => (award.Type, award.Id))
                    .Select(same => new StuffInfo { Type = (int)same.Key.Type, Id = same.Key.Id, Count = same.Sum(award => award.Count) }));
                break;
            default:
                return new UseConsumeItemResponse { Result = Failed };
        }

        player.Take(item.Id, (int)count);
        response.OwnedStuffInfo = call.Stack(item.Id);
        response.PlayerInfo = call.Profile();
        if (response.RewardStuffInfo.Count > 0)
            response.RewardRes = call.Gains();
        return response;
    }

    private static Award[] Open(Call call, Row chest, int choice)
    {
        // A chest's COMSUME_VALUE is the TYPE of the rows that it can hold. A choice is sought
        // among these alone, so a row of another chest is refused.
        var pool = call.Rules.Chests.Where(row => row.Number("TYPE") == chest.Number("COMSUME_VALUE")).ToArray();
        // A chosen chest gives one named row, a random one a single drawn row, and the remaining
        // kind the whole pool.
        Row[] taken = chest.Use() switch
        {
            ItemUse.OpenForChosen => [pool.FirstOrDefault(row => row.Id == choice) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no choice {choice}")],
            ItemUse.OpenForAny => [pool[call.World.Dice.Next(pool.Length)]],
            _ => pool,
        };
        var awards = taken.SelectMany(row => Awards.Of(row.Numbers("REWARDS"))).ToArray();
        call.Give(awards);
        return awards;
    }

    private static BuyExpConsumeItemResponse Buy(Call call, BuyExpConsumeItemRequest request)
    {
        var item = call.Rules.Items[request.ItemId];
        if (request.Count < 1 || item.Use() != ItemUse.TeachHero)
            throw new RefusedException(ErrorCode.SHOP_ITEM_WRONG);

        // An overflow throws instead of wrapping to a wrong price: 100 * 30,000,000 is more than
        // an int holds.
        call.Player.PayDiamonds(checked(item.Number("RMB_VALUE") * request.Count));
        call.Player.Add(item.Id, request.Count);
        return new BuyExpConsumeItemResponse { PlayerInfo = call.Profile(), StuffInfo = call.Stack(item.Id) };
    }

    private static ItemExchangeResponse Exchange(Call call, ItemExchangeRequest request)
    {
        var offer = call.Rules.Exchanges[request.ExchangeId];
        if (offer.Number("TYPE") != request.Type || request.Count is < 1 or > MostExchanges)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"offer {request.ExchangeId}, {request.Count} times");

        // The gains are worked out once into an array, so what is checked is also what is given.
        Award[] gains = [.. Times("ITEM_GET")];
        // A skin can be had once. Two exchanges of an offer with one skin make a count of 2 and
        // are refused, before the price is paid.
        if (gains.Any(thing => thing.Type == CommonAwardType.SKIN && (thing.Count > 1 || call.Player.Skins.Contains(thing.Id))))
            throw new RefusedException(ErrorCode.PLAYER_ALREDAY_HAVA_SKIN);

        call.Pay(Times("ITEM_COST"));
        call.Give(gains);
        return new ItemExchangeResponse { Res = call.Gains() };

        // Scales each part of the offer: 3 of a thing, exchanged 4 times, become 12.
        IEnumerable<Award> Times(string column) => Awards.Of(offer.Numbers(column)).Select(part => part with { Count = part.Count * request.Count });
    }

    private static SellPlayerItemResponse Sell(Call call, SellPlayerItemRequest request)
    {
        var item = call.Rules.Items[request.PlayerItemId];
        call.Player.Take(item.Id, request.Count);
        call.Player.Gold += item.Number("SOLD_GOLD") * request.Count;
        return new SellPlayerItemResponse { OwnedStuffInfo = call.Stack(item.Id), PlayerInfo = call.Profile() };
    }

    /// <summary>Sells all that is good for nothing else.</summary>
    private static SellGoldItemResponse SellPurses(Call call, SellGoldItemRequest request)
    {
        // The array is made first because the loop takes from the same Items that the query reads.
        foreach (var item in call.Player.Items.Keys.Select(id => call.Rules.Items[id]).Where(item => item.Use() == ItemUse.BeSold).ToArray())
        {
            var count = call.Player.Count(item.Id);
            call.Player.Take(item.Id, count);
            call.Player.Gold += item.Number("SOLD_GOLD") * count;
        }

        return new SellGoldItemResponse { PlayerInfo = call.Profile(), OwnedStuffInfo = { call.Changed() } };
    }
}
