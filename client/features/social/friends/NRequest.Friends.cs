/*
 * Wraps each friend, block list, heart and gift call to the server in a method that builds the
 * request and hands it to Send. Most pass the reply on untouched, and NDataFriendsPackage changes
 * its own lists in the callback. Only RequestUpdateHeart and RequestReceiveGift take something
 * over from the reply themselves, through Take.
 */
namespace Client.Net;

/// <summary>Friends and what goes between them. Players go by the names that the chat knows them by.</summary>
public static partial class NRequest
{
    /// <summary>
    /// The reply brings the limits and heart numbers along with the friends' cards, and SetFriends
    /// takes them over together.
    /// </summary>
    public static void GetFriend(string userId, Callback<GetFriendsResponse> callback) =>
        Send(Rpcs.GetFriends, new() { UserId = userId }, reply => callback(reply));

    public static void GetRequestFriend(string userId, Callback<GetRequestFriendResponse> callback) =>
        Send(Rpcs.GetRequestFriend, new() { UserId = userId }, reply => callback(reply));

    /// <summary>
    /// The inner braces add the names to the request's own list and don't replace it. A lazy
    /// sequence, such as the filtered one from RequestAllFriend, is therefore run while the request
    /// is built.
    /// </summary>
    public static void RequestFriendRequest(string userId, IEnumerable<string> friendIds, Callback<AddFriendsResponse> callback) =>
        Send(Rpcs.AddFriends, new() { UserId = userId, FriendIds = { friendIds } }, reply => callback(reply));

    public static void AgreedFriendApplication(string userId, IEnumerable<string> otherIds, Callback<AgreedFriendApplicationResponse> callback) =>
        Send(Rpcs.AgreedFriendApplication, new() { UserId = userId, Friends = { otherIds } }, reply => callback(reply));

    /// <summary>
    /// Drops the content of the reply; the callback says only that it has come.
    /// </summary>
    public static void RefusedFriendApplication(string userId, IEnumerable<string> otherIds, Callback callback) =>
        Send(Rpcs.RefusedFriendApplication, new() { UserId = userId, Friends = { otherIds } }, _ => callback());

    /// <summary>
    /// The reply tells the outcome twice: deleting one friend goes by Res, deleting the marked ones
    /// by SucceedIds.
    /// </summary>
    public static void DeleteFriend(string userId, IEnumerable<string> deleteList, Callback<DeleteFriendResponse> callback) =>
        Send(Rpcs.DeleteFriend, new() { UserId = userId, FriendIds = { deleteList } }, reply => callback(reply));

    public static void GetPlayersRelation(
        string userId, IEnumerable<string> otherIds, Callback<GetPlayerRelationWithMeResponse> callback, Action? refused = null) =>
        Send(Rpcs.GetPlayerRelationWithMe, new() { UserId = userId, UserIds = { otherIds } }, reply => callback(reply), refused);

    /// <summary>
    /// Here userId is the player to be shown, not the one who asks.
    /// </summary>
    public static void ShowUserData(string userId, Callback<ShowUserDataResponse> callback) =>
        Send(Rpcs.ShowUserData, new() { UserId = userId }, reply => callback(reply));

    public static void FriendGiftHeartRequest(string userId, IEnumerable<string> others, Callback<GiftFriendHeartResponse> callback) =>
        Send(Rpcs.GiftFriendHeart, new() { UserId = userId, FriendIds = { others } }, reply => callback(reply));

    /// <summary>
    /// Tells whose hearts were taken, but not the new total: ReceiveHeartRequest counts SucceedIds
    /// and sends that count through RequestUpdateHeart.
    /// </summary>
    public static void FriendReceiveHeartRequest(string userId, IEnumerable<string> others, Callback<ReceiveFriendHeartResponse> callback) =>
        Send(Rpcs.ReceiveFriendHeart, new() { UserId = userId, FriendIds = { others } }, reply => callback(reply));

    public static void GetBlackList(string userId, Callback<GetBlackListResponse> callback) =>
        Send(Rpcs.GetBlackList, new() { UserId = userId }, reply => callback(reply));

    /// <summary>
    /// Sends names only. The caller keeps the cards and files them when Res is true.
    /// </summary>
    public static void AddBlackList(string userId, IEnumerable<string> blackListIds, Callback<AddBlackListResponse> callback) =>
        Send(Rpcs.AddBlackList, new() { UserId = userId, BlackListIds = { blackListIds } }, reply => callback(reply));

    public static void DeleteBlackList(string userId, IEnumerable<string> blackListIds, Callback<DeleteBlackListResponse> callback) =>
        Send(Rpcs.DeleteBlackList, new() { UserId = userId, BlackListIds = { blackListIds } }, reply => callback(reply));

    /// <param name="searchName">Empty for suggestions.</param>
    public static void GetRecommendFriend(IEnumerable<long> myFriends, string searchName, Callback<GetRecommendUserListResponse> callback, Action? refused = null)
    {
        // Friends go by their number ids here, unlike the chat names in the calls above.
        var request = new GetRecommendUserListRequest { UserIds = { myFriends } };
        // The name is set only for a real search, so a request for suggestions goes out without
        // one.
        if (searchName.Length > 0)
            request.UserName = searchName;
        Send(Rpcs.GetRecommendUserList, request, reply => callback(reply), refused);
    }

    /// <summary>The player's hearts after some were taken from friends.</summary>
    public static void RequestUpdateHeart(int count) =>
        Send(Rpcs.UpdateHeart, new() { ReceiveCount = count }, reply => Take(hearts: reply.SyncHeart));

    /// <summary>
    /// Leaves IsForbidAskFor unset, whereas GetGiftLists2 sends the player's choice. Both replies
    /// end in SetGiftMessages, which replaces the whole list.
    /// </summary>
    public static void GetGiftLists(Callback<GiftListResponse> callback) => Send(Rpcs.GiftList, new(), reply => callback(reply));

    /// <param name="isMask">Friends may not ask the player for gifts.</param>
    public static void GetGiftLists2(bool isMask, Callback<GiftListResponse> callback) =>
        Send(Rpcs.GiftList, new() { IsForbidAskFor = isMask }, reply => callback(reply));

    public static void RequestReceiveGift(int giftId, Callback<ReceiveGiftResponse> callback) => Send(Rpcs.ReceiveGift, new() { GiftId = giftId }, reply =>
    {
        // Runs whatever reply.Result says. The callback comes last, so ReceiveGiftRequest opens
        // the reward window after the reply is taken over and "_stuffUpdate" has gone out.
        Take(reply.Res);
        NForestRoot.Broadcast("_stuffUpdate");
        callback(reply);
    });

    public static void RequestAskForOrSendGift(long otherUserId, int giftId, int packageId, GiftToFriendType type, string productId, Callback<AskForOrSendGiftResponse> callback)
    {
        // A protobuf text field refuses null, so productId must be at least empty;
        // AskForOrSendGiftRequest in the package sees to that. The enum travels as its number.
        var request = new AskForOrSendGiftRequest { ToUserId = otherUserId, GiftId = giftId, PackageId = packageId, AskForOrSend = (int)type, ProductId = productId };
        Send(Rpcs.AskForOrSendGift, request, reply => callback(reply));
    }
}
