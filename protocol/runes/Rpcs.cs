/*
 * Declares the descriptors for runes, together with Cloister, jungling, VIP gift pack, ranking
 * award and guild ring event calls. Despite the range of features, all are plain Rpc values built
 * with Connection.Lobby, so the payload types are what separates them. The class is partial, and
 * C# doesn't define the order in which static initializers from different partial declarations
 * run. These initializers stay correct regardless because each one uses only its connection value.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<RewardChapterAwardRequest, RewardChapterAwardResponse> RewardChapterAward = new(Connection.Lobby);
    public static readonly Rpc<CloisterStartRequest, CloisterStartResponse> CloisterStart = new(Connection.Lobby);
    /// <summary>
    /// Declared with the same wrapper and connection as CloisterStart, so the two differ only in
    /// their payload types.
    /// </summary>
    public static readonly Rpc<CloisterClearRequest, CloisterClearResponse> CloisterClear = new(Connection.Lobby);
    public static readonly Rpc<CloisterMopUpRequest, CloisterMopUpResponse> CloisterMopUp = new(Connection.Lobby);
    public static readonly Rpc<BuyExpConsumeItemRequest, BuyExpConsumeItemResponse> BuyExpConsumeItem = new(Connection.Lobby);
    public static readonly Rpc<RuneCheckUpResultRequest, RuneCheckUpResultResponse> RuneCheckUpResult = new(Connection.Lobby);
    public static readonly Rpc<RunePutActorRequest, RunePutActorResponse> RunePutActor = new(Connection.Lobby);
    public static readonly Rpc<RuneLevelUpRequest, RuneLevelUpResponse> RuneLevelUp = new(Connection.Lobby);
    /// <summary>
    /// A separate contract from RuneLevelUp, with its own request and response, so a change to the
    /// single level-up payload has to be considered here as well.
    /// </summary>
    public static readonly Rpc<QuickRuneLevelUpRequest, QuickRuneLevelUpResponse> QuickRuneLevelUp = new(Connection.Lobby);
    public static readonly Rpc<SyncPlayerRuneMsgRequest, SyncPlayerRuneMsgResponse> SyncPlayerRuneMsg = new(Connection.Lobby);
    public static readonly Rpc<SyncCloisterRequest, SyncCloisterResponse> SyncCloister = new(Connection.Lobby);
    public static readonly Rpc<ResetCloisterMessageRequest, ResetCloisterMessageResponse> ResetCloisterMessage = new(Connection.Lobby);
    public static readonly Rpc<CloisterFreezeActorRequest, CloisterFreezeActorResponse> CloisterFreezeActor = new(Connection.Lobby);
    public static readonly Rpc<CloisterFreezeActorBuyTimeRequest, CloisterFreezeActorBuyTimeResponse> CloisterFreezeActorBuyTime = new(Connection.Lobby);
    public static readonly Rpc<SyncJunglingPlayerTeamRequest, SyncJunglingPlayerTeamResponse> SyncJunglingPlayerTeam = new(Connection.Lobby);
    /// <summary>
    /// Works with a list type of its own, distinct from the payloads of SyncJunglingPlayerTeam, so
    /// data read through that call has to be mapped before being sent here.
    /// </summary>
    public static readonly Rpc<UpdatePlayerTeamListRequest, UpdatePlayerTeamListResponse> UpdatePlayerTeamList = new(Connection.Lobby);
    public static readonly Rpc<StartJunglingRequest, StartJunglingResponse> StartJungling = new(Connection.Lobby);
    public static readonly Rpc<RewardJunglingAwardRequest, RewardJunglingAwardResponse> RewardJunglingAward = new(Connection.Lobby);
    public static readonly Rpc<SyncVipGiftPacksRequest, SyncVipGiftPacksResponse> SyncVipGiftPacks = new(Connection.Lobby);
    public static readonly Rpc<BuyVipGiftPacksRequest, BuyVipGiftPacksResponse> BuyVipGiftPacks = new(Connection.Lobby);
    public static readonly Rpc<SyncRankingAwardRequest, SyncRankingAwardResponse> SyncRankingAward = new(Connection.Lobby);
    /// <summary>
    /// Claiming is split from SyncRankingAward, which leaves reading the award state and collecting
    /// it as two exchanges. The same split appears in the VIP gift pack calls above, between
    /// syncing and buying.
    /// </summary>
    public static readonly Rpc<RewardRankingAwardRequest, RewardRankingAwardResponse> RewardRankingAward = new(Connection.Lobby);

    /// <summary>
    /// The final rewards have a descriptor apart from GetGuildRingEventRewards. The names differ by
    /// one word, and the distinct generic arguments let the compiler catch a mix-up of payloads.
    /// </summary>
    public static readonly Rpc<GetGuildRingEventFinalRewardsRequest, GetGuildRingEventFinalRewardsResponse> GetGuildRingEventFinalRewards = new(Connection.Lobby);
    public static readonly Rpc<GetGuildRingEventRequest, GetGuildRingEventResponse> GetGuildRingEvent = new(Connection.Lobby);
    public static readonly Rpc<GetGuildRingEventRewardsRequest, GetGuildRingEventRewardsResponse> GetGuildRingEventRewards = new(Connection.Lobby);
    /// <summary>
    /// Close in name to GuildRingRefreshCount, yet the payloads are unrelated by declaration: one
    /// names a refresh of the event, the other a refresh count.
    /// </summary>
    public static readonly Rpc<GuildRingEventRefreshEventRequest, GuildRingEventRefreshEventResponse> GuildRingEventRefreshEvent = new(Connection.Lobby);
    public static readonly Rpc<GuildRingRefreshCountRequest, GuildRingRefreshCountResponse> GuildRingRefreshCount = new(Connection.Lobby);
}
