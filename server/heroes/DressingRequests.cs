/*
 * Fills the slots of a hero, either one from the bag, all that the bag allows, or with things
 * bought for diamonds. `Fitting` lists the empty slots whose item the hero's level allows, and
 * `ThingsFor` keeps those that a `Workbench` can supply. Slots count from 1 on the wire and in
 * `Worn`, but from 0 in the list of wearable items.
 */
namespace Server;

/// <summary>What heroes wear: one thing in each slot of their quality.</summary>
internal static class DressingRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.EquipItem, PutOn);
        table.Add(Rpcs.OnePieceEquipItem, PutOnAll);
        table.Add(Rpcs.OnePieceEquipItemPre, (call, request) =>
        {
            // A preview: it gathers the same things as `PutOnAll`, but neither pays for them nor
            // marks slots as worn.
            var (needed, _) = ThingsFor(call, call.Player.Hero(request.PlayerActorId));
            return new() { OnePieceEquipCost = { needed.Used.Select(static thing => new OnePieceEquipCost { ItemId = thing.Key, Count = thing.Value }) }, TotalGold = needed.Gold };
        });
        table.Add(Rpcs.QuickEquipItem, BuyAndPutOnAll);
    }

    private static EquipItemResponse PutOn(Call call, EquipItemRequest request)
    {
        var hero = call.Player.Hero(request.PlayerActorId);
        // A slot outside the list yields 0, which the next check reports as no match.
        var item = call.Rules.WearableBy(hero).ElementAtOrDefault(request.Seq - 1);
        // The first reason that applies is the answer, sent as a result code and not as a refusal.
        // The missing item must be ruled out first, since the last check looks it up in the table.
        var outcome = item == 0 ? EquipItemResult.ITEM_NOT_MATCH
            : hero.Worn.Contains(request.Seq) ? EquipItemResult.EQUIPED_ITEM
            : call.Player.Count(item) == 0 ? EquipItemResult.NOT_HAVE_ITEM
            : hero.Level < call.Rules.Items[item].Number("RANK_LIMIT") ? EquipItemResult.LEVEL_LIMIT
            : EquipItemResult.SUCCESS;
        if (outcome != EquipItemResult.SUCCESS)
            return new EquipItemResponse { Result = (int)outcome };

        call.Player.Take(item, 1);
        hero.Worn.Add(request.Seq);
        return new EquipItemResponse { OwnedStuffInfo = call.Stack(item), OwnedCardInfo = call.Card(hero) };
    }

    private static OnePieceEquipItemResponse PutOnAll(Call call, OnePieceEquipItemRequest request)
    {
        var hero = call.Player.Hero(request.PlayerActorId);
        var (needed, slots) = ThingsFor(call, hero);
        // Pays for all gathered things together, before any slot counts as worn.
        needed.Pay();
        hero.Worn.UnionWith(slots);
        return new() { OwnedStuffInfo = { call.Changed() }, OwnedCardInfo = call.Card(hero), Seq = { slots }, PlayerInfo = call.Profile() };
    }

    private static QuickEquipItemResponse BuyAndPutOnAll(Call call, QuickEquipItemRequest request)
    {
        var hero = call.Player.Hero(request.PlayerActorId);
        var response = new QuickEquipItemResponse();
        foreach (var (slot, item) in Fitting(call, hero))
        {
            var thing = call.Rules.Items[item];
            // Buys only what the bag lacks entirely; slots whose item is there stay empty for the
            // other requests to fill.
            if (call.Player.Count(item) > 0 || !thing.IsForSale())
                continue;

            call.Player.PayDiamonds(thing.Number("RMB_VALUE"));
            // The bought item goes straight into the slot and never passes through the bag, so an
            // item that two slots want is paid for twice. `Fitting` has returned a finished array,
            // so this doesn't disturb the loop.
            hero.Worn.Add(slot);
            response.Seq.Add(slot);
        }

        response.OwnedCardInfo = call.Card(hero);
        response.PlayerInfo = call.Profile();
        return response;
    }

    /// <summary>The slots that the bag can fill, and what that takes.</summary>
    internal static (Workbench Needed, int[] Slots) ThingsFor(Call call, Hero hero)
    {
        var needed = new Workbench(call);
        // The filter also does the gathering: each accepted `Add` puts its thing on the workbench.
        // The array makes it run exactly once and before the return; a lazy sequence would leave
        // the workbench empty when `PutOnAll` pays, and gather again whenever it was read.
        return (needed, [.. Fitting(call, hero).Where(thing => needed.Add(thing.Item)).Select(static thing => thing.Slot)]);
    }

    /// <summary>What the hero could put into the slots that are still empty.</summary>
    private static (int Slot, int Item)[] Fitting(Call call, Hero hero) =>
        [.. call.Rules.WearableBy(hero).Select((item, i) => (Slot: i + 1, Item: item))
            .Where(thing => !hero.Worn.Contains(thing.Slot) && hero.Level >= call.Rules.Items[thing.Item].Number("RANK_LIMIT"))];
}
