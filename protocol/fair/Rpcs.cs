/*
 * Describes the calls of fair battles, from matching and readiness to heartbeat, syncing and the
 * end, as shared pairs of request and response. They use the game connection, with one exception.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<FairBattleLevelReadyRequest, FairBattleLevelReadyResponse> FairBattleLevelReady = new(Connection.Game);
    public static readonly Rpc<FairBattleLevelFattingFinishedRequest, FairBattleLevelFattingFinishedResponse> FairBattleLevelFattingFinished = new(Connection.Game);
    /// <summary>
    /// The one BattleRpc here. The bare new builds whatever type the field declares, so the kind is
    /// chosen on the left.
    /// </summary>
    public static readonly BattleRpc<FairBattleLevelEndRequest, FairBattleLevelEndResponse> FairBattleLevelEnd = new(Connection.Game);

    public static readonly Rpc<MatchFairBattleRequest, MatchFairBattleResponse> MatchFairBattle = new(Connection.Game);
    public static readonly Rpc<CancelMatchFairBattleRequest, CancelMatchFairBattleResponse> CancelMatchFairBattle = new(Connection.Game);
    /// <summary>
    /// Goes through the lobby, unlike its neighbours.
    /// </summary>
    public static readonly Rpc<CheckPlayerFairBattleExistRequest, CheckPlayerFairBattleExistResponse> CheckPlayerFairBattleExist = new(Connection.Lobby);
    public static readonly Rpc<FairBattleHeartBeatRequest, FairBattleHeartBeatResponse> FairBattleHeartBeat = new(Connection.Game);

    /// <summary>
    /// The response type starts with a small s, and C# tells case apart.
    /// </summary>
    public static readonly Rpc<SyncFairBattleRequest, syncFairBattleResponse> SyncFairBattle = new(Connection.Game);
    public static readonly Rpc<PlayerBattleMesRequest, PlayerBattleMesResponse> PlayerBattleMes = new(Connection.Game);
    public static readonly Rpc<PlayerRequireBattleMesAgainRequest, PlayerRequireBattleMesAgainResponse> PlayerRequireBattleMesAgain = new(Connection.Game);
}
