/*
 * Shows one shop page at a time and moves between pages. Goods reach it by the opening intent, by
 * "_updateShop" or by its own requests, and all of them end in ShowPage, which sets shopType,
 * dresses the title, pushes the goods to the table and starts the clock. UpdataPanel adds the
 * offer of a wanted treasure to that. The VIP page can run out while it is open; its countdown
 * then closes it and turns to another page.
 */
using System.Collections;

namespace Client.Features;

/// <summary>The shop: a page for each currency, with goods that the server has chosen.</summary>
public sealed partial class NUIShop : NViewBase
{
    /// <summary>
    /// Turn relies on the pages being numbered from 1 to this value without a gap.
    /// </summary>
    private const int Pages = (int)ShopPageType.SIEGE_SHOP;
    private const int NewThingsAt = 2039, ClosesIn = 2065, HasClosed = 807;

    private ShopPageType shopType = ShopPageType.COMMON_SHOP;
    /// <summary>
    /// The VIP page's running clock, if any; ShowTime stops it before it shows another time.
    /// </summary>
    private Routine? _countdown;

    [Authored] public Label m_timeLabel { get; set; } = null!;
    [Authored] public Label m_panelTitle { get; set; } = null!;
    [Authored] public Sprite m_titleBg { get; set; } = null!;
    [Authored] public Sprite commonTitleBg { get; set; } = null!;

    /// <summary>What brings new goods, and how many of it the player has.</summary>
    [Authored] public Node ItemObj { get; set; } = null!;
    [Authored] public Node none { get; set; } = null!;
    [Authored] public Picture itemIcon { get; set; } = null!;
    [Authored] public Label itemIconCount { get; set; } = null!;
    [Authored] public Button RefBtn { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        if (data?.Value<ShowShopItemsResponse>("shopData") is not { } goods)
            return;

        UpdataPanel(true, goods, data.Value<ShopPageType>("shopPageType"));
    }

    public void UpdataPanel(bool isNewOpen, ShowShopItemsResponse res, ShopPageType spt)
    {
        // ShowPage goes first, because OfferWanted reads the shopType that it sets.
        ShowPage(isNewOpen, res, spt);
        OfferWanted(res);
    }

    public void SetShopTitleBg(ShopPageType m_shopPage)
    {
        var look = ShopPageLook.Of(m_shopPage);
        (m_titleBg.SpriteName, m_titleBg.Width, m_titleBg.Height) = (look.Sprite, look.Width, look.Height);
        m_titleBg.Node.LocalPosition = new(0, look.Y, 0);
        commonTitleBg.Color = look.Tint;
        m_panelTitle.Text = Game.GetShopName((int)m_shopPage);
        RefBtn.IsEnabled = m_shopPage != ShopPageType.SIEGE_SHOP;
        Push("_awardItem", ShopMoney.Of(m_shopPage)?.Purse());
        // A page without a question has no item that brings new goods, so the item's corner is
        // hidden.
        ItemObj.SetActive(look.Question.Length > 0);
        if (NGlobal.SysItemInfoList[look.ChangeItem] is { } item)
            itemIcon.Load(NManagerGame.StuffIconResource(item.ResourceName), overseas: false);
        else
            itemIcon.Texture = null;
        itemIconCount.Text = $"x{Game.StuffInfoPackage.ItemCount(look.ChangeItem)}";
    }

    /// <summary>When the goods change by themselves, which the scripts know.</summary>
    public string SetRefrenseTime(ShopPageType pageType) =>
        LuaScriptMgr.Instance?.CallLuaFunction<string>("ShopRefreshTime", (int)pageType) is { Length: > 0 } time
            ? NManagerLanguage.TextByKeyAndValue(NewThingsAt) + time
            : "";

    public void ClickLeftBtn() => Turn(-1);

    public void ClickRightBtn() => Turn(1);

    public void RefreshShop() => NRequest.UpdataShopRequest((int)shopType, goods => UpdataPanel(false, goods, shopType));

    /// <summary>The bag has things that bring new goods, and the page may have closed meanwhile. Whoever has only bought something needn't wait for that.</summary>
    public override void RefreshPanel() => NManagerNet.Instance.Look(AskAgain);

    /// <summary>
    /// Reloads the shown page, or turns on if it has closed. It calls ShowPage rather than
    /// UpdataPanel, so a reload from here doesn't offer the wanted treasure again.
    /// </summary>
    protected internal override void AskAgain()
    {
        var page = shopType;
        if (!Game.IsShopOpen((int)page))
        {
            Turn(1);
            return;
        }

        NRequest.UpdataShopRequest((int)page, goods =>
        {
            // The player may have turned the page while the request ran; goods of the former page
            // are then dropped.
            if (page == shopType)
                ShowPage(false, goods, page);
        });
    }

    protected override void Awake()
    {
        base.Awake();
        TreeRoot?.AddListener("_updateShop", EventUpdataPanel);
    }

    private void EventUpdataPanel(string key, object? data)
    {
        if (data is NIntent page && page.Value<ShowShopItemsResponse>("ShowShopItemsResponse") is { } goods)
            ShowPage(true, goods, page.Value<ShopPageType>("ShopPageType"));
    }

    private void ShowPage(bool isNewOpen, ShowShopItemsResponse res, ShopPageType spt)
    {
        shopType = spt;
        SetShopTitleBg(spt);
        // Pushed before the goods, as the table reads it when they arrive: a new page starts at
        // the top, a reload keeps its place.
        Push("isScrollReset", isNewOpen);
        Push("_selectId", (int)spt);
        Push("_shopTableData", (int)spt);
        ShowTime();
        none.SetActive(res.ShopItems.Count == 0);
        Push("_shopListIds", res.ShopItems.ToList());
        if (!isNewOpen)
            return;

        // Only on a new opening, or each reload would ask about the gold bags again.
        StartRoutine(ShowSellAllItem());
        Push("_openViewAnimation", 0.1f);
    }

    /// <summary>Goes to the next page that is open to the player, and all the way round if there is no other.</summary>
    private void Turn(int by)
    {
        // Counts from 0 inside the brackets and from 1 outside. Adding Pages keeps the remainder
        // from going negative: from page 1, a step of -1 gives Pages - 1, hence the last page;
        // from the last, a step of 1 gives page 1. Coming back to the start ends the loop.
        int page = (int)shopType;
        do
            page = (page - 1 + by + Pages) % Pages + 1;
        while (!Game.IsShopOpen(page) && page != (int)shopType);

        // shopType changes only when the reply is shown, so until then the old page remains the
        // current one.
        NRequest.UpdataShopRequest(page, goods => UpdataPanel(true, goods, (ShopPageType)page));
    }

    /// <summary>The player has come for a certain treasure.</summary>
    private void OfferWanted(ShowShopItemsResponse goods)
    {
        int wanted = Game.TreasureItemId;
        if (shopType != ShopPageType.TREASURE_SHOP || wanted == 0)
            return;

        // Compares the item, not the shop's id, since the wish names an item and the offer only a
        // row of SysShopPool.
        var offer = goods.ShopItems.FirstOrDefault(item => NGlobal.SysShopPool[item.SysShopId]?.shop_Item_ID == wanted);
        if (offer is { IsBuy: false })
        {
            // Cleared before the panel opens, so that the next load doesn't offer it again. A
            // treasure that is sold out or absent stays wanted.
            Game.TreasureItemId = 0;
            NShopItem.Offer(offer);
        }
        else if (offer != null)
        {
            Views.Tip("shop_soldout");
        }
        else if (NGlobal.SysItemInfoList[wanted] is { } item)
        {
            Views.Tip("Source_NeedConditions2", item.Name);
        }
    }

    private void ShowTime()
    {
        // Otherwise an old countdown would go on writing to the same label, and turn the page when
        // it ended.
        _countdown?.Stop();
        bool isVipShop = shopType == ShopPageType.VIP_SHOP;
        // Below the configured level the page is only there for a while and gets a countdown; from
        // that level on it has none.
        bool passing = isVipShop && Game.Vip.VipLevel < NGlobal.SysConfig.GetIntConfigValue("vip_shop_vipLv_limit");
        // It is there for good now.
        if (isVipShop && !passing)
            Game.VipShopPackage.Close();
        if (passing)
            _countdown = StartRoutine(SetVipShopCountdownTime());
        else
            m_timeLabel.Text = SetRefrenseTime(shopType);
    }

    private IEnumerator SetVipShopCountdownTime()
    {
        // Asks for the time left on each round instead of counting down itself, so it follows the
        // server's time and a Close from elsewhere ends the loop.
        while (Game.VipShopPackage.endSecs is > 0 and var left)
        {
            m_timeLabel.Text = $"{NManagerLanguage.TextByKeyAndValue(ClosesIn)}{NUtils.FullClock(left)}";
            yield return 1f;
        }

        // Turning comes last, after the shop is marked closed and the player told.
        Game.VipShopPackage.Close();
        Views.Tip(HasClosed);
        Turn(1);
    }

    /// <summary>Offers to turn bags of gold into gold.</summary>
    private IEnumerator ShowSellAllItem()
    {
        // Puts off the rest, so the bag is looked at after the page has been shown.
        yield return null;
        var bags = Game.StuffInfoPackage.GetAllGoldItem();
        if (bags.Count == 0)
            yield break;

        Views.Over("UISellAllItemPanel", NIntent.With(("_myGoldItemListData", bags), ("_openSwitchShopPage", shopType)));
    }
}
