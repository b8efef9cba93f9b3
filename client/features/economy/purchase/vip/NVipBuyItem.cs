/*
 * Draws one product and starts its purchase. SetVipBuyItem must come first: it keeps the id that
 * Buy later uses, then fills the badge, price, picture and texts from the product's data. Cards
 * and diamonds share the item, so each call switches both pictures, one on and the other off. A
 * finished purchase pushes refresh keys through the tree root.
 */
namespace Client.Features;

/// <summary>A product that is sold for money.</summary>
public sealed class NVipBuyItem : Component
{
    private const int Diamonds = 1958, TimeLeft = 265, TheFirstTime = 267;

    /// <summary>How far the line of diamonds rises when there is one below it.</summary>
    private const float Rise = 27;

    private string m_productId = "";

    [Authored] public NTreeRoot? m_treeRoot { get; set; }

    /// <summary>The badge; every label in it says the same.</summary>
    [Authored] public Node cornerObj { get; set; } = null!;

    /// <summary>The picture of a card, and that of diamonds.</summary>
    [Authored] public Picture m_texture { get; set; } = null!;
    [Authored] public Sprite m_spriteDiamondIcon { get; set; } = null!;

    [Authored] public Label m_labelName { get; set; } = null!;
    [Authored] public Label m_labelDesc { get; set; } = null!;
    [Authored] public Label m_labelDesc2 { get; set; } = null!;
    [Authored] public Widget m_descBg { get; set; } = null!;
    [Authored] public Button m_buyButton { get; set; } = null!;

    /// <summary>The price of diamonds, which stands on the button, and that of a card.</summary>
    [Authored] public Label m_labelButton { get; set; } = null!;
    [Authored] public Label[] m_labelProductPrice { get; set; } = [];

    /// <summary>The emblem of a card.</summary>
    [Authored] public Picture m_spriteProductCardName { get; set; } = null!;

    private static NDataProductPackage Package => NGlobal.MGame.ProductPackage;

    public void SetVipBuyItem(string productId)
    {
        m_productId = productId;
        if (NGlobal.ProductList.ProductInfoByProductId(productId) is not { } product)
            return;

        string corner = product.CornerResourceName;
        // The badge needs a text and goes once the product has been bought.
        cornerObj.SetActive(corner.Length > 0 && Package.ProductBuyCount(productId) == 0);
        foreach (var label in cornerObj.GetAllBelow<Label>())
            label.Text = corner;

        string price = NDataProductPackage.GetFormatPriceByProductId(productId);
        // A card has its price in m_labelProductPrice instead, which ShowCard fills.
        m_labelButton.Text = product.IsCard ? "" : price;
        m_texture.Node.SetActive(product.IsCard);
        m_spriteDiamondIcon.Node.SetActive(!product.IsCard);
        m_buyButton.NormalSprite = product.IsCard ? "c3cj14" : "c3cj14_1";
        if (product.IsCard)
            ShowCard(product, price);
        else
            m_spriteDiamondIcon.SpriteName = product.IconResourceName;

        m_labelName.Text = product.Desc1;
        // Set before the steps below, which go by whether this text is empty.
        m_labelDesc.Text = Extra(product);
        m_labelDesc2.Text = NGlobal.MGame.ClientConfigState((int)ClientConfigType.APP_REVIEW) ? "" : NManagerLanguage.TextByKeyAndValue(Diamonds, product.Diamond);
        bool more = m_labelDesc.Text.Length > 0;
        m_descBg.Alpha = more ? 1 : 0;
        // Worked out from the place of m_labelDesc, not from its own last one, so repeated calls
        // don't add up. With that label at 10, this one lands at 37 above a text and at 10
        // without.
        m_labelDesc2.Node.LocalPosition = m_labelDesc2.Node.LocalPosition with { Y = m_labelDesc.Node.LocalPosition.Y + (more ? Rise : 0) };
    }

    public void Buy() => Package.Buy(m_productId, () =>
    {
        // Without a tree root nothing is pushed, but the event for the welfare view is still
        // reported.
        m_treeRoot?.Push("_refreshVipPanel");
        m_treeRoot?.Push("_refreshActvity");
        if (NContainerLobby.Instance?.IsRunView("UILuaVipWelfare") == true)
            NManagerAnalytics.Instance.OpenEvent("VipWelfare_Recharge_Succeed");
    }, failCallback: null);

    private void ShowCard(NProductInfo card, string price)
    {
        foreach (var label in m_labelProductPrice)
            label.Text = price;
        // A card that is neither monthly nor lifelong gets the last emblem.
        string emblem = card.MonthlyCard ? "Acbg26" : card.LifeLongCard ? "Acbg27" : "Acbg49";
        // The pictures are set in callbacks, so they may appear only after SetVipBuyItem has
        // returned.
        NManagerAssets.LoadAsset<Texture>($"UITexture/Activity/{emblem}.png", picture => m_spriteProductCardName.Texture = picture);
        NManagerAssets.LoadAsset<Texture>(card.IconResourceName, picture => m_texture.Texture = picture);
    }

    /// <summary>
    /// A monthly card in effect shows its time left, and other cards, a monthly one not in effect
    /// included, show Desc2. Diamonds get Desc2 with the first-time text while purchases are below
    /// LimitTimes: with a limit of 1, only before the first. After that the text is empty, which
    /// also hides its background.
    /// </summary>
    private static string Extra(NProductInfo product)
    {
        if (product.MonthlyCard && Package.MonthlyCardEffect())
        {
            var left = Package.GetMonthlyLeftTimes();
            return NManagerLanguage.TextByKeyAndValue(TimeLeft, left[0], left[1]);
        }

        if (product.IsCard)
            return product.Desc2;
        return Package.ProductBuyCount(product.ProductId) < product.LimitTimes ? product.Desc2 + NManagerLanguage.TextByKeyAndValue(TheFirstTime) : "";
    }
}
