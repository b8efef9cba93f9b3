namespace Client.Net;

/// <summary>Gold for diamonds.</summary>
public static partial class NRequest
{
    /// <summary>Exchanges diamonds for gold; with the flag as often in a row as the server has offered.</summary>
    public static void RmbChangeGoldRequest(bool isContinueUse, int costPrice, int useCount) =>
        Send(Rpcs.BuyGold, new() { IsContinueUse = isContinueUse }, reply =>
        {
            Take(reply.PlayerInfo);
            var package = NGlobal.MGame.rmbChangeGoldPackage;
            package.SetData(reply.SyncBuyGold ?? new());
            package.Add(reply.BuyGold.Select(exchange => new NBuyGoldData(costPrice, exchange.GetGold, exchange.ComboNum)));
            NForestRoot.Broadcast("_refanceBuyGoldPanel", useCount);
            NForestRoot.Broadcast("_goldChangeAnim");
            NGlobal.MBehavior.BuyGold(reply.BuyGold.Count);
        });
}
