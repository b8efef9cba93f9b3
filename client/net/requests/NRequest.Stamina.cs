namespace Client.Net;

public static partial class NRequest
{
    public static void BuyHeart(Callback? callback) => Send(Rpcs.BuyHeart, new(), reply =>
    {
        Take(reply.PlayerInfo, hearts: reply.SyncHeart);
        Tip("2134");
        callback?.Invoke();
    });
}
