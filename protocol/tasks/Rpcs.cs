/*
 * Pairs two reward requests with their responses and binds both to the lobby connection.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<SyncUserRewardsRequest, SyncUserRewardsResponse> SyncUserRewards = new(Connection.Lobby);
    public static readonly Rpc<ActivityGetRewardRequest, ActivityGetRewardResponse> ActivityGetReward = new(Connection.Lobby);
}
