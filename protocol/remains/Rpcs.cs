/*
 * Declares the descriptors for the remains map: teams, area and map entry, movement, jungling,
 * energy and the shop. All are plain Rpc values on Connection.Lobby, and nothing in them links one
 * step to the next, so a caller has to keep track of where the player is in the sequence.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<DeleteRemainsTeamRequest, DeleteRemainsTeamResponse> DeleteRemainsTeam = new(Connection.Lobby);
    public static readonly Rpc<EnterRemainsAreaRequest, EnterRemainsAreaResponse> EnterRemainsArea = new(Connection.Lobby);
    /// <summary>
    /// Pairs with EnterRemainsMap but has its own payload types, so the preliminary call and the
    /// actual entry are two separate exchanges rather than one request sent twice.
    /// </summary>
    public static readonly Rpc<EnterRemainsMapPreRequest, EnterRemainsMapPreResponse> EnterRemainsMapPre = new(Connection.Lobby);
    public static readonly Rpc<EnterRemainsMapRequest, EnterRemainsMapResponse> EnterRemainsMap = new(Connection.Lobby);

    public static readonly Rpc<RewardRemainsJunglingAwardRequest, RewardRemainsJunglingAwardResponse> RewardRemainsJunglingAward = new(Connection.Lobby);
    public static readonly Rpc<StartRemainsJunglingRequest, StartRemainsJunglingResponse> StartRemainsJungling = new(Connection.Lobby);
    /// <summary>
    /// The response type is spelled SyncRemainsJunglingResopnse, so the usual Response suffix
    /// doesn't lead to it in a search.
    /// </summary>
    public static readonly Rpc<SyncRemainsJunglingRequest, SyncRemainsJunglingResopnse> SyncRemainsJungling = new(Connection.Lobby);

    public static readonly Rpc<RemainsMoveRequest, RemainsMoveResponse> RemainsMove = new(Connection.Lobby);
    public static readonly Rpc<AlternatelyRequest, AlternatelyResponse> Alternately = new(Connection.Lobby);
    public static readonly Rpc<BuyEnergyRequest, BuyEnergyResponse> BuyEnergy = new(Connection.Lobby);
    public static readonly Rpc<ShowRewardsRequest, ShowRewardsResponse> ShowRewards = new(Connection.Lobby);

    public static readonly Rpc<ShowRemainsShopRequest, ShowRemainsShopResponse> ShowRemainsShop = new(Connection.Lobby);
    public static readonly Rpc<DealWithShopRequest, DealWithShopResponse> DealWithShop = new(Connection.Lobby);
}
