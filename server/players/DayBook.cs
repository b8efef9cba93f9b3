namespace Server;

/// <summary>Amounts by day. Those older than any event can ask for are forgotten.</summary>
internal sealed class DayBook
{
    private const int DaysKept = 31;

    public Dictionary<long, int> Days { get; set; } = [];

    public void Add(long day, int amount)
    {
        Days[day] = Days.GetValueOrDefault(day) + amount;
        foreach (long old in Days.Keys.Where(old => old <= day - DaysKept).ToArray())
            Days.Remove(old);
    }

    /// <summary>Makes it at least so much.</summary>
    public void Raise(long day, int amount)
    {
        if (amount > On(day))
            Add(day, amount - On(day));
    }

    public int On(long day) => Days.GetValueOrDefault(day);

    /// <param name="end">The first day that no longer counts.</param>
    public int Between(long first, long end) => Days.Where(entry => entry.Key >= first && entry.Key < end).Sum(static entry => entry.Value);
}
