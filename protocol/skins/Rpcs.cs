namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<ClientLogRequest, ClientLogResponse> ClientLog = new(Connection.Lobby);
    public static readonly Rpc<PlayerCardTreasurePropertyRequest, PlayerCardTreasurePropertyResponse> PlayerCardTreasureProperty = new(Connection.Lobby);
    public static readonly Rpc<PlayerRankToNineteenRequest, PlayerRankToNineteenResponse> PlayerRankToNineteen = new(Connection.Lobby);
}
