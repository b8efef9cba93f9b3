/*
 * Answers questions about the guild buff table by grouping its rows by BufferType into lines, so
 * that one line or one step of it can be found without scanning the whole table. Load builds the
 * grouping; until then it is empty, and lookups find nothing instead of failing.
 */
namespace Client.Features;

public sealed class NGuildBufferInfoList : NData<NGuildBufferInfo>
{
    private ILookup<int, NGuildBufferInfo> _lines = Enumerable.Empty<NGuildBufferInfo>().ToLookup(row => row.BufferType);

    public override void Load(string text)
    {
        base.Load(text);
        // Must follow the base call, which reads the rows, and must be repeated on every load, or
        // the lines would still show the old table.
        _lines = ElementList.ToLookup(row => row.BufferType);
    }

    /// <summary>
    /// A lookup gives an empty sequence for an unknown key, so Contains is needed to return null.
    /// </summary>
    public List<NGuildBufferInfo>? GetBufferByType(int bufferType) => _lines.Contains(bufferType) ? [.. _lines[bufferType]] : null;

    public NGuildBufferInfo? GetBufferByTypeAndStep(int bufferType, int step) => _lines[bufferType].FirstOrDefault(row => row.Step == step);

    /// <summary>What a step adds to the one before, by the number of the stat.</summary>
    public Dictionary<int, float> GetBufferPropertyByTypeAndStep(int bufferType, int step)
    {
        // With 30 at step 2 and 20 at step 1, step 2 adds 10. If the step before has no row,
        // nothing is subtracted and the full values come back.
        var added = Stats(bufferType, step);
        foreach (var (type, value) in Stats(bufferType, step - 1))
        {
            // A stat found only in the step before is left out instead of showing up as a loss.
            if (added.ContainsKey(type))
                added[type] -= value;
        }

        return added;
    }

    /// <summary>The highest line that a guild of this level has, or 0.</summary>
    public int GetGuildBufferTypeByGuildRank(int rank) =>
        _lines.Where(line => OpenRank(line) <= rank).Select(line => line.Key).DefaultIfEmpty().Max();

    /// <summary>The lines that open at just this level.</summary>
    public List<int> GetGuildBufferTypesByGuildRank(int rank) => [.. _lines.Where(line => OpenRank(line) == rank).Select(line => line.Key)];

    /// <summary>
    /// A group from a lookup has at least one row, so Min can't fail here.
    /// </summary>
    private static int OpenRank(IEnumerable<NGuildBufferInfo> line) => line.Min(row => row.OpenRank);

    private Dictionary<int, float> Stats(int bufferType, int step)
    {
        var types = new List<int>();
        var values = new List<FP>();
        GetBufferByTypeAndStep(bufferType, step)?.GetValidProperty(types, values);
        // Pairs the two lists by position; a stat number listed twice would make ToDictionary
        // throw.
        return types.Zip(values).ToDictionary(stat => stat.First, stat => stat.Second.AsFloat());
    }
}
