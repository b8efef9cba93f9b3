/*
 * Raises the weapons of heroes in rank, quality and stars. Each request for one weapon starts with
 * TakeUp, which finds hero and weapon and hands them on as a Held; a step then checks, takes the
 * price and changes the weapon, and the reply is built from the result. Special weapons gain ranks
 * for gold through Forge, the others by being fed through Feed, for which Enough picks the food
 * when the player leaves the choice to the server. Rank is bound by both the weapon's quality and
 * the player's level.
 */
namespace Server;

/// <summary>Weapons rise in rank up to what their quality allows, then in quality. Stars come at any time.</summary>
internal static class WeaponRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.WeaponRankUp, RankUp);
        table.Add(Rpcs.WeaponQuickRankUp, RankUpFully);
        table.Add(Rpcs.WeaponQualityUp, (call, request) =>
        {
            var held = TakeUp(call, request.ActorId, request.ItemId);
            RaiseQuality(call, held);
            return new() { WeaponInfo = call.Record(held.Hero, held.Kind), CommonRes = Gains(call, held) };
        });
        table.Add(Rpcs.WeaponStarUp, (call, request) =>
        {
            var held = TakeUp(call, request.ActorId, request.ItemId);
            AddStar(call, held);
            return new() { WeaponInfo = call.Record(held.Hero, held.Kind), CommonRes = Gains(call, held) };
        });
        table.Add(Rpcs.PlayerRankToNineteen, (call, _) =>
        {
            call.ArmAll();
            return new() { ActorWeaponInfo = call.AllWeapons(), OwnedCardInfoList = { call.Player.Heroes.Select(call.Card) } };
        });
    }

    /// <summary>Raises a special weapon by some ranks, or by as many as the gold pays for.</summary>
    private static void Forge(Call call, Held held, int ranks)
    {
        CheckRank(call, held);
        var price = call.Rules.WeaponRankPrices.For(held.Item).First(row => row.Number("QUALITY") == held.Weapon.Quality).Number("COST");
        // With 950 gold, a price of 200 and 10 ranks wanted, 4 are bought for 800. Too little gold
        // for one rank still gives 1, which leaves the refusal to the payment. Clamp throws if
        // ranks is below 1, so CheckRank must come first: it refuses a weapon that has no rank
        // left to gain.
        ranks = Math.Clamp(call.Player.Gold / price, 1, ranks);
        call.Player.PayGold(price * ranks);
        held.Weapon.Rank += ranks;
    }

    /// <summary>What is fed beyond the highest rank is lost.</summary>
    private static void Feed(Call call, Held held, IEnumerable<(int Item, int Count)> foods)
    {
        CheckRank(call, held);
        var gained = 0L;
        foreach (var (id, count) in foods)
        {
            var item = call.Rules.Items[id];
            if (count < 1 || item.Use() != FoodOf(held.Kind))
                throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{count} of item {id}");

            call.Player.Take(id, count);
            gained += (long)item.Number("COMSUME_VALUE") * count;
        }

        if (gained == 0)
            throw new RefusedException(ErrorCode.WEAPON_ADD_EXP_NOT_ENOUGH);

        // Gold is due for all that was fed, even for what the limit below cuts off. A sum beyond
        // an int throws instead of wrapping round.
        call.Player.PayGold(checked((int)(call.Rules.Setting("weapon_rank_gold_factor_by_exp") * gained)));
        var (weapon, limit) = (held.Weapon, Limit(call, held));
        // Experience is a running total that ranks don't use up. With ranks 5, 6 and 7 at 100, 220
        // and 360, a limit of 7 and a weapon of rank 4 with 90, feeding 300 gives 360, not 390,
        // and the loop climbs to 7.
        weapon.Experience = (int)Math.Min(weapon.Experience + gained, Experience(call, held, limit));
        while (weapon.Rank < limit && weapon.Experience >= Experience(call, held, weapon.Rank + 1))
            weapon.Rank++;
    }

    /// <summary>The plainest food first, and no more than the highest rank takes that all of it reaches: so much the player was told.</summary>
    private static List<(int, int)> Enough(Call call, Held held)
    {
        // Nothing sorts the foods here: they are used in the order of the Items table.
        Row[] foods = [.. call.Rules.Items.Where(item => item.Use() == FoodOf(held.Kind) && call.Player.Count(item.Id) > 0)];
        var most = held.Weapon.Experience + foods.Sum(food => (long)food.Number("COMSUME_VALUE") * call.Player.Count(food.Id));
        var limit = Limit(call, held);
        // Aims at least at the next rank, even if all the food falls short of it; then everything
        // is taken and only experience grows.
        var rank = Math.Min(held.Weapon.Rank + 1, limit);
        while (rank < limit && Experience(call, held, rank + 1) <= most)
            rank++;

        var missing = Experience(call, held, rank) - held.Weapon.Experience;
        var taken = new List<(int, int)>();
        foreach (var food in foods)
        {
            if (missing <= 0)
                break;

            var worth = food.Number("COMSUME_VALUE");
            // Rounds up, so that the last piece closes the gap: 250 missing at 100 each takes 3.
            // If only 2 are there, the 50 left go to the next food.
            var count = Math.Min((missing + worth - 1) / worth, call.Player.Count(food.Id));
            taken.Add((food.Id, count));
            missing -= count * worth;
        }

        return taken;
    }

    private static void RaiseQuality(Call call, Held held)
    {
        var weapon = held.Weapon;
        // Takes the first higher quality in table order, so the rows for a hero must stand from
        // low to high.
        var next = call.Rules.WeaponQualityRanks.For(held.Item)
            .FirstOrDefault(row => row.Number("ACTOR_ID") == held.Hero.Kind && row.Number("QUALITY") > weapon.Quality)?.Number("QUALITY");
        if (next is null)
            throw new RefusedException(ErrorCode.WEAPON_MAX_QUALITY_RANK);
        // Measured by the quality's own highest rank, not by Limit: a player whose level is below
        // that rank must first grow.
        if (weapon.Rank < call.Rules.HighestRank(held.Hero, held.Item, weapon.Quality))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "its rank comes first");

        var price = call.Rules.WeaponQualityPrices.For(held.Item).First(row => row.Number("QUALITY") == weapon.Quality);
        call.Player.PayGold(price.Number("COST"));
        call.Pay(Awards.Of(price.Numbers("ITEM_LIST")));
        weapon.Quality = next.Value;
    }

    private static void AddStar(Call call, Held held)
    {
        // Prices are listed by the star being left, so a star without a row is the last one.
        if (call.Rules.WeaponStarPrices.For(held.Item).FirstOrDefault(row => row.Number("STAR") == held.Weapon.Star) is not { } price)
            throw new RefusedException(ErrorCode.WEAPON_MAX_RANK);

        call.Pay(Awards.Of(price.Numbers("ITEM_LIST")));
        held.Weapon.Star++;
        call.Count(ActivityType.HOLY_WEAPON_STAR_UP);
    }

    /// <summary>
    /// Tests the same two bounds as Limit, but apart, so that the player learns which one holds the
    /// weapon back.
    /// </summary>
    private static void CheckRank(Call call, Held held)
    {
        if (held.Weapon.Rank >= call.Rules.HighestRank(held.Hero, held.Item, held.Weapon.Quality))
            throw new RefusedException(ErrorCode.WEAPON_LEVEL_CANNOT_BIG_THAN_NEXT_QUALITY_LEVEL);
        if (held.Weapon.Rank >= call.Player.Level)
            throw new RefusedException(ErrorCode.WEAPON_LEVEL_CANNOT_BIG_THAN_USER_LEVEL);
    }

    private static Held TakeUp(Call call, int kind, int item)
    {
        call.Need(EFunctionType.Weapon);
        var hero = call.Player.Heroes.Find(hero => hero.Kind == kind) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no hero {kind}");
        var row = Weapons.Of(call.Rules, hero).FirstOrDefault(row => row.WeaponItem() == item) ?? throw new RefusedException(ErrorCode.WEAPON_UNDEFINED_TYPE);
        // Must come before the weapon is read from the hero, as that lookup expects an entry for
        // the kind.
        call.Arm(hero);
        return new(hero, item, row, hero.Weapons[row.KindOfWeapon()]);
    }

    private static int Limit(Call call, Held held) =>
        Math.Min(call.Player.Level, call.Rules.HighestRank(held.Hero, held.Item, held.Weapon.Quality));

    /// <summary>
    /// Total experience needed for a rank, on the scale that the weapon's row names. First throws
    /// for a rank without a row, so callers stay within Limit.
    /// </summary>
    private static int Experience(Call call, Held held, int rank) => call.Rules.WeaponExperience
        .First(row => row.Number("SOLUTION_TYPE") == held.Row.Number("RANK_SOLUTION_TYPE") && row.Number("RANK") == rank).Number("EXP");

    public static ItemUse FoodOf(WeaponKind kind) => kind == WeaponKind.Stone ? ItemUse.FeedStone : ItemUse.FeedRing;

    private static WeaponQuickRankUpResponse RankUpFully(Call call, WeaponQuickRankUpRequest request)
    {
        var held = TakeUp(call, request.ActorId, request.ItemId);
        // The difference may be 0 or less here; Forge refuses such a weapon before using it.
        if (held.Kind == WeaponKind.Special)
            Forge(call, held, Limit(call, held) - held.Weapon.Rank);
        else
            Feed(call, held, Enough(call, held));
        return new() { WeaponInfo = call.Record(held.Hero, held.Kind), CommonRes = Gains(call, held) };
    }

    private static WeaponRankUpResponse RankUp(Call call, WeaponRankUpRequest request)
    {
        var held = TakeUp(call, request.ActorId, request.ItemId);
        if (held.Kind == WeaponKind.Special)
            Forge(call, held, 1);
        else
            Feed(call, held, request.ConsumeItems.Select(static item => (item.StuffItemId, item.StuffItemCount)));
        return new() { WeaponInfo = call.Record(held.Hero, held.Kind), CommonRes = Gains(call, held) };
    }

    /// <summary>
    /// One card is enough, as a weapon belongs to a single hero. It is made after the change, so
    /// callers build their reply last.
    /// </summary>
    private static CommonRewardRes Gains(Call call, Held held)
    {
        var gains = call.Gains();
        gains.OwnedCardInfo.Add(call.Card(held.Hero));
        return gains;
    }

    /// <summary>
    /// Weapon is the hero's own object, so changes to it need no storing back.
    /// </summary>
    private sealed record Held(Hero Hero, int Item, Row Row, Weapon Weapon)
    {
        public WeaponKind Kind => Row.KindOfWeapon();
    }
}
