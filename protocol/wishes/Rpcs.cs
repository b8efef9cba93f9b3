/*
 * Joins wish, dice, advertisement, guild and actor list requests to their responses, all on the
 * lobby connection. The entries have little in common but that connection, and no initializer
 * reads another entry. Each is created once, as a static readonly field, and can't be replaced
 * afterwards. What a call does is decided by whoever handles its request, not here.
 */
namespace Protocol;

public static partial class Rpcs
{
    /// <summary>
    /// Three calls begin with PlayerActorList: this one, the one that ends in Before, and the plain
    /// one. Each has message types of its own, so one can't be put in another's place without
    /// changing the types too.
    /// </summary>
    public static readonly Rpc<PlayerActorListOwnedCardAfterRequest, PlayerActorListOwnedCardAfterResponse> PlayerActorListOwnedCardAfter = new(Connection.Lobby);
    public static readonly Rpc<GuildCostRankMesRequest, GuildCostRankMesResponse> GuildCostRankMes = new(Connection.Lobby);
    public static readonly Rpc<AdInfoRequest, AdInfoResponse> AdInfo = new(Connection.Lobby);
    public static readonly Rpc<ReciveAdRewardRequest, ReciveAdRewardResponse> ReciveAdReward = new(Connection.Lobby);

    public static readonly Rpc<ChristmasRewardRequest, ChristmasRewardResponse> ChristmasReward = new(Connection.Lobby);
    public static readonly Rpc<DiceSourceRequest, DiceSourceResponse> DiceSource = new(Connection.Lobby);
    /// <summary>
    /// The next entry lacks only the ending Mes, yet its request and response are different types.
    /// </summary>
    public static readonly Rpc<GetGuildFoundtionMesRequest, GetGuildFoundtionMesResponse> GetGuildFoundtionMes = new(Connection.Lobby);
    public static readonly Rpc<GetGuildFoundtionRequest, GetGuildFoundtionResponse> GetGuildFoundtion = new(Connection.Lobby);
    public static readonly Rpc<GetGuildWelfareRewardRequest, GetGuildWelfareRewardResponse> GetGuildWelfareReward = new(Connection.Lobby);
    public static readonly Rpc<GetGuildWelfareTasksRequest, GetGuildWelfareTasksResponse> GetGuildWelfareTasks = new(Connection.Lobby);
    public static readonly Rpc<HeroFinderEntryRequest, HeroFinderEntryResponse> HeroFinderEntry = new(Connection.Lobby);
    public static readonly Rpc<OpenWishBoxRequest, OpenWishBoxResponse> OpenWishBox = new(Connection.Lobby);
    public static readonly Rpc<PlayerActorListOwnedCardBeforeRequest, PlayerActorListOwnedCardBeforeResponse> PlayerActorListOwnedCardBefore = new(Connection.Lobby);
    public static readonly Rpc<PlayerActorListRequest, PlayerActorListResponse> PlayerActorList = new(Connection.Lobby);
    public static readonly Rpc<ReceiveDiceRequest, ReceiveDiceResponse> ReceiveDice = new(Connection.Lobby);
    public static readonly Rpc<SaveWishContentRequest, SaveWishContentResponse> SaveWishContent = new(Connection.Lobby);
    public static readonly Rpc<ThrowDiceRequest, ThrowDiceResponse> ThrowDice = new(Connection.Lobby);
    public static readonly Rpc<UpdateActivityStatusRequest, UpdateActivityStatusResponse> UpdateActivityStatus = new(Connection.Lobby);
    public static readonly Rpc<WishBlessRequest, WishBlessResponse> WishBless = new(Connection.Lobby);
    public static readonly Rpc<WishGuildInfoRequest, WishGuildInfoResponse> WishGuildInfo = new(Connection.Lobby);
    public static readonly Rpc<WishInfoRequest, WishInfoResponse> WishInfo = new(Connection.Lobby);
    public static readonly Rpc<WishRequest, WishResponse> Wish = new(Connection.Lobby);
    /// <summary>
    /// The small first letter is in the message types as well. C# tells case apart, so callers must
    /// write it just so.
    /// </summary>
    public static readonly Rpc<getRmbConsumeRequest, getRmbConsumeResponse> getRmbConsume = new(Connection.Lobby);
}
