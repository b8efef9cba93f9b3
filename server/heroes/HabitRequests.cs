/*
 * Raises a hero's extra properties on request and gives other code the table rows behind them. A
 * hero's Habits hold the levels in the order of the EXTRA_PROPERTIES ids of its kind, so the two
 * are matched by position. Level finds the row for an id and a level: Raise takes the next level's
 * price from it, Of the row of the current level, and LevelsBehind the rows from level 1 up to the
 * current one.
 */
namespace Server;

/// <summary>Extra properties: three for each hero, raised with gold and stones.</summary>
internal static class HabitRequests
{
    public static void Add(RequestTable table) => table.Add(Rpcs.LevelUpExtraProperty, Raise);

    /// <summary>The rows of the levels that a hero has reached.</summary>
    public static IEnumerable<Row> Of(Rules rules, Hero hero) =>
        rules.Heroes[hero.Kind].Numbers("EXTRA_PROPERTIES").Zip(hero.Habits).Select(habit => Level(rules, habit.First, habit.Second)).OfType<Row>();

    /// <summary>All rows that a hero has paid for.</summary>
    public static IEnumerable<Row> LevelsBehind(Rules rules, Hero hero) =>
        from habit in rules.Heroes[hero.Kind].Numbers("EXTRA_PROPERTIES").Zip(hero.Habits)
        from level in Enumerable.Range(1, habit.Second)
        select Level(rules, habit.First, level);

    private static LevelUpExtraPropertyResponse Raise(Call call, LevelUpExtraPropertyRequest request)
    {
        if (call.Player.Level < call.Rules.Setting("extraPropertyLevel"))
            throw new RefusedException(ErrorCode.LEVEL_RANK_LIMITED);

        var hero = call.Player.Hero(request.PlayerActorId);
        var place = Array.IndexOf(call.Rules.Heroes[hero.Kind].Numbers("EXTRA_PROPERTIES"), request.ExtraProId);
        if (place < 0)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no extra property {request.ExtraProId}");
        // The row one above the current level holds the price, and a missing row means that the
        // top is reached: at level 0 the row with RANK 1 is paid.
        if (Level(call.Rules, request.ExtraProId, hero.Habits[place] + 1) is not { } next)
            throw new RefusedException(ErrorCode.MAX_LEVEL);

        call.Player.PayGold(next.Number("CONSUME_GOLD"));
        HeroRequests.TakeStones(call, hero.Kind, next.Number("CONSUME_STONE"));
        hero.Habits[place]++;
        return new LevelUpExtraPropertyResponse
        {
            OwnedCardInfo = call.Card(hero),
            PlayerInfo = call.Profile(),
            GhostStone = call.Stack(call.Rules.StoneOf(hero.Kind)),
            MasterGhostStone = call.Stack(call.Rules.AnyHerosStone),
        };
    }

    /// <summary>
    /// Null when no row has this id and level; Of drops such gaps.
    /// </summary>
    private static Row? Level(Rules rules, int habit, int level) =>
        rules.Habits.FirstOrDefault(row => row.Number("EXTRA_PROPERTY_ID") == habit && row.Number("RANK") == level);
}
