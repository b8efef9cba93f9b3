/*
 * Adds the chat's requests to the shared table. They are split over two connections, so the
 * subject doesn't tell where a request goes: a sender has to use the row's Connection.
 */
namespace Protocol;

public static partial class Rpcs
{
    /// <summary>
    /// Rows on the Chat connection, which also carries pushes such as NewMsgPush.
    /// </summary>
    public static readonly Rpc<LoginChatRequest, LoginChatResponse> LoginChat = new(Connection.Chat);
    public static readonly Rpc<EnterChatRoomRequest, EnterChatRoomResponse> EnterChatRoom = new(Connection.Chat);
    public static readonly Rpc<QuitChatRoomRequest, QuitChatRoomResponse> QuitChatRoom = new(Connection.Chat);
    public static readonly Rpc<SendMsgRequest, SendMsgResponse> SendMsg = new(Connection.Chat);

    public static readonly Rpc<AddPrivateChatListRequest, AddPrivateChatListResponse> AddPrivateChatList = new(Connection.Chat);

    /// <summary>
    /// This row and the two after it use the Lobby connection, so they don't depend on LoginChat's
    /// connection.
    /// </summary>
    public static readonly Rpc<ChatLogRequest, ChatLogResponse> ChatLog = new(Connection.Lobby);

    public static readonly Rpc<GetLeanCloudChatInfoRequest, GetLeanCloudChatInfoResponse> GetLeanCloudChatInfo = new(Connection.Lobby);

    public static readonly Rpc<GetJoinConversationSignatureRequest, GetJoinConversationSignatureResponse> GetJoinConversationSignature = new(Connection.Lobby);

    /// <summary>
    /// Back on the Chat connection, like AddPrivateChatList, so the private list is handled over
    /// one connection throughout.
    /// </summary>
    public static readonly Rpc<GetPrivateChatListRequest, GetPrivateChatListResponse> GetPrivateChatList = new(Connection.Chat);
    public static readonly Rpc<DeletePrivateChatListRequest, DeletePrivateChatListResponse> DeletePrivateChatList = new(Connection.Chat);
}
