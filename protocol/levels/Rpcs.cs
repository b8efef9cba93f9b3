/*
 * Binds the level start, level end, level data and MBecome reward calls to Connection.Lobby, with
 * each field fixing one pair of payload types.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<LevelStartRequest, LevelStartResponse> LevelStart = new(Connection.Lobby);
    /// <summary>
    /// Uses its own payload types, so it isn't interchangeable with LevelStart although both are
    /// Rpc descriptors on the same connection.
    /// </summary>
    public static readonly Rpc<MPVELevelStartRequest, MPVELevelStartResponse> MPVELevelStart = new(Connection.Lobby);
    public static readonly Rpc<LevelEndRequest, LevelEndResponse> LevelEnd = new(Connection.Lobby);
    public static readonly Rpc<MPVELevelEndRequest, MPVELevelEndResponse> MPVELevelEnd = new(Connection.Lobby);
    public static readonly Rpc<LevelDataRequest, LevelDataResponse> LevelData = new(Connection.Lobby);
    public static readonly Rpc<MBecomeRewardsCollectRequest, MBecomeRewardsCollectResponse> MBecomeRewardsCollect = new(Connection.Lobby);
    public static readonly Rpc<MBecomeRewardsListRequest, MBecomeRewardsListResponse> MBecomeRewardsList = new(Connection.Lobby);
}
