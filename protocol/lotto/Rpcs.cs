/*
 * Ties four reward, exchange and draw calls to Connection.Lobby, each as a static descriptor that
 * fixes its request and response types.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<GetChapterStarAwardRequest, GetChapterStarAwardResponse> GetChapterStarAward = new(Connection.Lobby);
    public static readonly Rpc<GodRoadRequest, GodRoadResponse> GodRoad = new(Connection.Lobby);
    public static readonly Rpc<ItemExchangeRequest, ItemExchangeResponse> ItemExchange = new(Connection.Lobby);
    public static readonly Rpc<LottoRequest, LottoResponse> Lotto = new(Connection.Lobby);
}
