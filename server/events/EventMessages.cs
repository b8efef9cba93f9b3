/*
 * Turns an event and the player's run of it into the messages that EventRequests sends. OfDays and
 * OfThings describe a whole event and leave each step to OfDay and OfThing, which also serve alone
 * to show one step after it was taken. Start, end and counts come from the player's run, so
 * BeginEvents must have made one before; without it RunOf refuses the request. Only Announcement
 * and Page do without a run.
 */
namespace Server;

/// <summary>What the client is told of an event that is on. Its texts are keys.</summary>
internal static class EventMessages
{
    /// <summary>
    /// EventProgress.LootTimes returns this same number, so the client is told the factor by which
    /// the loot really counts.
    /// </summary>
    public const int Twice = 2;

    /// <summary>What is still to come stands after all that is there.</summary>
    private const int LastLine = 900;

    public static SyncEventContinueDay OfDays(Call call, CalendarEvent e) => new()
    {
        Caption = e.Tab,
        Title = e.Text,
        Content = e.Words,
        CaptionResource = e.Icon,
        StartTime = (int)call.StartOf(e),
        EndTime = (int)call.EndOf(e),
        SortedLine = e.Line,
        Items = { e.Steps.Select(step => OfDay(call, e, step)) },
    };

    /// <summary>
    /// The amount is that of the whole event, so it is the same in each step. It is 0 for a
    /// DayDiscount, as AmountFor counts diamonds only for events that reward buying or spending.
    /// </summary>
    public static SyncEventContinueDay0 OfDay(Call call, CalendarEvent e, EventStep step)
    {
        int taken = Taken(call, e, step);
        return new()
        {
            Id = step.Id,
            DayIndex = step.Day,
            VipLimit = step.Vip,
            MaxBuyCount = step.Times,
            CurrBuyCount = taken,
            IsBuy = taken >= step.Times,
            TodayPurchaseValue = call.AmountFor(e),
            GetReward = { step.Gain.Select(Awards.AsItem) },
            CostReward = { step.Price.Select(Awards.AsItem) },
            OriginalReward = { step.Before.Select(Awards.AsItem) },
        };
    }

    public static SyncEventItem OfThings(Call call, CalendarEvent e) => new()
    {
        Caption = e.Tab,
        Title = e.Text,
        Content = e.Words,
        CaptionResource = e.Icon,
        StartTime = (int)call.StartOf(e),
        EndTime = (int)call.EndOf(e),
        SortedLine = e.Line,
        Items = { e.Steps.Select(step => OfThing(call, e, step)) },
    };

    public static SyncEventItem0 OfThing(Call call, CalendarEvent e, EventStep step)
    {
        // A step that was never taken counts as 0. TakeStep counts before the reply is built, so a
        // step with Times 1 comes back as bought once and IsBuy true.
        int taken = Taken(call, e, step);
        return new()
        {
            Id = step.Id,
            VipLimit = step.Vip,
            BuyTime = step.Times,
            UserBuyTime = taken,
            IsBuy = taken >= step.Times,
            GetReward = { step.Gain.Select(Awards.AsItem) },
            CostReward = { step.Price.Select(Awards.AsItem) },
            OriginalReward = { step.Before.Select(Awards.AsItem) },
        };
    }

    /// <summary>
    /// Max fails on an event without steps; CalendarEvent.OnDeserialized refuses those for
    /// WeekPurchase and DiamondsSpent, the kinds that come here.
    /// </summary>
    public static SyncWeekContinuePurchase OfAmounts(Call call, CalendarEvent e) => new()
    {
        Caption = e.Tab,
        Title = e.Text,
        Content = e.Words,
        CaptionResource = e.Icon,
        CountDownTime = (int)call.EndOf(e),
        MaxPurchaseValue = e.Steps.Max(step => step.Target),
        CurrentPurchase = call.AmountFor(e),
        SortedLine = e.Line,
        PurchaseItem =
        {
            e.Steps.Select(step => new ContinuePurchaseItem
            {
                Id = step.Id, Value = step.Target, IsGet = Taken(call, e, step) > 0, GetReward = { step.Gain.Select(Awards.AsItem) },
            }),
        },
    };

    public static SyncDoubleEvent OfLoot(Call call, CalendarEvent e) => new()
    {
        Caption = e.Tab,
        Title = e.Text,
        Content = e.Words,
        CaptionResource = e.Icon,
        CountDownTime = (int)call.EndOf(e),
        LevelType = e.Levels,
        MultipleNum = Twice,
        SortedLine = e.Line,
    };

    /// <summary>Tells of an event before it begins; it counts down to that.</summary>
    public static SyncEventItem Announcement(Call call, CalendarEvent e) => new()
    {
        Caption = "event_soon_tab",
        Title = e.Text,
        Content = e.Words,
        CaptionResource = e.Icon,
        EndTime = (int)call.StartOf(e.Next(call.Today)),
        SortedLine = LastLine,
    };

    public static SyncEventItem Page(CalendarEvent e) => new() { Title = e.Text, Content = e.Words, BackgroundResource = e.Icon };

    /// <summary>
    /// Refuses the request when the player has no run of the event, rather than returning 0.
    /// </summary>
    private static int Taken(Call call, CalendarEvent e, EventStep step) => call.RunOf(e).Taken.GetValueOrDefault(step.Id);
}
