/*
 * Keeps one offer from the opening intent, shows it, and pays for it on request. OnBuy compares
 * the price with what the player holds of that currency: enough leads to buyRpcCall, too little to
 * the way of getting more or to a tip. The panel closes as soon as the request is sent; the reply
 * then tells the shop what was sold. A touch on the picture explains the item.
 */
namespace Client.Features;

/// <summary>Shows something of the shop in full, and sells it.</summary>
public sealed class NUIBuyItemPanel : NViewBase
{
    private const int Buy = 2003;

    /// <summary>A stone that can stand for those of any hero.</summary>
    private const int AnyHeroesStone = 840999;

    /// <summary>Where the statistics say that a player was sent to the diamonds from.</summary>
    private const int RmbRecharge = 7;
    private const int Shopping = 4;

    private int _buyItemId;
    private int _buySoldPrice;
    private int _sysShopId;
    private ShopPageType _pageType;
    private CommonAwardType awardType = CommonAwardType.GOLD;

    [Authored] public NUILobbySingleStuffInfo m_singleStuffInfo { get; set; } = null!;
    [Authored] public NUIWidgetStuff widgeStuff { get; set; } = null!;

    /// <summary>The price.</summary>
    [Authored] public AwardItem awardItem { get; set; } = null!;
    [Authored] public Label m_itemCount { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _buyItemId = data?.Value<int>("_buyItemIdData") ?? 0;
        _buySoldPrice = data?.Value<int>("_buySoldPriceData") ?? 0;
        _sysShopId = data?.Value<int>("_buySysShopIdData") ?? 0;
        _pageType = data?.Value<ShopPageType>("_buyItemPageTypeData") ?? default;
        awardType = data?.Value<CommonAwardType>("_buySoldTypeData") ?? awardType;
        // The fields above are set by now, but an unknown item leaves the display undrawn.
        if (NGlobal.SysItemInfoList[_buyItemId] is not { } item)
            return;

        m_singleStuffInfo.Show(item, NGlobal.MGame.StuffInfoPackage.ItemCount(_buyItemId));
        awardItem.SetAward((int)awardType, _buySoldPrice, false);
        widgeStuff.SetItemId(_buyItemId, false);
        m_itemCount.Text = $"{NManagerLanguage.TextByKeyAndValue(Buy)} x{data?.Value<int>("_buyItemCountData")}";
    }

    /// <summary>Tells what it is, and of a hero's stones who that is.</summary>
    public void OnOpenTips()
    {
        if (NGlobal.SysItemInfoList[_buyItemId] is not { } item)
            return;

        // "is var" matches anything and only names the hero's id; the lookup in HeroInfoList
        // decides. The stone for any hero has no single hero to preview, so it gets the plain
        // explanation below.
        if (item.Type == (int)EItemType.EST_GhostStone && _buyItemId != AnyHeroesStone && item.ComposeToOne() is var hero && NGlobal.HeroInfoList[hero] != null)
        {
            LuaScriptMgr.Instance?.CallLuaFunction("OpenRibbonPreviewPanel", hero);
            return;
        }

        var thing = new NRewardItemData { AwardType = (int)CommonAwardType.ITEM, AwardId = _buyItemId, AwardCount = 1 };
        Views.Explain(NIntent.With(("rewardItemData", thing), ("iconGO", widgeStuff.Node), ("oriention", 1)));
    }

    public void OnBuy()
    {
        // A currency that ShopMoney doesn't know ends the purchase without a word.
        if (ShopMoney.Of(awardType) is not { } money)
            return;

        // Holding exactly the price is enough.
        if (money.Held(NGlobal.MGame.playerInfo) >= _buySoldPrice)
        {
            buyRpcCall();
        }
        else if (awardType == CommonAwardType.GOLD)
        {
            NContainerLobby.Instance?.GoldLack();
        }
        else if (awardType == CommonAwardType.RMB)
        {
            NContainerLobby.Instance?.SetShopMallSourceTypeAndSubType(RmbRecharge, Shopping);
            NContainerLobby.Instance?.TipTopUp();
        }
        else
        {
            Views.Tip(money.Lack);
        }
    }

    protected override void Start() => EventListener.Get(widgeStuff.Node).Click += _ => OnOpenTips();

    public void buyRpcCall()
    {
        // Built before sending, so the reply marks this very offer even if the panel has since
        // been opened with another. NShopTabelData finds the entry by SysShopId and takes over
        // IsBuy.
        var sold = new ShopItems { SysShopId = _sysShopId, IsBuy = true, Type = awardType, Sold = _buySoldPrice };
        NRequest.ShopItemBuyRequest(_sysShopId, (int)_pageType, (int)awardType, () =>
        {
            NForestRoot.Broadcast("_cashShopData", sold);
            NGlobal.MBehavior.ShopBuy(1);
        });
        // Runs without waiting for the reply.
        Views.Back();
    }
}
