/*
 * Asks whether to buy skill points at a price that depends on the day's count. Only after a yes
 * does Buy check the VIP right and then the diamonds, and send the request if both suffice.
 */
namespace Client.Features;

/// <summary>Offers skill points for diamonds.</summary>
public sealed class NEventBuySkillPoint : NTreeLeaf
{
    private const int SkillPointPrice = 2;
    private const int Question = 199;
    private const int TooLow = 246, NotForSale = 80246;
    private const int ChargeSource = 7;
    private const int BuySkillPoint = 5;

    public void ButtonBuySkillPoint()
    {
        var game = NGlobal.MGame;
        int price = game.SysPurchaseCost(SkillPointPrice, game.syncSkill.DailyCurrentCount);
        Views.Ask(NManagerLanguage.TextByKeyAndValue(Question, price), EMessageType.EMT_TWOBTN, () => Buy(price));
    }

    /// <summary>
    /// Whatever event arrives, its key and data are ignored and the question is asked.
    /// </summary>
    protected override void TreeData(string? eventKey, object? data) => ButtonBuySkillPoint();

    private static void Buy(int price)
    {
        if (!NGlobal.VipFunctionList.IsOpenByVipType((int)EVipType.SkillBuy))
        {
            NContainerLobby.Instance?.VipLack(TooLow, NotForSale, EVipType.SkillBuy, most: 0);
            return;
        }

        // The balance is read after the answer, but compared with the price that the question
        // named.
        if (NGlobal.MGame.playerInfo.Rmb >= price)
        {
            NRequest.RequestBuySkill(static () => { });
            return;
        }

        NContainerLobby.Instance?.SetShopMallSourceTypeAndSubType(ChargeSource, BuySkillPoint);
        NContainerLobby.Instance?.RmbLack();
    }
}
