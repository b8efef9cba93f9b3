/*
 * Describes the calls for challenging an enemy and settling the outcome, as shared objects that
 * pair a request with a response on the lobby connection.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<ChanllengeEnemyRequest, ChanllengeEnemyResponse> ChanllengeEnemy = new(Connection.Lobby);
    public static readonly Rpc<ChanllengeEnemySettleRequest, ChanllengeEnemySettleResponse> ChanllengeEnemySettle = new(Connection.Lobby);
    public static readonly Rpc<MasterChanllengeEnemySettleRequest, MasterChanllengeEnemySettleResponse> MasterChanllengeEnemySettle = new(Connection.Lobby);
}
