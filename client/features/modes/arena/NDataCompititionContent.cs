using System.Collections;

namespace Client.Features;

/// <summary>How many fights are left today, or what it takes to fight again. The value is how many were fought.</summary>
public sealed class NDataCompititionContent : NTreeLeaf
{
    private const int FightPrice = 9;
    private const int RivalsPrice = 16;
    private const int ShopSource = 7;
    private const int BuyCompetition = 5;
    private const int Free = 2005;

    private int _fought;
    private int _rest;
    private int buyCountPrice;
    private int buyFreshPrice;
    private Routine? _countdown;

    /// <summary>Seen while there are fights left, with their number.</summary>
    [Authored] public Node m_countObj { get; set; } = null!;
    [Authored] public Label m_num { get; set; } = null!;

    /// <summary>Offers to end the wait for the next fight.</summary>
    [Authored] public Button m_resetButton { get; set; } = null!;
    [Authored] public Label m_timer { get; set; } = null!;

    /// <summary>Offer another fight, for diamonds or for a ticket.</summary>
    [Authored] public Node buyCountObj { get; set; } = null!;
    [Authored] public Node useItemObj { get; set; } = null!;
    [Authored] public Label itemCountLabel { get; set; } = null!;

    /// <summary>What the offer costs, and what other rivals do.</summary>
    [Authored] public Label rmbLabel { get; set; } = null!;
    [Authored] public Label freeFreshLabel { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;
    private static NDataCompetitionPackage Arena => Game.CompetionPackage;
    private static NContainerLobby? Lobby => NContainerLobby.Instance;

    private static int Ticket => NGlobal.SysConfig.GetIntConfigValue("pvpItemId");
    private static int Tickets => Game.StuffInfoPackage.ItemCount(Ticket);
    private static int TimePrice => NGlobal.SysConfig.GetIntConfigValue("buyTimePrice");

    /// <summary>Looks for other rivals.</summary>
    public void ClickReplaceRpc()
    {
        if (Arena.CurRank == 1)
            Lobby?.OpenCNFormatTips("error_code_noChange");
        else if (Game.playerInfo.Gold < buyFreshPrice)
            Lobby?.GoldLack();
        else
            NRequest.CompetitionReplaceRequest(_fought);
    }

    public void ClickBuyTimerRpc() => Sell(TimePrice, 2028, () =>
    {
        if (Game.VipFunction(EVipType.CompletionCDRest) is { UnLock: true })
            NRequest.BuyTimerRequest(LevelType.ELTypePVP, _fought);
        else
            Lobby?.OpenCNFormatTips("524", NGlobal.VipFunctionList.VipFunctionUnLock((int)EVipType.CompletionCDRest));
    });

    public void ClickBuyCountRpc() => Sell(buyCountPrice, 2029, () =>
    {
        if (Arena.TodayBuyCount < Game.VipFunction(EVipType.CompletionTicketRest)?.Count1)
            NRequest.BuyCountRequest(LevelType.ELTypePVP);
        else
            Lobby?.OpenTips(2053);
    });

    public void ClickUseItem() => Ask(NManagerLanguage.TextByKeyAndValue("addPvp_item", Tickets), 196, () =>
    {
        if (Game.StuffInfoPackage.GetStuffInfoByItemId(Ticket) is { } stack)
        {
            NRequest.RequestUseConsumeItem(stack.Id, 1, 0, () =>
            {
                NForestRoot.Broadcast("_stuffUpdate");
                NForestRoot.Broadcast("_compititionContent1", Arena.CurCompetionCount);
            });
        }
    });

    public void ClickUseItemOrBuycount()
    {
        if (Tickets < 1)
            ClickBuyCountRpc();
        else
            ClickUseItem();
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        _fought = data.AsInt() ?? 0;
        _rest = Arena.SyncCompetion;
        int left = NGlobal.SysConfig.GetIntConfigValue("Free_Competition_num") - _fought;
        buyFreshPrice = Game.SysPurchaseCost(RivalsPrice, Arena.FreshCount);
        buyCountPrice = Game.SysPurchaseCost(FightPrice, Arena.TodayBuyCount);
        freeFreshLabel.Text = buyFreshPrice > 0 ? buyFreshPrice.AsText() : NManagerLanguage.TextByKeyAndValue(Free);

        bool rests = _rest > 0, none = !rests && left < 1;
        m_resetButton.Node.SetActive(rests);
        m_countObj.SetActive(!rests && !none);
        buyCountObj.SetActive(none && Tickets < 1);
        useItemObj.SetActive(none && Tickets > 0);
        m_num.Text = left.AsText();
        itemCountLabel.Text = $"x{Tickets}";
        rmbLabel.Text = (rests ? TimePrice : buyCountPrice).AsText();
        CountDown();
    }

    protected override void OnEnable() => CountDown();

    protected override void OnDisable()
    {
        _countdown?.Stop();
        _countdown = null;
    }

    private void CountDown()
    {
        _countdown?.Stop();
        _countdown = _rest > 0 && Node.ActiveInHierarchy ? StartRoutine(SetCompetitionTime()) : null;
    }

    private IEnumerator SetCompetitionTime()
    {
        while (Arena.SyncCompetitionTimer.FullCompetitionTime(_rest) is >= 1 and var seconds)
        {
            m_timer.Text = NManagerLanguage.TextByKeyAndValue(333, $"{seconds / 60 % 60:D2}:{seconds % 60:D2}");
            yield return 1f;
        }

        Arena.SyncCompetion = 0;
        Push("_compititionContent1", _fought);
    }

    private static void Sell(int price, int question, Callback agreed)
    {
        if (Game.playerInfo.Rmb >= price)
        {
            Ask(NManagerLanguage.TextByKeyAndValue(question, price), 4, agreed);
            return;
        }

        Lobby?.SetShopMallSourceTypeAndSubType(ShopSource, BuyCompetition);
        Lobby?.TipTopUp();
    }

    private static void Ask(string question, int yes, Callback agreed) => Lobby?.CreateCustomInfo(
        question, NManagerLanguage.TextByKeyAndValue(2000), NManagerLanguage.TextByKeyAndValue(yes), EMessageType.EMT_TWOBTN, () => agreed());
}
