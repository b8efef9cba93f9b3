namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<PlayerActorListOwnedCardAfterRequest, PlayerActorListOwnedCardAfterResponse> PlayerActorListOwnedCardAfter = new(Connection.Lobby);
    public static readonly Rpc<GuildCostRankMesRequest, GuildCostRankMesResponse> GuildCostRankMes = new(Connection.Lobby);
    public static readonly Rpc<AdInfoRequest, AdInfoResponse> AdInfo = new(Connection.Lobby);
    public static readonly Rpc<ReciveAdRewardRequest, ReciveAdRewardResponse> ReciveAdReward = new(Connection.Lobby);
}
