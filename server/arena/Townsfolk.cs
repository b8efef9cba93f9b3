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

    /// <summary>The better ones have guardian beasts.</summary>
    private const double BeastsCome = 0.6;

    /// <summary>Neighbouring seeds begin alike.</summary>
    private const int Spread = 104_729;

    public static bool Has(long id) => id < PlayerStore.FirstId;

    /// <summary>A player, or one of these.</summary>
    public static Player Meet(this Call call, long id) => call.MeetOrNone(id) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no player {id}");

    public static Player? MeetOrNone(this Call call, long id) =>
        Has(id) ? call.World.Cache.Get((id, call.Player.Language), () => Make(call.Rules, id, call.Player.Language)) : call.World.Players.Find(id);

    public static Player Make(Rules rules, long id, SystemLanguage reader = SystemLanguage.English)
    {
        var (economy, arena) = (rules.Economy, rules.Economy.Arena);
        var dice = new Random((int)id * Spread);
        double strength = 1 - (double)(id < 0 ? Foreigners.PlaceOf(id) : id) / arena.Places;
        int highest = rules.PlayerLevels.Max(level => level.Id);
        int level = arena.WeakestLevel + (int)Math.Round((highest - arena.WeakestLevel) * strength);
        int[] kinds = [.. rules.HeroKinds];
        dice.Shuffle(kinds);

        var one = new Player
        {
            Id = id,
            Name = rules.Name(reader, dice),
            Icon = kinds[0].ToString(),
            Frame = economy.Start.Frame,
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
                Star = Step(MostStars, one.Heroes.Count),
                Quality = 10 * Step(Qualities, one.Heroes.Count),
                Skills = [level, level, level, level],
            };
            hero.Worn.UnionWith(Enumerable.Range(1, (int)(strength * rules.WearableBy(hero).Length)));
            one.Heroes.Add(hero);
        }

        if (strength >= BeastsCome)
            Accompany(one, rules, dice);
        return one;

        // Not all heroes of a team take a step at once, so that who stands higher is only a little stronger.
        int Step(int steps, int hero) => Math.Clamp((int)Math.Ceiling(strength * steps + (hero % FewestHeroes - 1.5) / FewestHeroes), 1, steps);
    }

    /// <summary>A beast as good as the heroes, which defends with the first team of each arena.</summary>
    private static void Accompany(Player one, Rules rules, Random dice)
    {
        Row[] kinds = [.. rules.Beasts];
        var kind = kinds[dice.Next(kinds.Length)];
        var (hero, levels) = (one.Heroes[0], rules.BeastLevels.Of(kind, "RANK_COMSUME_SOLUTION_ID"));
        one.Beasts.Add(new()
        {
            Kind = kind.Id, Star = Math.Min(hero.Star, MostStars), Quality = hero.Quality, Experience = levels.First(row => row.Number("RANK") == one.Level).Number("EXP"),
        });
        one.Teams[(int)PlayerTeamIndex.PlayerTeam_Pvp_Defend] = TeamRequests.TeamOf(one, PlayerTeamIndex.PlayerTeam_Pvp_Defend) with { Beast = kind.Id };
        one.Teams[(int)PlayerTeamIndex.PlayerTeam_APVP_Defence_team1] = Lineup.Of(one, PlayerTeamIndex.PlayerTeam_APVP_Defence_team1)[0] with { Beast = kind.Id };
    }
}
