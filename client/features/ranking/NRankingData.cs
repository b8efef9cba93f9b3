namespace Client.Features;

/// <summary>A ranking, and the player's own place in it.</summary>
public sealed class NRankingData
{
    /// <summary>Null until the server has told it.</summary>
    public List<Competitor>? RankingDataList { get; set; }
    public Competitor? MyRankingData { get; set; }
}
