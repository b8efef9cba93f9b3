/*
 * Sends the chat's requests to the server and hands each reply to the caller or to the player's
 * chat package. Joining empties the package, sends the player's card and begins the visit only if
 * the reply allows it. Requests about rooms name the player by the package's user id and take
 * either a given room id or the player's own room for that kind of talk. Requests for the list of
 * private talks run inside Await.
 */
namespace Client.Net;

public static partial class NRequest
{
    private static string Chatter => NGlobal.MGame.ManagerChatPackage.GetUserId();

    /// <summary>Joins the chat with the player's card. It calls back whether the chat lets the player in or not.</summary>
    public static void StartLoginChatRequest(string userId, Callback callback)
    {
        var game = NGlobal.MGame;
        var chat = game.ManagerChatPackage;
        // The chat counts as closed until the reply says otherwise, so a refused login leaves it
        // closed.
        game.IsOpenChat = false;
        chat.SetData(null);
        chat.RegisterPush();
        Send(Rpcs.LoginChat, new() { UserId = userId, Data = chat.GetMsgJsonByContent("", "", isSystem: false) }, reply =>
        {
            // This empties the package a second time, so lines filed since the request went out
            // are dropped before Begin files those of the reply. The rooms to enter again survive
            // both calls, since SetData only adds to them.
            chat.SetData(reply);
            game.IsOpenChat = reply.CanLogin;
            if (reply.CanLogin)
                chat.Begin(reply);
            // Comes after Begin, so the caller finds the old lines already filed when the player
            // was let in.
            callback();
        });
        NManagerNet.Instance.SendKept();
    }

    /// <summary>Enters a room and asks what was said there.</summary>
    /// <param name="roomId">Empty for the player's own room of that kind.</param>
    public static void EnterRoomGetJqChatInfoListRequest(int msgType, Callback<EnterChatRoomResponse> callback, string roomId) =>
        Send(Rpcs.EnterChatRoom, new() { UserId = Chatter, RoomId = RoomOr(roomId, msgType) }, reply => callback(reply));

    public static void QuitChatRoomReq(int msgType, Callback callback, string roomId) =>
        Send(Rpcs.QuitChatRoom, new() { UserId = Chatter, RoomId = RoomOr(roomId, msgType) }, _ => callback());

    public static void SendMsgByRoomRequest(string content, string roomId, bool isSystem, Action? refused = null) =>
        Send(Rpcs.SendMsg, new() { Msg = NGlobal.MGame.ManagerChatPackage.GetContentInfo(content, roomId, isSystem) },
            _ => NManagerAnalytics.Instance.EventAppsFlyer("SendMsgRequest", ("_gIdkey", roomId)), refused);

    public static void GetPrivateChatList(string userId, Callback<GetPrivateChatListResponse> callback) =>
        NManagerNet.Instance.Await(() => Send(Rpcs.GetPrivateChatList, new() { UserId = userId }, reply => callback(reply)));

    public static void AddPrivateChatList(string userId, string userIdTarget, Callback<AddPrivateChatListResponse> callback) =>
        NManagerNet.Instance.Await(() => Send(Rpcs.AddPrivateChatList, new() { UserId1 = userId, UserId2 = userIdTarget }, reply => callback(reply)));

    public static void DeletePrivateChatList(string userId, string userIdTarget, Callback<DeletePrivateChatListResponse> callback) =>
        NManagerNet.Instance.Await(() => Send(Rpcs.DeletePrivateChatList, new() { UserId1 = userId, UserId2 = userIdTarget }, reply => callback(reply)));

    /// <summary>
    /// A given id wins: "r7" stays "r7" for any kind. With an empty id, a guild war takes WarRoom,
    /// and other kinds have their id made by the chat package.
    /// </summary>
    private static string RoomOr(string roomId, int msgType)
    {
        var chat = NGlobal.MGame.ManagerChatPackage;
        return roomId.Length > 0 ? roomId : msgType == (int)JqChatType.JqChatType_GUILD_WAR ? chat.WarRoom : chat.GetRoomIdByJqChatType(msgType, "", "");
    }
}
