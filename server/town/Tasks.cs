using static Protocol.ActivityType;

namespace Server;

/// <summary>How far a player's tasks are. Those of the day begin anew at midnight.</summary>
internal static class Tasks
{
    /// <summary>Counts what the player has done.</summary>
    public static void Count(this Call call, ActivityType what, int times = 1)
    {
        foreach (var task in call.Rules.Tasks.Where(task => TypeOf(task) == what))
        {
            var counted = call.RecordOf(task).Counted;
            counted[task.Id] = counted.GetValueOrDefault(task.Id) + times;
        }

        call.CountForEvents(what, times);
    }

    public static TaskRecord RecordOf(this Call call, Row task) => SubTypeOf(task) == ActivitySubType.DAY_ACTIVITY ? call.Player.Today.Tasks : call.Player.Tasks;

    /// <summary>Much of it can be seen from the player, so it counts from the first day on.</summary>
    public static int Progress(this Call call, Row task)
    {
        var (player, goal) = (call.Player, task.Number("GOAL_ID"));
        return TypeOf(task) switch
        {
            LOGIN_COUNT or GET_REWARD => 1,
            MONTH_AWARDS => player.Store.MonthPass > call.Now ? 1 : 0,
            LIFE_LONG_CARD => player.Store.LifePass ? 1 : 0,
            USER_RANK => player.Level,
            PLAYER_CARD_NUM => player.Heroes.Count,
            PLAYER_CARD_QUALITY_UP_NUM => player.Heroes.Count(hero => hero.Quality >= goal),
            GOAL_STAR_CARD => player.Heroes.Count(hero => hero.Star >= goal),
            REACH_LEVEL_ID => player.Stars.ContainsKey(goal) ? 1 : 0,
            _ => call.RecordOf(task).Counted.GetValueOrDefault(task.Id),
        };
    }

    public static ActivityType TypeOf(Row task) => (ActivityType)task.Number("TYPE");

    public static ActivitySubType SubTypeOf(Row task) => (ActivitySubType)task.Number("SUB_TYPE");
}
