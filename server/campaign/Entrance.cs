namespace Server;

/// <summary>Who may enter a level, and how often a day allows it.</summary>
internal static class Entrance
{
    /// <summary>How heroes move, in the order of the numbers by which levels bar them.</summary>
    private static readonly string[] Moves = ["EMT_None", "EMT_Intersect", "EMT_Bounce", "EMT_Stick"];

    /// <summary>Refuses the level to a player who may not or cannot play it so many times.</summary>
    public static void Admit(this Call call, Row level, int times = 1)
    {
        // What was won once stays open, whatever level it takes by now.
        if (call.Player.Level < level.Number("RANK_LIMIT") && !call.Player.Stars.ContainsKey(level.Id))
            throw new RefusedException(ErrorCode.LEVEL_RANK_LIMITED);
        if (call.PlaysLeft(level) < times)
            throw new RefusedException(ErrorCode.GAME_LEVEL_OVER_LIMIT_NUM);
        if (call.Player.Hearts.Points < times * level.Number("HEART_REQ"))
            throw new RefusedException(ErrorCode.HEART_NOT_ENOUGH);
    }

    /// <summary>Refuses heroes that a level bars for the way in which they move.</summary>
    public static void CheckTeam(this Call call, Row level, Hero[] fighters)
    {
        var barred = level.Numbers("CAREER_LIMIT");
        foreach (var hero in barred.Length == 0 ? [] : fighters)
        {
            string move = call.Rules.Moves[call.Rules.HeroStyles[hero.Kind].Number("MoveID")]["MoveType"];
            if (barred.Contains(Array.IndexOf(Moves, move)))
                throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"level {level.Id} bars hero {hero.Kind}");
        }
    }

    /// <summary>How many nightmares the player has had today.</summary>
    public static int Nightmares(this Call call) =>
        call.Rules.Levels.Where(static level => level.Kind() == LevelType.ELTypeNightmare).Sum(level => call.Player.Today.Plays.GetValueOrDefault(level.Id));

    /// <summary>All nightmares share theirs.</summary>
    public static int PlaysLeft(this Call call, Row level) => level.Kind() == LevelType.ELTypeNightmare
        ? call.Rules.Setting("level_limit_times_nightmare") - call.Nightmares()
        : (SurpriseRequests.EntryOf(call, level) is { } entry ? SurpriseRequests.PlaysEachDay(entry) : level.Number("DAILY_FREE_COUNT"))
        - call.Player.Today.Plays.GetValueOrDefault(CountedAs(call, level));

    /// <param name="day">Today, unless a battle of an earlier day is counted.</param>
    public static void CountPlays(this Call call, Row level, int times = 1, Today? day = null)
    {
        var plays = (day ?? call.Player.Today).Plays;
        int counted = CountedAs(call, level);
        plays[counted] = plays.GetValueOrDefault(counted) + times;
    }

    public static LevelType Kind(this Row level) => (LevelType)level.Number("TYPE");

    /// <summary>The day on which a battle has begun. It may be over, but wounds and plays are counted there.</summary>
    public static Today DayOf(this Player player, Battle battle) => battle.LastDay ?? player.Today;

    /// <summary>All difficulties of a trial share its plays, as do those of a surprise.</summary>
    private static int CountedAs(Call call, Row level) => level.Kind() switch
    {
        LevelType.ELTypePractice => call.Rules.Levels.First(other => other.Kind() == level.Kind() && other["CHARPTER"] == level["CHARPTER"]).Id,
        LevelType.ELTypeBecome => SurpriseRequests.EntryOf(call, level)?.Id ?? level.Id,
        _ => level.Id,
    };
}
