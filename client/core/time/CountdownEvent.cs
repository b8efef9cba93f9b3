namespace Client.Core;

public delegate void CountdownEventDelegate(object?[] param);

/// <summary>Something that happens at a time of the server's clock.</summary>
public sealed record CountdownEvent(string Name, int EndTime, CountdownEventDelegate? Callback) : IComparable<CountdownEvent>
{
    /// <summary>The earliest comes first; those that end together go by their names.</summary>
    public int CompareTo(CountdownEvent? other)
    {
        int order = EndTime.CompareTo(other?.EndTime);
        return order != 0 ? order : string.CompareOrdinal(Name, other?.Name);
    }
}
