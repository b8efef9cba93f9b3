namespace Server;

/// <summary>An event that comes back: it begins on one of every so many days, and lasts for some.</summary>
/// <param name="Text">Names the event in the texts of activities.</param>
/// <param name="Line">Its place in the row of events.</param>
/// <param name="Levels">The levels whose loot counts twice: 1 to 4 for trials, 5 for the campaign.</param>
/// <param name="Drops">What a won level of the campaign brings besides.</param>
internal sealed record CalendarEvent(
    int Id, EventKind Kind, int Every, int From, int Days, int Line, string Text, string Icon, EventStep[] Steps, int Levels = 0, HeroDraw? Draw = null,
    Award[]? Drops = null)
{
    public Award[] Drops { get; } = Drops ?? [];

    /// <summary>The keys of what its tab says, and of what it is about.</summary>
    public string Tab => Text + "_tab";
    public string Words => Text + "_words";

    /// <summary>The day on which it began, or null while it isn't on.</summary>
    public long? Begun(long today) => DayOfRound(today) is var day && day < Days ? today - day : null;

    /// <summary>The day on which it begins the next time.</summary>
    public long Next(long today) => today - DayOfRound(today) + Every;

    private long DayOfRound(long today) => ((today - From) % Every + Every) % Every;
}
