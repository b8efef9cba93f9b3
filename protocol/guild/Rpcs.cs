/*
 * Lists what a player can ask of a guild: joining and leaving, donating, fighting guild levels,
 * managing members, sharing mercenaries and sending red packets. Each field ties a request type to
 * its response type and to the lobby connection, and callers share that one object. Two of the
 * fights' calls are of the BattleRpc kind, the rest are Rpc. Rank and membership are not checked
 * in these declarations, so a field being reachable says nothing of whether a player may use it.
 */
namespace Protocol;

public static partial class Rpcs
{
    /// <summary>
    /// Applying, listing the applications and approving them are three separate calls; the first is
    /// typed to answer with UserGuildApplyResponse, not with the list.
    /// </summary>
    public static readonly Rpc<UserGuildApplyRequest, UserGuildApplyResponse> UserGuildApply = new(Connection.Lobby);
    public static readonly Rpc<GuildApplyListRequest, GuildApplyListResponse> GuildApplyList = new(Connection.Lobby);
    public static readonly Rpc<ApproveApplyRequest, ApproveApplyResponse> ApproveApply = new(Connection.Lobby);

    public static readonly Rpc<GuildDonateBuffRequest, GuildDonateBuffResponse> GuildDonateBuff = new(Connection.Lobby);
    /// <summary>
    /// The quick form has its own request and response, so a field added to GuildDonateBuffRequest
    /// does not appear in it.
    /// </summary>
    public static readonly Rpc<GuildQuickDonateBuffRequest, GuildQuickDonateBuffResponse> GuildQuickDonateBuff = new(Connection.Lobby);

    public static readonly Rpc<MyGuildBuffInfoRequest, MyGuildBuffInfoResponse> MyGuildBuffInfo = new(Connection.Lobby);

    public static readonly Rpc<GuildDonateExpRequest, GuildDonateExpResponse> GuildDonateExp = new(Connection.Lobby);

    /// <summary>
    /// Not to be confused with EFunctionType.GuildLevel, which is 41 there, counted on from
    /// QuickEquipItem = 37. That number tells what opens with level; this is a call.
    /// </summary>
    public static readonly Rpc<GuildLevelRequest, GuildLevelResponse> GuildLevel = new(Connection.Lobby);
    public static readonly Rpc<PublishGuildLevelRequest, PublishGuildLevelResponse> PublishGuildLevel = new(Connection.Lobby);

    public static readonly Rpc<GuildPveStartRequest, GuildPveStartResponse> GuildPveStart = new(Connection.Lobby);
    public static readonly Rpc<BuyGuildLevelRequest, BuyGuildLevelResponse> BuyGuildLevel = new(Connection.Lobby);
    /// <summary>
    /// This and GuildPveLevelClear are BattleRpc, though starting the fight is a plain Rpc. The
    /// connection is still the lobby, so the kind of call and the connection are chosen
    /// independently. Keep the declared type when copying a line, since the bare new follows it.
    /// </summary>
    public static readonly BattleRpc<SyncGuildPveBloodRequest, SyncGuildPveBloodResponse> SyncGuildPveBlood = new(Connection.Lobby);
    public static readonly BattleRpc<GuildPveLevelClearRequest, GuildPveLevelClearResponse> GuildPveLevelClear = new(Connection.Lobby);

    public static readonly Rpc<RemoveGuildMemberRequest, RemoveGuildMemberResponse> RemoveGuildMember = new(Connection.Lobby);

    public static readonly Rpc<GuildLogRequest, GuildLogResponse> GuildLog = new(Connection.Lobby);
    public static readonly Rpc<GuildMemberListRequest, GuildMemberListResponse> GuildMemberList = new(Connection.Lobby);
    /// <summary>
    /// Ending the guild is a call apart from QuitGuild and RemoveGuildMember, with no shared
    /// messages, so the three cannot stand in for one another.
    /// </summary>
    public static readonly Rpc<GuildDismissRequest, GuildDismissResponse> GuildDismiss = new(Connection.Lobby);

    public static readonly Rpc<ShowGuildListRequest, ShowGuildListResponse> ShowGuildList = new(Connection.Lobby);
    public static readonly Rpc<SearchGuildRequest, SearchGuildResponse> SearchGuild = new(Connection.Lobby);
    public static readonly Rpc<ShowGuildPageRequest, ShowGuildPageResponse> ShowGuildPage = new(Connection.Lobby);

    public static readonly Rpc<CreateGuildRequest, CreateGuildResponse> CreateGuild = new(Connection.Lobby);

    public static readonly Rpc<GetGuildRingEventRequest, GetGuildRingEventResponse> GetGuildRingEvent = new(Connection.Lobby);
    public static readonly Rpc<GuildRingRefreshCountRequest, GuildRingRefreshCountResponse> GuildRingRefreshCount = new(Connection.Lobby);

    /// <summary>
    /// The final rewards and the ordinary ones differ by the word Final in the field and both
    /// types; a mix of the two would not match what the caller expects back.
    /// </summary>
    public static readonly Rpc<GetGuildRingEventFinalRewardsRequest, GetGuildRingEventFinalRewardsResponse> GetGuildRingEventFinalRewards = new(Connection.Lobby);
    public static readonly Rpc<GetGuildRingEventRewardsRequest, GetGuildRingEventRewardsResponse> GetGuildRingEventRewards = new(Connection.Lobby);
    /// <summary>
    /// Event is in this name twice, before and after Refresh. GuildRingRefreshCount above is
    /// another call with other messages.
    /// </summary>
    public static readonly Rpc<GuildRingEventRefreshEventRequest, GuildRingEventRefreshEventResponse> GuildRingEventRefreshEvent = new(Connection.Lobby);

    public static readonly Rpc<UpdateGuildInfoRequest, UpdateGuildInfoResponse> UpdateGuildInfo = new(Connection.Lobby);
    public static readonly Rpc<GuildUpdateNoteRequest, GuildUpdateNoteResponse> GuildUpdateNote = new(Connection.Lobby);
    public static readonly Rpc<UpdateGuildRoleRequest, UpdateGuildRoleResponse> UpdateGuildRole = new(Connection.Lobby);
    public static readonly Rpc<SendGuildMailRequest, SendGuildMailResponse> SendGuildMail = new(Connection.Lobby);
    public static readonly Rpc<UpdateGuildNameRequest, UpdateGuildNameResponse> UpdateGuildName = new(Connection.Lobby);

    public static readonly Rpc<GuildCostRankMesRequest, GuildCostRankMesResponse> GuildCostRankMes = new(Connection.Lobby);
    /// <summary>
    /// Foundtion is the spelling of the message types too, so correcting the field alone would part
    /// it from them, and a search for Foundation misses this pair.
    /// </summary>
    public static readonly Rpc<GetGuildFoundtionMesRequest, GetGuildFoundtionMesResponse> GetGuildFoundtionMes = new(Connection.Lobby);
    public static readonly Rpc<GetGuildFoundtionRequest, GetGuildFoundtionResponse> GetGuildFoundtion = new(Connection.Lobby);

    public static readonly Rpc<GetGuildWelfareRequest, GetGuildWelfareResponse> GetGuildWelfare = new(Connection.Lobby);

    public static readonly Rpc<GetGuildWelfareRewardRequest, GetGuildWelfareRewardResponse> GetGuildWelfareReward = new(Connection.Lobby);
    /// <summary>
    /// Tasks are fetched apart from GetGuildWelfare and its reward, so a caller that shows all of
    /// them handles three response types.
    /// </summary>
    public static readonly Rpc<GetGuildWelfareTasksRequest, GetGuildWelfareTasksResponse> GetGuildWelfareTasks = new(Connection.Lobby);

    public static readonly Rpc<QuitGuildRequest, QuitGuildResponse> QuitGuild = new(Connection.Lobby);
    public static readonly Rpc<GetBeDonateRequest, GetBeDonateResponse> GetBeDonate = new(Connection.Lobby);
    public static readonly Rpc<DonateRequest, DonateResponse> Donate = new(Connection.Lobby);

    /// <summary>
    /// One's own mercenaries and the guild's come in different response types, even where a screen
    /// shows them side by side.
    /// </summary>
    public static readonly Rpc<ShowMyMercenaryRequest, ShowMyMercenaryResponse> ShowMyMercenary = new(Connection.Lobby);
    public static readonly Rpc<ShowGuildMercenaryRequest, ShowGuildMercenaryResponse> ShowGuildMercenary = new(Connection.Lobby);

    public static readonly Rpc<EmployMercenaryRequest, EmployMercenaryResponse> EmployMercenary = new(Connection.Lobby);
    public static readonly Rpc<SendMercenaryRequest, SendMercenaryResponse> SendMercenary = new(Connection.Lobby);
    public static readonly Rpc<BackMercenaryRequest, BackMercenaryResponse> BackMercenary = new(Connection.Lobby);

    public static readonly Rpc<ShowGuildRedPackageRankingRequest, ShowGuildRedPackageRankingResponse> ShowGuildRedPackageRanking = new(Connection.Lobby);
    public static readonly Rpc<ShowOutputRankingRequest, ShowOutputRankingResponse> ShowOutputRanking = new(Connection.Lobby);

    public static readonly Rpc<SendGuildRedPacketRequest, SendGuildRedPacketResponse> SendGuildRedPacket = new(Connection.Lobby);
    /// <summary>
    /// Reads the packets of one guild; GainGuildRedPacket below is the call for taking one, with a
    /// response type of its own.
    /// </summary>
    public static readonly Rpc<GetOneGuildAllRedPacketRequest, GetOneGuildAllRedPacketResponse> GetOneGuildAllRedPacket = new(Connection.Lobby);
    public static readonly Rpc<GainGuildRedPacketRequest, GainGuildRedPacketResponse> GainGuildRedPacket = new(Connection.Lobby);
}
