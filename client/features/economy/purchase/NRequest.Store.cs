namespace Client.Net;

/// <summary>Purchases for money, and codes that gifts stand behind.</summary>
public static partial class NRequest
{
    private const string GoodCode = "567", UnknownCode = "568";

    /// <summary>Tells the server of a purchase before anything is paid.</summary>
    public static void CreatePurchaseOrder(string orderId, string productId, long toUserId, int giftId, Callback callback)
    {
        var products = NGlobal.MGame.ProductPackage;
        Send(Rpcs.CreatePurchaseOrder, new()
        {
            OrderUuid = orderId, ProductId = productId, ToUserId = toUserId, GiftId = giftId,
            PacketPushId = products.PacketPushId, MallIds = { products.MallIds }, MallTrackId = products.UniqueId,
        }, _ =>
        {
            products.PacketPushId = 0;
            callback();
        });
        products.MallIds.Clear();
    }

    /// <summary>Hands in the store's receipt; the callback learns whether the server takes it.</summary>
    public static void ProductReceipt(string productId, string receiptData, string ext, Callback<bool> callback) =>
        Send(Rpcs.ProductReceipt, new() { ProductId = productId, ReceiptData = receiptData, Ext = ext }, reply => callback(reply.CanConsume));

    /// <summary>Asks what the open orders have brought, and takes it over.</summary>
    public static void QueryProductResult(Callback<List<BuyProductResult>> callback, Action? refused = null)
    {
        var game = NGlobal.MGame;
        var orders = game.ProductPackage.OrderIdList;
        Send(Rpcs.QueryProductResult, new()
        {
            OrderId = { orders },
            UserData = NManagerPlatform.Instance.MD5(string.Concat(orders) + game.PrivateKey.AsText()),
            Ext = "v1.0",
            ProductId = game.ProductPackage.ProcessProductId,
        }, reply =>
        {
            int level = game.Vip.VipLevel;
            game.Vip = reply.VipInfo ?? game.Vip;
            if (game.Vip.VipLevel != level)
                SyncLottoTimeRequest(static () => { }); // A higher level may do more today.
            Take(reply.PlayerInfo ?? game.playerInfo.With(player => player.Rmb = reply.Diamond), hearts: reply.SyncHeart, skillPoints: reply.SyncSkillPoint);
            Take(reply.CommonRes);
            if (reply.VipInfo != null)
                NForestRoot.Broadcast("_playerInfoUpdate");
            callback([.. reply.BuyProductResult]);
        }, refused);
    }

    /// <summary>Enters a code that gifts stand behind.</summary>
    public static void RequestActivationCode(string codeStr, Callback callback) =>
        Send(Rpcs.ActivationCode, new() { ActivationCode = codeStr, ChannelId = 0, ZoneId = NGlobal.MGame.ZoneID }, reply =>
        {
            if (reply.Result)
                callback();
            Views.Tip(reply.Result ? GoodCode : UnknownCode);
        });
}
