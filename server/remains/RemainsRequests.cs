/*
 * Lets players enter the maps of the remains, walk over them and buy energy for the steps.
 * EnterMap must come first: it creates the Exploration in player.Remains, one for each level, and
 * the other requests on a map get it through Entered, which refuses whoever has none. Step and
 * BuyEnergy change its cell and energy, while RemainsEvents works on the same state for what
 * happens on the cells. Maps open one after another, as each is crossed.
 */
namespace Server;

/// <summary>The ways onto the maps of the remains and across them.</summary>
internal static class RemainsRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.EnterRemainsArea, EnterArea);
        table.Add(Rpcs.EnterRemainsMapPre, (call, request) => new() { PlayerTeamResponse = TeamRequests.Saved(call.Player, request.TeamIndex) });
        table.Add(Rpcs.EnterRemainsMap, EnterMap);
        table.Add(Rpcs.RemainsMove, Step);
        table.Add(Rpcs.BuyEnergy, BuyEnergy);
        RemainsEvents.Add(table);
    }

    /// <summary>The map that the player is on.</summary>
    /// <exception cref="RefusedException">The player hasn't entered it.</exception>
    public static Exploration Entered(Call call, int level) =>
        call.Player.Remains.GetValueOrDefault(level) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"not on map {level}");

    /// <summary>Each day brings new energy on all maps. Players may stay there past midnight.</summary>
    public static void Rest(Call call)
    {
        // Energy is raised to the daily amount, not added to it: with 50 a day, 20 becomes 50 and
        // 80 stays 80. Setting EnergyBought to 0 starts the prices from the first again.
        foreach (var state in call.Player.Remains.Values)
            (state.EnergyBought, state.Energy) = (0, Math.Max(state.Energy, call.Economy.Remains.Energy));
    }

    private static EnterRemainsAreaResponse EnterArea(Call call, EnterRemainsAreaRequest request)
    {
        // Keeps the order of the table, so the answer names the area's first map that isn't
        // crossed yet, or none when all are.
        var levels = call.Rules.RemainsLevels.Where(level => level.Number("AREA") == request.RemainsAreaId).ToArray();
        if (levels.Length == 0)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no area {request.RemainsAreaId}");

        return new EnterRemainsAreaResponse
        {
            RemainsLevelResponse = levels.FirstOrDefault(level => !Crossed(call.Player, level)) is { } next
                ? new() { AreaId = request.RemainsAreaId, ChapterId = next.Number("CHAPTER"), Sort = next.Number("SORT") } : null,
        };
    }

    private static EnterRemainsMapResponse EnterMap(Call call, EnterRemainsMapRequest request)
    {
        call.Need(EFunctionType.Jungling);
        var player = call.Player;
        var level = call.Rules.RemainsLevels[request.LevelId];
        // Every map that precedes this one in the table must be crossed, in whatever area it lies.
        // The first has none before it and is open from the start.
        if (call.Rules.RemainsLevels.TakeWhile(before => before.Id != level.Id).Any(before => !Crossed(player, before)))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"map {level.Id} isn't open");

        var team = TeamRequests.Save(call, request.UpdatePlayerTeamRequest ?? new());
        // Only the first entry sets the cell and the energy. Coming back keeps the place, the
        // energy and everything done there.
        player.Remains.TryAdd(level.Id, new() { Cell = call.Rules.RemainsMap(level.Id).Start, Energy = call.Economy.Remains.Energy });
        var state = Entered(call, level.Id);
        // The strength is taken anew from the team at each entry, and health starts full again.
        // The strength must be set first, since RemainsEvents.Strength multiplies it by the
        // weapon's bonus.
        state.Strength = (int)team.Sum(hero => call.Card(hero).FightNum);
        state.Health = RemainsEvents.Strength(call, state);
        return new EnterRemainsMapResponse
        {
            AlreadyIndexsAndThing = { state.Done.Select(done => new AlreadyIndexsAndThing { IndexId = done.Key, ThingId = done.Value }) },
            WeaponId = state.Weapon,
            ArmorsId = state.Shoes,
            MapEnergy = state.Energy,
            MapId = level.Id,
            Index = state.Cell,
            SyncBuyEnergy = Purchases(call, state),
        };
    }

    private static RemainsMoveResponse Step(Call call, RemainsMoveRequest request)
    {
        var state = Entered(call, request.LevelId);
        var map = call.Rules.RemainsMap(request.LevelId);
        // The target must touch the hero's cell, have ground that can be walked on, and hold
        // nothing that blocks. Thing takes account of events already done, so a blocking thing
        // that was cleared away no longer stops him.
        if (!map.Beside(state.Cell, request.IndexId) || map.Cost(request.IndexId) is not { } cost || map.Blocks(map.Thing(request.IndexId, state)))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no way from {state.Cell} to {request.IndexId}");
        if (state.Energy < cost)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "no energy");

        // Shoes make steps cheaper, but each takes at least 1: a cost of 5 takes 3 with shoes that
        // add 2, and 1 with shoes that add 7.
        state.Energy -= Math.Max(1, cost - RemainsEvents.Add(call, state.Shoes));
        state.Cell = request.IndexId;
        return new RemainsMoveResponse { IndexId = state.Cell, MapEnergy = state.Energy };
    }

    private static BuyEnergyResponse BuyEnergy(Call call, BuyEnergyRequest request)
    {
        var state = Entered(call, request.LevelId);
        // The number of prices is also the limit for a day: with three prices, the fourth purchase
        // is refused.
        if (state.EnergyBought >= call.Economy.Remains.Prices.Length)
            throw new RefusedException(ErrorCode.NOT_BUY_MORE);

        // The count before this purchase picks the price, so the first one costs Prices[0], and
        // then goes up by one.
        call.Player.PayDiamonds(call.Economy.Remains.Prices[state.EnergyBought++]);
        state.Energy += call.Economy.Remains.Refill;
        return new BuyEnergyResponse { MapEnergy = state.Energy, SyncBuyEnergy = Purchases(call, state), PlayerInfo = call.Profile() };
    }

    /// <summary>When nothing more is sold today, there is no price.</summary>
    private static SyncBuyEnergy Purchases(Call call, Exploration state) =>
        new() { BuyCount = state.EnergyBought, Cost = call.Economy.Remains.Prices.ElementAtOrDefault(state.EnergyBought) };

    /// <summary>
    /// A map that was never entered has no state and counts as not crossed.
    /// </summary>
    private static bool Crossed(Player player, Row level) => player.Remains.GetValueOrDefault(level.Id)?.Crossed == true;
}
