using System.Text.Json;
using System.Text.Json.Serialization;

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

    /// <summary>The keys of what its tab says, and of what it is about.</summary>
    public string Tab => Text + "_tab";
    public string Words => Text + "_words";

    private bool Sells => Kind is EventKind.DayDiscount or EventKind.TimeDiscount or EventKind.ItemExchange or EventKind.MedalExchange
        or EventKind.DiscountExchange or EventKind.HeroPurchase or EventKind.LuckyCat;

    /// <summary>What has no price would be a gift, or keep everybody out while the event is on. So would an event that never comes back.</summary>
    public void OnDeserialized()
    {
        if (Every < 1)
            throw new JsonException($"event {Id} has to come back after at least one day, not {Every}");
        if (Sells && Array.Find(Steps, static step => step.Price.Length == 0) is { } free)
            throw new JsonException($"step {free.Id} needs a price");
    }

    /// <summary>The day on which it began, or null while it isn't on.</summary>
    public long? Begun(long today) => DayOfRound(today) is var day && day < Days ? today - day : null;

    /// <summary>The day on which it begins the next time.</summary>
    public long Next(long today) => today - DayOfRound(today) + Every;

    private long DayOfRound(long today) => ((today - From) % Every + Every) % Every;
}
