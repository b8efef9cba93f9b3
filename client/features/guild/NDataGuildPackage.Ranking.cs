namespace Client.Features;

/// <summary>Who has done how much against the guild's boss.</summary>
public sealed partial class NDataGuildPackage
{
    public NDataGuildLevelPackage GuildLevelPackage { get; } = new();

    public List<MemberOutputInfo> OutputInfoList { get; set; } = [];

    /// <summary>What each place gives.</summary>
    public Dictionary<int, List<NRewardItemData>> RankingAwardsMap { get; } = [];

    public int ClearancePlus { get; set; }
    public int ClearanceTime { get; set; }
    public int PerformancePlus { get; set; }

    public List<NRewardItemData>? GetRankAwardsByRanking(int ranking) => RankingAwardsMap.GetValueOrDefault(ranking);
}
