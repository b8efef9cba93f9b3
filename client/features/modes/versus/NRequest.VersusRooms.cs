namespace Client.Net;

/// <summary>Rooms in which two players meet as opponents. The header of each request says which room it is about.</summary>
public static partial class NRequest
{
    public static void CreateMPVPRoom(Callback<string> callback) => Send(Rpcs.CreateMPVPRoom, new(), reply => callback(reply.RoomId));

    public static void EnterMPVPRoom(string roomid, Callback<EnterMPVPRoomResponse> callback) =>
        Send(Rpcs.EnterMPVPRoom, new() { RoomId = roomid }, reply => callback(reply));

    public static void StartMPVPSelectActor(Callback callback) => Send(Rpcs.StartMPVPSelectActor, new(), _ => callback());

    /// <summary>Asks which heroes this player can choose from.</summary>
    public static void SyncMPVPCards(Callback<SyncMPVPCardsResponse> callback) => Send(Rpcs.SyncMPVPCards, new(), reply => callback(reply));

    public static void ReadyMPVP(List<int> roomOwnedCardIds, List<int> roomGuestCardIds, Callback<ReadyMPVPResponse> callback) =>
        Send(Rpcs.ReadyMPVP, new() { RoomOwnerCardIds = { roomOwnedCardIds }, RoomGuestCardIds = { roomGuestCardIds } }, reply => callback(reply));

    /// <summary>This player has come to the battle.</summary>
    public static void RequestMPVPEnter(long userId, string roomId, Callback<MPVPEnterResponse> callback) =>
        Report(Rpcs.MPVPEnter, new() { UserId = userId, RoomId = roomId }, reply => callback(reply));

    /// <summary>Asks how many seconds the battle has lasted.</summary>
    public static void SyncMPVPSecondRequest(Callback<int> callback) =>
        Send(Rpcs.SyncMPVPSec, new() { RoomId = NGlobal.MGame.RoomID }, reply => callback(reply.LastSec));

    /// <summary>Tells how the battle has ended. It pays nothing, so the result holds also if the server can't be told any more.</summary>
    public static void MPVPLevelEnd(bool win, string sMD5, PVPVideoData videoData, Callback<LevelEndData> callback) =>
        Send(Rpcs.MPVPLevelEnd, new() { LevelClear = win, VideoData = videoData, UserData = sMD5 }, _ => callback(new()), () => callback(new()));

    public static void DismissMPVPRoom(Callback callback) => Send(Rpcs.DismissMPVPRoom, new(), _ => callback());

    public static void ExitMPVPRoom(Callback callback) => Send(Rpcs.ExitMPVPRoom, new(), _ => callback());
}
