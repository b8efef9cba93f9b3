/*
 * Holds a row of ranking rewards, which RankAwardTable sorts by rank_down within each state.
 */
namespace Client.Features;

/// <summary>What a range of ranks is given.</summary>
public sealed class NSysRankingAward : NDataElement
{
    [Column("RANK_UP")] public int rank_up { get; init; }
    [Column("RANK_DOWN")] public int rank_down { get; init; }
    [Column("AWARD")] public List<NRewardItemData> AwardList { get; init; } = [];
    [Column("RANKING_TYPE")] public int ranking_type { get; init; }

    /// <summary>
    /// Sums the entries of one type whatever their AwardId: 50 and 30 give 80, no match gives 0.
    /// </summary>
    public int AwardCountByType(int type) => AwardList.Where(award => award.AwardType == type).Sum(award => award.AwardCount);
}

public sealed class NSysRankingAwardList : NData<NSysRankingAward>;
