/*
 * Turns an intent that holds a rank and a mail id into the page of rules. The award rows are
 * filled directly, while the texts are pushed by key to whatever listens. Range words the player's
 * own bracket.
 */
namespace Client.Features;

/// <summary>The arena's rules, with what the player's rank and the best ones bring.</summary>
public sealed class NDataRuleConent3 : NTreeLeafData
{
    private const int OneRank = 1010000;
    private const int ManyRanks = 1010001;
    private const int NoRange = 1010011;
    private const int ArenaIsFor = 1010004, ArenaRanks = 1010006, ArenaDefence = 1010008;

    [Authored] public AwardsListItem m_myAwardsItem { get; set; } = null!;

    /// <summary>The champion's first.</summary>
    [Authored] public AwardsListItem[] m_bestAwardsItem { get; set; } = [];

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        // Without data the rank is 0. A mail id of 0 makes the row look up the awards of the rank
        // itself.
        int rank = data?.Value<int>("_curRanking") ?? 0;
        m_myAwardsItem.SetAwardsItem(rank, data?.Value<int>("_awardMailId") ?? 0);
        for (int i = 0; i < m_bestAwardsItem.Length; i++)
            m_bestAwardsItem[i].SetAwardsItem(i + 1, 0);

        Push("_bestRankingNum", NGlobal.MGame.CompetionPackage.HistoryMaxRanking);
        Push("_ruleLabel1", Range(rank));
        Push("_ruleLabel2", NManagerLanguage.TextByKeyAndValue(ArenaIsFor));
        Push("_ruleLabel3", NManagerLanguage.TextByKeyAndValue(ArenaRanks));
        Push("_ruleLabel4", NManagerLanguage.TextByKeyAndValue(ArenaDefence));
        Push("_tableReposition");
    }

    /// <summary>
    /// The bracket that holds the rank picks the text. Bounds of 5 and 5 give the text for one
    /// rank, 4 and 10 the one for many. With no bracket, rank 501 passes 501 and 500.
    /// </summary>
    private static string Range(int rank) => NGlobal.SysRankingAwardList.GetCompetitionAwardsByRank(rank) switch
    {
        null => NManagerLanguage.TextByKeyAndValue(NoRange, rank, rank - 1),
        var range when range.rank_up == range.rank_down => NManagerLanguage.TextByKeyAndValue(OneRank, rank, range.rank_up),
        var range => NManagerLanguage.TextByKeyAndValue(ManyRanks, rank, range.rank_up, range.rank_down),
    };
}
