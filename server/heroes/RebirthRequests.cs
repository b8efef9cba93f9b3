/*
 * Lets a player undo a hero's growth or its stars for diamonds and get back things, gold and
 * stones. Preview and StartOver draw on the same helpers, so what is shown matches what is given,
 * apart from the grouping. Stones works out the stars; Drinks, Things, Lessons and the two lists
 * from Refunds work out the growth. StartOver must count what comes back before it resets the
 * hero, since the helpers read the hero's present state.
 */
namespace Server;

/// <summary>Heroes who start over: what they have become is taken back for most of what it took.</summary>
internal static class RebirthRequests
{
    private const int QualityStep = 10;

    /// <summary>What is taken back, by the number in the requests.</summary>
    private enum Part
    {
        /// <summary>
        /// A request with any number other than that of Stars is treated as Growth.
        /// </summary>
        Growth = 1,
        Stars = 2,
    }

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.CardRebornPreView, (call, request) => new CardRebornPreViewResponse
        {
            BaseDiamond = call.Economy.Rebirth.Growth,
            StarDiamond = call.Economy.Rebirth.Stars,
            StarCanReborn = Find(call, request.ActorId).Star > 1,
        });
        table.Add(Rpcs.ShowCardRebornStuff, Preview);
        table.Add(Rpcs.EnterCardReborn, StartOver);
    }

    private static ShowCardRebornStuffResponse Preview(Call call, ShowCardRebornStuffReqeust request)
    {
        var hero = Find(call, request.ActorId);
        return (Part)request.RebronType == Part.Stars ? new() { StarStuffItems = { Items(Stones(call, hero)) } } : new()
        {
            RankStuffItems = { Items(Drinks(call, hero)) },
            EquipmentStuffItems = { Items(Things(call, hero)) },
            SkillStuffItems = { Items(Lessons(call, hero)) },
            WeaponStuffItems = { Items(Refunds.OfWeapons(call, hero)) },
            RuneStuffItems = { Items(Refunds.OfRunes(call, hero)) },
        };
    }

    private static EnterCardRebornResponse StartOver(Call call, EnterCardRebornReqeust request)
    {
        call.Need(EFunctionType.Reborn);
        var hero = Find(call, request.ActorId);
        var stars = (Part)request.RebronType == Part.Stars;
        // The array forces the count now. The helpers are partly lazy, and after the reset they
        // would find nothing to give back.
        Award[] back = [.. (stars ? Stones(call, hero) : Growth(call, hero)).Together()];
        // Checked before the diamonds are taken, so a hero with nothing to return costs nothing.
        if (back.Length == 0)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "nothing to take back");

        call.Player.PayDiamonds(stars ? call.Economy.Rebirth.Stars : call.Economy.Rebirth.Growth);
        if (stars)
            hero.Star = 1;
        else
            Forget(call, hero);
        call.Give(back);
        var gains = call.Gains();
        gains.OwnedCardInfo.Add(call.Card(hero));
        return new EnterCardRebornResponse { Rewards = gains, WeaponInfos = call.WeaponsOf(hero), SyncPlayerRuneMsgs = { Runes.RunesOf(hero) }, StuffItems = { Items(back) } };
    }

    private static void Forget(Call call, Hero hero)
    {
        (hero.Level, hero.Experience, hero.Quality, hero.Skills) = (1, 0, Born(call, hero), [1, 1, 1, 1]);
        hero.Habits = [0, 0, 0];
        hero.Worn.Clear();
        hero.Runes.Clear();
        hero.Weapons.Clear();
        // Arm comes last, when the hero is back at level 1 and its first quality and its old
        // weapons are gone.
        call.Arm(hero);
    }

    private static IEnumerable<Award> Growth(Call call, Hero hero) =>
        [.. Drinks(call, hero), .. Things(call, hero), .. Lessons(call, hero), .. Refunds.OfWeapons(call, hero), .. Refunds.OfRunes(call, hero)];

    /// <summary>
    /// Experience comes back as the items that teach heroes.
    /// </summary>
    private static IEnumerable<Award> Drinks(Call call, Hero hero) => Refunds.Filling(call, "COMSUME_VALUE", hero.Experience, static item => item.Use() == ItemUse.TeachHero);

    /// <summary>What is worn, and what the qualities behind the hero took.</summary>
    private static IEnumerable<Award> Things(Call call, Hero hero)
    {
        // Slots are numbered from 1 in the list for the present quality, the one the hero is
        // wearing from.
        var (gold, things) = (0, hero.Worn.Select(slot => call.Rules.WearableBy(hero)[slot - 1]).ToList());
        // A quality that was passed used up its full set of things and its gold. Born at 10 and
        // now at 30, the hero gets those of 10 and 20. The new Hero serves just to look up the
        // set.
        for (var quality = Born(call, hero); quality < hero.Quality; quality += QualityStep)
        {
            things.AddRange(call.Rules.WearableBy(new Hero { Kind = hero.Kind, Quality = quality }));
            gold += call.Rules.QualityGold(quality) ?? 0;
        }

        // Things come back in full, with equal ones counted together, but only a share of the gold
        // does.
        return [.. things.CountBy(static thing => thing).Select(static thing => new Award(CommonAwardType.ITEM, thing.Key, thing.Value)), .. Refunds.Gold(call, gold)];
    }

    /// <summary>What skills and extra properties took.</summary>
    private static IEnumerable<Award> Lessons(Call call, Hero hero)
    {
        // A skill at level 4 was paid for with rows 1, 2 and 3; at level 1 the range is empty.
        // Levels must be at least 1, as a negative count would throw.
        var gold = hero.Skills.Sum(reached => Enumerable.Range(1, reached - 1).Sum(level => call.Rules.SkillLevels[level].Number("GOLD")));
        Row[] habits = [.. HabitRequests.LevelsBehind(call.Rules, hero)];
        var stones = habits.Sum(static level => level.Number("CONSUME_STONE"));
        var paid = Refunds.Gold(call, gold + habits.Sum(static level => level.Number("CONSUME_GOLD")));
        // Stones come back in full and as the hero's own, even where general ones were used to
        // pay.
        return stones == 0 ? paid : [.. paid, new(CommonAwardType.ITEM, call.Rules.StoneOf(hero.Kind), stones)];
    }

    /// <summary>
    /// The first star is kept and so is not refunded. At star 4 this gives the stones between the
    /// totals of 1 and 4, and a share of the gold of stars 2, 3 and 4.
    /// </summary>
    private static IEnumerable<Award> Stones(Call call, Hero hero) => hero.Star <= 1 ? [] :
    [
        new(CommonAwardType.ITEM, call.Rules.StoneOf(hero.Kind), call.Rules.StonesOfStar(hero.Star) - call.Rules.StonesOfStar(1)),
        .. Refunds.Gold(call, Enumerable.Range(2, hero.Star - 1).Sum(call.Rules.GoldOfStar)),
    ];

    /// <summary>
    /// The quality that a hero starts with; kinds without an entry start at the lowest step, 10.
    /// </summary>
    private static int Born(Call call, Hero hero) => call.Economy.Start.Heroes.GetValueOrDefault(hero.Kind, QualityStep);

    private static IEnumerable<CommonItem> Items(IEnumerable<Award> awards) => awards.Select(Awards.AsItem);

    private static Hero Find(Call call, int kind) =>
        call.Player.Heroes.Find(hero => hero.Kind == kind) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no hero {kind}");
}
