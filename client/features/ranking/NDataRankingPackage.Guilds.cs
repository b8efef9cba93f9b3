/*
 * Keeps three guild rankings, each beside the player's own entry, and replaces the list whole with
 * each reply. Setters and getters both copy the list, so a caller may sort or shorten what it gets
 * without touching the stored ranking.
 */
namespace Client.Features;

/// <summary>Guilds by their growth and by their wars, and the members by what they have spent.</summary>
public sealed partial class NDataRankingPackage
{
    private List<RankingGuildInfo> m_rankingGuildInfo = [];
    private List<ScoreRankingInfo> m_rankingGuildWarInfo = [];
    private List<GuildCostMember> m_rankingGuildCostInfo = [];

    public RankingGuildInfo MyRankingGuildInfo { get; private set; } = new();
    public ScoreRankingInfo MyRankingGuildWarInfo { get; private set; } = new();
    public GuildCostMember MyRankingGuildCostInfo { get; private set; } = new();
    public int YesterdayTotalCost { get; set; }

    /// <summary>
    /// SetRankDataByType also calls this when the ranking of guilds brings its list. Without an own
    /// entry in the reply, an empty one takes its place.
    /// </summary>
    public void SetGuildRankingData(RankingGuildInfoList guilds) => (m_rankingGuildInfo, MyRankingGuildInfo) = ([.. guilds.RankingGuildInfos], guilds.MyRankingGuildInfo ?? new());

    public List<RankingGuildInfo> GetGuildRankingData() => [.. m_rankingGuildInfo];

    /// <summary>
    /// A reply without MyInfo keeps the entry known before, unlike the other two rankings.
    /// </summary>
    public void SetGuildRankingData(GuildBattleScoreRankingResponse wars) =>
        (m_rankingGuildWarInfo, MyRankingGuildWarInfo) = ([.. wars.GuildRankingInfos], wars.MyInfo ?? MyRankingGuildWarInfo);

    public List<ScoreRankingInfo> GetGuildWarRankingData() => [.. m_rankingGuildWarInfo];

    public void SetGuildcostRankingData(GuildCostRankMesResponse spending)
    {
        // Without a yesterday in the reply, the list, the own entry and the total are all reset
        // together.
        var yesterday = spending.Yesterday ?? new();
        (m_rankingGuildCostInfo, MyRankingGuildCostInfo, YesterdayTotalCost) = ([.. yesterday.GuildCostMember], yesterday.UserMember ?? new(), yesterday.TotalCost);
    }

    public List<GuildCostMember> GetGuildCostRankingData() => [.. m_rankingGuildCostInfo];
}
