/*
 * Declares the descriptors for the battle modes: ancient levels, Become, Cloister, Demon Tower,
 * God Road and practice. Two wrapper types are used, and the choice follows a pattern: calls that
 * finish a fight are BattleRpc, while starting, syncing, buying, mopping up and claiming are plain
 * Rpc. All are built with Connection.Lobby, so the wrapper, not the connection, is what separates
 * the two groups. A new mode should follow the same split to be handled like its neighbours.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<AncientLevelStartRequest, AncientLevelStartResponse> AncientLevelStart = new(Connection.Lobby);
    public static readonly Rpc<ActivateAncientRequest, ActivateAncientResponse> ActivateAncient = new(Connection.Lobby);
    public static readonly Rpc<EnterAncientRequest, EnterAncientResponse> EnterAncient = new(Connection.Lobby);

    /// <summary>
    /// BattleRpc is a different declared type from the Rpc used by AncientLevelStart. Switching it
    /// to Rpc would change which generic code and overloads accept the field, even though the
    /// constructor argument looks identical.
    /// </summary>
    public static readonly BattleRpc<AncientLevelEndRequest, AncientLevelEndResponse> AncientLevelEnd = new(Connection.Lobby);
    /// <summary>
    /// The name is spelled AncientLeve in the field and in both payload types, so a search for
    /// AncientLevel skips this call.
    /// </summary>
    public static readonly Rpc<AncientLeveThroughRequest, AncientLeveThroughResponse> AncientLeveThrough = new(Connection.Lobby);
    /// <summary>
    /// Stays a plain Rpc, as do the other mop-up calls below, and so is not grouped with the
    /// BattleRpc descriptors that end a level.
    /// </summary>
    public static readonly Rpc<MopUpAncientRequest, MopUpAncientResponse> MopUpAncient = new(Connection.Lobby);

    public static readonly Rpc<BecomeStartRequest, BecomeStartResponse> BecomeStart = new(Connection.Lobby);
    public static readonly BattleRpc<BecomeEndRequest, BecomeEndResponse> BecomeEnd = new(Connection.Lobby);
    public static readonly Rpc<BuyBecomePlayNumRequest, BuyBecomePlayNumResponse> BuyBecomePlayNum = new(Connection.Lobby);

    public static readonly Rpc<SyncCloisterRequest, SyncCloisterResponse> SyncCloister = new(Connection.Lobby);
    public static readonly Rpc<ResetCloisterMessageRequest, ResetCloisterMessageResponse> ResetCloisterMessage = new(Connection.Lobby);
    public static readonly Rpc<CloisterFreezeActorRequest, CloisterFreezeActorResponse> CloisterFreezeActor = new(Connection.Lobby);
    public static readonly Rpc<CloisterFreezeActorBuyTimeRequest, CloisterFreezeActorBuyTimeResponse> CloisterFreezeActorBuyTime = new(Connection.Lobby);

    public static readonly Rpc<CloisterStartRequest, CloisterStartResponse> CloisterStart = new(Connection.Lobby);
    /// <summary>
    /// Plays the part that the End calls play in the other modes, which is why it is a BattleRpc
    /// despite the different name. Looking for End alone would miss it.
    /// </summary>
    public static readonly BattleRpc<CloisterClearRequest, CloisterClearResponse> CloisterClear = new(Connection.Lobby);
    public static readonly Rpc<CloisterMopUpRequest, CloisterMopUpResponse> CloisterMopUp = new(Connection.Lobby);

    public static readonly Rpc<DemonTowerBoxRewardRequest, DemonTowerBoxRewardResponse> DemonTowerBoxReward = new(Connection.Lobby);
    /// <summary>
    /// Skipping a layer is a plain Rpc, separate from DemonTowerEnd, so it doesn't pass through the
    /// BattleRpc type.
    /// </summary>
    public static readonly Rpc<DemonTowerSkipLayerRequest, DemonTowerSkipLayerResponse> DemonTowerSkipLayer = new(Connection.Lobby);
    public static readonly Rpc<DemonTowerStartRequest, DemonTowerStartResponse> DemonTowerStart = new(Connection.Lobby);
    public static readonly BattleRpc<DemonTowerEndRequest, DemonTowerEndResponse> DemonTowerEnd = new(Connection.Lobby);

    public static readonly Rpc<SyncDemonTowerRequest, SyncDemonTowerResponse> SyncDemonTower = new(Connection.Lobby);

    public static readonly Rpc<GodRoadMopUpRequest, GodRoadMopUpResponse> GodRoadMopUp = new(Connection.Lobby);
    public static readonly BattleRpc<GodRoadEndRequest, GodRoadEndResponse> GodRoadEnd = new(Connection.Lobby);
    public static readonly Rpc<GodRoadBoxRewardRequest, GodRoadBoxRewardResponse> GodRoadBoxReward = new(Connection.Lobby);

    public static readonly Rpc<GodRoadRequest, GodRoadResponse> GodRoad = new(Connection.Lobby);

    public static readonly Rpc<GodRoadStartRequest, GodRoadStartResponse> GodRoadStart = new(Connection.Lobby);

    /// <summary>
    /// Has no matching end descriptor beside it, in contrast to PracticeLevelStart and
    /// PracticeLevelEnd below.
    /// </summary>
    public static readonly Rpc<TryPlayRequest, TryPlayResponse> TryPlay = new(Connection.Lobby);

    public static readonly Rpc<PracticeLevelStartRequest, PracticeLevelStartResponse> PracticeLevelStart = new(Connection.Lobby);
    public static readonly BattleRpc<PracticeLevelEndRequest, PracticeLevelEndResponse> PracticeLevelEnd = new(Connection.Lobby);
}
