/*
 * Declares the descriptors for multiplayer rooms and the matches played in them. This group uses
 * both connections: the MBecome reward calls and the MPVE level start and end use
 * Connection.Lobby, while the rest, from creating a room to ending an MPVP level, use
 * Connection.Game. It also uses both wrappers, with BattleRpc on some calls that enter, quit or
 * end a fight. Connection and wrapper vary independently, so both need checking when a call is
 * added or moved.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<MBecomeRewardsCollectRequest, MBecomeRewardsCollectResponse> MBecomeRewardsCollect = new(Connection.Lobby);
    public static readonly Rpc<MBecomeRewardsListRequest, MBecomeRewardsListResponse> MBecomeRewardsList = new(Connection.Lobby);

    public static readonly Rpc<GamePushRequest, GamePushResponse> GamePush = new(Connection.Game);
    public static readonly Rpc<StartRoomGameRequest, StartRoomGameResponse> StartRoomGame = new(Connection.Game);
    /// <summary>
    /// A BattleRpc, unlike EndRoomGame next to it, which is a plain Rpc on the same connection.
    /// Quitting and ending are thus different types to any code that distinguishes the wrappers.
    /// </summary>
    public static readonly BattleRpc<QuitRoomGameRequest, QuitRoomGameResponse> QuitRoomGame = new(Connection.Game);
    public static readonly Rpc<EndRoomGameRequest, EndRoomGameResponse> EndRoomGame = new(Connection.Game);

    public static readonly Rpc<MPVELevelStartRequest, MPVELevelStartResponse> MPVELevelStart = new(Connection.Lobby);
    /// <summary>
    /// Combines BattleRpc with Connection.Lobby, showing that BattleRpc does not imply the game
    /// connection. Its start call uses the same connection but the plain wrapper.
    /// </summary>
    public static readonly BattleRpc<MPVELevelEndRequest, MPVELevelEndResponse> MPVELevelEnd = new(Connection.Lobby);

    public static readonly Rpc<CreateRoomRequest, CreateRoomResponse> CreateRoom = new(Connection.Game);
    public static readonly Rpc<EnterRoomRequest, EnterRoomResponse> EnterRoom = new(Connection.Game);
    public static readonly Rpc<DismissRoomRequest, DismissRoomResponse> DismissRoom = new(Connection.Game);
    public static readonly Rpc<ExitRoomRequest, ExitRoomResponse> ExitRoom = new(Connection.Game);
    public static readonly Rpc<ChatEnterRoomRequest, ChatEnterRoomResponse> ChatEnterRoom = new(Connection.Game);

    public static readonly Rpc<RoomGameListRequest, RoomGameListResponse> RoomGameList = new(Connection.Game);

    public static readonly Rpc<MPVEKickOutRequest, MPVEKickOutResponse> MPVEKickOut = new(Connection.Game);
    /// <summary>
    /// Entering the fight uses BattleRpc, whereas EnterRoom, which has a similar name, is a plain
    /// Rpc.
    /// </summary>
    public static readonly BattleRpc<MPVEEnterRequest, MPVEEnterResponse> MPVEEnter = new(Connection.Game);

    public static readonly Rpc<ChangeRoomStatusRequest, ChangeRoomStatusResponse> ChangeRoomStatus = new(Connection.Game);

    /// <summary>
    /// Not to be confused with EnterMPVPRoom below: the names are close, but this one is a
    /// BattleRpc and takes different payload types.
    /// </summary>
    public static readonly BattleRpc<MPVPEnterRequest, MPVPEnterResponse> MPVPEnter = new(Connection.Game);
    public static readonly BattleRpc<MPVPLevelEndRequest, MPVPLevelEndResponse> MPVPLevelEnd = new(Connection.Game);

    public static readonly Rpc<SyncMPVPCardsRequest, SyncMPVPCardsResponse> SyncMPVPCards = new(Connection.Game);
    public static readonly Rpc<ReadyMPVPRequest, ReadyMPVPResponse> ReadyMPVP = new(Connection.Game);
    public static readonly Rpc<SyncMPVPSecRequest, SyncMPVPSecResponse> SyncMPVPSec = new(Connection.Game);

    public static readonly Rpc<CreateMPVPRoomRequest, CreateMPVPRoomResponse> CreateMPVPRoom = new(Connection.Game);
    public static readonly Rpc<EnterMPVPRoomRequest, EnterMPVPRoomResponse> EnterMPVPRoom = new(Connection.Game);
    public static readonly Rpc<StartMPVPSelectActorRequest, StartMPVPSelectActorResponse> StartMPVPSelectActor = new(Connection.Game);
    public static readonly Rpc<DismissMPVPRoomRequest, DismissMPVPRoomResponse> DismissMPVPRoom = new(Connection.Game);
    public static readonly Rpc<ExitMPVPRoomRequest, ExitMPVPRoomResponse> ExitMPVPRoom = new(Connection.Game);
}
