using static Protocol.ActivityType;

namespace Server;

/// <summary>The goals of a player's first two weeks, and of the one after a long absence.</summary>
internal static class GoalWeeks
{
    private const int Days = 7;

    /// <summary>The first or second week, or null for who has been here longer.</summary>
    public static GoalWeek? EarlyWeek(this Call call) => call.Player.Week is { Kind: not GoalWeekKind.None } week ? week : null;

    public static GoalWeek? Comeback(this Call call) => call.Player.Comeback is { } week && call.Today - week.Begun is >= 0 and < Days ? week : null;

    public static long EndOf(this Call call, GoalWeek? week) => week == null ? 0 : call.StartOf(week.Begun + Days);

    /// <summary>The second week goes on counting where the first has ended.</summary>
    public static int DayOf(this Call call, GoalWeek? week) =>
        week == null ? 0 : (int)(call.Player.Today.Day - week.Begun) + 1 + (week.Kind == GoalWeekKind.Second ? Days : 0);

    public static void CountForWeeks(this Call call, ActivityType what, int times)
    {
        foreach (var week in Weeks(call))
            week.Counted[what] = week.Counted.GetValueOrDefault(what) + times;
    }

    /// <summary>What was reached because nothing was left to do stays so when the day ends.</summary>
    public static void KeepMasteredGoals(this Call call)
    {
        foreach (var week in Weeks(call))
        {
            foreach (var goal in Goals(call, week).Where(goal => goal.Number("DAY_OPEN") <= call.DayOf(week) && call.HasMastered(TypeOf(goal))))
                week.Counted[TypeOf(goal)] = Math.Max(goal.Number("TARGET"), week.Counted.GetValueOrDefault(TypeOf(goal)));
        }
    }

    public static IEnumerable<CeremonyState> States(this Call call, GoalWeek? week) =>
        week == null ? [] : Goals(call, week).Select(TypeOf).Distinct().Select(type => State(call, week, type));

    public static CeremonyState State(this Call call, GoalWeek week, ActivityType type)
    {
        Row[] goals = [.. Goals(call, week).Where(goal => TypeOf(goal) == type)];
        var open = goals.Where(goal => goal.Number("DAY_OPEN") <= call.DayOf(week));
        return new()
        {
            ActivityType = type,
            State = Progress(call, week, type, target: open.Select(static goal => goal.Number("TARGET")).DefaultIfEmpty().Max()),
            RewardCeremonyIds = { goals.Select(static goal => goal.Id).Where(week.Taken.Contains) },
        };
    }

    /// <summary>Takes the reward of a goal, or buys what is for sale.</summary>
    /// <returns>Why not, if it can't be had.</returns>
    public static ActivityErrorCode TakeGoal(this Call call, GoalWeek? week, Row goal)
    {
        var refusal = WhyNot(call, week, goal);
        if (refusal != ActivityErrorCode.NONE_ACITIVTY_ERROR)
            return refusal;

        call.Player.PayDiamonds(goal.Number("CURRENT_PRICE"));
        call.Give(Take(week!, goal));
        return refusal;
    }

    /// <summary>Begins the player's first or second week if it is time.</summary>
    public static void BeginWeek(this Call call)
    {
        var (player, kind) = (call.Player, EarlyKind(call));
        if (player.Week.Kind != kind)
            player.Week = new() { Kind = kind, Begun = call.DayOf(player.Since) + ((int)kind - 1) * Days };
    }

    /// <summary>Closes the weeks that are over.</summary>
    /// <returns>What was earned in them and not taken.</returns>
    public static IEnumerable<Award> EndWeeks(this Call call)
    {
        var player = call.Player;
        var left = new List<Award>();
        if (player.Week.Kind != EarlyKind(call))
        {
            left.AddRange(TakeLeft(call, player.Week));
            player.Week = new();
        }

        if (player.Comeback is { } comeback && call.Comeback() == null)
        {
            left.AddRange(TakeLeft(call, comeback));
            player.Comeback = null;
        }

        return left;
    }

    public static ActivityType TypeOf(Row goal) => (ActivityType)goal.Number("TYPE");

    /// <summary>The week in which the player is now. Where the day begins by another clock than before, it may change a day sooner or later.</summary>
    private static GoalWeekKind EarlyKind(Call call) =>
        (GoalWeekKind)((call.Today - call.DayOf(call.Player.Since)) / Days + 1) is var kind and (GoalWeekKind.First or GoalWeekKind.Second) ? kind : GoalWeekKind.None;

    private static IEnumerable<GoalWeek> Weeks(Call call) => new[] { call.EarlyWeek(), call.Comeback() }.OfType<GoalWeek>();

    private static IEnumerable<Row> Goals(Call call, GoalWeek week) => call.Rules.WeekGoals.Where(goal => goal.Number("CEREMONY_TYPE") == (int)week.Kind);

    private static ActivityErrorCode WhyNot(Call call, GoalWeek? week, Row goal) =>
        week == null || goal.Number("CEREMONY_TYPE") != (int)week.Kind || goal.Number("DAY_OPEN") > call.DayOf(week) ? ActivityErrorCode.NOT_HAVE_THIS_ACTIVITY
        : week.Taken.Contains(goal.Id) ? ActivityErrorCode.HAVE_COMPLETE_THIS_ACTIVITY
        : Progress(call, week, TypeOf(goal), goal.Number("TARGET"), goal.Number("GOAL_ID")) < goal.Number("TARGET") ? ActivityErrorCode.NOT_COMPLETE_THIS_ACTIVITY
        : ActivityErrorCode.NONE_ACITIVTY_ERROR;

    /// <summary>The rewards for many goals come last, as each goal that is taken counts for them.</summary>
    private static List<Award> TakeLeft(Call call, GoalWeek week)
    {
        var left = new List<Award>();
        foreach (var goal in Goals(call, week).OrderBy(static goal => TypeOf(goal) is CEREMONY_OVER_NUM or NEXT_WEEK_CEREMONY_SCORE))
        {
            if (goal.Number("CURRENT_PRICE") == 0 && WhyNot(call, week, goal) == ActivityErrorCode.NONE_ACITIVTY_ERROR)
                left.AddRange(Take(week, goal));
        }

        return left;
    }

    private static IEnumerable<Award> Take(GoalWeek week, Row goal)
    {
        week.Taken.Add(goal.Id);
        week.Counted[NEXT_WEEK_CEREMONY_SCORE] = week.Counted.GetValueOrDefault(NEXT_WEEK_CEREMONY_SCORE) + goal.Number("SCORE");
        return Awards.Of(goal.Numbers("AWARD"));
    }

    /// <param name="goal">The level, star or quality that it is about; 0 for any.</param>
    private static int Progress(Call call, GoalWeek week, ActivityType type, int target, int goal = 0) => type == CEREMONY_OVER_NUM ? Done(call, week)
        : call.HasMastered(type) ? Math.Max(target, week.Counted.GetValueOrDefault(type))
        : call.Reached(type, goal) ?? week.Counted.GetValueOrDefault(type);

    /// <summary>Neither what was bought nor the rewards for all of it are goals.</summary>
    private static int Done(Call call, GoalWeek week) =>
        Goals(call, week).Count(goal => TypeOf(goal) is not (NONE or CEREMONY_OVER_NUM or NEXT_WEEK_CEREMONY_SCORE) && week.Taken.Contains(goal.Id));
}
