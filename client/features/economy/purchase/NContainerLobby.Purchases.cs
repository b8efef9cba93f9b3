namespace Client.Scene;

/// <summary>Asks before diamonds are spent, and says what is missing.</summary>
public partial class NContainerLobby
{
    private const int HeartPrice = 1;
    private const int PlayPrice = 3;
    private const int CouragePrice = 8;
    private const int SurprisePrice = 10;
    private const int Title = 2000;
    private const int Buy = 2003;
    private const int ChargeSource = 7;
    private const int RenamePrice = 100;

    public void TipNotBuyMore(int index) => CreateError(NManagerLanguage.TextByKeyAndValue(index), EMessageType.EMT_ONEBTN);

    public void TipFullHeart(int index) => TipNotBuyMore(index);

    /// <summary>Offers to buy diamonds.</summary>
    public void TipTopUp() => Ask(NManagerLanguage.TextByKeyAndValue(2013), 2004, OpenChargePanel);

    public void RmbLack() => TipTopUp();

    public void GoldLack() => CreateInfo(2016, EMessageType.EMT_TWOBTN, () => OverLayerView("UIRMBChangeGold"));

    public void VipLack(int textId) => VipLack(NManagerLanguage.TextByKeyAndValue(textId));

    /// <param name="inReview">All that is said to somebody who reviews the game for a store, and is offered nothing.</param>
    public void VipLack(int textId, int inReview)
    {
        if (NGlobal.MGame.ClientConfigState((int)ClientConfigType.APP_REVIEW))
            OpenTips(inReview);
        else
            VipLack(textId);
    }

    public void VipLack(string text) => CreateInfo(text, EMessageType.EMT_TWOBTN, () =>
    {
        SetShopMallSourceTypeAndSubType(ChargeSource, 162);
        OpenChargePanel();
    });

    /// <summary>Goes on if there are hearts enough; if not, offers some.</summary>
    public void CheckHeart(int needpoint, Callback enoughCallBack)
    {
        if (NGlobal.MGame.syncHeart.Heart < needpoint)
            EventBuyHeart();
        else
            enoughCallBack();
    }

    public void EventBuyHeart() => CreateInfo(2131, EMessageType.EMT_ONEBTN, OnBuyNoHeart);

    public void OnBuyNoHeart()
    {
        var game = NGlobal.MGame;
        int bought = game.syncHeart.DailyCurrentCount;
        if (bought >= game.BuyHeartCount)
        {
            TipNotBuyMore(game.ClientConfigState((int)ClientConfigType.APP_REVIEW) ? 82015 : 2015);
            return;
        }

        Sell(HeartPrice, bought, 2025, shopSource: 7, () => NRequest.BuyHeart(RefreshCurrentView));
    }

    public void EventBuyCourage() => CreateInfo(244, EMessageType.EMT_ONEBTN, OnBuyCouragePoint);

    /// <summary>Courage is for sale only where the server has some, which no server has yet.</summary>
    public void OnBuyCouragePoint()
    {
        var courage = NGlobal.MGame.syncCourage;
        if (courage.DailyCurrentCount >= courage.DailyCount)
            OpenTips(2054);
        else
            Sell(CouragePrice, courage.DailyCurrentCount, 245, shopSource: 14, NRequest.BuyCourage);
    }

    /// <param name="count">How often it was bought today.</param>
    public void OnBuyDailyCount(int count, int levelId) =>
        Sell(PlayPrice, count, 2012, shopSource: 2, () => NRequest.BuyDailyCountRequest(levelId), () => MayBuy(count, EVipType.Elite, 80253, 253));

    /// <param name="count">How often further plays of this surprise were bought today.</param>
    public void OnBuyBecomeNumber(int count, int becomeId, Callback finishCallBack) =>
        Sell(SurprisePrice, count, 2056, shopSource: 19, () => NRequest.BuyBecomeDailyCountRequest(becomeId, finishCallBack), () => MayBuy(count, EVipType.BecomeCount, 80255, 2055));

    /// <summary>Goes on if the player agrees to pay for another name, and can.</summary>
    public void OnChangePlayerName(Callback callback) => Ask(NManagerLanguage.TextByKeyAndValue(2140), 4, () =>
    {
        if (NGlobal.MGame.playerInfo.Rmb >= RenamePrice)
        {
            callback();
            return;
        }

        SetShopMallSourceTypeAndSubType(ChargeSource, 21);
        TipTopUp();
    });

    private void Sell(int priceKind, int count, int text, int shopSource, Callback buy, Func<bool>? allowed = null)
    {
        int price = NGlobal.MGame.SysPurchaseCost(priceKind, count);
        Ask(NManagerLanguage.TextByKeyAndValue(text, price, count), Buy, () =>
        {
            if (!(allowed?.Invoke() ?? true))
                return;

            if (NGlobal.MGame.playerInfo.Rmb >= price)
            {
                buy();
                return;
            }

            SetShopMallSourceTypeAndSubType(ChargeSource, shopSource);
            TipTopUp();
        });
    }

    /// <summary>Whether the player's VIP level allows one more; if not, it has been said.</summary>
    private bool MayBuy(int count, EVipType what, int inReview, int lack)
    {
        if (count < (NGlobal.MGame.VipFunction(what)?.Count1 ?? 0))
            return true;

        VipLack(lack, inReview);
        return false;
    }

    private void Ask(string text, int button, Callback agreed) => CreateCustomInfo(
        text, NManagerLanguage.TextByKeyAndValue(Title), NManagerLanguage.TextByKeyAndValue(button), EMessageType.EMT_TWOBTN, () => agreed());
}
