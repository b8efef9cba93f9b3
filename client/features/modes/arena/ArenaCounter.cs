using System.Collections;

namespace Client.Features;

/// <summary>How many fights an arena leaves the player today, or what it takes to fight again.</summary>
public abstract class ArenaCounter : NTreeLeaf
{
    private const int ShopSource = 7;
    private const int BuyCompetition = 5;
    private const int Free = 2005;
    private const int EndTheRest = 2028, NotOpenYet = 80524, OneMoreFight = 2029, NoMoreFights = 82053, NoFightsForSale = 2053;
    private const int Use = 196, NextFightIn = 333;
    private const string OpensAtVip = "524";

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
    private static NContainerLobby? Lobby => NContainerLobby.Instance;

    /// <summary>Whoever reviews the game for a store isn't told of ranks that cost money.</summary>
    private static bool IsInReview => Game.ClientConfigState((int)ClientConfigType.APP_REVIEW);

    protected abstract LevelType Arena { get; }

    /// <summary>The setting that says how many fights there are.</summary>
    protected abstract string FreeFights { get; }
    protected abstract int Fought { get; }
    protected abstract int SecondsLeft { get; }

    /// <summary>What was bought today, which makes the next dearer.</summary>
    protected abstract (int Kind, int Count) FightsBought { get; }
    protected abstract (int Kind, int Count) RivalsBought { get; }

    /// <summary>The player's place; nobody is above the first.</summary>
    protected abstract int Rank { get; }

    /// <summary>What brings another fight without diamonds, 0 for nothing.</summary>
    protected virtual int Ticket => 0;

    private int Left => NGlobal.SysConfig.GetIntConfigValue(FreeFights) - Fought;
    private int Tickets => Ticket == 0 ? 0 : Game.StuffInfoPackage.ItemCount(Ticket);
    private static int TimePrice => NGlobal.SysConfig.GetIntConfigValue("buyTimePrice");

    /// <summary>Looks for other rivals.</summary>
    public void ClickReplaceRpc()
    {
        if (Rank == 1)
            Views.Tip("error_code_noChange");
        else if (Game.playerInfo.Gold < buyFreshPrice)
            Lobby?.GoldLack();
        else
        {
            // Those who come are to be seen before others are paid for.
            Pointer.IgnoreHurriedTaps();
            FindRivals();
        }
    }

    public void ClickBuyTimerRpc() => Sell(TimePrice, EndTheRest, () =>
    {
        if (Game.VipFunction(EVipType.CompletionCDRest) is { UnLock: true })
            NRequest.BuyTimerRequest(Arena, Fought);
        else if (IsInReview)
            Views.Tip(NotOpenYet);
        else
            Views.Tip(OpensAtVip, NGlobal.VipFunctionList.VipFunctionUnLock((int)EVipType.CompletionCDRest));
    });

    public void ClickBuyCountRpc() => Sell(buyCountPrice, OneMoreFight, () =>
    {
        if (FightsBought.Count < Game.VipFunction(EVipType.CompletionTicketRest)?.Count1)
            NRequest.BuyCountRequest(Arena);
        else
            Views.Tip(IsInReview ? NoMoreFights : NoFightsForSale);
    });

    public void ClickUseItem() => Views.Ask(NManagerLanguage.TextByKeyAndValue("addPvp_item", Tickets), Use, () =>
    {
        if (Game.StuffInfoPackage.GetStuffInfoByItemId(Ticket) is { } stack)
        {
            NRequest.RequestUseConsumeItem(stack.Id, 1, 0, () =>
            {
                NForestRoot.Broadcast("_stuffUpdate");
                Event();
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

    /// <summary>Begins a fight, or offers what it takes.</summary>
    public void WhenReady(Action fight)
    {
        if (SecondsLeft > 0)
            ClickBuyTimerRpc();
        else if (Left < 1)
            ClickUseItemOrBuycount();
        else
            fight();
    }

    protected abstract void FindRivals();

    protected override void TreeData(string? eventKey, object? data)
    {
        buyFreshPrice = Game.SysPurchaseCost(RivalsBought.Kind, RivalsBought.Count);
        buyCountPrice = Game.SysPurchaseCost(FightsBought.Kind, FightsBought.Count);
        freeFreshLabel.Text = buyFreshPrice > 0 ? buyFreshPrice.AsText() : NManagerLanguage.TextByKeyAndValue(Free);

        bool rests = SecondsLeft > 0, none = !rests && Left < 1;
        m_resetButton.Node.SetActive(rests);
        m_countObj.SetActive(!rests && !none);
        buyCountObj.SetActive(none && Tickets < 1);
        useItemObj.SetActive(none && Tickets > 0);
        m_num.Text = Left.AsText();
        itemCountLabel.Text = $"x{Tickets}";
        rmbLabel.Node.SetActive(rests || buyCountObj.ActiveSelf);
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
        _countdown = SecondsLeft > 0 && Node.ActiveInHierarchy ? StartRoutine(SetCompetitionTime()) : null;
    }

    private IEnumerator SetCompetitionTime()
    {
        while (SecondsLeft is >= 1 and var seconds)
        {
            m_timer.Text = NManagerLanguage.TextByKeyAndValue(NextFightIn, NUtils.ShortClock(seconds));
            yield return 1f;
        }

        Event();
    }

    private static void Sell(int price, int question, Callback agreed)
    {
        if (Game.playerInfo.Rmb >= price)
        {
            Views.Ask(NManagerLanguage.TextByKeyAndValue(question, price), 4, agreed);
            return;
        }

        Lobby?.SetShopMallSourceTypeAndSubType(ShopSource, BuyCompetition);
        Lobby?.TipTopUp();
    }
}
