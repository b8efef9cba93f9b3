/*
 * Shows one offer of the shop and starts its purchase. The server's offer gives price, currency
 * and whether it is sold; the local SysShopPool row, found by SysShopId, gives item, count,
 * discount and limit. A tap passes both on to the buy panel through Offer, which NUIShop also
 * calls for a wanted treasure.
 */
namespace Client.Features;

/// <summary>Something on offer. A tap asks whether to buy it.</summary>
public sealed class NShopItem : Component
{
    private const int HadAlready = 2027;

    private ShopItems _offer = new();

    [Authored] public Label m_ItemName { get; set; } = null!;
    [Authored] public NUIWidgetStuff m_stuffInfo { get; set; } = null!;
    [Authored] public AwardItem m_awardGroup { get; set; } = null!;

    /// <summary>Lies over what is sold.</summary>
    [Authored] public Node m_bought { get; set; } = null!;
    [Authored] public Node m_DiscountBg { get; set; } = null!;
    [Authored] public Label m_ItemDiscount { get; set; } = null!;

    /// <summary>Shines on what there is only for a while.</summary>
    [Authored(Optional = true)] public Node? m_Effect { get; set; }

    /// <summary>Opens the panel that sells an offer.</summary>
    public static void Offer(ShopItems offer)
    {
        // An offer whose id has no row opens no panel.
        if (NGlobal.SysShopPool[offer.SysShopId] is not { } row)
            return;

        Views.Over("UIBuyItemPanel", NIntent.With(
            ("_buyItemIdData", row.shop_Item_ID),
            ("_buySoldPriceData", offer.Sold),
            ("_buySoldTypeData", offer.Type),
            ("_buySysShopIdData", offer.SysShopId),
            ("_buyItemCountData", row.count),
            ("_buyItemPageTypeData", (ShopPageType)row.page_Type)));
    }

    public void SetShopItem(ShopItems offer)
    {
        // Kept for BuyShopItem, which has no other way to know what the slot shows. The cover and
        // the price need only the offer, so they are set even when the row lookup below finds
        // nothing.
        _offer = offer;
        m_bought.SetActive(offer.IsBuy);
        m_awardGroup.SetAward((int)offer.Type, offer.Sold, false);
        if (NGlobal.SysShopPool[offer.SysShopId] is not { } row)
            return;

        m_ItemName.Text = NGlobal.SysItemInfoList[row.shop_Item_ID]?.Name ?? "";
        m_stuffInfo.SetItemId(row.shop_Item_ID, row.count);
        m_DiscountBg.SetActive(row.discount > 0);
        m_ItemDiscount.Text = NManagerLanguage.TextByKeyAndValue("shop_discount", row.discount);
        m_Effect?.SetActive(row.limit > 0);
    }

    public void BuyShopItem()
    {
        if (_offer.IsBuy)
            Views.Tip(HadAlready);
        else
            Offer(_offer);
    }
}
