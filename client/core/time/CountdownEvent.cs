namespace Client.Core;

public delegate void CountdownEventDelegate(object?[] param);

/// <summary>Something that happens at a time of the server's clock.</summary>
public sealed record CountdownEvent(string Name, int EndTime, CountdownEventDelegate? Callback) : IComparable<CountdownEvent>
{
    private const int OneYear = 365 * NConstValue.OneDay;

    /// <summary>Before the first login the server's clock stands at -1, so whatever takes some time then ends in 1970. Real seconds count for it, also after the login.</summary>
    private readonly double? _realEnd = NGlobal.MGame.ServerTime() < 0 && EndTime < OneYear ? Time.Unscaled + EndTime + 1 : null;

    public double SecondsLeft => _realEnd is { } end ? end - Time.Unscaled : EndTime - NGlobal.MGame.ServerTime();

    /// <summary>The earliest comes first; those that end together go by their names.</summary>
    public int CompareTo(CountdownEvent? other)
    {
        int order = EndTime.CompareTo(other?.EndTime);
        return order != 0 ? order : string.CompareOrdinal(Name, other?.Name);
    }
}
