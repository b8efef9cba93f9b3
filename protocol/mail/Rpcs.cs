/*
 * Exposes the calls for showing, looking at and accepting mail as typed descriptors on
 * Connection.Lobby.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<ShowMailRequest, ShowMailResponse> ShowMail = new(Connection.Lobby);
    public static readonly Rpc<LookMailRequest, LookMailResponse> LookMail = new(Connection.Lobby);
    public static readonly Rpc<AcceptMailRequest, AcceptMailResponse> AcceptMail = new(Connection.Lobby);
}
