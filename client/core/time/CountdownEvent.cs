namespace Client.Core;

public delegate void CountdownEventDelegate(object?[] param);

/// <summary>Something that happens at a time of the server's clock.</summary>
public sealed record CountdownEvent(string Name, int EndTime, CountdownEventDelegate? Callback) : IComparable<CountdownEvent>
{
    /// <summary>Before the first login the server's clock stands at -1, so real seconds count until then.</summary>
    private readonly double _realEnd = NGlobal.MGame.ServerTime() < 0 ? Time.Unscaled + EndTime + 1 : double.PositiveInfinity;

    public bool IsOver => EndTime <= NGlobal.MGame.ServerTime() || _realEnd <= Time.Unscaled;

    /// <summary>The earliest comes first; those that end together go by their names.</summary>
    public int CompareTo(CountdownEvent? other)
    {
        int order = EndTime.CompareTo(other?.EndTime);
        return order != 0 ? order : string.CompareOrdinal(Name, other?.Name);
    }
}
