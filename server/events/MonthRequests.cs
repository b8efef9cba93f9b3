/*
 * Shows the running event of the month with its goals, and whether a dot should point to it. Both
 * answers start from MonthNow, and without such an event they are empty or false.
 */
namespace Server;

/// <summary>The goals of the month. What they bring is taken like that of other goals.</summary>
internal static class MonthRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GetMonthOperActivity, (call, _) => State(call));
        // The dot is only for goals that are reached but not yet collected.
        table.Add(Rpcs.GetMonthOperActivityDot, (call, _) =>
            new() { IsDot = call.MonthNow() is { } e && call.GoalsOf(e).Any(goal => !goal.IsGetAward && goal.UserTarget >= goal.Target) });
    }

    public static CalendarEvent? MonthNow(this Call call) => call.EventsNow().FirstOrDefault(e => e.Kind == EventKind.Month);

    private static GetMonthOperActivityResponse State(Call call)
    {
        if (call.MonthNow() is not { } e)
            return new();

        // Rounds counts whole periods by integer division: begun on day 600 with 30 days each, it
        // is 20.
        return new()
        {
            Id = e.Id,
            Caption = e.Tab,
            Title = e.Text,
            Content = e.Words,
            CaptionResource = e.Icon,
            StartTime = (int)call.StartOf(e),
            EndTime = (int)call.EndOf(e),
            SortedLine = e.Line,
            Rounds = (int)(call.RunOf(e).Begun / e.Every),
            Items = { call.GoalsOf(e) },
        };
    }
}
