namespace Server;

/// <summary>Closes the events and goal weeks that are over. What a player has earned in them but not taken comes by mail.</summary>
internal static class EndedEvents
{
    private const int LetterText = 43;

    /// <summary>Comes before the player's new day begins, so that whatever counts by days still counts for the last one.</summary>
    public static void Settle(Call call)
    {
        var runs = call.Player.Events;
        var left = new List<Award>();
        foreach (var e in call.Rules.Events.Where(e => runs.TryGetValue(e.Id, out var run) && run.Begun != e.Begun(call.Today)))
        {
            runs.Remove(e.Id, out var run);
            left.AddRange(e.Steps.Where(step => IsLeft(call.Player, e, run!, step)).SelectMany(static step => step.Gains));
            if (e.Draw != null)
                HeroDrawRequests.RewardRank(call, e, run!);
        }

        left.AddRange(call.EndWeeks());
        call.Write(LetterText, left);
    }

    private static bool IsLeft(Player player, CalendarEvent e, EventRun run, EventStep step) =>
        EventProgress.Mark(e, step) > 0 && !run.Taken.ContainsKey(step.Id) && EventProgress.HasEarned(player, e, run, step);
}
