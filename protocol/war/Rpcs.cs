/*
 * Lists the guild battle calls as typed pairs of request and response, each with the connection
 * that carries it. That is the game connection for all but GetGuildBattleReport. No battle state
 * or rule is kept here, and the names must stay unique among all parts of Rpcs.
 */
namespace Protocol;

public static partial class Rpcs
{
    /// <summary>
    /// Field and messages share one stem, here GuildBattleSetBattleArmy with Request and Response
    /// added. The entries below keep to that, so a rename has to cover all three.
    /// </summary>
    public static readonly Rpc<GuildBattleSetBattleArmyRequest, GuildBattleSetBattleArmyResponse> GuildBattleSetBattleArmy = new(Connection.Game);
    public static readonly Rpc<GuildBattleGetOnePointFullInfoRequest, GuildBattleGetOnePointFullInfoResponse> GuildBattleGetOnePointFullInfo = new(Connection.Game);

    public static readonly Rpc<GuildBattleEnterGameRequest, GuildBattleEnterGameResponse> GuildBattleEnterGame = new(Connection.Game);

    public static readonly Rpc<GetGuildBattleCurrentEventRequest, GetGuildBattleCurrentEventResponse> GetGuildBattleCurrentEvent = new(Connection.Game);

    public static readonly Rpc<GuildBattleFightRequest, GuildBattleFightResponse> GuildBattleFight = new(Connection.Game);
    public static readonly Rpc<GuildBattleUseSpeedUpItemRequest, GuildBattleUseSpeedUpItemResponse> GuildBattleUseSpeedUpItem = new(Connection.Game);
    public static readonly Rpc<GuildBattleEndRequest, GuildBattleEndResponse> GuildBattleEnd = new(Connection.Game);

    public static readonly Rpc<GuildBattleMoveArmyRequest, GuildBattleMoveArmyResponse> GuildBattleMoveArmy = new(Connection.Game);
    public static readonly Rpc<GuildBattleArrangeRequest, GuildBattleArrangeResponse> GuildBattleArrange = new(Connection.Game);
    public static readonly Rpc<GuildBattleRecallRequest, GuildBattleRecallResponse> GuildBattleRecall = new(Connection.Game);

    public static readonly Rpc<GuildBattleScoreRankingRequest, GuildBattleScoreRankingResponse> GuildBattleScoreRanking = new(Connection.Game);

    /// <summary>
    /// Bound to the lobby connection, unlike its neighbours. GameServer has a separate listener and
    /// port for each connection, so a line copied from above would point this call at the wrong
    /// one.
    /// </summary>
    public static readonly Rpc<GetGuildBattleReportRequest, GetGuildBattleReportResponse> GetGuildBattleReport = new(Connection.Lobby);

    public static readonly Rpc<GuildBattlePageRequest, GuildBattlePageResponse> GuildBattlePage = new(Connection.Game);
    public static readonly Rpc<GuildBattleSignUpRequest, GuildBattleSignUpResponse> GuildBattleSignUp = new(Connection.Game);

    public static readonly Rpc<GetGuildBattleOneUserAllInfoRequest, GetGuildBattleOneUserAllInfoResponse> GetGuildBattleOneUserAllInfo = new(Connection.Game);
    public static readonly Rpc<GuildBattleRequestSupportRequest, GuildBattleRequestSupportResponse> GuildBattleRequestSupport = new(Connection.Game);
}
