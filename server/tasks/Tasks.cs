using static Protocol.ActivityType;

namespace Server;

/// <summary>How far a player's tasks are. Those of the day begin anew at midnight.</summary>
internal static class Tasks
{
    /// <summary>Counts what the player has done.</summary>
    public static void Count(this Call call, ActivityType what, int times = 1)
    {
        call.CountBesidesEvents(what, times);
        call.CountForEvents(what, times);
    }

    /// <summary>For what events count at another moment.</summary>
    public static void CountBesidesEvents(this Call call, ActivityType what, int times = 1)
    {
        foreach (var task in call.Rules.Tasks.Where(task => TypeOf(task) == what))
        {
            var counted = call.RecordOf(task).Counted;
            counted[task.Id] = counted.GetValueOrDefault(task.Id) + times;
        }

        call.CountForWeeks(what, times);
        call.CountForErrands(what, times);
    }

    public static TaskRecord RecordOf(this Call call, Row task) => SubTypeOf(task) == ActivitySubType.DAY_ACTIVITY ? call.Player.Today.Tasks : call.Player.Tasks;

    public static int Progress(this Call call, Row task) => TypeOf(task) switch
    {
        LOGIN_COUNT or GET_REWARD => 1,
        MONTH_AWARDS => call.Player.Store.MonthPass > call.StartOf(call.Player.Today.Day) ? 1 : 0,
        LIFE_LONG_CARD => call.Player.Store.LifePass ? 1 : 0,
        var type when call.HasMastered(type) => task.Number("TARGET"),
        var type => call.Reached(type, task.Number("GOAL_ID")) ?? call.RecordOf(task).Counted.GetValueOrDefault(task.Id),
    };

    /// <summary>What can be seen from the player, so that it counts from the first day on; null for what must be counted.</summary>
    public static int? Reached(this Call call, ActivityType what, int goal)
    {
        var player = call.Player;
        return what switch
        {
            USER_RANK => player.Level,
            ACTIVITY_DAY_COUNT => player.Today.Points,
            PLAYER_CARD_NUM => player.Heroes.Count,
            PLAYER_CARD_QUALITY_UP_NUM => player.Heroes.Count(hero => hero.Quality >= goal),
            GOAL_STAR_CARD => player.Heroes.Count(hero => hero.Star >= goal),
            DEMON_TOWER_MAX_HISTORY_LAYER => player.HighestStorey,
            REACH_LEVEL_ID => player.Stars.ContainsKey(goal) ? 1 : 0,
            _ => null,
        };
    }

    public static ActivityType TypeOf(Row task) => (ActivityType)task.Number("TYPE");

    public static ActivitySubType SubTypeOf(Row task) => (ActivitySubType)task.Number("SUB_TYPE");
}
