using static Protocol.PlayerTeamIndex;

namespace Server;

/// <summary>
/// The daily trials. What they pay depends on the health that the boss has lost; a boss who falls within the launches that
/// the level allows can be swept from then on.
/// </summary>
internal static class TrialRequests
{
    private const int Full = 100;
    private const int AllStars = 3;

    /// <summary>By the number of the trial.</summary>
    private static readonly PlayerTeamIndex[] Teams =
    [
        PlayerTeam_None, PlayerTeam_Practice_Physic, PlayerTeam_Practice_Magic, PlayerTeam_Practice_Gold, PlayerTeam_Practice_Exp,
        PlayerTeam_Practice_Treasure, PlayerTeam_Practice_ShenShou,
    ];

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.PracticeLevelStart, Start);
        table.Add(Rpcs.PracticeLevelEnd, End);
    }

    /// <summary>Which trials are open today, and how often they were played.</summary>
    public static PracticeParameter State(Call call)
    {
        var trials = Enumerable.Range(1, Teams.Length - 1).Select(trial => Levels(call).First(level => TrialOf(level) == trial)).ToArray();
        var most = trials.Select(level => level.Number("DAILY_FREE_COUNT")).ToArray();
        var used = trials.Select((level, i) => most[i] - call.PlaysLeft(level)).ToArray();
        var open = trials.Select(level => IsOpen(call, level)).ToArray();
        return new PracticeParameter
        {
            PhysicCount = used[0], PhysicMaxCount = most[0], PhysicOpen = open[0],
            MagicCount = used[1], MagicMaxCount = most[1], MagicOpen = open[1],
            GoldCount = used[2], GoldMaxCount = most[2], GoldOpen = open[2],
            ExpCount = used[3], ExpMaxCount = most[3], ExpOpen = open[3],
            TreasureCount = used[4], TreasureMaxCount = most[4], TreasureOpen = open[4],
            ShenshouCount = used[5], ShenshouMaxCount = most[5], ShenshouOpen = open[5],
        };
    }

    /// <summary>All trials, and the surprises that were won with all stars.</summary>
    public static Level3StarData ThatCanBeSwept(Call call) =>
        new()
        {
            LevelId =
            {
                from level in call.Rules.Levels
                where level.Kind() is LevelType.ELTypePractice or LevelType.ELTypeBecome && call.Player.Stars.GetValueOrDefault(level.Id) == AllStars
                select level.Id
            },
        };

    /// <summary>Tasks ask for trials by what they give.</summary>
    public static void Count(Call call, Row level, int times = 1)
    {
        call.Count(ActivityType.PRACTICE_COUNT, times);
        call.Count(TrialOf(level) switch
        {
            3 or 4 => ActivityType.TIME_LEVEL_COUNT,
            5 => ActivityType.TREASURE_PRACTICE_COUNT,
            6 => ActivityType.ACTIVITY_PRACTICE_SHEN_SHOU,
            _ => ActivityType.HERO_TRIAL_COUNT,
        }, times);
    }

    /// <param name="healthLeft">Of the boss, in percent.</param>
    /// <param name="barsLost">The health bars that the boss has lost; all of them unless told.</param>
    public static Dictionary<int, int> LootOf(Row level, int healthLeft = 0, int barsLost = int.MaxValue)
    {
        var byHealth = Awards.Of(level.Numbers("BOSS_HP_RATIO_DROP")).Select(drop => drop with { Count = drop.Count * (Full - healthLeft) / Full });
        // The first bar that goes is the last one in the table.
        var byBars = Awards.Of(level.Numbers("BOSS_HP_COUNT_DROP")).Reverse().Take(barsLost);
        return byHealth.Concat(byBars).Where(drop => drop.Count > 0).GroupBy(drop => drop.Id).ToDictionary(drop => drop.Key, drop => drop.Sum(one => one.Count));
    }

    public static void CheckOpen(Call call, Row level)
    {
        if (level.Kind() != LevelType.ELTypePractice || !IsOpen(call, level))
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"trial {level.Id} isn't open");
    }

    private static PracticeLevelStartResponse Start(Call call, PracticeLevelStartRequest request)
    {
        var player = call.Player;
        var level = call.Rules.Levels[request.SysLevelId];
        CheckOpen(call, level);
        call.Admit(level);
        var fighters = TeamRequests.Fighters(player, Teams[TrialOf(level)]);
        var hearts = level.Number("HEART_REQ");
        player.SpendHearts(hearts);
        call.Begin(level.Id, hearts);
        return new PracticeLevelStartResponse
        {
            LevelStartResponse = new()
            {
                SyncHeart = call.Hearts(), OwnedCardInfo = { fighters.Select(call.Card) }, OwnedShenShouInfo = call.Guardian(Teams[TrialOf(level)]),
            },
        };
    }

    private static PracticeLevelEndResponse End(Call call, PracticeLevelEndRequest request)
    {
        if (request.BossHPRatio is < 0 or > Full || request.BossHPCount < 0)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{request.BossHPRatio} percent, {request.BossHPCount} bars");

        // Whoever leaves the boss unhurt gets nothing, however fast that was.
        var battle = call.Finish(request.SysLevelId, won: request is not { BossHPRatio: Full, BossHPCount: 0 }, LevelType.ELTypePractice);
        var level = call.Rules.Levels[battle.Level];
        var fighters = TeamRequests.Fighters(call.Player, Teams[TrialOf(level)]);
        bool mastered = request.BossHPRatio == 0 && request.ClearCount <= level.Number("FAST_CLEAR_COUNT");
        if (mastered)
            call.Player.Stars[level.Id] = AllStars;
        call.CountPlays(level, day: call.Player.DayOf(battle));
        Count(call, level);

        var response = new LevelEndResponse { Result = true, ResultStar = mastered ? AllStars : 0 };
        call.Reward(battle, LootOf(level, request.BossHPRatio, request.BossHPCount), fighters, response, Full - request.BossHPRatio);
        return new PracticeLevelEndResponse { LevelEndResponse = response.With(call, fighters) };
    }

    private static IEnumerable<Row> Levels(Call call) => call.Rules.Levels.Where(level => level.Kind() == LevelType.ELTypePractice);

    private static int TrialOf(Row level) => level.Number("CHARPTER");

    /// <summary>Sunday is 0, and 7 for those who begin the week on Monday.</summary>
    private static bool IsOpen(Call call, Row level) => call.Economy.Trials[TrialOf(level) - 1].Any(day => day % 7 == (int)call.LocalTime.DayOfWeek);
}
