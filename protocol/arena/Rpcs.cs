namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<RankingRequest, RankingResponse> Ranking = new(Connection.Lobby);
    public static readonly Rpc<OpenCompetitionRequest, OpenCompetitionResponse> OpenCompetition = new(Connection.Lobby);
    public static readonly Rpc<CompetitionHistoryListRequest, CompetitionHistoryListResponse> CompetitionHistoryList = new(Connection.Lobby);
    public static readonly Rpc<CheckComptitionHistoryRequest, CheckComptitionHistoryResponse> CheckComptitionHistory = new(Connection.Lobby);
    public static readonly Rpc<ReadyCompetitionRequest, ReadyCompetitionResponse> ReadyCompetition = new(Connection.Lobby);
    public static readonly Rpc<StartCompetitionRequest, StartCompetitionResponse> StartCompetition = new(Connection.Lobby);
    public static readonly Rpc<SyncCompetitionSecRequest, SyncCompetitionSecResponse> SyncCompetitionSec = new(Connection.Lobby);
    public static readonly Rpc<EndCompetitionRequest, EndCompetitionResponse> EndCompetition = new(Connection.Lobby);
    public static readonly Rpc<FreshCompetitionRequest, FreshCompetitionResponse> FreshCompetition = new(Connection.Lobby);
    public static readonly Rpc<BuyTimeCompetitionRequest, BuyTimeCompetitionResponse> BuyTimeCompetition = new(Connection.Lobby);
    public static readonly Rpc<BuyCountCompetitionRequest, BuyCountCompetitionResponse> BuyCountCompetition = new(Connection.Lobby);
}
