/*
 * Offers four kinds of packs: by level, for a hero who was lent, for gear, and around a hero who
 * changes every few days. The first three run until a time in the player's PackEnds, which the
 * request handlers set; the hero's turn is worked out from the day number and stored nowhere.
 * PackOf decides whether a product can be had and what is in it. The limit on hero packs holds
 * only if CountHeroPack is called for each one bought.
 */
namespace Server;

/// <summary>Packs that are sold for a while: some to each player who has come so far, others around the hero of the day.</summary>
internal static class PackRequests
{
    private const int Hour = 3600;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.ShowPackagePush, Offer);
        table.Add(Rpcs.ShowHeroPackage, (call, _) => HeroPacks(call));
        table.Add(Rpcs.ShowHeroPacketForActorId, OfferLent);
        table.Add(Rpcs.LimitTimePackagePushNew, OfferForGear);
    }

    /// <summary>What a pack holds now. Null for any other product; refused if the player can't have it any more.</summary>
    /// <param name="waiting">How many of it were paid for and are still to be delivered.</param>
    public static Award[]? PackOf(this Call call, string product, int waiting)
    {
        // The kinds are tried in turn, and a match either returns or throws. So null at the end
        // means that the product is none of these packs.
        var rules = call.Economy.Packs;
        // One that is paid for but not delivered yet already stands in the way of another.
        if (Array.Find(rules.Offers, offer => offer.Product == product) is { } offer)
            return waiting == 0 && IsOn(call, offer) ? offer.Gains : throw Gone(product);
        if (product == rules.Lent.Product)
            return (waiting == 0 ? LentPack(call) : null) ?? throw Gone(product);
        if (product == rules.ForGear.Product)
        {
            // Without an entry the end is 0, so a pack that was never offered counts as closed.
            bool isOpen = waiting == 0 && call.Player.Store.PackEnds.GetValueOrDefault(product) > call.Now;
            return isOpen ? [.. Awards.Of(call.Rules.Product(product).Numbers("GAIN_REWARDS"))] : throw Gone(product);
        }

        if (Array.Find(rules.HeroOffers, offer => offer.Product == product) is not { } pack)
            return null;

        // Times is the limit for one stay of the hero: with 2, counts of 0 and 1 pass and 2 is
        // refused.
        return HeroPacksBought(call, product) < pack.Times ? Contents(call, pack) : throw Gone(product);
    }

    /// <summary>The player has bought a pack with the present hero.</summary>
    public static void CountHeroPack(this Call call, string product)
    {
        var store = call.Player.Store;
        // The counts belong to the stay that began on HeroPacksSince. Once another has begun they
        // are dropped before this purchase is added, so it counts as the first.
        if (store.HeroPacksSince != Begun(call))
            (store.HeroPacksSince, store.HeroPacks) = (Begun(call), []);
        store.HeroPacks[product] = store.HeroPacks.GetValueOrDefault(product) + 1;
    }

    /// <summary>
    /// Counts of an earlier stay read as 0 here, though they remain stored until CountHeroPack
    /// replaces them.
    /// </summary>
    private static int HeroPacksBought(Call call, string product) =>
        call.Player.Store is var store && store.HeroPacksSince == Begun(call) ? store.HeroPacks.GetValueOrDefault(product) : 0;

    private static RefusedException Gone(string product) => new(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{product} isn't there any more");

    private static ShowPackagePushResponse Offer(Call call, ShowPackagePushRequest request)
    {
        var (rules, ends) = (call.Economy.Packs, call.Player.Store.PackEnds);
        var response = new ShowPackagePushResponse();
        // Ends stay in the store after they have passed, so an offer begins once for a player and
        // not again. The loop runs over the rules, which is why ends can be added to inside it.
        foreach (var offer in rules.Offers.Where(offer => call.Player.Level >= offer.FromLevel && !ends.ContainsKey(offer.Product)))
        {
            ends[offer.Product] = call.Now + offer.Hours * Hour;
            response.IsShow = true;
        }

        // The number is the offer's place in the rules, not among those shown, so it stays the
        // same when others run out. With three offers these are 1 to 3, and the lent hero's page
        // has 4. IsOn has made sure that there is an end to look up.
        response.PackagePushItems.Add(rules.Offers.Where(offer => IsOn(call, offer))
            .Select(offer => Page(offer, Array.IndexOf(rules.Offers, offer) + 1, ends[offer.Product], offer.Gains)));
        response.PackagePushItems.Add(LentPage(call));
        return response;
    }

    /// <summary>Whoever has won with a lent hero can have that hero for good, for some hours.</summary>
    private static ShowHeroPacketForActorIdResponse OfferLent(Call call, ShowHeroPacketForActorIdRequest request)
    {
        var (store, hero) = (call.Player.Store, request.ActorId);
        // The hero's number comes from the client, so it has to be among the lent heroes, and the
        // player must have hired. Otherwise nothing new begins, and the answer shows the earlier
        // pack if that still runs.
        if (call.Player.HasHired && call.Rules.LentHeroes.Any(row => row.Number("HERO_ID") == hero))
        {
            // This has to come first, because LentName below builds its key from it.
            store.LentHero = hero;
            // TryAdd keeps an end that is there, so asking again for the same hero doesn't prolong
            // the time.
            store.PackEnds.TryAdd(LentName(call), call.Now + call.Economy.Packs.Lent.Hours * Hour);
        }

        return new() { PackagePushItems = { LentPage(call) } };
    }

    private static IEnumerable<PackagePushItem> LentPage(Call call)
    {
        if (LentPack(call) is not { } gains)
            yield break;

        // LentPack gave something, so this key has an end.
        var page = Page(call.Economy.Packs.Lent, call.Economy.Packs.Offers.Length + 1, call.Player.Store.PackEnds[LentName(call)], gains);
        page.ActorId = call.Player.Store.LentHero;
        yield return page;
    }

    /// <summary>The hero, and what comes along. Null when the time is over or the hero has come.</summary>
    private static Award[]? LentPack(Call call)
    {
        int hero = call.Player.Store.LentHero;
        // The hero must also be known to the rules, since the pack hands it out.
        bool isOn = call.Player.Store.PackEnds.GetValueOrDefault(LentName(call)) > call.Now && call.Rules.Heroes.Find(hero) != null;
        return isOn && !call.Player.Heroes.Exists(own => own.Kind == hero)
            ? [new(CommonAwardType.ACTOR, hero, 1), .. call.Economy.Packs.Lent.Gains]
            : null;
    }

    /// <summary>
    /// The hero is part of the key, so each has a time of its own although the product is the same:
    /// product "lent" and hero 12 give "lent 12". Look under this name in PackEnds, not under the
    /// product.
    /// </summary>
    private static string LentName(Call call) => $"{call.Economy.Packs.Lent.Product} {call.Player.Store.LentHero}";

    private static PackagePushItem Page(PackOffer offer, int id, long ends, IEnumerable<Award> gains) => new()
    {
        Id = id,
        EndTime = (int)ends,
        ProductId = offer.Product,
        ExtraItems = { gains.Select(Awards.AsItem) },
        SuperValuePercent = offer.Worth,
        TitleKey = offer.Text,
        DescriptionKey = offer.Text + "_words",
        Res = offer.Icon,
        PackagePushType = 1,
    };

    private static LimitTimePackagePushNewResponse OfferForGear(Call call, LimitTimePackagePushNewRequest request)
    {
        var (offer, ends) = (call.Economy.Packs.ForGear, call.Player.Store.PackEnds);
        // The offer rests after its end before it can begin again. With Hours 2 and Rest 10, one
        // begun at second 0 ends at 7200 and can return from 43200. A request without gear begins
        // nothing.
        bool isNew = request.EquipId != 0 && call.Player.Level >= offer.FromLevel && ends.GetValueOrDefault(offer.Product) + offer.Rest * Hour <= call.Now;
        if (isNew)
            ends[offer.Product] = call.Now + offer.Hours * Hour;

        var response = new LimitTimePackagePushNewResponse { IsShow = isNew };
        // An offer that began earlier and still runs is listed too, with IsShow false.
        if (ends.GetValueOrDefault(offer.Product) is var end && end > call.Now)
            response.Items.Add(new LimitTimePackagePushNewItem { MallId = call.Rules.Product(offer.Product).Id, EndTime = (int)end, Type = request.Type });
        return response;
    }

    /// <summary>
    /// Buying ends the offer for this player, even with time left.
    /// </summary>
    private static bool IsOn(Call call, PackOffer offer) =>
        call.Player.Store.PackEnds.GetValueOrDefault(offer.Product) > call.Now && !call.Player.Store.Bought.ContainsKey(offer.Product);

    private static ShowHeroPackageResponse HeroPacks(Call call)
    {
        var rules = call.Economy.Packs;
        // Hero takes a remainder by the number of heroes, so without any the answer stays empty.
        return rules.Heroes.Length == 0 ? new() : new()
        {
            Id = Hero(call),
            EndTime = (int)call.StartOf(Begun(call) + Turn(call)),
            Res = Hero(call).ToString(),
            TitleKey = "pack_hero",
            DescriptionKey = "pack_hero_words",
            HeroPackages =
            {
                rules.HeroOffers.Select((offer, i) => new HeroPackageItem
                {
                    Id = i + 1,
                    ProductId = offer.Product,
                    ExtraItems = { Contents(call, offer).Select(Awards.AsItem) },
                    SuperValuePercent = offer.Worth,
                    CanBuyCount = offer.Times,
                    BoughtCount = HeroPacksBought(call, offer.Product),
                    PackageTitleName = offer.Text,
                }),
            },
        };
    }

    /// <summary>The day on which the present hero came.</summary>
    private static long Begun(Call call) => call.Today - call.Today % Turn(call);

    /// <summary>
    /// Heroes follow each other in the order of the rules and start over. With 3 days for each of 4
    /// heroes, day 100 is in turn 33, and 33 % 4 = 1 picks the second. Begun is then 99, and the
    /// hero goes when day 102 starts. Turn is at least 1, so Days of 0 can't break the division.
    /// </summary>
    private static int Hero(Call call) => call.Economy.Packs.Heroes[call.Today / Turn(call) % call.Economy.Packs.Heroes.Length];

    /// <summary>The days that a hero stays.</summary>
    private static int Turn(Call call) => Math.Max(1, call.Economy.Packs.Days);

    /// <summary>
    /// The stones are those of the hero at the moment of the call, so the same product holds others
    /// after a change. The page and PackOf both ask here and agree within one stay.
    /// </summary>
    private static Award[] Contents(Call call, HeroOffer offer) =>
        [new(CommonAwardType.ITEM, call.Rules.StoneOf(Hero(call)), offer.Stones), .. offer.Gains];
}
