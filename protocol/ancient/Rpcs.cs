/*
 * Adds six plain requests on the Lobby connection to the table that Named searches.
 */
namespace Protocol;

public static partial class Rpcs
{
    /// <summary>
    /// Start and end are both plain rows here, so IsOfBattle is false even for AncientLevelEnd,
    /// unlike the campaign's LevelEnd.
    /// </summary>
    public static readonly Rpc<AncientLevelStartRequest, AncientLevelStartResponse> AncientLevelStart = new(Connection.Lobby);
    public static readonly Rpc<AncientLevelEndRequest, AncientLevelEndResponse> AncientLevelEnd = new(Connection.Lobby);
    public static readonly Rpc<RemainsMoveRequest, RemainsMoveResponse> RemainsMove = new(Connection.Lobby);
    public static readonly Rpc<AlternatelyRequest, AlternatelyResponse> Alternately = new(Connection.Lobby);
    public static readonly Rpc<ShowRemainsShopRequest, ShowRemainsShopResponse> ShowRemainsShop = new(Connection.Lobby);
    public static readonly Rpc<DealWithShopRequest, DealWithShopResponse> DealWithShop = new(Connection.Lobby);
}
