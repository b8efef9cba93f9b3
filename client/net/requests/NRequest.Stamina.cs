namespace Client.Net;

public static partial class NRequest
{
    private const string IsYours = "2134";

    /// <summary>Brings the hearts up to date, and with them the server's clock.</summary>
    public static void SyncHeart() => Send(Rpcs.SyncHeart, new(), static reply => Take(hearts: reply.SyncHeart));

    public static void BuyHeart(Callback? callback) => Send(Rpcs.BuyHeart, new(), reply =>
    {
        Take(reply.PlayerInfo, hearts: reply.SyncHeart);
        NGlobal.MBehavior.BuyHeart();
        Views.Tip(IsYours);
        callback?.Invoke();
    });

    /// <summary>Servers have no message for it, so there is nothing to send.</summary>
    public static void BuyCourage() { }
}
