namespace Client.Net;

/// <summary>What is bought for money, and what that makes of the player.</summary>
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

    /// <summary>Asks which gifts of the VIP levels were taken.</summary>
    public static void RequestVipPanel(Callback callBack) => Send(Rpcs.SyncVipGiftPacks, new(), reply =>
    {
        TakeGiftPacks(reply.VipGiftPacks);
        callBack();
    });

    /// <summary>Takes the day's gift of the player's VIP level. It is the player's when the panel that shows it has closed.</summary>
    public static void ReqeustGetVipDailyAward(Callback callback) => Send(Rpcs.GetVipDailyAward, new(), reply =>
    {
        var (game, rewards) = (NGlobal.MGame, reply.Rewards ?? new());
        game.RewardVipDaily = game.Vip.VipLevel;
        NContainerLobby.Instance?.OpenRewardInfo(RewardGains.Of(rewards, CommonAwardType.GOLD, CommonAwardType.RMB), ERewardTip.Box, () => Take(rewards));
        callback();
    });

    public static void RequestVipBuyGiftPacks(int vipRank, Callback<BuyVipGiftPacksResponse> callBack) =>
        Send(Rpcs.BuyVipGiftPacks, new() { VipRank = vipRank }, reply =>
        {
            TakeGiftPacks(reply.VipGiftPacks);
            callBack(reply);
        });

    /// <summary>Asks for the packs that are sold to this player for a while.</summary>
    public static void RequestPackagePush(int type, Callback callback) =>
        Send(Rpcs.ShowPackagePush, new() { Type = type, LevelId = NGlobal.MGame.SelectLevelID }, reply =>
        {
            NGlobal.MGame.RibbonPackage.SetShowPackages(reply);
            callback();
        });

    /// <summary>Asks to have a hero for good who was lent. The callback gets the page of that pack, or -1.</summary>
    public static void RequestHeroPacketForActorId(int actorId, Callback<int> callback) =>
        Send(Rpcs.ShowHeroPacketForActorId, new() { ActorId = actorId }, reply =>
        {
            if (reply.PackagePushItems.Count == 0)
                callback(-1);
            else
                RequestPackagePush(1, () => callback(NGlobal.MGame.RibbonPackage.PageOfHero(actorId)));
        });

    /// <summary>Asks for what is sold for a while to somebody who lacks a thing to wear.</summary>
    /// <param name="equip">The thing; 0 to ask only whether such an offer still runs.</param>
    public static void RequestLimitPackage(int type, int equip, Callback callback) =>
        Send(Rpcs.LimitTimePackagePushNew, new() { Type = type, EquipId = equip }, reply =>
        {
            NGlobal.MGame.RibbonPackage.SetLimitedPackages(reply);
            callback();
        });

    /// <summary>Asks for the packs around the hero of these days.</summary>
    public static void ShowHeroPackageReq(Callback callback) => Send(Rpcs.ShowHeroPackage, new(), reply =>
    {
        NGlobal.MGame.RibbonPackage.SetShowHeroPackageResponse(reply);
        NForestRoot.Broadcast("_isHeroRibbonShow", NGlobal.MGame.RibbonPackage.IsHeroRibbonActive());
        LuaScriptMgr.Instance?.CallLuaFunction("ShowHeroRibbonBtnTime");
        callback();
    });

    private static void TakeGiftPacks(string states) => NGlobal.MGame.VipGiftPacksState = [.. states.Select(state => state - '0')];
}
