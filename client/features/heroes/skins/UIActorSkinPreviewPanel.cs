/*
 * Lets the player go through a hero's looks, put one on or buy it. OpenPanel stores the hero and
 * hands a first look to Choose, which stores it, announces it and calls Show. Show draws entries,
 * button and price from the hero's card and _look, and gives each entry Choose as its callback.
 * Wear sends a request for a look he has and goes to Buy for another; both replies end in Show.
 */
namespace Client.Features;

/// <summary>A hero's wardrobe: each look on the stage, to be had and to be worn.</summary>
public sealed class UIActorSkinPreviewPanel : NViewBase
{
    private int _hero;
    private int _look;

    [Authored] public Layout row { get; set; } = null!;
    [Authored] public SkinChoice[] looks { get; set; } = [];
    [Authored] public Button wear { get; set; } = null!;
    [Authored] public Node price { get; set; } = null!;

    private static NDataCardPackage Heroes => NGlobal.MGame.CardInfoPackage;

    /// <summary>
    /// Looked up anew on each read, so it follows _look; null when the look isn't for sale.
    /// </summary>
    private NSysItemExchange? Offer => NGlobal.SysItemExchangeList.GetExchangeItemByItemId(_look, (int)ItemExchangeType.ActorSkin);

    /// <summary>The hero as he came, and his skins.</summary>
    public static List<int> LooksOf(int hero) =>
        [hero, .. from offer in NGlobal.SysItemExchangeList.GetConfigsByType((int)ItemExchangeType.ActorSkin) ?? []
                  let skin = offer.ItemGetArrayList[0].AwardId
                  where NManagerGame.BaseActorId(skin) == hero
                  select skin];

    /// <summary>
    /// A look that is its own base id is the hero's first one; a skin 1203 would use the key
    /// "skinname_1203".
    /// </summary>
    public static string LookName(int look) => NManagerLanguage.TextByKeyAndValue(look == NManagerGame.BaseActorId(look) ? "skin_own" : $"skinname_{look}");

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _hero = data?.Value<int>("_cardId") ?? 0;
        Push("_skinTitle", NManagerLanguage.TextByKeyAndValue("skin_title", NManagerGame.HeroName(_hero)));
        Choose(Heroes.GetMyActorSkinIdByActorId(_hero));
    }

    /// <summary>
    /// Goes through Choose and not just Show, so that "_look" is pushed again for the same look.
    /// </summary>
    public override void RefreshPanel() => Choose(_look);

    public override void ClosePanel()
    {
        base.ClosePanel();
        Push("_heroGone", null);
    }

    public void Wear()
    {
        if (Heroes.GetOwnedCardInfo(_hero) is not { } hero || _look == Heroes.GetThisActorSkinIdByCardInfo(hero))
            return;

        if (_look == _hero || hero.SkinIdList.Contains(_look))
            NRequest.UseActorSkin(_look, Show);
        else
            Buy();
    }

    private void Buy()
    {
        // The offer is held in a local, so the answer to the question buys what was asked about
        // even if _look has changed since.
        if (Offer is not { } offer)
            return;

        var cost = offer.ItemCostArrayList[0];
        string question = NManagerLanguage.TextByKeyAndValue("skin_ask", LookName(_look), cost.AwardCount, NManagerGame.GetCurrencyName(cost.AwardType));
        Views.Warn(question, EMessageType.EMT_TWOBTN, () =>
        {
            // Funds are compared when the player confirms: 900 gold against a price of 1000 leads
            // to GoldLack and sends no request.
            if (cost.AwardType == (int)CommonAwardType.GOLD && NGlobal.MGame.playerInfo.Gold < cost.AwardCount)
                NContainerLobby.Instance?.GoldLack();
            else if (cost.AwardType == (int)CommonAwardType.RMB && NGlobal.MGame.playerInfo.Rmb < cost.AwardCount)
                NContainerLobby.Instance?.TipTopUp();
            else
                NGlobal.MGame.WeaponPackage.RequestItemExchange(offer.Type, offer.ID, 1, _ => Show());
        });
    }

    private void Choose(int look)
    {
        _look = look;
        Push("_heroGone", null);
        Push("_look", look);
        Show();
    }

    private void Show()
    {
        // Replies call this too and may come after the panel is gone, hence the check that it is
        // alive.
        if (!this.Alive() || Heroes.GetOwnedCardInfo(_hero) is not { } hero)
            return;

        var all = LooksOf(_hero);
        // Entries beyond the list are switched off: with five entries and three looks, the last
        // two hide.
        for (int i = 0; i < looks.Length; i++)
        {
            looks[i].Node.SetActive(i < all.Count);
            if (i < all.Count)
                looks[i].Show(all[i], hero, all[i] == _look, Choose);
        }

        row.RepositionNow();
        bool isWorn = _look == Heroes.GetThisActorSkinIdByCardInfo(hero), isThere = _look == _hero || hero.SkinIdList.Contains(_look);
        // A look he already has gets no price, and neither does one without an offer.
        var cost = isThere ? null : Offer?.ItemCostArrayList[0];
        wear.ShowReady(!isWorn, isThere ? "btn_primary" : "btn_premium");
        Push("_skinWord", NManagerLanguage.TextByKeyAndValue(isWorn ? "skin_worn" : isThere ? "skin_wear" : "skin_get"));
        price.SetActive(cost != null);
        // Without a cost this falls to the diamond and a price of 0, which stay unseen because the
        // price node is off.
        Push("_skinCoin", cost?.AwardType == (int)CommonAwardType.GOLD ? "cur_gold" : "cur_diamond");
        Push("_skinPrice", cost?.AwardCount ?? 0);
    }
}
