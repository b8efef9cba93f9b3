/*
 * Handles the sign-up for a war, the guild's war page, and the requests for report and ranking.
 * SignUp checks right, season, running war and rest in turn, then Gather builds the whole War with
 * both sides, forts and villagers, and Wars.Begin takes it over. Page derives its state from the
 * season and the current course. Call.Now counts seconds while the times of a War are
 * milliseconds, so values are converted between the two.
 */
namespace Server;

/// <summary>The page of a guild's wars, and how the next one comes about.</summary>
internal static class WarSignUpRequests
{
    /// <summary>
    /// Public because WarRequests.Newcomer looks up a fighter's home on the same map.
    /// </summary>
    public const int Map = 1;

    /// <summary>The enemy comes from another zone, so that everybody's number stays their own.</summary>
    private const int EnemyZone = ChatNames.Zone + 1;

    /// <summary>What the sign-up has come to; the client has a text for each but the first.</summary>
    private const int SignedUp = 1, NoSeason = 2, AlreadyAtWar = 3, Resting = 4;

    /// <summary>A guild's state on its page.</summary>
    private const int CanSignUp = 1, Gathers = 2, Fights = 3, Rests = 4, IsOffSeason = 5;

    private const int FewestFighters = 5;
    private const int MostHeroes = 4;
    private const int VillagersHeroes = 3;

    /// <summary>How strong a villager's army is beside the best team of whoever has called to arms.</summary>
    private const double Weakest = 0.3, Strongest = 0.6;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GuildBattlePage, (call, _) => new GuildBattlePageResponse { PageInfo = Page(call) });
        // The sign-up runs before the page is built, so the page already shows the new war.
        table.Add(Rpcs.GuildBattleSignUp, (call, _) =>
        {
            int state = SignUp(call);
            return new() { SignUpState = state, PageInfo = Page(call) };
        });
        table.Add(Rpcs.GetGuildBattleReport, (call, _) => WarReports.Last(call));
        // Guilds are caught up before they are ranked, because the ranking reads their points as
        // they stand.
        table.Add(Rpcs.GuildBattleScoreRanking, (call, _) =>
        {
            GuildLife.CatchUpAll(call);
            return WarReports.Ranking(call);
        });
    }

    /// <summary>
    /// Only a missing right is thrown as an error; the other obstacles come back as a state for the
    /// client. Normal members are turned away only in a guild led by players.
    /// </summary>
    private static int SignUp(Call call)
    {
        var guild = call.Guilds.Mine;
        if (guild.IsLedByPlayers && call.Guilds.Me.Role == GuildRole.Normal)
            throw new RefusedException(ErrorCode.GUILD_BATTLE_SIGN_UP_NOT_HAVE_RIGHT);

        var rules = call.Rules.War(Map);
        if (Season(call) is not { } season)
            return NoSeason;
        if (call.Wars.Mine is { } last)
        {
            if (!last.War.IsOver)
                return AlreadyAtWar;
            if (call.Now < Rested(last))
                return Resting;
        }

        // The record has to be renewed and Wars raised before Gather runs, since Gather takes the
        // war's Number from Wars and both grades from Points.
        if (guild.War.Season != season.Number("SEASON_NUMBER"))
            guild.War = new GuildWarRecord { Season = season.Number("SEASON_NUMBER") };
        guild.War.Wars++;
        call.Wars.Begin(Gather(call, guild, rules));
        GuildTalk.CallToArms(call, guild, rules.Gathering);
        return SignedUp;
    }

    private static GuildBattlePage Page(Call call)
    {
        var guild = call.Guilds.Mine;
        // The state set here holds for a guild without a war and may be overridden further down.
        var page = new GuildBattlePage
        {
            GuildBattleState = Season(call) == null ? IsOffSeason : CanSignUp,
            GuildTotalActive = guild.Members.Sum(member => member.Today.Sum),
            SeasonTotalNum = guild.War.Wars,
            LastScore = guild.War.LastScore,
            GuildScore = guild.War.Points,
            MapId = Map,
        };
        if (call.Wars.Mine is not { } course)
            return page;

        var war = course.War;
        var enemy = war.Sides[War.Enemy];
        page.GameId = war.Number;
        page.StartWarTime = war.Begins / 1000;
        page.SelfCurScore = war.Sides[War.Own].Score;
        page.EnemyGuildFightInfo = new()
        {
            EnemyZoneId = enemy.Zone, EnemyGuildId = enemy.Guild, EnemyGuildName = GuildLife.NameOf(call, enemy.Name),
            EnemyGuildIcon = enemy.Icon, EnemyGuildIconBorder = enemy.Frame, EnemyCurScore = enemy.Score,
        };
        // A war that isn't over decides the state even when the season has ended. Rest only
        // replaces CanSignUp, so a resting guild outside the season is still shown as off season.
        if (!war.IsOver)
            page.GuildBattleState = war.Now < war.Begins ? Gathers : Fights;
        else if (call.Now < Rested(course) && page.GuildBattleState == CanSignUp)
            (page.GuildBattleState, page.NextActiveTime) = (Rests, Rested(course));
        return page;
    }

    /// <summary>
    /// In seconds, to be compared with call.Now. The moment itself is already free: SignUp refuses
    /// only while call.Now is smaller.
    /// </summary>
    private static long Rested(WarCourse last) => last.Seconds + last.Rules.Rest;

    /// <summary>The table's dates are those of the server's place.</summary>
    private static Row? Season(Call call)
    {
        // A season includes its start and excludes its end, so one may begin at the very moment
        // another ends. With no matching row the result is null, which means no season.
        var now = call.LocalTime.DateTime;
        return call.Rules.WarSeasons.FirstOrDefault(row => row.Time("SIGNUP_START_TIME") <= now && now < row.Time("SIGNUP_END_TIME"));
    }

    /// <summary>Both guilds bring as many villagers, but for the place that the caller takes.</summary>
    private static War Gather(Call call, Guild guild, WarRules rules)
    {
        var map = call.Rules.WarMap(Map);
        // From seconds to milliseconds: Now 1000 and Gathering 600 give 1600000. The 1000L used
        // below keeps the products of int rules from overflowing.
        long begins = (call.Now + rules.Gathering) * 1000;
        // The dice add less than 1 to a whole difference in levels, so the nearest level always
        // wins and chance only decides between equals. At least one founded guild with another
        // name has to exist.
        var enemy = call.Economy.Guilds.Founded.Where(other => !other.Name.ContainsValue(guild.Name))
            .MinBy(other => Math.Abs(other.Level - guild.Level) + call.World.Dice.NextDouble())!;
        // The sides must stand in the order of War.Own and War.Enemy, which index this list. The
        // enemy's guild id is its position in Founded, counted from 1.
        var war = new War
        {
            Map = Map,
            Number = guild.War.Wars,
            Begins = begins,
            Ends = begins + rules.Length * 1000L,
            NextGain = begins + rules.GainEvery * 1000L,
            Now = call.Time.ToUnixTimeMilliseconds(),
            Sides =
            [
                new() { Guild = guild.Id, Zone = ChatNames.Zone, Name = guild.Name, Icon = guild.Icon, Frame = guild.Frame, Level = guild.Level, Grade = guild.War.Points },
                new()
                {
                    Guild = 1 + Array.IndexOf(call.Economy.Guilds.Founded, enemy), Zone = EnemyZone, Name = call.InOwnLanguage(enemy.Name),
                    Icon = enemy.Icon, Frame = enemy.Frame, Level = enemy.Level, Grade = guild.War.Points,
                },
            ],
        };
        // A home fort belongs to the side whose index it has in Homes, and any other gets -1. With
        // homes 3 and 9, fort 9 goes to side 1 and fort 5 to -1.
        foreach (var place in map.Forts)
            war.Forts.Add(new Fort { Id = place.Id, Side = Array.IndexOf(map.Homes, place.Id), Rewarded = Array.IndexOf(map.Homes, place.Id) });

        double power = Math.Max(1, call.PowerOf(call.Player, MostHeroes));
        // The highest villagers come first, and one place stays free for the caller, who joins
        // only through Enter.
        var friends = guild.Members.Where(member => member.Villager != null).OrderByDescending(member => member.Villager!.Level).Take(rules.Fighters - 1).ToArray();
        foreach (var friend in friends)
            war.Fighters.Add(Villager(call, war, War.Own, friend.Id, friend.Villager!.Name, friend.Villager.Level, power));

        // Only the strangers are shuffled; applicants are appended after them and so are drawn
        // only when strangers run out.
        int[] strangers = GuildLife.Strangers(call, guild);
        call.World.Dice.Shuffle(strangers);
        // A guild may let so many wait who want to join that hardly anybody else is left.
        var enemies = strangers.Concat(guild.Applicants.Where(static one => one.Villager != null).Select(static one => (int)one.Id));
        int highest = call.Rules.PlayerLevels.Last().Id;
        // With 9 friends 10 enemies are taken, matching the friends and the caller; with 2 friends
        // it is 5, the minimum.
        foreach (int one in enemies.Take(Math.Max(FewestFighters, friends.Length + 1)))
        {
            // The upper bound of Next is exclusive, so a caller of level 50 meets levels 48 to 52.
            // The top is capped here, the bottom by Villager.
            int level = Math.Min(call.Player.Level + call.World.Dice.Next(-2, 3), highest);
            war.Fighters.Add(Villager(call, war, War.Enemy, one, call.People[one - 1], level, power));
        }

        return war;
    }

    private static Fighter Villager(Call call, War war, int side, long id, string name, int level, double power)
    {
        var dice = call.World.Dice;
        // An own copy, because shuffling reorders the array in place and the rules' list must stay
        // as it is.
        int[] kinds = [.. call.Rules.HeroKinds];
        var fighter = WarRequests.Newcomer(call, side, id, name, Math.Max(1, level), vip: 0);
        fighter.Icon = $"{GuildLife.Portrait(call, id)}";
        fighter.Frame = call.Economy.Start.Frame;
        fighter.IsVillager = true;

        // Whoever starts at the same moment marches as one crowd.
        fighter.Next = war.Begins + 2 * WarMind.Pause(dice);
        for (int number = 1; number <= call.Rules.War(Map).Armies; number++)
        {
            // Shuffled anew for each army, so the same kind of hero can appear in several armies
            // of one villager, which players are not allowed.
            dice.Shuffle(kinds);
            // With power 10000 and a roll of 0.5 the share is 0.3 + 0.5 * 0.3 = 0.45, so the
            // strength is about 4500 and each of the three heroes shows 1500.
            int strength = (int)(power * (Weakest + dice.NextDouble() * (Strongest - Weakest)));
            fighter.Armies.Add(new Army
            {
                Number = number,
                Whole = strength,
                Strength = strength,
                Heroes = [.. kinds.Take(VillagersHeroes).Select(kind => new ArmyHero(kind, strength / VillagersHeroes, 2, 20, fighter.Level))],
            });
        }

        return fighter;
    }
}
