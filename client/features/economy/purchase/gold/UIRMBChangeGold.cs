/*
 * Runs the exchange from the offer to the results. ShowOffer reads the VIP limit and the server's
 * last answer into fields, and the button handlers check against those before they call
 * NRequest.RmbChangeGoldRequest. Its reply updates the package and broadcasts the count;
 * NEventBuyGoldInfo passes the count it receives to RefrencePanel, which shows the new offer and
 * the results. For a run, OnContinueUsePanel_Btn must come first, because it fixes the count that
 * OnContinueUse_Btn checks.
 */
namespace Client.Features;

/// <summary>Exchanges diamonds for gold, once or several times in a row.</summary>
public sealed class UIRMBChangeGold : NViewBase
{
    private const int MostInARow = 11;
    private const int NoneLeft = 352, NoMoreToday = 80352;
    private const string CloseKey = "_BackView";
    private const int ExchangesLeft = 342;

    private SyncBuyGoldResponse? m_syncBuyGoldResponse;
    private int maxCanUseCount;
    private int continueUseCount;

    /// <summary>Holds the results.</summary>
    [Authored] public Node m_assesntPanel { get; set; } = null!;
    [Authored] public Label m_todayCount { get; set; } = null!;
    [Authored] public AwardItem m_rmbItem { get; set; } = null!;
    [Authored] public AwardItem m_goldItem { get; set; } = null!;

    /// <summary>Asks before several exchanges in a row.</summary>
    [Authored] public NContinueUseData m_continuePanel { get; set; } = null!;

    private static NDataRmbChangeGoldPackage Package => NGlobal.MGame.rmbChangeGoldPackage;

    /// <summary>
    /// Without an answer from the server both the used exchanges and the cost count as 0.
    /// </summary>
    private int CurUseCount => m_syncBuyGoldResponse?.BuyCount ?? 0;
    private int CurCost => m_syncBuyGoldResponse?.Cost ?? 0;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        m_continuePanel.Node.SetActive(false);
        m_assesntPanel.SetActive(false);
        RefrencePanel(1);
    }

    /// <summary>A VIP of a higher level may exchange more often.</summary>
    public override void RefreshPanel()
    {
        base.RefreshPanel();
        ShowOffer();
    }

    /// <param name="count">The exchanges that were just made.</param>
    public void RefrencePanel(int count)
    {
        ShowOffer();
        // With nothing exchanged since the login, the results stay hidden as OpenPanel left them.
        if (m_syncBuyGoldResponse is null || Package.List_buyGoldData.Count == 0)
            return;

        m_assesntPanel.SetActive(true);
        Push("_ChangeBuyData", count);
    }

    /// <summary>What an exchange brings after so many on the same day.</summary>
    public int SetChangeGold(int count) =>
        LuaScriptMgr.Instance?.CallLuaFunction<int>("GoldChangeFormula", count, NGlobal.MGame.playerInfo.Level) ?? 0;

    public void OnUse_Btn()
    {
        if (CanUse(1))
            NRequest.RmbChangeGoldRequest(false, CurCost, 1);
    }

    public void OnContinueUsePanel_Btn()
    {
        // Only the day's limit is checked here; whether the diamonds suffice is checked when the
        // run is confirmed.
        if (!IsLeft(1))
            return;

        // An offer of 15 is cut to 11, and a missing answer gives 0.
        continueUseCount = Math.Min(m_syncBuyGoldResponse?.ContinueUse ?? 0, MostInARow);
        m_continuePanel.Node.SetActive(true);
        // The cost is the same for each exchange, but the gold depends on its place in the day:
        // after 4 used, a run of 3 adds up SetChangeGold(4), (5) and (6).
        m_continuePanel.SetContinueData(
            continueUseCount * CurCost, Enumerable.Range(CurUseCount, continueUseCount).Sum(SetChangeGold), continueUseCount);
    }

    public void OnContinueUse_Btn()
    {
        // The question opened after a check for a single exchange, so the whole run is checked
        // here.
        if (!CanUse(continueUseCount))
            return;

        // The request carries only the flag; the count comes back in the broadcast after the
        // reply, and the cost is noted with each exchange.
        NRequest.RmbChangeGoldRequest(true, CurCost, continueUseCount);
        ColseContinueUsePanel_Btn();
    }

    /// <summary>The question before several exchanges closes first.</summary>
    public override void KeyBack()
    {
        if (m_continuePanel.Node.ActiveSelf)
            ColseContinueUsePanel_Btn();
        else
            base.KeyBack();
    }

    public void ColseContinueUsePanel_Btn() => m_continuePanel.Node.SetActive(false);

    protected override void Start() => TreeRoot?.AddListener(CloseKey, BackViewPanel);

    protected override void OnDestroy() => treeRoot?.RemoveListener(CloseKey, BackViewPanel);

    private void ShowOffer()
    {
        // Without a row for the gold function the limit is 0, so not even one exchange is left.
        maxCanUseCount = NGlobal.MGame.VipFunction(EVipType.Gold)?.Count1 ?? 0;
        m_syncBuyGoldResponse = Package.GetData() as SyncBuyGoldResponse;
        if (m_syncBuyGoldResponse is null)
            return;

        m_todayCount.Text = NManagerLanguage.TextByKeyAndValue(ExchangesLeft, maxCanUseCount - CurUseCount, maxCanUseCount);
        m_rmbItem.SetAward((int)CommonAwardType.RMB, CurCost, false);
        m_goldItem.SetAward((int)CommonAwardType.GOLD, SetChangeGold(CurUseCount), false);
    }

    private void BackViewPanel(string key, object? data) => KeyBack();

    /// <summary>
    /// With a limit of 10 and 8 used, 2 pass, while 3 are refused and the lobby is told of the VIP
    /// limit.
    /// </summary>
    private bool IsLeft(int count)
    {
        if (maxCanUseCount - CurUseCount >= count)
            return true;

        NContainerLobby.Instance?.VipLack(NoneLeft, NoMoreToday, EVipType.Gold, maxCanUseCount);
        return false;
    }

    /// <summary>
    /// The limit comes before the diamonds, so a player short of both hears only of the limit. At a
    /// cost of 20, a run of 5 needs 100 diamonds.
    /// </summary>
    private bool CanUse(int count)
    {
        if (!IsLeft(count))
            return false;
        if (NGlobal.MGame.playerInfo.Rmb >= CurCost * count)
            return true;

        NContainerLobby.Instance?.SetShopMallSourceTypeAndSubType(7, 15);
        NContainerLobby.Instance?.TipTopUp();
        return false;
    }
}
