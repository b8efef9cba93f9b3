namespace Client.Features;

/// <summary>The rankings as the server last told them, each with the player's own place.</summary>
public sealed partial class NDataRankingPackage : NDataPackage
{
    private const int Types = 20;
    private const int TeamArena = 7, Guilds = 9;
    private const int Group = 3;

    private readonly NRankingData[] m_rankingCacheList = [.. Enumerable.Range(0, Types).Select(static _ => new NRankingData())];
    private List<Competitor> apvpCompetitors = [];

    /// <summary>The ranking that the player looks at.</summary>
    public int CurRankType { get; set; }

    public void SetRankDataByType(int rankingType, RankingResponse rankdata)
    {
        var ranking = RankDataByType(rankingType);
        (ranking.RankingDataList, ranking.MyRankingData) = ([.. rankdata.Competitors], rankdata.UserCompetitor ?? new());
        if (rankingType == TeamArena)
            SetAPVPCompetitors(rankdata.Competitors);
        if (rankingType == Guilds && rankdata.RankingGuildInfoList is { } guilds)
            SetGuildRankingData(guilds);
    }

    /// <summary>Empty for a type that there is none of, such as 0 before the player has chosen a list.</summary>
    public NRankingData RankDataByType(int rankingType) => m_rankingCacheList.ElementAtOrDefault(rankingType - 1) ?? new();

    public List<Competitor>? GetRankDataByType(int rankingType) => RankDataByType(rankingType).RankingDataList;

    public Competitor? GetMyRankData(int rankingType) => RankDataByType(rankingType).MyRankingData;

    public void ClearRankData(int rankingType) => GetRankDataByType(rankingType)?.Clear();

    public bool IsCached(int rankingType) => GetRankDataByType(rankingType) is { Count: > 0 };

    public void SetAPVPCompetitors(IEnumerable<Competitor> competitors) => apvpCompetitors = [.. competitors];

    /// <param name="teamIndex">1 to 3.</param>
    public List<CompetitorActor> GetCompetitorActorsTeamsByUserId(long userId, int teamIndex) =>
        [.. apvpCompetitors.Where(one => one.UserId == userId).SelectMany(one => teamIndex switch
        {
            1 => one.CompetitorActors,
            2 => one.Team2CompetitorActors,
            3 => one.Team3CompetitorActors,
            _ => Enumerable.Empty<CompetitorActor>(),
        })];

    /// <summary>The guardian beast of a team.</summary>
    /// <param name="teamIndex">1 to 3.</param>
    public CompetitorShenShou? GetCompetitorShenShouTeamByUserId(long userId, int teamIndex) =>
        apvpCompetitors.Where(one => one.UserId == userId)
            .Select(one => teamIndex switch { 1 => one.CompetitorShenShou1, 2 => one.CompetitorShenShou2, 3 => one.CompetitorShenShou3, _ => null })
            .FirstOrDefault(static beast => beast != null);

    /// <summary>Puts a comma before each three digits.</summary>
    public static string FormatNumber(string str) => str.Length <= Group ? str : $"{FormatNumber(str[..^Group])},{str[^Group..]}";
}
