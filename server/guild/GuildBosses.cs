namespace Server;

/// <summary>Which boss a guild fights, and what comes of it.</summary>
internal static class GuildBosses
{
    public const int LetterText = 20;
    private const double LeastHit = 0.01, MostHit = 0.03;

    /// <summary>What those whom the server plays leave to the players.</summary>
    private const double LastPart = 0.3;

    public static IEnumerable<Row> Levels(Rules rules) => rules.Levels.Where(level => level.Kind() == LevelType.ELTYPEGUILDLEVEL);

    /// <summary>Today's boss, or null before somebody has chosen it. When the clock is put back over midnight, the day has begun only for some members.</summary>
    public static GuildBoss? OfToday(Call call, Guild guild) =>
        guild.Boss is { } boss && boss.Day - call.Today is 0 or 1 && call.Rules.Levels.Find(boss.Level) != null ? boss : null;

    public static bool CanChoose(Call call, Guild guild, int level)
    {
        var levels = Levels(call.Rules).Select(row => row.Id).ToList();
        var place = levels.IndexOf(level);
        return place >= 0 && level <= call.Rules.GuildLevels[guild.Level].Number("LEVEL_OPEN") && (place == 0 || guild.BossesBeaten.Contains(levels[place - 1]));
    }

    public static void Choose(Call call, Guild guild, int level)
    {
        var health = Health(call.Rules, call.Rules.Levels[level]);
        (guild.LastBoss, guild.Boss) = (guild.Boss, new GuildBoss { Level = level, Day = call.Today, Health = health, Left = health });
    }

    /// <summary>Where the server leads, the next boss comes by itself.</summary>
    public static void ChooseForVillagers(Call call, Guild guild)
    {
        if (OfToday(call, guild) != null || guild.Members.Find(member => member.Role == GuildRole.Leader)?.Villager == null)
            return;

        Choose(call, guild, Levels(call.Rules).Last(level => CanChoose(call, guild, level.Id)).Id);
        guild.Tell(guild.Lived, GuildLogType.PublishLevelAuto);
    }

    public static void VillagerHits(Call call, Guild guild, Member member)
    {
        if (OfToday(call, guild) is not { } boss || boss.Left < boss.Health * LastPart)
            return;

        member.Today.Boss += call.Rules.Setting("guild_boss_active");
        Hurt(call, guild, boss, member.Id, boss.Health * (LeastHit + call.World.Dice.NextDouble() * (MostHit - LeastHit)));
    }

    public static void Hurt(Call call, Guild guild, GuildBoss boss, long member, double damage)
    {
        bool isFirst = !boss.Damage.ContainsKey(member), wasDead = boss.IsDead;
        boss.Hurt(member, damage);
        if (boss.Rewarded)
            RewardLate(call, boss, member, isFirst);
        if (wasDead || !boss.IsDead)
            return;

        guild.BossesBeaten.Add(boss.Level);
        guild.Learn(call.Rules.Levels[boss.Level].Number("GUILD_SCORE"), call.Rules);
        Reward(call, boss);
    }

    public static IEnumerable<KeyValuePair<long, double>> Ranking(GuildBoss boss) => boss.Damage.Where(hit => hit.Value > 0).OrderByDescending(hit => hit.Value);

    /// <summary>Nobody needs to choose the next boss for the last one to be paid.</summary>
    public static void EndDay(Call call, Guild guild)
    {
        if (OfToday(call, guild) == null)
            Reward(call, guild.Boss);
    }

    /// <summary>What a place in the ranking gives.</summary>
    public static Row AwardOf(Rules rules, int place)
    {
        var rows = rules.RankingAwards.Where(row => row.Number("RANKING_TYPE") == (int)RankingType.OUTPUT_RANKING).ToList();
        return rows.Find(row => place <= row.Number("RANK_DOWN")) ?? rows[^1];
    }

    /// <summary>Whoever has taken part gets a letter with the reward, even after leaving the guild, once the boss is dead or its day or guild is over.</summary>
    public static void Reward(Call call, GuildBoss? boss)
    {
        if (boss is not { Rewarded: false })
            return;

        boss.Rewarded = true;
        foreach (var (place, hit) in Ranking(boss).Index())
            Reward(call, hit.Key, place + 1);
    }

    /// <summary>
    /// The player still fights this boss, though its day is over or somebody else has killed it. Nobody tells when such a battle ends, so the reward is
    /// sent with the first blow, unless it came before, and each further blow raises it to the place that is reached by then.
    /// </summary>
    private static void RewardLate(Call call, GuildBoss boss, long member, bool isFirst)
    {
        int place = 1 + boss.Damage.Values.Count(other => other > boss.Damage[member]);
        if (isFirst)
            Reward(call, member, place);
        else if (call.World.Players.Find(member) is { } player
            && player.Letters.FindLast(letter => letter.Text == LetterText && letter.Written >= player.Battle?.Began) is { } letter)
            letter.Gifts = GiftsFor(call, place);
    }

    /// <summary>Those whom the server plays have no record to write to.</summary>
    private static void Reward(Call call, long member, int place)
    {
        if (call.World.Players.Find(member) is { } player)
            call.Write(player, new Letter { Text = LetterText, Gifts = GiftsFor(call, place) });
    }

    private static List<Award> GiftsFor(Call call, int place) => [.. Awards.Of(AwardOf(call.Rules, place).Numbers("AWARD"))];

    /// <summary>The client works it out in the same way from the tables.</summary>
    private static double Health(Rules rules, Row level)
    {
        const int boss = 3;
        var phase = rules.Phases[level.Numbers("PHASES")[^1]];
        var place = Array.IndexOf(phase.Numbers("MONSTER_TYPE"), boss);
        var monster = rules.Monsters[phase.Numbers("MONSTER_ID")[place]];
        return (monster.Fraction("DEFAULT_BLOOD") + monster.Fraction("BLOOD_GROWTH") * (level.Number("BOSS_RANK") - 1)) * phase.Fractions("MONSTER_HP_RATIO")[place];
    }
}
