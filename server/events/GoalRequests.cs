/*
 * Shows the events of goals that are on and gives the reward of a reached goal. Counting happens
 * elsewhere, in EventProgress, whose Done is used both for the number shown and for the check in
 * Reward.
 */
namespace Server;

/// <summary>The events that ask for something to be done so often.</summary>
internal static class GoalRequests
{
    /// <summary>Activities of this type have a goal and a reward in each row.</summary>
    private const int PlainGoals = 1;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.SyncOperActivity, (call, _) => new SyncOperActivityResponse
        {
            Items = { call.EventsNow().Where(e => e.Kind == EventKind.Goals).Select(e => State(call, e)) },
        });
        table.Add(Rpcs.GetOperActivityRewards, Reward);
    }

    /// <summary>
    /// A goal whose activity is mastered shows its full target, such as 5 of 5, even if less was
    /// counted in the run.
    /// </summary>
    public static IEnumerable<OperActivity> GoalsOf(this Call call, CalendarEvent e) => e.Steps.Select(step => new OperActivity
    {
        Id = step.Id,
        Type = step.Does,
        Target = step.Target,
        UserTarget = call.Done(call.RunOf(e), step),
        IsGetAward = call.RunOf(e).Taken.ContainsKey(step.Id),
        AwardItems = { step.Gain.Select(Awards.AsItem) },
        TabId = step.Page,
    });

    private static SyncOperActivity State(Call call, CalendarEvent e) => new()
    {
        Id = e.Id,
        Caption = e.Tab,
        Title = e.Text,
        Content = e.Words,
        CaptionResource = e.Icon,
        StartTime = (int)call.StartOf(e),
        EndTime = (int)call.EndOf(e),
        Type = PlainGoals,
        SortedLine = e.Line,
        Items = { call.GoalsOf(e) },
    };

    private static GetOperActivityRewardsResponse Reward(Call call, GetOperActivityRewardsRequest request)
    {
        var (e, step) = call.TakeStep(request.Id);
        // TakeStep finds steps of any event that is on, so the kind is checked as well; otherwise
        // a step that is for sale could be had here without paying.
        if (e.Kind is not (EventKind.Goals or EventKind.Month) || !EventProgress.HasEarned(call, e, call.RunOf(e), step))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"goal {step.Id} isn't reached");

        call.Give(step.Gain);
        return new() { Data = call.Gains(), SyncHeart = call.Hearts() };
    }
}
