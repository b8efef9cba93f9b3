/*
 * Declares requests on the Lobby connection as public static fields of Rpcs. Being public matters,
 * since the table behind Named is built from the public fields alone. Field names must differ
 * within the whole class, not just in this folder, because they serve as keys.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<OpenAPVPPageRequest, OpenAPVPPageResponse> OpenAPVPPage = new(Connection.Lobby);
    public static readonly Rpc<StartAPVPRequest, StartAPVPResponse> StartAPVP = new(Connection.Lobby);
    public static readonly Rpc<SyncAPVPSecRequest, SyncAPVPSecResponse> SyncAPVPSec = new(Connection.Lobby);
    public static readonly Rpc<EndAPVPRequest, EndAPVPResponse> EndAPVP = new(Connection.Lobby);
    public static readonly Rpc<UpdateAPVPPlayerTeamRequest, UpdateAPVPPlayerTeamResponse> UpdateAPVPPlayerTeam = new(Connection.Lobby);
    public static readonly Rpc<ChangeAPvpCompetitiorsRequest, ChangeAPvpCompetitiorsResponse> ChangeAPvpCompetitiors = new(Connection.Lobby);
    public static readonly Rpc<APvpHistoryListRequest, APvpHistoryListResponse> APvpHistoryList = new(Connection.Lobby);
    public static readonly Rpc<GetWishingWellInfoRequest, GetWishingWellInfoResponse> GetWishingWellInfo = new(Connection.Lobby);
    public static readonly Rpc<UseWishingWellRequest, UseWishingWellResponse> UseWishingWell = new(Connection.Lobby);
    /// <summary>
    /// A request of the client in spite of its name: it goes out without a # and has nothing to do
    /// with the rows of Pushes.
    /// </summary>
    public static readonly Rpc<SetPushStateRequest, SetPushStateResponse> SetPushState = new(Connection.Lobby);

    /// <summary>
    /// This and the next two rows concern the chat but travel over the Lobby connection.
    /// </summary>
    public static readonly Rpc<ChatLogRequest, ChatLogResponse> ChatLog = new(Connection.Lobby);
    public static readonly Rpc<GetJoinConversationSignatureRequest, GetJoinConversationSignatureResponse> GetJoinConversationSignature = new(Connection.Lobby);
    public static readonly Rpc<GetLeanCloudChatInfoRequest, GetLeanCloudChatInfoResponse> GetLeanCloudChatInfo = new(Connection.Lobby);
}
