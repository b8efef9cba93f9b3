namespace Server;

/// <summary>Which events are on, and how far a player is in them.</summary>
internal static class EventProgress
{
    private const int Campaign = 5;

    public static IEnumerable<CalendarEvent> EventsNow(this Call call) => call.EventsOn(call.Today);

    public static IEnumerable<CalendarEvent> EventsOn(this Call call, long day) => call.Rules.Events.Where(e => e.Begun(day) != null);

    /// <summary>Lets the player start from nothing in events that have begun anew.</summary>
    public static void BeginEvents(this Call call)
    {
        // The server may have begun anew on the same day, with another calendar.
        call.Write(NewDay.LetterText, EndedEvents.Close(call));
        foreach (var e in call.EventsNow())
            call.Player.Events.TryAdd(e.Id, new() { Begun = e.Begun(call.Today)!.Value });
    }

    public static EventRun RunOf(this Call call, CalendarEvent e) =>
        call.Player.Events.GetValueOrDefault(e.Id) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"event {e.Id} isn't on");

    public static long StartOf(this Call call, CalendarEvent e) => call.StartOf(call.RunOf(e).Begun);

    public static long EndOf(this Call call, CalendarEvent e) => call.StartOf(e.End(call.RunOf(e), call.Today));

    public static void CountForEvents(this Call call, ActivityType what, int times)
    {
        foreach (var e in call.EventsNow())
        {
            foreach (var step in e.Steps.Where(step => step.Does == what))
            {
                var done = call.RunOf(e).Done;
                done[step.Id] = done.GetValueOrDefault(step.Id) + times;
            }
        }
    }

    /// <summary>What was reached because nothing was left to do stays so when the day ends.</summary>
    public static void KeepMasteredSteps(this Call call)
    {
        foreach (var e in call.Rules.Events.Where(e => call.Player.Events.ContainsKey(e.Id)))
        {
            foreach (var step in e.Steps.Where(step => call.HasMastered(step.Does)))
                call.RunOf(e).Done[step.Id] = step.Target;
        }
    }

    /// <summary>The diamonds that count for an event: those bought today, or those bought or spent while it is on.</summary>
    public static int AmountFor(this Call call, CalendarEvent e) => AmountFor(call.Player, e, call.RunOf(e));

    /// <summary>The player has done what a reward is for. What an event sells asks for nothing.</summary>
    public static bool HasEarned(Call call, CalendarEvent e, EventRun run, EventStep step)
    {
        int done = e.Kind switch
        {
            EventKind.Goals or EventKind.Month or EventKind.Share => call.Done(run, step),
            EventKind.HeroDraw => run.Score,
            _ => AmountFor(call.Player, e, run),
        };
        return done >= Mark(e, step);
    }

    /// <summary>How often the player has done what a goal asks for.</summary>
    public static int Done(this Call call, EventRun run, EventStep step) =>
        call.HasMastered(step.Does) ? step.Target : run.Done.GetValueOrDefault(step.Id);

    /// <summary>Purchases of a day are rewarded with as many diamonds as it takes.</summary>
    public static int Mark(CalendarEvent e, EventStep step) => e.Kind switch
    {
        EventKind.DayPurchase => step.Gain.First().Count,
        EventKind.HeroPurchase => step.Price.First().Count,
        _ => step.Target,
    };

    /// <summary>How many times the loot of a level counts on a day.</summary>
    public static int LootTimes(this Call call, Row level, long day)
    {
        int kind = IsOfCampaign(level) ? Campaign : level.Kind() == LevelType.ELTypePractice && level.Number("CHARPTER") is < Campaign and var trial ? trial : 0;
        return call.EventsOn(day).Any(e => e.Kind == EventKind.Double && e.Levels == kind) ? EventMessages.Twice : 1;
    }

    /// <summary>Gives what events add to the loot of a level that was won so often.</summary>
    public static LevelDropItem[] GiveEventDrops(this Call call, Row level, long day, int times = 1)
    {
        if (!IsOfCampaign(level))
            return [];

        var drops = (
            from e in call.EventsOn(day)
            from drop in e.Drops
            select (Event: e.Id, Award: drop with { Count = drop.Count * times })).ToArray();
        call.Give(drops.Select(static drop => drop.Award));
        return [.. drops.Select(static drop => new LevelDropItem { ItemId = drop.Award.Id, Count = drop.Award.Count, Type = drop.Event })];
    }

    /// <summary>The step of an event that is on, and still to be had.</summary>
    public static (CalendarEvent Event, EventStep Step) TakeStep(this Call call, int id)
    {
        var (e, step) = call.EventsNow().SelectMany(e => e.Steps, (e, step) => (e, step)).FirstOrDefault(found => found.step.Id == id);
        if (step == null || step.Vip > call.VipLevel() || step.Day > call.Today - e.Begun(call.Today) + 1)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"step {id} of the events");

        var taken = call.RunOf(e).Taken;
        if (taken.GetValueOrDefault(id) >= step.Times)
            throw new RefusedException(ErrorCode.NOT_BUY_MORE);

        taken[id] = taken.GetValueOrDefault(id) + 1;
        return (e, step);
    }

    private static int AmountFor(Player player, CalendarEvent e, EventRun run) => e.Kind switch
    {
        EventKind.DayPurchase => player.Store.DiamondsByDay.Between(player.Today.Day, e.End(run, player.Today.Day)),
        EventKind.WeekPurchase or EventKind.HeroPurchase => player.Store.DiamondsByDay.Between(run.Begun, e.End(run, player.Today.Day)),
        EventKind.DiamondsSpent => player.DiamondsSpent.Between(run.Begun, e.End(run, player.Today.Day)),
        _ => 0,
    };

    private static bool IsOfCampaign(Row level) => level.Kind() is LevelType.ELTypeOrdinary or LevelType.ELTypeElite or LevelType.ELTypeNightmare;
}
