namespace Client.Features;

/// <summary>How a rune grows: a row for each rank, from 1 without gaps.</summary>
public sealed class NSysRuneAttr
{
    private readonly Dictionary<int, OneRankRuneInfo> m_runeAttr = [];

    public void AddOneRankRuneInfo(int rank, OneRankRuneInfo info) => m_runeAttr.Add(rank, info);

    public OneRankRuneInfo? GetOneRankRuneAttr(int rank) => m_runeAttr.GetValueOrDefault(rank);

    public int GetMaxRank() => m_runeAttr.Count;
}
