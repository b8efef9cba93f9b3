/*
 * Compares prices across the shop, the recipes, the wheels and the wishing well, so that no path
 * to a thing undercuts or overcharges another by mistake. The constructor fills the NGlobal
 * tables, and some tests also read the server's rules as JSON. The tests share one form: a query
 * collects the offenders as readable lines and must come out empty, so a failure lists the
 * offending entries with their prices or IDs.
 */
using System.Text.Json;

namespace Client.Tests.Config;

/// <summary>Prices in one place against those in another: what is offered as cheap must be so.</summary>
public class PriceTests
{
    /// <summary>
    /// xUnit makes a new instance for each test, so the tables are loaded before any query reads
    /// them.
    /// </summary>
    public PriceTests() => GameData.Load();

    private static List<NSysShopPoolList> Offers => NGlobal.SysShopPool.ElementList;

    /// <summary>Whoever buys what a thing lacks mustn't pay more than the thing itself costs, in diamonds or in the shop's gold.</summary>
    [Fact]
    public void Nothing_is_dearer_in_parts()
    {
        // Parts that can't be bought for diamonds are left out of the sum, so an item with none to
        // buy has a price of 0 and passes.
        Assert.Empty(
            from item in NGlobal.SysItemInfoList.ElementList
            where item.CanBuy
            let price = Parts(item.ID).Select(part => NGlobal.SysItemInfoList[part]!).Where(static part => part.CanBuy).Sum(static part => part.RMBValue)
            where price > item.RMBValue
            select $"{item.ID} costs {item.RMBValue} diamonds, its parts {price}");

        // Gives the gold for one piece with the discount taken back out: 900 gold at a discount of
        // 10 for 2 pieces is 900 * 100 / 90 / 2 = 500. ToDictionary throws if an item is offered
        // for gold twice, and a discount of 100 would leave nothing to divide by.
        var inGold = Offers.Where(static offer => offer.currency_type == (int)CommonAwardType.GOLD)
            .ToDictionary(static offer => offer.shop_Item_ID, static offer => offer.currency_count * 100 / (100 - offer.discount) / offer.count);
        // A recipe counts when the shop sells both its result and all of its parts for gold;
        // otherwise there is no full price to compare. The fee for composing belongs to the price
        // of the parts.
        Assert.Empty(
            from recipe in NGlobal.SysItemConfigList.ElementList
            where inGold.ContainsKey(recipe.ID) && recipe.SubItem.All(inGold.ContainsKey)
            let price = recipe.SubItem.Sum(part => inGold[part]) + recipe.ComposeGold
            where price > inGold[recipe.ID]
            select $"{recipe.ID} costs {inGold[recipe.ID]} gold, its parts {price}");

        // A thing made of chips needs the same chip ItemCount times, so its ID is repeated and the
        // sum counts each one. Other things fall back to their recipe, and those without one have
        // no parts.
        static IEnumerable<int> Parts(int item) => NGlobal.SysItemInfoList.ChipDataByItemId(item) is { } chip
            ? Enumerable.Repeat(chip.ItemId, chip.ItemCount)
            : NGlobal.SysItemConfigList[item]?.SubItem ?? [];
    }

    /// <summary>
    /// What diamonds buy elsewhere, such as a turn of a wheel in place of its token, costs no more of them in the shop.
    /// Each other money is worth what its page asks for a glass token, and buys nothing much worse than that.
    /// </summary>
    [Fact]
    public void No_shop_asks_much_more_than_its_neighbours()
    {
        const int glassToken = 888052;
        const double tolerance = 1.5;
        // Maps the item that pays for a turn to the price of a single turn, which serves below as
        // the worth of tokens that have no diamond price. Two wheels with the same ticket would
        // make ToDictionary throw.
        var turns = GameData.ServerRules().GetProperty("wheels").EnumerateObject().Where(static wheel => wheel.Name != "gold" && wheel.Value.TryGetProperty("ticket", out _))
            .ToDictionary(static wheel => Number(wheel.Value, "ticket"), static wheel => Number(wheel.Value, "single"));

        // The rate "each" is how much of a money one diamond's worth may cost. If the glass token
        // costs 30 and its turn 60 diamonds, it is 1.5 * 30 / 60 = 0.75, so goods worth 200
        // diamonds may cost up to 150. Diamonds themselves get no tolerance. Goods without a known
        // worth are skipped, but a money that doesn't offer the glass token makes First throw.
        Assert.Empty(
            from money in Offers.GroupBy(static offer => (CommonAwardType)offer.currency_type)
            where money.Key != CommonAwardType.GOLD
            let each = money.Key == CommonAwardType.RMB ? 1 : tolerance * money.First(static offer => offer.shop_Item_ID == glassToken).currency_count / turns[glassToken]
            from offer in money
            let item = NGlobal.SysItemInfoList[offer.shop_Item_ID]!
            let diamonds = offer.count * (item.CanBuy ? item.RMBValue : turns.GetValueOrDefault(item.ID))
            where diamonds > 0 && offer.currency_count > diamonds * each
            select $"{offer.ID}: {offer.currency_count} {money.Key} for what {diamonds} diamonds buy");
    }

    /// <summary>
    /// Compares two offers when they share page, money and kind of use and some rank can see both.
    /// The price per worth is cross-multiplied, which avoids a division: with 10 paid for a worth
    /// of 100, a worth of 500 passes at 45 (4500 against 5000) and is listed at 55 (5500). Asking
    /// for a strictly smaller worth keeps an offer from meeting itself.
    /// </summary>
    [Fact]
    public void A_larger_portion_is_no_dearer_than_small_ones_beside_it() => Assert.Empty(
        from small in Offers
        from large in Offers
        where (small.page_Type, small.currency_type) == (large.page_Type, large.currency_type) && small.rank_Min <= large.rank_Max && large.rank_Min <= small.rank_Max
        let one = NGlobal.SysItemInfoList[small.shop_Item_ID]!
        let other = NGlobal.SysItemInfoList[large.shop_Item_ID]!
        where one.ConsumeType != 0 && one.ConsumeType == other.ConsumeType && Worth(one) > 0 && Worth(one) < Worth(other)
            && large.currency_count * small.count * Worth(one) > small.currency_count * large.count * Worth(other)
        select $"{large.ID} is dearer than {small.ID}");

    /// <summary>Nobody shall pay for what can't be used yet.</summary>
    [Fact]
    public void The_shop_sells_nothing_for_features_to_come() => Assert.Empty(
        from offer in Offers
        let feature = FeatureOf(NGlobal.SysItemInfoList[offer.shop_Item_ID]!)
        where feature != 0 && offer.rank_Min < NGlobal.FunctionList.FunctionLevelById((int)feature)
        select $"{offer.ID} is for {feature}");

    [Fact]
    public void No_wish_for_gold_is_dearer_than_its_exchange()
    {
        var rules = GameData.ServerRules();
        var well = rules.GetProperty("well").GetProperty("GOLD");
        int price = Number(rules.GetProperty("purchases").GetProperty("gold"), "price");
        // Gold per diamond is compared by cross-multiplying: 1000 gold for 10 diamonds against
        // 1500 for 20 gives 20000 against 15000 and passes. Both amounts grow with the level, so
        // every level at which the well is open is tried.
        Assert.Empty(
            from level in NGlobal.PlayerRankInfoList.ElementList.Select(static level => level.ID)
            where level >= NGlobal.FunctionList.FunctionLevelById((int)EFunctionType.WishingWell)
            let wished = Number(well, "amount") + Number(well, "perLevel") * level
            let exchanged = NGlobal.SysConfig.GetIntConfigValue("gold_exchange_gold") + NGlobal.SysConfig.GetIntConfigValue("gold_exchange_per_level") * level
            from wish in NGlobal.SysWishingWellList.GetCurrencyExchangeInfo((int)CommonAwardType.GOLD)!.Data.Values
            where wished * price < exchanged * wish.CostDiamon
            select $"level {level}: {wished} gold for {wish.CostDiamon} diamonds");
    }

    private static int Worth(NSysItemInfo item) => Math.Max(item.ConsumeValue, item.RuneExpAdd);

    /// <summary>
    /// Throws when the rule is missing or no whole number, so a renamed rule fails the test instead
    /// of counting as 0.
    /// </summary>
    private static int Number(JsonElement rules, string name) => rules.GetProperty(name).GetInt32();

    /// <summary>
    /// The first matching arm wins, so an item whose type and use point to different features
    /// belongs to the upper one. The 0 at the end stands for no feature, and the caller lets such
    /// items pass.
    /// </summary>
    private static EFunctionType FeatureOf(NSysItemInfo item) => ((EItemType)item.Type, (EConsumeType)item.ConsumeType) switch
    {
        (EItemType.EST_NoCheckupRune, _) or (_, EConsumeType.ECT_RunefStrengthMaterial) => EFunctionType.Rune,
        (EItemType.EST_ShenShouStone, _) or (_, EConsumeType.ECT_ADD_SHENGSHOU_EXP) => EFunctionType.ShenShou,
        (EItemType.EST_Treasure, _) or (_, EConsumeType.ECT_LOTTO_TREASURE_ITEM) => EFunctionType.Treasure,
        (_, EConsumeType.ECT_TALENT_ATTACK_ITEM or EConsumeType.ECT_TALENT_DEFEND_ITEM or EConsumeType.ECT_ADVANCED_ITEM) => EFunctionType.Talent,
        (_, EConsumeType.ECT_ADD_STONE_EXP or EConsumeType.ECT_ADD_RING_EXP or EConsumeType.ECT_Weapon_Quan or EConsumeType.ECT_LOTTO_WEAPON) => EFunctionType.Weapon,
        _ => 0,
    };
}
