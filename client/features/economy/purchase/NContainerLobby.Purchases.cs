namespace Client.Scene;

/// <summary>Asks before diamonds are spent, and says what is missing.</summary>
public partial class NContainerLobby
{
    private const int HeartPrice = 1;
    private const int PlayPrice = 3;
    private const int CouragePrice = 8;
    private const int SurprisePrice = 10;
    private const int Buy = 2003;
    private const int ChargeSource = 7;
    private const int RenamePrice = 100;
    private const int ShortOfDiamonds = 2013, GetMore = 2004, ShortOfGold = 2016, OutOfHearts = 2131, NoMoreHearts = 82015;
    private const int NoMoreToday = 2015, MoreHearts = 2025, CourageNeeded = 244, NoMoreCourage = 2054, MoreCourage = 245;
    private const int AnotherTry = 2012, NoMoreTries = 80253, TriesNeedVip = 253, AnotherSurprise = 2056, NoMoreSurprises = 80255;
    private const int SurprisesNeedVip = 2055, AnotherName = 2140;

    public void TipNotBuyMore(int index) => CreateError(NManagerLanguage.TextByKeyAndValue(index), EMessageType.EMT_ONEBTN);

    public void TipFullHeart(int index) => TipNotBuyMore(index);

    /// <summary>Offers to buy diamonds.</summary>
    public void TipTopUp() => Views.Ask(NManagerLanguage.TextByKeyAndValue(ShortOfDiamonds), GetMore, OpenChargePanel);

    public void RmbLack() => TipTopUp();

    public void GoldLack() => CreateInfo(ShortOfGold, EMessageType.EMT_TWOBTN, () => OverLayerView("UIRMBChangeGold"));

    /// <summary>Tells which VIP level allows more of something, and how to get there.</summary>
    /// <param name="most">How often the player may do it now.</param>
    /// <param name="noMore">All that is said if no level allows more, and to somebody who reviews the game for a store.</param>
    public void VipLack(int textId, int noMore, EVipType what, int most)
    {
        int level = NGlobal.SysVipFunctionData.GetMoreCountNeedVipLevel((int)what, most);
        if (level < 0 || NGlobal.MGame.ClientConfigState((int)ClientConfigType.APP_REVIEW))
            OpenTips(noMore);
        else
            VipLack(NManagerLanguage.TextByKeyAndValue(textId, level));
    }

    public void VipLack(int textId) => VipLack(NManagerLanguage.TextByKeyAndValue(textId));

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

    public void EventBuyHeart() => CreateInfo(OutOfHearts, EMessageType.EMT_ONEBTN, OnBuyNoHeart);

    public void OnBuyNoHeart()
    {
        var game = NGlobal.MGame;
        int bought = game.syncHeart.DailyCurrentCount;
        if (bought >= game.BuyHeartCount)
        {
            TipNotBuyMore(game.ClientConfigState((int)ClientConfigType.APP_REVIEW) ? NoMoreHearts : NoMoreToday);
            return;
        }

        Sell(HeartPrice, bought, MoreHearts, shopSource: 7, () => NRequest.BuyHeart(RefreshCurrentView));
    }

    public void EventBuyCourage() => CreateInfo(CourageNeeded, EMessageType.EMT_ONEBTN, OnBuyCouragePoint);

    /// <summary>Courage is for sale only where the server has some, which no server has yet.</summary>
    public void OnBuyCouragePoint()
    {
        var courage = NGlobal.MGame.syncCourage;
        if (courage.DailyCurrentCount >= courage.DailyCount)
            OpenTips(NoMoreCourage);
        else
            Sell(CouragePrice, courage.DailyCurrentCount, MoreCourage, shopSource: 14, NRequest.BuyCourage);
    }

    /// <param name="count">How often it was bought today.</param>
    public void OnBuyDailyCount(int count, int levelId) =>
        Sell(PlayPrice, count, AnotherTry, shopSource: 2, () => NRequest.BuyDailyCountRequest(levelId), () => MayBuy(count, EVipType.Elite, NoMoreTries, TriesNeedVip));

    /// <param name="count">How often further plays of this surprise were bought today.</param>
    public void OnBuyBecomeNumber(int count, int becomeId, Callback finishCallBack) =>
        Sell(SurprisePrice, count, AnotherSurprise, shopSource: 19, () => NRequest.BuyBecomeDailyCountRequest(becomeId, finishCallBack),
            () => MayBuy(count, EVipType.BecomeCount, NoMoreSurprises, SurprisesNeedVip));

    /// <summary>Goes on if the player agrees to pay for another name, and can.</summary>
    public void OnChangePlayerName(Callback callback) => Views.Ask(NManagerLanguage.TextByKeyAndValue(AnotherName), 4, () =>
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
        Views.Ask(NManagerLanguage.TextByKeyAndValue(text, price, count), Buy, () =>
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
    private bool MayBuy(int count, EVipType what, int noMore, int lack)
    {
        int most = NGlobal.MGame.VipFunction(what)?.Count1 ?? 0;
        if (count < most)
            return true;

        VipLack(lack, noMore, what, most);
        return false;
    }
}
