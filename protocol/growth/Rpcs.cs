/*
 * Describes the calls for growth plans and funds, weapon upgrades, rankings and step or cumulative
 * rewards. Each is a typed pair of request and response bound to the lobby connection, held in a
 * readonly field that callers share. The declarations belong to the same static class as the calls
 * of other areas, so callers write Rpcs and the field's name whatever the area.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<GetGrowthPlanRequest, GetGrowthPlanResponse> GetGrowthPlan = new(Connection.Lobby);
    public static readonly Rpc<WeaponQuickRankUpRequest, WeaponQuickRankUpResponse> WeaponQuickRankUp = new(Connection.Lobby);
    public static readonly Rpc<WeaponRankUpRequest, WeaponRankUpResponse> WeaponRankUp = new(Connection.Lobby);
    public static readonly Rpc<WeaponQualityUpRequest, WeaponQualityUpResponse> WeaponQualityUp = new(Connection.Lobby);
    public static readonly Rpc<WeaponStarUpRequest, WeaponStarUpResponse> WeaponStarUp = new(Connection.Lobby);
    public static readonly Rpc<ShowGuildRedPackageRankingRequest, ShowGuildRedPackageRankingResponse> ShowGuildRedPackageRanking = new(Connection.Lobby);
    public static readonly Rpc<ShowOutputRankingRequest, ShowOutputRankingResponse> ShowOutputRanking = new(Connection.Lobby);
    public static readonly Rpc<LimitTimeActivityLottoRequest, LimitTimeActivityLottoResponse> LimitTimeActivityLotto = new(Connection.Lobby);
    public static readonly Rpc<GetStepRewardRequest, GetStepRewardResponse> GetStepReward = new(Connection.Lobby);
    /// <summary>
    /// Cumulative rewards have their own messages, apart from GetStepReward above. The name is
    /// plural in the field and in both types, so all three must agree when it is used as a pattern.
    /// </summary>
    public static readonly Rpc<GetCumulativeRewardsRequest, GetCumulativeRewardsResponse> GetCumulativeRewards = new(Connection.Lobby);
    public static readonly Rpc<GetRealTimeRankingListRequest, GetRealTimeRankingListResponse> GetRealTimeRankingList = new(Connection.Lobby);
    public static readonly Rpc<GetLimitTimeActivityMyRealTimeScoreRequest, GetLimitTimeActivityMyRealTimeScoreResponse> GetLimitTimeActivityMyRealTimeScore = new(Connection.Lobby);
    public static readonly Rpc<GetGrowthFoundationRequest, GetGrowthFoundationResponse> GetGrowthFoundation = new(Connection.Lobby);
    public static readonly Rpc<SyncGrowthFoundationRequest, SyncGrowthFoundationResponse> SyncGrowthFoundation = new(Connection.Lobby);

    public static readonly Rpc<ChestChoseOneRequest, ChestChoseOneResponse> ChestChoseOne = new(Connection.Lobby);
}
