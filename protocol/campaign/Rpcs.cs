/*
 * Adds the requests for chapters, levels and teams to the shared table, all on the Lobby
 * connection. LevelEnd is the only battle row among them.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<GetChapterStarAwardRequest, GetChapterStarAwardResponse> GetChapterStarAward = new(Connection.Lobby);
    public static readonly Rpc<RewardChapterAwardRequest, RewardChapterAwardResponse> RewardChapterAward = new(Connection.Lobby);

    public static readonly Rpc<LevelDataRequest, LevelDataResponse> LevelData = new(Connection.Lobby);

    /// <summary>
    /// Sent when the level's battle has begun already, so IsOfBattle is true; LevelStart below
    /// comes before that and stays ordinary.
    /// </summary>
    public static readonly BattleRpc<LevelEndRequest, LevelEndResponse> LevelEnd = new(Connection.Lobby);

    public static readonly Rpc<LevelStartRequest, LevelStartResponse> LevelStart = new(Connection.Lobby);

    public static readonly Rpc<LevelMopUpRequest, LevelMopUpResponse> LevelMopUp = new(Connection.Lobby);
    public static readonly Rpc<BuyLevelPlayNumRequest, BuyLevelPlayNumResponse> BuyLevelPlayNum = new(Connection.Lobby);

    /// <summary>
    /// The field's name ends in "Request", and so does the wire name, unlike in the other rows. The
    /// same holds for SmallGameRewardRequest.
    /// </summary>
    public static readonly Rpc<WantFightNumberRequest, WantFightNumberResponse> WantFightNumberRequest = new(Connection.Lobby);
    public static readonly Rpc<SmallGameRewardRequest, SmallGameRewardResponse> SmallGameRewardRequest = new(Connection.Lobby);

    public static readonly Rpc<UpdatePlayerTeamRequest, UpdatePlayerTeamResponse> UpdatePlayerTeam = new(Connection.Lobby);
    public static readonly Rpc<PlayerTeamRequest, PlayerTeamResponse> PlayerTeam = new(Connection.Lobby);
}
