/*
 * Makes items from a recipe's parts or from fragments of one kind, and sells the parts that a
 * recipe still lacks. `Compose` and `BuyMissing` both count the parts through `Parts`, so what is
 * bought matches what is later taken. Buying only fills the bag; the player has to ask for the
 * composing separately.
 */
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

    /// <summary>The fragments that an item can be made of.</summary>
    public static Row? FragmentOf(Rules rules, int item) => rules.Items.FirstOrDefault(row => IsFragment(row) && row.Number("COMPOSE_TO") == item);

    /// <summary>
    /// Gold is paid for each fragment, not for each item made: 20 fragments cost 100,000. An
    /// overflow throws instead of wrapping round to a negative price.
    /// </summary>
    public static int GoldFor(Row fragment, int count) => fragment.Number("CHIP_TYPE") == FreeFragment ? 0 : checked(GoldForFragment * count);

    /// <summary>The items that a recipe takes, one by one.</summary>
    public static IEnumerable<int> PartsOf(Row recipe) => Enumerable.Range(1, 5).Select(n => recipe.Number($"SUB_ITEM_{n}")).Where(static id => id != 0);

    private static ComposeItemResponse Compose(Call call, ComposeItemRequest request)
    {
        var recipe = call.Rules.Recipes[request.ItemId];
        // A part that stands in several places of the recipe comes once with its total: places 7,
        // 7 and 9 give two of 7 and one of 9. A fragment counts as many times as its `CHIP_REQ`,
        // so one that needs 20 and stands twice takes 40.
        foreach (var (part, count) in Parts(call, recipe))
            call.Player.Take(part.Id, count);
        call.Player.PayGold(recipe.Number("COMPOSE_GOLD"));
        call.Player.Add(recipe.Id, 1);
        return new ComposeItemResponse { PlayerInfo = call.Profile(), OwnedStuffInfo = { call.Changed() } };
    }

    private static ComposeChipItemResponse PutTogether(Call call, ComposeChipItemRequest request)
    {
        var fragment = call.Rules.Items[request.PlayerItemId];
        // Without the lower limit, a zero or negative count would reach the bag and the purse.
        if (request.Count < 1 || !IsFragment(fragment))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{request.Count} of {fragment.Id}");

        var made = fragment.Number("COMPOSE_TO");
        // The fragments used up, while `request.Count` is the number of items made: two items at
        // 30 fragments each take 60.
        var count = checked(fragment.Number("CHIP_REQ") * request.Count);
        call.Player.Take(fragment.Id, count);
        call.Player.PayGold(GoldFor(fragment, count));
        call.Player.Add(made, request.Count);
        return new ComposeChipItemResponse { ChipItem = call.Stack(fragment.Id), ComposedItem = call.Stack(made), PlayerInfo = call.Profile() };
    }

    private static QuickBuyItemResponse BuyMissing(Call call, QuickBuyItemRequest request)
    {
        foreach (var (part, count) in Parts(call, call.Rules.Recipes[request.ItemId]))
        {
            // Only the shortfall is bought: with 3 needed and 1 in the bag, 2. Parts that aren't
            // for sale are passed over, so the recipe may still lack something afterwards.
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
        from id in PartsOf(recipe)
        group id by id into part
        let item = call.Rules.Items[part.Key]
        select (item, part.Count() * (IsFragment(item) ? item.Number("CHIP_REQ") : 1));

    private static bool IsFragment(Row item) => item.ItemKind() == ItemType.Fragment;
}
