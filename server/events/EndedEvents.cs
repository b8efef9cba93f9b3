namespace Server;

/// <summary>What becomes of events when they end.</summary>
internal static class EndedEvents
{
    /// <summary>Closes the events that are over for the player.</summary>
    /// <returns>What was earned in them and not taken.</returns>
    public static List<Award> Close(Call call)
    {
        var runs = call.Player.Events;
        var left = new List<Award>();
        foreach (var e in call.Rules.Events.Where(e => runs.TryGetValue(e.Id, out var run) && !e.GoesOn(run, call.Today)))
        {
            runs.Remove(e.Id, out var run);
            left.AddRange(e.Steps.Where(step => IsLeft(call, e, run!, step)).SelectMany(static step => step.Gain));
            if (e.Draw != null)
                HeroDrawRequests.RewardRank(call, e, run!);
        }

        return left;
    }

    private static bool IsLeft(Call call, CalendarEvent e, EventRun run, EventStep step) =>
        EventProgress.Mark(e, step) > 0 && !run.Taken.ContainsKey(step.Id) && EventProgress.HasEarned(call, e, run, step);
}
