/*
 * Lists the calls for events and their rewards: ceremonies, shares, growth plans, invitations,
 * limited-time activities, wishes and the wishing well. Each field joins a request type to the
 * response type that answers it and sends through the lobby connection. Reading a state and taking
 * its reward are mostly separate calls, so a screen that does both uses two fields. No progress is
 * kept here; the fields are readonly and hold only the description of a call.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<CeremonyGetRewardRequest, CeremonyGetRewardResponse> CeremonyGetReward = new(Connection.Lobby);
    public static readonly Rpc<ReturnGetRewardRequest, ReturnGetRewardResponse> ReturnGetReward = new(Connection.Lobby);

    public static readonly Rpc<EventRewardRequest, EventRewardResponse> EventReward = new(Connection.Lobby);
    /// <summary>
    /// Telling the server of a share is one call, and GetFacebookShareReward is another. This one
    /// is typed to answer with NoticeServerDoFacebookShareResponse, so code waiting for the
    /// reward's response type has to use the other field.
    /// </summary>
    public static readonly Rpc<NoticeServerDoFacebookShareRequest, NoticeServerDoFacebookShareResponse> NoticeServerDoFacebookShare = new(Connection.Lobby);

    public static readonly Rpc<SyncEventRequest, SyncEventResponse> SyncEvent = new(Connection.Lobby);

    public static readonly Rpc<GetGrowthPlanRequest, GetGrowthPlanResponse> GetGrowthPlan = new(Connection.Lobby);
    public static readonly Rpc<GetGrowthFoundationRequest, GetGrowthFoundationResponse> GetGrowthFoundation = new(Connection.Lobby);
    public static readonly Rpc<SyncGrowthFoundationRequest, SyncGrowthFoundationResponse> SyncGrowthFoundation = new(Connection.Lobby);
    public static readonly Rpc<ChestChoseOneRequest, ChestChoseOneResponse> ChestChoseOne = new(Connection.Lobby);

    public static readonly Rpc<GetInvitationRequest, GetInvitationResponse> GetInvitation = new(Connection.Lobby);
    public static readonly Rpc<SaveInvitationRequest, SaveInvitationResponse> SaveInvitation = new(Connection.Lobby);
    public static readonly Rpc<OpenInvitationPageRequest, OpenInvitationPageResponse> OpenInvitationPage = new(Connection.Lobby);

    public static readonly Rpc<LimitTimeActivityLottoRequest, LimitTimeActivityLottoResponse> LimitTimeActivityLotto = new(Connection.Lobby);
    public static readonly Rpc<GetStepRewardRequest, GetStepRewardResponse> GetStepReward = new(Connection.Lobby);
    public static readonly Rpc<GetRealTimeRankingListRequest, GetRealTimeRankingListResponse> GetRealTimeRankingList = new(Connection.Lobby);
    public static readonly Rpc<GetLimitTimeActivityMyRealTimeScoreRequest, GetLimitTimeActivityMyRealTimeScoreResponse> GetLimitTimeActivityMyRealTimeScore = new(Connection.Lobby);

    public static readonly Rpc<GetFacebookShareRewardRequest, GetFacebookShareRewardResponse> GetFacebookShareReward = new(Connection.Lobby);

    public static readonly Rpc<SyncOperActivityRequest, SyncOperActivityResponse> SyncOperActivity = new(Connection.Lobby);
    public static readonly Rpc<GetMonthOperActivityRequest, GetMonthOperActivityResponse> GetMonthOperActivity = new(Connection.Lobby);
    /// <summary>
    /// Differs from GetMonthOperActivity by the ending Dot alone, in the field and in both message
    /// types. All three names have to change together when a line is copied from one to the other.
    /// </summary>
    public static readonly Rpc<GetMonthOperActivityDotRequest, GetMonthOperActivityDotResponse> GetMonthOperActivityDot = new(Connection.Lobby);
    public static readonly Rpc<GetOperActivityRewardsRequest, GetOperActivityRewardsResponse> GetOperActivityRewards = new(Connection.Lobby);

    /// <summary>
    /// The list of events and the reward are typed apart: GetPlayerEvent answers with
    /// GetPlayerEventResponse, GetPlayerEventReward with GetPlayerEventRewardResponse. A handler
    /// written for one does not fit the other.
    /// </summary>
    public static readonly Rpc<GetPlayerEventRequest, GetPlayerEventResponse> GetPlayerEvent = new(Connection.Lobby);
    public static readonly Rpc<GetPlayerEventRewardRequest, GetPlayerEventRewardResponse> GetPlayerEventReward = new(Connection.Lobby);

    public static readonly Rpc<WishGuildInfoRequest, WishGuildInfoResponse> WishGuildInfo = new(Connection.Lobby);
    public static readonly Rpc<WishInfoRequest, WishInfoResponse> WishInfo = new(Connection.Lobby);

    public static readonly Rpc<OpenWishBoxRequest, OpenWishBoxResponse> OpenWishBox = new(Connection.Lobby);
    public static readonly Rpc<SaveWishContentRequest, SaveWishContentResponse> SaveWishContent = new(Connection.Lobby);
    public static readonly Rpc<WishBlessRequest, WishBlessResponse> WishBless = new(Connection.Lobby);
    /// <summary>
    /// The shortest name of the group, so a text search for it also finds WishInfo, WishBless and
    /// the wishing well. Search for WishRequest or Rpcs.Wish as a whole word before renaming.
    /// </summary>
    public static readonly Rpc<WishRequest, WishResponse> Wish = new(Connection.Lobby);

    /// <summary>
    /// The well has its own pair of messages, apart from the wish calls above, so a change to
    /// WishRequest does not reach UseWishingWell.
    /// </summary>
    public static readonly Rpc<GetWishingWellInfoRequest, GetWishingWellInfoResponse> GetWishingWellInfo = new(Connection.Lobby);
    public static readonly Rpc<UseWishingWellRequest, UseWishingWellResponse> UseWishingWell = new(Connection.Lobby);
}
