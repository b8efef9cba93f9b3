/*
 * Turns what was spent on a hero's weapons and runes into awards, and holds the helpers with which
 * a rebirth refunds the rest. Filling changes experience into items and Gold cuts gold to the
 * share, so callers pass in the full amounts. The results describe awards and give nothing;
 * Together merges them before they are handed out.
 */
namespace Server;

/// <summary>What a hero's weapons and runes have taken, for when he gives them up. Of gold and experience only a share comes back.</summary>
internal static class Refunds
{
    public static IEnumerable<Award> OfWeapons(Call call, Hero hero) => hero.Weapons.SelectMany(held => OfWeapon(call, hero, held.Key, held.Value));

    public static IEnumerable<Award> OfRunes(Call call, Hero hero) =>
    [
        .. hero.Runes.Select(static rune => new Award(CommonAwardType.ITEM, rune.Item, 1)),
        .. Filling(call, "RUNE_EXP_ADD", hero.Runes.Sum(static rune => rune.Experience), static item => item.Use() == ItemUse.FeedRune),
    ];

    /// <summary>A share of experience, in the largest things that it fills.</summary>
    public static IEnumerable<Award> Filling(Call call, string worth, int experience, Func<Row, bool> isOfKind)
    {
        // With 1,300 experience and a share of 0.5, 650 is left: things worth 500 and 100 give one
        // each, and the last 50 are lost. Largest first keeps the number of things low. The worth
        // of a thing must not be 0, since it divides.
        var left = (int)(experience * call.Economy.Rebirth.Share);
        foreach (var thing in call.Rules.Items.Where(isOfKind).OrderByDescending(item => item.Number(worth)))
        {
            var count = left / thing.Number(worth);
            left -= count * thing.Number(worth);
            if (count > 0)
                yield return new(CommonAwardType.ITEM, thing.Id, count);
        }
    }

    /// <summary>
    /// Gives no award at all when the share comes to less than 1 gold.
    /// </summary>
    public static IEnumerable<Award> Gold(Call call, int spent) =>
        (int)(spent * call.Economy.Rebirth.Share) is > 0 and var gold ? [new(CommonAwardType.GOLD, 0, gold)] : [];

    /// <summary>One award for each thing.</summary>
    public static IEnumerable<Award> Together(this IEnumerable<Award> awards) =>
        awards.GroupBy(static award => (award.Type, award.Id)).Select(static same => new Award(same.Key.Type, same.Key.Id, same.Sum(static award => award.Count)));

    private static Award[] OfWeapon(Call call, Hero hero, WeaponKind kind, Weapon weapon)
    {
        var (rules, item) = (call.Rules, Weapons.Of(call.Rules, hero).First(row => row.KindOfWeapon() == kind).WeaponItem());
        // A row holds the price of leaving its quality, so the rows below the present one are
        // those already paid. Stars work the same way.
        Row[] qualities = [.. rules.WeaponQualityPrices.For(item).Where(row => row.Number("QUALITY") < weapon.Quality)];
        var things = qualities.Concat(rules.WeaponStarPrices.For(item).Where(row => row.Number("STAR") < weapon.Star))
            .SelectMany(static row => Awards.Of(row.Numbers("ITEM_LIST")));
        var gold = qualities.Sum(static row => row.Number("COST"));
        // Special weapons paid gold for ranks. The others learnt from food, so they get food back,
        // and gold in proportion to their experience.
        if (kind == WeaponKind.Special)
            return [.. things, .. Gold(call, gold + ForgedFor(rules, hero, item, weapon))];

        gold += (int)(rules.Setting("weapon_rank_gold_factor_by_exp") * weapon.Experience);
        return [.. things, .. Gold(call, gold), .. Filling(call, "COMSUME_VALUE", weapon.Experience, thing => thing.Use() == WeaponRequests.FoodOf(kind))];
    }

    /// <summary>Each rank was paid for at the quality that allowed it.</summary>
    private static int ForgedFor(Rules rules, Hero hero, int item, Weapon weapon)
    {
        var (spent, rank) = (0, 1);
        // Goes up through the qualities, charging each for the ranks it added. If quality 10
        // allows rank 5 at 100 and quality 20 allows rank 10 at 200, rank 8 cost 4 * 100 + 3 * 200
        // = 1,000. Out of order, ranks would be charged at the wrong price.
        foreach (var price in rules.WeaponRankPrices.For(item).Where(row => row.Number("QUALITY") <= weapon.Quality).OrderBy(static row => row.Number("QUALITY")))
        {
            var reached = Math.Min(weapon.Rank, rules.HighestRank(hero, item, price.Number("QUALITY")));
            spent += price.Number("COST") * (reached - rank);
            rank = reached;
        }

        return spent;
    }
}
