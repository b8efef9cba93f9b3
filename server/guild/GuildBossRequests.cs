/*
 * Answers the client's calls about the guild's boss, from choosing it to the ranking of those who
 * hurt it. Publish sets the day's boss, Start spends a try and begins a battle, and Hit and Kill
 * report harm to the boss that Fought finds for that battle. Both pass through Hurt, which limits
 * the harm before GuildBosses takes it off the boss and handles its death. Tries are counted in
 * the player's day, while wounds belong to the guild and are shared by its members.
 */
namespace Server;

/// <summary>The fight against the guild's boss.</summary>
internal static class GuildBossRequests
{
    /// <summary>No team does more harm in a second than this part of its power; a tenth of it is usual.</summary>
    private const double MostHarm = 0.1;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GuildLevel, (call, _) => Levels(call));
        table.Add(Rpcs.PublishGuildLevel, Publish);
        table.Add(Rpcs.BuyGuildLevel, BuyTry);
        table.Add(Rpcs.GuildPveStart, Start);
        table.Add(Rpcs.SyncGuildPveBlood, Hit);
        table.Add(Rpcs.GuildPveLevelClear, Kill);
        table.Add(Rpcs.ShowOutputRanking, Ranking);
    }

    /// <summary>Whether the player can fight the boss of the day, or choose it.</summary>
    public static bool Waits(Call call) =>
        GuildBosses.OfToday(call, call.Guilds.Mine) is { } boss ? !boss.IsDead && HasTries(call, boss) : call.Guilds.Me.Role > GuildRole.Normal;

    /// <summary>
    /// Tries counts battles begun. With 2 free and 1 bought, a third start passes as 2 &lt; 3, and
    /// a fourth is refused.
    /// </summary>
    private static bool HasTries(Call call, GuildBoss boss) =>
        call.Player.Today.Guild.Tries < call.Rules.Levels[boss.Level].Number("DAILY_FREE_COUNT") + call.Player.Today.Guild.TriesBought;

    private static GuildLevelResponse Levels(Call call)
    {
        var guild = call.Guilds.Mine;
        var boss = GuildBosses.OfToday(call, guild);
        // Today's boss is taken out and added again at the end, so its level is listed once
        // whether or not the guild has beaten it before.
        var shown = guild.BossesBeaten.Where(level => level != boss?.Level).ToList();
        if (boss != null)
            shown.Add(boss.Level);

        // The health left is a percentage rounded up, so a boss with 0.2 % left still shows 1 and
        // not 0.
        return new GuildLevelResponse
        {
            MapData = { shown.Select(level => Record(call, level)) },
            PublishLevelId = boss?.Level ?? 0,
            GuildLevelBossBlood = boss == null ? 0 : Math.Ceiling(boss.Left * 100 / boss.Health),
            CrossLevelId = { guild.BossesBeaten },
        };
    }

    private static PublishGuildLevelResponse Publish(Call call, PublishGuildLevelRequest request)
    {
        var guild = call.Guilds.Mine;
        guild.Officer(call.Player.Id, GuildRole.Elder);
        if (GuildBosses.OfToday(call, guild) != null)
            throw new RefusedException(ErrorCode.GUILD_LEVEL_HAD_PUBLISH);
        if (!GuildBosses.CanChoose(call, guild, request.PublishLevelId))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR);

        // The boss before this one moves to LastBoss, where Fought still finds it for battles that
        // have not ended.
        GuildBosses.Choose(call, guild, request.PublishLevelId);
        guild.Tell(call.Now, GuildLogType.Publish_Level, call.Player.Name);
        return new PublishGuildLevelResponse { PublishLevelData = Record(call, request.PublishLevelId) };
    }

    private static BuyGuildLevelResponse BuyTry(Call call, BuyGuildLevelRequest request)
    {
        var today = call.Player.Today.Guild;
        var boss = Boss(call);
        // Start refuses a dead boss, so a try bought now would be of no use against it.
        if (boss.IsDead)
            throw new RefusedException(ErrorCode.GUILD_LEVEL_NOT_PUBLISH);
        if (today.TriesBought >= call.Rules.Setting("guild_buy_level_max_count"))
            throw new RefusedException(ErrorCode.NOT_BUY_MORE);

        // The count goes up before the price is looked up, so the first purchase of the day is
        // priced as number 1.
        call.Player.PayDiamonds(call.Rules.Price(PurchaseCountType.Purchase_GUILDLEVEL_DAILYCOUNT, ++today.TriesBought));
        return new BuyGuildLevelResponse { PublishLevelData = Record(call, boss.Level), CommonRes = call.Gains() };
    }

    private static GuildPveStartResponse Start(Call call, GuildPveStartRequest request)
    {
        var today = call.Player.Today.Guild;
        var boss = Boss(call);
        if (request.LevelId != boss.Level || boss.IsDead)
            throw new RefusedException(ErrorCode.GUILD_LEVEL_NOT_PUBLISH);
        if (!HasTries(call, boss))
            throw new RefusedException(ErrorCode.GUILD_LEVEL_DAILY_COUNT_EXHAUST);

        var fighters = TeamRequests.Fighters(call.Player, PlayerTeamIndex.PlayerTeam_GuildPve);
        // The try is spent and the activity earned at the start, so a battle that is broken off
        // costs a try and one without any harm still counts for the guild.
        today.Tries++;
        call.Begin(boss.Level);
        call.Guilds.Me.Today.Boss += call.Rules.Setting("guild_boss_active");
        return new GuildPveStartResponse
        {
            LevelStart = new()
            {
                OwnedCardInfo = { fighters.Select(call.Card) }, OwnedShenShouInfo = call.Guardian(PlayerTeamIndex.PlayerTeam_GuildPve), SyncHeart = call.Hearts(),
            },
            BossHp = boss.Left,
            PlayerDamge = { Hits(call, boss) },
        };
    }

    private static SyncGuildPveBloodResponse Hit(Call call, SyncGuildPveBloodRequest request)
    {
        var boss = Fought(call);
        if (!double.IsFinite(request.Bossdamage))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR);

        // A boss can heal itself in a battle; the guild's one doesn't.
        if (request.Bossdamage > 0)
            Hurt(call, boss, request.Bossdamage);
        return new SyncGuildPveBloodResponse { BossHp = boss.Left, PlayerDamge = { Hits(call, boss) }, LevelData = Record(call, boss.Level) };
    }

    /// <summary>The last blow of a battle isn't told apart.</summary>
    private static GuildPveLevelClearResponse Kill(Call call, GuildPveLevelClearRequest request)
    {
        // This claims all that is left, but Hurt may let less through, and then the boss lives on
        // although the battle is over.
        var boss = Fought(call);
        Hurt(call, boss, boss.Left);
        // Cleared only after Hurt, which reads the battle. Fought refuses further blows until
        // another one begins.
        call.Player.Battle = null;
        return new GuildPveLevelClearResponse { LevelData = Record(call, boss.Level) };
    }

    /// <summary>The client tells the harm, of which only so much counts as its team can have done by now.</summary>
    private static void Hurt(Call call, GuildBoss boss, double harm)
    {
        var battle = call.Player.Battle!;
        // The limit grows with the time since the battle began, less what has counted already. A
        // team of power 1000 may have done 1000 after 10 seconds; if 700 of it is booked, a blow
        // of 500 counts as 300.
        harm = Math.Min(harm, call.PowerOf(call.Player) * MostHarm * (call.Now - battle.Began) - battle.Harm);
        if (harm <= 0)
            return;

        // Only harm that was let through is booked, so what was cut off doesn't use up the
        // allowance for later blows.
        battle.Harm += harm;
        GuildBosses.Hurt(call, call.Guilds.Mine, boss, call.Player.Id, harm);
    }

    private static ShowOutputRankingResponse Ranking(Call call, ShowOutputRankingRequest request)
    {
        var boss = Boss(call);
        // Blows count whole even beyond the boss's health, so the sum can exceed it. With health
        // 1000 and hits of 700 and 500 the whole is 1200, which gives 58 and 41 percent instead of
        // 70 and 50.
        double whole = Math.Max(boss.Health, boss.Damage.Values.Sum());
        return new ShowOutputRankingResponse
        {
            MemberOutputInfo =
            {
                from hit in GuildBosses.Ranking(boss).Index()
                let member = call.Guilds.Mine.Member(hit.Item.Key)
                where member != null
                let face = call.FaceOf(member)
                select new MemberOutputInfo
                {
                    // Places are numbered before those who have left the guild are dropped. If the
                    // second has left, the list shows 1 and 3, in line with the places that the
                    // rewards go by.
                    UserId = member.Id,
                    Ranking = hit.Index + 1,
                    // Rounded down, or together they would be more than the whole boss. Sums of blows can miss a full share by a hair.
                    OutputPerCent = (int)Math.Round(hit.Item.Value * 100 / whole, 3),
                    PlayerName = face.Name,
                    Lv = face.Level,
                    RewardsString = GuildBosses.AwardOf(call.Rules, hit.Index + 1)["AWARD"],
                },
            },
        };
    }

    /// <summary>
    /// A dead boss is returned too, which the ranking needs; callers that want a living one check
    /// IsDead themselves.
    /// </summary>
    private static GuildBoss Boss(Call call) => GuildBosses.OfToday(call, call.Guilds.Mine) ?? throw new RefusedException(ErrorCode.GUILD_LEVEL_NOT_PUBLISH);

    /// <summary>The boss against whom the player has begun a battle. It lasts until the battle is over, even if midnight has brought another one.</summary>
    private static GuildBoss Fought(Call call)
    {
        // The battle may have been begun in another kind of level, and its harm must not reach the
        // guild's boss.
        if (call.Player.Battle is not { } battle || call.Rules.Levels[battle.Level].Kind() != LevelType.ELTYPEGUILDLEVEL)
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, "no battle has begun");

        var (guild, day) = (call.Guilds.Mine, call.Player.DayOf(battle).Day);
        // A battle of day 10 that goes on into day 11 finds its boss in Boss if no new one has
        // been chosen, otherwise in LastBoss. One older than both is refused.
        var boss = day == call.Today ? GuildBosses.OfToday(call, guild) : new[] { guild.Boss, guild.LastBoss }.FirstOrDefault(boss => boss?.Day == day);
        return boss ?? throw new RefusedException(ErrorCode.GUILD_LEVEL_NOT_PUBLISH);
    }

    private static IEnumerable<GuildPvePlayerDamage> Hits(Call call, GuildBoss boss) =>
        from hit in GuildBosses.Ranking(boss)
        let member = call.Guilds.Mine.Member(hit.Key)
        where member != null
        select new GuildPvePlayerDamage { Userid = hit.Key, Playername = call.FaceOf(member).Name, Playerdamage = hit.Value };

    /// <summary>
    /// Reads the counters as they stand, so it has to be called after they are changed. They belong
    /// to the day and not to a level, so all levels show the same counts.
    /// </summary>
    private static LevelData Record(Call call, int level) => new()
    {
        LevelId = level,
        Star = call.Guilds.Mine.BossesBeaten.Contains(level) ? 1 : 0,
        DailyCount = call.Player.Today.Guild.Tries,
        DailyBuyCount = call.Player.Today.Guild.TriesBought,
    };
}
