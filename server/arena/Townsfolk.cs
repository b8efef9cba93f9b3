namespace Server;

/// <summary>
/// People whom the server plays, so that a single player finds somebody to fight. Their numbers lie below those of players.
/// The first is the strongest, and each is the same whenever one meets them.
/// </summary>
internal static class Townsfolk
{
    private const int MostStars = 7;
    private const int FewestHeroes = 4;
    private const int Qualities = 4;
    private const int HighestHabit = 5;
    private const int MostStarsOfBeasts = 5;
    private const int QualitiesOfBeasts = 3;

    /// <summary>From this strength on they have guardian beasts and habits, which grow from there.</summary>
    private const double Experienced = 0.6;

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
        // Levels, stars and qualities multiply. So bent, each place adds about as much to a team as the one below.
        double strength = Math.Pow(Math.Max(0, 1 - (double)(id < 0 ? Foreigners.PlaceOf(id) : id) / arena.Places), 0.55);
        double experience = Math.Max(0, (strength - Experienced) / (1 - Experienced));
        int highest = rules.PlayerLevels.Max(level => level.Id);
        int level = arena.WeakestLevel + (int)Math.Round((highest - arena.WeakestLevel) * strength);
        int habit = (int)Math.Round(experience * HighestHabit);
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
                Star = Step(MostStars),
                Quality = 10 * Step(Qualities),
                Skills = [level, level, level, level],
                Habits = [habit, habit, habit],
            };
            // Clothes are worn one by one until the next quality takes them in.
            double dressed = Math.Clamp(Grown(Qualities) - Step(Qualities) + 1, 0, 1);
            hero.Worn.UnionWith(Enumerable.Range(1, (int)(dressed * rules.WearableBy(hero).Length)));
            one.Heroes.Add(hero);
        }

        if (experience > 0)
            Accompany(one, rules, dice, experience);
        if (id < 0)
            one.Talents = rules.TalentsOfHeroes((int)(experience * Foreigners.MostPoints));
        return one;

        // Not all heroes of a team take a step at once, so that who stands higher is only a little stronger.
        double Grown(int steps) => strength * steps + (one.Heroes.Count % FewestHeroes - 1.5) / FewestHeroes;
        int Step(int steps) => Math.Clamp((int)Math.Ceiling(Grown(steps)), 1, steps);
    }

    /// <summary>A beast that defends with the first team of each arena.</summary>
    /// <param name="experience">From 0 to 1.</param>
    private static void Accompany(Player one, Rules rules, Random dice, double experience)
    {
        var beast = rules.AnyBeast(dice, Step(MostStarsOfBeasts), 10 * Step(QualitiesOfBeasts), Step(one.Level));
        one.Beasts.Add(beast);
        one.Teams[(int)PlayerTeamIndex.PlayerTeam_Pvp_Defend] = TeamRequests.TeamOf(one, PlayerTeamIndex.PlayerTeam_Pvp_Defend) with { Beast = beast.Kind };
        one.Teams[(int)PlayerTeamIndex.PlayerTeam_APVP_Defence_team1] = Lineup.Of(one, PlayerTeamIndex.PlayerTeam_APVP_Defence_team1)[0] with { Beast = beast.Kind };

        int Step(int steps) => 1 + (int)Math.Round(experience * (steps - 1));
    }

    /// <summary>A beast for somebody whom the server plays. Its level stays within its quality, as with those of players.</summary>
    public static Beast AnyBeast(this Rules rules, Random dice, int star, int quality, int level)
    {
        Row[] kinds = [.. rules.Beasts];
        var kind = kinds[dice.Next(kinds.Length)];
        int most = rules.BeastQualityLevels.Of(kind, "QUALITY_LEVEL_MAX_SOLUTION_ID").First(row => row.Number("QUALITY") == quality).Number("LEVEL_MAX");
        var reached = rules.BeastLevels.Of(kind, "RANK_COMSUME_SOLUTION_ID").First(row => row.Number("RANK") == Math.Min(level, most));
        return new() { Kind = kind.Id, Star = Math.Min(star, MostStarsOfBeasts), Quality = quality, Experience = reached.Number("EXP") };
    }
}
