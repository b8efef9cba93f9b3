/*
 * Runs the daily road: showing it, fighting at the next stop, sweeping stops won before, opening
 * chests and starting over. Today.Road holds the state: Stop is the next stop to fight, counted
 * from 1, Opened the number of chests opened, FoesLeft the health of the team at that stop, with
 * the wounds of the player's side beside them. Start begins a battle and End books it on the road
 * of its own day. Enemies aren't stored but made anew from the day, the player and the stop.
 */
namespace Server;

/// <summary>
/// The road above the clouds: stops that are held by teams of heroes. Both sides keep their wounds, and each stop has a
/// chest. The road begins anew at midnight, or once a day when the player asks.
/// </summary>
internal static class RoadRequests
{
    private const PlayerTeamIndex Team = PlayerTeamIndex.PlayerTeam_GodRoad;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GodRoad, Show);
        table.Add(Rpcs.GodRoadStart, Start);
        table.Add(Rpcs.GodRoadEnd, End);
        table.Add(Rpcs.GodRoadBoxReward, (call, _) => new() { Rewards = OpenChests(call) });
        table.Add(Rpcs.GodRoadMopUp, Sweep);
    }

    private static GodRoadResponse Show(Call call, GodRoadRequest request)
    {
        if (!request.Isreset)
            return State(call);

        var road = call.Player.Today.Road;
        if (road.Resets >= call.Economy.Road.Resets)
            throw new RefusedException(ErrorCode.GAME_LEVEL_OVER_LIMIT_NUM);

        // Chests still closed are opened before the road is replaced, as the new one would know
        // nothing of them.
        var left = road.Opened < road.Stop - 1 ? OpenChests(call) : null;
        // Starting over on a fresh road doesn't use up a reset.
        call.Player.Today.Road = new Road { Resets = road.IsFresh ? road.Resets : road.Resets + 1 };
        call.Player.Teams[(int)Team] = new Team("");
        var anew = State(call);
        anew.Rewards = left;
        return anew;
    }

    private static GodRoadResponse State(Call call)
    {
        var (road, rules) = (call.Player.Today.Road, call.Economy.Road);
        var response = new GodRoadResponse
        {
            RewardGoldNums = { rules.Gold },
            RemainResetCount = rules.Resets - road.Resets,
            CurrentItem = road.Stop,
            GetReward = road.Opened >= road.Stop - 1,
        };
        // Stop stands one past the last when the whole road is won, and then there is no enemy to
        // show.
        if (road.Stop > rules.Gold.Length)
            return response;

        var heroes = Holders(call, road.Stop);
        // Each use takes new Dice with the same seed, so the name doesn't change between requests
        // and doesn't depend on what else was drawn.
        response.GodItem = new()
        {
            PalyerName = call.People[Dice(call, road.Stop).Next(call.People.Length)],
            IconName = heroes[0].Kind.ToString(), IconKuang = call.Economy.Start.Frame, PlayerLevel = heroes[0].Level,
        };
        foreach (var hero in heroes)
        {
            var card = HeroCards.Card(call.Rules, hero, 0, []);
            card.OwnedCardInfoHpMp[KeptHealth.Road] = new Condition(road.FoesLeft, 0).Record();
            response.PlayerCards.Add(card);
        }

        // The beast shares the team's wounds.
        var beast = call.Rules.AnyBeast(Dice(call, road.Stop), heroes[0].Star, heroes[0].Quality, Math.Min(heroes[0].Level, call.Player.Level));
        // The player made here serves only to carry the beast's health to call.Card.
        response.EnemyShenShouInfo = call.Card(new Player { Today = { Road = { Beasts = { [beast.Kind] = road.FoesLeft } } } }, beast);
        return response;
    }

    private static GodRoadStartResponse Start(Call call, GodRoadStartRequest request)
    {
        var road = call.Player.Today.Road;
        if (road.Stop > call.Economy.Road.Gold.Length)
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, "the road ends here");

        var fighters = TeamRequests.Fighters(call.Player, Team);
        // Wounds last from stop to stop, so heroes and beast are checked against those kept on the
        // road before the battle begins.
        Condition.CheckStanding(fighters, road.Heroes, TeamRequests.Guardian(call.Player, Team), road.Beasts);
        call.Begin(Level(call).Id);
        return new() { Result = true, OwnedCardInfo = { fighters.Select(call.Card) }, OwnedShenShouInfo = call.Guardian(Team) };
    }

    private static GodRoadEndResponse End(Call call, GodRoadEndRequest request)
    {
        var player = call.Player;
        // A battle that ran past midnight moves the road of the day it belongs to, not the new
        // one.
        var day = player.DayOf(call.Finish(Level(call).Id, request.LevelClear, LevelType.ELTypeGodRoad));
        var road = day.Road;
        var fighters = TeamRequests.Fighters(player, Team, day);
        var beast = TeamRequests.Guardian(player, Team);
        // The wounds are taken over after a win and after a defeat alike.
        Condition.Read(request.UserActorHpMp, fighters, road.Heroes);
        Condition.Read(request.ShenShouHp, beast, road.Beasts);
        if (request.LevelClear)
        {
            call.Count(ActivityType.ANY_SUPER_LEVEL_COUNT);
            // This must come before Stop moves on, because until then it is the number of the stop
            // just won.
            player.HighestStop = Math.Max(player.HighestStop, road.Stop);
            (road.Stop, road.FoesLeft) = (road.Stop + 1, 1);
            // OpenChests only looks at today's road, so chests of a day that is over are sent
            // instead.
            if (day != player.Today)
                call.SendUnopenedChests(day);
        }
        else
        {
            // After a defeat the enemies keep their wounds for the next try, and the player's team
            // is emptied so that it has to be chosen again.
            road.FoesLeft = Condition.First(request.EnemyHpMp);
            player.Teams[(int)Team] = new Team("");
        }

        return new()
        {
            Result = true, OwnedCardInfo = { fighters.Select(call.Card) }, OwnedShenShouInfo = beast is null ? null : call.Card(beast), Data = State(call),
            PlayerInfo = call.Profile(),
        };
    }

    /// <summary>The last stop that a player has won, of those that there are still.</summary>
    public static int HighestStop(this Call call, Player player) => Math.Min(player.HighestStop, call.Economy.Road.Gold.Length);

    /// <summary>Passes stops that were won before.</summary>
    private static GodRoadMopUpResponse Sweep(Call call, GodRoadMopUpRequest request)
    {
        var road = call.Player.Today.Road;
        // The target is the last stop to pass, from the next one up to the furthest ever won.
        if (request.MopUpToIndex < road.Stop || request.MopUpToIndex > call.HighestStop(call.Player))
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"stop {request.MopUpToIndex}");

        // Won now, the battle would count for a stop further on.
        call.Player.DropOut();
        // Counted before Stop changes: from stop 4 to target 6 that is 3 stops, and Stop then
        // becomes 7 with enemies in full health.
        call.Count(ActivityType.ANY_SUPER_LEVEL_COUNT, request.MopUpToIndex + 1 - road.Stop);
        (road.Stop, road.FoesLeft) = (request.MopUpToIndex + 1, 1);
        // The chests are opened before State is asked, so the road in the answer shows them as
        // taken.
        var rewards = OpenChests(call);
        return new() { Rewards = rewards, Godroad = State(call) };
    }

    private static CommonRewardRes OpenChests(Call call)
    {
        call.Give(OpenAll(call, call.Player.Today.Road));
        return call.Gains();
    }

    /// <summary>Opens the chests that are still closed at the stops that were won, and tells what was in them.</summary>
    public static Award[] OpenAll(Call call, Road road)
    {
        // Only collects the awards and moves Opened; giving or sending them is left to the caller.
        // A second call finds nothing more to open.
        var rules = call.Economy.Road;
        var found = new List<Award>();
        // With Stop 4 and Opened 1, the chests of stops 2 and 3 are opened and Opened ends at 3.
        for (; road.Opened < road.Stop - 1; road.Opened++)
        {
            // The road may have been longer when the stop was won.
            found.Add(new Award(CommonAwardType.GOLD, 0, rules.Gold[Math.Min(road.Opened, rules.Gold.Length - 1)]));
            found.AddRange(call.Coins(LevelType.ELTypeGodRoad));
            // Items are listed by stop number from 1, while Gold is counted from 0.
            if (rules.Items.TryGetValue(road.Opened + 1, out var items))
                found.AddRange(items.Select(static item => new Award(CommonAwardType.ITEM, item.Key, item.Value)));
        }

        return [.. found];
    }

    /// <summary>The team at a stop is the same all day, and grows with the player and from stop to stop.</summary>
    private static Hero[] Holders(Call call, int stop) => Holders(call.Rules, call.Player.Level, stop, Dice(call, stop));

    public static Hero[] Holders(Rules rules, int playerLevel, int stop, Random dice)
    {
        // Shuffling works in place, so it is done on a copy and the kinds in the rules keep their
        // order.
        int[] kinds = [.. rules.HeroKinds];
        dice.Shuffle(kinds);
        kinds = kinds[..TeamRequests.TeamSize];
        // The first factor grows with the player and the second with the stop. Level 10 at stop 3
        // gives 2.35 times 1.2, so 2.82 times the power of newcomers.
        return Grown(rules, kinds, playerLevel, (1.25 + 0.11 * playerLevel) * (0.45 + 0.25 * stop));
    }

    /// <summary>These heroes as they are when they have become so many times as strong as newcomers.</summary>
    private static Hero[] Grown(Rules rules, int[] kinds, int playerLevel, double strength)
    {
        const int MostStars = 7, HighestQuality = 40;
        double wanted = strength * Power(1, 1);
        // Tries one star after another until the level needed for the wanted power isn't above the
        // player's. At the most stars the level is taken however high it is, which also ends the
        // loop.
        for (int star = 1; ; star++)
        {
            // Each level adds as much as the one before.
            float first = Power(1, star);
            // If level 1 has power 100, level 2 has 110 and 200 is wanted, the answer is 1 + 100 /
            // 10 = 11. When the stars alone are already too strong, the result can fall below 1
            // and is raised to 1 on return.
            int level = 1 + (int)Math.Round((wanted - first) / (Power(2, star) - first));
            if (level <= playerLevel || star == MostStars)
                return Team(Math.Max(1, level), star);
        }

        float Power(int level, int star) => Team(level, star).Sum(hero => HeroCards.Card(rules, hero, 0, []).FightNum);

        // Quality follows the stars, 30 at three, and stays at 40 from four on.
        Hero[] Team(int level, int star) => [.. kinds.Select((kind, place) => new Hero
        {
            Id = place + 1, Kind = kind, Level = level, Star = star, Quality = Math.Min(10 * star, HighestQuality), Skills = [level, level, level, level],
            Worn = [1, 2, 3, 4, 5, 6],
        })];
    }

    /// <summary>
    /// Day, player and stop make the seed, so every request of the day meets the same enemies
    /// without their being stored.
    /// </summary>
    private static Random Dice(Call call, int stop) => new((int)(call.Today * 100 + call.Player.Id * 31 + stop));

    /// <summary>
    /// All stops share this one battle in the tables; which stop it was for is known only from
    /// road.Stop.
    /// </summary>
    private static Row Level(Call call) => call.Rules.Levels.First(level => level.Kind() == LevelType.ELTypeGodRoad);
}
