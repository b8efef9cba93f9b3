/*
 * Handles the requests about runes. Identify turns unknown runes into random ones of the same
 * quality; PutOn moves one from the player's items to a place on a hero; Improve feeds it chalk,
 * and ImproveForDiamonds buys the next rank. The last three start with Find, which refuses a place
 * that the hero has not opened, and then use Worn to see what is there. A rune's experience is a
 * running total that ranks are measured against, so it is not reset when a rank is gained.
 */
namespace Server;

/// <summary>Runes are identified, put on, improved with chalk, and replaced by better ones.</summary>
internal static class RuneRequests
{
    private const int MostAtOnce = 10;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.RuneCheckUpResult, Identify);
        table.Add(Rpcs.RunePutActor, PutOn);
        table.Add(Rpcs.RuneLevelUp, Improve);
        table.Add(Rpcs.QuickRuneLevelUp, ImproveForDiamonds);
        table.Add(Rpcs.SyncPlayerRuneMsg, (call, _) => call.AllRunes());
    }

    private static RuneCheckUpResultResponse Identify(Call call, RuneCheckUpResultRequest request)
    {
        call.Need(EFunctionType.Rune);
        var unknown = call.Rules.Items[request.ItemId];
        if (unknown.ItemKind() != ItemType.UnknownRune)
            throw new RefusedException(ErrorCode.RUNE_CHECK_UP_HAVE_CHECKED);
        if (request.Num is < 1 or > MostAtOnce)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{request.Num} runes");

        call.Player.Take(unknown.Id, request.Num);
        // The quality is fixed by the unknown rune; the star is drawn anew for each one below.
        var runes = call.Rules.Items.Where(item => item.ItemKind() == ItemType.Rune && item.Number("QUALITY") == unknown.Number("QUALITY")).ToArray();
        var response = new RuneCheckUpResultResponse();
        for (var i = 0; i < request.Num; i++)
        {
            var star = Star(call);
            // The draw needs at least one rune to choose from, so the table must have one of this
            // quality for each star that the odds allow.
            var found = call.World.Dice.GetItems(runes.Where(rune => rune.Number("STAR") == star).ToArray(), 1)[0];
            call.Player.Add(found.Id, 1);
            response.ItemIds.Add(found.Id);
        }

        response.PlayerInfo = call.Profile();
        response.StuffInfos.Add(call.Changed());
        return response;
    }

    /// <summary>More stars are rarer.</summary>
    private static int Star(Call call)
    {
        var odds = call.Economy.Growth.RuneStars;
        var ball = call.World.Dice.Next(odds.Sum());
        // The ball is lowered by each weight until it falls below 0. With odds of 70, 25 and 5, a
        // ball of 80 leaves 10 after the first and -15 after the second, which is star 2. The odds
        // must be in the order of the stars.
        return 1 + Array.FindIndex(odds, weight => (ball -= weight) < 0);
    }

    /// <summary>A rune that is worn makes way only for one with more stars. What it had learnt comes back as chalk.</summary>
    private static RunePutActorResponse PutOn(Call call, RunePutActorRequest request)
    {
        var (hero, slot) = Find(call, request.OwnerCardId, request.SlotQuality, request.SlotSeq);
        var item = call.Rules.Items[request.ItemId];
        // The rune must fit the place in SUB_TYPE and, below, in quality: a place's line is the
        // quality of the runes that it takes.
        if (item.ItemKind() != ItemType.Rune || item.Number("SUB_TYPE") != slot.Number("SUB_TYPE"))
            throw new RefusedException(ErrorCode.RUNE_PUT_ACTOR_NOT_SAME_SUBTYPE);
        if (item.Number("QUALITY") != request.SlotQuality)
            throw new RefusedException(ErrorCode.RUNE_PUT_ACTOR_NOT_SAME_QUALITY);

        call.Player.Take(item.Id, 1);
        var response = new RunePutActorResponse();
        if (Worn(hero, request.SlotQuality, request.SlotSeq) is { } before)
        {
            // An equal number of stars is refused too.
            if (call.Rules.Items[before.Item].Number("STAR") >= item.Number("STAR"))
                throw new RefusedException(ErrorCode.RUNE_PUT_ACTOR_COVER_STAR_LESS);

            // The old rune leaves the list before the new one enters, as a place holds one rune
            // and Worn would return the first it finds. It is not added to the player's items.
            hero.Runes.Remove(before);
            var chalk = PlainestChalk(call);
            // The rank reached sets what comes back, in whole chalks: 250 at 100 a piece gives 2,
            // and the rest is lost.
            var count = call.Rules.RuneRank(before).Number("RETURN_EXP") / chalk.Number("RUNE_EXP_ADD");
            call.Player.Add(chalk.Id, count);
            response.ReturnItems.Add(CommonItem.Of(chalk.Id, count));
        }

        // Just the place and the item are set, so the new rune takes over nothing of what the old
        // one had learnt.
        hero.Runes.Add(new WornRune { Line = request.SlotQuality, Place = request.SlotSeq, Item = item.Id });
        response.StuffInfo.Add(call.Changed());
        response.CardInfo = call.Card(hero);
        return response;
    }

    private static RuneLevelUpResponse Improve(Call call, RuneLevelUpRequest request)
    {
        var (hero, _) = Find(call, request.OwnerCardId, request.SlotQuality, request.SlotSeq);
        var rune = Worn(hero, request.SlotQuality, request.SlotSeq) ?? throw new RefusedException(ErrorCode.RUNE_LEVEL_UP_SLOT_NULL);
        // Refused before any chalk is taken when no rank is left to gain.
        if (call.Rules.RuneRankOrNone(rune, 1) is null)
            throw new RefusedException(ErrorCode.RUNE_MAX_RANK_CAN_NOT_LEVEL_UP);

        var gained = 0L;
        foreach (var food in request.ItemInfos)
        {
            var item = call.Rules.Items[food.StuffItemId];
            if (food.StuffItemCount < 1 || item.Use() != ItemUse.FeedRune)
                throw new RefusedException(ErrorCode.RUNE_ERROR);

            call.Player.Take(item.Id, food.StuffItemCount);
            // The cast makes the product a long, so that a large count cannot overflow.
            gained += (long)item.Number("RUNE_EXP_ADD") * food.StuffItemCount;
        }

        // Each accepted food has a count of at least 1, so 0 means an empty list or food without
        // worth.
        if (gained == 0)
            throw new RefusedException(ErrorCode.RUNE_LEVEL_UP_SLOT_NOT_HAVE_ITEM);

        // The sum is a long and is capped at the largest int instead of wrapping around.
        rune.Experience = (int)Math.Min(int.MaxValue, rune.Experience + gained);
        // One meal can bring several ranks: with ranks at 100 and 300, a total of 350 passes both.
        // The loop ends at the last rank, where there is no next row, and what is over stays in
        // the experience.
        while (call.Rules.RuneRankOrNone(rune, 1) is { } next && rune.Experience >= next.Number("EXP"))
            rune.Rank++;
        call.Count(ActivityType.STRENHTHEN_FUWEN);
        return new RuneLevelUpResponse { RuneStuffInfo = rune.Record(), PlayerInfo = call.Profile(), StuffInfo = { call.Changed() }, CardInfo = call.Card(hero) };
    }

    /// <summary>The next rank, for the price of the chalk that it would take.</summary>
    private static QuickRuneLevelUpResponse ImproveForDiamonds(Call call, QuickRuneLevelUpRequest request)
    {
        if (!call.Has(EFunctionType.QuickRunne))
            throw new RefusedException(ErrorCode.RUNE_QUICK_LEVEL_UP_NOT_OPEN);

        var (hero, _) = Find(call, request.OwnerCardId, request.SlotQuality, request.SlotSeq);
        var rune = Worn(hero, request.SlotQuality, request.SlotSeq) ?? throw new RefusedException(ErrorCode.RUNE_LEVEL_UP_SLOT_NULL);
        var next = call.Rules.RuneRankOrNone(rune, 1) ?? throw new RefusedException(ErrorCode.RUNE_MAX_RANK_CAN_NOT_LEVEL_UP);
        var chalk = PlainestChalk(call);
        var (missing, worth) = (next.Number("EXP") - rune.Experience, chalk.Number("RUNE_EXP_ADD"));
        // Chalk is priced in whole pieces, rounded up: 250 missing at 100 a piece costs 3 chalks.
        // The experience is then set to exactly what the rank needs, so the surplus of the last
        // piece is not credited.
        call.Player.PayDiamonds((missing + worth - 1) / worth * chalk.Number("RMB_VALUE"));
        (rune.Rank, rune.Experience) = (rune.Rank + 1, next.Number("EXP"));
        call.Count(ActivityType.STRENHTHEN_FUWEN);
        return new QuickRuneLevelUpResponse { RuneStuffInfo = rune.Record(), PlayerInfo = call.Profile(), CardInfo = call.Card(hero) };
    }

    /// <summary>
    /// The first chalk in the order of the table, not the one found to be worth least. It sets both
    /// the refund in PutOn and the price in ImproveForDiamonds, so reordering the items would
    /// change them.
    /// </summary>
    private static Row PlainestChalk(Call call) => call.Rules.Items.First(item => item.Use() == ItemUse.FeedRune);

    /// <summary>
    /// Null when the place is empty.
    /// </summary>
    private static WornRune? Worn(Hero hero, int line, int place) => hero.Runes.Find(rune => (rune.Line, rune.Place) == (line, place));

    /// <summary>A place that is open to the hero.</summary>
    private static (Hero Hero, Row Slot) Find(Call call, int kind, int line, int place)
    {
        call.Need(EFunctionType.Rune);
        var hero = call.Player.Heroes.Find(hero => hero.Kind == kind) ?? throw new RefusedException(ErrorCode.RUNE_PUT_ACTOR_LOCKED);
        // A place is named by its line, which is a quality, and its number in that line.
        var slot = call.Rules.RuneSlots.Of(hero).FirstOrDefault(row => row.Number("QUALITY") == line && row.Number("SEQ") == place)
            ?? throw new RefusedException(ErrorCode.RUNE_LEVEL_UP_SLOT_ERROR);
        if (hero.Quality < slot.Number("UNLOCK_ACTOR_QUALITY"))
            throw new RefusedException(ErrorCode.RUNE_PUT_ACTOR_QUALITY_LESS);
        if (hero.Level < slot.Number("UNLOCK_ACTOR_LEVEL"))
            throw new RefusedException(ErrorCode.RUNE_PUT_ACTOR_LEVEL_LESS);
        // Some places also need another hero, the partner, whom the player must have at a given
        // quality. A value of 0 means that no partner is needed.
        if (slot.Number("UNLOCK_FETTER_ACTOR_ID") is > 0 and var partner)
        {
            var friend = call.Player.Heroes.Find(friend => friend.Kind == partner) ?? throw new RefusedException(ErrorCode.RUNE_PUT_ACTOR_FETTER_ACTOR_LESS);
            if (friend.Quality < slot.Number("UNLOCK_FETTER_ACTOR_QUALITY"))
                throw new RefusedException(ErrorCode.RUNE_PUT_ACTOR_FETTER_QUALITY_LESS);
        }

        return (hero, slot);
    }
}
