/*
 * Holds the shared call objects for friends, blocked players, gifts and hearts. Each fixes its
 * request type, response type and connection. The calls are split between chat and lobby, so a
 * neighbouring line is no guide to the connection of a new one.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<GetBlackListRequest, GetBlackListResponse> GetBlackList = new(Connection.Chat);
    public static readonly Rpc<AddBlackListRequest, AddBlackListResponse> AddBlackList = new(Connection.Chat);
    public static readonly Rpc<DeleteBlackListRequest, DeleteBlackListResponse> DeleteBlackList = new(Connection.Chat);

    public static readonly Rpc<AgreedFriendApplicationRequest, AgreedFriendApplicationResponse> AgreedFriendApplication = new(Connection.Chat);
    public static readonly Rpc<GiftFriendHeartRequest, GiftFriendHeartResponse> GiftFriendHeart = new(Connection.Chat);

    /// <summary>
    /// Gifts go through the lobby, here and in GiftList, while GiftFriendHeart and
    /// ReceiveFriendHeart use chat.
    /// </summary>
    public static readonly Rpc<ReceiveGiftRequest, ReceiveGiftResponse> ReceiveGift = new(Connection.Lobby);
    public static readonly Rpc<AskForOrSendGiftRequest, AskForOrSendGiftResponse> AskForOrSendGift = new(Connection.Lobby);

    public static readonly Rpc<GetFriendsRequest, GetFriendsResponse> GetFriends = new(Connection.Chat);
    public static readonly Rpc<AddFriendsRequest, AddFriendsResponse> AddFriends = new(Connection.Chat);
    /// <summary>
    /// Request appears twice in the message type because the call's own name, GetRequestFriend,
    /// already holds it before the usual ending.
    /// </summary>
    public static readonly Rpc<GetRequestFriendRequest, GetRequestFriendResponse> GetRequestFriend = new(Connection.Chat);
    public static readonly Rpc<RefusedFriendApplicationRequest, RefusedFriendApplicationResponse> RefusedFriendApplication = new(Connection.Chat);
    public static readonly Rpc<DeleteFriendRequest, DeleteFriendResponse> DeleteFriend = new(Connection.Chat);
    public static readonly Rpc<ReceiveFriendHeartRequest, ReceiveFriendHeartResponse> ReceiveFriendHeart = new(Connection.Chat);

    public static readonly Rpc<GiftListRequest, GiftListResponse> GiftList = new(Connection.Lobby);

    public static readonly Rpc<GetPlayerRelationWithMeRequest, GetPlayerRelationWithMeResponse> GetPlayerRelationWithMe = new(Connection.Chat);
    /// <summary>
    /// A lobby call between two chat calls; keep its argument when sorting the group.
    /// </summary>
    public static readonly Rpc<GetRecommendUserListRequest, GetRecommendUserListResponse> GetRecommendUserList = new(Connection.Lobby);
    public static readonly Rpc<ShowUserDataRequest, ShowUserDataResponse> ShowUserData = new(Connection.Chat);

    /// <summary>
    /// Uses the lobby, although giving and receiving a friend's heart use chat.
    /// </summary>
    public static readonly Rpc<UpdateHeartRequest, UpdateHeartResponse> UpdateHeart = new(Connection.Lobby);
}
