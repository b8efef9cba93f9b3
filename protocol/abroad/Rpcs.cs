/*
 * Adds rows to the table of requests, all on the Lobby connection. Rpcs is one partial class, and
 * its Named method finds rows by reflection over the public fields, so a field declared here needs
 * no other registration. Each row takes its wire name from its field. The rows made as BattleRpc
 * answer true to IsOfBattle, the plain ones false.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<ApplyBetRequest, ApplyBetResponse> ApplyBet = new(Connection.Lobby);
    public static readonly Rpc<BetRequest, BetResponse> Bet = new(Connection.Lobby);

    /// <summary>
    /// The wire name is "CrossServerPvpRedPonit", letter for letter; correcting the spelling on one
    /// side would make the lookup by name fail there.
    /// </summary>
    public static readonly Rpc<CrossServerPvpRedPonitRequest, CrossServerPvpRedPonitResponse> CrossServerPvpRedPonit = new(Connection.Lobby);
    public static readonly Rpc<MainCrossServerPVPRequest, MainCrossServerPVPResponse> MainCrossServerPVP = new(Connection.Lobby);
    public static readonly Rpc<ReciveBufferRequest, ReciveBufferResponse> ReciveBuffer = new(Connection.Lobby);

    public static readonly Rpc<EncourageRequest, EncourageResponse> Encourage = new(Connection.Lobby);

    /// <summary>
    /// Counts as part of a battle that has begun, while MasterGameFindEnemies below doesn't.
    /// </summary>
    public static readonly BattleRpc<MasterChanllengeEnemySettleRequest, MasterChanllengeEnemySettleResponse> MasterChanllengeEnemySettle = new(Connection.Lobby);
    public static readonly Rpc<MasterGameFindEnemiesRequest, MasterGameFindEnemiesResponse> MasterGameFindEnemies = new(Connection.Lobby);

    /// <summary>
    /// The two rows split one fight: ChanllengeEnemy is an ordinary request, and
    /// ChanllengeEnemySettle belongs to the running battle.
    /// </summary>
    public static readonly Rpc<ChanllengeEnemyRequest, ChanllengeEnemyResponse> ChanllengeEnemy = new(Connection.Lobby);
    public static readonly BattleRpc<ChanllengeEnemySettleRequest, ChanllengeEnemySettleResponse> ChanllengeEnemySettle = new(Connection.Lobby);

    public static readonly Rpc<ScoreGameFindEnemiesRequest, ScoreGameFindEnemiesResponse> ScoreGameFindEnemies = new(Connection.Lobby);
    public static readonly Rpc<UpdateEnemiesRequest, UpdateEnemiesResponse> UpdateEnemies = new(Connection.Lobby);

    public static readonly Rpc<ApplyCrossServerPvpScoreRankRequest, ApplyCrossServerPvpScoreRankResponse> ApplyCrossServerPvpScoreRank = new(Connection.Lobby);

    public static readonly Rpc<RewardsCollectRequest, RewardsCollectResponse> RewardsCollect = new(Connection.Lobby);

    public static readonly Rpc<BuyChallengeCountRequest, BuyChallengeCountResponse> BuyChallengeCount = new(Connection.Lobby);
    /// <summary>
    /// A battle request too, although the rows around it are ordinary ones.
    /// </summary>
    public static readonly BattleRpc<FlopRequest, FlopResponse> Flop = new(Connection.Lobby);
    public static readonly Rpc<SweepEnemyRequest, SweepEnemyResponse> SweepEnemy = new(Connection.Lobby);
}
