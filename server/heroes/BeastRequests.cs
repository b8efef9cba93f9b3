/*
 * Handles the requests by which a player gets and raises guardian beasts. `Add` ties each RPC to
 * its handler; the handlers that change something first check that the feature is open, then check
 * the beast, take the price, change it and answer with a fresh card or the changed items.
 * Experience, quality and stars depend on each other: quality caps the experience that `Feed` can
 * give, `RaiseQuality` wants that cap's level reached, and `Exchange` wants all stars.
 */
namespace Server;

/// <summary>Guardian beasts: called and raised with stones, fed with food. A beast goes by its kind, since there is one of each.</summary>
internal static class BeastRequests
{
    private const int StepsPerStar = 10;
    private const int MostStars = 5;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.ShenShouInfo, (call, _) => new ShenShouInfoResponse { OwnedShenShouInfo = { call.Player.Beasts.Select(call.Card) } });
        table.Add(Rpcs.CallShenShou, Summon);
        table.Add(Rpcs.ShenShouRankUp, Feed);
        table.Add(Rpcs.ShenShouQualityUp, RaiseQuality);
        table.Add(Rpcs.ShenShouStarUp, AddStep);
        table.Add(Rpcs.ShenShouExchangeSoulStone, Exchange);
    }

    private static CallShenShouResponse Summon(Call call, CallShenShouRequest request)
    {
        call.Need(EFunctionType.ShenShou);
        var kind = call.Rules.Beasts[request.Id];
        if (call.Player.Beasts.Exists(beast => beast.Kind == kind.Id))
            throw new RefusedException(ErrorCode.SHENSHOU_HAS_ALREADY_EXISTED);

        // A beast may be born with stars, and starts without experience or steps.
        var born = new Beast { Kind = kind.Id, Star = kind.Number("DEFAULT_STAR") };
        var stone = call.Rules.StoneOf(kind.Id);
        // The price is what all steps up to the first stars would have cost: with a default of 2
        // stars, ten times the price at star 0 plus ten times the price at star 1. With a default
        // of 0 the sum is empty and the price is 0.
        call.Player.Take(stone, StepsPerStar * Enumerable.Range(0, born.Star).Sum(star => StepPrice(call, star)));
        // The first one goes with every team from now on, unless the player leaves it at home.
        if (call.Player.Beasts.Count == 0)
        {
            // Walks a copy, because the loop writes to the same collection. It has to come before
            // the beast is added, or the count would no longer be 0.
            foreach (var (index, team) in call.Player.Teams.ToArray())
                call.Player.Teams[index] = team with { Beast = born.Kind };
        }

        call.Player.Beasts.Add(born);
        call.Count(ActivityType.GET_SHENGLING);
        return new CallShenShouResponse { OwnedStuffInfo = call.Stack(stone), OwnedShenShouInfo = call.Card(born) };
    }

    /// <summary>A full beast eats nothing more before its quality has risen.</summary>
    private static ShenShouRankUpResponse Feed(Call call, ShenShouRankUpRequest request)
    {
        call.Need(EFunctionType.ShenShou);
        var beast = Find(call, request.PlayerShenShouId);
        // The quality sets the highest level, and the next line turns that level into the
        // experience at which it begins. Feeding stops exactly there.
        var most = Levels(call, beast).First(row => row.Number("QUALITY") == beast.Quality).Number("LEVEL_MAX");
        var full = call.Rules.BeastLevels.Of(call.Rules.Beasts[beast.Kind], "RANK_COMSUME_SOLUTION_ID").First(row => row.Number("RANK") == most).Number("EXP");
        foreach (var food in request.ConsumeItems)
        {
            var item = call.Rules.Items[food.StuffItemId];
            if (food.StuffItemCount < 1 || item.Use() != ItemUse.FeedBeast)
                throw new RefusedException(ErrorCode.SHENSHOU_NEED_ITEM_ERROR);
            // Checked for each kind of food, so an entry that follows the one which filled the
            // beast is refused.
            if (beast.Experience >= full)
                throw new RefusedException(ErrorCode.MAX_LEVEL);

            call.Player.Take(item.Id, food.StuffItemCount);
            // What goes beyond the cap is lost, though all the food is taken: with a cap of 1000,
            // a beast at 900 that eats five of 50 ends at 1000, not 1150. The product is worked
            // out as a long, so a huge count can't overflow before the cap applies.
            beast.Experience = (int)Math.Min(full, beast.Experience + (long)item.Number("COMSUME_VALUE") * food.StuffItemCount);
        }

        return new ShenShouRankUpResponse { OwnedShenShouInfo = call.Card(beast), ShenshouRankUpMaterial = { call.Changed() }, PlayerInfo = call.Profile() };
    }

    private static ShenShouQualityUpResponse RaiseQuality(Call call, ShenShouQualityUpRequest request)
    {
        call.Need(EFunctionType.ShenShou);
        var beast = Find(call, request.PlayerShenShouId);
        var levels = Levels(call, beast).ToArray();
        // Takes the first row with a higher quality, so quality numbers may have gaps, but the
        // rows must be in rising order. No such row means that the beast is at its highest
        // quality.
        if (levels.FirstOrDefault(row => row.Number("QUALITY") > beast.Quality) is not { } next)
            throw new RefusedException(ErrorCode.MAX_LEVEL);
        // The level must have reached the cap of the present quality, the same cap at which `Feed`
        // stops.
        if (call.Rules.BeastLevel(beast) < levels.First(row => row.Number("QUALITY") == beast.Quality).Number("LEVEL_MAX"))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "its level comes first");

        // The price stands in the row of the quality that the beast is leaving, so it must be read
        // before the quality changes.
        call.Pay(Awards.Of(call.Rules.BeastQualityPrices.Of(call.Rules.Beasts[beast.Kind], "QUALITY_COMSUME_SOLUTION_ID")
            .First(row => row.Number("QUALITY") == beast.Quality).Numbers("COMSUME")));
        beast.Quality = next.Number("QUALITY");
        return new ShenShouQualityUpResponse { OwnedShenShouInfo = call.Card(beast), StuffInfo = { call.Changed() }, PlayerInfo = call.Profile() };
    }

    private static ShenShouStarUpResponse AddStep(Call call, ShenShouStarUpRequest request)
    {
        call.Need(EFunctionType.ShenShou);
        var beast = Find(call, request.PlayerShenShouId);
        if (beast.Star >= MostStars)
            throw new RefusedException(ErrorCode.SHENSHOU_MAX_STAR_LIMITED);

        var stone = call.Rules.StoneOf(beast.Kind);
        // Each step costs what the present star asks, so the price changes only when a star is
        // complete.
        call.Player.Take(stone, StepPrice(call, beast.Star));
        beast.Steps++;
        // The tenth step becomes a star: star 2 with 9 steps turns into star 3 with 0. Steps
        // therefore stay between 0 and 9, and growth ends at five stars.
        if (beast.Steps == StepsPerStar)
            (beast.Star, beast.Steps) = (beast.Star + 1, 0);
        return new ShenShouStarUpResponse { OwnedShenShouInfo = call.Card(beast), OwnedStuffInfo = call.Stack(stone), PlayerInfo = call.Profile() };
    }

    /// <summary>Only a beast with all its stars has stones to spare. Each becomes food for the others.</summary>
    private static ShenShouExchangeSoulStoneResponse Exchange(Call call, ShenShouExchangeSoulStoneRequest request)
    {
        call.Need(EFunctionType.ShenShou);
        var beast = Find(call, request.PlayerShenShouId);
        if (beast.Star < MostStars)
            throw new RefusedException(ErrorCode.SHENSHOU_EXCHANGE_SOUL_STONE_LIMITED);
        // Refuses zero and negative counts before they can reach `Take` and `Give`.
        if (request.ExchangeCount < 1)
            throw new RefusedException(ErrorCode.SHENSHOU_EXCHANGE_NUMBER_ERROR);

        var stone = call.Rules.StoneOf(beast.Kind);
        if (request.ExchangeCount > call.Player.Count(stone))
            throw new RefusedException(ErrorCode.SHENSHOU_EXCHANGE_NUMBER_LIMITED);

        call.Player.Take(stone, request.ExchangeCount);
        // One stone gives one piece of the item that the setting names, whatever the kind of
        // beast.
        call.Give([new Award(CommonAwardType.ITEM, call.Rules.Setting("shenshouStoneFood"), request.ExchangeCount)]);
        return new ShenShouExchangeSoulStoneResponse { StuffInfo = { call.Changed() } };
    }

    /// <summary>
    /// The id that clients send is the beast's kind, which `Card` also gives as its id. `Summon`
    /// refuses a second beast of a kind, so one match is enough.
    /// </summary>
    private static Beast Find(Call call, int kind) =>
        call.Player.Beasts.Find(beast => beast.Kind == kind) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no beast {kind}");

    /// <summary>
    /// The rows with the level cap of each quality, in table order, on which `RaiseQuality` relies.
    /// </summary>
    private static IEnumerable<Row> Levels(Call call, Beast beast) =>
        call.Rules.BeastQualityLevels.Of(call.Rules.Beasts[beast.Kind], "QUALITY_LEVEL_MAX_SOLUTION_ID");

    /// <summary>
    /// A single row holds the prices for all beasts, with a column for each star: star 3 reads
    /// `STAR_3_COMSUME`.
    /// </summary>
    private static int StepPrice(Call call, int star) => call.Rules.BeastStarPrices[1].Number($"STAR_{star}_COMSUME");
}
