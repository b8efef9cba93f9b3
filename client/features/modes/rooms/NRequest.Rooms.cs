/*
 * Sends the room requests and carries the answers into MPVEPackage, which holds the members and
 * the state of the room. Creating and joining hand their message to WithTeam, and the reply fills
 * the package through Enter, shows the room and joins its chat. Game.RoomID is shared by these
 * steps: creating takes it from the reply, joining sets it beforehand, and StartRoomGame and
 * RequestGamePush read it. StartRoomGame moves the room on to collecting heroes, which travel as
 * text through RequestGamePush.
 */
namespace Client.Net;

/// <summary>Rooms in which players meet to fight a level together.</summary>
public static partial class NRequest
{
    private const string RoomPanel = "UIOnLineTeam";

    /// <summary>Asks which rooms are open. Whoever looks at them hears of the room that is joined next.</summary>
    public static void RequestRoomGameList(Callback<RoomGameListResponse> callback)
    {
        var player = NGlobal.MGame.playerInfo;
        Send(Rpcs.RoomGameList, new() { GuildId = player.GuildId, UserId = player.UserId }, reply =>
        {
            // RegisterPush clears its former set before it adds, so asking for the list again
            // doesn't double the handlers. EnterRoomMessage registers none itself and relies on
            // this having run.
            NGlobal.MGame.MPVEPackage.RegisterPush();
            callback(reply);
        });
    }

    /// <summary>Opens a room for the chosen level, with the team that was chosen for it.</summary>
    public static void CreateRoom(string playerids, int teamid, int shenShouId) =>
        WithTeam(PlayerTeamIndex.PlayerTeam_Mpve, playerids, teamid, shenShouId, CreateRoomMessage);

    public static void EnterRoom(string room, string playerids, int teamid, int shenShouId) =>
        WithTeam(PlayerTeamIndex.PlayerTeam_Mpve, playerids, teamid, shenShouId, () => EnterRoomMessage(room));

    public static void CreateRoomMessage()
    {
        var game = NGlobal.MGame;
        Send(Rpcs.CreateRoom, new() { UserId = game.UserID, LevelId = game.SelectLevelID, BecomeId = game.SelectBecomeID }, reply =>
        {
            game.MPVEPackage.RegisterPush();
            game.RoomID = reply.RoomId;
            NManagerNet.Instance.UpdateCommonData();
            // Enter empties the package and fills it anew, so it has to come before the panel that
            // shows the members. RoomerId is taken from Game.UserID here, not from this entry,
            // which is blank when the reply brings no user info.
            game.MPVEPackage.Enter(isRoomer: true, [reply.RoomUserInfo ?? new()], reply.IsOpen);
            NContainerLobby.Instance?.OverLayerView(RoomPanel);
            JoinRoomTalk(reply.RoomId);
        });
    }

    public static void EnterRoomMessage(string room) => EnterRoomMessage(room, static () => NContainerLobby.Instance?.ReplaceView(RoomPanel));

    public static void EnterRoomMessage(string room, Callback entered)
    {
        var game = NGlobal.MGame;
        // The id is known before the reply, unlike in CreateRoomMessage. PushDismiss heeds only a
        // dismissal that names this id.
        game.RoomID = room;
        NManagerNet.Instance.UpdateCommonData();
        Send(Rpcs.EnterRoom, new() { UserId = game.UserID, RoomId = room }, reply =>
        {
            var state = reply.RoomUserInfoPush ?? new();
            // For a guest, Enter takes the first member's UserId as RoomerId, so the order of the
            // list matters. An empty list gives -1.
            game.MPVEPackage.Enter(isRoomer: false, state.RoomUserInfo, state.IsOpen);
            entered();
            JoinRoomTalk(room);
        });
    }

    public static void ChangeRoomStatusReq(string roomId, bool isopen)
    {
        var game = NGlobal.MGame;
        Send(Rpcs.ChangeRoomStatus, new() { UserId = game.playerInfo.UserId, ZoneId = game.ZoneID, RoomId = roomId, IsOpen = isopen }, reply =>
        {
            // The flag changes only once the server has agreed; a refusal leaves it as it was.
            if (reply.Result)
                game.MPVEPackage.IsRoomOpen = isopen;
        });
    }

    /// <summary>
    /// The zone goes out as ServerId. NDataMPVEPackage.KickOut checks beforehand that the member is
    /// there, and removes them by the UserId of the reply.
    /// </summary>
    public static void RequestKickOut(long userId, int zoneId, Callback<MPVEKickOutResponse> callback) =>
        Send(Rpcs.MPVEKickOut, new() { UserId = userId, ServerId = zoneId }, reply => callback(reply));

    /// <summary>
    /// Changes no state itself: CancelRoom compares the room in the reply with Game.RoomID before
    /// it tells its caller.
    /// </summary>
    public static void DismissRoom(string roomId, Callback<DismissRoomResponse> callback) =>
        Send(Rpcs.DismissRoom, new() { UserId = NGlobal.MGame.UserID, RoomId = roomId }, reply => callback(reply));

    public static void ExitRoom(string roomId, Callback<ExitRoomResponse> callback) =>
        Send(Rpcs.ExitRoom, new() { UserId = NGlobal.MGame.UserID, RoomId = roomId }, reply => callback(reply));

    /// <summary>Asks whether the room that a line of the chat leads to can still be joined.</summary>
    public static void ChatMsgLinkEnterRoomRequest(string roomId, Callback<ChatEnterRoomResponse> callback) =>
        Send(Rpcs.ChatEnterRoom, new() { UserId = NGlobal.MGame.playerInfo.UserId, RoomId = roomId }, reply => callback(reply));

    /// <summary>The owner begins: from now on everybody's heroes are collected.</summary>
    public static void StartRoomGame()
    {
        var game = NGlobal.MGame;
        Send(Rpcs.StartRoomGame, new() { UserId = game.UserID, RoomId = game.RoomID }, reply =>
        {
            var room = game.MPVEPackage;
            // Gather has to come first: it replaces the members and sets MPS_START, without which
            // PullData drops the heroes that the others send. A push without members keeps those
            // already known.
            room.Gather(reply.StartRoomGamePush ?? new());
            // The owner is the first entry and gets no message from itself. Without its own heroes
            // in dictOwnedCards, CanEnterGame would stay false.
            if (room.listRoomUser.FirstOrDefault() is { } owner)
                room.AddListOwnedCardInfo(owner);
            // True keeps Game.RoomID, which the messages of the battle still send.
            NDataMPVEPackage.QuitGroupChatRoom(true);
        });
    }

    /// <summary>Tells the others in the room something; <paramref name="callback"/> hears whether it arrived.</summary>
    /// <param name="type">An <see cref="EGameDataType"/>, which says what the text means.</param>
    public static void RequestGamePush(long userid, int type, string strdata, DelegateRPC? callback, int roomtype) =>
        NManagerNet.Instance.SendGameMessage(Rpcs.GamePush.Name, callback, new GamePushRequest
        {
            UserId = userid,
            RoomId = NGlobal.MGame.RoomID,
            RoomGameType = (RoomGameType)roomtype,
            Data = new() { DataType = (EGameDataType)type, Data = strdata, UUID = Guid.NewGuid().ToString() },
        });

    /// <summary>This player has come to the battle.</summary>
    public static void RequestMPVEEnter(long userId, string roomId, Callback<MPVEEnterResponse> callback) =>
        Report(Rpcs.MPVEEnter, new() { UserId = userId, RoomId = roomId }, reply => callback(reply));

    public static void QuitRoomGame(long lUserID, string sRoomID, Callback callback, RoomGameType eRoomGameType) =>
        Report(Rpcs.QuitRoomGame, new() { UserId = lUserID, RoomId = sRoomID, RoomGameType = eRoomGameType }, _ => callback());

    /// <summary>
    /// Undone by QuitGroupChatRoom, which leaves the group's talk and returns the chat to the world
    /// channel.
    /// </summary>
    private static void JoinRoomTalk(string room)
    {
        NDataMPVEPackage.EnterGroupChatRoom(room);
        UILuaChat.Begin(JqChatType.JqChatType_GROUP);
        LuaScriptMgr.TryCall<object>("SetCurrentRoomType", out _, (int)JqChatType.JqChatType_GROUP);
    }
}
