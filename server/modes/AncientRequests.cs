/*
 * Runs the ancient dungeon from the list of chapters to the rewards. Start checks that a battle is
 * next and begins it; End finishes it, notes who fought, and after the last battle of a level pays
 * through Reward. Player.Dungeon holds the run between these calls: the level, how many battles
 * are done and which heroes have fought. Sweep skips the battles but pays through the same Reward,
 * and IsOpen derives what may be entered from the levels won so far.
 */
using static Protocol.PlayerTeamIndex;

namespace Server;

/// <summary>
/// The ancient dungeon. A level has one battle or two, and nobody fights in both. Where the second is fought in the fog, those
/// who won the first are the enemy. A level pays most when it is won for the first time, and something once a day.
/// </summary>
internal static class AncientRequests
{
    /// <summary>
    /// End hands these to Finish, as a battle here may belong to any of the three difficulties.
    /// </summary>
    private static readonly LevelType[] Difficulties = [LevelType.ELTypeAncientOrdinary, LevelType.ELTypeAncientElite, LevelType.ELTypeAncientNightmare];

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.EnterAncient, (call, _) => new()
        {
            TodayTime = call.Player.Today.AncientLevels.Count, TotalTime = call.Player.Dungeon.Won.Count, AncientLevelInfo = { Chapters(call) },
            PaidToday = { call.Player.Today.AncientLevels },
        });
        table.Add(Rpcs.ActivateAncient, Activate);
        table.Add(Rpcs.AncientLevelStart, Start);
        table.Add(Rpcs.AncientLevelEnd, End);
        table.Add(Rpcs.MopUpAncient, Sweep);
        table.Add(Rpcs.AncientLeveThrough, static (call, request) => AncientThrough.Of(call, request.LevelId));
    }

    /// <summary>The last level that was won on each difficulty.</summary>
    public static IEnumerable<AncientStatus> Progress(Call call) => call.Player.Dungeon.Won.Select(level => call.Rules.AncientLevels[level])
        .GroupBy(static level => level.Number("DIFFICULTY"))
        .Select(static won => (won.Key, Last: won.MaxBy(static level => level.Id)!))
        .Select(static won => new AncientStatus { Difficulty = won.Key, Status = $"{won.Last["CHAPTER"]}_{won.Last["LEVEL"]}" });

    /// <summary>
    /// Makes one entry for each chapter in the table, with the difficulties numbered 1 to 3.
    /// </summary>
    private static IEnumerable<AncientLevelInfo> Chapters(Call call) =>
        from level in call.Rules.AncientLevels
        group level by level.Number("CHAPTER") into chapter
        let won = chapter.Where(level => call.Player.Dungeon.Won.Contains(level.Id)).ToLookup(static level => level.Number("DIFFICULTY"))
        let open = chapter.Where(level => IsOpen(call, level)).Select(static level => level.Number("DIFFICULTY")).ToHashSet()
        select new AncientLevelInfo
        {
            // A difficulty counts as activated as soon as one of its levels in this chapter is
            // open, even if none has been won.
            ChapterId = chapter.Key,
            Normal = won[1].Count(), Difficult = won[2].Count(), Hell = won[3].Count(),
            NormalActivate = open.Contains(1) ? 1 : 0, DifficultActivate = open.Contains(2) ? 1 : 0, HellActivate = open.Contains(3) ? 1 : 0,
        };

    /// <summary>Difficulties open by themselves, so this only tells whether the player may enter one.</summary>
    private static ActivateAncientResponse Activate(Call call, ActivateAncientRequest request)
    {
        // The first row in table order stands for the whole difficulty. A chapter or difficulty
        // that isn't in the table gives null and is refused like a closed one.
        var first = call.Rules.AncientLevels.FirstOrDefault(level => level.Number("CHAPTER") == request.ChapterId && level.Number("DIFFICULTY") == request.Difficulty);
        return first != null && IsOpen(call, first)
            ? new() { AncientLevelInfo = { Chapters(call) } }
            : throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"chapter {request.ChapterId} isn't open at difficulty {request.Difficulty}");
    }

    private static AncientLevelStartResponse Start(Call call, AncientLevelStartRequest request)
    {
        call.Need(EFunctionType.Ancient);
        var (player, dungeon, level) = (call.Player, call.Player.Dungeon, call.Rules.AncientLevels[request.LevelId]);
        // The place is -1 when the battle doesn't belong to the level. The first battle may be
        // started at any time, but a later one only where the run stands: place 1 needs the same
        // level and exactly one battle done.
        int place = Array.IndexOf(level.Numbers("BATTLES"), request.BattleId);
        if (!IsOpen(call, level) || place < 0 || place > 0 && (dungeon.Level, dungeon.Battles) != (level.Id, place))
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"battle {request.BattleId} of level {level.Id} isn't next");

        if (place == 0)
        {
            // Starting the first battle drops whatever run was under way. This comes before
            // Fighters, which picks the team by dungeon.Battles and checks it against
            // dungeon.Fought.
            dungeon.Leave();
            dungeon.Level = level.Id;
        }

        // The team is checked before the battle begins, so a refused team leaves no battle open.
        var fighters = Fighters(call);
        call.Begin(request.BattleId);
        // Only a later battle can be in the fog, since its enemies are the player's own heroes
        // listed in dungeon.Fought.
        bool fog = place > 0 && level.Number("FINALE") == (int)AncientFinale.Fog;
        return new()
        {
            OwnInfo = new() { OwnedCardInfo = { fighters.Select(call.Card) }, OwnedShenShouInfo = call.Guardian(TeamOf(dungeon)) },
            EnemyInfo = fog ? new() { OwnedCardInfo = { player.Heroes.Where(hero => dungeon.Fought.Contains(hero.Id)).Select(call.Card) } } : null,
        };
    }

    private static AncientLevelEndResponse End(Call call, AncientLevelEndRequest request)
    {
        // The reward of the day is booked on the day that the battle belongs to, which needn't be
        // today if midnight came in between.
        var day = call.Player.DayOf(call.Finish(request.BattleId, request.LevelClear, Difficulties));
        var (player, dungeon, level) = (call.Player, call.Player.Dungeon, call.Rules.AncientLevels[request.LevelId]);
        if (dungeon.Level != level.Id)
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"level {level.Id} wasn't started");

        // Fighters and TeamOf must be asked before the battle is counted below. With Battles
        // already at 1 they would take the second team, and with these heroes in Fought the check
        // would refuse them.
        var fighters = Fighters(call);
        var response = new AncientLevelEndResponse
        {
            LevelId = level.Id, BattleId = request.BattleId, UseTimes = player.Today.AncientLevels.Count, LevelClear = request.LevelClear,
            OwnedCardInfo = { fighters.Select(call.Card) }, ShenShouInfo = call.Guardian(TeamOf(dungeon)),
        };
        dungeon.Battles++;
        dungeon.Fought.UnionWith(fighters.Select(static hero => hero.Id));
        if (request.LevelClear)
            call.Count(ActivityType.ANCIENT_LEVEL_COMPETITION_TIME);
        // In a level of two battles the first win makes Battles 1 and the run goes on; the second
        // makes it 2 and ends the level.
        if (request.LevelClear && dungeon.Battles == level.Numbers("BATTLES").Length)
        {
            response.LevelEnd = true;
            AncientThrough.Tell(call, level);
            var awards = Reward(call, level, day);
            response.GoldAdd = awards.Where(static award => award.Type == CommonAwardType.GOLD).Sum(static award => award.Count);
            response.DropItem.Add(awards.Where(static award => award.Type == CommonAwardType.ITEM)
                .Select(static award => new LevelDropItem { ItemId = award.Id, Count = award.Count }));
        }

        // A defeat ends the run too, so whoever loses the second battle starts again with the
        // first. After a first battle won, the run is kept for the next.
        if (response.LevelEnd || !request.LevelClear)
            dungeon.Leave();
        response.PlayerInfo = call.Profile();
        response.OwnedStuffInfo.Add(call.Changed());
        return response;
    }

    /// <summary>A level that was won pays once a day without a battle.</summary>
    private static MopUpAncientResponse Sweep(Call call, MopUpAncientRequest request)
    {
        var (player, level) = (call.Player, call.Rules.AncientLevels[request.LevelId]);
        if (!player.Dungeon.Won.Contains(level.Id))
            throw new RefusedException(ErrorCode.NOT_THREE_STAR_PASS_LEVEL);
        if (player.Today.AncientLevels.Contains(level.Id))
            throw new RefusedException(ErrorCode.GAME_LEVEL_OVER_LIMIT_NUM);

        // The ticket is taken only after both checks. They also settle what Reward does: the level
        // was won before and hasn't paid today, so it gives the daily award.
        player.Take(LevelRequests.SweepTicket, 1);
        var awards = Reward(call, level, player.Today);
        return new()
        {
            Rewards = call.Gains(),
            ItemInfos = { awards.Select(Awards.AsItem) },
        };
    }

    private static Award[] Reward(Call call, Row level, Today day)
    {
        // Add tells whether the level is new to the set, and both sets are filled in either case.
        // A first win therefore uses up the daily award as well: AWARD now, nothing for another
        // win that day, DAILY_AWARD on the next.
        bool first = call.Player.Dungeon.Won.Add(level.Id), isDaily = day.AncientLevels.Add(level.Id);
        Award[] awards = first || isDaily ? [.. Awards.Of(level.Numbers(first ? "AWARD" : "DAILY_AWARD"))] : [];
        call.Give(awards);
        return awards;
    }

    /// <summary>The second battle has a team of its own.</summary>
    private static PlayerTeamIndex TeamOf(Dungeon dungeon) => dungeon.Battles == 0 ? PlayerTeam_Ancient_team1 : PlayerTeam_Ancient_team2;

    private static Hero[] Fighters(Call call)
    {
        // Start and End both come through here, so a hero who fought in the first battle is
        // refused at either end of the second.
        var dungeon = call.Player.Dungeon;
        var fighters = TeamRequests.Fighters(call.Player, TeamOf(dungeon));
        return fighters.Any(hero => dungeon.Fought.Contains(hero.Id)) ? throw new RefusedException(ErrorCode.TEAM_ACTOR_NULL, "a hero has fought already") : fighters;
    }

    /// <summary>Levels open one after the other, and so do chapters. A harder difficulty asks for the same chapter on the one before.</summary>
    private static bool IsOpen(Call call, Row level)
    {
        // A level is open when no unwon level stands in its way. Level 3 of chapter 2 at
        // difficulty 2 asks for levels 1 and 2 of the same chapter and difficulty, all of chapter
        // 2 at difficulty 1, and all of chapter 1 at difficulty 1. Harder difficulties of earlier
        // chapters aren't asked for.
        var won = call.Player.Dungeon.Won;
        var (chapter, number, difficulty) = (level.Number("CHAPTER"), level.Number("LEVEL"), level.Number("DIFFICULTY"));
        // The level itself falls under the first case and passes, as its number isn't below its
        // own.
        return call.Rules.AncientLevels.All(other => won.Contains(other.Id) || (other.Number("CHAPTER"), other.Number("DIFFICULTY")) switch
        {
            var same when same == (chapter, difficulty) => other.Number("LEVEL") >= number,
            var easier when easier == (chapter, difficulty - 1) => false,
            (var before, 1) when before < chapter => false,
            _ => true,
        });
    }
}
