/*
 * Adds requests on the Lobby connection to the shared table, among them those for mail, shops and
 * rewards. All of them are plain Rpc rows, so IsOfBattle is false for each. Named gives back a row
 * as the base type Rpc, and callers learn the message types from its Request and Reply
 * descriptors.
 */
namespace Protocol;

public static partial class Rpcs
{
    /// <summary>
    /// The compiler fills in the constructor's second parameter with "SyncConfig". An explicit
    /// second argument would take its place as the wire name.
    /// </summary>
    public static readonly Rpc<SyncConfigRequest, SyncConfigResponse> SyncConfig = new(Connection.Lobby);
    public static readonly Rpc<SyncUserRewardsRequest, SyncUserRewardsResponse> SyncUserRewards = new(Connection.Lobby);
    public static readonly Rpc<ActivityGetRewardRequest, ActivityGetRewardResponse> ActivityGetReward = new(Connection.Lobby);
    /// <summary>
    /// Both type arguments need a parameterless constructor, because Rpc makes an empty message to
    /// get at its descriptor.
    /// </summary>
    public static readonly Rpc<ShowMailRequest, ShowMailResponse> ShowMail = new(Connection.Lobby);
    public static readonly Rpc<LookMailRequest, LookMailResponse> LookMail = new(Connection.Lobby);
    public static readonly Rpc<AcceptMailRequest, AcceptMailResponse> AcceptMail = new(Connection.Lobby);
    public static readonly Rpc<GetMonthRegisterRewardRequest, GetMonthRegisterRewardResponse> GetMonthRegisterReward = new(Connection.Lobby);
    public static readonly Rpc<ShowShopItemsRequest, ShowShopItemsResponse> ShowShopItems = new(Connection.Lobby);
    public static readonly Rpc<BuyToRefreshShopItemsRequest, BuyToRefreshShopItemsResponse> BuyToRefreshShopItems = new(Connection.Lobby);
    public static readonly Rpc<BuyShopItemRequest, BuyShopItemResponse> BuyShopItem = new(Connection.Lobby);
    public static readonly Rpc<BuyGoldRequest, BuyGoldResponse> BuyGold = new(Connection.Lobby);
    /// <summary>
    /// Names are compared whole and by case, so this row and GetPlayerEventReward below can't be
    /// mistaken for each other.
    /// </summary>
    public static readonly Rpc<GetPlayerEventRequest, GetPlayerEventResponse> GetPlayerEvent = new(Connection.Lobby);
    public static readonly Rpc<GetPlayerEventRewardRequest, GetPlayerEventRewardResponse> GetPlayerEventReward = new(Connection.Lobby);
    public static readonly Rpc<CeremonyGetRewardRequest, CeremonyGetRewardResponse> CeremonyGetReward = new(Connection.Lobby);
    public static readonly Rpc<ReturnGetRewardRequest, ReturnGetRewardResponse> ReturnGetReward = new(Connection.Lobby);

    /// <summary>
    /// Request comes first and reply second; swapped arguments would still compile, but each side
    /// would decode the wrong type.
    /// </summary>
    public static readonly Rpc<PurchaseInMallRequest, PurchaseInMallResponse> PurchaseInMall = new(Connection.Lobby);
    public static readonly Rpc<SyncMallRequest, SyncMallResponse> SyncMall = new(Connection.Lobby);
    public static readonly Rpc<SyncMonthRegisterRequest, SyncMonthRegisterResponse> SyncMonthRegister = new(Connection.Lobby);
}
