namespace Client.Net;

public static partial class NRequest
{
    public static void BuyHeart(Callback? callback) => Send(Rpcs.BuyHeart, new(), reply =>
    {
        var game = NGlobal.MGame;
        game.syncHeart = reply.SyncHeart ?? game.syncHeart;
        game.playerInfo = reply.PlayerInfo ?? game.playerInfo;
        Tip("2134");
        callback?.Invoke();
    });
}
