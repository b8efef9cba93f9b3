/*
 * Gives the game one shared call object for sweeping levels, buying more plays, and running rooms
 * played together. A field's type arguments fix the request sent and the response expected, and
 * its constructor argument fixes the connection. Nothing is sent here; callers elsewhere pick a
 * field, and the initializers read no other field, so their order does not matter.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<LevelMopUpRequest, LevelMopUpResponse> LevelMopUp = new(Connection.Lobby);
    public static readonly Rpc<BuyLevelPlayNumRequest, BuyLevelPlayNumResponse> BuyLevelPlayNum = new(Connection.Lobby);
    public static readonly Rpc<BuyBecomePlayNumRequest, BuyBecomePlayNumResponse> BuyBecomePlayNum = new(Connection.Lobby);
    /// <summary>
    /// From here down the calls name Connection.Game, while the three above name Connection.Lobby.
    /// The argument alone sets this, so a line moved between the groups keeps its connection.
    /// </summary>
    public static readonly Rpc<GamePushRequest, GamePushResponse> GamePush = new(Connection.Game);
    public static readonly Rpc<RoomGameListRequest, RoomGameListResponse> RoomGameList = new(Connection.Game);
    public static readonly Rpc<CreateRoomRequest, CreateRoomResponse> CreateRoom = new(Connection.Game);
    public static readonly Rpc<EnterRoomRequest, EnterRoomResponse> EnterRoom = new(Connection.Game);
    public static readonly Rpc<MPVEKickOutRequest, MPVEKickOutResponse> MPVEKickOut = new(Connection.Game);
    public static readonly Rpc<StartRoomGameRequest, StartRoomGameResponse> StartRoomGame = new(Connection.Game);
    public static readonly Rpc<MPVEEnterRequest, MPVEEnterResponse> MPVEEnter = new(Connection.Game);
    public static readonly Rpc<QuitRoomGameRequest, QuitRoomGameResponse> QuitRoomGame = new(Connection.Game);
    public static readonly Rpc<EndRoomGameRequest, EndRoomGameResponse> EndRoomGame = new(Connection.Game);
    public static readonly Rpc<DismissRoomRequest, DismissRoomResponse> DismissRoom = new(Connection.Game);
    public static readonly Rpc<ExitRoomRequest, ExitRoomResponse> ExitRoom = new(Connection.Game);
    public static readonly Rpc<ChatEnterRoomRequest, ChatEnterRoomResponse> ChatEnterRoom = new(Connection.Game);
}
