namespace Client.Features;

/// <summary>What a range of ranks is given.</summary>
public sealed partial class NSysRankingAward : NDataElement
{
    [Column("RANK_UP")] public int rank_up { get; init; }
    [Column("RANK_DOWN")] public int rank_down { get; init; }
    [Column("AWARD")] public List<NRewardItemData> AwardList { get; init; } = [];
    [Column("RANKING_TYPE")] public int ranking_type { get; init; }

    public int AwardCountByType(int type) => AwardList.Where(award => award.AwardType == type).Sum(award => award.AwardCount);
}

public sealed class NSysRankingAwardList : NData<NSysRankingAward>
{
    private List<NSysRankingAward> SignInAwards => GetRankingAwardByType((int)RankingType.SUM_REGISTER) ?? [];

    /// <summary>
    /// What a ranking has to give, the first ranks first; null for rewards that don't go by rank or days. What the team arena pays each hour stays in the
    /// table's order.
    /// </summary>
    public List<NSysRankingAward>? GetRankingAwardByType(int rankType) => (RankingType)rankType switch
    {
        RankingType.COMPETITION_RANKING or RankingType.ALL_DEMON_TOWER or RankingType.SUM_REGISTER or RankingType.APVP_RANKING =>
            [.. ElementList.Where(row => row.ranking_type == rankType).OrderBy(static row => row.rank_up)],
        RankingType.APVP_CUMULATIVE_REWARD => ElementList.FindAll(row => row.ranking_type == rankType),
        _ => null,
    };

    /// <summary>The same, by another name that scripts know.</summary>
    public List<NSysRankingAward>? GetRankAwardsByType(int rankType) => GetRankingAwardByType(rankType);

    /// <summary>The first range of a list that a rank lies in.</summary>
    public NSysRankingAward? BinarySearch(List<NSysRankingAward> data, int rank) => data.Find(row => row.rank_up <= rank && rank <= row.rank_down);

    /// <summary>The range that a rank lies in: of the arena, the tower, the team arena, and of what that pays each hour.</summary>
    public NSysRankingAward? GetCompetitionAwardsByRank(int rank) => Covering((int)RankingType.COMPETITION_RANKING, rank);
    public NSysRankingAward? GetDemonTowerAwardsByRank(int rank) => Covering((int)RankingType.ALL_DEMON_TOWER, rank);
    public NSysRankingAward? GetAPVPAwardsByRank(int rank) => Covering((int)RankingType.APVP_RANKING, rank);
    public NSysRankingAward? GetAPVPCumulativeAwardsByRank(int rank) => Covering((int)RankingType.APVP_CUMULATIVE_REWARD, rank);

    /// <summary>The id of the range that a rank of the arena or the tower lies in, or 0.</summary>
    public int GetAwardIdByRankType(int rankType, int rank) =>
        (RankingType)rankType is RankingType.COMPETITION_RANKING or RankingType.ALL_DEMON_TOWER ? Covering(rankType, rank)?.ID ?? 0 : 0;

    /// <summary>What a rank gives; for signing in, what comes next after so many days.</summary>
    public List<NRewardItemData>? GetCompetitionAwards(int rank, int rankType) =>
        (rankType == (int)RankingType.SUM_REGISTER ? GetSignInAwardByCount(rank) : Covering(rankType, rank))?.AwardList;

    /// <summary>The id of what exactly so many days give, or -1.</summary>
    public int AddSignInAwardByCount(int count) => SignInAwards.Find(row => row.rank_up == count)?.ID ?? -1;

    /// <summary>What comes next after so many days, or the last reward.</summary>
    public NSysRankingAward? GetSignInAwardByCount(int count) => SignInAwards.Find(row => row.rank_up > count) ?? SignInAwards.LastOrDefault();

    public NSysRankingAward? GetSignInAwardById(int id) => SignInAwards.Find(row => row.ID == id) ?? SignInAwards.LastOrDefault();

    private NSysRankingAward? Covering(int rankType, int rank) => BinarySearch(GetRankingAwardByType(rankType) ?? [], rank);
}
