/*
 * Declares the descriptors for skins and icons, along with battle pass, push package, hero mark
 * and tracking calls. All are plain Rpc values on Connection.Lobby, so the reporting calls select
 * the same connection as those that buy or claim something. The right-hand side is a target-typed
 * new, which takes its type arguments from the field's declaration. Editing the declared payload
 * types is therefore enough to change what is constructed, with no second place to keep in step.
 */
namespace Protocol;

public static partial class Rpcs
{
    /// <summary>
    /// Logging uses the same request and response form as the calls that fetch data, so even a
    /// report has a declared response type.
    /// </summary>
    public static readonly Rpc<ClientLogRequest, ClientLogResponse> ClientLog = new(Connection.Lobby);
    public static readonly Rpc<PlayerCardTreasurePropertyRequest, PlayerCardTreasurePropertyResponse> PlayerCardTreasureProperty = new(Connection.Lobby);
    public static readonly Rpc<PlayerRankToNineteenRequest, PlayerRankToNineteenResponse> PlayerRankToNineteen = new(Connection.Lobby);

    /// <summary>
    /// Differs from ChangeMarkStatus by its payload types as well as its name; the two mark updates
    /// can't share a request object through these declarations.
    /// </summary>
    public static readonly Rpc<AddMarkCountStatusRequest, AddMarkCountStatusResponse> AddMarkCountStatus = new(Connection.Lobby);
    public static readonly Rpc<BattlePassMessageRequest, BattlePassMessageResponse> BattlePassMessage = new(Connection.Lobby);
    public static readonly Rpc<BuyForageRequest, BuyForageResponse> BuyForage = new(Connection.Lobby);
    public static readonly Rpc<BuyMilitaryOrdersRequest, BuyMilitaryOrdersResponse> BuyMilitaryOrders = new(Connection.Lobby);
    public static readonly Rpc<ChangeMarkStatusRequest, ChangeMarkStatusResponse> ChangeMarkStatus = new(Connection.Lobby);
    public static readonly Rpc<ClickOtherHeroPushRequest, ClickOtherHeroPushResponse> ClickOtherHeroPush = new(Connection.Lobby);
    public static readonly Rpc<DynamicTimePackagePushRequest, DynamicTimePackagePushResponse> DynamicTimePackagePush = new(Connection.Lobby);
    /// <summary>
    /// Claiming all rewards and claiming the free reward are separate descriptors. The choice is
    /// made by picking the field, so callers that offer both need a path for each response type.
    /// </summary>
    public static readonly Rpc<GetBattlePassAllRewardRequest, GetBattlePassAllRewardResponse> GetBattlePassAllReward = new(Connection.Lobby);
    public static readonly Rpc<GetBattlePassFreeRewardRequest, GetBattlePassFreeRewardResponse> GetBattlePassFreeReward = new(Connection.Lobby);
    public static readonly Rpc<GlobalTtlRequest, GlobalTtlResponse> GlobalTtl = new(Connection.Lobby);
    /// <summary>
    /// Carries New in the field and in both payload names, as ShowPackagePushNew does, and all
    /// three parts have to stay together when either is renamed.
    /// </summary>
    public static readonly Rpc<LimitTimePackagePushNewRequest, LimitTimePackagePushNewResponse> LimitTimePackagePushNew = new(Connection.Lobby);
    public static readonly Rpc<MaiDianRequest, MaiDianResponse> MaiDian = new(Connection.Lobby);
    public static readonly Rpc<MallTrackRequest, MallTrackResponse> MallTrack = new(Connection.Lobby);
    public static readonly Rpc<OpenChestRequest, OpenChestResponse> OpenChest = new(Connection.Lobby);
    public static readonly Rpc<OpenHeroPushPackageMallRequest, OpenHeroPushPackageMallResponse> OpenHeroPushPackageMall = new(Connection.Lobby);
    public static readonly Rpc<OpenLottoHmiRequest, OpenLottoHmiResponse> OpenLottoHmi = new(Connection.Lobby);
    /// <summary>
    /// Getting a skin and using it are separate calls. PlayerUseActorSkin has its own payload, and
    /// nothing here makes one trigger the other.
    /// </summary>
    public static readonly Rpc<PlayerGetActorSkinRequest, PlayerGetActorSkinResponse> PlayerGetActorSkin = new(Connection.Lobby);
    public static readonly Rpc<PlayerIconRequest, PlayerIconResponse> PlayerIcon = new(Connection.Lobby);
    public static readonly Rpc<PlayerSkinRequest, PlayerSkinResponse> PlayerSkin = new(Connection.Lobby);
    public static readonly Rpc<PlayerUseActorSkinRequest, PlayerUseActorSkinResponse> PlayerUseActorSkin = new(Connection.Lobby);
    public static readonly Rpc<RecordHeroPushRequest, RecordHeroPushResponse> RecordHeroPush = new(Connection.Lobby);
    public static readonly Rpc<RecordScreenCountRequest, RecordScreenCountResponse> RecordScreenCount = new(Connection.Lobby);
    public static readonly Rpc<ShowActorMarkStatusRequest, ShowActorMarkStatusResponse> ShowActorMarkStatus = new(Connection.Lobby);
    /// <summary>
    /// Belongs to a family of hero push calls with similar names. Compare the generic arguments
    /// rather than the field names when choosing between this, OpenHeroPushPackageMall and
    /// RecordHeroPush.
    /// </summary>
    public static readonly Rpc<ShowHeroPacketForActorIdRequest, ShowHeroPacketForActorIdResponse> ShowHeroPacketForActorId = new(Connection.Lobby);
    public static readonly Rpc<ShowPackagePushNewRequest, ShowPackagePushNewResponse> ShowPackagePushNew = new(Connection.Lobby);
    public static readonly Rpc<SyncOwnedCardRequest, SyncOwnedCardResponse> SyncOwnedCard = new(Connection.Lobby);
}
