namespace Server;

/// <summary>A team for an expedition. While it is away or waits with its reward, it has an end.</summary>
internal sealed class Expedition
{
    public List<int> Heroes { get; set; } = [];
    public long Start { get; set; }
    public long End { get; set; }
}
