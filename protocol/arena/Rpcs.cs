/*
 * Adds the requests of competitions, APVP and rankings to the shared table, all on the Lobby
 * connection. The choice between Rpc and BattleRpc is the one thing that differs from row to row
 * besides names and messages. It sets IsOfBattle, by which code that handles a request can tell
 * whether a battle is already under way.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<CompetitionHistoryListRequest, CompetitionHistoryListResponse> CompetitionHistoryList = new(Connection.Lobby);
    /// <summary>
    /// "Comptition" is part of the wire name, while the row above spells it "Competition"; a search
    /// for one misses the other.
    /// </summary>
    public static readonly Rpc<CheckComptitionHistoryRequest, CheckComptitionHistoryResponse> CheckComptitionHistory = new(Connection.Lobby);

    public static readonly Rpc<ReadyCompetitionRequest, ReadyCompetitionResponse> ReadyCompetition = new(Connection.Lobby);
    /// <summary>
    /// Ordinary, as the battle hasn't begun when this is sent; the two rows below belong to it once
    /// it has.
    /// </summary>
    public static readonly Rpc<StartCompetitionRequest, StartCompetitionResponse> StartCompetition = new(Connection.Lobby);
    /// <summary>
    /// A battle row, so it is treated like EndCompetition and not like the requests that open or
    /// refresh the page.
    /// </summary>
    public static readonly BattleRpc<SyncCompetitionSecRequest, SyncCompetitionSecResponse> SyncCompetitionSec = new(Connection.Lobby);
    public static readonly BattleRpc<EndCompetitionRequest, EndCompetitionResponse> EndCompetition = new(Connection.Lobby);

    public static readonly Rpc<OpenCompetitionRequest, OpenCompetitionResponse> OpenCompetition = new(Connection.Lobby);
    public static readonly Rpc<FreshCompetitionRequest, FreshCompetitionResponse> FreshCompetition = new(Connection.Lobby);
    public static readonly Rpc<BuyTimeCompetitionRequest, BuyTimeCompetitionResponse> BuyTimeCompetition = new(Connection.Lobby);
    public static readonly Rpc<BuyCountCompetitionRequest, BuyCountCompetitionResponse> BuyCountCompetition = new(Connection.Lobby);

    public static readonly Rpc<StartAPVPRequest, StartAPVPResponse> StartAPVP = new(Connection.Lobby);
    /// <summary>
    /// The counterpart of StartAPVP, which is ordinary: start is false and end is true for
    /// IsOfBattle.
    /// </summary>
    public static readonly BattleRpc<EndAPVPRequest, EndAPVPResponse> EndAPVP = new(Connection.Lobby);

    public static readonly BattleRpc<SyncAPVPSecRequest, SyncAPVPSecResponse> SyncAPVPSec = new(Connection.Lobby);
    public static readonly Rpc<APvpHistoryListRequest, APvpHistoryListResponse> APvpHistoryList = new(Connection.Lobby);

    public static readonly Rpc<OpenAPVPPageRequest, OpenAPVPPageResponse> OpenAPVPPage = new(Connection.Lobby);
    public static readonly Rpc<GetCumulativeRewardsRequest, GetCumulativeRewardsResponse> GetCumulativeRewards = new(Connection.Lobby);

    /// <summary>
    /// The lookup is by exact name, so the odd spelling and the mixed case of "APvp" have to stay
    /// the same at both ends.
    /// </summary>
    public static readonly Rpc<ChangeAPvpCompetitiorsRequest, ChangeAPvpCompetitiorsResponse> ChangeAPvpCompetitiors = new(Connection.Lobby);

    public static readonly Rpc<UpdateAPVPPlayerTeamRequest, UpdateAPVPPlayerTeamResponse> UpdateAPVPPlayerTeam = new(Connection.Lobby);

    public static readonly Rpc<RankingRequest, RankingResponse> Ranking = new(Connection.Lobby);

    /// <summary>
    /// Two separate names: SyncRankingAward and RewardRankingAward share no row, and each has its
    /// own pair of messages.
    /// </summary>
    public static readonly Rpc<SyncRankingAwardRequest, SyncRankingAwardResponse> SyncRankingAward = new(Connection.Lobby);
    public static readonly Rpc<RewardRankingAwardRequest, RewardRankingAwardResponse> RewardRankingAward = new(Connection.Lobby);
}
