namespace Client.Features;

/// <summary>A purchase: the channel takes the money, then the server is asked for what it has brought.</summary>
public sealed partial class NDataProductPackage
{
    private const int Queries = 3;

    private readonly List<string> m_orderList = [];
    private Callback? m_buyCallback;

    /// <summary>Orders whose result wasn't shown yet.</summary>
    public IReadOnlyList<string> OrderIdList => m_orderList;

    /// <summary>The product of the last order.</summary>
    public string ProcessProductId { get; private set; } = "";

    public void Buy(string productId, Callback? successCallback, Callback? failCallback = null)
    {
        m_buyCallback = successCallback;
        if (NGlobal.ProductList.ProductInfoByProductId(productId) is { MonthlyCard: true } && !IsCanBuyMonthlyTime())
        {
            Tip("266", NextBuyMonthlyTime());
            return;
        }

        NManagerChannel.Instance.Pay(productId, result =>
        {
            if (result is (int)EProductResult.Success or (int)EProductResult.NowPaying)
                ProcessProductId = productId;
            PaymentOver(result, failCallback);
        });
    }

    /// <summary>Lets the player choose at an outside account service.</summary>
    public void Buy(Callback successCallback)
    {
        m_buyCallback = successCallback;
        NManagerChannel.Instance.Pay(result => PaymentOver(result, null));
    }

    /// <summary>Buys for the player himself, as scripts do.</summary>
    public void Buy3(string productId, Callback? successCallback, Callback? failCallback) => Buy(productId, successCallback, failCallback);

    /// <summary>Asks a few times for the results of all open orders, each time after a longer wait, and shows them.</summary>
    public async void HandleAnySDKQuery()
    {
        List<BuyProductResult> results = [];
        for (int query = 1; query <= Queries && results.Count < m_orderList.Count; query++)
        {
            // Every answer ends the wait.
            NViewContainerBase.StartWait();
            await Wait.Real(query);
            var answer = new TaskCompletionSource<List<BuyProductResult>>();
            NRequest.QueryProductResult(answer.SetResult);
            results = await answer.Task;
        }

        if (results.Count > 0)
        {
            DisplayResult(0, results);
            return;
        }

        m_buyCallback = null;
        NViewContainerBase.Instance?.CreateInfo(260, EMessageType.EMT_ONEBTN);
    }

    /// <summary>Shows one result after the other.</summary>
    public void DisplayResult(int index, List<BuyProductResult> productList)
    {
        if (index >= productList.Count)
        {
            m_buyCallback = null;
            return;
        }

        var result = productList[index];
        m_orderList.Remove(result.OrderId);
        if (result.ResultCode != 0)
        {
            NViewContainerBase.Instance?.CreateError(NManagerLanguage.TextByKeyAndValue(262), EMessageType.EMT_ONEBTN, Next);
            return;
        }

        NManagerAnalytics.Instance.ChargeSuccess(result.OrderId, result.ProductId);
        AddProductCount(result.ProductId);
        NGlobal.MBehavior.BuyProductId(result.ProductId);
        MonthlyCardInfo = result.MonthlyCardInfo ?? MonthlyCardInfo;
        WeekCardInfo = result.WeekCardInfo ?? WeekCardInfo;
        LifeCard = result.HasLifeLongCard ? result.LifeLongCard : LifeCard;
        m_buyCallback?.Invoke();
        string time = NUtils.GetDateTimeByTimestamps(result.PayTime).ToString("HH:mm", System.Globalization.CultureInfo.InvariantCulture);
        NViewContainerBase.Instance?.CreateInfo(NManagerLanguage.TextByKeyAndValue(261, time), EMessageType.EMT_ONEBTN, Next);

        void Next() => DisplayResult(index + 1, productList);
    }

    public override void ClearData()
    {
        base.ClearData();
        (MonthlyCardInfo, WeekCardInfo) = (null, null);
        m_productInfoMap.Clear();
        m_orderList.Clear();
    }

    private void PaymentOver(int result, Callback? failCallback)
    {
        if (result is (int)EProductResult.Success or (int)EProductResult.NowPaying)
        {
            if (NManagerChannel.Instance.OrderId is var order && !m_orderList.Contains(order))
                m_orderList.Add(order);
            HandleAnySDKQuery();
            return;
        }

        if (result is (int)EProductResult.Fail or (int)EProductResult.Canel)
            Tip("pay_cancel");
        else if (result == (int)EProductResult.NotSupport)
            Tip("pay_not_support");
        else
            Tip("pay_result", result);
        m_buyCallback = null;
        failCallback?.Invoke();
    }

    private static void Tip(string key, params object[] values) => NViewContainerBase.Instance?.OpenCNFormatTips(key, values);
}
