/*
 * Carries out what a player does with the things on a map's cells: finds, fights, the gate out and
 * barter. Requests fetch the player's Exploration through RemainsRequests.Entered, and Happen and
 * ShowGoods let Offered check that the event can be reached from the hero's cell. Happen then
 * takes the costs, gives the rewards and notes the event in state.Done, from which RemainsMap
 * works out what stands on the cell afterwards. Barter takes two requests in order: ShowGoods
 * remembers the trader and his stock, and Deal trades with whichever trader was remembered last.
 */
namespace Server;

/// <summary>What happens on the cells: finds, fights, trade and the end of a map.</summary>
internal static class RemainsEvents
{
    /// <summary>
    /// Values of an event's TYPE that need special handling. Happen gives events of other types no
    /// effect beyond their LOSE and REWARD.
    /// </summary>
    private const int EndPoint = 3, Weapon = 6, Fight = 7, Trade = 10, Shoes = 12, Energy = 13;

    /// <summary>What the winner of a fight loses of the other's strength.</summary>
    private const double Scratches = 0.4;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.Alternately, Happen);
        table.Add(Rpcs.ShowRemainsShop, ShowGoods);
        table.Add(Rpcs.DealWithShop, Deal);
    }

    /// <summary>The team's whole strength, with its weapon.</summary>
    public static int Strength(Call call, Exploration state) =>
        (int)MathF.Floor((Add(call, state.Weapon) / 100f + 1) * state.Strength);

    private static AlternatelyResponse Happen(Call call, AlternatelyRequest request)
    {
        var state = RemainsRequests.Entered(call, request.LevelId);
        // Despite its name, ThingId holds the id of an event. Paid joins it with the cell, so the
        // same event can still pay on another cell.
        var row = Offered(call, request.LevelId, request.IndexId, request.ThingId);
        // Foes can be fought again, and the gate leads out at every visit.
        if (row.Number("TYPE") == Trade || !state.Paid.Add($"{request.IndexId}:{row.Id}") && row.Number("TYPE") is not (Fight or EndPoint))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"event {row.Id} is over");

        // What REQUIRE names must be owned but isn't used up; only LOSE takes something away.
        foreach (var needed in Awards.Of(row.Numbers("REQUIRE")).Where(needed => call.Owns(needed) < needed.Count))
            throw new RefusedException(ErrorCode.ITEM_NOT_ENOUGH, $"event {row.Id} needs {needed}");

        var reply = new AlternatelyResponse();
        // A lost fight ends here: nothing is taken or given, and the cell isn't marked as done, so
        // the foe still stands there.
        if (row.Number("TYPE") == Fight && !Win(call, state, request.LevelId, request.IndexId, row, reply))
            return reply;

        call.Pay(Awards.Of(row.Numbers("LOSE")));
        call.Give(Awards.Of(row.Numbers("REWARD")));
        switch (row.Number("TYPE"))
        {
            case Weapon:
                // Fights are decided by what is left of the strength: the weapon helps in the next one already.
                int before = Strength(call, state);
                state.Weapon = row.Id;
                // Health moves by the change in full strength, so earlier wounds remain. With a
                // strength of 1000 and no weapon before, a find that adds 50 lifts the full
                // strength to 1500, and a health of 700 becomes 1200. A weaker weapon lowers it in
                // the same way.
                state.Health += Strength(call, state) - before;
                break;
            case Shoes:
                state.Shoes = row.Id;
                break;
            case Energy:
                state.Energy += row.Number("ADD_ENERGY");
                reply.MapEnergy = state.Energy;
                break;
            // The gate can be used again, but the level's first reward and the count for tasks
            // come only with the first crossing. Crossed also opens the next map in
            // RemainsRequests.
            case EndPoint when !state.Crossed:
                state.Crossed = true;
                call.Give(Awards.Of(call.Rules.RemainsLevels[request.LevelId].Numbers("REWARD_FIRST")));
                call.Count(ActivityType.REMAINS_CHALLENGE);
                break;
        }

        // Each cell keeps only its latest event, whose RESULT tells RemainsMap.Thing what stands
        // there now. That can clear the way or offer other events.
        state.Done[request.IndexId] = row.Id;
        reply.Res = call.Gains();
        return reply;
    }

    /// <summary>The stronger one wins and is hurt a little; whoever loses on the map goes back to its start.</summary>
    private static bool Win(Call call, Exploration state, int level, int cell, Row row, AlternatelyResponse reply)
    {
        // A foe's strength is rolled when no earlier fight has left him on the cell. He is stored
        // only after he wins, so his wounds last until the next try.
        if (!state.Foes.TryGetValue(cell, out var foe))
        {
            var range = row.Numbers("FIGHT");
            var strength = call.World.Dice.Next(range[0], range[1] + 1);
            foe = new(strength, strength);
        }

        // A tie is lost, since the player needs more health than the foe.
        reply.IsWin = state.Health > foe.Health;
        (reply.MonsterFight, reply.PreMonsterHp) = (foe.Strength, foe.Health);
        if (reply.IsWin)
        {
            // The player had more health than the foe and loses only 0.4 of the foe's, so some is
            // left: 1000 against 600 leaves 760.
            state.Health -= (int)(foe.Health * Scratches);
            state.Foes.Remove(cell);
            reply.PlayerLastHp = state.Health;
            return true;
        }

        // A winning foe is worn down too, but keeps at least 1: 800 against a player's 500 leaves
        // him 600. This must come before the player's health is restored below, as it counts with
        // the health he fought with.
        foe = foe with { Health = Math.Max(1, foe.Health - (int)(state.Health * Scratches)) };
        state.Foes[cell] = foe;
        reply.BreMonsterHp = foe.Health;
        reply.BegainIndex = state.Cell = call.Rules.RemainsMap(level).Start;
        state.Health = Strength(call, state);
        return false;
    }

    private static ShowRemainsShopResponse ShowGoods(Call call, ShowRemainsShopRequest request)
    {
        var state = RemainsRequests.Entered(call, request.LevelId);
        var row = Offered(call, request.LevelId, request.IndexId, request.ThingId);
        state.Trader = request.IndexId;
        // The stock is filled only at the first visit. Later visits find what earlier deals have
        // left, so goods that were sold don't come back.
        state.Goods.TryAdd(request.IndexId, [.. Awards.Of(row.Numbers("SHOP"))]);
        return new ShowRemainsShopResponse { CommonReward = { Goods(state) } };
    }

    /// <summary>A trader takes things for things, as long as he doesn't lose by it.</summary>
    private static DealWithShopResponse Deal(Call call, DealWithShopRequest request)
    {
        var state = RemainsRequests.Entered(call, request.LevelId);
        // Works on a copy, so a refusal halfway through leaves the trader's stock as it was.
        // Before any trader was visited the list is empty, and whatever is wanted is refused.
        var goods = state.Goods.GetValueOrDefault(state.Trader, []).ToList();
        var wanted = Things(request.ShopItem);
        var offered = Things(request.PlayerItem);
        foreach (var thing in wanted)
        {
            // One entry of the stock must cover the whole count; two entries of the same item
            // aren't added up.
            var place = goods.FindIndex(good => good.Id == thing.Key && good.Count >= thing.Value);
            if (place < 0)
                throw new RefusedException(ErrorCode.SHOP_ITEM_WRONG);

            goods[place] = goods[place] with { Count = goods[place].Count - thing.Value };
        }

        // The two sides are valued by different columns, and equal worth is enough. Three things
        // at an NPC_BUY of 40 make 120, which buys one at an NPC_PRICE of 120 but not one at 121.
        if (wanted.Count == 0 || Worth(call, offered, "NPC_BUY") < Worth(call, wanted, "NPC_PRICE"))
            throw new RefusedException(ErrorCode.ITEM_NOT_ENOUGH, "not worth it");

        // Payment is taken before the goods are added, so Take works on what the player held
        // before this deal.
        foreach (var thing in offered)
            call.Player.Take(thing.Key, thing.Value);
        foreach (var thing in wanted)
            call.Player.Add(thing.Key, thing.Value);
        // Entries that are used up disappear. What the player paid with doesn't join the stock.
        state.Goods[state.Trader] = [.. goods.Where(good => good.Count > 0)];
        return new DealWithShopResponse { StuffInfo = { call.Changed() }, PlayerInfo = call.Profile(), CommonReward = { Goods(state) } };
    }

    /// <summary>The event, if it can happen there.</summary>
    private static Row Offered(Call call, int level, int cell, int id)
    {
        var state = RemainsRequests.Entered(call, level);
        var map = call.Rules.RemainsMap(level);
        // The event must belong to what stands on the cell by now, and the cell must be the hero's
        // own or one beside it. Things that block a step can therefore be dealt with from the next
        // cell.
        if (cell != state.Cell && !map.Beside(state.Cell, cell) || !map.Offers(map.Thing(cell, state), id))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no event {id} on cell {cell}");

        return call.Rules.RemainsEvents[id];
    }

    /// <summary>What a find adds.</summary>
    public static int Add(Call call, int found) => call.Rules.RemainsEvents.Find(found)?.Number("EQUIP_ADD") ?? 0;

    /// <summary>
    /// Widening to long before multiplying keeps a high price times a large count from overflowing
    /// an int.
    /// </summary>
    private static long Worth(Call call, Dictionary<int, int> things, string column) =>
        things.Sum(thing => (long)call.Rules.Items[thing.Key].Number(column) * thing.Value);

    private static Dictionary<int, int> Things(IEnumerable<CommonReward> things)
    {
        var counts = new Dictionary<int, int>();
        foreach (var thing in things)
        {
            // A count below 1 would turn a deal round, with Take giving and Add taking, so it is
            // refused along with whatever isn't an item.
            if (thing.Type != (int)CommonAwardType.ITEM || thing.Count < 1)
                throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{thing.Count} of {thing.Id}");

            // Repeated entries are added up, so 2 and 3 of one item are checked as 5. An overflow
            // throws instead of wrapping to a negative count.
            counts[thing.Id] = checked(counts.GetValueOrDefault(thing.Id) + thing.Count);
        }

        return counts;
    }

    private static IEnumerable<CommonReward> Goods(Exploration state) => state.Goods.GetValueOrDefault(state.Trader, []).Select(Awards.AsReward);
}
