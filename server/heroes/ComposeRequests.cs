namespace Server;

/// <summary>Things that are made of others: by a recipe, or of many fragments.</summary>
internal static class ComposeRequests
{
    private const int GoldForFragment = 5000;
    private const int FreeFragment = 3;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.ComposeItem, Compose);
        table.Add(Rpcs.ComposeChipItem, PutTogether);
        table.Add(Rpcs.QuickBuyItem, BuyMissing);
    }

    private static ComposeItemResponse Compose(Call call, ComposeItemRequest request)
    {
        var recipe = call.Rules.Recipes[request.ItemId];
        foreach (var (part, count) in Parts(call, recipe))
            call.Player.Take(part.Id, count);
        call.Player.PayGold(recipe.Number("COMPOSE_GOLD"));
        call.Player.Add(recipe.Id, 1);
        return new ComposeItemResponse { PlayerInfo = call.Profile(), OwnedStuffInfo = { call.Changed() } };
    }

    private static ComposeChipItemResponse PutTogether(Call call, ComposeChipItemRequest request)
    {
        var fragment = call.Rules.Items[request.PlayerItemId];
        if (request.Count < 1 || !IsFragment(fragment))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{request.Count} of {fragment.Id}");

        var made = fragment.Number("COMPOSE_TO");
        var count = checked(fragment.Number("CHIP_REQ") * request.Count);
        call.Player.Take(fragment.Id, count);
        if (fragment.Number("CHIP_TYPE") != FreeFragment)
            call.Player.PayGold(checked(GoldForFragment * count));
        call.Player.Add(made, request.Count);
        return new ComposeChipItemResponse { ChipItem = call.Stack(fragment.Id), ComposedItem = call.Stack(made), PlayerInfo = call.Profile() };
    }

    private static QuickBuyItemResponse BuyMissing(Call call, QuickBuyItemRequest request)
    {
        foreach (var (part, count) in Parts(call, call.Rules.Recipes[request.ItemId]))
        {
            var missing = count - call.Player.Count(part.Id);
            if (missing <= 0 || !part.IsForSale())
                continue;

            call.Player.PayDiamonds(part.Number("RMB_VALUE") * missing);
            call.Player.Add(part.Id, missing);
        }

        return new QuickBuyItemResponse { PlayerInfo = call.Profile(), OwnedStuffInfo = { call.Changed() } };
    }

    /// <summary>What a recipe takes, and how much of each.</summary>
    private static IEnumerable<(Row Part, int Count)> Parts(Call call, Row recipe) =>
        from n in Enumerable.Range(1, 5)
        let id = recipe.Number($"SUB_ITEM_{n}")
        where id != 0
        group id by id into part
        let item = call.Rules.Items[part.Key]
        select (item, part.Count() * (IsFragment(item) ? item.Number("CHIP_REQ") : 1));

    private static bool IsFragment(Row item) => (ItemType)item.Number("TYPE") == ItemType.Fragment;
}
