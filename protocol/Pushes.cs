/*
 * Lists the server's pushes, one static field for each, which ties a message type to the
 * connection that carries it. The compiler hands the field's name to Push, which puts a # in
 * front: GameData goes out as "#GameData". Renaming a field therefore changes the protocol, and
 * both ends have to follow.
 */
namespace Protocol;

/// <summary>Every message that a server sends on its own.</summary>
public static class Pushes
{
    /// <summary>
    /// The name and the message differ here: "#SocketSyncPointPush" carries a PickUpMsg. It is also
    /// the one push on the Lobby connection.
    /// </summary>
    public static readonly Push<PickUpMsg> SocketSyncPointPush = new(Connection.Lobby);
    /// <summary>
    /// From here to PlayNextPush the rows use the Game connection. A row moved to another
    /// connection must move for sender and receiver alike.
    /// </summary>
    public static readonly Push<RoomUserInfoPush> RoomUserInfoPush = new(Connection.Game);
    public static readonly Push<DismissPushData> DismissPushData = new(Connection.Game);
    public static readonly Push<MPVEEnterResponse> MPVEEnterResponse = new(Connection.Game);
    public static readonly Push<MPVEKickOutResponse> MPVEKickOutResponse = new(Connection.Game);
    public static readonly Push<StartRoomGamePush> StartRoomGamePush = new(Connection.Game);
    /// <summary>
    /// Field and message type share a name, but only the field's counts on the wire; renaming the
    /// type alone leaves "#GameData" as it is.
    /// </summary>
    public static readonly Push<GameData> GameData = new(Connection.Game);
    public static readonly Push<EndRoomGameResponse> EndRoomGameResponse = new(Connection.Game);
    public static readonly Push<QuitRoomGameResponse> QuitRoomGameResponse = new(Connection.Game);
    public static readonly Push<TimeOutPushData> TimeOutPushData = new(Connection.Game);
    public static readonly Push<ClientCloseConnectData> ClientCloseConnectData = new(Connection.Game);
    public static readonly Push<EnterMPVPRoomResponse> EnterMPVPRoomResponse = new(Connection.Game);
    public static readonly Push<StartMPVPSelectActorResponse> StartMPVPSelectActorResponse = new(Connection.Game);
    public static readonly Push<ExitMPVPRoomResponse> ExitMPVPRoomResponse = new(Connection.Game);
    public static readonly Push<DismissMPVPRoomResponse> DismissMPVPRoomResponse = new(Connection.Game);
    public static readonly Push<ReadyMPVPResponse> ReadyMPVPResponse = new(Connection.Game);
    public static readonly Push<MPVPEnterResponse> MPVPEnterResponse = new(Connection.Game);
    public static readonly Push<MPVPLevelEndResponse> MPVPLevelEndResponse = new(Connection.Game);
    public static readonly Push<GuildBattleNewEventPushResponse> GuildBattleNewEventPushResponse = new(Connection.Game);
    public static readonly Push<FairBattleLevelStartPush> FairBattleLevelStartPush = new(Connection.Game);
    public static readonly Push<FairBattleLevelReadyFinishedPush> FairBattleLevelReadyFinishedPush = new(Connection.Game);
    public static readonly Push<FairBattleLevelEndPush> FairBattleLevelEndPush = new(Connection.Game);
    public static readonly Push<ServerBattleMesPush> ServerBattleMesPush = new(Connection.Game);
    public static readonly Push<PlayNextPush> PlayNextPush = new(Connection.Game);
    /// <summary>
    /// The remaining rows use the Chat connection, those about friends as well as those about
    /// messages and rooms.
    /// </summary>
    public static readonly Push<NewFriendPush> NewFriendPush = new(Connection.Chat);
    public static readonly Push<RemoveFriendPush> RemoveFriendPush = new(Connection.Chat);
    /// <summary>
    /// Its wire name is just "#Msg", which is a different name from "#NewMsgPush" below.
    /// </summary>
    public static readonly Push<Msg> Msg = new(Connection.Chat);
    public static readonly Push<ChangeChatRoomPush> ChangeChatRoomPush = new(Connection.Chat);
    public static readonly Push<NewMsgPush> NewMsgPush = new(Connection.Chat);
    public static readonly Push<AgreeAddNewFriendPush> AgreeAddNewFriendPush = new(Connection.Chat);
    public static readonly Push<NewGiftFromFriendPush> NewGiftFromFriendPush = new(Connection.Chat);
}
