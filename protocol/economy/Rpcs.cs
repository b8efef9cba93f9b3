/*
 * Holds the call objects for spending and topping up: gold, hearts, shops, the lottery, packages,
 * orders and VIP gifts. Each pairs a request type with a response type and names the lobby
 * connection, so a new call here needs both message types to exist first. The objects are made
 * once and shared, and carry no prices or balances in these declarations.
 */
namespace Protocol;

public static partial class Rpcs
{
    /// <summary>
    /// Shares its name with EFunctionType.BuyGold, which counts up from SignIn = 1 to 17. That is a
    /// number for what opens with level, this is a call, and nothing here converts one into the
    /// other.
    /// </summary>
    public static readonly Rpc<BuyGoldRequest, BuyGoldResponse> BuyGold = new(Connection.Lobby);

    public static readonly Rpc<ShowHeroPackageRequest, ShowHeroPackageResponse> ShowHeroPackage = new(Connection.Lobby);

    public static readonly Rpc<OpenHeroPushPackageMallRequest, OpenHeroPushPackageMallResponse> OpenHeroPushPackageMall = new(Connection.Lobby);
    public static readonly Rpc<ShowHeroPacketForActorIdRequest, ShowHeroPacketForActorIdResponse> ShowHeroPacketForActorId = new(Connection.Lobby);

    public static readonly Rpc<LottoRequest, LottoResponse> Lotto = new(Connection.Lobby);

    public static readonly Rpc<PurchaseInMallRequest, PurchaseInMallResponse> PurchaseInMall = new(Connection.Lobby);
    public static readonly Rpc<SyncMallRequest, SyncMallResponse> SyncMall = new(Connection.Lobby);

    /// <summary>
    /// Making an order and handing in a receipt are two calls with their own messages. Nothing in
    /// the declarations ties them together, so the order of the two is for the caller to keep.
    /// </summary>
    public static readonly Rpc<CreatePurchaseOrderRequest, CreatePurchaseOrderResponse> CreatePurchaseOrder = new(Connection.Lobby);
    public static readonly Rpc<ProductReceiptRequest, ProductReceiptResponse> ProductReceipt = new(Connection.Lobby);

    public static readonly Rpc<ShowPackagePushRequest, ShowPackagePushResponse> ShowPackagePush = new(Connection.Lobby);
    public static readonly Rpc<ShowPackagePushHeroLikeRequest, ShowPackagePushHeroLikeResponse> ShowPackagePushHeroLike = new(Connection.Lobby);

    public static readonly Rpc<ShowShopItemsRequest, ShowShopItemsResponse> ShowShopItems = new(Connection.Lobby);
    public static readonly Rpc<BuyToRefreshShopItemsRequest, BuyToRefreshShopItemsResponse> BuyToRefreshShopItems = new(Connection.Lobby);
    public static readonly Rpc<BuyShopItemRequest, BuyShopItemResponse> BuyShopItem = new(Connection.Lobby);

    public static readonly Rpc<SyncHeartRequest, SyncHeartResponse> SyncHeart = new(Connection.Lobby);
    public static readonly Rpc<BuyHeartRequest, BuyHeartResponse> BuyHeart = new(Connection.Lobby);

    public static readonly Rpc<QueryProductResultRequest, QueryProductResultResponse> QueryProductResult = new(Connection.Lobby);

    public static readonly Rpc<DynamicTimePackagePushRequest, DynamicTimePackagePushResponse> DynamicTimePackagePush = new(Connection.Lobby);
    public static readonly Rpc<LimitTimePackagePushNewRequest, LimitTimePackagePushNewResponse> LimitTimePackagePushNew = new(Connection.Lobby);
    /// <summary>
    /// Stands beside ShowPackagePush with request and response types of its own, so a change to one
    /// pair of messages leaves the other as it was.
    /// </summary>
    public static readonly Rpc<ShowPackagePushNewRequest, ShowPackagePushNewResponse> ShowPackagePushNew = new(Connection.Lobby);

    /// <summary>
    /// The request type ends in Reqeust, and the argument must match that spelling letter for
    /// letter. A search for names ending in Request passes over it.
    /// </summary>
    public static readonly Rpc<GetVipDailyAwardReqeust, GetVipDailyAwardResponse> GetVipDailyAward = new(Connection.Lobby);
    public static readonly Rpc<GetMonthPacketRequest, GetMonthPacketResponse> GetMonthPacket = new(Connection.Lobby);

    public static readonly Rpc<SyncVipGiftPacksRequest, SyncVipGiftPacksResponse> SyncVipGiftPacks = new(Connection.Lobby);
    public static readonly Rpc<BuyVipGiftPacksRequest, BuyVipGiftPacksResponse> BuyVipGiftPacks = new(Connection.Lobby);

    public static readonly Rpc<ActivationCodeRequest, ActivationCodeResponse> ActivationCode = new(Connection.Lobby);
    public static readonly Rpc<VipShopShowRequest, VipShopShowResponse> VipShopShow = new(Connection.Lobby);
}
