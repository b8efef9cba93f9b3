namespace Client.Features;

/// <summary>A purchase: the channel takes the money, then the server is asked for what it has brought.</summary>
public sealed partial class NDataProductPackage
{
    private const int Queries = 3;
    private const int StoreIsSilent = 260, StoreFailed = 262, Bought = 261;
    private const string BuyAgainIn = "266";

    private readonly List<string> m_orderList = [];
    private Callback? m_buyCallback;
    private bool _hasAsked;

    /// <summary>Orders whose result wasn't shown yet.</summary>
    public IReadOnlyList<string> OrderIdList => m_orderList;

    /// <summary>The product of the last order.</summary>
    public string ProcessProductId { get; set; } = "";

    /// <summary>Who gets what is bought: the player, unless it is a gift for a friend.</summary>
    public long ToUserId { get => field == 0 ? NGlobal.MGame.playerInfo.UserId : field; set; }
    public int GiftId { get; set; }

    /// <summary>Which offer has led to the purchase, as scripts know. The server is told with the next order.</summary>
    public int PacketPushId { get; set; }
    public List<int> MallIds { get; set; } = [];
    public string UniqueId { get; set; } = "";

    /// <summary>There are orders without a result, or an earlier visit may have left some.</summary>
    public bool MayBeLate => !_hasAsked || m_orderList.Count > 0;

    public int OrderCount() => m_orderList.Count;

    public void AddOrderId(string orderId)
    {
        if (!m_orderList.Contains(orderId))
            m_orderList.Add(orderId);
    }

    public void RemoveOrderId(string orderId) => m_orderList.Remove(orderId);

    /// <summary>Buys for the player himself, whoever got the last gift.</summary>
    public void Buy(string productId, Callback? successCallback, Callback? failCallback)
    {
        (ToUserId, GiftId) = (0, 0);
        Order(productId, successCallback, failCallback);
    }

    public void Buy(string productId, Callback? callback) => Buy3(productId, callback, null);

    /// <summary>Lets the player choose at an outside account service.</summary>
    public void Buy(Callback successCallback)
    {
        m_buyCallback = successCallback;
        NManagerChannel.Instance.Pay(result => PaymentOver(result, null));
    }

    /// <summary>Buys a gift for a friend.</summary>
    public void Buy2(string productId, long toUserId, int giftId, Callback? callback) => Buy5(productId, toUserId, giftId, callback, null);

    /// <summary>Buys for the player himself, as scripts do.</summary>
    public void Buy3(string productId, Callback? successCallback, Callback? failCallback) =>
        Buy5(productId, NGlobal.MGame.playerInfo.UserId, 0, successCallback, failCallback);

    /// <summary>The callbacks run once, however many orders are delivered together.</summary>
    public void Buy5(string productId, long toUserId, int giftId, Callback? successCallback, Callback? failCallback)
    {
        (ToUserId, GiftId) = (toUserId, giftId);
        Order(productId, Once(successCallback), Once(failCallback));
    }

    /// <summary>Asks for the results of all open orders, and shows them.</summary>
    public void HandleAnySDKQuery()
    {
        List<BuyProductResult> results = [];
        // The usual wait would end with the answer to something else, such as the receipt.
        NViewContainerBase.Instance?._uiWait2?.Open(atOnce: true);
        CrontabQuery(0, results, () =>
        {
            NViewContainerBase.StopWait2();
            if (results.Count > 0)
            {
                DisplayResult(0, results);
                return;
            }

            m_buyCallback = null;
            Views.Ask(NManagerLanguage.TextByKeyAndValue(StoreIsSilent), EMessageType.EMT_ONEBTN);
        });
    }

    /// <summary>Asks for results until all open orders have one, a few times at most and each time after a longer wait.</summary>
    /// <param name="count">How often it was done already.</param>
    public async void CrontabQuery(int count, List<BuyProductResult> productList, Callback callback)
    {
        if (count >= Queries)
        {
            callback();
            return;
        }

        await Wait.Real(count + 1);
        HandleQuery(productList, () =>
        {
            if (productList.Count >= OrderCount())
                callback();
            else
                CrontabQuery(count + 1, productList, callback);
        });
    }

    /// <summary>Asks once, and puts the answer in the place of what the list holds.</summary>
    public void HandleQuery(List<BuyProductResult> productResultList, Callback callback) => NRequest.QueryProductResult(results =>
    {
        productResultList.Clear();
        productResultList.AddRange(results);
        callback();
    }, refused: () => callback());

    /// <summary>Takes what was paid for and hasn't come yet, be it from an earlier visit.</summary>
    public void TakeLate() => NManagerNet.Instance.Look(() => NRequest.QueryProductResult(results =>
    {
        _hasAsked = true;
        DisplayResult(0, results);
    }));

    /// <summary>Shows one result after the other.</summary>
    public void DisplayResult(int index, List<BuyProductResult> productList)
    {
        if (index >= productList.Count)
        {
            m_buyCallback = null;
            return;
        }

        var result = productList[index];
        RemoveOrderId(result.OrderId);
        if (result.ResultCode != 0)
        {
            NViewContainerBase.Instance?.CreateError(NManagerLanguage.TextByKeyAndValue(StoreFailed), EMessageType.EMT_ONEBTN, () => DisplayResult(index + 1, productList));
            return;
        }

        NManagerAnalytics.Instance.ChargeSuccess(result.OrderId, result.ProductId);
        AddProductCount(result.ProductId);
        NGlobal.MBehavior.BuyProductId(result.ProductId);
        TakeCards(result);
        m_buyCallback?.Invoke();
        NManagerNet.Instance.Look(static () => NToLuaInterface.RequestActivityEvent(true, static () => NForestRoot.Broadcast("_eventPoint")));
        string time = NUtils.GetDateTimeByTimestamps(result.PayTime).ToString("HH:mm", System.Globalization.CultureInfo.InvariantCulture);
        string text = result.QueryType == QueryType.Give ? NManagerLanguage.TextByKeyAndValue("Gift_Options_09") : NManagerLanguage.TextByKeyAndValue(Bought, time);
        Views.Ask(text, EMessageType.EMT_ONEBTN, () =>
        {
            DisplayResult(index + 1, productList);
            if (NGlobal.ProductList.GetRibbonProductInfoByProductId(result.ProductId) != null)
                ShowPack(result);
        });
    }

    public override void ClearData()
    {
        base.ClearData();
        (MonthlyCardInfo, WeekCardInfo) = (null, null);
        m_productInfoMap.Clear();
        m_orderList.Clear();
        _hasAsked = false;
    }

    private static Callback? Once(Callback? callback) => callback is null ? null : () =>
    {
        var run = callback;
        callback = null;
        run?.Invoke();
    };

    /// <summary>What a gift pack holds. A friend hears of it instead.</summary>
    private static void ShowPack(BuyProductResult result)
    {
        if (result.QueryType != QueryType.Buy)
        {
            NGlobal.MGame.FriendsPackage.GiftGiveSuccess(result.ToUserId);
            return;
        }

        NContainerLobby.Instance?.OpenRewardInfo([.. (result.ShowRewards?.Rewards ?? []).Select(NRewardItemData.Of)], ERewardTip.GetRewards, () =>
        {
            NGlobal.MGame.StuffInfoPackage.ReplaceStuffInfos(result.OwnedStuffInfo);
            NForestRoot.Broadcast("_stuffUpdate");
            if (result.IsRefurbishBouble == 1)
                NForestRoot.Broadcast("_setRibbonIcon", false);
        });
    }

    private void Order(string productId, Callback? successCallback, Callback? failCallback)
    {
        m_buyCallback = successCallback;
        if (NGlobal.ProductList.ProductInfoByProductId(productId) is { MonthlyCard: true } && !IsCanBuyMonthlyTime()
            && !NGlobal.MGame.ClientConfigState((int)ClientConfigType.APP_REVIEW))
        {
            Views.Tip(BuyAgainIn, NextBuyMonthlyTime());
            return;
        }

        NManagerChannel.Instance.Pay(productId, result =>
        {
            if (result is (int)EProductResult.Success or (int)EProductResult.NowPaying)
                ProcessProductId = productId;
            PaymentOver(result, failCallback);
        });
    }

    private void TakeCards(BuyProductResult result)
    {
        MonthlyCardInfo = result.MonthlyCardInfo ?? MonthlyCardInfo;
        WeekCardInfo = result.WeekCardInfo ?? WeekCardInfo;
        LifeCard = result.HasLifeLongCard ? result.LifeLongCard : LifeCard;
        if (result.MonthlyCardInfo is { IsMonthlyCard: true } || result.WeekCardInfo is { IsWeekCard: true })
            NGlobal.MGame.ActivityPackage.RefreshMonthCardActivity();
    }

    private void PaymentOver(int result, Callback? failCallback)
    {
        if (result is (int)EProductResult.Success or (int)EProductResult.NowPaying)
        {
            AddOrderId(NManagerChannel.Instance.OrderId());
            HandleAnySDKQuery();
            return;
        }

        if (result is (int)EProductResult.Fail or (int)EProductResult.Canel)
            Views.Tip("pay_cancel");
        else if (result == (int)EProductResult.NotSupport)
            Views.Tip("pay_not_support");
        else
            Views.Tip("pay_result", result);
        m_buyCallback = null;
        failCallback?.Invoke();
    }
}
