namespace Server;

/// <summary>
/// People whom the server plays, so that a single player finds somebody to fight. Their numbers lie below those of players.
/// The first is the strongest, and each is the same whenever one meets them.
/// </summary>
internal static class Townsfolk
{
    private const int MostStars = 5;
    private const int FewestHeroes = 4;
    private const int Qualities = 4;

    /// <summary>Neighbouring seeds begin alike.</summary>
    private const int Spread = 104_729;

    public static bool Has(long id) => id < PlayerStore.FirstId;

    /// <summary>A player, or one of these.</summary>
    public static Player Meet(this Call call, long id) =>
        Has(id) ? Make(call, id) : call.PlayerOf(id) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no player {id}");

    private static Player Make(Call call, long id)
    {
        var (rules, arena) = (call.Rules, call.Economy.Arena);
        var dice = new Random((int)id * Spread);
        double strength = 1 - (double)(id < 0 ? Foreigners.PlaceOf(id) : id) / arena.Places;
        int highest = rules.PlayerLevels.Max(level => level.Id);
        int level = arena.WeakestLevel + (int)Math.Round((highest - arena.WeakestLevel) * strength);
        int[] kinds = [.. call.Economy.Heroes.Keys];
        dice.Shuffle(kinds);

        var one = new Player
        {
            Id = id,
            Name = string.Join(' ', rules.NameParts.Select(parts => parts[dice.Next(parts.Length)])),
            Icon = kinds[0].ToString(),
            Frame = call.Economy.Start.Frame,
            Level = level,
            HighestStorey = (int)(strength * rules.Storeys.Count()),
        };
        foreach (int kind in kinds.Take(FewestHeroes + (int)(strength * (kinds.Length - FewestHeroes + 1))))
        {
            var hero = new Hero
            {
                Id = one.Heroes.Count + 1,
                Kind = kind,
                Level = level,
                Star = 1 + (int)(strength * MostStars),
                Quality = 10 * (1 + (int)(strength * Qualities)),
                Skills = [level, level, level, level],
            };
            hero.Worn.UnionWith(Enumerable.Range(1, (int)(strength * rules.WearableBy(hero).Length)));
            one.Heroes.Add(hero);
        }

        return one;
    }
}
