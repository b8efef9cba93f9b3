namespace Client.Features;

/// <summary>A line of a hero's runes, by their places from 1.</summary>
public sealed class OneQualityRuneInfo
{
    private readonly OrderedDictionary<int, RuneInfo> m_oneQualityRuneInfo = [];

    public RuneInfo? GetOneRuneInfo(int sequence) => m_oneQualityRuneInfo.GetValueOrDefault(sequence);

    public List<RuneInfo> GetOneQualityAllPutRuneInfo() => [.. m_oneQualityRuneInfo.Values];

    /// <summary>Whoever has the record of a place goes on with the same one.</summary>
    public void UpdateRuneInfo(int sequence, RuneInfo runeInfo)
    {
        if (m_oneQualityRuneInfo.TryGetValue(sequence, out var worn))
            (worn.ItemId, worn.Rank, worn.TotalExp) = (runeInfo.ItemId, runeInfo.Rank, runeInfo.TotalExp);
        else
            m_oneQualityRuneInfo.Add(sequence, runeInfo);
    }
}
