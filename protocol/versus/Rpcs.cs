/*
 * Binds the requests about versus rooms to their responses and to the game connection, from
 * creating a room to leaving it. The fields only describe the calls, so nothing here enforces an
 * order between them.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<ChangeRoomStatusRequest, ChangeRoomStatusResponse> ChangeRoomStatus = new(Connection.Game);
    /// <summary>
    /// GameServer sets PlayerLeft on the game connection's listener alone, and passes whoever drops
    /// out there to RoomRequests.Lose. Room calls on another connection would be cut off from that.
    /// </summary>
    public static readonly Rpc<CreateMPVPRoomRequest, CreateMPVPRoomResponse> CreateMPVPRoom = new(Connection.Game);
    public static readonly Rpc<EnterMPVPRoomRequest, EnterMPVPRoomResponse> EnterMPVPRoom = new(Connection.Game);
    public static readonly Rpc<StartMPVPSelectActorRequest, StartMPVPSelectActorResponse> StartMPVPSelectActor = new(Connection.Game);
    public static readonly Rpc<SyncMPVPCardsRequest, SyncMPVPCardsResponse> SyncMPVPCards = new(Connection.Game);
    public static readonly Rpc<ReadyMPVPRequest, ReadyMPVPResponse> ReadyMPVP = new(Connection.Game);
    public static readonly Rpc<MPVPEnterRequest, MPVPEnterResponse> MPVPEnter = new(Connection.Game);
    public static readonly Rpc<SyncMPVPSecRequest, SyncMPVPSecResponse> SyncMPVPSec = new(Connection.Game);
    public static readonly Rpc<MPVPLevelEndRequest, MPVPLevelEndResponse> MPVPLevelEnd = new(Connection.Game);
    public static readonly Rpc<DismissMPVPRoomRequest, DismissMPVPRoomResponse> DismissMPVPRoom = new(Connection.Game);
    public static readonly Rpc<ExitMPVPRoomRequest, ExitMPVPRoomResponse> ExitMPVPRoom = new(Connection.Game);
}
