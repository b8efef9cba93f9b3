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

    public int On(long day) => Days.GetValueOrDefault(day);

    public int Since(long day) => Days.Where(entry => entry.Key >= day).Sum(entry => entry.Value);
}
