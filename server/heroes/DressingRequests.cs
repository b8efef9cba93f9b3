namespace Server;

/// <summary>What heroes wear: one thing in each slot of their quality.</summary>
internal static class DressingRequests
{
    /// <summary>The client has a text for each.</summary>
    private enum Outcome
    {
        Worn = 0,
        DoesNotFit = 1,
        NotOwned = 2,
        LevelTooLow = 3,
        SlotIsFilled = 4,
    }

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.EquipItem, PutOn);
        table.Add(Rpcs.OnePieceEquipItem, PutOnAll);
        table.Add(Rpcs.OnePieceEquipItemPre, (call, request) => new OnePieceEquipItemPreResponse
        {
            OnePieceEquipCost =
            {
                Fitting(call, call.Player.Hero(request.PlayerActorId)).Where(thing => call.Player.Count(thing.Item) > 0)
                    .Select(thing => new OnePieceEquipCost { ItemId = thing.Item, Count = 1 }),
            },
        });
        table.Add(Rpcs.QuickEquipItem, BuyAndPutOnAll);
    }

    private static EquipItemResponse PutOn(Call call, EquipItemRequest request)
    {
        var hero = call.Player.Hero(request.PlayerActorId);
        var item = call.Rules.WearableBy(hero).ElementAtOrDefault(request.Seq - 1);
        var outcome = item == 0 ? Outcome.DoesNotFit
            : hero.Worn.Contains(request.Seq) ? Outcome.SlotIsFilled
            : call.Player.Count(item) == 0 ? Outcome.NotOwned
            : hero.Level < call.Rules.Items[item].Number("RANK_LIMIT") ? Outcome.LevelTooLow
            : Outcome.Worn;
        if (outcome != Outcome.Worn)
            return new EquipItemResponse { Result = (int)outcome };

        call.Player.Take(item, 1);
        hero.Worn.Add(request.Seq);
        return new EquipItemResponse { OwnedStuffInfo = call.Stack(item), OwnedCardInfo = call.Card(hero) };
    }

    private static OnePieceEquipItemResponse PutOnAll(Call call, OnePieceEquipItemRequest request)
    {
        var hero = call.Player.Hero(request.PlayerActorId);
        var response = new OnePieceEquipItemResponse();
        foreach (var (slot, item) in Fitting(call, hero).Where(thing => call.Player.Count(thing.Item) > 0))
        {
            call.Player.Take(item, 1);
            hero.Worn.Add(slot);
            response.Seq.Add(slot);
        }

        response.OwnedStuffInfo.Add(call.Changed());
        response.OwnedCardInfo = call.Card(hero);
        response.PlayerInfo = call.Profile();
        return response;
    }

    private static QuickEquipItemResponse BuyAndPutOnAll(Call call, QuickEquipItemRequest request)
    {
        var hero = call.Player.Hero(request.PlayerActorId);
        var response = new QuickEquipItemResponse();
        foreach (var (slot, item) in Fitting(call, hero))
        {
            var thing = call.Rules.Items[item];
            if (call.Player.Count(item) > 0 || !thing.IsForSale())
                continue;

            call.Player.PayDiamonds(thing.Number("RMB_VALUE"));
            hero.Worn.Add(slot);
            response.Seq.Add(slot);
        }

        response.OwnedCardInfo = call.Card(hero);
        response.PlayerInfo = call.Profile();
        return response;
    }

    /// <summary>What the hero could put into the slots that are still empty.</summary>
    private static (int Slot, int Item)[] Fitting(Call call, Hero hero) =>
        [.. call.Rules.WearableBy(hero).Select((item, i) => (Slot: i + 1, Item: item))
            .Where(thing => !hero.Worn.Contains(thing.Slot) && hero.Level >= call.Rules.Items[thing.Item].Number("RANK_LIMIT"))];
}
