namespace Client.Net;

/// <summary>What is in the bag. Requests name a stack by its record, purchases name the item.</summary>
public static partial class NRequest
{
    private const string Made = "2103", Done = "2102", DidNotWork = "460";

    /// <summary>Uses an item, on a hero if it is for one. Potions wait until the player does something else, so that many taps are one request.</summary>
    /// <param name="callback">Of several uses that became one, only the last one's is called.</param>
    /// <param name="refused">Takes back what was shown already; called for each of them, the last one's first.</param>
    public static void RequestUseConsumeItem(int playerItemId, int count, int playerActorId, Callback callback, Action? refused = null) =>
        NGlobal.MNetCache.PushCache(Rpcs.UseConsumeItem.Name, Use(playerItemId, count, playerActorId), (request, allRefused) =>
            Send(Rpcs.UseConsumeItem, (UseConsumeItemRequest)request, reply =>
            {
                if (reply.Result != 0)
                    allRefused?.Invoke();
                HandleConsumeItem(reply);
                callback();
            }, allRefused), refused);

    /// <summary>Gives a hero potions at once. The callback gets 0, or why it was refused.</summary>
    public static void RequestAddExp(int playerItemId, int count, int playerActorId, Callback<int> callback) =>
        Send(Rpcs.UseConsumeItem, Use(playerItemId, count, playerActorId), reply =>
        {
            HandleConsumeItem(reply);
            callback(reply.Result);
        });

    /// <param name="selectId">What the player has chosen from the chest.</param>
    public static void RequestOpenChestPool(int playerItemId, int count, int selectId, Callback<UseConsumeItemResponse> callback, Action? refused = null)
    {
        var request = new UseConsumeItemRequest { PlayerItemId = playerItemId, ConsumeItemCounts = { new ConsumeItemCount { Count = count } }, ChestId = selectId };
        Send(Rpcs.UseConsumeItem, request, reply =>
        {
            HandleConsumeItem(reply);
            Take(reply.PlayerInfo, reply.RewardRes?.OwnedStuffInfo, reply.RewardRes?.OwnedCardInfo);
            NForestRoot.Broadcast("_stuffUpdate");
            callback(reply);
        }, refused);
    }

    public static void RequestBuyItem(int itemId, int count, Callback callback) =>
        Send(Rpcs.BuyExpConsumeItem, new() { ItemId = itemId, Count = count }, reply =>
        {
            Take(reply.PlayerInfo, [reply.StuffInfo]);
            callback();
        });

    public static void RequestSellPlayerItem(int playerItemId, int count, Callback callback) =>
        Send(Rpcs.SellPlayerItem, new() { PlayerItemId = playerItemId, Count = count }, reply =>
        {
            Take(reply.PlayerInfo, [reply.OwnedStuffInfo]);
            callback();
        });

    /// <summary>Makes an item by its recipe.</summary>
    public static void ComposeItem(int itemId, Callback callback) => Send(Rpcs.ComposeItem, new() { ItemId = itemId }, reply =>
    {
        Take(reply.PlayerInfo, reply.OwnedStuffInfo);
        Views.Tip(Made);
        callback();
    });

    /// <summary>Makes an item of its pieces. The callback learns whether that worked.</summary>
    public static void RequestComposeChipItem(int playerItemId, int count, Callback<bool> callback)
    {
        Log.Info($"ComposeChip : {playerItemId}, count : {count}");
        Send(Rpcs.ComposeChipItem, new() { PlayerItemId = playerItemId, Count = count }, reply =>
        {
            Log.Info($"ComposeChipResponse : {reply}");
            bool made = reply.Result == 0;
            if (made)
                Take(reply.PlayerInfo, [reply.ChipItem, reply.ComposedItem]);

            Views.Tip(made ? Done : DidNotWork);
            callback(made);
        });
    }

    /// <summary>Buys what an item still lacks.</summary>
    public static void RequestQuickBuyItem(int itemId, Callback callback) => Send(Rpcs.QuickBuyItem, new() { ItemId = itemId }, reply =>
    {
        Log.Info($"quick buy item response : {reply}");
        Take(reply.PlayerInfo, reply.OwnedStuffInfo);
        callback();
    });

    /// <summary>The caller takes over what comes of it.</summary>
    public static void ItemExchange(int type, int exchangeId, int count, Callback<ItemExchangeResponse> callback) =>
        Send(Rpcs.ItemExchange, new() { Type = type, ExchangeId = exchangeId, Count = count }, reply => callback(reply));

    /// <summary>Takes over what an item has done.</summary>
    public static void HandleConsumeItem(UseConsumeItemResponse response)
    {
        if (response.Result != 0)
        {
            Views.Tip("consume_failed");
            return;
        }

        var game = NGlobal.MGame;
        foreach (var hero in response.OwnedCardInfo)
        {
            if (game.CardInfoPackage.GetOwnedCardInfo(hero.ActorId) is { } before && before.Level < hero.Level)
                NGlobal.MBehavior.CardLevelUp(hero.Level - before.Level);
        }

        Take(response.PlayerInfo, [response.OwnedStuffInfo], response.OwnedCardInfo, response.SyncHeart, response.SyncSkillPoint);
        if (response.HasCompetitionedNum)
            game.CompetionPackage.CurCompetionCount = response.CompetitionedNum;
        TakePrivileges(response);
        if (response.PlayerInfo != null)
            NForestRoot.Broadcast("_playerInfoUpdate");

        NGlobal.MBehavior.UseItem();
        NGlobal.MBehavior.BroadTaskPoint();
    }

    private static void TakePrivileges(UseConsumeItemResponse response)
    {
        if (response.VipInfo is { } vip)
        {
            NGlobal.MGame.Vip = vip;
            NForestRoot.Broadcast("_playerInfoUpdate");
        }

        var products = NGlobal.MGame.ProductPackage;
        products.MonthlyCardInfo = response.MonthCardInfo ?? products.MonthlyCardInfo;
        products.WeekCardInfo = response.WeekCardInfo ?? products.WeekCardInfo;
        if (response.HasLifeLongCard)
            products.LifeCard = response.LifeLongCard;
    }

    private static UseConsumeItemRequest Use(int playerItemId, int count, int playerActorId) =>
        new() { PlayerItemId = playerItemId, ConsumeItemCounts = { new ConsumeItemCount { Count = count, PlayerActorId = playerActorId } } };
}
