using System.Text.Json;
using System.Text.Json.Serialization;
using static Server.EventKind;

namespace Server;

/// <summary>An event that comes back: it begins on one of every so many days, and lasts for some.</summary>
/// <param name="Text">Names the event in the texts of activities.</param>
/// <param name="Line">Its place in the row of events.</param>
/// <param name="Levels">The levels whose loot counts twice: 1 to 4 for trials, 5 for the campaign.</param>
/// <param name="Drops">What a won level of the campaign brings besides.</param>
internal sealed record CalendarEvent(
    int Id, EventKind Kind, int Every, int From, int Days, int Line, string Text, string Icon, EventStep[] Steps, int Levels = 0, HeroDraw? Draw = null,
    Award[]? Drops = null) : IJsonOnDeserialized
{
    public Award[] Drops { get; } = Drops ?? [];

    /// <summary>When it comes back it begins anew, so that is its end at the latest.</summary>
    public int Days { get; } = Math.Min(Days, Every);

    /// <summary>The keys of what its tab says, and of what it is about.</summary>
    public string Tab => Text + "_tab";
    public string Words => Text + "_words";

    private bool Sells => Kind is DayDiscount or TimeDiscount or ItemExchange or MedalExchange or DiscountExchange or HeroPurchase or LuckyCat;

    /// <summary>Refuses what would be a gift, could never be had, or would keep everybody out while the event is on.</summary>
    public void OnDeserialized()
    {
        if (Every < 1)
            throw new JsonException($"event {Id} has to come back after at least one day, not {Every}");
        if (Steps.Length == 0 && Kind is WeekPurchase or DiamondsSpent or LuckyCat or Share)
            throw new JsonException($"event {Id} needs steps");
        if (Levels == 0 && Kind == EventKind.Double)
            throw new JsonException($"event {Id} needs levels");
        foreach (var step in Steps)
        {
            if (Lack(step) is { } lack)
                throw new JsonException($"step {step.Id} needs {lack}");
        }
    }

    /// <summary>The day on which it began, or null while it isn't on.</summary>
    public long? Begun(long today) => DayOfRound(today) is var day && day < Days ? today - day : null;

    /// <summary>It is still the one that a player has begun, though its days may have been changed since.</summary>
    public bool GoesOn(EventRun run, long today) => Begun(today) is { } begun && Math.Abs(begun - run.Begun) < Days;

    /// <summary>The day after the last one that counts for a player.</summary>
    /// <param name="day">On which the player was there.</param>
    public long End(EventRun run, long day) => (GoesOn(run, day) ? Begun(day)!.Value : run.Begun) + Days;

    /// <summary>The day on which it begins the next time.</summary>
    public long Next(long today) => today - DayOfRound(today) + Every;

    private string? Lack(EventStep step) =>
        Sells && step.Price.Length == 0 ? "a price"
        : Kind is DayDiscount or TimeDiscount && step.Price is not [{ Type: CommonAwardType.RMB or CommonAwardType.GOLD }] ? "a single price, in diamonds or gold"
        : Kind is HeroPurchase or LuckyCat && step.Price[0].Type != CommonAwardType.RMB ? "a price in diamonds"
        : Kind == LuckyCat && step.Gain[0].Count <= step.Price[0].Count ? "a gain above its price"
        : Kind is DayPurchase or LuckyCat && step.Gain[0].Type != CommonAwardType.RMB ? "diamonds as its first gain"
        : Kind is Goals or Month && step.Does == ActivityType.NONE ? "something that it asks for"
        : Kind is Goals or Month or WeekPurchase or DiamondsSpent or EventKind.HeroDraw && step.Target == 0 ? "a target"
        : step.Day > Days && Days > 0 ? $"a day of the event, which lasts for {Days}"
        : null;

    private long DayOfRound(long today) => ((today - From) % Every + Every) % Every;
}
