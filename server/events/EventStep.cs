namespace Server;

/// <summary>One of the things that an event gives.</summary>
/// <param name="Id">No other event has it.</param>
/// <param name="Price">What it costs now, and before that, if it was more.</param>
/// <param name="Times">How often a player can have it.</param>
/// <param name="Does">What must be done so often, in an event of goals.</param>
/// <param name="Day">The day of the event from which it is there.</param>
/// <param name="Vip">The VIP level that it takes.</param>
/// <param name="Page">In which the goals of a month stand.</param>
internal sealed record EventStep(
    int Id, Award[] Gain, Award[]? Price = null, Award[]? Before = null, int Times = 1, int Target = 0, ActivityType Does = ActivityType.NONE, int Day = 1, int Vip = 0, int Page = 0)
{
    public Award[] Price { get; } = Price ?? [];
    public Award[] Before { get; } = Before ?? Price ?? [];
}
