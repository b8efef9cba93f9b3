/*
 * Ties the storm land requests to the responses that answer them and to the lobby connection,
 * which carries them all. The fields hold no logic and no state of the game; they only tell what
 * belongs together and where it travels. Rpcs is partial, so they share one class with the parts
 * in other folders.
 */
namespace Protocol;

public static partial class Rpcs
{
    /// <summary>
    /// The bare new builds the type declared on the left, so a change of message types there is
    /// enough.
    /// </summary>
    public static readonly Rpc<BuildRequest, BuildResponse> Build = new(Connection.Lobby);
    public static readonly Rpc<OpenMarketPageRequest, OpenMarketPageResponse> OpenMarketPage = new(Connection.Lobby);
    public static readonly Rpc<OpenMinePageRequest, OpenMinePageResponse> OpenMinePage = new(Connection.Lobby);
    public static readonly Rpc<PreviewMarketRewardRequest, PreviewMarketRewardResponse> PreviewMarketReward = new(Connection.Lobby);
    public static readonly Rpc<ReceiveMarketRewardRequest, ReceiveMarketRewardResponse> ReceiveMarketReward = new(Connection.Lobby);
    public static readonly Rpc<ReceiveTaskRewardRequest, ReceiveTaskRewardResponse> ReceiveTaskReward = new(Connection.Lobby);
    public static readonly Rpc<RefreshStormLandDailyTaskRequest, RefreshStormLandDailyTaskResponse> RefreshStormLandDailyTask = new(Connection.Lobby);
    public static readonly Rpc<SaveCastleHeroRequest, SaveCastleHeroResponse> SaveCastleHero = new(Connection.Lobby);
    /// <summary>
    /// A name as plain as this is taken for the whole class: a second Sell in another part wouldn't
    /// compile.
    /// </summary>
    public static readonly Rpc<SellRequest, SellResponse> Sell = new(Connection.Lobby);
    public static readonly Rpc<StartMinePageRequest, StartMinePageResponse> StartMinePage = new(Connection.Lobby);
    public static readonly Rpc<StomeLandSpeedUpRequest, StomeLandSpeedUpResponse> StomeLandSpeedUp = new(Connection.Lobby);
    public static readonly Rpc<StormLandEntryRequest, StormLandEntryResponse> StormLandEntry = new(Connection.Lobby);
    public static readonly Rpc<StormLandTaskLockRequest, StormLandTaskLockResponse> StormLandTaskLock = new(Connection.Lobby);
    public static readonly Rpc<SynStormLandTaskRequest, SynStormLandTaskResponse> SynStormLandTask = new(Connection.Lobby);
    public static readonly Rpc<UpdateBuildingInfoRequest, UpdateBuildingInfoResponse> UpdateBuildingInfo = new(Connection.Lobby);
}
