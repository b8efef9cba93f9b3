namespace Client.Net;

/// <summary>The wheels of fortune.</summary>
public static partial class NRequest
{
    /// <summary>The caller stores what the reply brings.</summary>
    /// <param name="useItem">A ticket pays.</param>
    public static void LottoGameRequest(LottoRPCType rpcType, bool useItem, Callback<LottoResponse> callback) =>
        Send(Rpcs.Lotto, new() { LottoRPCType = rpcType, UseItem = useItem }, reply => callback(reply));
}
