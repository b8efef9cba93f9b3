/*
 * Adds plain Lobby requests to the shared table; besides the ShenShou rows they cover purchases,
 * accounts, invitations and card rebirth. The table is built once, on the first call of Named,
 * from the fields of the complete class. A name that has no field gives null there, so whoever
 * looks up a request has to expect that.
 */
namespace Protocol;

public static partial class Rpcs
{
    /// <summary>
    /// The row only describes the call. Whatever order CreatePurchaseOrder and ProductReceipt must
    /// come in isn't enforced here.
    /// </summary>
    public static readonly Rpc<CreatePurchaseOrderRequest, CreatePurchaseOrderResponse> CreatePurchaseOrder = new(Connection.Lobby);
    public static readonly Rpc<ProductReceiptRequest, ProductReceiptResponse> ProductReceipt = new(Connection.Lobby);
    public static readonly Rpc<CheckBindingAccountRequest, CheckBindingAccountResponse> CheckBindingAccount = new(Connection.Lobby);
    public static readonly Rpc<BindingFBAccountRequest, BindingFBAccountResponse> BindingFBAccount = new(Connection.Lobby);
    public static readonly Rpc<UpdateHeartRequest, UpdateHeartResponse> UpdateHeart = new(Connection.Lobby);
    public static readonly Rpc<LevelUpExtraPropertyRequest, LevelUpExtraPropertyResponse> LevelUpExtraProperty = new(Connection.Lobby);
    /// <summary>
    /// The request type is spelled "Reqeust", which doesn't reach the request's name: that comes
    /// from the field and is "GetVipDailyAward". The type's name does show up in the text of a
    /// MalformedMessageException.
    /// </summary>
    public static readonly Rpc<GetVipDailyAwardReqeust, GetVipDailyAwardResponse> GetVipDailyAward = new(Connection.Lobby);
    public static readonly Rpc<GetInvitationRequest, GetInvitationResponse> GetInvitation = new(Connection.Lobby);
    public static readonly Rpc<SaveInvitationRequest, SaveInvitationResponse> SaveInvitation = new(Connection.Lobby);
    public static readonly Rpc<OpenInvitationPageRequest, OpenInvitationPageResponse> OpenInvitationPage = new(Connection.Lobby);
    public static readonly Rpc<ShowHeroPackageRequest, ShowHeroPackageResponse> ShowHeroPackage = new(Connection.Lobby);
    /// <summary>
    /// "Push" is only part of the name. The client sends this and gets a reply, whereas rows of
    /// Pushes have no reply type.
    /// </summary>
    public static readonly Rpc<ShowPackagePushRequest, ShowPackagePushResponse> ShowPackagePush = new(Connection.Lobby);
    /// <summary>
    /// Here and in the next row the type's spelling again differs from the field's; the field alone
    /// decides what is sent.
    /// </summary>
    public static readonly Rpc<ShowCardRebornStuffReqeust, ShowCardRebornStuffResponse> ShowCardRebornStuff = new(Connection.Lobby);
    public static readonly Rpc<EnterCardRebornReqeust, EnterCardRebornResponse> EnterCardReborn = new(Connection.Lobby);

    /// <summary>
    /// The names from here on are looked up exactly as written, including the capital V in
    /// "CardRebornPreView".
    /// </summary>
    public static readonly Rpc<CallShenShouRequest, CallShenShouResponse> CallShenShou = new(Connection.Lobby);
    public static readonly Rpc<CardRebornPreViewRequest, CardRebornPreViewResponse> CardRebornPreView = new(Connection.Lobby);
    public static readonly Rpc<ShenShouExchangeSoulStoneRequest, ShenShouExchangeSoulStoneResponse> ShenShouExchangeSoulStone = new(Connection.Lobby);
    public static readonly Rpc<ShenShouInfoRequest, ShenShouInfoResponse> ShenShouInfo = new(Connection.Lobby);
    public static readonly Rpc<ShenShouQualityUpRequest, ShenShouQualityUpResponse> ShenShouQualityUp = new(Connection.Lobby);
    public static readonly Rpc<ShenShouRankUpRequest, ShenShouRankUpResponse> ShenShouRankUp = new(Connection.Lobby);
    public static readonly Rpc<ShenShouStarUpRequest, ShenShouStarUpResponse> ShenShouStarUp = new(Connection.Lobby);
    /// <summary>
    /// Begins with the whole name of ShowPackagePush above, yet is a row of its own with its own
    /// messages.
    /// </summary>
    public static readonly Rpc<ShowPackagePushHeroLikeRequest, ShowPackagePushHeroLikeResponse> ShowPackagePushHeroLike = new(Connection.Lobby);
}
